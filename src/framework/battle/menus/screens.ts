import { KintarRectangle } from '#engine/scene';
import { fullHud, simpleHud } from './hud';

/** Black to the edges, however the screen shakes. */
const backdrop = () =>
  new KintarRectangle({ anchor: 0, fill: 0, position: { x: 160, y: 120 }, size: { x: 340, y: 260 } });

/** What is always seen of a battle, without the menu and with it: the black behind it, and how the player is. */
export const battleScreens = {
  simple: { ground: backdrop(), hud: simpleHud() },
  full: { ground: backdrop(), hud: fullHud() },
};
