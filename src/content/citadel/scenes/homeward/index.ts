// On the way back through the old rooms the phone rings, once in each of seven rooms. In the first one nobody calls.
import { content } from '#assets';
import { say, still } from '#content/common/stage';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { hyper_pacifist } from '../../story';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.overworld;

/** In which rooms they come, from the long hall down to where the player once landed. */
export const approachCallRooms: readonly string[] = [
  'c_courtroom',
  'c_start',
  'a_hub3',
  'f_exit',
  'f_telescope',
  'f_corridor',
  's_start',
  'w_entrance',
];
const VISIT = approachCallRooms.length - 1;

/** Zimble rises behind the player, says what he has to say, and sinks. */
async function rise(): Promise<void> {
  await renderer.pause(450);
  const start = renderer.time;
  const height = new KintarValue(40);
  const flower = new KintarSprite({
    alpha: 0,
    anchor: FEET,
    frames: [content.iocZimbleMainBack],
    position: { x: player.x },
    priority: 9999,
  });
  flower.on('tick', () => {
    flower.position.y = height.value + 5 * KintarMath.wave(((renderer.time - start) % 2500) / 2500);
  });
  renderer.attach('main', flower);
  await Promise.all([flower.alpha.modulate(renderer, 800, 0, 1), height.modulate(renderer, 800, 200, 200, 200)]);
  await say(...text.brocall8);
  await Promise.all([flower.alpha.modulate(renderer, 800, 1, 1, 0), height.modulate(renderer, 800, 200, 200, 40)]);
  renderer.detach('main', flower);
}

/** Called in every room that the player enters, in all areas. */
export async function callHome(room: string): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot !== at.archiveEnd || !hyper_pacifist()) return;
  if (approachCallRooms[n.plot_approach] !== room) return;
  const isVisit = n.plot_approach === VISIT;
  if (isVisit && SAVE.flag.n.backtrack_zimble++ > 0) return;
  const call = `brocall${++n.plot_approach}` as 'brocall1';
  await still(isVisit ? rise : () => say(...text[call]));
}
