/*
 * Checks the renderer first as a clock, cutting frame time into sub-ticks, waits and game ticks,
 * then as a painter, with camera, layers, fader and shake. Frames are run by hand through the
 * shared `frames`, so that time passes in known steps: `run(1, 4)` is one frame worth four
 * sub-ticks. Tests of the picture call `openScreen`, attach shapes and mostly read colours by
 * canvas pixel. `suspend` and `drawing` act on all renderers, so a test that switches one puts it
 * back.
 */
import { expect, test, vi } from 'vitest';
import { takeFrames } from './frames.fixture';
import { KintarObject } from './object';
import { KintarRectangle } from './rectangle';
import { KintarRenderer, type RendererOptions } from './renderer';

const frames = takeFrames();

/** A small screen of 40 x 40 logical pixels at scale 2, whose camera stands at its middle. */
function openScreen<Layer extends string>(options: RendererOptions<Layer>) {
  // Position 20 is the middle of 40, so a world point (x, y) lands on canvas pixel (2x, 2y),
  // unless a test passes other options, which win by being spread last.
  return new KintarRenderer({ width: 80, height: 80, scale: 2, position: 20, wrapper: document.body, ...options });
}

const dot = (x: number, y: number, fill: number) => new KintarRectangle({ position: { x, y }, size: 2, fill });

// With long frames, 3.5 units run 3 sub-ticks and leave 0.5, which with the next 0.6 makes 1.1 and
// so one more sub-tick, 4 in all.
test.each([
  ['a frame', 1, [1, 1, 1, 1], [1, 2, 3, 4]],
  ['half the speed', 0.5, [1, 1, 1, 1], [0, 1, 1, 2]],
  ['twice the speed', 2, [1, 1, 1], [2, 4, 6]],
  ['long frames', 1, [3.5, 0.6], [3, 4]],
  ['standstill', 0, [5, 5], [0, 0]],
])('time is counted in sub-ticks, with a game tick on every second one: %s', async (_, speed, units, expected) => {
  const renderer = new KintarRenderer({ speed });
  let ticks = 0;
  renderer.on('tick', () => {
    ticks++;
  });
  const counts = [];
  for (const unit of units) {
    await frames.run(1, unit);
    counts.push(renderer.ticks);
    expect(ticks).toBe(Math.floor(renderer.ticks / 2));
  }
  expect(counts).toEqual(expected);
});

test('whoever waits goes on after the frame, in the order in which the waits ended', async () => {
  const renderer = new KintarRenderer();
  const log: string[] = [];
  const note = (name: string) => () => log.push(`${name} ${renderer.ticks}`);
  void renderer.when(subtick => !subtick).then(note('before the game tick'));
  void renderer.pause(100).then(note('100 ms'));
  // 5 ms round to 0 sub-ticks, so this wait ends on the first one; its note still reads 4, because
  // promises go on only when the whole frame has run.
  void renderer.pause(5).then(note('5 ms'));
  void renderer.pause(Infinity).then(note('never'));
  void renderer.on('tick').then(note('tick'));
  void (async () => {
    for (;;) {
      await renderer.pause();
      note('loop')();
    }
  })();
  await frames.run(1, 4);
  await frames.run(1, 1);
  await frames.run(1, 1);
  // 100 ms are 6 sub-ticks. That wait was queued before the loop's latest one, so it comes first
  // at 6.
  expect(log).toEqual(['5 ms 4', 'loop 4', 'before the game tick 4', 'tick 4', 'loop 5', '100 ms 6', 'loop 6']);
});

test('a post ends with the sub-tick under way, or else with the next', async () => {
  const renderer = new KintarRenderer();
  const log: number[] = [];
  renderer.on('tick', () => {
    // The listener runs within sub-tick 2, and posts are completed after the game tick, so this
    // one still ends at 2.
    void renderer.post().then(() => log.push(renderer.ticks));
  });
  await frames.run(2);
  expect(log).toEqual([2]);
  void renderer.post().then(() => log.push(renderer.ticks));
  await frames.run(1);
  expect(log).toEqual([2, 3]);
});

test('suspended renderers catch nothing up, and a restart counts from 0', async () => {
  const renderer = new KintarRenderer();
  await frames.run(3);
  KintarRenderer.suspend = true;
  await frames.run(3);
  KintarRenderer.suspend = false;
  expect(renderer.ticks).toBe(3);
  await frames.run(3);
  expect(renderer.time).toBeCloseTo(100);
  renderer.stop();
  await frames.run(3);
  expect(renderer.ticks).toBe(6);
  renderer.start();
  await frames.run(1);
  expect(renderer.ticks).toBe(1);
});

