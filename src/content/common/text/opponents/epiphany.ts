import { SAVE } from '#game/save';
import { flirtCount, isPlayerCruel } from '../../story/run';

interface Kindness {
  bully: string;
  flirt: string;
  befriend: string;
  hug: string;
}

/** What an opponent says to each answer of the item's question. The second one means something else for each player. */
export const epiphany = (spare: string, { bully, flirt, befriend, hug }: Kindness, kill: string, gold: string) => {
  const bubble = (line: string) => [`<08>{#p/basic}{~}${line}`];
  return [
    bubble(spare),
    () => {
      if (isPlayerCruel()) return bubble(bully);
      if (!SAVE.data.b.oops) return bubble(hug);
      return bubble(flirtCount() > 9 ? flirt : befriend);
    },
    bubble(kill),
    bubble(gold),
  ];
};
