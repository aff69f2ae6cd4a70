/*
 * Drives fights with random key presses inside the page, and watches after each press that the
 * game still moves on and that its words fit. A generator started from 1 picks both the opponents
 * and the keys, so a failure comes back at the same input. Whenever no fight is active and the
 * player may move, the next encounter begins. The whole loop runs in one call into the page, and
 * throws with the name of the group at fault.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, openRun } from '../driver';
import { enterHall } from '../fixtures/test-rooms';

afterAll(closeBrowser);

const INPUTS = 10_000;

test(`no fight gets stuck and no speech leaves the picture, whatever ${INPUTS} keys are pressed`, async () => {
  const game = await openRun({ n: { hp: 20 }, s: { inventory_0: 'steak', inventory_1: 'pie' } });
  await enterHall(game);
  await game.ask(async (parts, inputs) => {
    const { atlas, battler, events, groups, KintarText, KintarValueRandom, player, renderer, SAVE } = parts;
    const random = new KintarValueRandom(1);
    const pick = <Element>(list: readonly Element[]) => list[random.int(list.length)];
    // Whoever can be met on the way, again and again.
    const names = Object.keys(groups).filter(name => !Number.isNaN(groups[name].id));
    const keys = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'KeyZ', 'KeyZ', 'KeyZ', 'KeyX'];
    const press = (type: string, code: string) => dispatchEvent(new KeyboardEvent(type, { code }));

    let name = '';
    // The tick of the last sign of progress. Both events below push it forward, and the loop
    // measures standstill from it.
    let moved = renderer.ticks;
    for (const progress of ['resume', 'battle-exit'] as const)
      events.on(progress, () => {
        moved = renderer.ticks;
      });
    for (let input = 0; input < inputs; input++) {
      if (!battler.active && parts.game.movement) {
        name = pick(names);
        // Infinity less any finite damage is still Infinity, so a lost fight can't cut the run
        // short. It is set anew before each encounter.
        SAVE.data.n.hp = Infinity;
        if (renderer.layers.menu.list.length) throw new Error(`Something is left behind before ${name}`);
        // Not awaited, because the fight needs the key presses that this same loop still has to
        // make.
        void battler.encounter(player, groups[name]);
      }
      const code = pick(keys);
      press('keydown', code);
      // Holds the key for 2 to 10, in steps of two, so that short taps and long presses both
      // occur.
      await window.gameClock.run(2 + 2 * random.int(5));
      press('keyup', code);
      await window.gameClock.run(2);
      for (const { children, position } of renderer.layers.menu.list)
        for (const words of children[0]?.children ?? [])
          if (words instanceof KintarText && position.x + words.x + words.compute().x > 317)
            throw new Error(`${name} speaks out of the picture: "${words.content}"`);
      // That is 5400 ticks without a resumed or finished fight. With the last progress at tick
      // 1000, tick 6400 still passes and 6401 throws.
      if (renderer.ticks - moved > 60 * 90)
        throw new Error(`${name} stands still at ${atlas.target}, input ${input}: "${parts.game.text}"`);
    }
  }, INPUTS);
  expect([...new Set(game.errors)]).toEqual([]);
});
