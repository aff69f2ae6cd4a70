// Spears that come out of the floor.
import { sounds } from '#assets';
import { bimmo, hornkin, picture } from '#content/common';
import { held, runTo, say, still } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, player, shake, temporary } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { foundryPatterns } from '../battles';
import { foundryText } from '../text';
import { stabbieHole } from './holes';

interface FloorSpears {
  /** The slits that they come out of. */
  sprs: KintarSprite[];
  anims: KintarAnimation[];
}

/** Whether the player stands on the cell whose lower left corner that is. */
const stands = ({ x, y }: PlainPoint): boolean =>
  player.x - 22.5 < x && x < player.x + 2.5 && player.y - 2.5 < y && y < player.y + 17.5;

/** A player who is hit has to dodge a volley, and comes back to the same spot. */
export const dodgeVolley = (): Promise<void> =>
  still(async () => {
    void shake(2, 300);
    // One look at what has happened.
    await renderer.pause(350);
    await battler.battlefall(player, { x: 160, y: 180 });
    await battler.simple(async () => {
      battler.dodging = true;
      await foundryPatterns.nerethfast();
      if (SAVE.data.n.hp > 0) events.fire('exit');
    });
  });

/** Bimm or Tavrin, if they are along, has an opinion on it. */
const consoleThem = held(async () => {
  // The maze has to come back into view first.
  await renderer.pause(300);
  const isHere = (who: typeof bimmo | typeof hornkin) => renderer.layers.main.list.includes(who);
  const { epicreaction, goatreaction } = foundryText.a_foundry;
  if (isHere(bimmo)) await say(...epicreaction());
  if (isHere(hornkin)) await say(...goatreaction());
});

/**
 * Lets spears come out of cells of the floor, each given by its upper left corner. Silent ones only bar the way, until
 * the player leaves the room; others strike a player who stands there, who has to dodge a volley, and are gone soon
 * after. Gives nothing if the player has left before they rose.
 */
export async function stabbie(silent = false, ...cells: readonly PlainPoint[]): Promise<FloorSpears | undefined> {
  const { room } = game;
  const hasLeft = () => game.room !== room;
  const places = cells.map(({ x, y }) => ({ x, y: y + 20 }));
  const corner = { x: -1, y: 1 };
  const sprs = places.map(position => {
    const slit = picture('iooFFloorspearBase', { alpha: 0, anchor: corner, position, priority: position.y });
    void slit.alpha.modulate(renderer, 400, 1);
    return temporary(slit, 'below');
  });
  sounds.appear.instance(renderer);
  await renderer.pause(300);
  if (hasLeft()) return undefined;

  const anims = places.map(position => {
    const spear = picture('iooFFloorspear', { anchor: corner, position }) as KintarAnimation;
    void runTo(spear, 2);
    stabbieHole(position, !silent);
    return temporary(spear, 'main');
  });
  sounds.stab.instance(renderer);
  if (silent) return { anims, sprs };

  if (game.movement && places.some(stands)) void dodgeVolley().then(() => consoleThem());
  await renderer.pause(300);
  await Promise.all([...sprs, ...anims].map(part => part.alpha.modulate(renderer, 500, 0)));
  renderer.detach('below', ...sprs);
  renderer.detach('main', ...anims);
  return { anims, sprs };
}
