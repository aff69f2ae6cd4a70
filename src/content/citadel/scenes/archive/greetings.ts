// The child who dreams a memory is there, and speaks to the player before anything else happens in it.
import { comesTo, held, say } from '#content/common/stage';
import { renderer } from '#game/core';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';

const { hello } = citadelText.a_citadel.story.sleepers;

/** Only once: from then on they wait to be asked. */
export async function greet(room: keyof typeof hello): Promise<void> {
  const memory = citadelStates.room(room);
  if (memory.met || !(await comesTo(() => true))) return;
  memory.met = true;
  await held(async () => {
    // The white of the ring has to clear.
    await renderer.pause(500);
    await say(...hello[room]);
  })();
}
