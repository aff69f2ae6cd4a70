// What there is to fetch and to look at in Vexalon's kitchen. While he is on air he explains some of it himself.
import { isTavrinAlong } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { dark, sight, tell, think, vexalon } from '../lines';

/** What the player takes, and what makes one wonder about it. */
const found = (thing: string, doubt: string) => () => [...think(thing), ...(SAVE.data.b.oops ? [] : tell(doubt))];

/**
 * The ingredients are functions, because the doubt depends on a flag that is read when the thing
 * is taken. With oops set, ingredient1 is just "You take the sugar."; without it the black
 * triangle follows. Vexalon's prompts depend on nothing and are plain arrays. The 1 series goes by
 * how many things have been taken, the 2 series by how many are on the counter, so the letters a,
 * b and c stand for none, one and two.
 */
export const kitchenThings = {
  ingredient1: found('You take the sugar.', "There's a black triangle on the label. It must be very good sugar."),
  ingredient2: found('You take the syrup.', "It hums. It's in a good mood."),
  ingredient3: found('You take the oil.', 'It was made for hinges. You know this brand.'),

  vexalcrafter1a: vexalon("The shelf is BEHIND me! Three things! Take them! I've got my surprised face READY!"),
  vexalcrafter1b: vexalon('ONE! Two to go! My face is getting tired!'),
  vexalcrafter1c: vexalon("TWO! One to go! It's the one you DON'T have!"),
  vexalcrafter2a: vexalon("You have all THREE! Put them on the counter! It's the flat thing!"),
  vexalcrafter2b: vexalon('ONE is on the counter! Now the other TWO!'),
  vexalcrafter2c: vexalon('Two on the counter! The third one is in your HAND! We can all see it!'),

  // Tavrin's company is checked at each look, so the same bars get a remark from him when he is
  // there and plain narration when he isn't.
  laserbarrrier1: () =>
    isTavrinAlong()
      ? dark(['plain', 'Bars of light. He has locked himself out.'])
      : tell("Bars of light. They're warm, and they smell like toast."),
  laserbarrrier2: () => tell('Bars of light. The only way out is on the right, where the floor stops.'),
};

/** Something that Vexalon explains to a player who looks at it during the show. */
const prop = (key: string, explained: string, seen: Parameters<typeof sight>[1]) => {
  // sight is called once for each prop, when this module loads, and the function it returns is
  // kept. Calling it inside the returned function would make a new one at each look, and anything
  // it keeps between looks would be lost.
  const look = sight(key, seen);
  // Off air the argument can be left out. On air look() isn't called at all, so listening to
  // Vexalon doesn't count as a look: a player who asks about the globe during the show still has
  // the ordinary texts ahead of them.
  return (isOnAir = false): string[] => (isOnAir ? vexalon(explained) : look());
};

/**
 * Each name stands twice, as the property and as the key handed to sight, and the compiler doesn't
 * compare them, so they have to be renamed together. The shape of the variants is taken from
 * sight's own parameter, and a missing or misspelled one shows up here as a type error. The again
 * text is optional: only the globe and the machine with the lever have one. The beside entry is a
 * pair of face and line, while moving and usual are lists of lines.
 */
export const kitchenSights = {
  labchem: prop('labchem', 'Those are the SOUPS! The green one won a prize! It came in SECOND!', {
    rescued: 'Two bottles. One still bubbles.',
    beside: ['plain', 'Colored water. The only honest thing in this room.'],
    empty: 'Two bottles. One has boiled dry.',
    moving: ['Two bottles.', "They're being packed as SOUP."],
    usual: ['Two bottles that bubble.', 'Neither of them is food.'],
  }),
  labglobe: prop('labglobe', 'A GLOBE! Every kitchen has one! How else do you find the salt?', {
    rescued: 'A globe. You turn it until the sea is in front.',
    beside: ['furrow', 'Corrow. They have spelled it wrong.'],
    empty: 'A globe. It has stopped.',
    moving: ['A globe.', 'An arrow points off the side: WE ARE GOING THERE.'],
    usual: ['A globe.', "You look for Halcyra. It's not on there."],
    again: "You turn it. Halcyra isn't on the back, either.",
  }),
  labrando: prop('labrando', "That's the THING! It does the THING! Don't pull the LEVER!", {
    rescued: 'A machine with a lever. The handle is worn.',
    beside: ['plain', 'Pull it. No. It would please him.'],
    empty: 'A machine with a lever. The lever is up.',
    moving: ['A machine with a lever.', "All of Halcyra signed it, in case it's important."],
    usual: ['A machine with a lever.', 'You pull it. Somewhere a bird says "yes?"'],
    again: 'You pull it again. The bird has had enough.',
  }),
  labscope: prop('labscope', 'I use that to look at the BUDGET!', {
    rescued: "A microscope. There's a crumb in it.",
    beside: ['plain', 'He likes to be looked at closely. From afar.'],
    empty: 'A microscope. Nothing moves in it.',
    moving: ['A microscope.', "It's in a huge box marked SMALL THINGS."],
    usual: ['A microscope.', "There's a crumb in it, seen very close up. It waves."],
  }),
  labsink: prop('labsink', "The SINK! It's REAL! It cost more than I did!", {
    rescued: 'A sink. The faucet drips. You turn it off.',
    beside: ['plainClosed', 'Wash your hands, if you think it helps.'],
    empty: 'The sink drips.',
    moving: ['A sink.', 'It was too heavy to pack. It drips a little.'],
    usual: ['A sink with a real faucet.', 'The water is a drawing.'],
  }),
  labcounter: prop('labcounter', "That's the COUNTER! You put THINGS on it! That's the whole SHOW!", {
    rescued: "A counter. There's flour on it. You draw a door.",
    beside: ['plain', 'Flour. He really was going to bake.'],
    empty: 'A counter. The flour has been swept into a pile.',
    moving: ['A counter.', 'The flour says: BACK SOON.'],
    usual: ['A counter with flour on it.', 'Vexalon drew a star in it and signed it.'],
  }),
};
