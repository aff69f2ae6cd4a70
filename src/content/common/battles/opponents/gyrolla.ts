/*
 * Defines an opponent that can be won over by choosing `create` twice, or robbed of its antenna
 * when the next blow would kill it. Hooks such as `create` and `flirt` put what it says and what
 * the menu tells into the `answer`. Both read the counter `vars.create`, which starts at 0 and
 * also decides whether flirting works. Taking the antenna replaces the opponent with `space` in
 * the middle of the answer.
 */
import { content, sounds } from '#assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, dropShake, type OpponentAnswer } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isTavrinAlong } from '../../story/run';
import { commonText } from '../../text';
import { enlighten } from '../epiphany';
import { takeNotes } from '../notes';
import { charm, isPerishing, resident, takeBlow } from '../resident';
import { space } from './space';

const text = commonText.b_opponent_gyrolla;

interface Notes {
  /** How far Gyrolla's second antenna has come. */
  create: number;
}

declare module '#game/records/battle' {
  interface BattleVars {
    /** How far Gyrolla's second antenna has come. */
    create?: number;
  }
}

/**
 * The first match wins: with Tavrin along the ordinary text comes even if Gyrolla is weak, and
 * weakness takes precedence over the texts for one that can be spared.
 */
function check(entry: BattleEntry): string[] {
  if (isTavrinAlong()) return text.act_check();
  if (isPerishing(entry)) return text.act_check4;
  if (!entry.sparable) return text.act_check();
  return entry.flirted ? text.act_check3 : text.act_check2;
}

/** The player builds a second antenna: a sound, a song, a present. */
function create(answer: OpponentAnswer<Notes>): void {
  const { target, vars, volatile: entry } = answer;
  // The count goes up after it is read, so the first choice sees 0 and the second 1. From the
  // third on, Gyrolla is let go at once.
  switch (vars.create++) {
    case 0:
      answer.talk = [text.createTalk1, text.createTalk2];
      answer.status = () => text.createStatus1;
      return;
    case 1:
      answer.talk = [text.createTalk3, text.createTalk4, text.createTalk5];
      answer.status = () => text.createStatus2;
      // Saved as soon as the second choice is made, whether or not the player goes on to spare
      // Gyrolla.
      SAVE.data.b.spared_gyrolla = answer.pacify = true;
      return;
    default:
      entry.sparable = true;
      battler.spare(target);
  }
}

function flirt(answer: OpponentAnswer<Notes>): void {
  // Above 1 means that `create` has been chosen at least twice, so flirting charms only once
  // Gyrolla can be spared for it.
  const charmed = answer.vars.create > 1;
  answer.talk = charmed ? text.flirtTalk2 : text.flirtTalk1;
  answer.status = () => () => (charmed ? text.flirtStatus2 : text.flirtStatus1);
  if (charmed) charm('gyrolla', answer.volatile);
}

/** The player can only take the antenna when the next blow would kill Gyrolla. Another opponent, `space`, remains. */
async function steal(answer: OpponentAnswer<Notes>): Promise<void> {
  const { volatile: entry } = answer;
  const weak = isPerishing(entry);
  await battler.human(...text.act_steal());
  if (!weak) {
    answer.talk = [text.stealTalk1, text.stealTalk2];
    return;
  }
  sounds.grab.instance(renderer);
  // The old entry is put out of play and hidden before `space` takes its place, so that the two
  // figures don't overlap. `battler.add` returns the index at which the new entry stands in
  // `volatile`.
  entry.alive = false;
  entry.container.alpha.value = 0;
  const rest = battler.volatile[battler.add(space, entry.container.position)];
  takeNotes(rest, { tookit: true });
  void dropShake(rest.container, false);
  battler.status = () => commonText.b_opponent_space.randStatus1;
  await renderer.pause(1000);
  await answer.dialogue(false, ...text.justiceTalk);
}

/** Gyrolla, an astronaut with an antenna that gets one station. A player who makes it another is a friend. */
export const gyrolla = resident('gyrolla', {
  acts: [
    ['check', check],
    ['compliment', () => text.act_compliment],
    ['create', () => text.act_create()],
    ['steal', []],
    ['flirt', () => text.act_flirt],
  ],
  assets: [
    content.ibcGyrolla,
    content.ibcGyrollaHurt,
    content.ibcGyrollaCrystal,
    content.ibbLithium,
    content.asBomb,
    content.asGrab,
  ],
  exp: 17,
  g: 12,
  goodbye: () => new KintarSprite({ anchor: FEET, frames: [content.ibcGyrollaHurt] }),
  hp: 48,
  mouth: { x: 23, y: -54 },
  name: () => text.name,
  sprite: () => new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcGyrolla }),
  answers: {
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4, text.idleTalk5],
    defaultStatus({ volatile: entry }) {
      if (isTavrinAlong()) return () => text.genoStatus;
      const { randStatus1, randStatus2, randStatus3, randStatus4, tunedStatus1, tunedStatus2 } = text;
      const sights = entry.sparable
        ? [tunedStatus1, tunedStatus2]
        : [randStatus1, randStatus2, randStatus3, randStatus4];
      return sights.map(lines => () => lines);
    },
    vars: { create: 0 },
    fight: takeBlow,
    act: {
      compliment(answer) {
        answer.talk = [text.complimentTalk1, text.complimentTalk2];
      },
      create,
      flirt,
      steal,
    },
    item: { epiphany: enlighten('gyrolla', () => text.epiphany) },
    // This runs after the hook of the act, so near death the hurt status replaces one that
    // `create` or `flirt` has set.
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
