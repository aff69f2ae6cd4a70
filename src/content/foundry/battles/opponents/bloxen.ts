import { content } from '#assets';
import { befriend, charm, checkUp, enlighten, isPerishing, resident, withBimm } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import type { BattleEntry } from '#game/records';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_bloxen;

const vars = {
  /**
   * Bloxen's mood: -1 while its feelings are hurt, 1 once the player has looked at it, 2 when it believes what it
   * hears.
   */
  mood: 0,
  /** Whether the player has just insulted Bloxen. */
  heckled: false,
};

type Answer = OpponentAnswer<typeof vars>;

/** Chooses the line above the menu. Beside Tavrin it is always the same one. */
function see(answer: Answer, status: StatusLines): void {
  answer.status = () => (isTavrinAlong() ? text.status1 : status);
}

function check(answer: Answer): void {
  const { vars } = answer;
  if (vars.mood >= 1) return;
  if (vars.mood < 0) {
    answer.talk = text.checkPostInsultTalk;
    see(answer, text.checkPostInsultStatus);
  } else answer.talk = text.checkTalk;
  vars.mood = 1;
}

function praise(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  if (vars.mood >= 1) {
    vars.mood = 2;
    befriend('bloxen', entry);
    answer.talk = text.realTalk1;
    see(answer, text.realStatus);
  } else if (vars.mood === 0) {
    answer.talk = [text.complimentTalk1, text.complimentTalk2, text.complimentTalk3];
    see(answer, text.complimentStatus);
  } else {
    vars.mood = 0;
    answer.talk = text.complimentPostInsultTalk1;
    see(answer, text.complimentPostInsultStatus);
  }
}

/** A blow and an insult hurt the same, and most from a player whom it had believed. */
function takeOffence(answer: Answer): void {
  const { hurt, vars } = answer;
  if (!hurt && !vars.heckled) return;
  if (vars.mood > 1) {
    answer.talk = text.shockTalk1;
    see(answer, text.shockStatus);
  } else if (vars.mood >= 0) {
    answer.talk = text.insultTalk1;
    see(answer, text.insultStatus);
  }
  vars.mood = -1;
  vars.heckled = false;
}

/** Whether Bloxen could be driven away now. Then it takes the player's words differently. */
const isScared = (entry: BattleEntry) => battler.bullied.includes(entry);

/** Bloxen fell off a wall of four hundred tiles. A player who has looked at it may praise it. */
export const bloxen = resident('bloxen', {
  acts: [
    ['check', checkUp(text)],
    ['praise', entry => (isScared(entry) ? text.act_praise_bullied : text.act_praise)],
    ['insult', entry => (isScared(entry) ? text.act_insult_bullied : text.act_insult)],
    ['flirt', entry => (isScared(entry) ? text.act_flirt_bullied : text.act_flirt)],
  ],
  assets: [
    content.ibcBloxen,
    content.ibcBloxenHurt,
    content.ibcBloxenTail,
    content.ibbHat,
    content.ibbMirror,
    content.ibbHinge,
    content.asBomb,
    content.asAppear,
    content.ibbMirrorLarge,
  ],
  beaten: content.ibcBloxenHurt,
  df: 2,
  exp: 52,
  g: 52,
  hp: 98,
  mouth: { x: 21, y: -76 },
  name: () => text.name,
  sprite: () =>
    new KintarAnimation({
      active: true,
      anchor: FEET,
      objects: [new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcBloxenTail })],
      resources: content.ibcBloxen,
    }),
  answers: {
    vars,
    defaultTalk({ vars }) {
      if (vars.mood < 0) return [text.insultIdleTalk1, text.insultIdleTalk2, text.insultIdleTalk3];
      if (vars.mood < 2) return [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4];
      return [text.realTalkY1, text.realTalkY2, text.realTalkY3];
    },
    defaultStatus: ({ vars }) =>
      isTavrinAlong()
        ? text.status1
        : [text.randStatus1, text.randStatus2, text.randStatus3, vars.mood === 2 ? text.realStatus : text.randStatus4],
    act: {
      check,
      praise,
      insult({ vars }) {
        vars.heckled = true;
      },
      flirt(answer) {
        charm('bloxen', answer.volatile);
        answer.talk = text.flirtTalk1;
      },
    },
    item: { epiphany: enlighten('bloxen', () => text.epiphany) },
    ...withBimm('bloxen'),
    pretalk: takeOffence,
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
