import type { PlainPoint } from '#engine/core';
import { FEET, type KintarCharacter, type Metadata } from '#engine/scene';
import { character, player, type RoomKey, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { characters } from '../characters';
import { walkOff } from './leave';
import { say } from './say';
import { type Leg, walkRoute } from './walk-route';

interface EscortOptions {
  who: keyof typeof characters;
  /** The only room in which they are seen. */
  room: RoomKey;
  position: PlainPoint;
  face: Facing;
  /** What happens when the player talks to them. */
  talk?: Metadata;
}

/**
 * Somebody who waits for the child in a room, like Morvena, and stays there when it goes elsewhere, until they leave
 * for good.
 */
export class Escort {
  readonly guide: KintarCharacter;
  readonly #preset: (typeof characters)[keyof typeof characters];
  readonly #hide: () => void;

  constructor({ face, position, room, talk, who }: EscortOptions) {
    this.#preset = characters[who];
    this.guide = character(who, this.#preset, position, face, {
      anchor: FEET,
      metadata: { ...talk },
      size: { x: 25, y: 5 },
    });
    this.#hide = () => {
      const here = game.room === room;
      this.guide.preset = here ? this.#preset : characters.none;
      this.guide.metadata.barrier = here;
      this.guide.metadata.interact = here && Boolean(talk);
    };
    this.guide.on('tick', this.#hide);
    this.#hide();
  }

  /** Turns to the player for as long as it takes to say something. */
  async answer(...lines: string[]): Promise<void> {
    const { face } = this.guide;
    this.guide.face = ultimaFacer(this.guide);
    await say(...lines);
    this.guide.face = face;
  }

  /** From now on they are seen wherever the player is. */
  join(): void {
    this.guide.off('tick', this.#hide);
    this.guide.preset = this.#preset;
    this.guide.metadata.barrier = this.guide.metadata.interact = false;
  }

  /** Waits until the player comes so near, while the condition holds. */
  near(distance: number, holds: () => boolean): Promise<void> {
    return renderer.when(() => holds() && this.guide.position.extentOf(player.position) < distance);
  }

  /** Lets them go their way, fade and be gone. */
  async leave(speed: number, ...legs: Leg[]): Promise<void> {
    this.join();
    await walkOff(this.guide, () => walkRoute(this.guide, speed, ...legs));
  }
}
