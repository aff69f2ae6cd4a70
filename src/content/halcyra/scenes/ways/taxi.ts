// Pirran's boat, which needs no river.
import { Graphics } from 'pixi.js';
import { MotionBlurFilter } from 'pixi-filters';
import { sounds } from '#assets';
import { picture } from '#content/common';
import { fadeIn, held, talkWith, whiteout } from '#content/common/stage';
import { haveAllFled, haveAllGone, isKillingRoute } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { KintarValue, type PlainPoint } from '#engine/core';
import { FEET, KintarObject } from '#engine/scene';
import { choicer, fader, instance, player, quickshadow, type RoomKey, sineWaver, teleport } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra;

/** In the order of the answers. */
const docks = ['w_wonder', 's_taxi', 'f_taxi', 'a_lookout'] as const;
type Dock = (typeof docks)[number];

/**
 * Searches the room's own layers by key, so it also finds the boat at a dock the player hasn't
 * reached yet; undefined if the room has none.
 */
const boatIn = (room: RoomKey) =>
  rooms.of(room).layers.below?.find(({ metadata }) => metadata.tags?.includes('riverboi_x'));

const FAST = { fade: false, fast: true };
const PRIORITY = 10_000;

/** Pixels that the stars pass by on each tick. */
const SPEED = 12;

/** Lets the boat and all on it tremble, by so many pixels, until the end is called. */
function rattle(power: KintarValue, ...parts: (KintarObject | undefined)[]): () => void {
  const blur = new MotionBlurFilter({ kernelSize: 7, velocity: { x: 0, y: 0 } });
  // The boat has to be passed first, as only the first part is blurred; the others merely shake.
  // Missing parts are skipped.
  const [boat] = parts;
  if (boat) boat.filters = [blur];
  let side = 1;
  const tremble = () => {
    side = -side;
    // Power is read anew on each tick, so the caller can change it while this runs. At 2, the
    // parts jump between -2 and 2 and the blur is 8.
    for (const part of parts) if (part) part.offsets[0].y = side * power.value;
    blur.velocity = { x: 0, y: 4 * power.value };
  };
  renderer.on('tick', tremble);
  return () => {
    renderer.off('tick', tremble);
    for (const part of parts) if (part) part.offsets[0].y = 0;
    if (boat) boat.filters = [];
  };
}

/** Stars that pass by so fast that they are lines. */
class Streaks extends KintarObject {
  readonly #graphics = new Graphics();
  /**
   * Depth sets speed, length and brightness together. A star of depth 0.5 moves 14.4 pixels a
   * tick, as a line of 43.2 pixels with an alpha of 0.4.
   */
  readonly #stars = Array.from({ length: 90 }, () => {
    const depth = Math.random();
    return { x: 400 * Math.random(), y: Math.floor(240 * Math.random()), speed: SPEED * (0.4 + 1.6 * depth), depth };
  });

  constructor() {
    super({ blend: 'add', priority: 1 });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const graphics = this.#graphics.clear();
    for (const star of this.#stars) {
      star.x += star.speed;
      // x is the head of the line, so a star starts over only when its tail has passed the right
      // edge, and then slides in from the left.
      if (star.x - 3 * star.speed > 320) star.x = 0;
      const color = star.depth > 0.8 ? 0x9be8d8 : 0xcfc4ff;
      graphics.rect(star.x - 3 * star.speed, star.y, 3 * star.speed, 1).fill({ alpha: 0.15 + 0.5 * star.depth, color });
    }
  }
}

/** Shows the boat on its way, with the player where they have sat down. */
async function setSail(
  seat: PlainPoint,
  height: number,
): Promise<{ boat: KintarObject; hum: KintarInstance; end: () => void }> {
  await teleport('_taxi', player.face, 160 + seat.x, height + seat.y, FAST);
  const hull = picture('iooTaxi', { active: true, anchor: FEET });
  const boat = new KintarObject({ objects: [hull], position: { x: 160, y: height } });
  const front = picture('iooTaxiOverlay', { anchor: FEET, position: boat.position, priority: 1000 });
  const night = fader({ alpha: 1 }, 'base');
  const stars = new Streaks();
  const wake = new KintarObject({ priority: -7000 });
  const start = renderer.time;
  // The boat moves first, since the overlay and the player take their height from it. The overlay
  // also copies the hull's frame, or the two halves would drift apart.
  const sail = () => {
    boat.position.y = height + sineWaver(start, 1000, 0, 10);
    front.position.y = boat.position.y;
    front.index = hull.index;
    player.position.set(160 + seat.x, boat.position.y + seat.y);
    // The shadows drift to the right as the stars do, so the boat seems to head left. They all
    // hang on the wake and go when it is detached.
    for (const [part, position] of [
      [hull, boat],
      [player.sprite, player],
      [front, boat],
    ] as const)
      quickshadow(part, { divisor: 1.1, minimum: 0.05, parent: wake, position }).velocity.x = SPEED;
  };
  renderer.attach('base', stars);
  renderer.attach('below', wake, boat);
  renderer.attach('main', front);
  renderer.on('tick', sail);

  const hum = fadeIn(sounds.warp_speed, 500, 0);
  return {
    boat,
    hum,
    end() {
      hum.stop();
      // Left running, this would pull the player back to the flying boat's seat after the landing.
      renderer.off('tick', sail);
      renderer.detach('base', stars, night);
      renderer.detach('below', wake, boat);
      renderer.detach('main', front);
    },
  };
}

