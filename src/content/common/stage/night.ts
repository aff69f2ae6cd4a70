import type { PlainPoint } from '#engine/core';
import type { KintarSprite } from '#engine/scene';
import { calcBonusHP, calcHP, player, tracker } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { type Follower, tavrinAlong } from '../party';
import { bullyEnding } from '../scenes/last-night';
import { haveAllFled } from '../story/run';
import { blackout } from './blackout';

interface Bed {
  /** Where the child lies when Tavrin isn't there. */
  place: PlainPoint;
  /** What lies on them. */
  cover: KintarSprite;
  /** Which way they look when they have got up, and where they stand. */
  up: { face: Facing; x: number };
  /** How far in front they are drawn meanwhile, if the bed would hide them. */
  priority?: number;
  /** Whether it is dark already. */
  isDark?: boolean;
}

/** The most HP that a night's sleep can lead to. */
const MOST = 99;

/** A night's sleep mends everything, and a little more. */
export function wakeRested(): void {
  const { n } = SAVE.data;
  n.hp = Math.max(n.hp, Math.min(calcHP() + calcBonusHP(), MOST));
}

/** Darkness, the child under a blanket, and darkness again. Tavrin, if he has come along, lies beside the child. */
export async function spendNight(bed: Bed): Promise<void> {
  const friend = tavrinAlong();
  await blackout({ fall: 1000, rise: bed.isDark ? 0 : 1000 }, async () => {
    lieDown(bed, friend);
    await renderer.pause(1000);
    renderer.attach('above', bed.cover);
  });
  await renderer.pause(2000);
  await blackout({ fall: 300, rise: 1000 }, async () => {
    if (haveAllFled()) return bullyEnding();
    wakeRested();
    getUp(bed, friend);
    return renderer.pause(2000);
  });
}

function lieDown({ place: { x, y }, priority = 0 }: Bed, friend?: Follower): void {
  player.face = friend ? 'right' : 'down';
  player.position.set(friend ? x - 5 : x, y);
  player.priority.value = priority;
  if (!friend) return;
  friend.metadata.override = true;
  friend.position.set(x + 5, y);
  friend.priority.value = priority;
  friend.face = 'left';
  friend.sprite.reset();
}

function getUp({ cover, up }: Bed, friend?: Follower): void {
  renderer.detach('above', cover);
  player.face = up.face;
  player.position.x = up.x;
  player.priority.value = 0;
  tracker.gather(player.face, player.position);
  if (!friend) return;
  friend.priority.value = 0;
  friend.metadata.override = false;
}
