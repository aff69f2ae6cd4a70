/*
 * Moves figures, a player and a character about and compares position, face, sprite and idle state
 * with exact values. Walks are started without being awaited, then `ticks` runs the frames and the
 * state is read in the middle of the way or at its end.
 */
import { expect, test } from 'vitest';
import { KintarCharacter } from './character';
import { type Face, KintarEntity } from './entity';
import { takeFrames } from './frames.fixture';
import { KintarHitbox } from './hitbox';
import { KintarPlayer } from './player';
import { KintarRenderer } from './renderer';

const frames = takeFrames();
const ticks = (count: number) => frames.run(count * 2);
const enterRoom = () => new KintarRenderer({ layers: { main: [] } });

test('a figure slides along a wall, and turns to where it wants when it is stuck', () => {
  const renderer = enterRoom();
  const figure = new KintarEntity({ size: 10 });
  renderer.attach('main', new KintarHitbox({ position: { x: 11, y: -50 }, size: 100 }), figure);
  // The figure is on the searched layer too, so without this filter it would collide with itself.
  const move = (x: number, y: number) => figure.move({ x, y }, renderer, ['main'], hitbox => hitbox !== figure);

  expect(move(3, 3)).toBe(true);
  // On x it backs off from 3 to 1 in steps of 1, while y is free; the way made, (1, 3), has a y
  // part, which decides the face.
  expect([figure.position.value(), figure.face, figure.sprite.active]).toEqual([{ x: 1, y: 3 }, 'down', true]);
  expect(move(3, 0)).toBe(false);
  expect([figure.position.value(), figure.face, figure.sprite.active]).toEqual([{ x: 1, y: 3 }, 'right', false]);
  figure.position.x = 0.3;
  // Tries 3.3, 2.3 and 1.3, then returns to exactly 0.3: the gap of 0.7 is less than a step and
  // stays unused.
  expect([move(3, 0), figure.x, figure.face]).toEqual([false, 0.3, 'right']);
});

test('a walk goes from point to point and ends exactly there', async () => {
  const renderer = enterRoom();
  const figure = new KintarEntity();
  void figure.walk(renderer, 3, { x: 10 }, { y: 5 });
  await ticks(3);
  // The duration is 15 / 3 = 5. The fourth tick covers the last pixel to x 10, and y takes two
  // more, 3 and 2.
  expect([figure.x, figure.face, figure.sprite.duration, figure.idle]).toEqual([9, 'right', 5, false]);
  await ticks(3);
  expect([figure.position.value(), figure.face, figure.idle]).toEqual([{ x: 10, y: 5 }, 'down', true]);
  expect(figure.sprite.active).toBe(false);
});

test('a figure that is sent elsewhere stays on its way until it is there', async () => {
  const renderer = enterRoom();
  const player = new KintarPlayer();
  let turned = false;
  void player.walk(renderer, 1, { x: 100 }).then(() => {
    turned = true;
  });
  await ticks(2);
  void player.walk(renderer, 1, { x: 0 });
  await ticks(1);
  // The replaced walk settles on this tick, but finds another task in place and leaves `idle`
  // alone.
  expect([turned, player.x, player.idle, player.puppet]).toEqual([true, 1, false, true]);
  await ticks(1);
  expect([player.x, player.idle, player.puppet]).toEqual([0, true, false]);

  void player.walk(renderer, 1, { x: 100 });
  await ticks(1);
  // Without a speed the walk returns without waiting for the clock, and the canceled one takes no
  // further step.
  await player.walk(renderer);
  await ticks(2);
  expect([player.x, player.idle, player.puppet]).toEqual([1, true, false]);
  await player.walk(renderer, 1);
  expect(player.idle).toBe(true);
});

test.each<[Face, number[]]>([
  ['left', [-20, -2.5, 0, 2.5]],
  ['down', [-2.5, 0, 2.5, 20]],
])('the player reaches to the %s', (face, [left, top, right, bottom]) => {
  // `extent.y` is the reach ahead and `extent.x` the width across it, whichever way the player
  // faces.
  const player = new KintarPlayer({ extent: { x: 5, y: 20 }, face });
  player.tick();
  expect(player.objects[0]).toBe(player.sprite);
  expect(player.objects[1]).toBe(player.interactor);
  expect(player.interactor.calculate().region).toEqual([
    { x: left, y: top },
    { x: right, y: bottom },
  ]);
});

test('somebody shows the sprites for what they do', async () => {
  const renderer = enterRoom();
  const { sprites: talk } = new KintarEntity();
  const { sprites: walk } = new KintarEntity();
  const tamsel = new KintarCharacter({ key: 'tamsel', preset: { talk, walk, idle: true } });
  renderer.attach('main', tamsel);
  await ticks(1);
  expect(tamsel.objects[0]).toBe(talk.down);
  void tamsel.walk(renderer, 3, { x: 9 });
  await ticks(1);
  expect(tamsel.objects[0]).toBe(walk.right);
  // Two of the three ticks of the way will have passed by the next check, so talking is seen to
  // win over walking.
  tamsel.talk = true;
  await ticks(1);
  expect(tamsel.objects[0]).toBe(talk.right);
});
