/*
 * Builds Sebblore, whose lines depend on its own notes and on how its master fares. The state of
 * the couple comes from isPair and isBereft, and isTold looks through the opponents for a message
 * that is exactly false, so those who have no such note don't count. Being sparable doubles as
 * sitting: it folds the legs, changes the lines and turns a further perch into sparing. In the
 * usual course perch is chosen three times: refused, accepted, carried off.
 */
import { content } from '#assets';
import { charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, type OpponentAnswer } from '#framework';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isBereft, isPair } from '../../story';
import { halcyraText } from '../../text';
import { countLoss } from '../loss';
import { inTurn } from './rounds';

const text = halcyraText.b_opponent_sebblore;

const vars = {
  /** How often Sebblore has been offered an arm to sit on. */
  perch: 0,
  /** How often the player has challenged Sebblore when its master wasn't there. */
  duels: 0,
};

/** Whether the player has told Sebblore what Tadrookex, its master, really says. */
const isTold = (): boolean => battler.volatile.some(({ vars }) => vars.message === false);

/**
 * Sitting has no note of its own, so whatever makes the entry sparable also makes it sit.
 */
const isSitting = ({ sparable }: BattleEntry): boolean => sparable;

/** How much of its legs is folded away when it sits, in pixels. */
const FOLDED = 10;

function figure(entry: BattleEntry): KintarAnimation {
  const knight = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcSebbloreBody });
  return knight.on('tick', () => {
    if (!isSitting(entry)) return;
    const { position, subcrop } = knight;
    // One pixel a tick, so sitting down takes ten ticks from an uncropped start; the body sinks by
    // half of that, 5 pixels at the end.
    subcrop.bottom = Math.min(subcrop.bottom + 1, FOLDED);
    // Its heels have kept it off the floor.
    position.y = subcrop.bottom / 2;
  });
}

/**
 * Shared by the moment it gives in and by its talk in later turns, so that both stay the same.
 */
const perches = [text.perchText1, text.perchText2, text.perchText3, text.perchText4, text.perchText5];

/** It gives in the second time. Then it is carried home. */
function perch(answer: OpponentAnswer<typeof vars>): void {
  const { target, vars, volatile: entry } = answer;
  vars.perch++;
  // Tested before the count, so a Sebblore that became sparable in another way is spared on the
  // very first perch.
  if (isSitting(entry)) battler.spare(target);
  else if (vars.perch === 1) {
    if (!isBereft()) answer.talk = [text.preperchText1, text.preperchText2, text.preperchText3];
    answer.status = () => text.preperchStatus;
  } else {
    answer.talk = isBereft() ? text.perchGrief : perches;
    // Asked again when the status is shown, while the talk above is settled at once.
    answer.status = () => (isBereft() ? text.griefStatus : text.spareStatus);
    SAVE.data.b.spared_sebblore = answer.pacify = true;
  }
}

/** Sebblore, a knight who has been standing for eleven years, on orders that it has misheard. */
export const sebblore = resident('sebblore', {
  acts: [
    ['check', checkUp(text)],
    [
      'perch',
      entry => {
        // The order matters: sitting hides the count, and a first offer reads the same whether or
        // not the master is there.
        if (isSitting(entry)) return text.act_perch3;
        if (!entry.vars.perch) return text.act_perch1;
        if (isBereft()) return text.act_perchGrief;
        return isTold() ? text.act_perchTold : text.act_perch2;
      },
    ],
    [
      'challenge',
      ({ vars }) => {
        if (isPair()) return text.act_duel1;
        // Duels rise only outside a pair, so this means an earlier challenge alone; it also goes
        // before the grief text, which is therefore read once.
        if (vars.duels) return text.act_duel3;
        return isBereft() ? text.act_duelGrief : text.act_duel2;
      },
    ],
    ['flirt', () => (isBereft() ? text.act_flirtGrief : text.act_flirt)],
  ],
  assets: [content.ibcSebbloreBody, content.ibcSebbloreHit, content.ibbStarfly, content.ibbTiparrow, content.asArrow],
  beaten: content.ibcSebbloreHit,
  df: 5,
  exp: 95,
  g: 75,
  hp: 120,
  mouth: { x: 30, y: -70 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars,
    kill: countLoss,
    defaultTalk({ volatile: entry }) {
      // Grief goes before sitting here, so a bereft Sebblore keeps its sad lines even after it has
      // given in.
      if (isBereft()) return [text.griefTalk1, text.griefTalk2, text.griefTalk3];
      if (isSitting(entry)) return perches;
      if (!isPair()) return [text.loneTalk1, text.loneTalk2, text.loneTalk3];
      // Both lists are as long as those of Tadrookex for the same state, three and four. In round
      // 5 that gives heardTalk3 (5 % 3 = 2) or idleTalk2 (5 % 4 = 1), and the partner says the
      // line with the same number.
      return isTold()
        ? inTurn([text.heardTalk1, text.heardTalk2, text.heardTalk3])
        : inTurn([text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4]);
    },
    defaultStatus({ volatile: entry }) {
      if (isTavrinAlong()) return [text.genoStatus1, text.genoStatus2];
      if (isSitting(entry)) return isBereft() ? text.griefStatus : text.spareStatus;
      if (isTold()) return [text.heardStatus, text.loneStatus1];
      return isPair()
        ? [text.randStatus1, text.randStatus2, text.randStatus3]
        : [text.loneStatus1, text.loneStatus2, text.randStatus3];
    },
    act: {
      perch,
      challenge(answer) {
        if (!isBereft()) answer.talk = text.duelTalk;
        if (!isPair()) answer.vars.duels++;
      },
      flirt(answer) {
        // In grief the act has its text, but neither an answer nor a charm.
        if (isBereft()) return;
        answer.talk = text.flirtTalk;
        charm('sebblore', answer.volatile);
      },
    },
    item: { epiphany: enlighten('sebblore', () => text.epiphany, countLoss) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
