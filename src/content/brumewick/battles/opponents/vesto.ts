import { content } from '#assets';
import { checkUp, idleTurn, playInBox } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import { events, rng } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';
import { brumewickPatterns } from '../patterns';
import { alone, guard } from './guard';

const text = brumewickText.b_opponent_vesto;

const start = {
  /** Vesto has lost sight of the player. */
  invisible: false,
  pet: 0,
  /** His face shows how good that was. */
  wan: false,
  /** There is a spanner to run after. */
  fetcher: false,
  /** He has told the rules. */
  queried: false,

  // In this turn.

  /** After he has spoken, his face is as usual again. */
  sobers: false,
  /** The menu tells how he liked being petted. */
  petted: false,
  /** He doesn't attack. */
  rests: false,
};

type Notes = typeof start;
type Answer = OpponentAnswer<Notes>;

const pats = [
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
/** The pats, counted from 0, at which he wonders whose hand that is. */
const doubts = new Set([9, 10]);

/** Something that only a stranger whom Vesto doesn't see can do to him. While he runs after a spanner, nobody can. */
const unseen = (act: 'cuddle' | 'flirt' | 'pet', deed: (answer: Answer) => unknown) => (answer: Answer) => {
  const { fetcher, invisible } = answer.vars;
  if (fetcher) return battler.human(...text[`fetch${act}`]);
  if (!invisible) return battler.human(...(act === 'flirt' ? text.sussyTalk() : text.sussy()));
  return deed(answer);
};

function pet(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  const count = Math.min(vars.pet++, pats.length - 1);
  entry.sparable = vars.petted = true;
  vars.wan = !doubts.has(count);
  answer.talk = pats[count]();
  return battler.human(...text.pet());
}

function flirt(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  vars.sobers = !vars.wan;
  vars.wan = SAVE.data.b.flirt_vesto = entry.flirted = true;
  answer.talk = text.flirt1;
}

function cuddle(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  vars.sobers = vars.rests = vars.wan = true;
  vars.invisible = entry.sparable = false;
  answer.talk = text.cuddle();
  return battler.human(...text.act_cuddle());
}

function fetch(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  SAVE.data.n.state_brumewick_vesto = outcome.brumewick_vesto.fetched;
  entry.sparable = vars.fetcher = true;
  answer.talk = text.fetchTalk();
  return battler.human(...text.fetch());
}

/** What Vesto says of his own accord. */
function duty({ vars }: Answer): string[][] {
  if (vars.fetcher) return [text.fetchTalkX1, text.fetchTalkX2];
  if (vars.queried) return [text.query3, text.query4, text.query5()];
  vars.queried = true;
  return [text.query1];
}

function look({ vars }: Answer): StatusLines[] {
  if (vars.petted) return [text.petStatus, text.petStatus2, text.petStatus3];
  if (vars.fetcher) return [() => text.fetchStatus, () => text.fetchStatus2];
  return vars.invisible ? [text.invisStatus, text.invisStatus2] : [text.normaStatus, text.normaStatus2];
}

/** Vesto loses sight of the player, until they make a hasty move. */
async function patrol(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  let seen = false;
  const see = ({ metadata }: KintarObject) => {
    seen ||= metadata.color === 'blue';
  };
  vars.invisible = true;
  events.on('hurt', see);
  await brumewickPatterns.vesto(rng.pattern.next() < 1 / 100);
  events.off('hurt', see);
  if (!seen || SAVE.data.n.hp <= 0) return;
  vars.wan = vars.invisible = vars.petted = entry.sparable = false;
  await answer.dialogue(false, ...text.query2);
}

/**
 * Vesto's arms rise and sink a little; his face tells how he feels. He looks up and down the road until he has told the
 * rules, and from then on at the player, or past them while he can't see them.
 */
function figure({ sparable, vars = {} }: BattleEntry): KintarObject {
  const arms = new KintarSprite({ anchor: FEET, frames: [content.ibcVestoArms], position: { y: -31 } });
  let rise = -0.1;
  arms.on('tick', () => {
    arms.position.y += rise;
    if (arms.y < -32.5) rise = 0.1;
    else if (arms.y > -29.5) rise = -0.1;
  });
  const body = new KintarSprite({ anchor: FEET, frames: [content.ibcVestoBody] });
  const findFace = () => (((vars as Partial<Notes>).wan ?? sparable) ? content.ibcVestoHeadWan : content.ibcVestoHead);
  const head = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { y: -62 },
    resources: findFace(),
  });
  head.on('tick', () => {
    const face = findFace();
    if (head.resources !== face) head.use(face);
    const { invisible, queried } = vars as Partial<Notes>;
    if (queried) head.disable().index = invisible ? 1 : 0;
  });
  return new KintarObject({ metadata: { size: { y: 95 } }, objects: [arms, body, head] });
}

const check = checkUp(text);

/** Vesto, a guard who sees only what moves. A human who keeps still can pet him. */
export const vesto = guard('vesto', {
  acts: [
    ['check', entry => (entry.vars.fetcher && !isTavrinAlong() ? text.act_check5 : check(entry))],
    // What he is told then is the catch.
    ['flirt', ({ vars }) => (vars.fetcher ? [] : text.act_flirt)],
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
  hp: 70,
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: start,
    bubble: ({ x, y }) => [{ x: x + 34, y: y - 95 }, battler.bubbles.sullimoop],
    prechoice({ vars }) {
      vars.petted = vars.rests = vars.sobers = false;
    },
    act: { cuddle: unseen('cuddle', cuddle), flirt: unseen('flirt', flirt), pet: unseen('pet', pet) },
    item: { spanner: fetch },
    prefight({ vars }) {
      vars.wan = vars.invisible = false;
    },
    ...alone('vesto'),
    pretalk({ vars }) {
      vars.wan ||= vars.fetcher;
    },
    defaultTalk: duty,
    posttalk({ vars }) {
      if (vars.sobers) vars.wan = false;
    },
    attack: answer =>
      playInBox({ x: 150, y: 50 }, true, () =>
        answer.vars.rests || answer.vars.fetcher ? idleTurn() : patrol(answer),
      ),
    defaultStatus: look,
  },
});
