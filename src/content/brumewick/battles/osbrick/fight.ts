// The fight with Osbrick, which nobody loses for good: he wants to catch the child, and to be seen doing it.

import { music } from '#assets';
import { endMusic, idleTurn, type LoneOptions, resetBox, standardPos, standardSize } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import type { KintarDaemon } from '#engine/audio';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { numbered } from '#game/texts';
import { osbrreal } from '../../story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { gifts, isCalm, words } from './answers';
import { die } from './death';
import { figureOf } from './figure';
import { type Notes, notesOn, start } from './notes';

const text = brumewickText.b_opponent_osbrick;

/** The attacks after which something changes. */
const BLUE = 0;
const SECOND_PAGE = 10;
const SPECIAL = 19;
const LAST = 24;

type Answer = OpponentAnswer<Notes>;

function play(song: KintarDaemon): void {
  endMusic();
  battler.music = song.instance(renderer);
}

/** Sets up the fight before the menu opens. If Osbrick has caught the child before, the heart is blue already. */
export function begin(): void {
  const [entry] = battler.volatile;
  const { n } = SAVE.data;
  if (isKillingRoute() || osbrreal()) {
    entry.sparable = true;
    return;
  }
  const isNew = n.state_osbrick_capture++ === 0;
  play(isNew ? music.osbrick : music.osbrickboss);
  if (isNew) return;
  Object.assign(notesOn(entry), { phase: 2, turns: BLUE + 1 });
  battler.SOUL.metadata.color = 'blue';
  entry.flirted = SAVE.data.b.flirt_osbrick;
}

async function strike({ volatile: entry }: Answer, score: number): Promise<boolean> {
  const isOver = isCalm(entry);
  if (isOver || entry.hp <= battler.calculate(entry, score)) endMusic();
  const figure = figureOf(entry);
  const { picture } = figure.head;
  figure.wince();
  const power = isOver ? ({ operation: 'multiply', power: 0 } as const) : { power: score };
  const isDead = await battler.attack(entry, { ...power, noVaporize: true, noVictory: true });
  if (!isDead) figure.head.wear(picture);
  return isDead;
}

/** Osbrick begins to attack after the first blow, or the first MERCY. */
async function open({ vars, volatile: entry }: Answer, lines: string[]): Promise<void> {
  if (vars.phase > 0) return;
  await figureOf(entry).say([...lines, ...text.turnTalk0c]);
  vars.phase = 1;
}

/** MERCY ends the fight if Osbrick has stopped fighting. */
async function part(answer: Answer): Promise<void> {
  const { volatile: entry } = answer;
  if (!isCalm(entry)) return open(answer, text.turnTalk0b);
  if (!entry.sparable) {
    SAVE.data.b.bullied_osbrick = true;
    SAVE.data.n.bully++;
  }
  endMusic();
  events.fire('exit');
}

/** What Osbrick announces: the next point of his list. */
function announcement(turns: number): string[] {
  const charmed = SAVE.data.b.flirt_osbrick;
  switch (turns) {
    case 0:
      return [];
    case 1:
    case 2:
    case 11:
    case 13:
      return text[`turnTalk${turns}${charmed ? 'b' : 'a'}`];
    default:
      return numbered(text, 'turnTalk', turns);
  }
}

/** Osbrick has stopped fighting, and waits for the player to notice. */
function rest({ choice, vars, volatile: entry }: Answer): string[] {
  if (osbrreal()) return [];
  if (!entry.sparable && !vars.beaten) {
    vars.beaten = true;
    void battler.music?.rate.modulate(renderer, 1000, 0.8);
    return text.bullySpareTalk;
  }
  // To praise and scorn he has answered.
  if (choice.type === 'act' && choice.act !== 'check') return [];
  return entry.sparable ? text.idleTalk : text.idleTalkBullied;
}

function talk(answer: Answer): string[] {
  const { phase, turns } = answer.vars;
  if (isCalm(answer.volatile)) return rest(answer);
  return phase > 0 ? announcement(turns) : [];
}

