// The friends whom Tavrin has swallowed, Nereth and Tessop, Osbrick and Gribb, Morvena and Orvald, come in pairs, and
// don't know the player. What one of them is reminded of wakes both.
import { resetBox } from '#content/common';
import { blackout } from '#content/common/stage';
import { flirtCount } from '#content/common/story/run';
import { type BubbleFactory, battler, fader, type OpponentAnswer } from '#framework';
import { renderer } from '#game/core';
import { type Act, type BattleHandler, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { beating, milestone } from '#game/story';
import { citadelText } from '../../../text';
import { nerethDrink, type SoulTalk } from '../../../text/opponents/last/souls';
import { citadelPatterns } from '../../patterns';
import { azActivateHyperBG } from '../backdrop';
import type { FriendKey } from '../cast';
import { azLoadInvAndHP, azSaveInvAndHP } from '../checkpoint';
import { azActivateDogSword, type DogSword } from '../dog-sword';
import { wakeInWhite } from '../flash';
import { azPreBullyScene, sayInTheDark } from '../force';
import { azInstaResetBox, azResetBattleMenu } from '../menu';
import { lostSprite } from './figure';

const text = citadelText.b_opponent_lostsoul;
const bosses = citadelText.b_opponent_tavrin;

/** 0 the left one, 1 the right one. */
type Side = 0 | 1;

interface Notes {
  /** How often this one has been hit by a player whom everybody fears. */
  h: number;
  cds: DogSword | null;
}
type Answer = OpponentAnswer<Notes>;

/** Where a soul's bubble is, from their feet. */
type Mouth = readonly [x: number, y: number, bubble: BubbleFactory];

interface PairTexts {
  status1: () => string[];
  status2: string[];
  status3: string[];
  idle: SoulTalk;
  stir: SoulTalk;
  act: Readonly<Record<string, (isDone: boolean) => string[]>>;
  standard: SoulTalk;
  flirt: readonly SoulTalk[];
  fight: readonly SoulTalk[];
  item: Readonly<Record<string, { text: string[]; talk: SoulTalk } | undefined>>;
  assist: { text: string[]; talk: SoulTalk };
}

interface Pair {
  number: 1 | 2 | 3;
  souls: readonly [FriendKey, FriendKey];
  mouths: readonly [Mouth, Mouth];
  /** Whom the player has charmed before. */
  isCharmed: (side: Side) => boolean;
  texts: PairTexts;
}

/** A player who has driven away so many is feared here. */
const FEARED = 30;
/** The share of the HP that each blow of a feared player leaves. */
const blows = [3 / 4, 2 / 3, 1 / 2];

const { dummy, dummy2 } = battler.bubbles;

const captainAndScientist: Pair = {
  number: 1,
  souls: ['nereth', 'tessop'],
  mouths: [
    [-23, -95, dummy2],
    [22, -78, dummy],
  ],
  isCharmed: side => SAVE.data.b[side ? 'flirt_tessop' : 'flirt_nereth'],
  texts: citadelText.b_opponent_lostsoul_a,
};
const brothers: Pair = {
  number: 2,
  souls: ['osbrick', 'gribb'],
  mouths: [
    [-23, -95, dummy2],
    [23, -77, dummy],
  ],
  isCharmed: side => (side ? flirtCount() >= 20 : SAVE.data.b.flirt_osbrick),
  texts: citadelText.b_opponent_lostsoul_b,
};
const parents: Pair = {
  number: 3,
  souls: ['morvena', 'orvald'],
  mouths: [
    [-23, -95, dummy2],
    [23, -112, dummy],
  ],
  isCharmed: side => !side && SAVE.data.b.cell_flirt,
  texts: citadelText.b_opponent_lostsoul_c,
};
const pairs = [captainAndScientist, brothers, parents];

/** Holds the number of reminders that the pair still needs (`p`). Both share it, so it is kept in Tavrin's notes. */
const count = () => battler.volatile[0].vars as object as { p: number };

const isAtLast = () => count().p === 0;
const isNearly = () => count().p === 1;

/** Lets both souls of the pair talk at once. They stand second and third in the list of opponents, behind Tavrin. */
async function speak({ mouths }: Pair, talk: SoulTalk): Promise<void> {
  const [, ...souls] = battler.volatile;
  battler.multitext.active = true;
  await Promise.all(
    souls.slice(-2).map(({ container }, side) => {
      const [x, y, bubble] = mouths[side];
      return battler.monster(false, container.position.add(x, y), bubble, ...talk[side]);
    }),
  );
  battler.multitext.active = false;
}

interface Freed {
  assisted?: boolean;
  bullied?: boolean;
}

/** The pair recognizes the player. That heals the player, and is remembered after a reload. */
async function free({ number }: Pair, { assisted = false, bullied = false }: Freed = {}): Promise<void> {
  count().p = 0;
  await wakeInWhite(() => {
    const { b, n } = SAVE.flag;
    b[`pacifist_marker_save${number}`] = true;
    if (assisted) b[`pacifist_marker_save${number}_assist`] = true;
    if (bullied) n.pacifist_marker_bully++;
    azSaveInvAndHP();
  });
}

/** The pair goes, and Tavrin is back. */
export function azEndLost(): void {
  battler.assist = false;
  for (const { container } of battler.alive) battler.overlay.detach(container);
  const [boss] = battler.volatile;
  battler.volatile = [boss];
  azActivateHyperBG();
  battler.SOUL.metadata.color = 'red';
  boss.container.alpha.value = 1;
  boss.alive = true;
  azResetBattleMenu();
}

/** Nobody here is hurt, unless by a player whom everybody fears; and that wakes them, too. */
async function strike(pair: Pair, { opponent, vars, volatile: entry }: Answer, side: Side): Promise<void> {
  const isFeared = SAVE.data.n.bully >= FEARED;
  opponent.ghost = !isFeared;
  if (!isFeared) {
    await battler.attack(entry, { operation: 'add', power: 0 });
    return;
  }
  await battler.attack(entry, { operation: 'multiply', power: blows[vars.h++] });
  if (vars.h < blows.length) return;
  await free(pair, { bullied: true });
  await speak(pair, pair.texts.fight[side]);
}

async function remind(pair: Pair, act: string, side: Side): Promise<void> {
  const { isCharmed, texts } = pair;
  if (act === 'check') return;
  const isFlirt = act === 'flirt';
  if (!isFlirt) count().p--;
  const wakes = isFlirt ? isCharmed(side) : isAtLast();
  await battler.human(...texts.act[act](wakes));
  if (!wakes) return;
  await free(pair);
  await speak(pair, isFlirt ? texts.flirt[side] : texts.standard);
}

/** The voice that walks along says what would help, in the dark, with the music gone. */
async function assist(pair: Pair): Promise<void> {
  const { talk, text } = pair.texts.assist;
  const { music } = battler;
  const gain = music?.gain.value ?? 0;
  if (music) music.gain.value = 0;
  await blackout({ priority: 2000, rise: 1350 }, async () => {
    await renderer.pause(1350);
    await sayInTheDark(...text);
    await free(pair, { assisted: true });
    if (music) music.gain.value = gain;
  });
  await speak(pair, talk);
}

const isAwake = ({ number }: Pair) => SAVE.flag.b[`pacifist_marker_save${number}`];

/** They attack, since nobody has told them who this is. */
async function attack(pair: Pair, { vars }: Answer): Promise<void> {
  const { idle, status2, status3, stir } = pair.texts;
  await speak(pair, isNearly() ? stir : idle);
  battler.dodging = true;
  const hasBroken = await citadelPatterns.tavrin(15 + pair.number);
  const sword = vars.cds;
  vars.cds = null;
  if (hasBroken) {
    void sword?.(true);
    azLoadInvAndHP();
    azInstaResetBox();
    azEndLost();
    battler.status = bosses.status13;
  } else {
    void sword?.();
    if (battler.SOUL.alpha.value) await resetBox(true);
    if (!SAVE.data.b.oops) battler.assist = true;
    battler.status = () => (isNearly() ? status3 : status2);
  }
  battler.dodging = false;
}

/** They are gone from Tavrin. If all three pairs were beaten free, he has seen who is coming. */
async function leave(): Promise<void> {
  const white = fader({ fill: 0xffffff, priority: 2000 });
  await white.alpha.modulate(renderer, 1000, 1);
  azEndLost();
  if (SAVE.flag.n.pacifist_marker_bully === beating.lastPair) {
    await renderer.pause(1000);
    const dark = fader({ priority: 2001 });
    await Promise.all([dark.alpha.modulate(renderer, 2000, 1), battler.music?.gain.modulate(renderer, 2000, 0)]);
    renderer.detach('menu', white);
    await azPreBullyScene(dark);
  } else void white.alpha.modulate(renderer, 1000, 0).then(() => renderer.detach('menu', white));
  battler.status = bosses.status13;
}

/** Both of a pair answer alike. */
export function azLostHandler(pair: Pair): BattleHandler<ZorvaneOpponent> {
  const sideOf = ({ opponent }: Answer): Side => (opponent === lostSouls[`lostsoul_${pair.souls[0]}`] ? 0 : 1);
  return battler.opponentHandler<Notes>({
    vars: { cds: null, h: 0 },
    async fight(answer) {
      await strike(pair, answer, sideOf(answer));
      return false;
    },
    postact: (answer, act) => remind(pair, act, sideOf(answer)),
    item: {
      async corndog_sword({ vars }) {
        vars.cds = await azActivateDogSword();
      },
    },
    async postitem(_, item) {
      const memory = pair.texts.item[item];
      if (!memory) return;
      await battler.human(...memory.text);
      await free(pair);
      await speak(pair, memory.talk);
    },
    assist: () => assist(pair),
    async postchoice(answer) {
      if (isAwake(pair)) await leave();
      else await attack(pair, answer);
      void battler.resume();
    },
  });
}

export const azLostHandler1 = azLostHandler(captainAndScientist);
export const azLostHandler2 = azLostHandler(brothers);
export const azLostHandler3 = azLostHandler(parents);
const handlers = { 1: azLostHandler1, 2: azLostHandler2, 3: azLostHandler3 };

/** What reminds them, besides a look and a kind word. */
const memories: Readonly<Record<FriendKey, () => readonly [string, string]>> = {
  gribb: () => ['judgement', 'dinner'],
  morvena: () => ['home', 'call'],
  nereth: () => [nerethDrink(), 'lesson'],
  orvald: () => ['hug', 'agreement'],
  osbrick: () => ['puzzle', 'hangout'],
  tessop: () => ['trivia', 'escort'],
};

function lostSoul(key: FriendKey, hp: number, reactPurrla = false): ZorvaneOpponent {
  const { number } = pairs.find(({ souls }) => souls.includes(key)) ?? parents;
  return new ZorvaneOpponent({
    acts: (): Act[] => [
      ['check', text[`act_check_${key}`]],
      ['flirt', []],
      ...memories[key]().map((act): Act => [act, []]),
    ],
    handler: handlers[number],
    hp,
    metadata: { corndogger: true, noEpiphany: true, nootexempt: true, reactPurrla },
    name: () => text.name,
    safe: true,
    sprite: () => lostSprite(key),
  });
}

export const lostSouls = {
  lostsoul_tessop: lostSoul('tessop', 250, true),
  lostsoul_orvald: lostSoul('orvald', 3500),
  lostsoul_osbrick: lostSoul('osbrick', 680),
  lostsoul_gribb: lostSoul('gribb', 1),
  lostsoul_morvena: lostSoul('morvena', 440),
  lostsoul_nereth: lostSoul('nereth', 1500, true),
};

/** The number of reminders that a pair needs: more if the player was cruel to them in earlier runs. */
function distance({ number }: Pair): number {
  const { genocide_milestone: worst, genocide_zimble, killed_gribb } = SAVE.flag.n;
  const [far, further] = [
    [worst >= milestone.captainDead, worst >= milestone.tessopDead],
    [killed_gribb >= 1, worst >= milestone.osbrickDead],
    [genocide_zimble >= 1, worst >= milestone.shipReached],
  ][number - 1];
  return further ? 5 : far ? 4 : 3;
}

/** What their attacks do to the heart. */
const hearts = { 1: 'cyangreen', 2: 'blue', 3: 'red' } as const;

/** Calls the pair to which this friend belongs. Tavrin himself is out of sight by now. */
export function addPair(name: string): void {
  const pair = pairs.find(({ souls }) => souls.some(soul => soul === name)) ?? parents;
  const { genocide_milestone: worst } = SAVE.flag.n;
  if (worst >= milestone.captainDead) lostSouls.lostsoul_nereth.hp = 23_000;
  if (worst >= milestone.tessopDead) lostSouls.lostsoul_tessop.hp = 3000;
  count().p = distance(pair);
  for (const [side, soul] of pair.souls.entries())
    battler.add(lostSouls[`lostsoul_${soul}`], { x: side ? 320 / 1.5 : 320 / 3, y: 120 });
  battler.status = pair.texts.status1;
  battler.SOUL.metadata.color = hearts[pair.number];
}
