// What Tavrin says between the lift and the stage. Once said, it isn't said again in later runs.
import { hornkin } from '#content/common';
import { say } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { header, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { approach, milestone, remarked } from '#game/story';
import { clearDoor } from '../../stage';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

const { genotext } = halcyraText.a_halcyra;

export async function remarkInLift(): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.state_halcyra_monologue >= remarked.lift) return;
  n.state_halcyra_monologue = remarked.lift;
  clearDoor('right');
  await say(...genotext.tavrin52());
}

function counter() {
  const { b, n } = SAVE.flag;
  if (n.genocide_milestone >= milestone.tessopFound) return 'ga_tavrinTessopCom3';
  return b.tavrin_electrics ? 'ga_tavrinElectrics1' : 'ga_tavrinHotel1';
}

export async function remarkInHall(): Promise<void> {
  const memory = halcyraStates.room('a_elevator4');
  const { n } = SAVE.data;
  if (!isKillingRoute()) return;
  if (n.plot_approach < approach.operaHall) {
    n.plot_approach = approach.operaHall;
    clearDoor('right');
    await say(...genotext.hotel0());
  }
  if (memory.active) return;
  memory.active = true;
  const remark = counter();
  if (SAVE.flag.n[remark] > 0 || n.plot_approach > approach.operaHall) return;
  // A player who turns back on the way hears it when they return.
  await renderer.when(() => game.room === 'a_elevator4' && player.x > 300 && game.movement);
  const { face } = hornkin;
  void header('x1').then(() => {
    hornkin.face = 'left';
  });
  // `hotel1` picks its words by the same flags as `counter`.
  const words = genotext.hotel1();
  SAVE.flag.n[remark]++;
  await say(...words);
  n.plot_approach = approach.operaHallEnd;
  hornkin.face = face;
}
