// The codes by which a text directs its speakers: a letter, a slash, and what the letter's row makes of the rest.
import { soundRegistry } from '#assets';
import type { KintarSprite } from '#engine/scene';
import type { KintarTyper } from '#engine/text';
import { game, renderer, speech, typer } from '#game/core';
import { shop } from '../../menus/shop/shop';
import { openChoice } from './choicer';
import { portraits } from './portraits';
import { giveFloor } from './speaking';

function showFace(face: KintarSprite | null | undefined): void {
  speech.state.face = face?.reset() ?? null;
}

/** What changes the typing itself, on whichever typewriter the text is. */
const typing: Readonly<Record<string, (typer: KintarTyper, argument: string) => void>> = {
  i(typer, interval) {
    typer.interval = interval.startsWith('x')
      ? Math.round(typer.interval * Number(interval.slice(1)))
      : Number(interval);
  },
  /** Another speaker, who begins with an empty box. */
  p(typer, key) {
    const preset = speech.presets.of(key);
    speech.state.preset = preset;
    showFace(preset.faces[0]);
    typer.chunksize = preset.chunksize;
    typer.interval = preset.interval;
    typer.threshold = preset.threshold;
    typer.sounds = preset.voices[0] ?? [];
    game.text = '';
  },
  v(typer, index) {
    typer.sounds = speech.state.preset.voices[Number(index)] ?? [];
  },
};

const directions: Readonly<Record<string, (argument: string) => void>> = {
  c: openChoice,
  e(argument) {
    const [name, index] = argument.split('/');
    const emoter = speech.emoters[name];
    if (emoter) emoter.index = Number(index);
  },
  f: index => showFace(speech.state.preset.faces[Number(index)]),
  g: key => showFace(portraits.of(key)),
  k: pose => shop.value?.preset(...pose.split('/').map(Number)),
  p: giveFloor,
  s: name => soundRegistry.of(name).instance(renderer),
};

/** Follows the codes of the game's own typewriter. Cues for scenes have no slash in second place. */
export function followHeader(header: string): void {
  if (header[1] !== '/') return;
  const argument = header.slice(2);
  typing[header[0]]?.(typer, argument);
  directions[header[0]]?.(argument);
}

/** Does so for another typewriter: what isn't about its typing goes to the game's own. */
export function pseudoHeaderer(this: KintarTyper, header: string): void {
  const change = header[1] === '/' && typing[header[0]];
  if (change) change(this, header.slice(2));
  else typer.fire('header', header);
}
