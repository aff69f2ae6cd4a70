/*
 * Supplies what is said and asked at the fireside: greetings, breakfast, the book, talk of home,
 * and the chair when it is empty. Entries that read the save are functions, worked out when
 * called; the plain ones are built once as the module loads, so a new test of the save belongs in
 * a function. Where moods compete, the first matching test wins and order is meaning. The visits
 * must stay sorted by rising story number, because chair1f takes the first whose limit is above
 * the plot: a plot equal to a limit moves past it, and Infinity at the end guarantees a match.
 */
import { areFew } from '#content/common/story/population';
import { haveAllDiedHere, haveManyDiedHere, isRescue, isTavrinAlong } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { isEstranged } from '../story/morvena';
import {
  ask,
  bagFull,
  dark,
  hasSeenKilling,
  isDead,
  isMoving,
  look,
  morvena,
  type Said,
  seated,
  tell,
  think,
} from './lines';

/** What the child may have come for. */
const wishes = ['Food', 'The book', 'Home', 'Nothing'];

/**
 * Shared by the first evening and three of the daytime openings, so all four put the same
 * question. No answers are passed with it, unlike the wishes, which leaves them to ask.
 */
const book = 'Listen by the fire?';

/** What Morvena says of the road so far, until the story gets to the number before it; and when she has said it. */
const visits: readonly (readonly [until: number, words: () => string[]])[] = [
  [
    at.crossroads,
    pager.create(
      0,
      seated(
        ['sincere', "You came all this way for a nap? I'm flattered."],
        ['compassionSmile', "The road isn't going anywhere. Well, it is. But slowly."],
      ),
      seated(['dreamworks', 'Off you go. I want to see what it looks like when you come back.']),
    ),
  ],
  [
    at.osbrick,
    pager.create(
      0,
      seated(
        ['XD', "You came all the way back! You smell like fog. I don't mind."],
        ['compassionSmile', "I've moved your bed next to the lamp. It was the bed's idea."],
      ),
      seated(['compassionSmile', 'Did you wear a scarf? No. Is there a scarf? There is now.']),
    ),
  ],
  [
    // Until then not every child has been on television.
    at.craftShowEnd,
    pager.create(
      0,
      seated(
        ['lowConcern', "There's a new burn on your sleeve. I shall not ask."],
        ['concern', "Was it big? No, I said I wouldn't ask."],
      ),
      seated(['straightUp', "I'm not asking. I'm threading a needle."]),
    ),
  ],
  [
    at.operaEnd,
    pager.create(
      0,
      seated(
        ['XD', 'I saw you on television! You were this high.'],
        ['dreamworks', 'I waved at the set. Did you see it? You looked as if you did.'],
      ),
      seated(['smallXD', "The frog wants your autograph. It's for a chair."]),
    ),
  ],
  [
    Infinity,
    pager.create(
      0,
      seated(
        ['sincere', "So the king isn't far now."],
        ['lowConcern', 'He will ask you to sit. Make sure he does, too.'],
        ['compassionSmile', 'And eat something first. He cooks with his mind elsewhere.'],
      ),
      seated(['sad', 'Tell him... No. Tell him the cloak is clean.']),
    ),
  ],
];

/** Morvena looks up from her book, in a house that may have become very quiet. */
function greet(): string[] {
  // Estrangement outranks the state of the neighborhood: a child who is estranged gets this cold
  // greeting even if everybody has died. Each branch stops short of a question, since chair1a adds
  // it together with the wishes.
  if (isEstranged())
    return seated(
      ['straightUp', '{#v/1}I am reading. You may stand there.'],
      ['straightUp', '{#v/1}Well? It must be something.'],
    );
  // Tested ahead of the two milder cases below, so that the table laid for everybody wins when
  // several of them hold at once.
  if (haveAllDiedHere())
    return seated(
      ['everythingisfine', "At last! I've set the table for everybody."],
      ['lowConcern', 'They may drop by at any moment. What is it?'],
    );
  // Goes by how many people are left, not by what Morvena has seen, so it also hides the next
  // branch when both are true.
  if (areFew())
    return seated(
      ['lowConcern', "I've told the neighbors you're really very nice."],
      ['straightUp', 'Are you? Sit down. I would like to give them an example.'],
    );
  // Reached only while the people are not few: here the killing that was seen counts by itself.
  if (hasSeenKilling())
    return seated(
      ['lowConcern', 'You are up. I have been on the same line since it got dark.'],
      ['straightUp', 'It is a line about a frog. What did you come for?'],
    );
  // Left for a child to whom none of the four tests applies.
  return seated(
    ['compassionSmile', 'There you are! I kept reading the same line until you came.'],
    ['straightUp', 'What is it, then? You have a question all over your face.'],
  );
}

