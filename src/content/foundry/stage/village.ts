import { instance } from '#framework';
import { yibbgone } from '../story';

const villagers = [1, 2, 3, 4, 5, 6, 7].map(number => `f_yibbie${number}`);

/** All of them go at once, and leave the hole through which they went. */
export function leaveVillage(): void {
  if (!yibbgone()) return;
  const hole = instance('main', 'f_genohole');
  if (hole) hole.object.position.y = 0;
  for (const tag of [...villagers, 'f_yolkin', 'f_mushroomdance']) instance('main', tag)?.destroy();
}
