// How those who speak are seen to speak.
import type { KintarSprite } from '#engine/scene';
import { events, game, speech, typer } from '#game/core';
import { fetchCharacters } from './characters';

function eachMouth(move: (sprite: KintarSprite) => void): void {
  if (speech.state.face) move(speech.state.face);
  speech.targets.forEach(move);
}

export function shutMouths(): void {
  eachMouth(sprite => sprite.reset());
  events.fire('shut');
}

/** Shows what has been typed so far. The mouths move with it and pause at the end of a sentence. */
export function showText(text: string): void {
  game.text = text;
  if (typer.mode !== 'read' || text === '') return;
  if ('.!?'.includes(text.at(-1)!)) {
    shutMouths();
    return;
  }
  eachMouth(sprite => sprite.enable());
  events.fire('talk');
}

/** Lets the character of that key speak, and everybody else in the room be silent. */
export function giveFloor(speaker?: string): void {
  for (const character of fetchCharacters()) {
    character.talk = character.key === speaker;
    for (const sprite of Object.values(character.preset.talk)) {
      if (character.talk) speech.targets.add(sprite);
      else speech.targets.delete(sprite);
    }
  }
}
