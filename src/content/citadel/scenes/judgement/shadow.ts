// After the end Gribb walks through the hall once more, always one pillar ahead.
import { comesTo, pictureOf, say } from '#content/common/stage';
import { isPacking } from '#content/common/story/run';
import { instance, player } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Behind which pillar Gribb is. */
    location?: number;
  }
}

/** The pillars from right to left: a player who sees further than this sees Gribb behind it. */
const gaps = [1190, 960, 730, 510, 290];
const OUT_OF_SIGHT = 10;

const place = (x: number): number => {
  const index = gaps.findIndex(gap => x > gap);
  return index === 0 ? -OUT_OF_SIGHT : index < 0 ? OUT_OF_SIGHT : index - 1;
};

/** Lets Gribb be seen until somebody has spoken of him, and be gone after the evening in the garden. */
export async function castShadow(): Promise<void> {
  const { n } = SAVE.data;
  if (!isPacking()) return;
  const figure = instance('main', 'gribber');
  if (!figure) return;
  const { object } = figure;
  pictureOf(object).tint = 0;
  object.on('tick', () => {
    const location = place(game.camera.x);
    object.metadata.location = location;
    object.position.x = 1050 - 240 * location;
  });
  const memory = citadelStates.room('c_courtroom');
  if (n.plot_epilogue >= visit.hall || memory.susser) return;
  memory.susser = true;
  if (!(await comesTo(() => player.x <= 1120))) {
    memory.susser = false;
    return;
  }
  n.plot_epilogue = visit.hall;
  await say(...citadelText.a_citadel.story.epilogue2());
}
