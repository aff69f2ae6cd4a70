// Bimm joins the player and Tavrin, who mean no good, and Tavrin minds.
import { content, inventories } from '#assets';
import { bimmo, hornkin } from '#content/common';
import { comesTo, lookRound, say, still, tripper } from '#content/common/stage';
import { isBimmAlong, isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { antifreeze, apart, player, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** Behind the maze Bimm has been looking for them. */
export async function meetBimm(): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.plot >= at.bimmCarried || !(await comesTo(() => player.x > 100))) return;
  n.plot = at.bimmCarried;
  await still(catchUp);

  // On the way Bimm asks whatever comes into his head.
  if (!(await comesTo(() => player.x > 280))) return;
  await say(...text.nereth2cx);
  if (!(await comesTo(() => player.x > 520))) return;
  await say(...text.nereth2dx());
  await renderer.when(() => game.room !== 'f_entrance');
  if (game.room === 'f_lobby' && (await comesTo(() => player.y > 120))) await say(...text.nereth2ex);
}

/** Bimm is in such a hurry that he trips, and takes his place at the end of the line. */
async function catchUp(): Promise<void> {
  const loading = inventories.bimmAssets.load();
  player.face = 'right';
  hornkin.metadata.override = bimmo.metadata.override = true;
  await antifreeze([loading, hornkin.walk(renderer, 3, { x: player.x - apart.pixels, y: player.y })]);
  hornkin.face = 'right';

  bimmo.position.set(Math.max(340, player.x + 200), player.y);
  bimmo.face = 'left';
  renderer.attach('main', bimmo);
  await bimmo.walk(renderer, 4, { x: player.x + 160 });
  await tripper(bimmo, content.iocBimmLeftTrip);
  await bimmo.walk(renderer, 4, { x: player.x + apart.pixels });
  await say(...text.nereth2ax());
  // Past both of them, on the side where there is room.
  const aside = player.y + (player.y > 120 ? -14 : 14);
  await bimmo.walk(renderer, 2, { x: hornkin.x - 7, y: aside }, { x: hornkin.x - apart.pixels, y: player.y });
  bimmo.face = 'right';
  tracker.supplant('right');
  hornkin.metadata.override = bimmo.metadata.override = false;
  await renderer.pause(1250);
  await lookRound('left', () => say(...text.nereth2bx));
}

/** Tavrin has something to see to, and goes without them. */
export async function partWithTavrin(): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.plot >= at.telescope || !(await comesTo(() => player.x > 300))) return;
  await still(async () => {
    hornkin.metadata.override = bimmo.metadata.override = true;
    const { x, y } = player.position;
    // In one row, wherever they have come from.
    void Promise.all(
      [hornkin, bimmo].map((friend, index) => friend.walk(renderer, 3, { x: x - (index + 1) * apart.pixels, y })),
    ).then(() => {
      hornkin.face = bimmo.face = 'right';
    });
    player.face = 'right';
    await say(...text.genotext.tavrin34x);
    const above = player.y > 140;
    await hornkin.walk(renderer, 3, { y: player.y + (above ? -apart.pixels : apart.pixels) }, { x: 380 });
    await renderer.pause(450);
    hornkin.face = 'left';
    await renderer.pause(850);
    n.plot = at.telescope;
    await say(...text.genotext.tavrin34);
    await hornkin.walk(renderer, 3, { x: 440, y: 140 });
    renderer.detach('main', hornkin);
    hornkin.metadata.override = false;

    await Promise.all([
      lookRound('left', () => say(...text.genotext.bimm1)),
      bimmo.walk(renderer, 2, { x: player.x - apart.pixels }, { y: player.y }).then(() => {
        bimmo.face = 'right';
        tracker.supplant('right');
      }),
    ]);
    bimmo.metadata.override = false;
    // The count towards random encounters begins anew.
    n.steps = 0;
    n.encounters = 1;
  });
}

/** The door through which Tavrin and Bimm come to the mad dummy's place. */
const DOOR = { x: 160, y: 80 };

/** The player has fallen, and has got rid of the mad dummy. Tavrin and Bimm have taken the stairs, and come along again. */
export async function meetAgain(): Promise<void> {
  if (!isTavrinAlong() || !isBimmAlong()) return;
  await antifreeze([inventories.bimmAssets.load()]);
  const { x, y } = player.position;
  // They line up on the side where there is more room.
  const [side, towards, away] = x > DOOR.x ? ([-1, 'left', 'right'] as const) : ([1, 'right', 'left'] as const);
  const walks = [hornkin, bimmo].map(async (friend, index) => {
    friend.metadata.override = true;
    await renderer.pause(index * 350);
    friend.position.set(DOOR);
    renderer.attach('main', friend);
    await friend.walk(renderer, 3, { y: DOOR.y + 15 }, { x: x + side * (index + 1) * apart.pixels }, { y });
    friend.face = away;
  });
  player.face = 'up';
  await Promise.all(walks);
  player.face = towards;
  await renderer.pause(650);
  await say(...text.genotext.reunion);
  player.face = away;
  tracker.supplant();
  hornkin.metadata.override = bimmo.metadata.override = false;
}
