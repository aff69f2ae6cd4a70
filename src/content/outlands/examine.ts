import { trivia } from '#framework';
import { outlandsText } from './text';

/** Shows what there is to say about a thing of that key. */
export async function examine(key: string): Promise<void> {
  const entry = outlandsText.a_outlands.trivia[key as keyof typeof outlandsText.a_outlands.trivia];
  await trivia(...(typeof entry === 'function' ? entry() : (entry ?? [])));
}
