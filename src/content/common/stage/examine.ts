import { KintarUtils, type Provider } from '#engine/core';
import { trivia } from '#framework';

/** Shows what an area's words say about a thing, by the key that the room gives it. Of some there is nothing to say. */
export const examine = (words: Readonly<Record<string, Provider<string[]>>>, key: string): Promise<void> =>
  trivia(...(Object.hasOwn(words, key) ? KintarUtils.provide(words[key]) : []));
