// Gribb guards a walkway, and sells corn dogs. Later he phones.
import {
  hasTooMuchGoneWrong,
  isBrumewickWarned,
  isKilled,
  isOsbrickDoomed,
  isRescue,
  isRoadDogDead,
  isSullimoopHurt,
} from '#content/common/story/run';
import { nth, pager } from '#framework';
import { SAVE } from '#game/save';
import { ask, gribb, type Said, tell, think } from '../lines';

/**
 * Opens each version of gribbcall1, as click closes it. The shared '../lines' has a ring as well,
 * which isn't imported here; importing it would clash with this name.
 */
const ring = '<32>{#s/phone}{#p/event}* Ring, ring...';
const click = '<32>{#s/equip}{#p/event}* Click...';

/**
 * The article is fixed, so the item's name has to go with "a": got('Corn Dog') reads "(You got a
 * Corn Dog.)".
 */
const got = (item: string) => `<32>{#p/human}* (You got a ${item}.)`;

/** What Gribb says with each dog that he sells. */
const sales = [
  () => [got('Corn Dog'), ...gribb(['wink', "he's housebroken."])],
  () => [...gribb(['normal', "i'm out of dogs."], ['blink', 'this one says "baa."']), got('Corn Goat')],
  () => [got('Corn Dog'), ...gribb(['blink', "he's the last one. they all are."])],
  () => [got('Corn Dog'), ...gribb(['normal', 'this one came back.'], ['wink', 'you sat on him. he likes you.'])],
  () => [got('Corn Dog'), ...gribb(['blink', "that's a pack. they'll want a leader. walk in front."])],
];

/** The same, once a dog of Osbrick's road has died. */
const soberSales = [
  () => [got('Corn Dog'), ...gribb(['normal', 'i had a joke for this one.'], ['blink', 'there was a dog in it.'])],
  () => [...gribb(['normal', 'this one is a goat.'], ['blink', "i don't want to lose another dog."]), got('Corn Goat')],
  () => [got('Corn Dog'), ...gribb(['normal', 'the mustard is on the left.'])],
];

/** What Gribb says to a player who comes back, by how many he has sold. */
const greetings: readonly Said<'gribb'>[] = [
  ['wink', "the dog's still warm."],
  ['blink', "there's one left. i haven't looked at it."],
  ['normal', 'the dogs are back. they were following the goat.'],
  ['blink', "the goat's asking about you."],
  ['wink', "i don't sell them anymore. i introduce them."],
];

/** What Gribb does about a player without money. */
const loans = [
  () => [
    ...gribb(['blink', 'here. that was in my other pants.'], ['wink', "i don't have other pants."]),
    '<32>{#s/equip}{#p/human}* (You got 100G.)',
  ],
  () => gribb(['normal', "it's on the house."], ['blink', "i don't own a house. so it's free."]),
];

/**
 * Two counters in the save drive the booth: state_halcyra_corngoat for sales and cornmoney for
 * loans. corndog4 raises the first and the greeting in corndog1 reads it, so what Gribb says on a
 * return visit follows from what he has sold. Asking for corndog4 or corndog3x changes the save,
 * so each must be called once per event and not just to look at the text.
 */
export const booth = {
  corndog1: pager.create(
    0,
    () => ask(gribb(['normal', 'hey. i guard this bridge. and i sell corn dogs.']), 'Buy one for 5G?'),
    () =>
      ask(
        gribb(isRoadDogDead() ? ['normal', 'still hungry?'] : nth(greetings, SAVE.data.n.state_halcyra_corngoat)),
        'Buy one for 5G?',
      ),
  ),
  corndog2: gribb(['blink', 'your hands are full.'], ['wink', "i'll put it on your head."]),
  corndog2b: gribb(['wink', 'hands still full? ok. one more for your head.']),
  corndog3: gribb(['normal', "you can't pay. that's all right. i can't cook."]),
  // The old count is the index, and the count goes up before the line is built: 0 gives the 100G
  // line and leaves 1, 1 gives the free dog and leaves 2. There is no third entry, so a call with
  // cornmoney at 2 would fail; the caller has to stop before that, and corndog3 is the refusal
  // without a loan. The text only reports the 100G, and no money is added here.
  corndog3x: () => loans[SAVE.data.n.cornmoney++](),
  // nth gets the count from before this sale. Both lists share the counter, so if a dog dies after
  // two sales, soberSales is entered with 2 and doesn't start over. Nothing here limits the count,
  // and soberSales is the shorter list, so what comes after its end is up to nth.
  corndog4: () => nth(isRoadDogDead() ? soberSales : sales, SAVE.data.n.state_halcyra_corngoat++)(),
  corndog5: gribb(['blink', "ok. it'll keep. i won't say how long."]),
  corndog6: () => {
    // Rescue is asked first and wins if the other condition holds as well.
    if (isRescue()) return think('A booth. There is a corn dog on a napkin.');
    if (hasTooMuchGoneWrong()) return tell('A booth. Nobody is asleep in it.');
    return tell('A booth. BACK IN FIVE MINUTES, says a sign. It is nailed on.');
  },
};

