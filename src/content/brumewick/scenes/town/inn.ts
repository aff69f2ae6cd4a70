// The inn: its keeper, the way to the bedroom, and the night there.
import { content } from '#assets';
import { doors, held, type Scenes, say, sayAs, spendNight } from '#content/common/stage';
import { isOver, isRescue } from '#content/common/story/run';
import { KintarSprite } from '#engine/scene';
import { choicer, player, saver, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isInnKept } from '../../story/town';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;
const PRICE = 60;
/** A player who stands lower than this is at the foot of the bed. */
const BED_END = 170;
const { brumewick_sleep: stay } = outcome;

const speak = (...lines: string[]) => sayAs('i_innkeep', ...lines);
const enterBedroom = () => teleport(...doors['brumewick beddoor'], world);

/** Settles the matter of the money, and gives what the keeper says to it. */
function charge(): { accepted: boolean; words: string[] } {
  const { n } = SAVE.data;
  if (n.state_brumewick_sleep === stay.free) return { accepted: true, words: text.innkeep2b };
  const isNew = n.state_brumewick_sleep === stay.never;
  if (saver.gold < PRICE) {
    if (isNew) n.state_brumewick_sleep = stay.free;
    return isNew ? { accepted: true, words: text.innkeep2a } : { accepted: false, words: text.innkeep2c };
  }
  saver.gold -= PRICE;
  n.state_brumewick_sleep = stay.paid;
  return { accepted: true, words: text.innkeep2b };
}

async function askForBed(): Promise<void> {
  const { state_brumewick_sleep: state } = SAVE.data.n;
  if (isOver()) return speak(...(state === stay.free ? text.innkeep6 : text.innkeep5));
  await speak(...[text.innkeep1a, text.innkeep1c, text.innkeep1b][state]());
  if (choicer.result !== 0) return speak(...text.innkeep4);
  const { accepted, words } = charge();
  await speak(...words);
  if (!accepted) return;
  await renderer.alpha.modulate(renderer, 500, 0);
  await renderer.pause(500);
  await enterBedroom();
}

const sleep = () =>
  spendNight({
    cover: new KintarSprite({ frames: [content.iooSBedcover], position: { x: 113, y: 112 } }),
    place: { x: 132, y: 130 },
    up: { face: 'right', x: 163 },
  });

/** The keeper has looked in on the child, and only charges for what they saw. */
async function leaveBedroom(): Promise<void> {
  const isKept = isInnKept();
  if (isKept) {
    await renderer.alpha.modulate(renderer, 500, 0);
    await renderer.pause(650);
  }
  await teleport(...doors['brumewick innkeep leave'], world);
  if (!isKept) return;
  await renderer.pause(650);
  await speak(...text.innkeep3a, ...text.innkeep3b);
  const isFree = SAVE.data.n.state_brumewick_sleep === stay.free;
  await speak(...(isFree ? text.innkeep3c : text.innkeep3d));
  if (!isFree) saver.gold += PRICE;
}

const desk = held(askForBed);
const bed = held(sleep);
const way = held(leaveBedroom);

function visitInn(mode?: string): unknown {
  if (mode === undefined) return desk();
  if (mode === 'leave') return way();
  // A player who looks up beside the bed means the book over it.
  if (mode === 'sleep') return player.face === 'up' && player.y < BED_END ? undefined : bed();
  // The desk is wider than the candle who keeps the inn, and has something to say itself once they have left it.
  if (isInnKept()) return desk();
  return !game.movement || isRescue() ? undefined : say(...text.gonezo());
}

/** Nobody goes in without the keeper's leave while there is one, and without one the player looks back at the door. */
async function tryBedroom(): Promise<void> {
  const { state_brumewick_sleep: state } = SAVE.data.n;
  if (!isInnKept()) await enterBedroom();
  else await speak(...(isOver() ? text.beddoor3 : state === stay.never ? text.beddoor1 : text.beddoor2));
  player.position.y += 3;
  player.face = 'down';
}

/** One page was written by a child, a hundred years ago. */
async function readDreams(): Promise<void> {
  await say(...text.bedbook1());
  const { b } = SAVE.data;
  if (isRescue() || b.oops) return;
  await say(...(b.s_state_veyrareader ? text.bedbook3b : text.bedbook3a), ...text.bedbook4());
  if (choicer.result !== 0) return say(...text.bedbook6);
  b.s_state_veyrareader = true;
  await say(...text.bedbook5);
}

export const inn = {
  innkeep: visitInn,
  beddoor: held(tryBedroom),
  bedbook: held(readDreams),
  hoppet: held(() => (isInnKept() ? say(...text.hoppet()) : undefined)),
} satisfies Scenes;
