/*
 * Holds what Morvena says when the child rings her, in a table looked up by place. An entry is
 * either a finished list of lines, built once when the module loads, or a function that picks a
 * speech when it runs, so a reader of the table has to handle both kinds. The functions choose by
 * the plot number, by a saved flag, or by whether a frog is found in 'main'. Nothing here writes
 * to SAVE; the table only reads what the story has set elsewhere. One entry, w_alley4, can come
 * out as an empty list, so no words at all is a possible answer too.
 */
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { byPlot, morvena } from '../lines';

/** In the party room: to a child who has heard the concert there together with Morvena, and to any other. */
const afterConcert = morvena(
  ['XD', "That's where the ghost played! I still hum it to the soup."],
  ['dreamworks', 'The soup comes in on the second beat.'],
);
/**
 * Covers more than its name says: the first speech belongs to the time up to at.fexa, the second
 * to the time after it, for a child who has not heard the concert with Morvena. Infinity lies
 * above any finite plot number, so the last entry has no upper limit and must stay last. What
 * byPlot gives back is a function, not lines. It is kept outside the table because w_party has to
 * look at the concert flag before the plot may decide.
 */
const beforeParty = byPlot(
  [
    at.fexa,
    ['compassionSmile', "Is that the party room? I've been invited."],
    ['lowConcern', "When? Six years ago. I'm still choosing a scarf."],
  ],
  [
    Infinity,
    ['XD', 'I went! I stayed for a whole song.'],
    ['blush', 'Somebody called me by my name, and not by my apron.'],
  ],
);

