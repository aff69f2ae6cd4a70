import { content } from '#assets';
import { charm, checkUp, enlighten, isPerishing, resident, withBimm } from '#content/common';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, oops, sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_squelgor;

/** How high a slab is. */
const STEP = 14;

/** How high it is when it sits, and how fast it gets there. */
const [SITTING, SETTLE] = [0.6, 0.03];

/** How far it leans when little is left of it, in degrees. */
const LEAN = 8;

/**
 * Each of its slabs sways in its own time, and all of them together. It sits down with a player who has sat down for
 * it.
 */
function figure(entry: BattleEntry): KintarAnimation {
  const start = renderer.time;
  const sway = (part: KintarSprite, reach: number) => {
    const phase = Math.random();
    part.on('tick', () => {
      part.position.x = sineWaver(start, 2500, -reach, reach, phase);
    });
  };
  const slabs = [0, 1, 2, 3].map(
    floor => new KintarSprite({ anchor: FEET, frames: [content.ibcSquelgorPart], position: { y: -STEP * floor } }),
  );
  for (const slab of slabs) sway(slab, 4);
  const head = new KintarAnimation({ active: true, anchor: FEET, objects: slabs, resources: content.ibcSquelgorHead });
  sway(head, 3);
  head.on('tick', () => {
    if (entry.sparable) head.scale.y = Math.max(SITTING, head.scale.y - SETTLE);
  });
  return head;
}

export const jellyAssets = [
  content.ibbOctagon,
  content.ibcSquelgorHead,
  content.ibcSquelgorPart,
  content.ibcSquelgorDefeated,
  content.ibbGelatslab,
  content.asStab,
  content.asRustle,
];

declare module '#game/records/battle' {
  interface BattleVars {
    /** A player who touches it has jelly on their hands. */
    slimy?: boolean;
  }
}

/** Squelgor is tall, and sorry about it. A player who sits down makes room for it. */
export const squelgor = resident('squelgor', {
  acts: [
    ['check', checkUp(text)],
    ['handshake', () => text.act_handshake],
    ['sit', entry => (entry.sparable ? text.act_sitAgain : text.act_sit)],
    ['flirt', entry => (entry.sparable ? text.act_flirtSitting : text.act_flirt)],
    [
      'topple',
      entry => (isPerishing(entry) ? text.act_topple2 : entry.sparable ? text.act_toppleSitting : text.act_topple1),
    ],
  ],
  assets: jellyAssets,
  beaten: content.ibcSquelgorDefeated,
  df: 4,
  exp: 46,
  g: 28,
  hp: 70,
  mouth: { x: 28, y: -64 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: {
      /** Whether its first turn is still to come. It says nothing in that one. */
      new: true,
      /** A player who touches it has jelly on their hands. */
      slimy: false,
    },
    // It talks from the same height while it still gets up.
    bubble: ({ x }) => [{ x: x + 28, y: 56 }, battler.bubbles.dummy],
    defaultTalk: ({ volatile: entry }) =>
      entry.sparable
        ? [text.sitTalk1, text.sitTalk2, text.idleTalk4]
        : [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    defaultStatus: ({ pacify, volatile: entry }) =>
      pacify || entry.sparable
        ? [text.sitStatus1, text.sitStatus2]
        : [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4],
    act: {
      handshake({ vars }) {
        vars.slimy = true;
        for (const other of battler.alive) if (other.vars.clean) other.vars.clean = false;
      },
      sit(answer) {
        SAVE.data.b.spared_squelgor = answer.pacify = true;
      },
      flirt(answer) {
        charm('squelgor', answer.volatile);
        answer.talk = text.sexyChat;
      },
      topple({ target, volatile: entry }) {
        if (!isPerishing(entry)) return;
        oops();
        entry.sparable = true;
        battler.spare(target);
      },
    },
    item: { epiphany: enlighten('squelgor', () => text.epiphany) },
    ...withBimm('squelgor'),
    pretalk(answer) {
      if (answer.vars.new) answer.talk = [];
      answer.vars.new = false;
    },
    prestatus(answer) {
      const { volatile: entry } = answer;
      if (!isPerishing(entry)) return;
      answer.status = () => text.hurtStatus;
      void entry.figure.rotation.modulate(renderer, 500, LEAN);
    },
  },
});
