// The child who dreams a memory is there, and speaks to the player before anything else happens in it.
import { comesTo, held, say, slide } from '#content/common/stage';
import { player } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';

const { hello } = citadelText.a_citadel.story.sleepers;

/** On which side of the player they stand. */
const sides: Readonly<Record<keyof typeof hello, Facing>> = {
  c_archive_brumewick2: 'left',
  c_archive_foundryA1: 'right',
  c_archive_foundryB1: 'left',
  c_archive_wastelands1: 'right',
};

/** Only once: from then on they wait to be asked. */
export async function greet(room: keyof typeof hello): Promise<void> {
  const memory = citadelStates.room(room);
  if (memory.met || !(await comesTo(() => true))) return;
  memory.met = true;
  await held(async () => {
    // The white of the ring has to clear.
    await renderer.pause(500);
    // The first pylon stands right before whoever comes into this memory.
    if (room === 'c_archive_foundryA1') await slide({ x: player.x + 19 });
    player.face = sides[room];
    await say(...hello[room]);
  })();
}
