// Things out of the armory, pointed at an opponent who takes them seriously.
import { battler, type OpponentAnswer, oops } from '#framework';
import { SAVE } from '#game/save';

type Aim = Pick<OpponentAnswer, 'target' | 'volatile'>;

/** Takes the old weapon from the player. With `spare` the opponent runs away, which counts as hurting them. */
export function useOld(item: string, { target, volatile: entry }: Aim, spare = true): void {
  SAVE.storage.inventory.remove(item);
  if (!spare) return;
  oops();
  entry.sparable = true;
  battler.spare(target);
}

/** How an opponent answers who runs from all of them. They need `reactOld` in their metadata. */
export function runFromOld(words: () => Readonly<Record<'old_bomb' | 'old_gun' | 'old_spray', string[]>>) {
  const run = (item: keyof ReturnType<typeof words>) => async (answer: Aim) => {
    await battler.human(...words()[item]);
    useOld(item, answer);
  };
  return { old_bomb: run('old_bomb'), old_gun: run('old_gun'), old_spray: run('old_spray') };
}
