// On the last road a gentle player is told that the double has been talking all the time.
import { held, say } from '#content/common/stage';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelText } from '../../text';

const { epilogue } = citadelText.a_citadel.truetext;

/** Each part begins at its mark, once. */
export async function confess(mark: number): Promise<void> {
  const { b, n } = SAVE.data;
  if (b.oops || n.plot < at.fieldOpen || mark <= n.narrator_monologue) return;
  n.narrator_monologue = mark;
  await held(() => say(...epilogue[mark - 1]()))();
}
