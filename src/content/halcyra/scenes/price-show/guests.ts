// Bimm, Gribb, Nereth, Sullimoop or a Yibbie come to the desks beside the player, and how they go again.
import { characters } from '#content/common';
import type { KintarCharacter } from '#engine/scene';
import { character } from '#framework';
import { renderer } from '#game/core';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway } from '../../story/panel';

export const guestDesks = [0, 1, 3] as const;
export type GuestDesk = (typeof guestDesks)[number];
export type Guests = Readonly<Record<GuestDesk, KintarCharacter>>;

/** Where they come out from behind the curtain. */
export const ENTRANCE = { x: 330, y: 150 };

/** Lets the guest who plays at that desk come in. */
export function enter(desk: GuestDesk): KintarCharacter {
  const cast = {
    0: iRespeccYourVilliany() ? (['nereth', 'nerethDate'] as const) : (['gribb', 'gribb'] as const),
    1: ['sullimoop', 'sullimoop'] as const,
    3: isBimmAway() ? (['yibb', 'yibb'] as const) : (['bimm', 'bimm'] as const),
  };
  const [key, look] = cast[desk];
  return character(key, characters[look], ENTRANCE, 'right');
}

/** A guest who is out goes off behind the stage. */
export async function leave(guest: KintarCharacter, speed = 3): Promise<void> {
  await guest.walk(renderer, speed, { y: 195 }, { x: 620 }, { y: 150 }, { x: 1000 });
  renderer.detach('main', guest);
}