/** Whether nobody was left who could have come to the show. */
const cameAlone = () => isSullimoopHurt() && !isKilled('foundry_tibbra') && SAVE.data.b.f_state_bimm_betray;

/**
 * The first case that fits wins, so the order is a ranking: the moneyfish flag hides Nereth's
 * death, and that hides having come alone. The caller has already dealt with a doomed Osbrick,
 * which is why he can still ask here whether the player has eaten.
 */
function aboutTheShow(): string[] {
  const isOnline = !SAVE.data.b.bad_lizard;
  if (SAVE.data.b.a_state_moneyfish)
    return gribb(
      ['normal', 'saw you on tv. with nereth.'],
      ['blink', 'she shouted at the prices.'],
      ['wink', 'they went down.'],
      isOnline
        ? ['normal', 'tessop called in just to laugh.']
        : ['blink', 'then tessop stopped posting. she never stops.'],
    );
  if (isKilled('foundry_nereth'))
    return gribb(
      ['normal', 'hey. that was me at desk one.'],
      ['blink', 'i looked for nereth in the seats. force of habit.'],
    );
  if (cameAlone())
    return gribb(
      ['normal', 'we were on tv. four desks.'],
      ['blink', 'nobody stood very near you.'],
      ['normal', "i'd have moved over. mine was screwed on."],
      isOnline ? ['normal', 'osbrick asked if you had eaten.'] : ['blink', 'tessop has stopped posting. odd.'],
    );
  // The extra line is spread in, so a Tessop who still posts leaves no empty entry in the list.
  // "as const" keeps the pair typed as a face and a line instead of a loose array of strings.
  return gribb(
    ['normal', 'hey. that was me at desk one. with my eyes shut.'],
    ['wink', 'they asked me back. as a desk.'],
    ...(isOnline ? [] : [['blink', 'tessop has stopped posting. she never stops.'] as const]),
  );
}

/** After the price show. If Gribb has lost Osbrick he doesn't phone for fun. */
export const boothCall = {
  // Each way out returns a whole call, from ring to click. The check for the boat has to come
  // first, since both other versions speak of a stage that the player then never stood on.
  gribbcall1: () => {
    // Whoever has come by boat has missed the shows.
    if (SAVE.data.b.ubershortcut)
      return [
        ring,
        ...gribb(
          ['normal', "it's gribb."],
          ['normal', 'vexalon had a desk for you. between two others.'],
          ['blink', 'it stayed empty. there was applause.'],
        ),
        click,
      ];
    // Must come before the general call, whose jokes and mention of Osbrick don't suit his loss.
    if (isOsbrickDoomed())
      return [
        ring,
        ...gribb(
          ['normal', "it's gribb."],
          ['empty', "you know why i'm not saying hey."],
          ['normal', 'we stood on one stage today.'],
          ['blink', 'there was applause.'],
          cameAlone()
            ? ['normal', 'nobody stood next to you. funny how that works.']
            : ['normal', 'somebody stood next to you. look after them.'],
          ['normal', 'i brought a chair. it was his.'],
          ['blink', 'nobody sat on it.'],
          ['empty', 'i left it there.'],
        ),
        click,
      ];
    // aboutTheShow gives the first part, and the advice about the two guards is chosen separately.
    // Nereth's death outranks the warning: if both hold, Gribb asks for the guards to be let go
    // home and doesn't mention holding hands.
    return [
      ring,
      ...aboutTheShow(),
      ...gribb(
        ['normal', 'two guards are looking for you. they like each other a lot.'],
        isKilled('foundry_nereth')
          ? ['empty', 'let them go home tonight. both of them.']
          : isBrumewickWarned()
            ? ['blink', 'get them to hold hands. then nobody gets hurt.']
            : ['wink', "they told me, not each other. get them to hold hands. i'm on a break."],
      ),
      click,
    ];
  },
};
