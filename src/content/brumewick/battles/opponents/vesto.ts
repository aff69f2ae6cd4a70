import { content } from '#assets';
import { checkUp, endMusic, enemyTurn, idleTurn, strike, takeNotes } from '#content/common';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler, selectElement } from '#framework';
import { events, rng } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { type DogTurn, guard, part } from './guard';

const text = brumewickText.b_opponent_vesto;

interface Notes {
  /** Vesto has lost sight of the player. */
  invisible: boolean;
  pet: number;
  /** His face shows how good that was. */
  wan: boolean;
  /** There is a spanner to run after. */
  fetcher: boolean;
  /** He has told the rules. */
  queried: boolean;
}

const start: Notes = { invisible: false, pet: 0, wan: false, fetcher: false, queried: false };

interface Turn extends DogTurn<Notes> {
  /** Whether he comes to his senses when he has spoken. */
  sobers: boolean;
  /** Whether he stays with the thought of a hand. */
  petted: boolean;
  /** Whether he lets this turn pass. */
  rests: boolean;
}

const talks = [
  () => text.petTalk1,
  () => text.petTalk2,
  () => text.petTalk3,
  () => text.petTalk4,
  () => text.petTalk5,
  () => text.petTalk6,
  () => text.petTalk7,
  () => text.petTalk8,
  () => text.petTalk9,
  () => text.petTalk10,
  () => text.petTalk11,
  () => text.petTalk12,
  () => text.petTalk13,
  () => text.petTalk14,
];
/** For two of them he wonders whose hand that is. */
const doubts = new Set([9, 10]);

/** What Vesto doesn't see coming. */
const acts: Readonly<Record<string, (turn: Turn) => void>> = {
  pet(turn) {
    const { entry, notes } = turn;
    const count = Math.min(notes.pet++, talks.length - 1);
    entry.sparable = turn.petted = true;
    notes.wan = !doubts.has(count);
    turn.story = text.pet();
    turn.talk = [talks[count]()];
    turn.status = [text.petStatus, text.petStatus2, text.petStatus3];
  },
  flirt(turn) {
    const { entry, notes } = turn;
    turn.sobers = !notes.wan;
    notes.wan = SAVE.data.b.flirt_vesto = entry.flirted = true;
    turn.talk = [text.flirt1];
  },
  cuddle(turn) {
    const { entry, notes } = turn;
    turn.sobers = turn.rests = notes.wan = true;
    notes.invisible = entry.sparable = false;
    turn.story = text.act_cuddle();
    turn.talk = [text.cuddle()];
  },
};

const withSpanner: Readonly<Record<string, () => string[]>> = {
  pet: () => text.fetchpet,
  flirt: () => text.fetchflirt,
  cuddle: () => text.fetchcuddle,
};

function act(turn: Turn, name: string): void {
  if (!Object.hasOwn(acts, name)) return;
  if (turn.notes.fetcher) turn.story = withSpanner[name]();
  else if (turn.notes.invisible) acts[name](turn);
  else turn.story = name === 'flirt' ? text.sussyTalk() : text.sussy();
}

function fetch(turn: Turn): void {
  const { entry, notes } = turn;
  SAVE.data.n.state_brumewick_vesto = outcome.brumewick_vesto.fetched;
  entry.sparable = notes.fetcher = true;
  turn.story = text.fetch();
  turn.talk = [text.fetchTalk()];
  turn.status = [() => text.fetchStatus, () => text.fetchStatus2];
}

/** What Vesto says of his own accord. */
function duty({ notes }: Turn): string[][] {
  if (notes.fetcher) return [text.fetchTalkX1, text.fetchTalkX2];
  if (notes.queried) return [text.query3, text.query4, text.query5()];
  notes.queried = true;
  return [text.query1];
}

const say = ({ entry }: Turn, ...lines: string[]) =>
  battler.monster(false, entry.container.position.add(34, -95), battler.bubbles.sullimoop, ...lines);

