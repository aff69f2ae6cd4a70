// The laboratory: its machines, and Tessop, who means well.
import { pictureWith, say } from '#content/common/stage';
import { haveAllGone, isKillingRoute, isVexalonOffAir } from '#content/common/story/run';
import { type ByRoom, player } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { updateObjects } from '../../stage/lab';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { machines } from './machines';
import { awaitVisitor } from './meeting';

const { genotext } = halcyraText.a_halcyra;

/** What can be used and talked to there. */
export const lab = machines;

/** Three places on the way in where Tavrin has something to say, in the first run that comes so far. */
const remarks = [
  { isThere: () => player.y < 420, text: genotext.tavrin46 },
  { isThere: () => player.y < 280, text: genotext.tavrin47 },
  { isThere: () => player.x > 280, text: genotext.tavrin48 },
];

async function remark(): Promise<void> {
  const { n } = SAVE.data;
  const next = remarks[n.state_halcyra_monologue];
  if (!isKillingRoute() || !next?.isThere()) return;
  if (n.state_halcyra_monologue++ === 0) n.state_halcyra_monologue_iteration1 = SAVE.flag.n.ga_tavrin46++;
  if (n.state_halcyra_monologue_iteration1 > 0) return;
  await say(...next.text);
}

/** The cat on the wall blinks twice as fast as soon as Tessop is at home. */
function animatePoster(): void {
  const poster = pictureWith('mewposter', 'below');
  if (!poster) return;
  poster.extrapolate = false;
  const isTired = SAVE.data.n.plot < at.tessop || haveAllGone() || isVexalonOffAir();
  poster.duration = isTired ? 36 : 18;
}

/** What its rooms look after. */
export const labUpkeep: ByRoom<() => unknown> = {
  a_lab_entry() {
    updateObjects();
    return remark();
  },
  a_lab_main() {
    updateObjects();
    const memory = halcyraStates.room('a_lab_main');
    if (memory.cutscene) return;
    memory.cutscene = true;
    return awaitVisitor();
  },
  a_lab_upstairs() {
    updateObjects();
    animatePoster();
  },
};
