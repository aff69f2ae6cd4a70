// The codes by which a text directs its speakers: a letter, a slash, and what the letter's row makes of the rest.
import { soundRegistry } from '#assets';
import type { KintarSprite } from '#engine/scene';
import type { KintarTyper } from '#engine/text';
import { game, renderer, speech, typer } from '#game/core';
import type { ZorvaneSpeechPreset } from '#game/records';
import { openChoice } from './choicer';
import { portraits } from './portraits';
import { giveFloor } from './speaking';

/** Somebody who speaks: with the game's own typewriter, or with another one. */
export interface Speaker {
  typer: KintarTyper;
  state: { face: KintarSprite | null; preset: ZorvaneSpeechPreset };
  /** Empties what the words are shown in. */
  clear: () => void;
}

const speakerWith = (typer: KintarTyper): Speaker => ({
  clear() {
    game.text = '';
  },
  state: speech.state,
  typer,
});

function showFace({ state }: Speaker, face: KintarSprite | null | undefined): void {
  state.face = face?.reset() ?? null;
}

type Directions<Subject> = Readonly<Record<string, (subject: Subject, argument: string) => void>>;

/** What changes the typing itself. */
const typing: Directions<Speaker> = {
  i({ typer }, interval) {
    typer.interval = interval.startsWith('x')
      ? Math.round(typer.interval * Number(interval.slice(1)))
      : Number(interval);
  },
  /** Another speaker, who begins with an empty box. */
  p(speaker, key) {
    const { clear, state, typer } = speaker;
    const preset = speech.presets.of(key);
    state.preset = preset;
    showFace(speaker, preset.faces[0]);
    typer.chunksize = preset.chunksize;
    typer.interval = preset.interval;
    typer.threshold = preset.threshold;
    typer.sounds = preset.voices[0] ?? [];
    clear();
  },
  v({ state, typer }, index) {
    typer.sounds = state.preset.voices[Number(index)] ?? [];
  },
};

/** What changes the speaker's looks. */
const acting: Directions<Speaker> = {
  e(_, argument) {
    const [name, index] = argument.split('/');
    const emoter = speech.emoters[name];
    if (emoter) emoter.index = Number(index);
  },
  f: (speaker, index) => showFace(speaker, speaker.state.preset.faces[Number(index)]),
  g: (speaker, key) => showFace(speaker, portraits.of(key)),
};

/** What happens around the game's own typewriter. */
const directions: Readonly<Record<string, (argument: string) => void>> = {
  c: openChoice,
  p: giveFloor,
  s: name => soundRegistry.of(name).instance(renderer),
};

/** Follows a code that concerns the speaker alone. Cues for scenes have no slash in second place. */
export function direct(speaker: Speaker, header: string): void {
  if (header[1] !== '/') return;
  const argument = header.slice(2);
  (typing[header[0]] ?? acting[header[0]])?.(speaker, argument);
}

const standard = speakerWith(typer);

/** Follows the codes of the game's own typewriter. */
export function followHeader(header: string): void {
  direct(standard, header);
  if (header[1] === '/') directions[header[0]]?.(header.slice(2));
}

/** Follows the codes of another typewriter: what isn't about its typing goes to the game's own. */
export function pseudoHeaderer(this: KintarTyper, header: string): void {
  if (header[1] === '/' && header[0] in typing) direct(speakerWith(this), header);
  else typer.fire('header', header);
}
