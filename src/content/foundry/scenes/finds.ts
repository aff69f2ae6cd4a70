// What there is to take, and what stands ready for a player who touches it.
import { held, lookInBox, pictureWith, receive, type Scenes, say, sell, takeGear } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { choicer, player } from '#framework';
import { itemName, typer } from '#game/core';
import { SAVE } from '#game/save';
import { tome } from '#game/story';
import { endVision } from '../stage/vision';
import { isGribbPosted } from '../story';
import { foundryText } from '../text';
import { evening } from './evening';

const text = foundryText.a_foundry;

async function takeQuiche(): Promise<void> {
  const { b } = SAVE.data;
  if (b.item_quiche) return say(...text.quiche4());
  await say(...text.quiche1());
  if (choicer.result !== 0) return say(...text.quiche5);
  // The flag is set only after receive has succeeded, so a player without room can come back for
  // the quiche.
  if (!receive('quiche')) return say(...text.quiche2);
  b.item_quiche = true;
  return say(...text.quiche3);
}

async function takeCard(): Promise<void> {
  const { n } = SAVE.data;
  const left = n.state_foundry_punchcards;
  // Outside a rescue an empty box ends here without an offer. In a rescue the offer is made
  // anyway, and the player learns afterwards that nothing is left.
  if (!isRescue() && left < 1) return say(...text.punchcard0());
  const seen = isRescue() ? text.punchcardX() : left > 1 ? text.punchcard2 : text.punchcard1;
  await say(...seen, ...text.punchcard3());
  // This stands before the look at the choice, so an empty box gives the same answer to yes and
  // no.
  if (left < 1) return say(...text.punchcard0());
  if (choicer.result !== 0) return;
  if (!receive('punchcard')) return say(...text.quiche2);
  // This counts down what is left, and only for a card that was really received.
  n.state_foundry_punchcards--;
  return say(...text.punchcard4);
}

async function takeArtifact(): Promise<void> {
  if (SAVE.data.b.item_artifact) return say(...text.artifact3());
  // There is no question here: touching it is enough, and a failed receive leaves both flag and
  // pedestal as they were.
  if (!receive('artifact')) return say(...text.artifact2);
  SAVE.data.b.item_artifact = true;
  const pedestal = pictureWith('artifactbox');
  if (pedestal) pedestal.index = 1;
  return say(...text.artifact1);
}

/** The book can be taken by a player who stands in its light. */
async function takeTome(): Promise<void> {
  const { n } = SAVE.data;
  // Any value other than hidden and taken lets the player try to take the book. Only success
  // changes it to taken and ends the vision.
  if (n.epiphany === tome.hidden) return say(...text.tome0());
  if (n.epiphany === tome.taken) return say(...text.tome3());
  if (!receive('epiphany')) return say(...text.tome2);
  n.epiphany = tome.taken;
  const pedestal = pictureWith('tomebox');
  if (pedestal) pedestal.index = 1;
  endVision();
  return say(...text.tome1());
}

/**
 * The order must match the choices in the machine's text, because the result is used as an index:
 * 1 is the crisp for 10.
 */
const wares = [
  { item: 'astrofood', price: 18 },
  { item: 'crisp', price: 10 },
  { item: 'rations', price: 25 },
] as const;

async function useMachine(): Promise<void> {
  // Kept in a variable so that the length checked below belongs to the very lines that were said.
  const offer = text.candy1();
  await say(...offer);
  // A machine that is out of order offers nothing to choose.
  if (offer.length < 2) return;
  const ware = wares[choicer.result];
  // A choice past the last ware, such as 3, finds nothing and counts as leaving.
  if (!ware) return say(...text.candy7);
  // Both variables have to be set before the sale, so that its texts can name the ware and the
  // price.
  typer.variables.x = itemName(ware.item);
  typer.variables.y = String(ware.price);
  const words = { bought: text.candy2, declined: text.candy5, full: text.candy6, poor: text.candy4 };
  return sell({ ...ware, question: text.candy3(), words });
}

/**
 * The save counts portions taken, upwards: the third raises it from 2 to 3, and from then on there
 * are none.
 */
const PORTIONS = 3;

async function takePortion(): Promise<void> {
  const { n } = SAVE.data;
  const isOut = n.state_foundry_astrofood >= PORTIONS;
  if (isOut && !isRescue()) return say(...text.astrofood5());
  await say(...(isRescue() ? text.astrofood0() : text.astrofood1()));
  // Unlike at the card box, the choice is looked at first. In a rescue, whoever declines never
  // hears that the food has run out.
  if (choicer.result !== 0) return say(...text.astrofood4());
  if (isOut) return say(...text.astrofood5());
  if (!receive('tzn')) return say(...text.astrofood3);
  n.state_foundry_astrofood++;
  return say(...text.astrofood2);
}

/** Gribb's post from the front, and from where he sits when he is there. */
const lookAtPost = held(() => {
  const isBehind = player.x > 210 && player.y < 100;
  return say(...(isBehind ? text.gribbSentryBack() : text.gribbSentry()));
});

export const finds = {
  jumpsuit_item: takeGear('flight_suit', {
    flag: 'item_jumpsuit',
    layer: 'main',
    tag: 'jumpsuit_item',
    words: () => ({ found: text.jumpsuit1, full: text.jumpsuit2, later: text.noequip }),
  }),
  boots: takeGear('boots', {
    flag: 'item_boots',
    layer: 'main',
    tag: 'f_booties',
    words: () => ({ found: text.boots1, full: text.boots2, later: text.noequip }),
  }),
  quiche: held(takeQuiche),
  cardbox: held(() => lookInBox(takeCard)),
  artifact: held(takeArtifact),
  tome: held(takeTome),
  candy: held(useMachine),
  astrofood: held(takePortion),
  // With Gribb at his post this starts the evening scene instead of describing the place.
  sentry: () => (isGribbPosted() ? evening.spookydate() : lookAtPost()),
} satisfies Scenes;