async function attack({ vars, volatile: entry }: Answer): Promise<void> {
  await standardSize({ x: 125, y: 65 });
  standardPos();
  if (entry.sparable || vars.beaten || vars.phase === 0) await idleTurn();
  else if (await playPoint(vars)) await comment(entry, vars.turns - 1);
  else return capture(entry);
  await resetBox();
}

/**
 * Plays the next point of Osbrick's list; tells whether the child has come through. His attacks never take the last HP.
 */
async function playPoint(notes: Notes): Promise<boolean> {
  const state = { d: false };
  const watch = () => {
    if (SAVE.data.n.hp > 0) return;
    state.d = true;
    endMusic();
  };
  events.on('hurt', watch);
  await brumewickPatterns.osbrick(state, notes.turns++);
  events.off('hurt', watch);
  return !state.d;
}

async function capture(entry: BattleEntry): Promise<void> {
  entry.vars.fail = true;
  const { capture1, capture2, capture3, capture4, capture5 } = text;
  const words = [capture1, capture2, capture3, capture4, capture5];
  await figureOf(entry).say(words[Math.min(SAVE.data.n.state_osbrick_capture, words.length) - 1]);
  events.fire('exit');
}

/** Osbrick's words after the attacks that surprise even him. */
async function comment(entry: BattleEntry, point: number): Promise<void> {
  const figure = figureOf(entry);
  switch (point) {
    case BLUE:
      await figure.say(text.turnTalk0x);
      play(music.osbrickboss);
      break;
    case SPECIAL:
      SAVE.data.b.osbrick_specatk = true;
      await figure.say(text.turnTalk19x);
      play(music.specatk);
      break;
    case LAST:
      await figure.say(text.turnTalk24x);
      entry.sparable = true;
  }
}

const usual = [
  () => text.randomStatus1,
  () => text.randomStatus2,
  () => text.randomStatus3,
  () => text.randomStatus4,
  () => text.randomStatus5,
  () => text.randomStatus6,
  () => text.randomStatus7,
  () => text.randomStatus8,
  () => text.randomStatus9,
  () => text.randomStatus10,
];

/** From the second page of his list on. */
const late = [
  () => text.lateStatus1,
  () => text.lateStatus2,
  () => text.lateStatus3,
  () => text.lateStatus4,
  () => text.lateStatus5,
  () => text.lateStatus6,
  () => text.lateStatus7,
  () => text.lateStatus8,
  () => text.lateStatus9,
];

/** Until the child begins. */
const waiting = [() => text.waitStatus1, () => text.waitStatus2, () => text.waitStatus3, () => text.waitStatus4];

/** Osbrick, to a killer who might still talk. */
const pleading = [() => text.genoStatus2, () => text.genoStatus3, () => text.genoStatus4];

const peaceStatus = () => (isKillingRoute() ? text.genoStatus : text.status1);

/** What the menu tells before anything has happened. */
export const firstStatus = (): string[] => (osbrreal() ? peaceStatus() : text.status2);

function look({ vars: { phase, turns }, volatile: entry }: Answer): StatusLines | StatusLines[] {
  const charmed = SAVE.data.b.flirt_osbrick;
  if (entry.sparable) return isKillingRoute() ? pleading : peaceStatus;
  if (phase === 0) return charmed ? [() => text.flirtStatus1, ...waiting] : waiting;
  if (battler.hurt.includes(entry)) return () => text.hurtStatus;
  if (charmed && turns < 11) return () => numbered(text, 'flirtStatus', turns + 1);
  if (turns < SPECIAL) return turns > SECOND_PAGE ? late : usual;
  return () => numbered(text, 'specialStatus', turns - SPECIAL);
}

export const answers = {
  vars: start,
  say: (entry, lines) => figureOf(entry).say(lines),
  act: words,
  item: gifts,
  fight: strike,
  kill: ({ volatile: entry }) => die(entry),
  async postfight(answer) {
    if (answer.hurt) await open(answer, text.turnTalk0a);
  },
  spare: part,
  defaultTalk: talk,
  attack,
  defaultStatus: look,
} satisfies LoneOptions<Notes>;
