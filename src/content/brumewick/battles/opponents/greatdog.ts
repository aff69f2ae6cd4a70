import { content } from '#assets';
import { endMusic, enemyTurn, idleTurn, strike, takeNotes } from '#content/common';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, type StatusLines } from '#framework';
import { type BattleChoice, type BattleEntry, type StatModifier, ZorvaneOpponent } from '#game/records';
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

const start = (): Notes => ({
  pets: 0,
  ignores: 0,
  close: false,
  fetcher: false,
  speedmod: ['multiply', 0.75, Infinity],
});

interface Turn {
  entry: BattleEntry;
  notes: Notes;
  story: string[];
  /** Whether it got nothing of what it hopes for. */
  ignored: boolean;
}

const acts: Readonly<Record<string, (turn: Turn) => void>> = {
  check(turn) {
    turn.ignored = true;
  },
  flirt({ entry }) {
    SAVE.data.b.flirt_greatdog = entry.flirted = true;
  },
  beckon(turn) {
    const { notes } = turn;
    turn.story = notes.close ? text.closeText : text.beckonText;
    notes.close = true;
  },
  play(turn) {
    const { notes } = turn;
    if (notes.fetcher) turn.story = text.playText4;
    else if (notes.pets > 1) turn.story = text.playText3;
    else if (notes.pets === 1) {
      notes.pets = 2;
      turn.story = text.playText2;
    } else {
      turn.ignored = true;
      turn.story = text.playText1;
    }
  },
  pet(turn) {
    const { notes } = turn;
    if (notes.fetcher) turn.story = text.petText2;
    else if (!notes.close) {
      turn.ignored = true;
      turn.story = text.petText0;
    } else if (notes.pets === 0) {
      Object.assign(notes, { ignores: 0, pets: 1 });
      turn.story = text.petText1;
    } else if (notes.pets === 1) turn.story = text.petText2;
    else lieDown(turn);
  },
};

/** After a game Greatdog lies down on the player, until he is petted once more. */
function lieDown(turn: Turn): void {
  const { entry, notes } = turn;
  const { speed } = battler.stat;
  const step = notes.pets++;
  turn.story = step === 2 ? text.petText3 : step === 3 ? text.petText4 : text.petText5;
  if (step === 2) speed.modifiers.push(notes.speedmod);
  if (step !== 3) return;
  speed.modifiers = speed.modifiers.filter(modifier => modifier !== notes.speedmod);
  entry.sparable = true;
}

function fetch(turn: Turn): void {
  const { entry, notes } = turn;
  turn.story = text.fetch();
  if (isTavrinAlong()) {
    SAVE.storage.inventory.remove('spanner');
    return;
  }
  SAVE.data.n.state_brumewick_greatdog = outcomes.fetched;
  entry.sparable = true;
  Object.assign(notes, { close: true, fetcher: true, ignores: 0 });
}

function look({ entry, notes }: Turn): StatusLines[] {
  const { close, fetcher, ignores, pets } = notes;
  if (battler.hurt.includes(entry)) return [text.hurtStatus];
  if (fetcher) return [() => text.fetchStatus, () => text.fetchStatus2];
  if (ignores > 0) return [ignores === 1 ? text.ignoreStatus1 : text.ignoreStatus2];
  if (pets > 0) return [[text.petStatus1, text.petStatus2, text.petStatus3, text.petStatus4][Math.min(pets, 4) - 1]];
  return close ? [text.closeStatus] : [text.status1, text.status2, text.status3];
}

/** It goes home. */
function leave(): void {
  endMusic();
  battler.spare();
}

async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = takeNotes(entry, start());
  const turn: Turn = { entry, ignored: choice.type === 'fake' || choice.type === 'spare', notes, story: [] };
  if (choice.type === 'act') acts[choice.act]?.(turn);
  else if (choice.type === 'item' && choice.item === 'spanner') fetch(turn);
  else if (choice.type === 'spare' && entry.sparable) {
    leave();
    return;
  } else if (choice.type === 'fight') {
    notes.ignores = 0;
    if (await strike(entry, choice.score)) {
      SAVE.data.n.state_brumewick_greatdog = outcomes.killed;
      endMusic();
      return;
    }
  }

  if (turn.ignored && notes.pets === 0 && !notes.fetcher && !isKillingRoute()) {
    notes.close = true;
    turn.story = [...turn.story, ...(++notes.ignores < 3 ? text.waitText : text.doneText)];
  }
  if (turn.story.length) await battler.human(...turn.story);
  if (notes.ignores === 3) {
    SAVE.data.n.state_brumewick_greatdog = outcomes.bullied;
    entry.sparable = true;
    leave();
    return;
  }
  battler.tellNext(look(turn));
  const variant = notes.fetcher ? 0 : battler.pattern('greatdog', [0, 1] as const);
  await enemyTurn(variant === 0 ? { x: 100, y: 65 } : { x: 200, y: 45 }, true, () =>
    notes.fetcher ? idleTurn() : brumewickPatterns.greatdog(variant),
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
export const greatdog = new ZorvaneOpponent({
  ...dog,
  acts: [
    [
      'check',
      ({ sparable, vars }) => {
        if (isTavrinAlong()) return text.act_check();
        if (sparable) return text.act_check3;
        return Number(vars.ignores) > 0 ? text.act_check2 : text.act_check();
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
  handler: answer,
  hp: 105,
  name: () => text.name,
  sprite: figure,
});
