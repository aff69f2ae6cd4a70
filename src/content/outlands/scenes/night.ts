// Sleeping in the child's room, and what a first night changes.
import { content, musicConvolver } from '#assets';
import { evacuate } from '#content/common';
import { bullyEnding } from '#content/common/scenes/last-night';
import { blackout, say, wakeRested } from '#content/common/stage';
import { haveAllFled, isAfterRewind, isOver } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import type { PlainPoint } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { player, teleport, tracker, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { lampOut } from '../stage/lamp';
import { outlandsText } from '../text';
import { layPie } from './pie';

export const BED: PlainPoint = { x: 221, y: 137 };

/** Lets the music sink away from a child who falls asleep. It takes three seconds. */
export async function drowse(song: KintarInstance | null): Promise<void> {
  await renderer.pause(1850);
  void song?.rate.modulate(renderer, 1150, song.rate.value * 0.875);
  await musicConvolver.modulate(renderer, 1150, 0.8);
}

/** Takes the sleeping child to their bed. Nothing is heard or seen of it. */
export async function putToBed(): Promise<void> {
  musicConvolver.value = 0;
  await Promise.all([
    renderer.pause(2000),
    teleport('w_morvena_tavrin', 'down', BED.x, BED.y, { fade: false, fast: true }),
  ]);
}

interface Night {
  /** How many milliseconds it takes to get dark. */
  dusk: number;
  /** What happens in the dark: on the way to bed, and when the child gets up again. */
  fallAsleep: () => Promise<unknown>;
  getUp: () => Promise<unknown>;
}

/** Between two darknesses the child is seen in bed for a moment. */
export async function sleepAtHome({ dusk, fallAsleep, getUp }: Night): Promise<void> {
  const blanket = await blackout({ fall: 1000, rise: dusk }, async () => {
    await fallAsleep();
    const { iooOMorvenaTavrinOver: dark, iooOMorvenaTavrinOverLight: light } = content;
    const frames = [SAVE.data.b.w_state_lamp ? dark : light];
    const blanket = new KintarSprite({ frames, position: { x: 206, y: 119 } });
    renderer.attach('above', blanket);
    return blanket;
  });
  await renderer.pause(2000);
  await blackout({ fall: 300, goesOn: true, rise: 1000 }, async () => {
    if (haveAllFled()) return bullyEnding();
    renderer.detach('above', blanket);
    await getUp();
  });
}

/** The night after the first day: there is pie in the morning. */
export function passFirstNight(): void {
  SAVE.data.n.plot = at.firstNight;
  SAVE.data.n.state_pie = outcome.pie.waiting;
  lampOut();
  evacuate('wastelands');
  layPie();
}

/** The child stands beside the bed, better than before. */
export async function wakeUp(): Promise<void> {
  wakeRested();
  player.position.x = 195;
  player.face = 'left';
  tracker.gather(player.face, player.position);
  if (!isAfterRewind() || isOver()) return;
  await renderer.pause(1000);
  await say(...outlandsText.a_outlands.nosleep);
  world.nootflags.add('sleep');
}
