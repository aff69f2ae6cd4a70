// Zimble's seven rounds, and the quiet before each but the first.
import { content, music } from '#assets';
import { KintarInventory } from '#engine/assets';
import { KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { rewound } from '#game/story';
import { announce, hyper, hyper_bullet_storage, playRound, twAssets3a, twAssets14 } from '../../battles';
import { citadelText } from '../../text';
import { breakHeart } from './break';
import { confer } from './confer';
import { hear } from './hear';
import { playQuiet } from './quiet';
import { reach } from './stage';

const { flower, hypertext } = citadelText.a_citadel;

/** Which sleeper calls before each round. Justice counts them, and comes last. */
const calls = ['cyan', 'orange', 'blue', 'purple', 'green'] as const;
const JUSTICE = 6;
const LAST = 6;

/** Says what is being done with time. What Zimble says to that, he doesn't say twice. */
async function announceRound(round: number, isAgain = false): Promise<void> {
  const dark = new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } });
  renderer.attach('menu', dark, hyper.load_text);
  announce(hypertext.boot);
  await renderer.pause(700);
  if (!isAgain) await hear(...flower.rounds[round]);
  announce(hypertext.init);
  await renderer.pause(600);
  renderer.detach('menu', dark, hyper.load_text);
}

/** Plays what comes before a round, once, and tells whether the heart is whole after it. The last such round is noted. */
async function prepare(round: number): Promise<boolean> {
  const { n } = SAVE.flag;
  if (round === 0 || n.neutral_zimble_loop1 === round) return true;
  const isWhole = await playBefore(round);
  n.neutral_zimble_loop1 = round;
  return isWhole;
}

async function playBefore(round: number): Promise<boolean> {
  if (round === LAST) {
    await twAssets14.load();
    const song = music.sng12.instance(renderer);
    await confer([1, 2, 3, 4, 5, JUSTICE], ...hypertext.yellow);
    song.stop();
    twAssets14.unload();
    return true;
  }
  const color = calls[round - 1];
  await confer([round, JUSTICE], ...hypertext[`${color}1`]);
  const found = await playQuiet(round);
  if (found) await confer([round], ...hypertext[`${color}2`]);
  return found;
}

async function survive(round: number, isWhole: boolean): Promise<void> {
  const { n } = SAVE.flag;
  let held = await playRound(round, isWhole ? 0 : 1);
  while (!held) {
    await breakHeart(n._deaths_zimble++ === 0);
    await announceRound(round, true);
    held = await playRound(round, 0, true);
  }
}

/** What a round is played with: its music, and all that was new in it and in those before. */
export const packsOf = (round: number): KintarInventory[] => [
  twAssets3a,
  hyper.assets[round],
  ...hyper.assets_additional.slice(0, round).filter(pack => pack !== null),
];

/** Plays on from the round that the run has come to. */
export async function playRounds(): Promise<void> {
  for (let round = hyper.phase(); round <= LAST; round++) {
    reach(rewound.rounds[round]);
    const assets = new KintarInventory(content.avZimble2, ...packsOf(round));
    assets.name = 'roundAssets';
    await assets.load();
    const isWhole = await prepare(round);
    await announceRound(round);
    await survive(round, isWhole);
    assets.unload();
  }
  hyper_bullet_storage.entries.clear();
}
