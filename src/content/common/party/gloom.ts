import { tints } from '#assets';
import type { KintarObject } from '#engine/scene';
import { game, rooms } from '#game/core';
import { isKillingRoute, isRescue, isVexalonOffAir } from '../story/run';

declare module '#game/records/room' {
  interface RoomMetadata {
    /** Mark rooms in which people look dark. `dark01` is the darkest. */
    dark01?: boolean;
    dark02?: boolean;
    /** Only when the world has gone dark. */
    dark03?: boolean;
  }
}

interface Exceptions {
  /** The rooms in which only an outline is seen. */
  black?: readonly string[];
  /** The room in which a scene sets the tint. */
  free?: string;
  /** Whether they look dark in `dark03` rooms even when the world hasn't gone dark. */
  always?: boolean;
}

export const isDarkRoute = () => isKillingRoute() || isRescue() || isVexalonOffAir();

/** Makes somebody as dark as the present room is. */
export function dim(somebody: KintarObject, { always = false, black = [], free }: Exceptions = {}): void {
  const { dark01, dark02, dark03 } = rooms.of(game.room).metadata;
  if (dark03) somebody.tint = always || isDarkRoute() ? tints.dark03 : undefined;
  else if (dark02) somebody.tint = tints.dark02;
  else if (dark01) somebody.tint = tints.dark01;
  else if (game.room !== free) somebody.tint = black.includes(game.room) ? 0 : undefined;
}
