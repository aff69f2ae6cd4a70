// Osbrick meets the first human of his life, and can't believe his eyes. Gribb has brought them.
import { content, music } from '#assets';
import { fadeOut, say, walkOff } from '#content/common/stage';
import { isBrumewickWarned } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import type { Face, KintarCharacter } from '#engine/scene';
import { antifreeze, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { interlude, nextFace, reaches } from '../../stage';
import { brumewickText } from '../../text';
import { enter } from './cast';

const text = brumewickText.a_brumewick;

/** The other way round than `nextFace`. */
const lastFace: Readonly<Record<Face, Face>> = { left: 'up', up: 'right', right: 'down', down: 'left' };

/** The longest time between two glances, in ticks. */
const SLOW = 30;

/**
 * The scene plays once: it is skipped from at.brothers on, and a warned run only moves the plot
 * there.
 */
export async function meetBrothers(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.brothers) return;
  if (isBrumewickWarned()) {
    n.plot = at.brothers;
    return;
  }
  const loading = content.amOsbrick.load();
  const gribb = enter('gribb', [266, 128], 'up');
  const osbrick = enter('osbrick', [295, 118], 'down');
  // A false answer leaves before the plot moves, so a later call can begin the scene again.
  if (!(await reaches(40))) return;

  n.plot = at.brothers;
  await interlude(async () => {
    // The song below needs its inventory, so both the loading and the first lines have to be done
    // here.
    await antifreeze([loading, say(...text.osbrick1)]);
    const song = music.osbrick.instance(renderer);
    const look = (...faces: readonly [Face, Face]) => {
      [gribb.face, osbrick.face] = faces;
    };
    look('left', 'left');
    await exchangeGlances(gribb, osbrick);
    // The spin can stop at any face, so both are turned to the child again.
    look('left', 'left');

    await renderer.pause(650);
    look('up', 'down');
    await renderer.pause(450);
    await say(...text.osbrick2);
    look('left', 'left');
    await renderer.pause(950);
    await say(...text.osbrick3);
    // The tune is unloaded only once it has faded out, and neither this nor the walk below holds
    // up the next lines.
    void fadeOut(song, 1500).then(() => content.amOsbrick.unload());
    void walkOff(osbrick, () => osbrick.walk(renderer, 4, { x: 310 }));

    await say(...text.osbrick4);
    await gribb.walk(renderer, 3, { x: player.x + 25, y: player.y });
    await say(...text.osbrick5);
    void walkOff(gribb, () => gribb.walk(renderer, 3, { x: 10, y: player.y + (player.y < 120 ? 10 : -10) }));
  });
}

/** They look at the child, at each other, at the child, faster and faster, until they spin. */
async function exchangeGlances(gribb: KintarCharacter, osbrick: KintarCharacter): Promise<void> {
  // Climbs from 0 to 1 in six seconds and shortens the wait between glances: at 0 they turn on the
  // 31st tick, at 0.5 on the 16th, at 1 on every tick.
  const pace = new KintarValue(0);
  let count = 0;
  let spins = false;
  const glance = () => {
    if (spins) {
      gribb.face = nextFace[gribb.face];
      osbrick.face = lastFace[osbrick.face];
    } else if (++count > SLOW * (1 - pace.value)) {
      count = 0;
      // Gribb's face decides for both, so they turn in step.
      const looksLeft = gribb.face !== 'left';
      gribb.face = looksLeft ? 'left' : 'up';
      osbrick.face = looksLeft ? 'left' : 'down';
    }
  };
  renderer.on('tick', glance);
  await pace.modulate(renderer, 6000, 1);
  // From here on every tick turns both of them, in opposite directions, for two seconds.
  spins = true;
  await renderer.pause(2000);
  renderer.off('tick', glance);
}
