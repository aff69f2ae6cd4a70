// A web across the way, small spiders with something to say about it, and Tibbra, whose web it is.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { badSpider } from '../story';
import { bimm, tell } from './lines';

const outcomes = outcome.foundry_tibbra;

/** What is said to anybody who gets stuck, and to a player about whom the web has heard. */
const hears = (usual: string[], grim: string[]) => () => tell(...(badSpider() ? grim : usual));

export const web = {
  spider1: hears(['Watch your step! Somebody just hung that up!'], ["That's the one. Tell the others."]),
  spider2: hears(['One shoe. On one web. Did you write that down?'], ['We count the chairs every morning now.']),
  spider3: hears(["Don't pull, dear. It likes that."], ["Don't look at their shoes."]),
  spider4: hears(
    ["She'll want to hear about this. She has the kettle on!"],
    ['Do we have to wake her?', "She's awake."],
  ),
  spider5: hears(['All rise!', "Oh. You can't, can you?"], ['Get behind her. All of you.']),
  spider6: hears(
    ['Is that the accused?', "So small! I'll need the little cups."],
    ['Do sit down. You will, in a moment.'],
  ),

  tibbra1(): string[] {
    if (badSpider())
      return tell("You're still standing.", 'I kept a chair for each of them. I never kept one for you.');
    switch (SAVE.data.n.state_foundry_tibbra) {
      case outcomes.wonOver:
        return tell('An empty cup is a clean record. Court is on Tuesdays, dear. Bring your appetite.');
      case outcomes.charmed:
        return tell("The judge has to lie down. Don't look at me!", 'Well. One look.');
      default:
        return tell('The court is very sorry. From now on it will hang its webs higher.');
    }
  },
  tibbra2: () =>
    badSpider()
      ? bimm(['huh', 'Who were all the chairs for?'])
      : bimm(['cutscene1', 'Her cupcake waved at me, and I waved back.']),

  // Tibbra is dead, and one of the small ones brings a flower.
  tibbraGeno1: () => bimm(['huh', 'Her tea is still warm.'], ['shocked', 'She can drink it when she gets up, right?']),
  tibbraGeno1x: bimm(['huh', 'That one came all by itself.']),
  tibbraGeno2: bimm(['huh', "It waited to see if she'd like it."]),
  tibbraGeno3: bimm(['neutral', "I don't want any more turns. I'll just walk."]),

  /** Osbrick, who is thought to be dead, and keeps his voice down for it. */
  secretcallA: [
    '<32>{#p/event}{#s/phone}* Ring, ring...',
    '<18>{#p/osbricknt}HELLO, HUMAN! THIS IS NOBODY!',
    '<18>NOBODY IS WELL. NOBODY IS HIDING IN A CLOSET.',
    '<18>IT WAS VERY DUSTY. NOW IT IS NOT.',
    '<18>YOU STOPPED ONCE. YOU CAN DO IT AGAIN!',
    '<32>{#p/event}{#s/equip}* Click...',
  ],
};
