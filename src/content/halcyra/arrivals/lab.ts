import { type Arrivals, instanceDestroy, pictureWith } from '#content/common/stage';
import { KintarRectangle } from '#engine/scene';
import { postSIGMA, temporary, world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { rampup } from '../stage/lab';
import { lizard } from '../stage/lizard';
import { showLaboratory } from '../stage/wall-screen';
import { halcyraStates } from '../states';
import { labspawn, settleVerdict } from '../story/judgement';

const { killed, leftLying } = outcome.foundry_nereth;

/** The phone that Tessop has made for the player lies where they will find it, since she won't hand it over herself. */
function putPhone(isHere: boolean): void {
  if (!isHere || SAVE.data.b.a_state_gotphone) instanceDestroy(['compactlazerdeluxe']);
}

/** The laboratory. */
export const lab: Arrivals = {
  a_lab_main() {
    rampup();
    settleVerdict();
    putPhone(world.bad_lizard > 1 || SAVE.data.n.state_foundry_nereth === killed);
    const isAtDesk = labspawn();
    halcyraStates.room('a_lab_main').tsop = isAtDesk ? lizard({ x: 324, y: 145 }, 'up') : undefined;
    const desk = pictureWith('labdesk', 'below');
    if (desk) desk.index = isAtDesk ? 1 : 0;
    if (!SAVE.data.b.svr && !postSIGMA()) {
      showLaboratory();
      return;
    }
    instanceDestroy(['screenborder'], 'below');
    temporary(new KintarRectangle({ fill: 0, priority: -1, size: 1000 }), 'below');
  },
  a_lab_downstairs() {
    rampup();
    if (world.genocide) instanceDestroy(['syringe'], 'below');
    putPhone(SAVE.data.n.bad_lizard < 2 && SAVE.data.n.state_foundry_nereth === leftLying);
  },
  a_lab_upstairs: rampup,
};
