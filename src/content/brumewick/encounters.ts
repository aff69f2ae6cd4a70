// Gyrolla, Glimwyrm, Burlo and the mouse, whom the player runs into on the road, until the town is near.

import { commonGroups, type Wilds } from '#content/common';
import type { Area } from '#content/common/stage';
import { isBrumewickWarned } from '#content/common/story/run';
import { player } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickGroups } from './battles';
import { noFrostelloForU } from './story';

const { burlo, glimwyrm, glimwyrmGyrolla, glimwyrmGyrollaBurlo, gyrollaBurlo, mouse } = brumewickGroups;

/** Fights only begin from this plot value on, so as not to disturb a scene that is still to come. */
const after = (point: number) => () => SAVE.data.n.plot >= point;
/** The same, unless the town has been warned of the player: then the scene doesn't come. */
const afterOrAlone = (point: number) => () => SAVE.data.n.plot >= point || isBrumewickWarned();

const rooms: Wilds['rooms'] = {
  s_gribb: () => SAVE.data.n.plot >= at.crossroads && player.x >= 260,
  s_crossroads: true,
  s_human: after(at.brothers),
  s_osbrick: afterOrAlone(at.vesto),
  s_vesto: after(at.vesto),
  s_robot: true,
  s_maze: after(at.maze),
  s_dogs: afterOrAlone(at.lesserdog),
  // Frostello, the ice-cream vendor, keeps his customers safe.
  s_lesser: () => SAVE.data.n.plot >= at.lesserdog && noFrostelloForU(),
  s_spaghetti: true,
  s_bros: after(at.crossword),
  s_puzzle1: () => SAVE.data.n.plot >= at.chips || (SAVE.data.n.plot >= at.dogCouple && player.x < 140),
  s_puzzle2: after(at.moreChipsSolved),
  s_jenga: after(at.machine),
  s_pacing: true,
  s_puzzle3: after(at.tiles),
  s_greater: after(at.greatdog),
};

export const encounters: NonNullable<Area['encounters']> = {
  open: () => SAVE.data.n.plot < (isBrumewickWarned() ? at.greatdog : at.bridge),
  rooms,
  candidates: [
    [burlo, 4],
    [glimwyrm, 4],
    [commonGroups.gyrolla, 4],
    [glimwyrmGyrollaBurlo, 5],
    [glimwyrmGyrolla, 5],
    [gyrollaBurlo, 5],
    [mouse, 5],
  ],
};
