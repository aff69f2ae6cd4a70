// A very small bird that carries the player over the gap: slowly at first, and then very fast.
import { content, music, sounds } from '#assets';
import { characters, hornkinTrue } from '#content/common';
import { fadeOut, held, hush, pictureOf, type Scenes, say, whiteout } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarValue, type PlainPoint } from '#engine/core';
import { type KintarCharacter, type KintarEntity, KintarObject } from '#engine/scene';
import { antifreeze, apart, choicer, player, quickshadow, tracker } from '#framework';
import { renderer } from '#game/core';
import { foundryStates } from '../states';
import { foundryText } from '../text';

const riseAssets = new KintarInventory(content.amRise, content.asBoom);
riseAssets.name = 'riseAssets';

/** In pixels a tick. */
const pace = { free: 1, carrying: 0.8, both: 0.6, cruise: 8, top: 10 };
/** How hard it beats its wings, by whom it carries. */
const effort = { one: 1.2, both: 1.8, gliding: 0.8 };

/** The edges and the middle of the gap. To make it seem longer, the flight is set back by `loop` pixels repeatedly. */
const gap = { left: 115, right: 1385, middle: 750, loop: 100 };
const perches = { left: 140, right: 1360, y: 140 };

/** Since the lift-off, in milliseconds. */
const flight = { top: 15_000, calm: 17_500, landing: 18_500 };

/**
 * Somebody who hangs from the bird. When it flies to y 100, the player is brought to 125, and
 * Tavrin to 140.
 */
interface Passenger {
  body: KintarEntity;
  /** So far below the bird they hang. */
  below: number;
}

const isCrystal = ({ metadata }: KintarObject) => metadata.tags?.includes('hovercrystal');

/**
 * One trip over the gap. The calls go pickUp, lift, cross, land, and the speed that lift returns
 * has to be handed to the other two. From the constructor until land, the crew's tick shakes
 * everybody.
 */
class Flight {
  /**
   * The clock starts with the object, so picking up and lifting use up some of the times in
   * `flight`.
   */
  readonly #start = renderer.time;
  readonly #goal: number;
  readonly #way: 1 | -1;
  readonly #effort = new KintarValue(0);
  readonly #trail = new KintarValue(0);
  readonly #crew = new KintarObject();
  readonly #carried: Passenger[] = [];

  constructor(readonly bird: KintarObject) {
    // Whoever starts left of x 750 flies right, to 1385, and all others fly left, to 115.
    this.#way = player.x < gap.middle ? 1 : -1;
    this.#goal = this.#way > 0 ? gap.right : gap.left;
    this.#crew.on('tick', () => this.#flap());
    renderer.attach('main', this.#crew);
  }

  /**
   * Worked out anew on each call, so that whoever is taken along or set down counts from the next
   * tick.
   */
  get #bodies(): KintarObject[] {
    return [this.bird, ...this.#carried.map(({ body }) => body)];
  }

  /**
   * Positive until the goal is passed, whichever way they fly: leftward from x 615 to 115 it is
   * (115 - 615) * -1, or 500.
   */
  get #left(): number {
    return (this.#goal - player.x) * this.#way;
  }

  /** Tavrin and the player are shaken by each beat of the wings, and at full speed leaves images behind. */
  #flap(): void {
    const shiver = () => (Math.random() - 0.5) * this.#effort.value;
    for (const body of this.#bodies) body.offsets[2].set(shiver(), shiver());
    const speed = Math.abs(player.velocity.x);
    // Nothing at carrying speed, about 0.16 at 8 pixels a tick, and 0.2 at 10. As long as the
    // trail is 0 there are no images, however fast they are.
    const opacity = ((speed - pace.carrying) / (pace.top - pace.carrying)) * 0.2 * this.#trail.value;
    if (opacity <= 0.01) return;
    for (const body of this.#bodies) {
      const sprite = pictureOf(body);
      const position = { x: body.x + sprite.x, y: body.y + sprite.y };
      const shadow = quickshadow(sprite, { minimum: 0.01, opacity, parent: 'main', position });
      shadow.priority.value = body.y - 1;
    }
  }

  /** Brings the bird to a place, and those who hang from it along. */
  async #fly(speed: number, to: PlainPoint): Promise<void> {
    await Promise.all([
      this.bird.position.step(renderer, speed, to),
      ...this.#carried.map(({ below, body }) => body.position.step(renderer, speed, { x: to.x, y: to.y + below })),
    ]);
  }

