// What Zimble, the flower, makes of how the child has parted from Morvena, run after run.

import { content } from '#assets';
import { oversaver } from '#content/common';
import { sayBelow, still } from '#content/common/stage';
import { isAfterRewind, isKilled, isKillingRoute } from '#content/common/story/run';
import { KintarSprite } from '#engine/scene';
import { outlandsKills, player, resetThreshold, temporary, world } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, habit, milestone } from '#game/story';
import { areScared } from '../../story/residents';
import { outlandsText } from '../../text';
import { Flower } from './figure';

const text = outlandsText.a_outlands;

interface Deeds {
  /** How many were killed, Morvena included. */
  kills: number;
  /** Whether the child has killed nobody, but scared off a third of them. */
  bully: boolean;
  /** Whether Zimble has spoken about many dead before. */
  known: boolean;
}

/** Zimble's comment on many deaths, which he makes only once. If there is nothing to comment on, the other words. */
const orMany = ({ kills, known }: Deeds, lead: string[], other: string[]): string[] => {
  if (known || kills <= 11) return other;
  return [...lead, ...(kills < 15 ? text.endzimbleB2 : text.endzimbleB3)];
};

function aboutMercy(deeds: Deeds): string[] {
  const { bully, kills, known } = deeds;
  if (!known && kills > 15) return text.endzimbleB3;
  if (!known && kills > 11) return text.endzimbleB2;
  if (kills === 0) return bully ? text.endzimbleD : text.endzimbleBA();
  if (world.population === 0) return text.endzimbleBB2();
  return kills > 1 ? text.endzimbleBB1() : text.endzimbleBB3();
}

function countUp({ kills }: Deeds): string[] {
  if (kills === 0) return text.endzimbleKA;
  if (kills === 1) return text.endzimbleKB;
  return kills < 16 ? text.endzimbleKC : text.endzimbleKD;
}

type Comment = (deeds: Deeds) => string[];

const again: readonly Comment[] = [() => text.endzimbleG, () => text.endzimbleG1, () => text.endzimbleG2];
const kindAgain: readonly Comment[] = [
  deeds => [...text.endzimbleK, ...countUp(deeds)],
  () => text.endzimbleK1,
  () => text.endzimbleK2,
];

/** Zimble's comments by the child's habit. Of a list, each run gets the next, until he has nothing left to say. */
const comments: Readonly<Record<number, readonly Comment[] | Comment>> = {
  [habit.killed]: deeds => [
    ...(deeds.bully ? text.endzimbleIX : text.endzimbleI),
    ...orMany(deeds, text.endzimbleIB, deeds.bully ? text.endzimbleIAX : text.endzimbleIA),
  ],
  [habit.thenSpared]: () => [...text.endzimbleB(), ...text.endzimbleBC],
  [habit.spared]: deeds => [...text.endzimbleB(), ...aboutMercy(deeds)],
  [habit.thenKilled]: deeds => [
    ...text.endzimbleE,
    ...orMany(deeds, text.endzimbleEB, [...text.endzimbleEA, ...text.endzimbleC]),
  ],
  [habit.backToKilling]: () => [...text.endzimbleF, ...text.endzimbleFA, ...text.endzimbleFXA],
  [habit.backToSparing]: () => [...text.endzimbleF, ...text.endzimbleFB, ...text.endzimbleFXA],
  [habit.killedAgain]: again,
  [habit.sparedAgain]: kindAgain,
  [habit.atLastSpared]: () => [...text.endzimbleH(), ...text.endzimbleC],
  [habit.atLastKilled]: () => [...text.endzimbleJ, ...text.endzimbleC],
  [habit.killsNow]: again,
  [habit.sparesNow]: kindAgain,
  [habit.killsAtLast]: again,
  [habit.sparesAtLast]: kindAgain,
  [habit.undecided]: [() => text.endzimbleL, () => text.endzimbleL1],
};

/** The remembered outcome, and how often Zimble has spoken of it: the tenths. */
function memory(): { outcome: number; told: number } {
  const { state_morvena } = SAVE.flag.n;
  const outcome = Math.floor(state_morvena);
  return { outcome, told: Math.round((state_morvena - outcome) * 10) };
}

const isTired = (): boolean => {
  const { outcome, told } = memory();
  const list = comments[outcome];
  return Array.isArray(list) && told >= list.length;
};

function comment(deeds: Deeds): string[] {
  const { outcome, told } = memory();
  const entry = comments[outcome];
  if (typeof entry === 'function') return entry(deeds);
  const next = entry?.[told];
  if (!next) return [];
  SAVE.flag.n.state_morvena = outcome + (told + 1) / 10;
  return next(deeds);
}

/** Whether Zimble has seen the child kill everybody, or begin to, too often to joke about it. */
const isSerious = () =>
  SAVE.flag.n.genocide_milestone >= milestone.shipReached || SAVE.flag.n.genocide_zimble >= resetThreshold();

const staysAway = (): boolean => {
  const { confront_zimble, enrage_zimble } = SAVE.flag.b;
  const sulks = enrage_zimble && SAVE.flag.n.genocide_zimble < resetThreshold();
  return SAVE.data.n.plot > at.hornkin || isKillingRoute() || confront_zimble || sulks || isTired() || isAfterRewind();
};

function deedsOf(): Deeds {
  const kills = outlandsKills() + (isKilled('wastelands_morvena') ? 1 : 0);
  return { bully: kills === 0 && areScared(), kills, known: SAVE.flag.b.reveal_zimble };
}

/** Zimble says what he thinks. Gives the lines that comment on it. */
async function speakMind(flower: Flower): Promise<string[]> {
  const { b, n } = SAVE.flag;
  const deeds = deedsOf();
  b.reveal_zimble ||= deeds.kills > 11;
  if (isSerious()) {
    oversaver.save();
    b.confront_zimble = true;
    await flower.speak(...text.endzimbleA2());
    return text.endzimbleAreaction;
  }
  if (n.genocide_zimble > 0) {
    b.enrage_zimble = true;
    await flower.speak(...text.endzimbleA1);
    return text.endzimbleAreaction;
  }
  await flower.speak(...comment(deeds));
  return text.endzimble2;
}

export async function farewell(): Promise<void> {
  if (!SAVE.flag.b._primer || !game.movement) return;
  SAVE.flag.b._primer = false;
  if (staysAway()) return;
  SAVE.data.n.plot = at.wayOut;
  await still(async () => {
    await content.iocZimbleMain.load();
    const flower = new Flower();
    await flower.rise();
    const thought = await speakMind(flower);
    const hole = new KintarSprite({ anchor: 0, frames: [content.iooOHole], position: { x: player.x, y: 141 } });
    temporary(hole, 'below');
    await flower.sink();
    if (!SAVE.data.b.oops) await sayBelow(...thought);
  });
}
