// In the dark maze spears come out of the floor, and Bimm or Tavrin has an opinion on it.
import { bimmo, hornkin } from '#content/common';
import { held, type Scenes, say } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import type { KintarHitbox } from '#engine/scene';
import { instance, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { stabbie } from '../../stage/spears';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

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
  stabbie(false, cells, held(consoleThem));
}

/** Bimm or Tavrin, if they are along, has an opinion on it. */
async function consoleThem(): Promise<void> {
  // The maze has to come back into view first.
  await renderer.pause(300);
  const isHere = (who: typeof bimmo | typeof hornkin) => renderer.layers.main.list.includes(who);
  if (isHere(bimmo)) await say(...text.epicreaction());
  if (isHere(hornkin)) await say(...text.goatreaction());
}

export const maze: Scenes = { mazetrap: springTrap };