test('a failing script neither stops the loop nor keeps anybody else from their turn', async () => {
  const report = vi.spyOn(window, 'reportError').mockReturnValue();
  const renderer = new KintarRenderer({ layers: { main: [] } });
  const fail = (what: string) => () => {
    throw new Error(what);
  };
  const healthy = new KintarObject({ velocity: 1 });
  const child = new KintarObject({ velocity: 1 });
  const broken = new KintarObject({ objects: [new KintarObject().on('tick', fail('child')), child] });
  // This `tick` does the usual work first, children included, and then throws, so that failures at
  // both levels are followed by objects that must still move.
  broken.tick = () => {
    KintarObject.prototype.tick.call(broken);
    fail('object')();
  };
  let heard = 0;
  renderer.on('tick', fail('listener'));
  renderer.on('tick', () => {
    heard++;
  });
  renderer.attach('main', broken, healthy);
  const wait = expect(renderer.when(fail('condition'))).rejects.toThrow('condition');
  const later = renderer.pause(50);
  await frames.run(4);
  await Promise.all([wait, later]);
  expect(renderer.whens).toEqual([]);
  expect([heard, healthy.x, child.x]).toEqual([2, 2, 2]);
  // The condition's error is not among these, since it rejects its own promise. Only the reports
  // of the first game tick are compared.
  expect(report.mock.calls.slice(0, 3).map(([error]) => error.message)).toEqual(['listener', 'child', 'object']);
  report.mockRestore();
  renderer.stop();
});

test('a renderer that only keeps the time takes nothing from the GPU, and a stopped one gives it back', async () => {
  const contexts = vi.spyOn(HTMLCanvasElement.prototype, 'getContext');
  // Without a wrapper the renderer does not ask for its own `canvas`, so no screen is made.
  const clock = new KintarRenderer();
  await frames.run(2);
  clock.stop();
  KintarRenderer.drawing = false;
  // This one does append a canvas, but the GPU is opened only by the first draw, and drawing is
  // off.
  const unseen = openScreen({ layers: { main: [] } });
  unseen.attach('main', dot(10, 10, 0xff0000));
  await frames.run(4);
  expect(unseen.ticks).toBe(4);
  unseen.stop();
  KintarRenderer.drawing = true;
  expect(contexts).not.toHaveBeenCalled();

  const game = openScreen({ layers: { main: [] } });
  game.attach('main', dot(10, 10, 0xff0000));
  // Sixteen contexts are all that a browser keeps.
  for (let screen = 0; screen < 17; screen++) {
    // If `stop` left these contexts open, the browser would drop the oldest, which is that of
    // `game`.
    const other = openScreen({ layers: { main: [] } });
    other.attach('main', dot(0, 0, 0x00ff00));
    await frames.picture(other);
    other.stop();
  }
  expect((await frames.picture(game))(21, 21)).toBe('#ff0000');
  game.stop();
  expect(document.querySelector('canvas')).toBeNull();
  game.start();
  expect((await frames.picture(game))(21, 21)).toBe('#ff0000');
  game.stop();
});

type Place = [x: number, y: number];

// Unrotated, a place is 40 - 2 x camera + 2 x 10. The camera at (25, 15) gives (10, 30); (0, 500)
// is first clamped to (20, 25) and gives (20, 10). At zoom 2 the factor is 4, so 40 - 80 + 40 = 0.
// The rotation turns the offset (20, 20) from the middle into (-20, 20), and `freecam` keeps
// position 0 from being clamped.
test.each<[string, Partial<RendererOptions<'world' | 'menu'>>, Place]>([
  ['the camera', { position: { x: 25, y: 15 } }, [10, 30]],
  ['the region that holds the camera', { position: { x: 0, y: 500 } }, [20, 10]],
  ['the zoom', { zoom: 2 }, [0, 0]],
  ['the rotation', { position: 0, rotation: 90, freecam: true }, [18, 60]],
])('%s moves the world and leaves fixed layers alone', async (_, options, place) => {
  const renderer = openScreen({ layers: { world: [], menu: ['fixed'] }, ...options });
  renderer.region = [
    { x: 20, y: 15 },
    { x: 30, y: 25 },
  ];
  renderer.attach('world', dot(10, 10, 0xff0000));
  renderer.attach('menu', dot(30, 30, 0x0000ff));
  const at = await frames.picture(renderer);
  expect([at(...place), at(60, 60)]).toEqual(['#ff0000', '#0000ff']);
  renderer.stop();
});

