/*
 * Builds Yorv's battle entry, whose replies hang on one flag, vars.locked. The annoy act sets the
 * flag and stare clears it, while flirt only reads it. The flag changes what is said, but not
 * whether befriend or charm is called. The check and status texts follow the state of the entry
 * instead.
 */
import { content } from '#assets';
import { befriend, charm, isPerishing, resident } from '#content/common';
import { FEET, KintarAnimation } from '#engine/scene';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_yorv;

const vars = {
  /** Whether the player has looked away from Yorv, after which it won't be winked at. */
  locked: false,
};

/** Yorv, an eye that is hurt by people who look away. */
export const yorv = resident('yorv', {
  acts: [
    [
      'check',
      entry => {
        // Sparable comes first, so the flirted text shows only as long as Yorv can't be spared
        // yet.
        if (entry.sparable) return text.act_check3;
        return entry.flirted ? text.act_check2 : text.act_check;
      },
    ],
    ['stare', () => text.act_dontpick],
    ['annoy', () => text.act_pick],
    ['flirt', () => text.act_flirt],
  ],
  assets: [
    content.ibcYorvBody,
    content.ibcYorvHit,
    content.ibbCircle1,
    content.ibbCircle2,
    content.ibbCircle3,
    content.ibbToothbot,
    content.ibbToothtop,
    content.asBurst,
    content.asStab,
  ],
  bullyable: false,
  df: 4,
  exp: 7,
  g: 5,
  hp: 50,
  name: () => text.name,
  mouth: { x: 23, y: -54 },
  beaten: content.ibcYorvHit,
  sprite: () => new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcYorvBody }),
  answers: {
    vars,
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    defaultStatus({ volatile: entry }) {
      if (entry.sparable) return [() => text.spareStatus, () => text.spareStatus2];
      if (isPerishing(entry)) return [() => text.hurtStatus, () => text.hurtStatus2];
      return [() => text.status2, () => text.status3, () => text.status4, () => text.status5, () => text.status6];
    },
    act: {
      // Charms even while locked; only the reply turns into a refusal.
      flirt(answer) {
        charm('yorv', answer.volatile);
        answer.talk = answer.vars.locked ? text.flirtDeny1 : text.flirtTalk1;
      },
      annoy(answer) {
        answer.vars.locked = true;
        answer.talk = text.pickTalk1;
      },
      // The reply has to be chosen before the flag is cleared, or the refusal would never show.
      // After annoy, the first stare gets dontDeny1 and the next one dontTalk1.
      stare(answer) {
        befriend('yorv', answer.volatile);
        answer.talk = answer.vars.locked ? text.dontDeny1 : text.dontTalk1;
        answer.vars.locked = false;
      },
    },
  },
});
