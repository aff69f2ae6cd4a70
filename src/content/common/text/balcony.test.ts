/*
 * Runs the balcony conversation under five sets of marks in the save. Each set is in place before
 * the texts are asked for, since some of them read the marks when called. Speakers, faces and
 * boxes are checked, then the length of `balcony15a`, which varies with two of the marks.
 */
import { beforeEach, expect, test } from 'vitest';
import { KintarUtils } from '#engine/core';
import { SAVE } from '#game/save';
import { misfits } from '#game/texts/misfits.fixture';
import { expressions } from '../speech/expressions';
import { balcony } from './balcony';

const faces: Readonly<Record<string, Readonly<Record<number, string>>>> = expressions;

/** The lines whose speaker has no such face, or speaks in a box of the wrong width. */
function miscast(lines: string[]): string[] {
  let speaker = '';
  return lines.filter(line => {
    // A line that names no speaker belongs to whoever spoke before, so the filter must see the
    // lines in order.
    speaker = /#p\/(\w+)/.exec(line)?.[1] ?? speaker;
    const face = faces[speaker]?.[Number(/#f\/(\d+)/.exec(line)?.[1])];
    return speaker in faces ? !face || !line.startsWith('<25>') : !speaker || !line.startsWith('<32>');
  });
}

beforeEach(() => {
  SAVE.ready = true;
});

test.for<[marks: Record<string, boolean>, linesOnLettingGo: number]>([
  [{}, 6],
  [{ ufokinwotm8: true }, 6],
  [{ c_state_secret2_used: true }, 9],
  [{ c_state_secret3_used: true }, 7],
  [{ c_state_secret2_used: true, c_state_secret3_used: true }, 8],
])('with %o, every line on the balcony has its speaker and fits its box', ([marks, count]) => {
  SAVE.state = { b: marks };
  expect(misfits(balcony)).toEqual([]);
  expect(Object.values(balcony).flatMap(text => miscast(KintarUtils.provide(text)))).toEqual([]);
  expect(balcony.balcony15a()).toHaveLength(count);
});
