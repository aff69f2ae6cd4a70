// Gribb, wherever he stands by the road.
import { type Scenes, say } from '#content/common/stage';
import { isBrumewickWarned, isKillingRoute } from '#content/common/story/run';
import { instance, player, type RoomKey } from '#framework';
import { events, game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

/** What Gribb says about the child's answer to the crossword, the first time and later. */
function recallCrossword(): string[] | undefined {
  const state = brumewickStates.room('s_bros');
  const { checked, choice } = state;
  if (choice === undefined) return undefined;
  const isSudoku = choice === 0;
  if (!state.recalled) {
    state.recalled = true;
    return isSudoku ? text.crossword5a : text.crossword5b;
  }
  if (isSudoku) return checked ? text.crossword6a : text.crossword6b;
  return checked ? text.crossword6c : text.crossword6d;
}

async function chat(): Promise<void> {
  if (!game.movement) return;
  const says = text.sandinter;
  const { room } = game;
  const lines =
    (room === 's_bros' && recallCrossword()) || (Object.hasOwn(says, room) && says[room as keyof typeof says]());
  if (lines) await say(...lines);
}

/** Gribb has one more thing to say to a child who goes on, and who looks round for that. */
async function callBack(lines: readonly string[]): Promise<void> {
  player.face = 'left';
  await say(...lines);
  player.face = 'right';
}

export async function stopBy(_: RoomKey, to: RoomKey): Promise<void> {
  if (to === 's_crossroads') await seeOff();
  else if (to === 's_town1') await showTown();
}

async function seeOff(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.crossroads) return;
  n.plot = at.crossroads;
  if (!isBrumewickWarned()) await callBack(text.gribb10);
}

async function showTown(): Promise<void> {
  const { n } = SAVE.data;
  const waits = isBrumewickWarned() ? n.plot < at.bridge : instance('main', 'normalgribb') !== undefined;
  if (isKillingRoute() || !waits) return;
  await callBack(text.gribbbredgey());
  if (!isBrumewickWarned()) return;
  // Set only after the player has left the room, or Gribb would vanish before their eyes.
  void events.on('teleport').then(() => {
    n.plot = at.bridge;
  });
}

export const talk = { sandinter: chat } satisfies Scenes;
