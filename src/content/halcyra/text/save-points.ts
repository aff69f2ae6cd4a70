import { isHotelAvoided } from '../story';
import { sight, tell } from './lines';

const stageDoor = sight('a_aftershow', {
  rescued: 'There are flowers on the floor. You put them in water.',
  beside: ['plainClosed', 'No flowers. I have had worse evenings.'],
  empty: "There's a vase by the stage door. Nobody knew who it was for.",
  moving: ['By the stage door everybody writes their name on the wall.', "There's a pen for you."],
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
      empty: "There's a tray of drinks on the rail. The ice has melted in all of them.",
      moving: ['The last tray of drinks is out on the rail.', 'One glass has a bendy straw.'],
      usual: ["There's a drink on the rail.", 'The label says WELCOME, in shaky letters.'],
    }),
  },
  a_elevator1: {
    name: 'Lower Lift',
    text: sight('a_elevator1', {
      rescued: 'The lift opens by itself. You were expected.',
      beside: ['plainClosed', 'Up. Always up. I could get used to it.'],
      empty: 'The lift waits with its doors open. It has waited all day.',
      moving: ['The lift says goodbye to everybody, floor by floor.', 'It holds the doors for you.'],
      usual: ["There's a stool by the lift, for anybody who's been running.", "It's just your size."],
    }),
  },
  a_vexalon2: {
    name: 'Second Studio',
    text: sight('a_vexalon2', {
      rescued: 'The stage is dark. You take a bow.',
      beside: ['plainClosed', 'A stage, and nobody to tell us where to stand.'],
      empty: 'The seats are numbered. Somebody left a coat on number one.',
      moving: ['The curtain is being folded. It takes the whole cast.', 'You hold a corner.'],
      usual: ["There's a glass of water behind the curtain.", "It's for whoever goes on next."],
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
      empty: 'The rail has been polished up to here. The cloth is on the floor.',
      moving: ['Somebody tied a ribbon across the bridge.', "You're allowed to go under it."],
      usual: ["There's a thermos by the bridge.", 'It has two cups, in case you meet somebody.'],
    }),
  },
};