/** Vesto loses sight of the player, until they make a hasty move. */
async function patrol(turn: Turn): Promise<void> {
  const { entry, notes } = turn;
  let seen = false;
  const see = ({ metadata }: KintarObject) => {
    seen ||= metadata.color === 'blue';
  };
  notes.invisible = true;
  events.on('hurt', see);
  await brumewickPatterns.vesto(rng.pattern.next() < 1 / 100);
  events.off('hurt', see);
  if (!seen || SAVE.data.n.hp <= 0) return;
  notes.wan = notes.invisible = entry.sparable = turn.petted = false;
  await say(turn, ...text.query2);
}

async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = takeNotes(entry, start);
  const turn: Turn = {
    entry,
    notes,
    petted: false,
    rests: false,
    sobers: false,
    status: notes.fetcher ? [() => text.fetchStatus, () => text.fetchStatus2] : [],
    story: [],
    talk: [],
  };
  if (choice.type === 'act') act(turn, choice.act);
  else if (choice.type === 'item' && choice.item === 'spanner') fetch(turn);
  else if (choice.type === 'spare' && part(entry, 'vesto')) return;
  else if (choice.type === 'fight') {
    notes.wan = notes.invisible = false;
    if (await strike(entry, choice.score)) {
      SAVE.data.n.state_brumewick_vesto = outcome.brumewick_vesto.killed;
      endMusic();
      return;
    }
    entry.opponent.bullyable = true;
  }

  if (turn.story.length) await battler.human(...turn.story);
  if (notes.fetcher) notes.wan = true;
  await say(turn, ...selectElement(turn.talk.length ? turn.talk : duty(turn)));
  if (turn.sobers) notes.wan = false;
  await enemyTurn({ x: 150, y: 50 }, true, async () => {
    if (turn.rests || notes.fetcher) await idleTurn();
    else await patrol(turn);
    if (!turn.petted && !notes.fetcher)
      turn.status = notes.invisible ? [text.invisStatus, text.invisStatus2] : [text.normaStatus, text.normaStatus2];
    battler.tellNext(turn.status);
  });
}

/** Vesto's arms rise and sink a little; his face tells how he feels. */
function figure({ sparable, vars = {} }: BattleEntry): KintarObject {
  const arms = new KintarSprite({ anchor: FEET, frames: [content.ibcVestoArms], position: { y: -31 } });
  let rise = -0.1;
  arms.on('tick', () => {
    arms.position.y += rise;
    if (arms.y < -32.5) rise = 0.1;
    else if (arms.y > -29.5) rise = -0.1;
  });
  const body = new KintarSprite({ anchor: FEET, frames: [content.ibcVestoBody] });
  const faceOf = (glad: unknown) => (glad ? content.ibcVestoHeadWan : content.ibcVestoHead);
  const head = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { y: -62 },
    resources: faceOf(vars.wan ?? sparable),
  });
  head.on('tick', () => {
    const face = faceOf(vars.wan ?? sparable);
    if (head.resources !== face) head.use(face);
  });
  return new KintarObject({ metadata: { size: { y: 95 } }, objects: [arms, body, head] });
}

/** Vesto, a guard who sees only what moves. A human who keeps still can pet him. */
export const vesto = guard('vesto', {
  acts: [
    ['check', checkUp(text)],
    ['flirt', () => text.act_flirt],
    ['cuddle', []],
    ['pet', []],
  ],
  assets: [
    content.ibcVestoArms,
    content.ibcVestoBody,
    content.ibcVestoBodyHurt,
    content.ibcVestoHead,
    content.ibcVestoHeadWan,
    content.ibbSword,
    content.asWhimper,
  ],
  df: 1,
  exp: 30,
  g: 40,
  goodbye: () => new KintarSprite({ anchor: FEET, frames: [content.ibcVestoBodyHurt] }),
  handler: answer,
  hp: 70,
  name: () => text.name,
  sprite: figure,
});
