import type { PlainPoint } from '#engine/core';
import type { KintarRectangle, KintarSprite } from '#engine/scene';
import { calcBonusHP, calcHP, fader, player, tracker, world } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { tavrinAlong } from '../party';
import { bullyEnding } from '../scenes/last-night';
import { say } from './say';

interface Bed {
  /** Where somebody lies who has it to themselves. */
  place: PlainPoint;
  /** What lies on them. */
  cover: KintarSprite;
  /** Which way they look when they have got up, and where they stand. */
  up: { face: Facing; x: number };
  /** How far in front they are drawn meanwhile, if the bed would hide them. */
  priority?: number;
  /** What is thought or said before they fall asleep. */
  words?: readonly string[];
  /** The darkness, if it has fallen already. */
  night?: KintarRectangle;
}

/** Nobody is so rested that they have more. */
const MOST = 99;

/** A night's sleep mends everything, and a little more. */
export function wakeRested(): void {
  const { n } = SAVE.data;
  n.hp = Math.max(n.hp, Math.min(calcHP() + calcBonusHP(), MOST));
}

/** Darkness, the child under a blanket, and darkness again. Tavrin, if he has come along, lies beside the child. */
export async function spendNight({
  cover,
  night = fader(),
  place: { x, y },
  priority = 0,
  up,
  words,
}: Bed): Promise<void> {
  await night.alpha.modulate(renderer, 1000, 1);
  const friend = tavrinAlong();
  player.face = friend ? 'right' : 'down';
  player.position.set(friend ? x - 5 : x, y);
  player.priority.value = priority;
  if (friend) {
    friend.metadata.override = true;
    friend.position.set(x + 5, y);
    friend.priority.value = priority;
    friend.face = 'left';
    friend.sprite.reset();
  }
  await renderer.pause(1000);
  renderer.attach('above', cover);
  await night.alpha.modulate(renderer, 1000, 0);
  await (words && !world.runaway ? say(...words) : renderer.pause(2000));
  await night.alpha.modulate(renderer, 1000, 1);
  if (world.runaway) return bullyEnding();

  wakeRested();
  renderer.detach('above', cover);
  player.face = up.face;
  player.position.x = up.x;
  player.priority.value = 0;
  tracker.gather(player.face, player.position);
  if (friend) {
    friend.priority.value = 0;
    friend.metadata.override = false;
  }
  await renderer.pause(2000);
  await night.alpha.modulate(renderer, 300, 0);
  renderer.detach('menu', night);
}