/** The child is back where Morvena looks after things. She is practicing not to come and see. */
export const outlandsCalls = {
  w_start: morvena(
    ['compassionSmile', "You're where you landed! I've swept around the drone."],
    ['sincere', 'The dent stays. I like to know where a thing began.'],
  ),
  w_zimble: morvena(
    ['concern', "It smells like flowers in there. I've never found where they grow."],
    ['lowConcern', 'I once put out a saucer of water, and by morning it was empty.'],
  ),
  w_entrance: morvena(['compassionSmile', 'There was a draft, so I put in a door. Now there are two drafts.']),
  w_lobby: morvena(['smallXD', 'Are you dancing with the door? That one likes to be led.']),
  w_tutorial: morvena(
    ['dreamworks', 'The three gates! They stay open now, so my button has time off.'],
    ['compassionSmile', 'I still step on it when I go by.'],
  ),
  w_dummy: byPlot(
    [at.osbrick, ['compassionSmile', 'Is he wearing his hat? Tell him I found the thread.']],
    [
      Infinity,
      ['concern', 'He has been so quiet lately. Quieter.'],
      ['lowConcern', 'I still say good morning. You never know who is in.'],
    ],
  ),
  w_coffin: morvena(
    ['compassionFrown', '...'],
    ['sad', "You found the key. Is it dusty in there? It can't be."],
    ['sad', 'I was there on Sunday.'],
    ['sincere', "Don't stay too long. They get a great deal of company from me."],
  ),
  w_danger: morvena(
    ['dreamworks', 'Are you by my riddle? Somebody reads it aloud every day now.'],
    ['dreamworks', "It's mostly me."],
  ),
  w_zigzag: morvena(
    ['straightUp', 'You cross the long room, and I wait at the end. Of a phone.'],
    ['smallXD', "So nothing has changed, except that I'm knitting."],
  ),
  // The frog is looked up inside the function, so the answer fits the moment of the call. Were
  // instance() run while the table is being built, one result would be frozen for the whole game.
  // Only whether something is found matters: a hit on w_mfrog gives the single cheerful line, and
  // no hit gives the two lines about the silence. The name looked up differs from the name of the
  // entry, so renaming one does not carry the other along.
  w_tadrook: () =>
    instance('main', 'w_mfrog')
      ? morvena(['XD', 'Is somebody shouting at you? How nice. I can hear it from here.'])
      : morvena(
          ['concern', 'Nobody is shouting at you there? Somebody always does.'],
          ['lowConcern', 'I used to mind it.'],
        ),
  w_candy: morvena(
    ['compassionSmile', "If the machine is empty, tell it I'm on my way."],
    ['compassionSmile', 'It gets so dramatic.'],
  ),
  w_puzzle1: morvena(['dreamworks', 'You may walk straight across now. I never could. I hop.']),
  w_puzzle2: morvena(
    ['compassionSmile', 'Those pads were meant to teach patience.'],
    ['compassionSmile', 'I fell asleep on the second one.'],
  ),
  w_puzzle3: morvena(
    ['lowConcern', 'This board has one row more than the other.'],
    ['lowConcern', 'I thought somebody might grow.'],
    ['sincere', 'Stand beside it. There. I knew it.'],
  ),
  w_puzzle4: morvena(['smallXD', "Is the floor winking at you? It's only being friendly. I wink back."]),
  w_mouse: morvena(
    ['straightUp', "Has the mouse paid? It's Monday. Three crumbs."],
    ['dreamworks', 'I put them back at night. They are always the same three.'],
  ),
  w_party: () => (SAVE.data.b.sulli_performance ? afterConcert : beforeParty()),
  w_moopy: morvena(
    ['compassionSmile', 'That corridor is clear now. I lay down in it myself, to see.'],
    ['compassionSmile', 'It is a good one.'],
  ),
  // Before the opera the boat brings nobody back.
  w_wonder: byPlot(
    [
      at.operaEnd,
      ['lowConcern', 'Is the boat there? It only goes to the city, and it never waits.'],
      ['sincere', "You needn't take it. You have such good boots."],
    ],
    [
      Infinity,
      ['sincere', 'You took the boat, and the boat came back with you in it.'],
      ['lowConcern', 'I had only ever seen the first half.'],
    ],
  ),
  // The first frog leaves when the child has hurt somebody, and the others when one of them has died.
  w_pacing: () =>
    instance('main', 'w_xfrog')
      ? morvena(['smallXD', 'Three frogs, one hall.'], ['smallXD', 'They take turns being the one in the middle.'])
      : morvena(['concern', 'Are all three frogs in the hall? No?'], ['lowConcern', 'They never used to go out.']),
  w_junction: morvena(['compassionSmile', 'One of those ways leads to my door. I only mention it.']),
  // Both speeches are about the same frog, once as company and once as an empty seat, so they must
  // stay on their own sides of the test. If w_afrog is found, Morvena quotes it; if not, she asks
  // after it and answers herself with "No?", which would be wrong with the frog standing there. A
  // call made before the frog leaves and one made after it can therefore differ, though the plot
  // number has not moved.
  w_annex: () =>
    instance('main', 'w_afrog')
      ? morvena(['dreamworks', 'The frog tells me how long people are gone. In seats.'])
      : morvena(
          ['concern', 'Is the frog there? It keeps a seat for everybody who leaves.'],
          ['lowConcern', 'No? Then keep one for the frog.'],
        ),
  w_courtyard: morvena(
    ['shock', 'I can see you!'],
    ['dreamworks', "That isn't me behind the curtain. It has always moved like that."],
  ),
  w_morvena_front: morvena(['XD', 'I can hear you with both ears, and only one is on the phone!']),
  w_morvena_hallway: morvena(['compassionSmile', 'Wipe your boots, and then do it again for me. I missed the sound.']),
  w_morvena_kitchen: morvena(
    ['straightUp', 'Take the blue cup. The other one is for show.'],
    ['dreamworks', 'What does it show? That there are two.'],
  ),
  w_morvena_living: morvena(
    ['compassionSmile', 'Hello? Yes, this is she.'],
    ['dreamworks', "I'm sorry, I have a visitor. May I call you back?"],
  ),
  w_morvena_morvena: morvena(['blush', "That's my room. There's nothing to see. Please shut the diary."]),
  w_morvena_tavrin: morvena(
    ['sincere', 'You took the phone to bed. So did I, at your age.'],
    ['compassionSmile', 'It was a can on a string. The other can was mine, too.'],
  ),
  w_alley1: morvena(
    ['compassionSmile', 'Nobody used to sweep there. Now somebody does.'],
    ['compassionSmile', 'She is very thorough.'],
  ),
  w_alley2: morvena(
    ['lowConcern', 'I drew that raincoat. A child had gone off without one.'],
    ['compassionSmile', 'It never rains there. I worry anyway.'],
  ),
  w_alley3: morvena(['sincere', 'That is where I stop talking.'], ['smallXD', "Listen to me! I'm still going."]),
  // Until the child has left Morvena stands there herself.
  w_alley4: () =>
    SAVE.data.n.plot < at.outlandsEnd
      ? morvena(
          ['dreamworks', "I'm right here, and it still rings. Is it always this loud?"],
          ['sincere', 'Go on. Call me from the next room. I should like that better.'],
        )
      : [],
  w_bridge: morvena(['smallXD', "It's a long bridge for waving, so I bought a flag."]),
  w_exit: byPlot(
    [
      at.outlandsEnd,
      ['lowConcern', 'I was going to count to a hundred before I worried.'],
      ['dreamworks', 'Fourteen. How did I get that far? I left some out.'],
    ],
    [
      Infinity,
      ['compassionSmile', "You're at the door. Coming or going? Don't tell me."],
      ['compassionSmile', 'I like them both.'],
    ],
  ),
};
