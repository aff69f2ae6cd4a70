import { SAVE } from '#game/save';
import { morvena } from '../lines';
import { byPlot } from './by-plot';

/** The child is back where she looks after things. She is practicing not to come and see. */
export const outlandsCalls = {
  w_start: morvena(
    [10, 'You are where you landed! I have swept around the drone.'],
    [14, 'The dent stays. I like to know where a thing began.'],
  ),
  w_zimble: morvena(
    [5, "It smells of flowers in there. I've never found one."],
    [17, 'I left a saucer of water out, once. It was empty in the morning.'],
  ),
  w_entrance: morvena([10, 'There is a draft there. I gave it a door. Now there are two drafts.']),
  w_lobby: morvena([6, 'Are you dancing to the door? It likes to be led, that one.']),
  w_tutorial: morvena([15, 'The three gates! Is the chair on your button?'], [10, "Don't sit down. It's at work."]),
  w_dummy: byPlot(
    [31, [10, 'Has he got his hat on? Tell him that I found the thread.']],
    [
      Infinity,
      [5, 'He has been so quiet lately. Quieter.'],
      [17, 'I still say good morning. You never know who is in.'],
    ],
  ),
  w_coffin: morvena(
    [24, '...'],
    [18, "You found the key. Is it dusty in there? It can't be."],
    [18, 'I was there on Sunday.'],
    [14, "Don't stay too long. It has had a great deal of company from me."],
  ),
  w_danger: morvena(
    [15, "I've put a new riddle on the screen. I don't know the answer yet."],
    [15, 'Do write if you do.'],
  ),
  w_zigzag: morvena(
    [13, 'You cross the long room, and I wait at the end. Of a phone.'],
    [6, 'So nothing has changed. But now I am knitting.'],
  ),
  w_tadrook: morvena([8, 'Is somebody shouting at you? How nice. I can hear it from here.']),
  w_candy: morvena([10, "If the machine is empty, tell it I'm on my way."], [10, 'It gets so dramatic.']),
  w_puzzle1: morvena([15, 'You may walk straight across now. I never could. I hop.']),
  w_puzzle2: morvena([10, 'Those pads were to teach patience.'], [10, 'I fell asleep on the second one.']),
  w_puzzle3: morvena(
    [17, 'This board has one row more than the other.'],
    [17, 'I thought that somebody might grow.'],
    [14, 'Stand beside it. There. I knew it.'],
  ),
  w_puzzle4: morvena([6, "Is the floor winking at you? It's only being friendly. I wink back."]),
  w_mouse: morvena(
    [13, "Has the mouse paid? It's Monday. Three crumbs."],
    [15, 'I put them back at night. They are always the same three.'],
  ),
  w_party: byPlot(
    [
      35,
      [10, "I can hear the party! I've been invited."],
      [17, 'Since when? Since six years ago. I am choosing a scarf.'],
    ],
    [Infinity, [8, 'I went! I stayed for a whole song.'], [7, 'Somebody called me by my name, and not by my apron.']],
  ),
  w_moopy: morvena([10, 'That corridor is free now. I lay down in it myself, to see.'], [10, 'It is a good one.']),
  w_wonder: morvena(
    [14, 'You took the boat, and the boat came back with you in it.'],
    [17, 'I had only ever seen the first half.'],
  ),
  w_pacing: morvena([6, 'Three frogs, one hall.'], [6, 'They take turns at being the one in the middle.']),
  w_junction: morvena([10, 'One of those ways leads to my door. I only mention it.']),
  w_annex: morvena([15, 'The frog has told me how long you were gone. In seats.']),
  w_courtyard: morvena(
    [16, 'I can see you!'],
    [15, 'That is not me behind the curtain. It has always moved like that.'],
  ),
  w_morvena_front: morvena([8, 'I hear you with both ears, and only one of them is on the phone!']),
  w_morvena_hallway: morvena([10, 'Wipe your boots, and then do it again for me. I missed the sound.']),
  w_morvena_kitchen: morvena(
    [13, 'Take the blue cup. The other one is for show.'],
    [15, 'What does it show? That there are two.'],
  ),
  w_morvena_living: morvena(
    [10, 'Hello? Yes, this is she.'],
    [15, "I'm sorry, I have a visitor. May I call you back?"],
  ),
  w_morvena_morvena: morvena([7, 'That is my room. There is nothing to see. Please shut the diary.']),
  w_morvena_tavrin: morvena(
    [14, 'You are in bed with the phone. So was I, at your age.'],
    [10, 'It was a can on a string. The other can was mine, too.'],
  ),
  w_alley1: morvena([10, 'Nobody used to sweep there. Now somebody does.'], [10, 'She is very thorough.']),
  w_alley2: morvena([10, 'There is a bench now. For people on their way out. Or in.']),
  w_alley3: morvena([14, 'That is where I stop talking.'], [6, 'Listen to me! I am going right on.']),
  // Until the child has left she stands there herself.
  w_alley4: () =>
    SAVE.data.n.plot < 16
      ? morvena(
          [15, 'I am right here, and still it rings. Is it always so loud?'],
          [14, 'Go on. Call me from the next room. I should like that better.'],
        )
      : [],
  w_bridge: morvena([6, "It's a long bridge for waving. I have bought a flag."]),
  w_exit: byPlot(
    [
      16,
      [17, 'I was going to count to a hundred before I worried.'],
      [15, 'Fourteen. How did I get that far? I left some out.'],
    ],
    [Infinity, [10, "You are at the door. Coming or going? Don't tell me."], [10, 'I like them both.']],
  ),
};