  #rise = (speed: number, by: number) => this.#fly(speed, { x: this.bird.x, y: this.bird.y - by });

  #speed(ms: number, ...speeds: number[]): Promise<unknown> {
    return Promise.all(
      this.#bodies.map(({ velocity }) =>
        velocity.modulate(renderer, ms, ...speeds.map(speed => ({ x: speed * this.#way, y: 0 }))),
      ),
    );
  }

  /**
   * The milliseconds left until a time of the flight, or 0 if it has passed. If 6000 are gone,
   * 15,000 gives 9000.
   */
  #until = (since: number) => Math.max(this.#start + since - renderer.time, 0);

  async pickUp(): Promise<void> {
    await this.bird.position.step(renderer, pace.free, { x: player.x, y: player.y - 20 });
  }

  /** Lifts the player, and then Tavrin, if he is along. `strain` follows when his weight is felt. */
  async lift(friend?: KintarEntity, strain = () => {}): Promise<number> {
    this.#effort.value = effort.one;
    // The bird goes from 20 to 25 pixels above the player before they hang from it, as if it
    // pulled first.
    await this.bird.position.step(renderer, pace.carrying, { x: player.x, y: player.y - 25 });
    this.#carried.push({ body: player, below: 25 });
    if (!friend) {
      await this.#rise(pace.carrying, 40);
      await renderer.pause(500);
      return pace.carrying;
    }
    await this.#fly(pace.carrying, { x: friend.x, y: friend.y - 40 });
    await renderer.pause(500);
    strain();
    this.#effort.value = effort.both;
    // Tavrin joins after the bird has reached him, or #fly would have dragged him along on the
    // way. The next flight ends 45 above where he stood, and with 40 between them he is lifted by
    // 5.
    this.#carried.push({ body: friend, below: 40 });
    await this.#fly(pace.both, { x: friend.x, y: friend.y - 45 });
    await this.#rise(pace.both, 40);
    return pace.both;
  }

  async cross(carrying: number): Promise<void> {
    void this.#effort.modulate(renderer, 1000, effort.gliding);
    await this.#speed(0, carrying);
    await this.#speed(2000, carrying, pace.cruise);
    this.#trail.value = 1;
    void flash();
    // Not awaited, because the gap has to be set back while they are still speeding up.
    void this.#speed(this.#until(flight.top), pace.top, pace.top);
    void renderer.pause(this.#until(flight.calm)).then(() => this.#trail.modulate(renderer, 3000, 0));
    // Until the landing time, fewer than 500 pixels left means another set-back, so they can't
    // reach the edge too early. After it there are none, and the wait ends with fewer than 200 to
    // go.
    await renderer.when(() => {
      if (renderer.time - this.#start >= flight.landing) return this.#left < 200;
      if (this.#left < 500) this.#turnBack();
      return false;
    });
    // The speed tells whether Tavrin is along, since only then does lift return pace.both.
    void this.#effort.modulate(renderer, 1000, carrying === pace.both ? effort.both : effort.one);
    void this.#speed(1000, carrying);
    await renderer.when(() => this.#left < 10);
    // They stop a little off the goal, and the flight below brings them onto it exactly.
    await this.#speed(0, 0);
    await this.#fly(carrying, { x: this.#goal, y: this.bird.y });
    await renderer.pause(500);
  }

  /** Sets back everything but the crystals, so that the gap goes on. */
  #turnBack(): void {
    // The bird, its passengers and the images behind them jump together, so nothing between them
    // shifts. With 499 pixels left, they have 599 again.
    for (const thing of renderer.layers.main.list) if (!isCrystal(thing)) thing.position.x -= gap.loop * this.#way;
  }

  async land(carrying: number, friend?: KintarCharacter): Promise<void> {
    const lowest = friend ?? player;
    // The ground is 40 below whoever hangs lowest, but between y 125 and 155. From y 100 they come
    // down to 140, and from y 60 to 125. The rise is negative here, and so goes down.
    const ground = Math.min(Math.max(lowest.y + 40, 125), 155);
    await this.#rise(carrying, lowest.y - ground);
    if (friend) {
      // Tavrin was added last, so pop takes him. From now on #bodies leaves him out, which is why
      // his offset is cleared here and not in the loop below.
      this.#carried.pop();
      friend.offsets[2].set(0);
      friend.preset = characters.tavrinTrue;
      this.#effort.value = effort.one;
      await renderer.pause(500);
      // The player is set down a bit further on, level with Tavrin: 25 above him for the bird, and
      // 25 below it for the player.
      await this.#fly(pace.carrying, { x: friend.x + apart.pixels * this.#way, y: friend.y - 25 });
    }
    this.#effort.value = 0;
    // The crew goes first, since another tick of it would write new offsets over the cleared ones.
    renderer.detach('main', this.#crew);
    for (const body of this.#bodies) body.offsets[2].set(0);
    await renderer.pause(500);
    const perch = { x: this.#way > 0 ? perches.right : perches.left, y: perches.y };
    await this.bird.position.step(renderer, pace.free, perch);
  }
}

/** The bird breaks the sound barrier, with a bang and a white flash. */
async function flash(): Promise<void> {
  const boom = sounds.boom.instance(renderer);
  boom.rate.value = 0.5;
  await whiteout({ fall: 3000, rise: 300 }, () => renderer.pause(700));
}

async function askBird(): Promise<void> {
  const { bird } = foundryStates.room('f_bird');
  if (!bird) return;
  const wings = pictureOf(bird);
  await say(...foundryText.a_foundry.bird1());
  // Anything but the first answer leaves the bird crying, and nobody flies.
  if (choicer.result !== 0) {
    wings.use(content.ionFBirdCry);
    return;
  }
  const loading = riseAssets.load();
  const friend = isRescue() ? hornkinTrue : undefined;
  if (friend) {
    friend.sprite.reset();
    friend.metadata.static = friend.metadata.override = true;
  }
  wings.use(content.ionFBird);
  const resume = hush();
  await renderer.pause(350);
  wings.use(content.ionFBirdFly);
  const flight = new Flight(bird);
  await flight.pickUp();
  await antifreeze([loading, renderer.pause(500)]);
  const song = music.rise.instance(renderer);
  const { gain, rate } = music.rise;
  // The song starts silent and rises to its usual gain, which is read from the asset and not from
  // this instance.
  song.gain.value = 0;
  void song.gain.modulate(renderer, 1500, gain);
  const carrying = await flight.lift(friend, () => {
    // About 9 percent faster than usual, from the moment Tavrin's weight is felt.
    void song.rate.modulate(renderer, 1500, rate / 0.92);
    hornkinTrue.preset = characters.tavrinTrueSad;
  });
  await flight.cross(carrying);
  // Unloading waits for the fade, and the landing waits for neither.
  void fadeOut(song, 3000).then(() => riseAssets.unload());
  await flight.land(carrying, friend);
  wings.use(content.ionFBird);
  if (friend) {
    friend.metadata.static = friend.metadata.override = false;
    tracker.supplant(player.x > gap.middle ? 'right' : 'left');
  }
  await renderer.pause(350);
  resume();
}

export const ferry = { birdcheck: held(askBird) } satisfies Scenes;
