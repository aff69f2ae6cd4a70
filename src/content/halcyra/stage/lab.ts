// What the rooms of the laboratory have in common.
import { tints } from '#assets';
import { ground } from '#content/common/stage';
import { haveAllGone, isKilled, isThreatToTessop } from '#content/common/story/run';
import { KintarAnimation } from '#engine/scene';
import { instances, player } from '#framework';
import { game, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** Whether nobody has switched the lights on, or Tessop has switched them off for good. */
const isDark = () => SAVE.data.n.plot < at.tessop || haveAllGone() || isThreatToTessop() || isKilled('foundry_nereth');

/** Makes the laboratory dark or bright: the room, those who are in it, and what has no light of its own. */
export function updateObjects(dark = isDark()): void {
  const tint = dark ? tints.dark02 : undefined;
  rooms.of(game.room).metadata.dark02 = dark;
  player.tint = tint;
  const floor = ground();
  if (floor) floor.tint = tint;
  for (const layer of ['below', 'main'] as const)
    for (const { object } of instances(layer, 'darkish')) object.tint = tint;
}

/** Lets the moving ramps run the other way. */
export function rampup(): void {
  for (const { object } of instances('below', 'rampup'))
    for (const part of object.children) if (part instanceof KintarAnimation) part.reverse = true;
}
