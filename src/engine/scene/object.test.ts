/*
 * Checks how display objects move, keep their children, inherit style and come to the screen. Some
 * tests call `tick`, `render` or `draw` by hand and compare numbers; others put an object on a
 * renderer with `show` and read pixels. For those the frames pass only when the test asks, and
 * each of them stops its renderer at the end.
 */
import { AlphaFilter } from 'pixi.js';
import { GlowFilter } from 'pixi-filters';
import { expect, test } from 'vitest';
import { KintarCircle } from './circle';
import { takeFrames } from './frames.fixture';
import { KintarLine } from './line';
import { KintarObject } from './object';
import { KintarRectangle } from './rectangle';
import { KintarRenderer } from './renderer';
import type { SizedOptions } from './sized';

/**
 * Has to run before a renderer is made, so that the frames it requests and the clock it reads are
 * the test's own.
 */
const frames = takeFrames();

/**
 * Without an anchor the box stretches right and down from its position.
 */
const box = (options: SizedOptions) => new KintarRectangle({ size: 4, ...options });

/** What 40 x 40 pixels show of an object, now and whenever it is asked for. */
function show(object: KintarObject, options = {}) {
  // With the camera at 20, the middle of the picture, pixel coordinates equal those on the layer.
  // `options` come last and can override the rest.
  const renderer = new KintarRenderer({ width: 40, height: 40, position: 20, layers: { main: [] }, ...options });
  renderer.attach('main', object);
  return { renderer, look: () => frames.picture(renderer) };
}

test('things move, fall, slow down and turn, and the children have moved when their parent is told', () => {
  const log: string[] = [];
  const note = (object: KintarObject, name: string) => object.on('tick', () => log.push(`${name} ${object.x}`));
  const child = note(new KintarObject({ velocity: 5 }), 'child');
  const thrown = new KintarObject({
    velocity: { x: 1 },
    gravity: { y: 0.5 },
    acceleration: 0.9,
    spin: 10,
    objects: [child],
  });
  note(thrown, 'thrown').tick();
  // Gravity is added first, then acceleration multiplies, then the object moves: x is (0 + 1) *
  // 0.9, y is (0 + 0.5) * 0.9, and the spin of 10 becomes 9 before it turns the object.
  expect(thrown.position.value()).toEqual({ x: 0.9, y: 0.45 });
  expect([thrown.rotation.value, thrown.spin.value]).toEqual([9, 9]);
  expect(log).toEqual(['child 5', 'thrown 0.9']);
});

test('the child list may be edited in any way: parents follow, and only what was detached is torn down', () => {
  const parent = new KintarObject();
  const [a, b, c, d] = 'abcd'.split('').map(name => new KintarObject({ metadata: { part: name } }));
  const torn: unknown[] = [];
  for (const child of [a, b, c, d]) child.teardown = () => torn.push(child.metadata.part);
  // Gives the children in list order, then those of a to d whose `parent` agrees. "cab" and "abc"
  // together show that list and parents match.
  const family = () =>
    parent.children.map(child => child.metadata.part).join('') +
    [a, b, c, d]
      .filter(child => child.parent === parent)
      .map(child => child.metadata.part)
      .join('');

  parent.objects.push(a, b);
  parent.objects.unshift(c);
  expect(family()).toBe('cababc');
  parent.objects[1] = d;
  expect(family()).toBe('cdbbcd');
  parent.objects.splice(0, 1);
  expect(family()).toBe('dbbd');
  // Reversing [d, b] passes through [b, b]. When the second b is overwritten, the first is still
  // in the list, so b must keep its parent.
  parent.objects.reverse();
  expect(family()).toBe('bdbd');
  parent.objects.length = 1;
  expect(family()).toBe('bb');
  parent.tick();
  // Edits of `objects` have dropped a, c and d by now, but don't mark them for teardown as
  // `detach` does.
  expect(torn).toEqual([]);

  // Assigning a list clears the old one first, so b waits for teardown until it comes back with
  // the new list. Likewise c returns through `attach`; at the tick only a is still gone.
  parent.objects = [a, b, c];
  parent.detach(a, c).attach(c);
  expect(family()).toBe('bcbc');
  parent.tick();
  expect(torn).toEqual(['a']);

  // b still stands in the old list, but its `group` is already the new one. Leaving the old list
  // must not clear that.
  new KintarObject().attach(b);
  parent.detach(b);
  expect(b.parent).toBeInstanceOf(KintarObject);
});

test('children are drawn in their parent, over its picture, by priority', async () => {
  const { look, renderer } = show(
    box({
      position: { x: 10, y: 10 },
      size: 20,
      anchor: 0,
      rotation: 90,
      fill: 0x0000ff,
      objects: [
        box({ position: { x: 5 }, fill: 0xff0000, priority: 1 }),
        box({ position: { x: 5 }, fill: 0x00ff00 }),
        new KintarObject({ objects: [box({ position: { x: -9, y: -9 } })] }),
      ],
    }),
  );
  const at = await look();
  // Red and green share one place, and priority puts red on top although it comes first. The box
  // from (5, 0) to (9, 4) turns to (-4, 5) to (0, 9), which is x 6 to 10 and y 15 to 19 on the
  // screen.
  expect([at(2, 10), at(8, 17), at(17, 3)]).toEqual(['#0000ff', '#ff0000', '#0000ff']);
  renderer.stop();
});

