// Morvena's chair, with her in it or without.
import { content } from '#assets';
import { characters } from '#content/common';
import { pictureWith, runTo } from '#content/common/stage';
import type { KintarCharacter } from '#engine/scene';
import { character } from '#framework';
import { renderer } from '#game/core';
import { CHAIR } from '../story/morvena';

/** The frames in which Morvena has got up, and in which the chair is empty. */
const STANDING = 4;
const EMPTY = 5;

/** Where Morvena stands then. */
export const BESIDE = { x: 134, y: 96 };

const chair = () => pictureWith(CHAIR)!;

/** Shows whether Morvena sits there. */
export function showChair(isTaken: boolean): void {
  const picture = chair().reset();
  if (isTaken) picture.use(content.ionOBenchoraTalk);
  else picture.use(content.ionOBenchora).index = EMPTY;
}

export async function getUp(): Promise<KintarCharacter> {
  const picture = chair().use(content.ionOBenchora);
  await runTo(picture, STANDING);
  await renderer.pause(133);
  picture.index = EMPTY;
  return character('morvena', characters.morvena, BESIDE, 'right');
}

export async function sitDown(morvena: KintarCharacter): Promise<void> {
  renderer.detach('main', morvena);
  const picture = chair();
  for (let frame = STANDING; frame >= 0; frame--) {
    picture.index = frame;
    await renderer.pause(133);
  }
  showChair(true);
}
