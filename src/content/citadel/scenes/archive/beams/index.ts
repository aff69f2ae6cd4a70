// The light as one sees it in a room, and the pylons that can be pushed there.
import { content, sounds } from '#assets';
import { beamOf, drawBeam, drawGleam, gleamOf, lamp, looks, Pylon } from '#content/common/beams';
import { announceWay, held, instanceDestroy, pictureOf, say } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarObject, KintarSprite } from '#engine/scene';
import { instances, player, temporary } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { cf1_state } from '../../../story';
import { citadelText } from '../../../text';
import { type Hall, isLed, nameOf, placeOf, rails, shine, verdictIn } from './halls';

/** A pylon that shows at once where the light goes when it has been pushed. */
class MemoryPylon extends Pylon {
  constructor(
    thing: KintarObject,
    readonly view: View,
  ) {
    super(thing, [rails[nameOf(thing)]]);
    thing.position.set(placeOf(thing));
  }

  /**
   * Between the wall and some of them nobody fits. A player who stands in the corner before or behind it pries it
   * loose.
   */
  protected override turn(way: Facing): Facing {
    const [left, top, right, bottom] = this.rails[0];
    const isWedged = top === bottom && left === 40 && right > left && this.position.x === left;
    return isWedged && (way === 'up' || way === 'down') && player.x < left - 5 ? 'right' : way;
  }

  protected override leave({ x, y }: PlainPoint): void {
    Object.assign(cf1_state[nameOf(this.thing)], { x, y });
    this.view.clear();
  }

  protected override arrive(): void {
    this.view.renew();
  }
}

/** A door through which light comes in or goes out, above its floor. */
const glow = (x: number, tint: number) =>
  new KintarSprite({
    anchor: FEET,
    frames: [content.iooCFadestrip],
    position: { x, y: 80 },
    priority: 1_983_591_359,
    tint,
  });

/** What is seen of the light in one room. */
class View {
  readonly pylons = [...instances('main', 'pylon')].map(({ object }) => new MemoryPylon(object, this));
  verdict: ReturnType<typeof verdictIn>;
  #shown: KintarObject[] = [];

  constructor(readonly hall: Hall) {}

  clear(): void {
    renderer.detach('main', ...this.#shown);
    this.#shown = [];
    for (const pylon of this.pylons) pylon.lamp.index = lamp.dark;
  }

  /** Shows where the light goes now. */
  draw(): void {
    this.clear();
    const legs = shine();
    this.verdict = verdictIn(this.hall, legs);
    if (!this.verdict) return;
    const { color, frame } = looks[this.verdict];
    for (const { hall, pylons, rays } of legs) {
      if (hall !== this.hall) continue;
      for (const [index, ray] of rays.entries()) {
        const beam = drawBeam(beamOf(ray), index === 0);
        beam.fill = color;
        // A ray that leaves the room at the bottom is seen in the passage, too.
        if (ray.end === 'mark' && ray.way === 'down') beam.size.y += 40;
        this.#shown.push(beam);
        if (ray.pylon === undefined) continue;
        const pylon = pylons[ray.pylon];
        pictureOf(pylon).index = frame;
        if (!ray.front) continue;
        const glass = drawGleam(gleamOf(pylon.position, ray.front), 'iooCArchivePuzzlepylonOverlay');
        glass.tint = color;
        this.#shown.push(glass);
      }
      if (hall === 'c_archive_foundryA3') {
        const ends = [rays[0], rays.at(-1)!].filter(({ end }, index) => index === 0 || end === 'mark');
        this.#shown.push(...ends.map(({ from }) => glow(from.x, color)));
      }
    }
    for (const part of this.#shown) temporary(part, 'main');
  }

  /** Draws it anew after a push, and lets the player hear what has become of it. */
  renew(): void {
    const before = this.verdict;
    this.draw();
    // The light hasn't come into this room yet.
    if (!this.verdict) return;
    const isLit = this.verdict !== 'wrong';
    const sound = (isLit ? sounds.indicator : sounds.noise).instance(renderer);
    if (this.verdict === before) sound.gain.value /= 2;
    if (this.verdict === 'solved') void this.#open();
  }

  async #open(): Promise<void> {
    await renderer.pause(500);
    announceWay();
    openPassage();
  }
}

const openPassage = () => instanceDestroy(['cover'], 'below');

/** Sets up a room of pylons, and the light as it has been led. Once that is through, they stay where they are. */
export function enterPylons(hall: Hall): void {
  const view = new View(hall);
  view.draw();
  if (isLed()) openPassage();
  const watch = new KintarObject();
  watch.on('tick', () => {
    if (game.movement && view.verdict !== 'solved') for (const pylon of view.pylons) pylon.yield([]);
  });
  temporary(watch, 'main');
}

/** Integrity stands in each of the rooms, and says what the color of the light means there. */
export const askAboutLight = held(() =>
  say(...citadelText.a_citadel.overworld.cf1_light[verdictIn(game.room as Hall, shine()) ?? 'dark']),
);
