import { AlphaFilter } from 'pixi.js';
import { content, inventories, music, tints } from '#assets';
import { atCues, fadeIn, fadeOut, sayBelow } from '#content/common/stage';
import { isAfterRewind } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { antifreeze, credits, fader, outlandsKills } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsText } from '../text';

/** How many milliseconds the empty home takes to fade in, and to fade out. */
const FADE = 3000;

/** The empty room as a single picture, so that its parts fade together. */
function emptyRoom(grim: boolean, light: KintarValue): KintarAnimation {
  const filter = new AlphaFilter();
  const room = new KintarAnimation({
    area: renderer.area,
    filters: [filter],
    objects: [
      new KintarAnimation({
        anchor: FEET,
        position: { x: 221, y: 137 },
        resources: content.iocTamselDown,
        tint: tints.dark02,
      }),
      new KintarSprite({ frames: [content.iooOMorvenaTavrinOver], position: { x: 206, y: 119 } }),
      new KintarSprite({ alpha: 0.5, frames: [content.ibcZimbleUnderlay] }),
    ],
    resources: content.iooOExitfail,
  });
  room.index = grim ? 1 : 0;
  return room.on('tick', () => {
    filter.alpha = light.value;
  });
}

/** The tune that plays while Zimble speaks. After his defeat, it is left out from the third such ending on. */
function homeTune(grim: boolean): KintarInstance | undefined {
  if (isAfterRewind() && SAVE.flag.n.postnoot_exitfail >= 2) return undefined;
  const tune = fadeIn(music.homeAlt, FADE);
  if (grim) tune.rate.value *= 0.8;
  return tune;
}

/**
 * The end for a child who doesn't go on: the empty home, Zimble's comment and the credits. Then the program restarts,
 * so this never returns.
 */
export async function exitscene(fromBridge = false, fromBed = false): Promise<never> {
  const assets = new KintarInventory(
    content.amHomeAlt,
    content.avZimble1,
    content.avZimble2,
    content.ibcZimbleUnderlay,
    content.idcZimbleNice,
    content.idcZimblePlain,
    content.idcZimbleSassy,
    content.idcZimbleSide,
    content.iooOExitfail,
    content.iooOMorvenaTavrinOver,
  );
  assets.name = 'exitfailAssets';
  const loading = assets.load();
  const night = fader({ anchor: 0, position: { x: 160, y: 120 }, size: 1000, stroke: -1 });
  await antifreeze([loading, night.alpha.modulate(renderer, FADE, 1).then(() => renderer.pause(1000))]);
  const splashing = inventories.splashAssets.load();

  const grim = isAfterRewind() || outlandsKills() > 10;
  const light = new KintarValue(0);
  const room = emptyRoom(grim, light);
  renderer.attach('menu', room);
  const tune = homeTune(grim);
  let gone = false;
  // Down to four fifths in three seconds.
  const slowDown = () => {
    if (tune) tune.rate.value *= 0.8 ** (1 / 90);
  };
  const cues = {
    x1: () => room.on('tick', slowDown),
    x2() {
      gone = true;
      renderer.detach('menu', room);
      tune?.stop();
    },
  };
  await light.modulate(renderer, FADE, 1);
  await atCues(isAfterRewind() && tune ? cues : {}, () =>
    sayBelow(...outlandsText.a_outlands.exitfail1(fromBridge, fromBed)),
  );
  if (isAfterRewind()) SAVE.flag.n.postnoot_exitfail++;
  if (!gone) {
    await Promise.all([light.modulate(renderer, FADE, 0), fadeOut(tune, FADE)]);
    renderer.detach('menu', room);
  }

  assets.unload();
  await antifreeze([splashing, renderer.pause(2000)]);
  await credits();
  return new Promise(() => {});
}