test('offsets and parallax move the drawing alone', () => {
  const object = box({ position: { x: 10, y: 10 }, parallax: { x: 0.5 }, offsets: [{ x: 1 }] });
  object.offsets[2].y = 3;
  // Reading index 1 would create the point, so the gap is tested with `in`. Drawing skips it.
  expect(1 in object.offsets).toBe(false);
  object.render({ x: 100, y: 100 }, { x: 1, y: 1 }, KintarRenderer.style);
  // x is 10 + 1 + 0.5 * 100 = 61; y is 10 + 3, as parallax is set for x alone.
  expect(object.container.position).toMatchObject({ x: 61, y: 13 });
  expect(object.position.value()).toEqual({ x: 10, y: 10 });
});

test('what is unset comes from the nearest parent, then from the renderer, then from the default', async () => {
  const child = box({ size: 40 });
  const parent = new KintarObject({ objects: [new KintarObject({ objects: [child] })] });
  const { look, renderer } = show(new KintarObject({ objects: [parent, box({ size: 1, fill: 0x102030 })] }), {
    tint: 0xff00ff,
  });
  const colors = async () => {
    const at = await look();
    return [at(0, 0), at(20, 20)];
  };
  // The tint multiplies the channels: 0x102030 under 0xff00ff loses its green.
  expect(await colors()).toEqual(['#100030', '#000000']);
  // This is the child's grandparent; the object between them sets no fill and passes the question
  // on.
  parent.fill = 0xffffff;
  expect(await colors()).toEqual(['#100030', '#ff00ff']);
  parent.alpha.value = 0;
  expect(await colors()).toEqual(['#100030', '#000000']);
  expect([child.transparent(), child.visible]).toEqual([true, false]);
  renderer.stop();
});

test('filters keep to their area of the screen, and the costly ones to the graphics setting', async () => {
  const glow = new GlowFilter();
  const object = new KintarObject({
    position: 20,
    rotation: 90,
    scale: 2,
    area: { x: 0, y: 0, width: 10, height: 40 },
    objects: [box({ anchor: 0, size: 40, fill: 0xffffff })],
  });
  const { look, renderer } = show(object);
  expect((await look())(5, 5)).toBe('#ffffff');
  object.filters.push(glow, new AlphaFilter({ alpha: 0.5 }));
  KintarRenderer.fancy = false;
  const at = await look();
  // The area counts in screen pixels, untouched by the object's place, turn and scale: x 5 lies
  // within its width of 10, x 15 outside. White at half alpha over black gives 0x80.
  expect([at(5, 5), at(15, 5), glow.enabled]).toEqual(['#808080', '#000000', false]);
  KintarRenderer.fancy = true;
  object.filters.pop();
  await frames.run(2);
  expect(glow.enabled).toBe(true);
  object.filters = [];
  // With no filter left, the area no longer cuts anything off.
  expect((await look())(15, 5)).toBe('#ffffff');
  renderer.stop();
});

test('the box stays where it is when its anchor is cast elsewhere', () => {
  const object = box({ size: { x: 20, y: 10 } });
  object.cast({ x: 10 });
  // Anchors run from -1 at the left or upper edge to 1 at the opposite one. Moving 10 along a
  // width of 20 is half the way, from -1 to 0.
  expect([object.anchor.value(), object.position.value()]).toEqual([
    { x: 0, y: -1 },
    { x: 10, y: 0 },
  ]);
  // Without height no anchor can make up for a move, so y keeps its -1.
  object.size.y = 0;
  object.cast(5);
  expect(object.anchor.value()).toEqual({ x: -0.5, y: -1 });
});

// A color of 0 is black, not unset. Half the border lies outside the outline: a size of 10 with a
// border of 1 spans -0.5 to 10.5. `undefined` stands for no picture.
test.each<[string, KintarRectangle | KintarCircle | KintarLine, number[] | undefined]>([
  ['a rectangle', box({ size: { x: 10, y: 4 }, fill: 0 }), [0, 0, 10, 4]],
  ['a backward rectangle', box({ size: { x: -10, y: 4 }, fill: 0 }), [-10, 0, 10, 4]],
  ['a centred backward rectangle', box({ size: { x: -10, y: 4 }, anchor: 0, fill: 0 }), [-5, -2, 10, 4]],
  ['an outline', box({ size: 10, stroke: 0 }), [-0.5, -0.5, 11, 11]],
  ['an outline without width', box({ size: 10, stroke: 0, border: 0 }), undefined],
  ['nothing to fill', box({ size: { x: 10 }, fill: 0 }), undefined],
  ['a circle', new KintarCircle({ r: 5, stroke: 0, border: 2 }), [-6, -6, 12, 12]],
  ['a circle by its corner', new KintarCircle({ r: 5, anchor: -1, stroke: 0, border: 2 }), [-1, -1, 12, 12]],
  ['a line', new KintarLine({ end_x: 10 }), [-0.5, -0.5, 11, 1]],
  ['a line without width', new KintarLine({ end_x: 10, border: 0 }), undefined],
])('draws %s', (_, shape, bounds) => {
  shape.draw(KintarRenderer.style);
  const { x, y, width, height } = shape.graphics.bounds;
  expect(shape.visible ? [x, y, width, height] : undefined).toEqual(bounds);
});
