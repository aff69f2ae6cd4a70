// The Yibbies of the village: they hop, they turn to the one they agree with, and some days they are statues.
import { ColorMatrixFilter } from 'pixi.js';
import { content, sounds } from '#assets';
import { pictureOf } from '#content/common/stage';
import type { KintarObject } from '#engine/scene';
import { instance, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { yibbgone } from '../story';

const names = ([1, 2, 3, 4, 5, 6, 7] as const).map(number => `f_yibbie${number}` as const);
const villagers = (): KintarObject[] => names.flatMap(tag => instance('main', tag)?.object ?? []);

/** Where all of them have gone at once, they have left the hole through which they went. */
export function showHole(): void {
  const hole = yibbgone() ? instance('main', 'f_genohole') : undefined;
  if (hole) hole.object.position.y = 0;
}

/** Turns a Yibbie to the player while it talks. Gives a function that turns it back. */
export function turnYibbie(yibbie: KintarObject): () => void {
  const picture = pictureOf(yibbie);
  const { resources } = picture;
  const aside = player.x - yibbie.x - picture.compute().x / 2;
  const isLeft = Math.abs(aside) <= 3 ? resources === content.iocYibbieLeft : aside < 0;
  picture.use(isLeft ? content.iocYibbieLeftTalk : content.iocYibbieRightTalk);
  return () => resources && picture.use(resources);
}

/** So high, and so long, in ticks. */
const HEIGHT = 5;
const AIR = 8;

export async function hop(yibbie: KintarObject, times = 1): Promise<void> {
  const offset = yibbie.offsets[0];
  for (let hops = 0; hops < times; hops++) {
    let ticks = 0;
    await renderer.when(subtick => {
      if (subtick) return false;
      offset.y = -HEIGHT * Math.sin((Math.PI * ++ticks) / AIR);
      return ticks >= AIR;
    });
    offset.y = 0;
  }
}

/** How many ticks pass, on the average, until a Yibbie can't keep still any longer. */
const PATIENCE = 40;

function hopAbout(): void {
  if (Math.random() > 1 / PATIENCE) return;
  const all = villagers();
  const yibbie = all[Math.floor(Math.random() * all.length)];
  if (yibbie && !yibbie.offsets[0].y) void hop(yibbie);
}

/** Pixels from the player within which a Yibbie turns into a statue. */
const NEAR = 75;

const stone = new ColorMatrixFilter();
stone.desaturate();

/** While Nereth hunts the player, each Yibbie near them hops once and pretends to be a statue. */
function playStatues(): void {
  for (const yibbie of villagers()) {
    if (yibbie.filters.length > 0 || yibbie.position.extentOf(player.position) > NEAR) continue;
    yibbie.filters = [stone];
    void hop(yibbie).then(() => sounds.impact.instance(renderer).gain.set(0.3));
  }
}

/** What keeps the village going. */
export function keepVillage(): void {
  showHole();
  if (SAVE.data.n.plot === at.captainHunts) {
    playStatues();
    return;
  }
  for (const yibbie of villagers()) if (yibbie.filters.length > 0) yibbie.filters = [];
  hopAbout();
}
