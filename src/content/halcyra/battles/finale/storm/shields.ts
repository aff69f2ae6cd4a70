// While Vexalon attacks, pieces of his shield cross the box. Each that the heart catches is one that he hasn't.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content } from '#assets';
import { celebrate, chime, cross, LANES, laneX, mourn, showCount, YELLOW } from '#content/common/kit/catching';
import type { Vow } from '#engine/core';
import { battler, box, rand_rad } from '#framework';
import { renderer, rng } from '#game/core';
import { halcyraText } from '../../../text';
import type { Storm } from './piece';

/** How many shields can be caught in a turn, and from how many on they heal the player. */
export const MOST = 15;
export const MANY = 10;

const colorOf = (caught: number) => (caught < MANY ? 0xffffff : caught < MOST ? YELLOW : 0x722bff);

/** A place near the heart, if there is one where none has been lately. */
export function pickLane(avoided: readonly number[], random: { int(size: number): number }): number {
  const free = Array.from({ length: LANES }, (_, lane) => lane).filter(lane => !avoided.includes(lane));
  const near = free.filter(lane => Math.abs(laneX(lane) - battler.SOUL.x) < box.sx / 3);
  const choice = near.length ? near : free;
  return choice[random.int(choice.length)];
}

/** It rings on for a while. */
async function echo(rate: number): Promise<void> {
  let gain = 0.8;
  for (let index = 0; index < 12; index++) {
    await renderer.pause(200);
    chime(rate * (1 - index / 100), 0.8 * gain);
    gain *= 2 / 3;
  }
}

/** Until the end they come, one after the other. Tells how many were caught; a bright one counts twice. */
export async function catchShields(storm: Storm, end: Vow): Promise<number> {
  const random = rand_rad(rng.battle.next());
  const recent = [1, 2, 3];
  let caught = 0;
  const hide = showCount(halcyraText.b_opponent_vexalon2.hitIndicator, () => caught, colorOf);
  while (end.active && caught < MOST) {
    const fromTop = random.next() < 0.5;
    const isBright = caught < MOST - 1 && random.next() < 0.25;
    const lane = pickLane(storm.struck ?? recent, random);
    if (!storm.struck) {
      recent.push(lane);
      recent.shift();
    }
    const { missed, picture } = await cross({
      filters: isBright ? [new AdvancedBloomFilter({ bloomScale: 3, brightness: 1, threshold: 0 })] : undefined,
      fromTop,
      lane,
      resources: content.ibbShield,
      speed: 1.5,
      worth: isBright ? 2 : 0,
    });
    if (missed) {
      void mourn(picture);
    } else {
      caught += isBright ? 2 : 1;
      if (isBright) void echo(1.2 + 0.6 * picture.alpha.value);
      void celebrate(picture);
    }
    // A low box is crossed in no time.
    if (box.sy < 65) await Promise.race([renderer.pause(((65 - box.sy) * 1000) / 41), end]);
  }
  await end;
  hide();
  return caught;
}
