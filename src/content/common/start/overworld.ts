import {
  apart,
  player,
  quickresume,
  type RoomKey,
  saver,
  teleport,
  teleporter,
  tracker,
  ultraPosition,
  world,
} from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { bimmo, hornkin, hornkinTrue } from '../party';
import { basic, blue, galaxy, grey } from '../sky';
import { isBimmAlong, isRescue, isTavrinAlong } from '../story/run';

/** A save point stands behind the player, so whoever walks along waits beside them, on the side that has room. */
function lineUp(companions: number): void {
  const { x, y } = player;
  const reach = apart.prints * companions;
  const isShut = renderer
    .calculate('below', ({ metadata }) => metadata.barrier === true)
    .some(({ region: [min, max] }) => min.y < y && max.y > y - 3 && min.x < x && max.x > x - 3 * reach - 10);
  tracker.supplant(isShut ? 'left' : 'right', player, reach);
}

/** Everybody who walks with the player, in the order in which they walk. */
function* party() {
  yield player;
  if (isRescue()) {
    // At home, Tavrin has better things to do.
    if (!SAVE.data.s.room.startsWith('_')) yield hornkinTrue;
  } else if (isTavrinAlong()) yield hornkin;
  if (isBimmAlong()) yield bimmo;
}

/** Brings everybody to where the run goes on. */
export async function enterWorld(): Promise<void> {
  renderer.alpha.value = 0;
  renderer.attach('base', grey, galaxy, blue, basic);
  const members = [...party()];
  for (const member of members) {
    // On their first tick they get their clothes and colors, so it comes before they are shown.
    member.fire('tick');
    renderer.attach('main', member);
  }

  const { face, position } = ultraPosition(game.room);
  teleporter.forcemove = true;
  await teleport(game.room as RoomKey, face, position.x, position.y, { fast: true });
  lineUp(members.length - 1);
  saver.time_but_real.active = true;
  void renderer.alpha.modulate(renderer, 300, 1);
  if (!world.cutscene()) quickresume(true);
}