test('projection and resolution follow the camera within its region', () => {
  const renderer = new KintarRenderer({ auto: false, width: 640, height: 480, scale: 2, position: { x: 0, y: 500 } });
  renderer.region = [{ x: 160, y: 120 }, { y: 360 }];
  // The middle is (160, 120) and the camera is clamped to (160, 360), so x is 160 - 160 + 170 and
  // y is 120 - 360 + 360.
  expect(renderer.projection({ x: 170, y: 360 }).value()).toEqual({ x: 170, y: 120 });
  expect(renderer.resolve({ x: 170, y: 120 }).value()).toEqual({ x: 170, y: 360 });
  renderer.freecam = true;
  expect(renderer.projection({ x: 10, y: 500 }).value()).toEqual({ x: 170, y: 120 });
});

test('the fader darkens the whole picture', async () => {
  const renderer = openScreen({ layers: { menu: ['fixed'] }, alpha: 0.5 });
  // Even infinite priority ranks only within the layer, whereas the fader lies above the layers'
  // containers.
  renderer.attach('menu', new KintarRectangle({ size: 40, fill: 0xffffff, priority: Infinity }));
  expect((await frames.picture(renderer))(70, 70)).toBe('#808080');
  renderer.alpha.value = 0;
  expect((await frames.picture(renderer))(70, 70)).toBe('#000000');
  renderer.stop();
});

test('the picture shakes, but no further than the limit', async () => {
  const renderer = openScreen({ layers: { world: [], menu: ['fixed'] }, shake: 4, shake_limit: 1 });
  renderer.attach('world', new KintarObject());
  const random = vi.spyOn(Math, 'random');
  const places = [];
  // The offsets 4 x (2 x chance - 1) are -4, 0, 1 and about 4, cut to -1, 0, 1 and 1 and doubled
  // by the scale. Each takes two frames, as the shake is set on game ticks.
  for (const chance of [0, 0.5, 0.625, 0.999]) {
    random.mockReturnValue(chance);
    await frames.run(2);
    places.push([renderer.layers.world.container.x, renderer.layers.menu.container.y]);
  }
  expect(places).toEqual([
    [-2, -2],
    [0, 0],
    [2, 2],
    [2, 2],
  ]);
  random.mockRestore();
});

test('lower things are drawn over higher ones on a vertical layer, and priorities rank among them', async () => {
  const renderer = openScreen({ layers: { main: ['vertical'] } });
  const box = (y: number, fill: number, priority = 0) =>
    new KintarRectangle({ position: { x: 10, y }, size: { x: 4, y: 40 }, anchor: { y: 0 }, fill, priority });
  const red = box(20, 0xff0000);
  const green = box(10, 0x00ff00);
  renderer.attach('main', red, green);
  const top = async () => (await frames.picture(renderer))(22, 30);
  expect(await top()).toBe('#ff0000');
  green.position.y = 21;
  expect(await top()).toBe('#00ff00');
  // Priority 22 beats green's y of 21, though this box stands at y 5.
  renderer.attach('main', box(5, 0x0000ff, 22));
  expect(await top()).toBe('#0000ff');
  renderer.layers.main.modifiers = [];
  renderer.detach('main', renderer.layers.main.list[2]);
  expect(await top()).toBe('#00ff00');
  green.priority.value = -1;
  expect(await top()).toBe('#ff0000');
  renderer.stop();
});

test('an inactive layer stands still out of sight, and goes on where it was', async () => {
  const renderer = openScreen({ layers: { below: [], main: [] } });
  const ground = new KintarRectangle({ size: 40, fill: 0x00ff00 });
  const box = new KintarRectangle({ size: 40, fill: 0xff0000, velocity: 1 });
  renderer.attach('below', ground);
  renderer.attach('main', box);
  expect((await frames.picture(renderer))(70, 70)).toBe('#ff0000');
  renderer.layers.main.active = false;
  expect((await frames.picture(renderer))(70, 70)).toBe('#00ff00');
  // At velocity 1, x counts the game ticks that reached the box, so any that ran while the layer
  // was off would show here.
  expect(box.x).toBe(2);
  renderer.layers.main.active = true;
  expect((await frames.picture(renderer))(70, 70)).toBe('#ff0000');
  renderer.stop();
});
