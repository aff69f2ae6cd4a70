import { sounds } from '#assets';
import { characters } from '#content/common';
import { KintarMath } from '#engine/core';
import { FEET, KintarCharacter } from '#engine/scene';
import { ultimaFacer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { plays } from '../../stage/things';
import { dateready } from '../../story';

/** Whether Osbrick is at home and has a guest to show around. */
export const isHosting = (): boolean =>
  dateready() && SAVE.data.n.state_brumewick_osbrick === outcome.brumewick_osbrick.alive;

/** Where Osbrick stands while his guest looks at the hall, and at the kitchen. */
const [hall, kitchen] = [35, 215];
const [stroll, tired, exhausted] = [4, 6, 8];

/** Osbrick as a host: he runs to wherever his guest looks around, faster and faster if they can't decide. */
export class Host extends KintarCharacter {
  speed = stroll;
  /** A scene has taken him over. */
  override = false;
  isTired = false;
  isExhausted = false;
  #sawKitchen = false;

  constructor(private readonly isInKitchen: () => boolean) {
    super({
      anchor: FEET,
      face: isInKitchen() ? 'up' : 'right',
      key: 'osbrick',
      metadata: plays('osbrdate'),
      position: { x: isInKitchen() ? kitchen : hall, y: 185 },
      preset: characters.osbrick,
      size: { x: 20, y: 5 },
    });
    this.#sawKitchen = isInKitchen();
    this.on('tick', () => this.override || this.#attend());
  }

  #attend(): void {
    const isAway = this.isInKitchen();
    if (isAway !== this.#sawKitchen) {
      this.#sawKitchen = isAway;
      this.#hurry();
    }
    if (this.talk) this.face = ultimaFacer(this);
    else this.#run(isAway ? kitchen : hall, isAway);
  }

  #hurry(): void {
    this.speed = Math.min(exhausted, this.speed + 0.25);
    if (this.speed < tired) return;
    if (this.speed === exhausted) this.isExhausted = true;
    else this.isTired = true;
    sounds.bell.instance(renderer).rate.value = KintarMath.remap_clamped(this.speed, 1, 1.25, tired, exhausted);
  }

  #run(goal: number, toTheRight: boolean): void {
    const way = goal - this.x;
    if (way === 0) {
      this.face = toTheRight ? 'up' : 'right';
      this.sprite.reset();
      this.speed = stroll;
      return;
    }
    this.face = toTheRight ? 'right' : 'left';
    this.sprite.duration = stroll;
    this.sprite.enable();
    this.position.x += Math.sign(way) * Math.min(Math.abs(way), this.speed);
  }
}
