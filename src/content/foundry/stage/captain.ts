import { sounds, tints } from '#assets';
import { alphaCheck, characters } from '#content/common';
import { type Leg, walkRoute } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarValue, type PlainPoint } from '#engine/core';
import type { KintarCharacter } from '#engine/scene';
import { character, sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';

const tremble = (reach: number) => (2 * Math.random() - 1) * reach;

/** Calls back at each step of the figure that can be heard. Gives a function that ends this. */
export function onTread(figure: KintarCharacter, tread: () => void): () => void {
  const listen = () => {
    const { index, step } = figure.sprite;
    if (index % 2 === 1 && step === 0) tread();
  };
  figure.on('tick', listen);
  return () => figure.off('tick', listen);
}

/** Nereth, the captain, in her armor, who is heard before she is seen. */
export class Captain {
  readonly figure: KintarCharacter;
  /** How many pixels the engines on Nereth's back shake her. */
  readonly tremor = new KintarValue();
  /** How much of Nereth the dark gives away, from 0 to 1. */
  readonly gleam = new KintarValue();
  /** How loud Nereth's steps are, from where she is. */
  loudness = (_position: PlainPoint): number => 1;

  readonly #start = renderer.time;
  #engine?: KintarInstance;

  constructor(position: PlainPoint, face: Facing) {
    // A key of her own: under `nereth`, this figure would move its mouth to Nereth's lines.
    this.figure = character('nerethArmor', characters.nerethArmor, position, face);
    this.figure.on('tick', () => this.#keepUp());
    // In rooms that are only lit in parts, her shade depends on where she stands.
    this.figure.on('tick', alphaCheck);
    this.#keepUp();
  }

  get flies(): boolean {
    return this.figure.preset === characters.nerethArmorJetpack;
  }

  #keepUp(): void {
    const { figure, tremor } = this;
    const bob = this.flies ? sineWaver(this.#start, 1200, 0, 2) : 0;
    figure.offsets[0].set(tremble(tremor.value), tremble(tremor.value) + bob);
    figure.tint = KintarImageUtils.gradient(tints.dark02, tints.dark03, this.gleam.value);
  }

  /** Lets Nereth walk, so heavily that each step is heard; `pace` is how many ticks a picture lasts. */
  async march(speed: number, pace: number, ...legs: Leg[]): Promise<void> {
    const { figure } = this;
    for (const sprite of Object.values(figure.preset.walk)) sprite.duration = pace;
    await this.#tread(() => walkRoute(figure, speed, ...legs));
  }

  /** Lets Nereth step back or forth in that time, without turning round. */
  sidle(duration: number, pace: number, place: Partial<PlainPoint>): Promise<void> {
    const { figure } = this;
    return this.#tread(async () => {
      const sprite = figure.sprite.enable(pace);
      await figure.position.modulate(renderer, duration, place);
      sprite.reset();
    });
  }

  /** Lets each of Nereth's steps be heard on that way. */
  async #tread(way: () => Promise<void>): Promise<void> {
    const { figure } = this;
    // Standing, Nereth has other pictures.
    figure.idle = false;
    const end = onTread(figure, () => {
      const stomp = sounds.stomp.instance(renderer);
      stomp.gain.value *= this.loudness(figure.position);
    });
    await way();
    end();
    figure.idle = true;
  }

  /** Lights the engines on Nereth's back. */
  hover(): void {
    this.figure.preset = characters.nerethArmorJetpack;
    this.#engine = sounds.jetpack.instance(renderer);
    this.#engine.gain.value *= 0.4;
  }

  /** Lights the engines on the ground, which shakes Nereth until she stands on air. */
  async takeOff(): Promise<void> {
    sounds.noise.instance(renderer);
    this.hover();
    await this.tremor.modulate(renderer, 350, 1);
    await renderer.pause(400);
    await this.tremor.modulate(renderer, 700, 0);
  }

  /** Puts the engines out, so loudly: from where they are, or far away. */
  cutEngine(loudness = 1): void {
    this.figure.preset = characters.nerethArmor;
    this.#engine?.stop();
    sounds.noise.instance(renderer).gain.value *= loudness;
  }
}
