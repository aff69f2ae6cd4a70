// What people in the town say changes with what has happened, and with how often they are asked.
import { isBrumewickWarned, isOsbrickDoomed, isOver, isRoadDogDead, isVexalonOffAir } from '#content/common/story/run';
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** How things are in the town, from the way it was to the way it ends. */
type Mood =
  /** Osbrick still waits for the human outside the town. */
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

function mood(isWary: boolean): Mood {
  const { kills_brumewick, plot } = SAVE.data.n;
  if (isOsbrickDoomed()) return 'mourning';
  if (isOver()) return 'over';
  if (world.population_area('s') < 6) return 'few';
  if (isWary && (kills_brumewick > 4 || isRoadDogDead())) return 'few';
  if (isBrumewickWarned()) return isWary ? 'few' : 'usual';
  if (plot >= at.craftShow && !SAVE.data.b.killed_vexalon && !isVexalonOffAir()) return 'famous';
  return plot < at.osbrick ? 'usual' : 'settled';
}

/** In each mood, what is said the first time, the second, and from then on. */
type Pages = readonly string[][];

interface Words extends Record<Mood, Pages> {
  /**
   * Whether a human of whom the town has been warned hears little, and one who has killed several on the road, or a guard
   * dog, who had a seat at the card table. Others talk as they always did, and not about them.
   */
  isWary?: boolean;
}

/** Makes the words of a speaker who has something to say to each turn of the story. */
export function moods({ isWary = false, ...pages }: Words): () => string[] {
  const pagers = Object.fromEntries(
    Object.entries(pages).map(([mood, talks]) => [mood, pager.create(0, ...talks)]),
  ) as Record<Mood, () => string[]>;
  return () => pagers[mood(isWary)]();
}
