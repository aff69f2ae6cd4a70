import { sounds } from '#assets';
import { pictureOf, runTo, tagged } from '#content/common/stage';
import type { KintarAnimation, KintarObject } from '#engine/scene';
import type { Tag } from '#framework';
import { renderer } from '#game/core';

/** The frame in which a pylon, or a gate, lets people pass. */
export const OPEN = 5;

/** Runs a picture up to the frame in which the way is free. */
export async function runOpen(picture: KintarAnimation, from = picture.index): Promise<void> {
  picture.index = from;
  await runTo(picture, OPEN);
  picture.index = OPEN;
}

/** The pylon without what keeps people from passing. */
function free(pylon: KintarObject): void {
  const picture = pictureOf(pylon).disable();
  picture.index = OPEN;
  pylon.objects = [picture];
}

const standing = (tag: Tag) => tagged(tag).filter(({ children }) => children.length > 1);

/** Shows the pylons as they are once they have been lowered. */
export const showLowered = (tag: Tag): void => standing(tag).forEach(free);

export async function lowerPylons(tag: Tag): Promise<void> {
  sounds.retract.instance(renderer).rate.value = 1.25;
  const lower = async (pylon: KintarObject) => {
    await runOpen(pictureOf(pylon));
    free(pylon);
  };
  await Promise.all(standing(tag).map(lower));
}
