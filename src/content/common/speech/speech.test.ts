import { beforeEach, expect, test } from 'vitest';
import '#areas';
import { speech } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { commonText } from '../text';

/** Who speaks with which face in the lists of a text tree, as "name/number". Functions answer for the present story. */
function cues(texts: unknown): string[] {
  if (typeof texts === 'function') return cues(texts());
  if (!texts || typeof texts !== 'object') return [];
  if (!Array.isArray(texts) || typeof texts[0] !== 'string') return Object.values(texts).flatMap(cues);
  let speaker = '';
  return texts
    .flatMap((line: string) => [...line.matchAll(/\{#([pf])\/(\w+)\}/g)])
    .map(([, code, name]) => (code === 'p' ? `${(speaker = name)}/0` : `${speaker}/${name}`));
}

beforeEach(() => {
  SAVE.ready = true;
});

test.for<Record<string, boolean>>([{}, { svr: true }, { ufokinwotm8: true }, { genocide: true }])(
  'whoever speaks has a voice, and the faces that the lines ask for: %o',
  marks => {
    SAVE.state = { b: marks, n: { plot: at.bimmCarried } };
    // The calls at the end have songs among their words, and a test of their own.
    const missing = cues({ ...commonText, a_common: { ...commonText.a_common, neutral0: null } }).filter(cue => {
      const [name, face] = cue.split('/');
      const preset = speech.presets.get(name);
      return !preset || preset.faces[Number(face)] === undefined;
    });
    expect(missing).toEqual([]);
  },
);