/** Makes room at the dock, before anybody sees it. */
function clearDock(): void {
  instance('main', 'w_goner')?.destroy();
  instance('main', 'warpmarker')?.destroy();
  const sproutlin = instance('main', 's_sproutlin');
  if (sproutlin && (isKillingRoute() || haveAllGone())) sproutlin.index = 3;
}

/**
 * Two whiteouts hide the two changes of room, from dock to sky and from sky to dock.
 */
async function sailTo(dock: Dock, boat: KintarObject): Promise<void> {
  // The seat is the player's distance from the boat, and is kept for the whole trip. With the boat
  // at (200, 150) and the player at (205, 140) it is (5, -10); beside a boat at (80, 300) they
  // arrive at (85, 290).
  const seat = player.position.subtract(boat.position).value();
  const height = renderer.projection(boat.position, game.camera.position).y;
  const power = new KintarValue(0);
  const calm = rattle(power, boat, boat.metadata.taxitop, player);
  // Not awaited, so the shaking grows during the pause: 2700 plus the 300 of the whiteout's fall
  // make its 3000.
  void power.modulate(renderer, 3000, 0, 2, 10);
  sounds.warp_in.instance(renderer);
  await renderer.pause(2700);
  const way = await whiteout({ fall: 300, priority: PRIORITY, rise: 300 }, () => {
    // The player comes along to the next room, so the shaking has to end before they leave.
    calm();
    return setSail(seat, height);
  });
  await renderer.pause(2500);
  await talkWith(way.boat, 'auto', ...(haveAllFled() ? text.riverboi2x : text.riverboi2()));
  await renderer.pause(2500);

  void way.hum.gain.modulate(renderer, 500, 0);
  const settle = await whiteout({ fall: 300, goesOn: true, priority: PRIORITY, rise: 500 }, async () => {
    // Has to come before the teleport, while the player's position is still set on each tick.
    way.end();
    const next = boatIn(dock);
    const { x = 0, y = 0 } = next?.position ?? {};
    // Listens before the teleport begins, and isn't awaited, because the event comes only while
    // the teleport below is under way.
    void events.on('teleport-update').then(clearDock);
    await teleport(dock, player.face, x + seat.x, y + seat.y, FAST);
    return rattle(power, next, next?.metadata.taxitop, player);
  });
  sounds.warp_out.instance(renderer);
  power.value = 10;
  // The start in reverse, from 10 down to 0. The parts are back in place by the time settle()
  // takes the shaking away, so nothing jumps.
  await power.modulate(renderer, 3000, 2, 0, 0);
  settle();
}

/** The ferryman asks where to go, for as long as there is a river. */
async function callTaxi(): Promise<void> {
  const boat = instance('below', 'riverboi_x')?.object;
  if (player.face !== 'left' || !boat) return;
  const isEarly = SAVE.data.n.plot < at.operaEnd;
  // Early on the lookout is the only place to go, so whoever is there already is turned down
  // before any question.
  if (SAVE.data.b.ubershortcut || (isEarly && game.room === 'a_lookout')) {
    await talkWith(boat, 'auto', ...text.riverboi4);
    return;
  }
  await talkWith(boat, 'auto', ...(isEarly ? text.riverboi3() : text.riverboi1()));
  // Before the opera the boat goes to one dock only, and the other answer is a no.
  const dock: Dock | undefined = (isEarly ? (['a_lookout'] as const) : docks)[choicer.result];
  // An answer past the end of the list gives undefined, and the dock where the player stands is no
  // trip either; both end the talk quietly. Later in the story, answer 2 means f_taxi.
  if (dock && dock !== game.room) await sailTo(dock, boat);
}

export const taxi = { riverboi: held(callTaxi) };
