import { content } from '#assets';
import { befriend, charm, isPerishing, resident, takeBlow } from '#content/common';
import { flirtCount, isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { brumewickText } from '../../text';

const text = brumewickText.b_opponent_burlo;

/** Flirting makes Burlo a colleague if the player has flirted with this many. Otherwise he can only be spared. */
const PRACTICED = 5;

const isAlone = (): boolean => battler.alive.length === 1;

/** If Burlo became the player's colleague in an earlier fight, he can be spared from the start. */
export function saveBurlo(): void {
  if (!SAVE.data.b.spared_burlo) return;
  for (const entry of battler.volatile) if (entry.opponent === burlo) entry.sparable = true;
}

/**
 * Burlo tags along, and harms nobody. One can lose him in the fog, or tell him something that he would have said
 * himself.
 */
export const burlo = resident('burlo', {
  acts: () => [
    ['check', () => text.act_check],
    SAVE.data.b.spared_burlo ? ['kiss', () => text.act_kiss] : ['ditch', () => text.act_ditch],
    ['flirt', () => text.act_flirt],
  ],
  assets: [content.ibcBurloMain, content.ibcBurloHurt],
  beaten: content.ibcBurloHurt,
  bullyable: false,
  df: 8,
  exp: 1,
  g: 8,
  hp: 80,
  mouth: { x: 23, y: -54 },
  name: () => text.name,
  sprite: () => new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcBurloMain }),
  answers: {
    defaultTalk: () =>
      isAlone()
        ? [text.idleTalkSolo1(), text.idleTalkSolo2(), text.idleTalkSolo3(), text.idleTalkSolo4()]
        : [text.idleTalk1(), text.idleTalk2(), text.idleTalk3(), text.idleTalk4()],
    defaultStatus: () =>
      isTavrinAlong()
        ? [() => text.genoStatus, () => text.genoStatus2]
        : [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4],
    fight: takeBlow,
    act: {
      async ditch({ target, volatile: entry }) {
        entry.sparable = true;
        battler.spare(target);
        if (battler.alive.length) await battler.human(...text.ditchResult());
      },
      async kiss(answer) {
        answer.talk = text.kissTalk;
        answer.status = () => () => text.kissStatus;
        if (!isAlone()) await battler.human(...text.kissResult());
      },
      flirt(answer) {
        const { volatile: entry } = answer;
        if (entry.sparable) return;
        entry.sparable = true;
        charm('burlo', entry);
        if (flirtCount() >= PRACTICED) {
          befriend('burlo', entry);
          answer.talk = text.flirtTalk;
          answer.status = () => () => text.flirtStatus;
        } else {
          answer.talk = text.flirtTalkWeird;
          answer.status = () => () => text.flirtStatusWeird;
        }
      },
    },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
