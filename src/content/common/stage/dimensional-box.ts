import { runTo } from './run-to';
import { pictureWith } from './tags';

const OPEN = 3;
const SHUT = 6;

/** The box in the room opens for a player who looks into it, and shuts when they have. */
export async function lookInBox(take: () => unknown): Promise<void> {
  const lid = pictureWith('dimbox');
  if (lid) await runTo(lid, OPEN);
  await take();
  if (!lid) return;
  lid.index = OPEN + 1;
  await runTo(lid, SHUT);
  lid.reset();
}
