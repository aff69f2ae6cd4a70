/*
 * Defines an opponent that is won over by being challenged twice. `vars.challenge` carries the
 * progress: the acts raise it or read it to pick the talk and the status line, and the default
 * status drops one line once it is above zero. The second challenge goes through `befriend`, which
 * makes the entry sparable; from then on taunts and flirts leave the status alone, and the figure
 * turns about more often.
 */
import { content } from '#assets';
import { befriend, charm, isPerishing, resident } from '#content/common';
import { FEET, KintarSprite } from '#engine/scene';
import type { StatusLines } from '#framework';
import { renderer } from '#game/core';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_pobbet;

const vars = {
  /** How often Pobbet has been challenged. */
  challenge: 0,
};

/**
 * Wraps the lines once more, because `answer.status` is given a function that returns them. When
 * the lines are a function too, their text is looked up only when that one is called.
 */
const tell = (status: StatusLines) => () => status;

/** Pobbet, a gunner whom nobody takes seriously, until the player asks it for a second duel. */
export const pobbet = resident('pobbet', {
  acts: [
    [
      'check',
      entry => {
        if (entry.sparable) return text.act_check3;
        return entry.flirted ? text.act_check2 : text.act_check;
      },
    ],
    ['challenge', ({ vars }) => (vars.challenge ? text.act_challenge2 : text.act_challenge)],
    ['taunt', () => text.act_taunt],
    ['flirt', () => text.act_flirt],
  ],
  assets: [content.ibcPobbetBody, content.ibcPobbetHit, content.ibbCrosshair, content.ibbLiteralBullet, content.asNode],
  exp: 6,
  g: 7,
  hp: 72,
  name: () => text.name,
  mouth: { x: 22, y: -54 },
  beaten: content.ibcPobbetHit,
  sprite(entry) {
    const figure = new KintarSprite({ anchor: FEET, frames: [content.ibcPobbetBody] });
    let turning = false;
    return figure.on('tick', async () => {
      // Ticks go on while a turn is awaited, so `turning` keeps a second one from pulling at the
      // same scale. The chance is taken on each tick: 1 in 600, or 1 in 60 once it can be spared.
      if (turning || Math.random() >= (entry.sparable ? 1 / 60 : 1 / 600)) return;
      turning = true;
      await figure.scale.modulate(renderer, 150, { x: -1 });
      await renderer.pause(100);
      await figure.scale.modulate(renderer, 150, { x: 1 });
      turning = false;
    });
  },
  answers: {
    vars,
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3],
    defaultStatus({ vars, volatile: entry }) {
      if (isPerishing(entry)) return () => text.hurtStatus;
      const usual = [() => text.status2, () => text.status3, () => text.status4];
      // This line says that nobody has ever challenged Pobbet.
      return vars.challenge ? usual : [...usual, () => text.status5];
    },
    act: {
      taunt(answer) {
        const { vars, volatile: entry } = answer;
        answer.talk = text.tauntTalk1;
        // Two duels are all that it hopes for.
        if (!entry.sparable) answer.status = tell(() => (vars.challenge ? text.challengeStatus : text.tauntStatus1));
      },
      flirt(answer) {
        charm('pobbet', answer.volatile);
        answer.talk = text.flirtTalk1;
        if (!answer.volatile.sparable) answer.status = tell(() => text.flirtStatus1);
      },
      challenge(answer) {
        // The count rises before the test: the first challenge makes it 1 and only sets talk and
        // status, the second makes it 2 and goes on to `befriend`.
        if (++answer.vars.challenge < 2) {
          answer.talk = text.challengeTalk1;
          answer.status = tell(() => text.challengeStatus);
          return;
        }
        befriend('pobbet', answer.volatile);
        answer.talk = text.challengeTalk2;
        answer.status = tell(() => text.spareStatus);
      },
    },
  },
});
