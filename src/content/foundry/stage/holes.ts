import { content } from '#assets';
import { KintarUtils, type PlainPoint } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { temporary } from '#framework';
import { SAVE } from '#game/save';

/** Shows the hole that a spear has left in the floor. One that is saved is still there when the player comes again. */
export function stabbieHole({ x, y }: PlainPoint, save = false): void {
  const hole = new KintarSprite({
    anchor: { y: 1 },
    frames: [content.iooFSpearHole],
    position: { x, y },
    priority: y - 1,
  });
  temporary(hole, 'below');
  if (save) SAVE.data.s.state_foundry_f_chaseHole = KintarUtils.serialize([...savedHoles(), { x, y }]);
}

const savedHoles = () => KintarUtils.parse<PlainPoint[]>(SAVE.data.s.state_foundry_f_chaseHole, []);

/** Shows all that were saved. */
export function reopenHoles(): void {
  for (const hole of savedHoles()) stabbieHole(hole);
}
