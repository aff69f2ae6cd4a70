// The fight with Tadrook, the frog that Morvena has hired. She can't watch it for long.
import { content } from '#assets';
import { endMusic, isPerishing, standardMusic } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, world } from '#framework';
import { events, renderer } from '#game/core';
import { type BattleChoice, type BattleEntry, ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { outlandsText } from '../text';
import { tadrook } from './opponents/tadrook';

/** How the lesson went. */
const outcomes = outcome.wastelands_tadrook;

const note = (way: keyof typeof outcomes) => {
  SAVE.data.n.state_wastelands_tadrook = outcomes[way];
};

/** How the lesson has gone, by the player's act. */
const acts = { compliment: 'praised', flirt: 'charmed', threaten: 'hurt' } as const;

/** Notes what the choice has come to. Tells whether that has ended the battle already. */
function conclude(choice: BattleChoice, entry: BattleEntry): boolean {
  switch (choice.type) {
    case 'act':
      if (choice.act in acts) note(acts[choice.act as keyof typeof acts]);
      return false;
    case 'flee':
      note('fled');
      events.fire('escape');
      return true;
    case 'fight':
      if (!entry.alive) {
        note('killed');
        return true;
      }
      if (isPerishing(entry)) {
        world.bully();
        note('hurt');
      }
      return false;
    default:
      return false;
  }
}

/** Morvena comes from the right and gives the frog a look that it can't stand. */
async function rescue(frog: BattleEntry): Promise<void> {
  const morvena = new KintarAnimation({
    anchor: FEET,
    position: { x: 360, y: 120 },
    resources: content.ibcMorvenaScram,
  });
  renderer.attach('menu', morvena);
  battler.garbage.push(['menu', morvena]);
  await morvena.position.modulate(renderer, 950, { x: 260 });
  await renderer.pause(350);
  morvena.index = 1;
  const startled = new KintarAnimation({ anchor: FEET, position: { y: -2 }, resources: content.ibcTadrookBody });
  frog.container.objects = [startled];
  await renderer.pause(850);
  startled.index = 1;
  void renderer.pause(1250).then(() => {
    morvena.index = 0;
  });
  await frog.container.position.modulate(renderer, 2500, { x: -70 });
  events.fire('exit');
}

export const lesson = new ZorvaneGroup({
  assets: new KintarInventory(content.amBattle1, content.amBattle2, content.ibcMorvenaScram, content.ibcTadrookBody),
  grid: content.ibuGrid1,
  async handler(choice, _, entry) {
    endMusic();
    if (!conclude(choice, entry)) await rescue(entry);
  },
  id: 0,
  init() {
    standardMusic();
    return true;
  },
  // It is only here for the money, and gives up early.
  opponents: [[new ZorvaneOpponent({ ...tadrook, hp: 10 }), { x: 135, y: 120 }]],
  status: () => outlandsText.b_opponent_tadrook.status1,
});
