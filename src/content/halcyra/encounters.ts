// Blushwing, Fulgrin, Zenthra and Gyrolla, whom the player runs into on the walkways, until the opera has everybody's
// attention.
import type { Area } from '#content/common/stage';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraGroups } from './battles';
import { updateBadLizard } from './scenes/verdict';

const { blushwing, fulgrin, fulgrinBlushwing, gyrollaBlushwing, zenthra } = halcyraGroups;

/** Nobody disturbs a scene that is still to come. */
const after = (point: number) => () => SAVE.data.n.plot >= point;

export const encounters: NonNullable<Area['encounters']> = {
  open: () => SAVE.data.n.plot < at.operaEnd,
  rooms: {
    a_path1: true,
    a_path2: true,
    a_path3: true,
    a_rg1: after(at.firstGuards),
    a_path4: true,
    a_barricade1: true,
    a_puzzle1: after(at.firstCorridor),
    a_elevator1: true,
    a_elevator2: true,
    a_gribb: () => !instance('main', 'sentryskeleton'),
    a_pacing: true,
    a_prepuzzle: true,
    a_puzzle2: after(at.secondCorridorEnd),
    a_rg2: after(at.secondGuards),
    a_barricade2: true,
    // The cousins are left in peace.
    a_split: () => !SAVE.data.b.a_state_wendimoop || SAVE.data.n.plot >= at.cousins,
    a_offshoot1: true,
    a_elevator3: after(at.opera),
  },
  candidates: [
    [fulgrin, 4],
    [blushwing, 4],
    [gyrollaBlushwing, 4],
    [fulgrinBlushwing, 5],
    [zenthra, 5],
  ],
  after: updateBadLizard,
};
