// Bimm walks along, and does what Tavrin wants.
import { bimmo, hornkin } from '#content/common';
import { type Camera, comesTo, lookAway, lookRound, say, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { apart, player, tracker } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { Captain } from '../../stage/captain';
import { foundryText } from '../../text';
import { beams } from '../beams';
import { lean } from '../beams/lean';
import { pylonsHere } from '../beams/pylon';

const text = foundryText.a_foundry.genotext;

/** Where the player waits before the switch, and Tavrin, on whose head it would hang if he stood next to them. */
const SWITCH = { player: { x: 711, y: 170 }, tavrin: { x: 668, y: 170 } };

/** Brings all three before the beams, which would run across their faces, until the talk is over. */
async function beforeBeams(talk: () => Promise<unknown>): Promise<void> {
  const party = [player, hornkin, bimmo];
  const before = party.map(({ priority }) => priority.value);
  for (const { priority, y } of party) priority.value = y + 200;
  try {
    await talk();
  } finally {
    for (const [index, { priority }] of party.entries()) priority.value = before[index];
  }
}

/** On the killing route Bimm solves the third hall of pylons, on Tavrin's order. */
export async function letBimmPush(): Promise<void> {
  if (!isKillingRoute() || SAVE.data.n.plot >= at.thirdBeams || !(await comesTo(() => player.y > 150))) return;
  await still(async () => {
    await Promise.all([lineUp(), lookRound('up', () => say(...text.tavrin39))]);
    const { y } = SWITCH.player;
    void player.walk(renderer, 3, { y }, SWITCH.player).then(async () => {
      hornkin.metadata.override = true;
      await Promise.all([hornkin.walk(renderer, 3, SWITCH.tavrin), renderer.pause(650)]);
      hornkin.face = 'down';
    });
    await lookAway(pushPylons);
    hornkin.metadata.override = bimmo.metadata.override = false;
  });
}

/** The middle of the narrow way in. */
const WAY_IN = 570;

/** The others come up behind the player, Tavrin on the side where there is room, so that nobody hides anybody. */
async function lineUp(): Promise<void> {
  const { x, y } = player.position;
  const aside = x < WAY_IN ? 18 : -18;
  hornkin.metadata.override = bimmo.metadata.override = true;
  await Promise.all([
    hornkin.walk(renderer, 3, { x: x + aside, y: y - apart.pixels }),
    bimmo.walk(renderer, 3, { x, y: y - 2 * apart.pixels }),
  ]);
  hornkin.face = aside > 0 ? 'left' : 'right';
  bimmo.face = 'down';
  tracker.supplant('down');
  hornkin.metadata.override = false;
  hornkin.metadata.aside = aside;
}

async function pushPylons(camera: Camera): Promise<void> {
  const watch = () => camera.position.set(bimmo);
  await renderer.pause(850);
  await camera.look(300, bimmo.position.clamp(...renderer.region));
  bimmo.on('tick', watch);

  const pylons = pylonsHere();
  await bimmo.walk(renderer, 3, { x: 545 }, { x: 570, y: 190 });
  await lean(bimmo, pylons, '3A', 'right', 2);
  await renderer.pause(950);
  await bimmo.walk(renderer, 3, { x: 680, y: 190 }, { x: 690 });
  await renderer.pause(1150);
  await bimmo.walk(renderer, 3, { x: 710, y: 190 });
  await lean(bimmo, pylons, '3D', 'right', 6);
  await renderer.pause(450);
  await bimmo.walk(renderer, 3, { x: 770, y: 280 }, { x: 780, y: 310 });
  await lean(bimmo, pylons, '3H', 'left', 3);

  await bimmo.walk(renderer, 3, { y: 280 }, { x: hornkin.x - apart.pixels, y: 280 }, { y: hornkin.y + apart.pixels });
  await renderer.pause(650);
  await lookRound('left', () => beforeBeams(() => reportBack(() => bimmo.off('tick', watch))));
  await Promise.all([
    camera.lookBack(450),
    ...[hornkin, bimmo].map((friend, index) => friend.walk(renderer, 3, { x: player.x - (index + 1) * apart.pixels })),
  ]);
}

/** Bimm has pushed, and is told to be quiet. Before he comes up to the others, the camera lets go of him. */
async function reportBack(leaveBimm: () => void): Promise<void> {
  await say(...text.tavrin40());
  hornkin.face = 'up';
  await renderer.pause(850);
  await beams.puzzle3('cutscene');
  await renderer.pause(450);
  await say(...text.tavrin41);

  leaveBimm();
  const { x, y } = hornkin.position;
  await bimmo.walk(renderer, 3, { x: x - apart.pixels, y });
  bimmo.face = 'right';
  tracker.supplant('right');
  hornkin.face = 'left';
  await renderer.pause(650);
  await say(...text.tavrin42);
  hornkin.face = 'up';
}

/** All three come down into the picture, so that it is seen who speaks. */
export const comeDown = (y = 82): Promise<void> => player.walk(renderer, 3, { y });

/** Nereth crosses their way and doesn't turn round. */
export async function watchCaptainPass(): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.plot >= at.bimmHanging) return;
  await still(async () => {
    n.plot = at.bimmHanging;
    const captain = new Captain({ x: 160, y: 200 }, 'down');
    captain.loudness = ({ y }) => Math.min(Math.max(1 - (y - 220) / 60, 0), 1);
    // Until the room has become bright Nereth stands there.
    void comeDown();
    await renderer.pause(450);
    void captain.march(3, 4, 'down 260').then(() => renderer.detach('main', captain.figure));
    await renderer.pause(550);
    await say(...text.bimmFinal1);
  });
}
