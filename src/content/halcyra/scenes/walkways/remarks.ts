// What Tavrin says beside a killer, in the first run that comes so far.
import { held, say } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { player } from '#framework';
import { SAVE } from '#game/save';
import { remarked } from '#game/story';
import { halcyraText } from '../../text';

const { genotext } = halcyraText.a_halcyra;

/** Tavrin makes this remark once, when the player is there, and only in the slot's first run that comes so far. */
const remark = (place: number, isThere: () => boolean, words: () => string[]) => () => {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.state_halcyra_monologue >= place || !isThere()) return;
  if (n.state_halcyra_monologue < remarked.walkway) n.state_halcyra_monologue_iteration2 = SAVE.flag.n.ga_tavrin49++;
  n.state_halcyra_monologue = place;
  if (n.state_halcyra_monologue_iteration2 < 1) held(() => say(...words()))();
};

const onWalkway = [
  remark(
    remarked.patrol,
    () => player.x > 140,
    () => genotext.tavrin50,
  ),
  remark(
    remarked.patrolEnd,
    () => player.x > 440,
    () => genotext.tavrin51,
  ),
];

export const remarks = {
  a_path3: remark(
    remarked.walkway,
    () => player.y < 240,
    () => genotext.tavrin49,
  ),
  a_rg1() {
    for (const make of onWalkway) make();
  },
};
