// The two shops of the town: the hare's and Sullimoop's.
import { content, music } from '#assets';
import { keepShop, type Shops, say } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarObject } from '#engine/scene';
import { player, shopper, sineWaver } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { moopGone } from '../../story';
import { hareGone, hareWares, moopWares } from '../../story/wares';
import { brumewickText } from '../../text';

const standing = { anchor: FEET };

/**
 * Writes the wave into the first offset on each tick and leaves the position alone. That offset is
 * taken out once, here, so it must stay the one the ghost is drawn with.
 */
function float(ghost: KintarObject): void {
  const start = renderer.time;
  const [offset] = ghost.offsets;
  ghost.on('tick', () => {
    offset.y = sineWaver(start, 4000, 0, -2);
  });
}

/**
 * The eyes are a child without a place or scale of their own, so they go along when the keeper
 * floats.
 */
const ghost = new KintarAnimation({
  ...standing,
  objects: [new KintarAnimation({ ...standing, active: true, resources: content.isMoopEyes })],
  offsets: [0],
  position: { x: 160, y: 140 },
  resources: content.isMoopKeeper,
  scale: 1.5,
});
float(ghost);

export const brumewickShops = {
  hare: keepShop({
    background: 'isHareBackground',
    keeper: new KintarAnimation({ ...standing, position: { x: 160, y: 120 }, resources: content.isHareKeeper }),
    music: music.shop,
    words: brumewickText.n_shop_hare,
    wares: hareWares,
    isDeserted: hareGone,
    till: 758,
    stolen: 'steal_hare',
  }),
  moop: keepShop({
    background: 'isMoopBackground',
    keeper: ghost,
    music: music.moopShop,
    words: brumewickText.n_shop_moop,
    wares: () => moopWares,
    isDeserted: moopGone,
    till: 42,
    stolen: 'steal_moop',
  }),
} satisfies Shops<'brumewick'>;

/**
 * Asked anew at each visit, since a keeper may leave while the game runs.
 */
const isKept = {
  hare: () => !hareGone(),
  moop: () => !moopGone(),
};

/** Opens a shop. A player who leaves it looks that way then, and stands there. */
export async function enterShop(key: string, face: string, x: string, y: string): Promise<void> {
  // With `in` instead of `hasOwn`, a key like `toString` would pass as a shop.
  if (!Object.hasOwn(brumewickShops, key) || !game.movement) return;
  const shop = key as keyof typeof brumewickShops;
  // A deserted shop opens too, but with false as its last argument.
  if (!isRescue()) return shopper.open(brumewickShops[shop], face as Facing, Number(x), Number(y), isKept[shop]());
  await say(...brumewickText.a_brumewick.shopclosed);
  // In a rescue nothing opens. Once the words are over the player is put 3 pixels lower, say from
  // y 200 to 203.
  player.position.y += 3;
  player.face = 'down';
}
