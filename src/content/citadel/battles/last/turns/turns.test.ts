import { beforeEach, expect, test } from 'vitest';
import { standardPos } from '#content/common';
import { rehearse } from '#content/common/battles/fights.fixture';
import type { KintarHitbox } from '#engine/scene';
import { battler } from '#framework';
import { game, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { citadelOpponents } from '../../opponents';
import { azLoadInvAndHP } from '../checkpoint';
import { tavrin } from '.';

const { finish, frames } = rehearse('c_exit');

beforeEach(() => {
  battler.reset();
  battler.add(citadelOpponents.tavrin, { x: 160, y: 120 });
  battler.bullets.objects = [];
  renderer.clear('menu');
  renderer.attach('menu', battler.box, battler.SOUL);
  game.active = game.movement = battler.active = true;
  battler.box.size.set(120, 65);
  standardPos(true);
});

/** Where everything is that can hurt. */
const bullets = (): string[] =>
  renderer
    .calculate('menu', ({ metadata }: KintarHitbox) => metadata.bullet === true)
    .map(({ region: [{ x, y }] }) => `${x} ${y}`);

test('whoever dies is whole again, and meets the same attack once more', async () => {
  const attacks: string[][] = [];
  for (const start of [12, 12]) {
    SAVE.data.n.hp = 1;
    rng.attack.value = start;
    const attack = tavrin(0);
    await frames.run(100);
    attacks.push(bullets());
    expect(await finish(attack)).toBe(true);
    expect([SAVE.data.n.hp, game.active, battler.avert]).toEqual([0, true, false]);
    azLoadInvAndHP();
  }
  expect(attacks[0].length).toBeGreaterThan(3);
  expect(attacks[1]).toEqual(attacks[0]);
  expect(SAVE.flag.n.pacifist_marker_gameover).toBe(2);
});

test.for([-1, 0, 1, 2, 3, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18])(
  'attack %d ends, and takes all with it',
  async pattern => {
    SAVE.data.n.hp = 10_000;
    const things = renderer.layers.menu.list.length;
    expect(await finish(tavrin(pattern, 0, 1))).toBe(false);
    await frames.run(120);
    expect([bullets(), renderer.layers.menu.list.length - things]).toEqual([[], 0]);
  },
);
