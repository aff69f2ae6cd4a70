/*
 * Prepares the laboratory for a visit: the verdict is settled first, then Tessop and her desk are
 * placed, and last the wall screen or plain darkness is put behind them. The side rooms only share
 * `rampup`.
 */
import { type Arrivals, pictureWith } from '#content/common/stage';
import { isRescue, isVexalonOffAir } from '#content/common/story/run';
import { KintarRectangle } from '#engine/scene';
import { temporary } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { rampup } from '../stage/lab';
import { lizard } from '../stage/lizard';
import { showLaboratory } from '../stage/wall-screen';
import { halcyraStates } from '../states';
import { judge, labspawn } from '../story/judgement';

/** Tessop makes up her mind about the player once. */
function settleVerdict(): void {
  const { n } = SAVE.data;
  if (n.plot >= at.verdict) return;
  // Moving the plot on is what makes this happen once: a later visit returns above, and the first
  // judgement stays.
  n.plot = at.verdict;
  n.bad_lizard = judge();
}

/** The laboratory. */
export const lab: Arrivals = {
  a_lab_main() {
    rampup();
    settleVerdict();
    const isAtDesk = labspawn();
    // Written on each visit, so a lizard from an earlier one is not kept when she is away from the
    // desk.
    halcyraStates.room('a_lab_main').tsop = isAtDesk ? lizard({ x: 324, y: 145 }, 'up') : undefined;
    const desk = pictureWith('labdesk', 'below');
    if (desk) desk.index = isAtDesk ? 1 : 0;
    if (!isRescue() && !isVexalonOffAir()) {
      showLaboratory();
      return;
    }
    temporary(new KintarRectangle({ fill: 0, priority: -1, size: 1000 }), 'below');
  },
  a_lab_downstairs: rampup,
  a_lab_upstairs: rampup,
};
