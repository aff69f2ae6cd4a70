import type { Scenes } from '#content/common/stage';
import { lift } from './lift';
import { taxi } from './taxi';

/** What carries the player about. */
export const ways = { ...lift, ...taxi } satisfies Scenes;
