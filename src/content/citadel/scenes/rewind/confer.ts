// In the dark, the hearts of the guests come round the player's.
import { content } from '#assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { keyState } from '#framework';
import { renderer, typer } from '#game/core';
import { hyper } from '../../battles';
import { hear } from './hear';

/** The colors by their voices, the first being the player's own. */
const colors = ['red', 'cyan', 'orange', 'blue', 'purple', 'green', 'yellow'] as const;

const CENTRE = { x: 160, y: 140 };
const ORBIT = { x: 74, y: 44 };

/** How far the player's heart goes in a tick, how far it can go, and how near a guest it is heard. */
const SPEED = 3;
const ROOM = { x: 90, y: 60 };
const NEAR = 20;

/** Everybody is there until `end` is called. Whoever speaks shines. */
class Circle {
  readonly #player = new KintarPoint(CENTRE);
  readonly #hearts: readonly KintarAnimation[];
  readonly #dark: KintarObject;
  #speaker = 0;

  constructor(readonly voices: readonly number[]) {
    this.#hearts = [0, ...voices].map((voice, index) => this.#heart(voice, index));
    this.#dark = new KintarObject({
      objects: [new KintarRectangle({ fill: 0, size: { x: 320, y: 240 } }), ...this.#hearts],
    });
    renderer.attach('menu', this.#dark);
    typer.on('header', this.#listen);
  }

  readonly #listen = (cue: string): void => {
    if (cue.startsWith('p/')) this.#speaker = 0;
    if (cue.startsWith('v/')) this.#speaker = Number(cue.slice(2));
  };

  #heart(voice: number, index: number): KintarAnimation {
    const heart = new KintarAnimation({
      active: true,
      alpha: 0,
      anchor: 0,
      position: CENTRE,
      resources: content.ibcZimbleHeart1,
      tint: hyper.tints[colors[voice]],
    });
    heart.on('tick', () => {
      const isHeard = voice === this.#speaker;
      heart.alpha.value += ((isHeard ? 1 : 0.45) - heart.alpha.value) / 6;
      const size = (isHeard ? 1.15 + 0.1 * KintarMath.wave(renderer.time / 700) : 0.8) - heart.scale.x;
      heart.scale.set(heart.scale.x + size / 6);
      if (index === 0) {
        heart.position.set(this.#player);
        return;
      }
      const angle = (index / this.voices.length) * 360 + renderer.time / 60 - 90;
      heart.position.set(
        CENTRE.x + ORBIT.x * Math.cos((angle * Math.PI) / 180),
        CENTRE.y + ORBIT.y * Math.sin((angle * Math.PI) / 180),
      );
    });
    return heart;
  }

  readonly #move = (): void => {
    const { down, left, right, up } = keyState;
    const { x, y } = this.#player;
    const step = (less: boolean, more: boolean) => (less ? -SPEED : more ? SPEED : 0);
    const within = (place: number, middle: number, room: number) =>
      Math.min(Math.max(place, middle - room), middle + room);
    this.#player.set(within(x + step(left, right), CENTRE.x, ROOM.x), within(y + step(up, down), CENTRE.y, ROOM.y));
  };

  /** Lets the player go to each of some guests, in any order, and hear what they have to say. */
  async ask(answers: Readonly<Record<number, readonly string[]>>): Promise<void> {
    const left = new Set(Object.keys(answers).map(Number));
    while (left.size) {
      let asked = 0;
      const isNear = () => {
        asked =
          [...left].find(
            voice => this.#hearts[this.voices.indexOf(voice) + 1].position.extentOf(this.#player) < NEAR,
          ) ?? 0;
        return asked !== 0;
      };
      this.#speaker = 0;
      renderer.on('tick', this.#move);
      await renderer.when(isNear);
      renderer.off('tick', this.#move);
      left.delete(asked);
      await hear(...answers[asked]);
    }
    this.#player.modulate(renderer, 600, CENTRE);
  }

  end(): void {
    typer.off('header', this.#listen);
    renderer.detach('menu', this.#dark);
  }
}

/** Lets some of the guests speak, by their voices. */
export async function confer(voices: readonly number[], ...lines: string[]): Promise<void> {
  const circle = new Circle(voices);
  await renderer.pause(400);
  await hear(...lines);
  circle.end();
}

/** All six are there. The player goes and asks them, and the last of them sums up. */
export async function askAround(
  voices: readonly number[],
  first: readonly string[],
  answers: Readonly<Record<number, readonly string[]>>,
  last: readonly string[],
): Promise<void> {
  const circle = new Circle(voices);
  await renderer.pause(400);
  await hear(...first);
  await circle.ask(answers);
  await hear(...last);
  circle.end();
}
