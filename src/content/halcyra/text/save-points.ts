/*
 * Names each place in Halcyra where a game can be saved and gives it a text. Almost every text is
 * a function that `sight` builds once, when the module loads, from an id and five wordings; none
 * of the code here picks between the five, as that is left to `sight`. The id handed over is the
 * same as the key of the entry. The stage door alone makes a choice of its own first, and only
 * then hands over to its five wordings.
 */
import { isHotelAvoided } from '../story';
import { sight, tell } from './lines';

/**
 * Built out here and not within the `a_aftershow` entry, because that entry has to choose between
 * this text and a note. The id still has to be the entry's key, so change the two together. As in
 * the other `beside` pairs, `plainClosed` comes before the sentence, and the order counts.
 */
const stageDoor = sight('a_aftershow', {
  rescued: 'The flowers in the pots are thirsty. You water them.',
  beside: ['plainClosed', 'Flowers in pots. Nobody threw any. I have had worse evenings.'],
  empty: "There's a chair by the stage door. The towel on it is dry.",
  moving: ['The good towel stays on its chair by the stage door.', 'Nobody dared to pack it.'],
  usual: ["There's a chair by the stage door, with a towel on it.", "It's the good towel."],
});

/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_halcyra = {
  a_start: {
    name: 'First Landing',
    text: sight('a_start', {
      rescued: 'You lean on the rail. The air is cool, and yours alone.',
      beside: ['plainClosed', 'Cool air. We shall not need to hurry anymore.'],
      empty: "There's a fan here, aimed at the way out of the works. It's still running.",
      moving: ['The fan goes last.', 'Somebody may still come out of the heat.'],
      usual: ["There's a fan here, aimed at anybody who comes out of the heat.", 'It nods.'],
    }),
  },
  a_path3: {
    name: 'Level One',
    text: sight('a_path3', {
      rescued: 'The flowers light up as you pass. They take turns.',
      beside: ['plainClosed', 'Lights to the end of the road. They will see us coming.'],
      empty: "There's a drink on the rail. The ice in it has melted.",
      moving: ['The last drink is out on the rail.', 'It got the good straw.'],
      usual: ["There's a drink on the rail.", 'The label says WELCOME, in shaky letters.'],
    }),
  },
  a_elevator1: {
    name: 'Lower Lift',
    text: sight('a_elevator1', {
      rescued: 'Ahead of you the lift opens by itself. You were expected.',
      beside: ['plainClosed', 'Up. Always up. I could get used to it.'],
      empty: "There's a stool by the rail. Nobody has run up here today.",
      moving: ['You can hear the lift say goodbye, floor by floor.', 'It holds the doors for you.'],
      usual: ["There's a stool by the rail, for anybody who's been running.", "It's just your size."],
    }),
  },
  a_vexalon2: {
    name: 'Second Studio',
    text: sight('a_vexalon2', {
      rescued: 'The stage is dark. You take a bow.',
      beside: ['plainClosed', 'A stage, and nobody to tell us where to stand.'],
      empty: 'The glass by the curtain is full. Nobody went on next.',
      moving: ['The glass by the curtain has been filled again.', "It's anybody's turn now."],
      usual: ["There's a glass of water by the curtain.", "It's for whoever goes on next."],
    }),
  },
  a_split: {
    name: 'Quiet Corner',
    text: sight('a_split', {
      rescued: 'The music from below is gone. You hum it.',
      beside: ['plainClosed', 'It is quiet here. Somebody left in time.'],
      empty: 'Two cushions. One has been sat on.',
      moving: ['You can hear them laugh, two floors down.', 'They saved you a spot.'],
      usual: ['Up here the music is just loud enough.', 'Somebody left two cushions, a little apart.'],
    }),
  },
  a_aftershow: {
    name: 'Stage Door',
    // A function of its own, so that `isHotelAvoided()` is asked each time the text is wanted and
    // not once at loading. While it holds, the note replaces all five wordings, `rescued` and
    // `beside` included. `tell` is given its line here and called on the spot, but `stageDoor` is
    // a function made earlier, hence its empty parentheses: without them the caller would get a
    // function in place of the text.
    text: () =>
      isHotelAvoided()
        ? tell('A note on the stage door: MOST GUESTS HAVE LEFT THE HOTEL, BECAUSE OF THE HUMAN.')
        : stageDoor(),
  },
  a_core_entry1: {
    name: 'Core Landing',
    text: sight('a_core_entry1', {
      rescued: "It's warm down here. You take your helmet off for a moment.",
      beside: ['plainClosed', 'It beats like a heart. We do not have to listen.'],
      empty: 'Gloves hang in a row on the wall, all of them in pairs.',
      moving: ['The core is being turned down, a little every hour.', 'It hums to itself.'],
      usual: ['A row of gloves. The smallest pair is new.', 'The tag says: VISITOR.'],
    }),
  },
  a_core_checkpoint: {
    name: 'Last Bridge',
    text: sight('a_core_checkpoint', {
      rescued: 'The bridge sways a little. It did that the first time, too.',
      beside: ['plainClosed', 'One more door, $(name). Then I shall tell you what I missed.'],
      empty: "There's a thermos by the door. Both cups are clean.",
      moving: ["There's a thermos by the door.", 'It is empty. Both cups have been used.'],
      usual: ["There's a thermos by the door.", 'It has two cups, in case you meet somebody.'],
    }),
  },
};
