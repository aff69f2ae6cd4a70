import { content } from '#assets';
import { KintarInventory } from '#engine/assets';

/** What has to be loaded before the host may throw anything. */
export const kitAssets = new KintarInventory(
  content.asBomb,
  content.asBurst,
  content.asNoise,
  content.asPrebomb,
  content.asSwallow,
  content.ibbBomb,
  content.ibbBoxBullet,
  content.ibbBoxBulletUp,
  content.ibbExBombBlastCore,
  content.ibbExBombBlastRay,
  content.ibbExKiss,
  content.ibbExTiny2,
);
