import { content } from '#assets';
import { createOpponent, idleTurn, playInBox } from '#content/common';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import type { BattleEntry, StatModifier } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { dog } from './guard';

const text = brumewickText.b_opponent_greatdog;
const outcomes = outcome.brumewick_greatdog;

interface Notes {
  /** How far Greatdog has been won over: 1 after the first pat, 2 after the game, and then one more with each pat. */
  pets: number;
  /** How often it has waited in vain, before the first pat. */
  ignores: number;
  close: boolean;
  /** There is a spanner to run after. */
  fetcher: boolean;
  /** The weight of the dog that lies on the heart. */
  speedmod: StatModifier;
}

type Answer = OpponentAnswer<Notes>;

/** Greatdog gets nothing that he hopes for. The third time he goes home. */
async function wait({ vars, volatile: entry }: Answer, ...story: string[]): Promise<void> {
  if (vars.pets === 0 && !vars.fetcher && !isKillingRoute()) {
    vars.close = true;
    story.push(...(++vars.ignores < 3 ? text.waitText : text.doneText));
  }
  if (story.length) await battler.human(...story);
  if (vars.ignores < 3) return;
  SAVE.data.n.state_brumewick_greatdog = outcomes.bullied;
  entry.sparable = true;
  battler.spare();
}

function beckon({ vars }: Answer): Promise<void> {
  const isNear = vars.close;
  vars.close = true;
  return battler.human(...(isNear ? text.closeText : text.beckonText));
}

function play(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (vars.fetcher) return battler.human(...text.playText4);
  if (vars.pets > 1) return battler.human(...text.playText3);
  if (vars.pets === 0) return wait(answer, ...text.playText1);
  vars.pets = 2;
  return battler.human(...text.playText2);
}

function pet(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (vars.fetcher) return battler.human(...text.petText2);
  if (!vars.close) return wait(answer, ...text.petText0);
  if (vars.pets > 1) return lieDown(answer);
  if (vars.pets === 1) return battler.human(...text.petText2);
  Object.assign(vars, { ignores: 0, pets: 1 });
  return battler.human(...text.petText1);
}

/** After a game Greatdog lies down on the player, until he is petted once more. */
function lieDown({ vars, volatile: entry }: Answer): Promise<void> {
  const { speed } = battler.stat;
  const step = vars.pets++;
  if (step === 2) speed.modifiers.push(vars.speedmod);
  if (step === 3) {
    speed.modifiers = speed.modifiers.filter(modifier => modifier !== vars.speedmod);
    entry.sparable = true;
  }
  return battler.human(...(step === 2 ? text.petText3 : step === 3 ? text.petText4 : text.petText5));
}

/** MERCY doesn't move Greatdog before he has had all that he wants. */
function stay(answer: Answer): Promise<void> {
  const { pets } = answer.vars;
  if (pets === 0 || isKillingRoute()) return wait(answer);
  return battler.human(...[text.mercyText1, text.mercyText2, text.mercyText3][pets - 1]);
}

function fetch({ vars, volatile: entry }: Answer): Promise<void> {
  if (isTavrinAlong()) SAVE.storage.inventory.remove('spanner');
  else {
    SAVE.data.n.state_brumewick_greatdog = outcomes.fetched;
    entry.sparable = true;
    Object.assign(vars, { close: true, fetcher: true, ignores: 0 });
  }
  return battler.human(...text.fetch());
}

/** What the menu tells of a dog that has waited in vain, once and twice. */
const ignored = [
  [text.ignoreStatus1, text.ignoreStatus1b],
  [text.ignoreStatus2, text.ignoreStatus2b],
];
/** What the menu tells by how far he has been won over. */
const won = [
  [text.petStatus1, text.petStatus1b, text.petStatus1c],
  [text.petStatus2, text.petStatus2b],
  [text.petStatus3, text.petStatus3b],
  [text.petStatus4, text.petStatus4b],
];

function look({ vars, volatile: entry }: Answer): StatusLines[] {
  const { close, fetcher, ignores, pets } = vars;
  if (battler.hurt.includes(entry)) return [text.hurtStatus];
  if (fetcher) return [() => text.fetchStatus, () => text.fetchStatus2];
  if (ignores > 0) return ignored[Math.min(ignores, 2) - 1];
  if (pets > 0) return won[Math.min(pets, 4) - 1];
  return close ? [text.closeStatus] : [text.status1, text.status2, text.status3];
}

function attack({ vars }: Answer): Promise<void> {
  if (vars.fetcher) return playInBox({ x: 100, y: 65 }, true, idleTurn);
  const variant = battler.pattern('greatdog', [0, 1] as const);
  return playInBox(variant === 0 ? { x: 100, y: 65 } : { x: 200, y: 45 }, true, () =>
    brumewickPatterns.greatdog(variant),
  );
}

/** From afar, nearer, and with its nose in the player's face: how large it is, and how far down its feet are. */
const distances = [
  { scale: 1, y: 0 },
  { scale: 1.5, y: 35 },
  { scale: 2, y: 70 },
];

function figure({ vars = {} }: BattleEntry): KintarSprite {
  const picture = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcGreatdog });
  return picture.on('tick', () => {
    const { close, ignores = 0 } = vars as Partial<Notes>;
    const { scale, y } = distances[Math.max(ignores, close ? 1 : 0) % 3];
    picture.scale.set(scale);
    picture.position.y = y;
  });
}

/** The largest guard, and a lap dog at heart: it wants to be called, petted, played with, and petted again. */
export const greatdog = createOpponent({
  ...dog,
  acts: [
    [
      'check',
      ({ sparable, vars }) => {
        if (isTavrinAlong()) return text.act_check();
        if (sparable) return text.act_check3;
        return (vars.ignores ?? 0) > 0 ? text.act_check2 : text.act_check();
      },
    ],
    ['flirt', () => text.act_flirt],
    ['beckon', []],
    ['play', []],
    ['pet', []],
  ],
  assets: new KintarInventory(
    content.ibbPomwalk,
    content.ibbPombark,
    content.ibbPomwag,
    content.ibbPomjump,
    content.ibcGreatdog,
    content.ibcGreatdogSleep,
    content.ibbBark,
    content.asBark,
    content.asWhimper,
    content.ibbFrisbee,
    content.asSwallow,
  ),
  df: 4,
  exp: 80,
  flirted: () => SAVE.data.b.flirt_greatdog,
  g: 64,
  goodbye: () => new KintarSprite({ anchor: FEET, frames: [content.ibcGreatdogSleep] }),
  hp: 105,
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: { pets: 0, ignores: 0, close: false, fetcher: false, speedmod: ['multiply', 0.75, Infinity] } as Notes,
    act: {
      beckon,
      check: answer => wait(answer),
      flirt({ volatile: entry }) {
        SAVE.data.b.flirt_greatdog = entry.flirted = true;
      },
      pet,
      play,
    },
    item: { spanner: fetch },
    fake: answer => wait(answer),
    spare: answer => (answer.volatile.sparable ? battler.spare() : stay(answer)),
    prefight({ vars }) {
      vars.ignores = 0;
    },
    kill() {
      SAVE.data.n.state_brumewick_greatdog = outcomes.killed;
    },
    attack,
    defaultStatus: look,
  },
});
