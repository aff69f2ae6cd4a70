// Whatever the town throws away falls up, and has become a small planet. Quenby, the small dog, is stuck in the middle
// of it.
import { content, sounds } from '#assets';
import { type Camera, comedy, lookAway, say, sayBelow } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { saver, shake, world } from '#framework';
import { game, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { aussieregion } from '../../stage';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

/** The number of key presses that shake the planet apart. */
const SHAKES = 40;
/** Where it hangs, beyond the edge of the road. */
const PLACE = { x: 520, y: -70 };
/** How far its farthest parts are away. */
const DEPTH = 160;

/** A planet that is shaken apart: it turns faster, and loses something at every fourth press. */
class TrashPlanet extends KintarObject {
  presses = 0;
  readonly #dog = new KintarAnimation({ active: true, anchor: 0, resources: content.iooQuenby6, scale: 2 });
  #echo = 0;

  constructor() {
    super({ position: PLACE, priority: 9000 });
    this.attach(this.#dog);
    for (let index = 0; index < 20; index++) this.attach(this.#ball(index));
    this.on('tick', () => this.#turnDog());
  }

  /** Each ball has a path of its own, and lets go when it has been shaken often enough. */
  #ball(index: number): KintarSprite {
    const [yaw, pitch, radius] = [index * 36, 0.46 + (index % 4) * 0.05, { x: 130 + (index % 3) * 34, y: 190 }];
    const threshold = 2 * index;
    let time = index * 0.37;
    let sway = 0;
    let seen = 0;
    const ball = new KintarSprite({ anchor: 0, frames: [content.iooSTrashball], rotation: 77 * index });
    return ball.on('tick', () => {
      if (this.presses > seen) {
        seen = this.presses;
        sway = seen % 2 ? 60 : -60;
      }
      if (this.presses > threshold) {
        ball.alpha.value -= 1 / 30;
        sway += index % 2 ? 14 : -14;
        if (ball.alpha.value <= 0) this.detach(ball);
      }
      // The more it is shaken, the faster it turns.
      time += 1 / (60 - this.presses);
      const [a, b] = [2 * KintarMath.wave(time) - 1, 2 * KintarMath.wave(time + 0.25) - 1];
      const depth = DEPTH * b * (1 - pitch);
      const scale = DEPTH / (depth + 2 * DEPTH);
      const [x, y] = [radius.x * a, radius.y * b * pitch];
      const [cos, sin] = [KintarMath.cos(yaw), KintarMath.sin(yaw)];
      ball.position.set((x * cos - y * sin + sway) * scale, (x * sin + y * cos) * scale);
      ball.scale.set(2 * scale);
      ball.priority.value = -depth;
      ball.tint = KintarImageUtils.gradient(0xffffff, 0, (0.75 * (depth + DEPTH)) / (2 * DEPTH));
      sway /= 1.5;
    });
  }

  /** The dog in the middle turns the other way, leaves images of itself, and is nearly out. */
  #turnDog(): void {
    const dog = this.#dog;
    dog.alpha.value = Math.max(0, 1 - this.presses / SHAKES);
    dog.spin.value = -4 - this.presses / 2;
    if (dog.alpha.value <= 0 || ++this.#echo < 60 + 1.5 * this.presses) return;
    this.#echo = 0;
    const echo = new KintarAnimation({
      alpha: dog.alpha.value,
      anchor: 0,
      priority: 0.001,
      resources: content.iooQuenby6,
      rotation: dog.rotation.value,
      scale: 2,
      spin: dog.spin.value,
    });
    this.attach(
      echo.on('tick', () => {
        echo.scale.set(echo.scale.x / 0.975);
        echo.alpha.value *= 0.9;
        if (echo.alpha.value < 0.01) this.detach(echo);
      }),
    );
  }
}

const caption = (words: string, y: number) =>
  new KintarText({
    anchor: 0,
    content: words,
    fill: 0xffffff,
    fontFamily: content.fKorrisoft,
    fontSize: 16,
    position: { x: 160, y },
  });

/** Names what has just come off, while it falls. */
function nameFind(words: string): void {
  const name = caption(words, 60);
  renderer.attach('menu', name);
  void name.position.modulate(renderer, 1100, { x: 160, y: 20 });
  void name.alpha.modulate(renderer, 1100, 1, 1, 0).then(() => renderer.detach('menu', name));
}

/** Every press counts, as fast as the player can. */
async function shakeIt(planet: TrashPlanet): Promise<void> {
  const advice = new KintarRectangle({
    alpha: 0.8,
    fill: 0,
    objects: [caption(text.trashhunt2, 20)],
    position: { y: 196 },
    size: { x: 320, y: 44 },
  });
  renderer.attach('menu', advice);
  while (planet.presses < SHAKES) {
    await keys.interactKey.on('down');
    planet.presses++;
    const part = planet.presses / SHAKES;
    const noise = part % 0.25 ? sounds.noise : sounds.whoopee;
    noise.instance(renderer).rate.value = 0.8 + part;
    void shake(1 + 2 * part, 150);
    game.music?.rate.set(world.ambiance * (1 + part / 2));
    if (planet.presses % 4 === 0) nameFind(text.trash[planet.presses / 4 - 1]);
  }
  renderer.detach('menu', advice);
}

export async function shakeOutTrash(): Promise<void> {
  const { n } = SAVE.data;
  if (n.state_brumewick_trashprogress !== outcome.brumewick_trashprogress.hunting) return;
  await lookAway(freeDog);
  // Asked before the prize goes into the bag, since the words depend on what still fits in.
  const words = text.trashhunt3();
  if (!saver.add('corndog_sword')) SAVE.data.b.s_state_pendingsword = true;
  await say(...text.trashhuntCount);
  await comedy({ x: 590, y: 125 });
  await say(...words);
  n.state_brumewick_trashprogress = outcome.brumewick_trashprogress.free;
  aussieregion();
}

async function freeDog(camera: Camera): Promise<void> {
  void content.asBark.load();
  const planet = new TrashPlanet();
  renderer.attach('main', planet);
  const [min, max] = renderer.region;
  renderer.region = [{ ...min, y: -Infinity }, max];
  const start = camera.position.value();
  await camera.look(1500, { x: PLACE.x, y: PLACE.y + 20 });
  await sayBelow(...text.trashhunt1);
  await shakeIt(planet);

  await renderer.pause(1000);
  sounds.bark.instance(renderer);
  await renderer.pause(1000);
  content.asBark.unload();
  renderer.detach('main', planet);
  game.music?.rate.set(world.ambiance);
  await camera.look(1000, start);
}
