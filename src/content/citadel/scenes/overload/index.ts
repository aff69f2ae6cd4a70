// The end of the killing route. Tavrin wants no more places to hide in, unless enough people are left to see to it.
import { content, inventories, sounds } from '#assets';
import { hornkin } from '#content/common';
import { endLegend, say, wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import type { KintarRectangle } from '#engine/scene';
import { instance, player, quickresume, reachMilestone, teleport } from '#framework';
import { renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { approach, at, milestone } from '#game/story';
import { citadelText } from '../../text';
import { standAlone } from './alone';
import { Core, sheet } from './core';
import { adjourn, hearNobody, meetInCourt, openCourt, pullLever, ringCrew, waitForSomebody } from './court';
import { calmCore } from './rescue';
import { Scene } from './scene';
import { walkToShip } from './way';

const text = citadelText.a_citadel.genotext;

/**
 * Loaded as one while the two walk to the ship, and unloaded as one when the last fade is over.
 */
const assets = new KintarInventory(
  inventories.idcOrvald,
  inventories.iocOrvald,
  inventories.iocOsbrick,
  inventories.iocSullimoop,
  content.amScramble,
  content.asBell,
  content.asBoom,
  content.asCymbal,
  content.asDeeploop2,
  content.asLightningstrike,
  content.asSave,
  content.asShake,
  content.asSpiderLaugh,
  content.asWind,
  content.avOrvald,
  content.avSullimoop,
  content.ionFSpider,
  content.ionFTibbra,
  content.ionFTibbraBack,
  content.ionODummyGlad,
  content.ionODummySad,
  content.ionODummyShock,
  content.iocOsbrickReach,
  content.iooACORECritical,
);
assets.name = 'finalAssets';

/** Everybody who is left does what they can. Tells whether it was enough. */
async function hold(scene: Scene, cover: KintarRectangle): Promise<boolean> {
  // Each survivor is asked for only when the scene gets to them, and the first who is missing ends
  // it. With Tibbra and Osbrick but no dummy, the court opens and meets, waits for somebody, and
  // the answer is false. Only with all four does the rescue come.
  const { crew, dummy, osbrick, tibbra } = scene.alive;
  if (!tibbra) {
    await standAlone(scene);
    return false;
  }
  const court = await openCourt(scene);
  if (!osbrick) {
    await adjourn(court);
    return false;
  }
  await meetInCourt(court);
  if (!dummy) {
    await waitForSomebody(court);
    return false;
  }
  await ringCrew(court);
  if (!crew) {
    await hearNobody(court);
    return false;
  }
  await pullLever(court);
  await calmCore(court, cover);
  return true;
}

/** Lets the core explode, which can be seen from very far away. */
async function explode(core: Core, cover: KintarRectangle): Promise<void> {
  const isGentle = SAVE.flag.b.$option_epilepsy;
  const rise = isGentle ? 300 : 150;
  sounds.boom.instance(renderer);
  // The cover is white by now. Under it, core.end() can reset the core without the jump being
  // seen.
  await Promise.all([core.gain.modulate(renderer, rise, 0), cover.alpha.modulate(renderer, rise, 1)]);
  core.end();
  await wait(isGentle ? 850 : 1000);
  // The whole picture fades out, white cover included. The cover is then made black before the
  // picture returns, so the screen stays dark throughout.
  await renderer.alpha.modulate(renderer, 3000, 0);
  cover.fill = 0;
  renderer.alpha.value = 1;
}

async function seeCore(cover: KintarRectangle): Promise<void> {
  const ship = rooms.of('_cockpit').preload.load();
  await say(...text.afterfight13);
  await wait(1000);
  SAVE.flag.b._victory = true;
  reachMilestone(milestone.shipReached);
  player.alpha.value = 0;

  // Without a core in the room, the whole scene is left out and the way to the ship simply goes
  // on.
  const place = instance('below', 'CORE')?.object;
  if (place) {
    const core = new Core(place);
    const scene = new Scene(core);
    void core.gain.modulate(renderer, 1000, 1);
    // The colour changes only once the cover can't be seen; earlier, the fade itself would turn
    // white. Both the explosion and the rescue raise this same sheet.
    void cover.alpha.modulate(renderer, 1000, 0).then(() => {
      cover.fill = 0xffffff;
    });
    const isSaved = await hold(scene, cover);
    if (!isSaved) await explode(core, cover);
    await wait(1250);
    // Either ending leaves the cover black and opaque, and that hides the change of rooms
    // afterwards.
    await endLegend(isSaved ? text.coretext27b : text.coretext27a);
  }
  await Promise.all([ship, wait(1250)]);
}

/** Begins in the laboratory, as soon as both come in, and ends aboard. */
export async function endOutpost(): Promise<void> {
  const hall = rooms.of('a_core_main').preload.load();
  // Set before the walk, because enterLab turns back at this plot and so can't begin the ending a
  // second time.
  SAVE.data.n.plot = at.archiveEnd;
  const loading = assets.load();
  await walkToShip();
  const cover = sheet();
  await cover.alpha.modulate(renderer, 3000, 1);
  player.alpha.value = 0;
  renderer.detach('main', hornkin);
  SAVE.data.n.plot_approach = approach.ship;
  // The dark lasts at least a second, and longer if the room or the assets aren't ready.
  await Promise.all([hall, loading, wait(1000)]);
  await teleport('a_core_main', 'down', 260, 580, { cutscene: true, fade: false, fast: true });
  await seeCore(cover);
  await teleport('_cockpit', 'down', 0, 0, { cutscene: true, fade: false, fast: true });
  quickresume(true);
  await cover.alpha.modulate(renderer, 1000, 0);
  renderer.detach('menu', cover);
  // Last of all, when no scene needs these pictures and sounds any more.
  assets.unload();
}
