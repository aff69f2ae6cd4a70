/*
 * Builds Tadrookex, the half of the couple whose words can be translated. The note message is the
 * hinge: it starts true, translate turns it false, and from then on the sage's talk and status
 * change. Sebblore looks for the same note among the opponents, so one translation changes the
 * lines of both. While the two are a pair, their talk goes through inTurn, which reads one common
 * round; lists that answer each other must therefore keep equal lengths and order.
 */
import { content } from '#assets';
import { charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isBereft, isPair } from '../../story';
import { halcyraText } from '../../text';
import { countLoss } from '../loss';
import { inTurn } from './rounds';

const text = halcyraText.b_opponent_tadrookex;

declare module '#game/records/battle' {
  interface BattleVars {
    /** Whether Tadrookex, the sage, still has something to say that nobody has understood. */
    message?: boolean;
  }
}

/**
 * Message has to start as true and not be left out: Sebblore tests for exactly false, while the
 * code here takes an absent note for a message already understood.
 */
const vars = {
  message: true,
  /** Whether it has given the player a lesson. */
  taught: false,
  /** How often it has been asked for a poem. */
  poems: 0,
};

/** It breathes; the kettle on its neck nods; from time to time a leg twitches. */
function figure(): KintarSprite {
  const start = renderer.time;
  const legs = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcTadrookexLegs });
  const head = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcTadrookexHead });
  return new KintarSprite({ metadata: { size: { y: 55 } }, objects: [legs, head] }).on('tick', () => {
    legs.scale.y = sineWaver(start, 1000, 1, 1.1);
    // The neck sways between -5 and 1 over 3000 ms. Up and down it shares the 1000 ms of the legs,
    // so the head rises from -20 to -23 just as they stretch, and doesn't come loose from them.
    head.position.set(-2 + sineWaver(start, 3000, -3, 3), -20 + sineWaver(start, 1000, 0, -3));
  });
}

/** A blow startles Tadrookex. When the sage dies, the kettle goes first. */
function struck(): KintarSprite {
  // Placed at rest within the range of the living head, and held by the legs, so it moves along
  // with whatever is done to them.
  const head = new KintarAnimation({ anchor: FEET, position: { x: -2, y: -22 }, resources: content.ibcTadrookexHead });
  const legs = new KintarAnimation({
    anchor: FEET,
    index: 1,
    metadata: { size: { y: 66 } },
    objects: [head],
    resources: content.ibcTadrookexLegs,
  });
  return legs.on('tick', () => {
    // The fade waits until the legs are being cropped from the top. At 0.15 a tick a full head is
    // gone in seven ticks, and the maximum stops it at 0.
    if (legs.subcrop.top > 0) head.alpha.value = Math.max(head.alpha.value - 0.15, 0);
  });
}

/** A frog sage with all the answers, in a language that its knight only thinks it knows. */
export const tadrookex = resident('tadrookex', {
  acts: [
    ['check', checkUp(text)],
    ['translate', ({ vars }) => (vars.message === false ? text.act_translate2 : text.act_translate())],
    [
      'lesson',
      ({ vars }) => {
        // Grief hides whether a lesson was given before; after that, a repeated lesson reads the
        // same in a pair or alone.
        if (isBereft()) return text.act_lessonGrief;
        if (vars.taught) return text.act_lesson2;
        return isPair() ? text.act_lesson1 : text.act_lessonAlone;
      },
    ],
    [
      'flirt',
      ({ vars }) => {
        if (isBereft()) return text.act_flirtGrief;
        return vars.poems ? text.act_flirt2 : text.act_flirt1;
      },
    ],
  ],
  assets: [
    content.ibcTadrookexGone,
    content.ibcTadrookexHead,
    content.ibcTadrookexLegs,
    content.ibbFrogfly,
    content.ibbFroglegs,
    content.ibbFrogstop,
    content.ibbHypno,
    content.ibbLily,
    content.ibbTongue,
    content.ibbWaterwall,
  ],
  df: 4,
  exp: 90,
  g: 70,
  // If it is spared, it no longer counts as alive here, and only what it leaves behind is shown.
  goodbye: ({ alive }) => (alive ? struck() : new KintarSprite({ anchor: FEET, frames: [content.ibcTadrookexGone] })),
  hp: 110,
  mouth: { x: 20, y: -60 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars,
    kill: countLoss,
    defaultTalk({ vars }) {
      // Even in grief the message counts: until it is translated the sage calls, and only
      // afterwards does it mourn in words.
      if (isBereft()) return vars.message ? text.callTalk : text.griefTalk;
      if (vars.message) return inTurn([text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4]);
      return isPair()
        ? inTurn([text.plainTalk1, text.plainTalk2, text.plainTalk3])
        : [text.loneTalk1, text.loneTalk2, text.loneTalk3];
    },
    defaultStatus({ vars }) {
      if (isTavrinAlong()) return [text.genoStatus1, text.genoStatus2];
      // Comes before the question of the pair, so a translated Tadrookex shows mercy whether or
      // not Sebblore is there.
      if (!vars.message) return [text.mercyStatus, text.randStatus3];
      return isPair()
        ? [text.randStatus1, text.randStatus2, text.randStatus3]
        : [isBereft() ? text.callStatus : text.loneStatus1, text.loneStatus2, text.randStatus3];
    },
    act: {
      translate(answer) {
        // A repeated translation only brings a short answer; the status, the saved flag and pacify
        // are left as they are.
        if (!answer.vars.message) {
          answer.talk = text.againTalk;
          return;
        }
        // These five are functions, called below at the moment of translating; the grief text is a
        // plain value.
        const { translateText1, translateText2, translateText3, translateText4, translateText5 } = text;
        answer.talk = isBereft()
          ? text.translateGrief
          : [translateText1(), translateText2(), translateText3(), translateText4(), translateText5()];
        answer.status = () => text.mercyStatus;
        SAVE.data.b.spared_tadrookex = answer.pacify = true;
        // Set last, after the guard above has let the first translation through. It also switches
        // the act's own text to act_translate2.
        answer.vars.message = false;
      },
      lesson(answer) {
        // Noted even in grief, when nothing is said, so the lesson counts as given in any case.
        answer.vars.taught = true;
        if (!isBereft()) answer.talk = text.lessonTalk;
      },
      flirt(answer) {
        // Leaves before the count, so a poem asked for in grief doesn't lead to act_flirt2 and
        // doesn't charm.
        if (isBereft()) return;
        answer.talk = text.flirtTalk;
        answer.vars.poems++;
        charm('tadrookex', answer.volatile);
      },
    },
    item: { epiphany: enlighten('tadrookex', () => text.epiphany, countLoss) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
