import { content } from '#assets';
import { idleTurn, playInBox } from '#content/common';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { KintarAnimation, KintarRectangle } from '#engine/scene';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { alone, guard } from './guard';

const text = brumewickText.b_opponent_lesserdog;

const start = {
  /** Lesserdog's affection, which goes into the neck. */
  mercymod: 0,
  /** There is a spanner to run after. */
  fetcher: false,
  /** Whether its body, and its heads, show that they have been hit. */
  hurt1: false,
  hurt2: false,
  /** It was given nothing in this turn. */
  pauses: false,
};

type Notes = typeof start;
type Answer = OpponentAnswer<Notes>;

/** How much affection one kind act adds. */
const KINDNESS = 50;
/** The affection above which he can be spared, and above which he no longer attacks with swords. */
const [TRUST, PEACE] = [140, 290];

/** The words for a kind act, by the affection above which they are used. With `alike`, every act is told like a pat. */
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

/** Any kind act raises his affection. */
const please = (act: string) => (answer: Answer) => {
  const { vars, volatile: entry } = answer;
  const [, pat, alike] = reached(steps, vars.mercymod)!;
  // Asked before the neck grows, since the words depend on its length.
  const story = (alike || act === 'pet' ? pat : manners[act])();
  if (vars.mercymod > TRUST) entry.sparable = true;
  vars.mercymod += KINDNESS;
  vars.pauses = false;
  if (act === 'flirt') SAVE.data.b.flirt_lesserdog = entry.flirted = true;
  return battler.human(...story);
};

function fetch({ vars, volatile: entry }: Answer): Promise<void> {
  SAVE.data.n.state_brumewick_lesserdog = outcome.brumewick_lesserdog.fetched;
  entry.sparable = vars.fetcher = true;
  vars.pauses = false;
  vars.mercymod += 2 * KINDNESS;
  return battler.human(...text.fetch());
}

/** Lesserdog draws in his neck. A player who has been kind to him before can't miss. Tells whether he has died. */
async function strike({ vars, volatile: entry }: Answer, score: number): Promise<boolean> {
  const trusting = vars.mercymod > 0;
  const lethal = trusting || entry.hp <= battler.calculate(entry, score);
  vars.hurt2 = true;
  const blow = battler.attack(entry, {
    noVaporize: true,
    noVictory: true,
    ...(trusting ? { operation: 'multiply', power: 0 } : { power: score }),
  });
  await renderer.when(() => {
    vars.mercymod = Math.max(0, vars.mercymod - 7.5);
    return vars.mercymod === 0;
  });
  vars.hurt1 = lethal;
  if (!(await blow)) {
    vars.hurt2 = false;
    return false;
  }
  // Waits for a tick, so that the whole dog is shown before he dissolves.
  await renderer.on('tick');
  await battler.vaporize(entry.figureAs(KintarAnimation));
  events.fire('victory');
  return true;
}

const end = alone('lesserdog');

/** If it goes, it keeps still at last. */
function leave(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  end.spare(answer);
  if (entry.alive) return;
  vars.hurt2 = true;
  const tail = entry.figureAs(Dog);
  for (const picture of [tail, tail.body]) picture.disable();
}

function bark({ vars }: Answer): string[] | string[][] {
  if (vars.fetcher) return text.fetchTalk;
  const sound = reached(barks, vars.mercymod)?.[1];
  return sound ? sound() : [text.petTalk1, text.petTalk2, text.petTalk3, text.petTalk4];
}

async function attack({ vars }: Answer): Promise<void> {
  if (vars.mercymod > PEACE) return;
  await playInBox({ x: 150, y: 50 }, true, () => {
    if (SAVE.data.n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.fetched) return idleTurn();
    brumewickPatterns.lesserdog();
    return battler.turnTimer(7000);
  });
}

function look({ vars, volatile: entry }: Answer): StatusLines[] {
  if (battler.hurt.includes(entry)) return [text.hurtStatus];
  if (isKillingRoute() && vars.fetcher) return [() => text.fetchStatus];
  if (isKillingRoute() && entry.sparable) return [() => text.statusX];
  const sight = reached(sights, vars.mercymod);
  if (sight && vars.pauses) {
    const { passStatus1, passStatus2, pauseStatus1, pauseStatus2, pauseStatus3 } = text;
    const told = entry.sparable ? [passStatus1, passStatus2] : [pauseStatus1, pauseStatus2, pauseStatus3];
    return told.map(lines => () => lines);
  }
  return sight ? [sight[1]] : [text.status1, text.status2, text.status3, text.status4];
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
    /** How fond the small guard is, which goes into its neck. */
    mercymod?: number;
    /** Lets that neck grow by itself. */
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
        if ((entry.vars.mercymod ?? 0) > 2690) return text.act_check5;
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
  hp: 60,
  name: () => text.name,
  sprite: entry => new Dog(entry),
  answers: {
    vars: start,
    bubble: [{ x: 45, y: 35 }, battler.bubbles.sullimoop2],
    prechoice({ vars }) {
      vars.pauses = true;
    },
    act: {
      flirt: please('flirt'),
      handshake: please('handshake'),
      inquire: please('inquire'),
      pet: please('pet'),
    },
    item: { spanner: fetch },
    ...end,
    fight: strike,
    spare: leave,
    defaultTalk: bark,
    attack,
    defaultStatus: look,
  },
});
