// An ending that was broken off goes on where it was, before anything else is seen.

import { content, inventories } from '#assets';
import { queue } from '#content/common';
import { lookAway, still } from '#content/common/stage';
import { killCount } from '#content/common/story/run';
import type { KintarAsset } from '#engine/assets';
import { battler, player, type RoomKey, teleporter, world } from '#framework';
import { events, launch, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { lastAnswer, loneFlight, outcome, rewound, trueEnding } from '#game/story';
import { citadelGroups, citadelOpponents, hyper, twAssets1, twAssets2, twAssets16 } from './battles';
import { azAssets1, azAssets2, azAssets3, azAssets4, azAssets5, azAssets6, azAssets7 } from './battles/last/packs';
import { lookBack } from './scenes/after-reset';
import { speakAsFlower } from './scenes/after-reset/speech';
import { leaveAlone } from './scenes/barrier';
import { stay } from './scenes/choice/stay';
import { sad } from './scenes/farewell';
import { packsOf } from './scenes/rewind/rounds';
import { restoreWorld } from './scenes/rewind/stage';
import { citadelText } from './text';

/** Sends the player straight to the place of an ending, and tells when they come in. */
async function goOnIn(room: RoomKey, ...assets: KintarAsset[]): Promise<void> {
  launch.intro = false;
  world.cutscene_override = true;
  queue.assets.push(...assets);
  SAVE.data.s.room = room;
  await events.on('init-overworld');
  void events.on('ready').then(() => {
    world.cutscene_override = false;
  });
}

/** Goes on with the ending in which nobody is left (`loneFlight`): at the field, or aboard the ship. */
async function resumeFlight(): Promise<void> {
  const isAboard = SAVE.flag.n.lv20 >= loneFlight.ship;
  await goOnIn(isAboard ? '_cockpit' : 'c_exit');
  if (!isAboard) await still(leaveAlone);
}

const fight = [inventories.battleAssets, citadelOpponents.tavrin.assets];
const gathering = [citadelOpponents.final.assets, azAssets1, azAssets2];

/** What is seen and heard from each point of the last fight on, and of the farewell that follows it. */
const packs: readonly (readonly [from: number, ...assets: KintarAsset[]])[] = [
  [trueEnding.gathered, inventories.battleAssets, ...gathering, content.amIdiot],
  [trueEnding.bound, ...fight, ...gathering, azAssets3, content.amDontgiveup],
  [trueEnding.frozen, ...fight, ...gathering, azAssets3],
  [trueEnding.revealed, ...fight, content.ibcTavrinCutscene1full],
  [trueEnding.game, ...fight],
  [trueEnding.sky, ...fight, azAssets4],
  [trueEnding.dark, ...fight, azAssets4, azAssets5],
  [trueEnding.found, ...fight, azAssets4, azAssets5, azAssets6],
  [trueEnding.tears, azAssets7],
];

/**
 * A player who has come to the field with all friends behind them goes on there, until they have saved in an open
 * world.
 */
async function resumeTrueEnding(): Promise<void> {
  const { pacifist_marker: now } = SAVE.flag.n;
  const [, ...assets] = packs.findLast(([from]) => from <= now) ?? packs[0];
  await goOnIn('c_exit', ...assets);
  await still(async () => {
    await events.on('teleport');
    if (now < trueEnding.tears) {
      battler.SOUL.alpha.value = 1;
      renderer.attach('menu', battler.SOUL);
      await battler.start(now < trueEnding.game ? citadelGroups.final : citadelGroups.tavrin);
    }
    await sad();
  });
}

/** What is seen and heard next where Zimble has turned time back. */
function packsAfterRewind(): KintarAsset[] {
  const { neutral_zimble_stage: now } = SAVE.flag.n;
  if (now < rewound.road) return [twAssets1];
  if (now < rewound.rounds[0]) return [twAssets2];
  return now < rewound.light ? packsOf(hyper.phase()) : [twAssets16];
}

/** Zimble has turned time back, and holds it still. */
async function resumeRewound(): Promise<void> {
  restoreWorld();
  const packs = packsAfterRewind();
  await goOnIn('c_exit', ...packs);
  teleporter.attach = SAVE.flag.n.neutral_zimble_stage < rewound.road;
  await still(async () => {
    await events.on('teleport');
    // Where Orvald has asked.
    player.position.set(120, 60);
    await lookAway(camera => {
      camera.position.set(0, 10);
      return stay();
    });
  });
  for (const pack of packs) pack.unload();
}

/** Time has been given back, and Zimble has one more thing to say. */
async function hearFlower(): Promise<void> {
  const { b, n } = SAVE.flag;
  const isKind =
    killCount() === 0 &&
    SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.leftLying &&
    n.neutral_zimble_choice === lastAnswer.mercy;
  await speakAsFlower(isKind ? 1 : 0, say => say(citadelText.a_citadel.story.postnoot0()));
  b.neutral_reload = false;
}

/** Goes on with the ending under way, if there is one. After a reset, the start waits for the speech about it. */
export function resumeEnding(): Promise<void> | undefined {
  const { b, n } = SAVE.flag;
  if (b.true_reset) return lookBack();
  if (b.neutral_reload) return hearFlower();
  if (n.pacifist_marker > trueEnding.none && n.pacifist_marker < trueEnding.end) void resumeTrueEnding();
  else if (n.neutral_zimble_stage > rewound.none && n.neutral_zimble_stage < rewound.over) void resumeRewound();
  else if (n.lv20) void resumeFlight();
}
