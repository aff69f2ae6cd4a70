// What the audience thinks of Vexalon's last show.
import { hasGoneOnKilling, isKillingRoute, tessopsView } from '#content/common/story/run';
import { battler } from '#framework';
import { halcyraText } from '../../text';

/** The rating of the show, and the line that draws it. A defeat loads the game anew, and this with it. */
export const graphMetadata = {
  /** The rating itself. A player who is thought less of sees less of it. */
  ratingsbase: 4000,
  /** What it drifts towards when nothing happens, and how fast. */
  ratingsmin: 2000,
  ratingsgain: -0.1,
  /** What comes on top at every tick. */
  ratingsboost: 0,
  /** The ratings at the yellow line and at the top of the graph. */
  ratingstier: 10_000,
  ratingscap: 14_000,
  /** Where the next piece of the line begins, and in how many ticks. */
  next: -3,
  offset: 0,
  eventQueue: [] as { label: string; score: number }[],
};

/** The share of the rating that is shown, by how little is thought of the player. */
const shares = [1, 0.5, 0.1, 0];

/** The rating as everybody sees it, and what it is worth in gold. */
export const shownRating = (): number => Math.floor(graphMetadata.ratingsbase * shares[tessopsView()]);
export const worth = (): number => Math.floor(shownRating() / 5);

/** Lets the audience see something that happens. Those who have come for a killing don't vote. */
export function ratings(label: string, amount: number): void {
  if (isKillingRoute() || hasGoneOnKilling()) return;
  const score = Math.round(amount * 4) || Math.sign(amount);
  graphMetadata.eventQueue.push({ label, score });
}

const labels = halcyraText.b_opponent_vexalon2.ratings;
type Sight = { [Key in keyof typeof labels]: (typeof labels)[Key] extends string ? Key : never }[keyof typeof labels];

declare module '#game/records/battle' {
  interface BattleVars {
    /** It plays for an audience. */
    ratings?: unknown;
  }
}

/** What a thing on the stage calls when it is hit or hits: it counts only while the opponent plays for an audience. */
export function applaud(sight: Sight, amount: number): void {
  if (battler.target?.vars.ratings) ratings(labels[sight], amount);
}
