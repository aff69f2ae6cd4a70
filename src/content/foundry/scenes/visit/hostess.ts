/*
 * Shows one character either as a walking figure or as a posed picture in its place. The figure
 * exists throughout and only turns transparent while a pose is up, so striking, relaxing and
 * walking all pass through the same pose field and the figure's alpha.
 */
import { characters, picture } from '#content/common';
import { type Leg, runTo, walkRoute } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { FEET, type KintarAnimation, type KintarCharacter } from '#engine/scene';
import { character, temporary } from '#framework';
import { renderer } from '#game/core';
import { plays } from '../../stage/things';

type Pose = 'Burnt' | 'Flex' | 'Grab' | 'Kick' | 'Leap' | 'OMG' | 'Sit' | 'Stomp' | 'Throw' | 'Uppercut';

/** Nereth at home, who seldom just stands there. */
export class Hostess {
  readonly figure: KintarCharacter;
  #pose?: KintarAnimation;

  constructor(position: PlainPoint) {
    this.figure = character(
      'nereth',
      characters.nerethDate,
      position,
      'down',
      {
        anchor: FEET,
        metadata: plays('nrtdate', 'fish'),
        size: { x: 25, y: 5 },
      },
      null,
    );
    temporary(this.figure, 'main');
  }

  /** Strikes a pose, which Nereth keeps until she has something else to do. */
  strike(pose: Pose, active = true): KintarAnimation {
    // Takes down any earlier pose first; otherwise its picture would stay attached once the field
    // is overwritten.
    this.relax();
    const { position } = this.figure;
    this.#pose = picture(`iocNerethDate${pose}`, { active, anchor: FEET, position }) as KintarAnimation;
    this.figure.alpha.value = 0;
    return temporary(this.#pose, 'main');
  }

  /** Lets Nereth do something with all her strength, once. */
  async exert(pose: Pose): Promise<void> {
    // The pose remains afterwards, with the figure hidden, until relax(), go() or another
    // strike().
    await runTo(this.strike(pose, false), 1);
  }

  relax(): void {
    if (this.#pose) renderer.detach('main', this.#pose);
    this.#pose = undefined;
    this.figure.alpha.value = 1;
  }

  async go(speed: number, ...legs: Leg[]): Promise<void> {
    // Without this the figure would walk unseen.
    this.relax();
    await walkRoute(this.figure, speed, ...legs);
  }
}
