// On the last road a gentle player is told that the double has been talking all the time.
import { held, say } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { showSights } from './sights';

const { epilogue } = citadelText.a_citadel.truetext;

/** Each part begins at its mark, once. */
export async function confess(mark: number): Promise<void> {
  const { b, n } = SAVE.data;
  if (b.oops || !isOver() || mark <= n.narrator_monologue) return;
  n.narrator_monologue = mark;
  const part = mark - 1;
  await held(() => showSights(part, () => say(...epilogue[part]())))();
}
