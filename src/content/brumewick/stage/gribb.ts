import { characters, hornkin } from '#content/common';
import { turnInTalks } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { type CharacterOptions, FEET, type KintarCharacter } from '#engine/scene';
import { character, player, type Tag, temporary, ultimaFacer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { plays } from './things';

// Gribb stands by the road and looks at a player who talks to him.

const place = (position: PlainPoint, options: Partial<CharacterOptions> = {}): KintarCharacter =>
  temporary(character('gribb', characters.gribb, position, 'down', options, null), 'main');

const waiting = (tags?: Tag[]): Partial<CharacterOptions> => ({
  anchor: FEET,
  metadata: { ...plays('sandinter'), tags },
  size: { x: 25, y: 5 },
});

/** Lets Gribb wait for a chat at this place, until the story gets to `until`. */
export function sas(
  position: PlainPoint,
  until: number = at.brumewickEnd,
  ...tags: Tag[]
): KintarCharacter | undefined {
  const isOver = () => SAVE.data.n.plot >= until;
  if (isKillingRoute() || isOver()) return undefined;
  const gribb = place(position, waiting(tags));
  turnInTalks(gribb);
  gribb.on('tick', () => {
    if (isOver()) renderer.detach('main', gribb);
  });
  return gribb;
}

/** After Gribb has been met he stays where he is. Once the child has gone on, he no longer turns his head. */
export function gribby(gribb = place({ x: 380, y: 380 }, waiting(['gribby']))): KintarCharacter {
  gribb.on('tick', () => {
    gribb.face = gribb.talk && SAVE.data.n.plot < at.crossroads ? ultimaFacer(gribb) : 'down';
  });
  return gribb;
}

/** Gribb, small and dark, crosses the road ahead and is gone. */
export async function shadowyboi(): Promise<void> {
  const walker = isKillingRoute() ? hornkin : player;
  const shadow = place({ x: walker.x + 170, y: 60 });
  shadow.face = 'right';
  shadow.tint = 0;
  await renderer.pause(200);
  await shadow.walk(renderer, 4, { x: shadow.x + 70 });
  renderer.detach('main', shadow);
}
