/*
 * Builds Yurvo's battle entry, which behaves in one way in company and in another when it is the
 * last one alive. That question is asked again at each use, so texts and reactions change as soon
 * as the others are gone. Before it talks alone, cheerUp swaps its pictures for the dancing ones,
 * and the idle fidgeting in sprite stops because it looks at which pictures are in use.
 */
import { content } from '#assets';
import { befriend, charm, isPerishing, resident } from '#content/common';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_yurvo;

/** Whether nobody else is left to impress. */
const isAlone = (): boolean => battler.alive.length === 1;

/** Lets it dance. */
export function cheerUp(entry: BattleEntry): void {
  const figure = entry.figureAs(KintarAnimation);
  // The test makes repeated calls harmless: pretalk comes here each time it finds Yurvo alone, and
  // a dance that already runs isn't started over.
  if (figure.resources !== content.ibcYurvoHappi) figure.use(content.ibcYurvoHappi).enable();
}

/** A roach that is loud in company. Left alone it dances, and wouldn't hurt a fly. */
export const yurvo = resident('yurvo', {
  acts: [
    [
      'check',
      entry => {
        if (isPerishing(entry)) return text.act_check4;
        if (!isAlone()) return text.act_check;
        return entry.flirted ? text.act_check3 : text.act_check2;
      },
    ],
    ['flirt', () => text.act_flirt],
    ['insult', () => (isAlone() ? text.soloInsult : text.groupInsult)],
  ],
  assets: [
    content.ibcYurvo,
    content.ibcYurvoHappi,
    content.ibcYurvoHit,
    content.ibbFrogfly,
    content.ibbRoachfly,
    content.ibbYurvo,
    content.asStab,
  ],
  df: 4,
  exp: 5,
  g: 3,
  hp: 40,
  name: () => text.name,
  mouth: { x: 17, y: -54 },
  beaten: content.ibcYurvoHit,
  // An entry that is sparable from the outset is drawn dancing at once, without waiting for
  // cheerUp.
  sprite({ sparable }) {
    const figure = new KintarAnimation({
      active: sparable,
      anchor: FEET,
      resources: sparable ? content.ibcYurvoHappi : content.ibcYurvo,
    });
    return figure.on('tick', async () => {
      // Only the standing pictures fidget, and only from their resting index 0, so pauses don't
      // overlap.
      if (figure.resources !== content.ibcYurvo || figure.index !== 0 || Math.random() >= 1 / 90) return;
      figure.index = Math.random() < 0.5 ? 1 : 2;
      const length = Math.random();
      // The polynomial maps 0 to 1 onto itself but flattens both ends, so very short and very long
      // pauses come up more often than with an even draw. A length of 0.25 gives 0.156 and a pause
      // of about 217; 0.5 gives 475.
      await renderer.pause(100 + 750 * (3 * length ** 2 - 2 * length ** 3));
      // The pictures may have been swapped during the pause. Without this second test the dance
      // would be thrown back to its first picture.
      if (figure.resources === content.ibcYurvo) figure.index = 0;
    });
  },
  answers: {
    defaultTalk: () =>
      isAlone()
        ? [text.soloTalk1, text.soloTalk2, text.soloTalk3, text.soloTalk4, text.soloTalk5]
        : [text.groupTalk1, text.groupTalk2, text.groupTalk3, text.groupTalk4, text.groupTalk5, text.groupTalk6],
    defaultStatus({ volatile: entry }) {
      if (isPerishing(entry)) return () => text.perilStatus;
      return isAlone()
        ? [() => text.soloStatus, () => text.soloStatus2]
        : [() => text.groupStatus1, () => text.groupStatus3, () => text.groupStatus2];
    },
    act: {
      flirt(answer) {
        // In company the flirt has no effect on the entry, and the talk isn't set here.
        if (!isAlone()) return;
        charm('yurvo', answer.volatile);
        befriend('yurvo', answer.volatile);
        answer.talk = text.flirtTalk;
      },
    },
    pretalk({ volatile: entry }) {
      if (isAlone()) cheerUp(entry);
    },
  },
});
