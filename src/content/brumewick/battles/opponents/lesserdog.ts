import { content } from '#assets';
import { endMusic, enemyTurn, idleTurn, takeNotes } from '#content/common';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { KintarAnimation, KintarRectangle } from '#engine/scene';
import { battler, type StatusLines, selectElement } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { type DogTurn, guard, part } from './guard';

const text = brumewickText.b_opponent_lesserdog;

interface Notes {
  /** Lesserdog's affection, which goes into the neck. */
  mercymod: number;
  /** There is a spanner to run after. */
  fetcher: boolean;
  /** Whether its body, and its heads, show that they have been hit. */
  hurt1: boolean;
  hurt2: boolean;
}

const start: Notes = { mercymod: 0, fetcher: false, hurt1: false, hurt2: false };

/** One kind act. */
const KINDNESS = 50;
/** From so much affection on it may go, and from so much on it has forgotten its swords. */
const [TRUST, PEACE] = [140, 290];

/** What each kind act does, above how much affection. Where they are `alike`, a pat is told in place of any other. */
const steps: readonly [above: number, story: () => string[], alike?: boolean][] = [
  [2740, text.petText20, true],
  [2690, text.petText19, true],
  [2240, text.petText18, true],
  [2190, text.petText17, true],
  [1640, text.petText16, true],
  [890, text.petText15],
  [640, text.petText14],
  [590, text.petText13, true],
  [540, text.petText12, true],
  [490, text.petText11, true],
  [440, text.petText10, true],
  [390, text.petText9, true],
  [340, text.petText8, true],
  [290, text.petText7],
  [240, text.petText6],
  [190, text.petText5],
  [TRUST, text.petText4],
  [90, text.petText3],
  [40, text.petText2],
  [-Infinity, text.petText1],
];

const manners: Readonly<Record<string, () => string[]>> = {
  flirt: () => text.act_flirt,
  handshake: () => text.act_handshake,
  inquire: () => text.act_inquire,
};

const barks: readonly [above: number, bark: () => string[]][] = [
  [690, () => text.petTalk1],
  [640, () => text.petTalk12],
  [590, () => text.petTalk10],
  [540, () => text.petTalk11],
  [490, () => text.petTalk10],
  [440, () => text.petTalk9],
  [390, () => text.petTalk8],
  [340, () => text.petTalk7],
  [190, () => text.petTalk6],
  [90, () => text.petTalk5],
];

const sights: readonly [above: number, status: StatusLines][] = [
  [2690, text.status13],
  [2340, text.status12],
  [2190, text.status11],
  [1740, text.status10],
  [1640, text.status9],
  [740, text.status8],
  [440, text.status7],
  [240, text.status6],
  [40, text.status5],
];

const reached = <Row extends readonly [above: number, ...unknown[]]>(rows: readonly Row[], affection: number) =>
  rows.find(([above]) => affection > above);

function act({ entry, notes, story }: DogTurn<Notes>, name: string): void {
  if (name === 'check') return;
  const [, pat, alike] = reached(steps, notes.mercymod)!;
  story.push(...(alike || name === 'pet' ? pat : manners[name])());
  if (notes.mercymod > TRUST) entry.sparable = true;
  notes.mercymod += KINDNESS;
  if (name === 'flirt') SAVE.data.b.flirt_lesserdog = entry.flirted = true;
}

function fetch({ entry, notes, story }: DogTurn<Notes>): void {
  SAVE.data.n.state_brumewick_lesserdog = outcome.brumewick_lesserdog.fetched;
  entry.sparable = notes.fetcher = true;
  notes.mercymod += 2 * KINDNESS;
  story.push(...text.fetch());
}

/** Lesserdog draws in his neck. A player who has been kind to him before can't miss. Tells whether he has died. */
async function strike({ entry, notes }: DogTurn<Notes>, score: number): Promise<boolean> {
  const trusting = notes.mercymod > 0;
  const lethal = trusting || entry.hp <= battler.calculate(entry, score);
  notes.hurt2 = true;
  const blow = battler.attack(entry, {
    noVaporize: true,
    noVictory: true,
    ...(trusting ? { operation: 'multiply', power: 0 } : { power: score }),
  });
  await renderer.when(() => {
    notes.mercymod = Math.max(0, notes.mercymod - 7.5);
    return notes.mercymod === 0;
  });
  notes.hurt1 = lethal;
  if (!(await blow)) {
    notes.hurt2 = false;
    entry.opponent.bullyable = true;
    return false;
  }
  // It has to show the whole dog first.
  await renderer.on('tick');
  await battler.vaporize(entry.figureAs(KintarAnimation));
  SAVE.data.n.state_brumewick_lesserdog = outcome.brumewick_lesserdog.killed;
  events.fire('victory');
  endMusic();
  return true;
}

/** It goes, and keeps still at last. */
function leave({ entry, notes }: DogTurn<Notes>): boolean {
  const scared = battler.bullied.includes(entry);
  if (!part(entry, 'lesserdog')) return false;
  notes.hurt2 = scared;
  const tail = entry.figureAs(Dog);
  for (const picture of [tail, tail.body]) picture.disable();
  return true;
}

