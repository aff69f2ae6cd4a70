// The way back through all the rooms, with a card for one.
import { sounds } from '#assets';
import { blackout, say, sayBelow, wait } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { player, quickresume, type RoomKey, shake, teleport, world } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { loneFlight } from '#game/story';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';

const { overworld, story } = citadelText.a_citadel;
const go = (...way: Partial<PlainPoint>[]) => player.walk(renderer, 3, ...way);

/**
 * Each row is one room: walk to `out` where the player is now, then arrive in `next` at x and y.
 * From 120, 30 the first row leads down to y 210 and on to 40, 10 in c_road3. The order of the
 * rows is the order of the rooms.
 */
const way: readonly (readonly [out: Partial<PlainPoint>, next: RoomKey, x: number, y: number])[] = [
  [{ y: 210 }, 'c_road3', 40, 10],
  [{ y: 1270 }, 'c_bastion', 170, 110],
  [{ y: 230 }, 'c_throneroom', 110, 130],
];

/** The player looks at what they have been given. Their hands do it without them. */
async function lookAtCard(): Promise<void> {
  // Input stays off for as long as the menu is moved by the calls below, and comes back only once
  // it has closed again.
  game.input = false;
  atlas.switch('sidebar');
  await wait(1000);
  atlas.seek('down');
  await wait(600);
  atlas.seek('down');
  await wait(1200);
  atlas.next();
  await wait(1000);
  atlas.next();
  await wait(4000);
  atlas.switch(null);
  game.input = true;
  await wait(2000);
}

/** Opens what has shut the way to the ships, with the card. */
export async function openHangar(): Promise<void> {
  await wait(1050);
  const beep = sounds.equip.instance(renderer);
  beep.rate.value = 1.2;
  await wait(500);
  sounds.pathway.instance(renderer);
  player.face = 'right';
  void shake(2, 500);
  const { over } = citadelStates.room('c_throneroom');
  // The overlay may be missing from the room's state; then there is nothing to detach, and the
  // sounds and the shaking happen all the same.
  if (over) renderer.detach('below', over);
  await wait(850);
}

async function walkToHangar(): Promise<void> {
  player.position.set(120, 30);
  player.face = 'down';
  await wait(600);
  await sayBelow(...overworld.get20);
  await wait(800);
  await lookAtCard();
  for (const [out, next, x, y] of way) {
    await go(out);
    await teleport(next, 'down', x, y, world);
  }
  // The last row has led into c_throneroom, whose state openHangar reads, so these legs must come
  // after the loop.
  await go({ y: 150 }, { x: 50 }, { y: 610 }, { x: 290 }, { y: 570 });
  await openHangar();
  await go({ y: 550 }, { x: 350 });
}

/** Goes on where a loaded run has left it. */
export async function leaveAlone(): Promise<void> {
  const { n } = SAVE.flag;
  // A run that has already come as far as the hangar skips the walk and the card, and the blackout
  // then gets a rise of 0 instead of 3000.
  const isThere = n.lv20 >= loneFlight.hangar;
  if (!isThere) await walkToHangar();
  await blackout({ fall: 1000, goesOn: true, rise: isThere ? 0 : 3000 }, async () => {
    // The step is noted only when the walk is over. A run that stops earlier begins the walk anew,
    // and one that stops after this goes straight to the dark.
    n.lv20 = loneFlight.hangar;
    await wait(1000);
    await say(...story.lv20);
    await wait(3000);
    await teleport('_cockpit', 'down', 0, 0, { cutscene: true, fade: false, fast: true });
    n.lv20 = loneFlight.ship;
    quickresume(true);
  });
}
