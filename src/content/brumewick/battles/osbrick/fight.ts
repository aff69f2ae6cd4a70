// The fight with Osbrick, which nobody loses for good: he wants to catch the child, and to be seen doing it.

import { music } from '#assets';
import { endMusic, idleTurn, resetBox, standardPos, standardSize } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import type { KintarDaemon } from '#engine/audio';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { numbered } from '#game/texts';
import { osbrreal } from '../../story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { react } from './answers';
import { die } from './death';
import { figureOf } from './figure';
import { type Notes, notesOn } from './notes';
import { confide } from './secret';

const text = brumewickText.b_opponent_osbrick;

/** The attacks after which something changes. */
const BLUE = 0;
const SPECIAL = 19;
const LAST = 24;

const isBullied = (entry: BattleEntry) => battler.bullied.includes(entry);

function play(song: KintarDaemon): void {
  endMusic();
  battler.music = song.instance(renderer);
}

/** Before the menu opens. The heart of a child who was caught before is blue already. */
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

async function strike(entry: BattleEntry, score: number): Promise<boolean> {
  const isOver = entry.sparable || isBullied(entry);
  if (isOver || entry.hp <= battler.calculate(entry, score)) endMusic();
  const figure = figureOf(entry);
  const { picture } = figure.head;
  figure.wince();
  const power = isOver ? ({ operation: 'multiply', power: 0 } as const) : { power: score };
  const isDead = await battler.attack(entry, { ...power, noVaporize: true, noVictory: true });
  if (!isDead) figure.head.wear(picture);
  return isDead;
}

/** Lets Osbrick go, if he has stopped fighting; tells whether he has. */
function part(entry: BattleEntry): boolean {
  const isDriven = isBullied(entry);
  if (!isDriven && !entry.sparable) return false;
  if (isDriven) {
    SAVE.data.b.bullied_osbrick = true;
    SAVE.data.n.bully++;
  }
  endMusic();
  events.fire('exit');
  return true;
}

/** The first blow or the first mercy opens the fight. */
async function open(entry: BattleEntry, answer: string[]): Promise<void> {
  const notes = notesOn(entry);
  if (notes.phase > 0) return;
  await figureOf(entry).say([...answer, ...text.turnTalk0c]);
  notes.phase = 1;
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

/** Once Osbrick has stopped fighting he waits for the child to see it. */
async function rest(entry: BattleEntry, hasSpoken: boolean): Promise<void> {
  const notes = notesOn(entry);
  const figure = figureOf(entry);
  if (osbrreal()) return;
  if (isBullied(entry) && !notes.beaten) {
    notes.beaten = true;
    void battler.music?.rate.modulate(renderer, 1000, 0.8);
    await figure.say(text.bullySpareTalk);
  } else if (!hasSpoken) {
    await figure.say(entry.sparable ? text.idleTalk : text.idleTalkBullied);
  }
}

export async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  if (choice.type === 'fight') {
    if (await strike(entry, choice.score)) return die(entry);
    await open(entry, text.turnTalk0a);
  } else if (choice.type === 'spare') {
    if (part(entry)) return;
    await open(entry, text.turnTalk0b);
  }
  if (isKillingRoute() && choice.type === 'act' && choice.act !== 'check') {
    if (await confide(entry, choice.act === 'insult')) return;
    return battler.resume(token => attack(entry, token));
  }
  const isCalm = entry.sparable || isBullied(entry);
  const hasSpoken = await react(choice, entry, isCalm);
  if (isCalm) {
    await rest(entry, hasSpoken);
  } else if (notes.phase > 0) {
    const lines = announcement(notes.turns);
    if (lines.length) await figureOf(entry).say(lines);
  }
  await battler.resume(token => attack(entry, token));
}

/** Osbrick's turn. Answers with the token if he has caught the child. */
async function attack(entry: BattleEntry, token: object): Promise<object | undefined> {
  const notes = notesOn(entry);
  await standardSize({ x: 125, y: 65 });
  standardPos();
  if (entry.sparable || notes.beaten || notes.phase === 0) await idleTurn();
  else if (!(await playPoint(notes))) {
    await capture(entry);
    return token;
  } else await comment(entry);
  chooseStatus(entry);
  await resetBox();
  return undefined;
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
  notesOn(entry).fail = true;
  const { capture1, capture2, capture3, capture4, capture5 } = text;
  const words = [capture1, capture2, capture3, capture4, capture5];
  await figureOf(entry).say(words[Math.min(SAVE.data.n.state_osbrick_capture, words.length) - 1]);
  events.fire('exit');
}

/** Some points surprise even Osbrick. */
async function comment(entry: BattleEntry): Promise<void> {
  const figure = figureOf(entry);
  switch (notesOn(entry).turns - 1) {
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
];

/** Until the child begins. */
const waiting = [() => text.waitStatus1, () => text.waitStatus2, () => text.waitStatus3, () => text.waitStatus4];

/** Osbrick, to a killer who might still talk. */
const pleading = [() => text.genoStatus2, () => text.genoStatus3, () => text.genoStatus4];

const peaceStatus = () => (isKillingRoute() ? text.genoStatus : text.status1);

/** What the menu tells before anything has happened. */
export const firstStatus = (): string[] => (osbrreal() ? peaceStatus() : text.status2);

function chooseStatus(entry: BattleEntry): void {
  const { phase, turns } = notesOn(entry);
  const charmed = SAVE.data.b.flirt_osbrick;
  const tell = (lines: string[]) => {
    battler.status = () => lines;
  };
  if (entry.sparable && isKillingRoute()) battler.tellNext(pleading);
  else if (entry.sparable) battler.status = peaceStatus;
  else if (phase === 0) battler.tellNext(charmed ? [() => text.flirtStatus1, ...waiting] : waiting);
  else if (battler.hurt.includes(entry)) tell(text.hurtStatus);
  else if (charmed && turns < 11) tell(numbered(text, 'flirtStatus', turns + 1));
  else if (turns <= SPECIAL - 1) battler.tellNext(usual);
  else tell(numbered(text, 'specialStatus', turns - SPECIAL));
}