/** The first evening. */
function sitUp(): string[] {
  // Even the cross version offers to read aloud, because chair1e follows each of these branches
  // with the question about the book.
  if (isEstranged())
    return seated(
      ['straightUp', '{#v/1}You ought to be asleep.'],
      ['lowConcern', "{#v/1}So should I. I could read aloud. I needn't look up for it."],
    );
  // Many deaths are enough here, where greet wants all dead or few left. A killing that was seen
  // has no branch of its own, so with fewer deaths the cheerful lines below are used.
  if (haveManyDiedHere())
    return seated(
      ['lowConcern', "Still up? So am I. It's so quiet next door that I can't sleep."],
      ['compassionSmile', 'Shall I read to you? Then at least there is somebody talking.'],
    );
  // Must offer the reading like the others, or the question that chair1e adds would come from
  // nowhere.
  return seated(
    ['dreamworks', "Still up? So am I. It's the book's fault."],
    ['compassionSmile', 'Shall I read to you? Nobody falls off anything in this one.'],
  );
}

/**
 * Takes a single face and line, seats Morvena and adds the question, so the three moods of
 * chair2a1 differ in nothing but that line.
 */
const haveBreakfast = (line: Said<'morvena'>) => ask(seated(line), 'Have breakfast?');

/** By the fire, with Morvena and her book. */
export const armchair = {
  // By day.
  chair1a: () => ask(greet(), 'What is it?', ...wishes),
  // Puts the same question with the same wishes in the same order as chair1a, so an answer has the
  // same position in both. If they are not estranged, a killing that was seen changes the face but
  // not the words.
  chair1b: () =>
    ask(
      isEstranged()
        ? seated(['straightUp', '{#v/1}Yes?'])
        : seated([hasSeenKilling() ? 'lowConcern' : 'compassionSmile', 'Yes? My finger is keeping my place.']),
      'What is it?',
      ...wishes,
    ),
  // To whoever wants nothing, or one more cup.
  chair1c: seated(['sincere', 'Then stay a while. I make very slow tea.']),

  // The first evening.
  chair1e: () => ask(sitUp(), book),
  chair1d: seated(['dreamworks', 'Then the fire gets the chapter. It never asks what happens next.']),

  // Visits from the road, when they have parted well.
  chair1f: () => visits.find(([until]) => SAVE.data.n.plot < until)![1](),

  // Food.
  chair2a1: () => {
    // Being cross changes the tone and not the offer: this branch leads to the same question about
    // breakfast as the other two.
    if (isEstranged())
      return haveBreakfast(['straightUp', '{#v/1}You are hungry and I am cross. Those are two separate pots.']);
    // Only asked once estrangement is ruled out, so a child who is both estranged and seen killing
    // hears about the two pots.
    return hasSeenKilling()
      ? haveBreakfast(['lowConcern', 'Hungry. Yes. That is something I can help with.'])
      : haveBreakfast(['smallXD', "Hungry! I've waited nine years for somebody to be hungry at me."]);
  },
  chair2a2: seated(
    ['XD', 'Sit anywhere! Not on that chair. Not on that one, either.'],
    ['compassionSmile', "It will take a page or two. It's a slow sort of breakfast."],
  ),
  // When Morvena is cross, or sad.
  chair2a2x: seated(['straightUp', '{#v/1}Sit down, then. It will take a while.']),
  // Spells out the question that haveBreakfast also holds, so a new wording has to be made in both
  // places.
  chair2a3: () => ask(seated(['compassionSmile', 'Hungry again? Hunger does that.']), 'Have breakfast?'),
  // Compares with one outcome only: every value but "taken" gets the line about the table. It
  // therefore fits only once breakfast has been laid. Nothing is asked here.
  chair2a4: () =>
    SAVE.data.n.state_morvena_food === outcome.morvena_food.taken
      ? seated(['dreamworks', 'Again? You have a hollow leg. That, or deep pockets.'])
      : seated(['compassionSmile', "Breakfast is on the table. It can't run away anymore."]),
  chair2a5: seated(['dreamworks', 'No? Then the pans may sleep in.']),

  // The book, by day. Nobody has ever heard the end of the chapter.
  chair2c1: () =>
    ask(
      seated(
        ['compassionSmile', "It's about a lamp on a hill. Later there's a boat."],
        ['lowConcern', 'Quite a lot later.'],
      ),
      book,
    ),
  chair2c2: seated(['compassionSmile', "Come here. Shut your eyes, if you like. You needn't count."]),
  // Leaves out the summary that chair2c1 gives, but ends in the same question.
  chair2c3: () => ask(seated(['compassionSmile', 'I kept your place.']), book),
  // Presumes that the beginning has been heard, so it would puzzle a child who has not listened
  // yet.
  chair2c4: () =>
    ask(seated(['dreamworks', "Once more? You know how it starts, and so do I. That's the nice part."]), book),
  chair2c5: seated(['compassionSmile', 'From the hill, then.']),
  // In the evening the third line is typed while everything goes dark.
  chair2c6: seated(
    ['sincere', 'There was a lamp on a hill, and there was a boat that was late.'],
    ['compassionSmile', 'One more hour, said the lamp. It said that every hour.'],
    ['sincere', '{#i/x2}And one night, a very long way out, somebody...'],
  ),
  chair2c7: seated(['lowConcern', "And then? I don't know. Somebody always falls asleep."]),
  chair2c8: seated(
    ['lowConcern', '...Somebody.'],
    ['compassionSmile', "You're still awake! I've never gotten this far."],
  ),

  // Home. Yes is to stay for a little longer, no is to go.
  chair2d1: ask(
    seated(['compassion', 'Home.'], ['lowConcern', 'Not this one, then. I only ask because the kettle is on.']),
    'Stay for one more cup?',
  ),
  chair2d2: [
    ...seated(['concern', 'Who waits up for you there? Who asks you how it was?{#n1!}']),
    ...think('You look at the fire.'),
    ...ask(seated(['sad', 'I see.']), 'Stay for one more day?'),
  ],
  chair2d3: seated(['compassionSmile', 'One more day! I shall iron it.']),
  chair2d4: ask(
    seated(['lowConcern', 'Home. You said that before. The word has been here ever since.']),
    'Stay for one more day?',
  ),
  chair2d5: seated(['compassionSmile', 'Good. Then the word can have the small cushion.']),
  chair2d6: seated(
    ['straightUp', 'No. Of course not.'],
    ['lowConcern', "The way out is past the courtyard. I'm getting my coat."],
  ),

  // Morvena's chair without her.
  chair3: () => {
    // Read at each look, so the description follows the story. The special situations come first
    // and the plain story numbers last, since those numbers alone tell nothing of a rescue, a
    // death or a move.
    const { plot } = SAVE.data.n;
    // Comes before everything else, so in a rescue neither Tavrin nor the stage of the story
    // changes what is done here.
    if (isRescue()) return think('You put the ribbon in the book.');
    // Has to precede the test for death: if both hold, Tavrin speaks instead of the bare
    // description.
    if (isTavrinAlong()) return dark(['furrow', 'It is still w-warm.\n* No. It is a chair.']);
    // Keeps the later lines, which have Morvena next door or merely out, from being used once she
    // is dead.
    if (isDead()) return tell('Her armchair. The book is on it, face down.');
    // Placed above the story numbers so that the move wins whatever the plot has reached.
    if (isMoving()) return look('Her armchair.', 'It goes on the ship last, in case she wants to sit down.');
    // Two exact points, not a range. At "cooking" the mood doesn't matter; at "broughtHome" only
    // an estranged child gets this line, and anybody else goes on to the tests below.
    if (plot === at.cooking || (plot === at.broughtHome && isEstranged()))
      return look('Her armchair.', 'Still warm. Next door, somebody drops a lid and apologizes to it.');
    // Stays below the exact points, which a range like this could otherwise swallow.
    if (plot < at.caretaker) return look('Her armchair.', 'The book is here. The coat is gone.');
    // Begins at "caretaker" itself, because the comparison above is strict.
    return look('Her armchair.', 'It used to face the fire. Now it faces the door.');
  },
  // Breakfast was ready while the child was out.
  chair4: seated(['dreamworks', "Good, you're back! Breakfast and I have been watching the door."]),
  // The mishap, the mood and the filling compete for one line, and the first that applies is the
  // one said.
  food: () => {
    // Covers up the accident with the pie as well: an estranged child hears nothing of it.
    if (isEstranged()) return morvena(['straightUp', '{#v/1}Breakfast. It is none the worse for my being cross.']);
    // Relies on the order of the outcome numbers: whatever is higher than "whole" counts as
    // damage, so a new outcome has to be numbered with that in mind.
    if (SAVE.data.n.state_wastelands_mash > outcome.wastelands_mash.whole)
      return morvena(
        ['lowConcern', 'I had to wipe the kitchen first. The pie met with an accident.'],
        ['compassionSmile', 'It is done. Eat.'],
      );
    // Comes after the pie, so a child who has both killed and spoiled it hears about the kitchen.
    if (hasSeenKilling())
      return morvena(['lowConcern', 'Breakfast. I made too much. I was thinking of the neighbors.']);
    // Changes only the words. What is picked up is called the Breakfast Snails either way, and an
    // unset flag gives the dumplings.
    return SAVE.data.b.snail_pie
      ? morvena(['XD', 'Breakfast! Are those snails? They were. Now they are breakfast.'])
      : morvena(['XD', 'Breakfast! If anybody minds snails, they are dumplings.']);
  },
  breakfast: think('You take the Breakfast Snails.', 'They were laid out in a smile.'),
  breakslow: bagFull('The snails are in no hurry.'),

  // Morvena sees what becomes of her cooking.
  drop_pie: seated(['shock', 'On the floor? Well. The floor has never had any.']),
  drop_pie3: seated(['lowConcern', 'Leave it there. It has been through enough.']),
  drop_snails: seated(['dreamworks', "There go the snails. That's as far as they ever got."]),
  eat_pie: seated(['XD', "You're eating it! Where I can see! Get the crumbs, too."]),
  eat_snails: seated(['blush', "You went back for the last one. So do I, when I'm alone."]),
};
