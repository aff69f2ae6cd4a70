// Orvald, the king, on a square with nobody on it. His fires hurt nobody.
import { content } from '#assets';
import { fireAttack, Turn } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { citadelText } from '../../text';
import { archiveOpponent, at, LET_GO, linger, release } from './frame';

const HUGGED = 1;

export async function archive5(stage: number): Promise<number | undefined> {
  if (stage === LET_GO) return linger();
  await fireAttack(new Turn(), 0);
  await battler.turnTimer(4000);
  if (stage === HUGGED) release();
  return undefined;
}

export const king = archiveOpponent({
  assets: new KintarInventory(content.ibcOrvaldDeath, content.ibbFirebol),
  acts: {
    hug: [
      { when: at(0), to: HUGGED, talk: 'hugTalk' },
      { when: ({ x }) => !x.hug, mark: 'hug', tells: 'act_hugX' },
      { tells: 'act_hugAgain' },
    ],
    promise: [{ when: at(HUGGED), tells: 'act_promiseN', secret: 5 }, { tells: 'act_promiseE' }],
  },
  box: { x: 100, y: 65 },
  color: 0x00c000,
  // Standing; the other picture of him has room for a face that speaks.
  look: content.ibcOrvaldDeath,
  statuses: ['status1', 'hugStatus'],
  text: () => citadelText.b_opponent_archive5,
  turn: archive5,
});