function look({ entry, notes }: DogTurn<Notes>): StatusLines[] {
  if (battler.hurt.includes(entry)) return [text.hurtStatus];
  if (isKillingRoute() && notes.fetcher) return [() => text.fetchStatus];
  if (isKillingRoute() && entry.sparable) return [() => text.statusX];
  const sight = reached(sights, notes.mercymod);
  return sight ? [sight[1]] : [text.status1, text.status2, text.status3, text.status4];
}

async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = takeNotes(entry, start);
  const turn: DogTurn<Notes> = { entry, notes, story: [], talk: [], status: [] };
  if (choice.type === 'act') act(turn, choice.act);
  else if (choice.type === 'item' && choice.item === 'spanner') fetch(turn);
  else if (choice.type === 'spare' && leave(turn)) return;
  else if (choice.type === 'fight' && (await strike(turn, choice.score))) return;

  if (turn.story.length) await battler.human(...turn.story);
  const bark = reached(barks, notes.mercymod)?.[1];
  if (notes.fetcher) turn.talk = [text.fetchTalk];
  else turn.talk = bark ? [bark()] : [text.petTalk1, text.petTalk2, text.petTalk3, text.petTalk4];
  await battler.monster(false, { x: 45, y: 35 }, battler.bubbles.sullimoop2, ...selectElement(turn.talk));
  const status = look(turn);
  const assault = async () => {
    if (SAVE.data.n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.fetched) return idleTurn();
    brumewickPatterns.lesserdog();
    return battler.turnTimer(7000);
  };
  battler.tellNext(status);
  await (notes.mercymod > PEACE ? battler.resume() : enemyTurn({ x: 150, y: 50 }, true, assault));
}

const corner = { x: -1, y: 1 };

/** A neck with a head at its end, which grows with affection. */
function neck(options: { turned: boolean; notes: Partial<Notes> }): KintarRectangle {
  const { notes, turned } = options;
  const face = () => (notes.hurt2 ? content.ibcLesserdogHurtHead : content.ibcLesserdogHead);
  const head = new KintarAnimation({
    active: true,
    anchor: corner,
    position: { x: turned ? 19 : -1 },
    resources: face(),
    rotation: turned ? 180 : 0,
  });
  const skin = new KintarRectangle({
    anchor: turned ? -1 : corner,
    fill: 0xffffff,
    objects: [head],
    position: turned ? { x: 61, y: -120 } : { x: 23, y: -50 },
    size: { x: 18, y: 0 },
    stroke: -1,
  });
  const grow = () => {
    const { mercymod = 0 } = notes;
    if (head.resources !== face()) head.use(face());
    if (turned) {
      // The other end of it comes down from above.
      const length = (mercymod - 520) / 8;
      skin.alpha.value = length > 0 ? 1 : 0;
      skin.size.y = Math.max(0, length - 20);
      head.position.y = length - 30;
    } else {
      skin.size.y = mercymod / 8 + 5;
      head.position.y = -skin.size.y;
    }
  };
  grow();
  return skin.on('tick', grow);
}

declare module '#game/records/battle' {
  interface BattleVars {
    /** Lets the neck of the small guard grow by itself. */
    creditstretch?: boolean;
  }
}

/** His tail, and all that hides it. */
class Dog extends KintarAnimation {
  readonly body = new KintarAnimation({ active: true, anchor: corner, resources: content.ibcLesserdogBody });

  constructor({ vars = {} }: BattleEntry) {
    super({ active: true, anchor: corner, extrapolate: false, resources: content.ibcLesserdogTail });
    const notes = vars as Partial<Notes>;
    this.attach(neck({ notes, turned: false }), neck({ notes, turned: true }), this.body);
    this.on('tick', () => {
      if (vars.creditstretch) notes.mercymod = (notes.mercymod ?? 0) + 5;
      this.duration = Math.round(16 - (15 * Math.min(notes.mercymod ?? 0, 2700)) / 2700);
      if (!notes.hurt1 || this.resources === content.ibcLesserdogHurt) return;
      this.objects = [];
      this.use(content.ibcLesserdogHurt).reset();
    });
  }
}

/** Lesserdog, a small guard whose neck grows with every kindness. */
export const lesserdog = guard('lesserdog', {
  acts: [
    [
      'check',
      entry => {
        if (isTavrinAlong()) return text.act_check();
        if (battler.hurt.includes(entry)) return text.act_check2;
        if (Number(entry.vars.mercymod) > 2690) return text.act_check5;
        if (entry.sparable) return text.act_check3;
        return entry.flirted ? text.act_check4 : text.act_check();
      },
    ],
    ['flirt', []],
    ['pet', []],
    ['handshake', []],
    ['inquire', []],
  ],
  assets: [
    content.ibcLesserdogBody,
    content.ibcLesserdogHead,
    content.ibcLesserdogTail,
    content.ibcLesserdogHurt,
    content.ibcLesserdogHurtHead,
    content.ibbSword,
    content.asWhimper,
  ],
  exp: 18,
  g: 36,
  goodbye: entry => entry.figure,
  handler: answer,
  hp: 60,
  name: () => text.name,
  sprite: entry => new Dog(entry),
});
