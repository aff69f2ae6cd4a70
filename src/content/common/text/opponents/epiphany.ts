import { world } from '#framework';
import { SAVE } from '#game/save';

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
      if (world.meanie) return bubble(bully);
      if (!SAVE.data.b.oops) return bubble(hug);
      return bubble(world.flirt > 9 ? flirt : befriend);
    },
    bubble(kill),
    bubble(gold),
  ];
};
