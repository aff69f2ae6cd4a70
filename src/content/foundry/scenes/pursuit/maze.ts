// In the dark maze spears come out of the floor.
import type { Scenes } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import type { KintarHitbox } from '#engine/scene';
import { instance, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { stabbie } from '../../stage/spears';

/** Springs the trap that the player stands on, which it does once. */
function springTrap(): void {
  const { n, s } = SAVE.data;
  if (!game.movement || n.plot >= at.bimmCarried) return;
  const traps = instance('below', 'mazetrap')!.object.objects as KintarHitbox[];
  const number = traps.findIndex(trap => renderer.detect(player, trap).length > 0);
  const sprung = KintarUtils.parse<number[]>(s.state_foundry_f_chaseTrap, []);
  if (number < 0 || sprung.includes(number)) return;
  s.state_foundry_f_chaseTrap = KintarUtils.serialize([...sprung, number]);
  const { x, y } = traps[number].position;
  const cells = [0, 20].flatMap(right => [0, 20].map(down => ({ x: x + right, y: y + down })));
  void stabbie(false, ...cells);
}

export const maze = { mazetrap: springTrap } satisfies Scenes;
