/*
 * Plays Tavrin's attacks frame by frame without a player and looks at what they leave behind. One
 * test lets the heart die twice from the same random start and expects the same bullets both
 * times. The other runs each listed attack to its end and then again with a deadly blow midway,
 * and expects the menu layer, the heart and the box to be as before.
 */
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
  game.active = battler.dodging = true;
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
  // The same start for rng.attack has to give the same places after 100 frames. With 1 HP the
  // heart dies, and azLoadInvAndHP has to restore it before the second round.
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
  // Without this, two empty lists would pass as equal.
  expect(attacks[0].length).toBeGreaterThan(3);
  expect(attacks[1]).toEqual(attacks[0]);
  expect(SAVE.flag.n.pacifist_marker_gameover).toBe(2);
});

/** Whether everything is as before the attack, as soon as its last echoes are gone. */
async function expectNothingLeft(things: number): Promise<void> {
  // Fades and moves on the renderer may outlast the attack, so they get 120 frames to finish.
  await frames.run(120);
  expect(bullets()).toEqual([]);
  expect(renderer.layers.menu.list.length).toBe(things);
  expect([battler.SOUL.metadata.collision, battler.box.metadata.alpha]).toEqual([true, undefined]);
}

test.for([-1, 0, 1, 2, 3, 12, 13, 14, 15, 16, 17, 18])(
  'attack %d takes all with it, ended or cut off',
  async pattern => {
    const things = renderer.layers.menu.list.length;
    SAVE.data.n.hp = 10_000;
    expect(await finish(tavrin(pattern, 0, 1))).toBe(false);
    await expectNothingLeft(things);

    // The first run may have cost HP, so it is filled up again; the blow of 100000 is then sure to
    // exceed it.
    SAVE.data.n.hp = 10_000;
    const attack = tavrin(pattern, 0, 1);
    await frames.run(180);
    battler.damage(100_000);
    expect(await finish(attack)).toBe(true);
    await expectNothingLeft(things);
  },
);
