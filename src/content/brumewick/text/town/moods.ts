// What people in the town say changes with what has happened, and with how often they are asked.
import { isBrumewickWarned, isOsbrickDoomed, isOver, isVexalonOffAir } from '#content/common/story/run';
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** How things are in the town, from the way it was to the way it ends. */
type Mood =
  /** Osbrick still waits for the human outside the town, or has only asked them to stop. */
  | 'usual'
  /** Osbrick has met the human. */
  | 'settled'
  /** The human has been on television, and the host is still there to be talked about. */
  | 'famous'
  /** Many have left, or worse. */
  | 'few'
  /** Osbrick is dead. */
  | 'mourning'
  /** Everybody packs. */
  | 'over';

function mood(): Mood {
  const { plot } = SAVE.data.n;
  if (isOsbrickDoomed()) return 'mourning';
  if (isOver()) return 'over';
  if (world.population_area('s') < 6) return 'few';
  if (plot >= at.craftShow && !SAVE.data.b.killed_vexalon && !isVexalonOffAir()) return 'famous';
  return plot < at.osbrick || isBrumewickWarned() ? 'usual' : 'settled';
}

/** In each mood, what is said the first time, the second, and from then on. */
type Pages = readonly string[][];

/** Makes the words of a speaker who has something to say to each turn of the story. */
export function moods(pages: Record<Mood, Pages>): () => string[] {
  const pagers = Object.fromEntries(
    Object.entries(pages).map(([mood, talks]) => [mood, pager.create(0, ...talks)]),
  ) as Record<Mood, () => string[]>;
  return () => pagers[mood()]();
}
