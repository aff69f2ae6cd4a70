// The child wakes up among friends, and everything is over. Bimm finds them.
import { content } from '#assets';
import { characters } from '#content/common';
import { lookAway, say, sayBelow, stretchOut, wait } from '#content/common/stage';
import { haveAllFled } from '#content/common/story/run';
import { antifreeze, character, epilogue, instance, player } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { azAssets1, azAssets2, azAssets3, azAssets4, azAssets5, azAssets6, azAssets7 } from '../../battles/last/packs';
import { raiseLanterns } from '../../stage';
import { citadelText } from '../../text';
import { begin } from './parts';
import type { Stage } from './stage';

const text = citadelText.a_citadel.story;

/** So far down the camera goes to show two above the box. */
const LOWEST = 140;

/** Where one saves, which was out of reach until now. */
const SAVE_POINT = 10;

/** Voices in the dark, and then the room. */
export async function openEyes({ camera, cover }: Stage): Promise<void> {
  const loading = Promise.all([content.amReunited.load(), content.avGribb.load()]);
  begin('waking');
  // The friends are heard before they are seen.
  await antifreeze([loading, wait(0)]);
  await sayBelow(...text.sad10());
  if (SAVE.flag.b.okaythatsweird) {
    SAVE.flag.b.okaythatsweird = false;
    await say(...text.oof);
  }
  await wait(1000);
  content.avGribb.unload();
  camera.position.set(player);
  const standUp = stretchOut();
  const point = instance('main', 'spawn');
  if (point) point.object.position.y = SAVE_POINT;
  raiseLanterns();
  const song = epilogue();
  song.gain.value = 0;
  await Promise.all([cover.alpha.modulate(renderer, 5000, 0), song.gain.modulate(renderer, 5000, song.daemon.gain)]);
  renderer.detach('menu', cover);
  await wait(1500);
  standUp();
}

/** Bimm has been sent to look. If he was once left behind, he keeps a distance. */
async function meetBimm(): Promise<void> {
  const isWary = SAVE.data.b.f_state_bimm_betray;
  const pause = isWary ? 2000 : 1000;
  const distance = isWary ? 90 : 50;
  const away = player.y + 160;
  const bimm = character('bimm', isWary ? characters.bimmSad : characters.bimm, { x: 120, y: away }, 'up');
  void renderer
    .when(() => bimm.y - player.y < 100)
    .then(() => {
      player.face = 'down';
    });
  await lookAway(async camera => {
    const [min, max] = renderer.region;
    renderer.region = [min, { ...max, y: LOWEST }];
    const look = camera.look(1000, { y: player.y + distance - 10 });
    await Promise.all([look, bimm.walk(renderer, 4, { y: player.y + distance })]);
    await wait(pause);
    await sayBelow(...text.sad11());
    await wait(pause);
    await Promise.all([camera.look(1000, { y: player.y }), bimm.walk(renderer, isWary ? 2 : 4, { y: away })]);
  });
  renderer.detach('main', bimm);
}

/** Only a save ends the farewell. Until then, a player who leaves and comes back wakes up here again. */
function endWithSave(): void {
  const end = () => {
    events.off('save', end);
    SAVE.hold(() => {
      begin('end');
      if (haveAllFled()) SAVE.flag.b.true_reset = true;
    });
  };
  events.on('save', end);
}

export async function wakeUp(): Promise<void> {
  await wait(1000);
  if (!haveAllFled()) await meetBimm();
  SAVE.data.n.plot = at.fieldOpen;
  events.fire('story-end');
  if (haveAllFled()) await sayBelow(...text.sad11y);
  else if (!SAVE.data.b.oops) await sayBelow(...text.sad11x);
  endWithSave();
  for (const pack of [azAssets1, azAssets2, azAssets3, azAssets4, azAssets5, azAssets6, azAssets7]) pack.unload();
}
