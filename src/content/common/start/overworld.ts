import {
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
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { bimmo, hornkin, hornkinTrue } from '../party';
import { basic, blue, galaxy, grey } from '../sky';

/** So many prints lie between two who stand side by side. */
const BESIDE = 7;

/** Everybody who walks with the player, in the order in which they walk. */
function* party() {
  yield player;
  if (SAVE.data.b.svr) {
    // At home, he has better things to do.
    if (!SAVE.data.s.room.startsWith('_')) yield hornkinTrue;
  } else if (world.hornkin) yield hornkin;
  if (world.bimmo) yield bimmo;
}

events.on('init-overworld', async () => {
  renderer.alpha.value = 0;
  renderer.attach('base', grey, galaxy, blue, basic);
  for (const member of party()) {
    // Dressed, they come into sight.
    member.fire('tick');
    renderer.attach('main', member);
  }

  const { face, position } = ultraPosition(game.room);
  teleporter.forcemove = true;
  await teleport(game.room as RoomKey, face, position.x, position.y, { fast: true });
  // A save point stands behind the player, so whoever walks along waits beside them.
  tracker.supplant('right', player, BESIDE);
  saver.time_but_real.active = true;
  renderer.alpha.modulate(renderer, 300, 1);
  if (!world.cutscene()) quickresume(true);
});
