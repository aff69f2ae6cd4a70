import type { OpponentAnswer } from '#framework';
import type { Belongings } from '../checkpoint';
import type { DogSword } from '../dog-sword';

/** What is noted on Tavrin in the fight. */
export const openingNotes = {
  /**
   * How often the player who came to hit has hit Tavrin, and which of his turns this is. Found out at the first choice.
   */
  hits: Number.NaN,
  turns: Number.NaN,
  /** What the player had at the end of Tavrin's last turns, the oldest first. */
  memory: [] as readonly Belongings[],
  /** How often running Tavrin has been petted. */
  pets: 0,
  /** What it still takes to remind the two whom the player has called. */
  p: 0,
  /** Sends the dog away that guards the heart. */
  cds: null as DogSword | null,

  // About the choice that the player has made.

  /** Whether it was meant for Tavrin, and not for a friend. */
  acted: false,
  /** Whether it has hurt Tavrin. */
  bully: false,
  dream: false,
  fluff: false,
  /** Tavrin's HP before it, and whether he had his power. */
  hp: 0,
  power: false,
};

export type Notes = typeof openingNotes;
export type Answer = OpponentAnswer<Notes>;
