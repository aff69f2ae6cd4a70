// Morvena, as she is remembered in the archive, on an evening that has been tidied up.
import { content } from '#assets';
import { type FireKind, fireAttack, standardPos, standardSize, Turn } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import { archiveOpponent, at, LET_GO, linger, release } from './frame';
import { glitcher } from './glitch';

/** Morvena's fire attacks: the size of the box for each, and the milliseconds before it. */
const fires: readonly { kind: FireKind; box: { x: number; y: number }; pause?: number }[] = [
  { kind: 1, box: { x: 100, y: 100 } },
  { kind: 2, box: { x: 120, y: 80 }, pause: 200 },
  { kind: 3, box: { x: 120, y: 120 } },
  { kind: 4, box: { x: 100, y: 100 } },
];
const IN_BED = 3;

export async function archive1(stage: number): Promise<number | undefined> {
  if (stage === LET_GO) return linger({ x: 100, y: 65 });
  const { box, kind, pause = 0 } = fires[battler.pattern('archive1', [0, 1, 2, 3])];
  await standardSize(box, true);
  standardPos(true);
  await renderer.pause(pause);
  const turn = new Turn(4, ['battle-exit']);
  await fireAttack(turn, kind, { onPaw: paw => void glitcher(paw) });
  await battler.turnTimer(10_000);
  // The turn ends only here: a last star, which nobody sees, still uses random numbers that saved games count on.
  turn.end();
  if (stage === IN_BED) release();
  return undefined;
}

export const caretaker = archiveOpponent({
  assets: new KintarInventory(
    content.ibcMorvenaCutscene1,
    content.ibbPaw,
    content.ibbPawInverted,
    content.ibbFirebol,
    content.asSword,
    content.asBomb,
    content.asLanding,
  ),
  acts: {
    storytime: [
      { when: at(1), to: 2, talk: 'storyTalk' },
      { when: at(0), tells: 'act_storytimeE' },
      { tells: 'act_storytimeX' },
    ],
    puzzlehelp: [
      { when: at(IN_BED), tells: 'act_puzzlehelp' },
      { talk: ({ p }) => (['puzzlehelpTalk1', 'puzzlehelpTalk2', 'puzzlehelpTalk3'] as const)[p] },
    ],
    bedtime: [
      { when: at(2), to: IN_BED, talk: 'bedTalk' },
      { when: at(IN_BED), tells: 'act_bedtimeX' },
      { tells: 'act_bedtimeE' },
    ],
    dinnertime: [{ when: at(0), to: 1, talk: 'dinnerTalk' }, { tells: 'act_dinnertimeX' }],
    talk: [{ when: at(IN_BED), tells: 'act_talkN', secret: 1 }, { tells: 'act_talkE' }],
  },
  color: 0x42fcff,
  look: content.ibcMorvenaCutscene1,
  statuses: ['status1', 'dinnerStatus', 'storyStatus', 'bedStatus'],
  text: () => citadelText.b_opponent_archive1,
  turn: archive1,
});
