import { characters } from '#content/common';
import { walkOff } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter } from '#engine/scene';
import { character, player } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';

interface EscortOptions {
  /** The only room in which she is seen. */
  room: string;
  position: PlainPoint;
  face: Facing;
  /** What happens when the player talks to her, as a room would say it. */
  talk?: readonly string[];
}

/** The caretaker, who waits for the child in a room and stays there when they go elsewhere, until she leaves for good. */
export class Escort {
  readonly morvena: KintarCharacter;
  readonly #hide: () => void;

  constructor({ room, position, face, talk = [] }: EscortOptions) {
    const morvena = character('morvena', characters.morvena, position, face, {
      anchor: { x: 0, y: 1 },
      metadata: { args: [...talk], name: 'outlands' },
      size: { x: 25, y: 5 },
    });
    const appear = (here: boolean) => {
      morvena.preset = here ? characters.morvena : characters.none;
      morvena.metadata.barrier = here;
      morvena.metadata.interact = here && talk.length > 0;
    };
    this.#hide = () => appear(game.room === room);
    morvena.on('tick', this.#hide);
    this.morvena = morvena;
    this.#hide();
  }

  /** From now on she is seen wherever the player is. */
  join(): void {
    this.morvena.off('tick', this.#hide);
    this.morvena.preset = characters.morvena;
    this.morvena.metadata.barrier = this.morvena.metadata.interact = false;
  }

  /** Waits until the player comes so near, while the condition holds. */
  near(distance: number, holds: () => boolean): Promise<void> {
    return renderer.when(() => holds() && this.morvena.position.extentOf(player.position) < distance);
  }

  /** Lets her go her way, fade and be gone. */
  async leave(way: () => Promise<unknown>): Promise<void> {
    this.join();
    await walkOff(this.morvena, way);
  }
}
