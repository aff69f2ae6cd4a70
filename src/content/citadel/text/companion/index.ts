import { afterfight } from './afterfight';
import { core } from './core';
import { handInHand } from './hand-in-hand';
import { monologue } from './life';
import { returns } from './returns';

/** Tavrin, where the player walks through an emptied city with him. */
export const companion = { genotext: { monologue, ...afterfight, ...core, ...handInHand, ...returns } };
