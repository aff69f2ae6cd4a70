/*
 * Defines an opponent that a single act can settle. Boosting, flirting and terrorizing each make
 * the entry sparable and then pass the target to `battler.spare`. The kind acts do so through
 * `befriend`, which also records the deed in the save data.
 */
import { content } from '#assets';
import { befriend, charm, isPerishing, resident } from '#content/common';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, oops } from '#framework';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_sebbly;

/** Sebbly, a moth that apologizes to lamps. One word carries it home, a kind one or another. */
export const sebbly = resident('sebbly', {
  acts: [
    ['check', entry => (isPerishing(entry) ? text.act_check2 : text.act_check)],
    ['boost', () => text.act_console],
    ['terrorize', []],
    ['flirt', () => text.act_flirt],
  ],
  assets: [content.ibcSebbly, content.ibcSebblyHit, content.ibbStarfly],
  exp: 2,
  g: 2,
  hp: 10,
  name: () => text.name,
  mouth: { x: 24, y: -44 },
  beaten: content.ibcSebblyHit,
  sprite() {
    const moth = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcSebbly });
    // Down for half a second, then up for a whole one, and so on.
    let height = 0.5;
    // One step for each tick: thirty take the height from 0.5 to about 0, where the sign flips,
    // and sixty more take it to 1. The figure thus moves between about 0 and 12.
    let way = -1 / 60;
    return moth.on('tick', () => {
      height += way;
      if (height < 0 || height > 1) way *= -1;
      moth.position.y = 12 * height;
    });
  },
  answers: {
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4, text.idleTalk5],
    defaultStatus: ({ volatile: entry }) =>
      isPerishing(entry)
        ? () => text.perilStatus
        : [() => text.status2, () => text.status3, () => text.status4, () => text.status5, () => text.status6],
    act: {
      boost({ target, volatile: entry }) {
        befriend('sebbly', entry);
        battler.spare(target);
      },
      flirt({ target, volatile: entry }) {
        befriend('sebbly', entry);
        charm('sebbly', entry);
        battler.spare(target);
      },
      // The act's own text is empty, so the story is told here and awaited before the moth goes.
      // `sparable` is set directly, which leaves `spared_sebbly` untouched.
      async terrorize({ target, volatile: entry }) {
        await battler.human(...text.act_terrorize);
        oops();
        entry.sparable = true;
        battler.spare(target);
      },
    },
  },
});
