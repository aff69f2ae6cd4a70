/*
 * Holds the lines of a conversation in a dark tunnel, numbered by stage, with letters where a
 * stage has more than one part. Each entry is a list of strings: the local `morvena` speaker turns
 * pairs of face and sentence into lines, and `think` lines are spread in between where the telling
 * leaves her voice. Nearly all of it is built once, when the module loads, and is the same for
 * every player. The last stage is a function, because its text depends on the save.
 */
import { portrayed } from '#content/common/text/lines';
import { SAVE } from '#game/save';
import { think } from './lines';

/** Morvena's mouth is seen in the room, too. */
const morvena = portrayed('morvena', '{#n1}');

/** Morvena, the caretaker, is on her way to the Citadel. She has come as far as the dark. */
export const tunnel = {
  darkmorvena1: [
    ...think('It is dark. You take hold of a sleeve.'),
    ...morvena(
      ['shock', "Who's there? I've got a book, and I'm not afraid to read it!"],
      ['compassionSmile', "Oh. It's you. I know that glove."],
    ),
  ],
  darkmorvena2: morvena(
    ['compassion', "Now then. What am I doing in here? I'm hiding from Orvald."],
    ['compassionSmile', 'At the field I asked him if the kettle was on. I was quite brave.'],
    ['straightUp', 'Then the field was open, and he looked at me.'],
    ['lowConcern', "I left him a long time ago. I said I'd be right back."],
    ['compassion', 'So I said I had to see to something. I walked very fast.'],
    ['sad', 'And then there was no lamp in this tunnel.'],
  ),
  darkmorvena3: morvena(
    ['concern', 'I could telephone him. Is that cowardly? It is polite.'],
    ['compassionSmile', 'Stay there. Hold the sleeve.'],
  ),
  darkmorvena4a: ['<32>{#p/event}{#s/phone}* Dialing...', ...morvena(['shock', "It's ringing! Why is it ringing?"])],
  darkmorvena4b: morvena(
    ['WTF', 'He picked up.'],
    ['straightUp', 'I hung up.'],
    ['blush', 'He said hello. He still says it as if he might trip over it.'],
  ),
  /** What the child has learned in the Citadel of Morvena's lamp. */
  darkmorvena5a: [
    ...morvena(['sad', 'I only need to know what to say. I had years to think of it.']),
    ...think('{#n1!}You tell her about the lamp. She left one on in the Citadel, too.'),
    ...morvena(
      ['shock', 'Who told you that? I never told anybody.'],
      ['sad', 'It stood in the window, on the stairs. I filled it before I went.'],
      ['lowConcern', 'I told myself that I had forgotten it.'],
      ['cry', 'You do not fill a lamp and then forget it.'],
      ['cryLaugh', 'Is it still on? It is. He never could put out a lamp.'],
    ),
  ],
  darkmorvena5b: morvena(['sad', "Go on ahead, traveler. I'd like to stand here for one more page."]),
  darkmorvena6: morvena(
    ['compassion', "I won't miss the ship. It's two chapters from here."],
    ['compassionSmile', "Thank you for the glove. It's a good one to be found by."],
  ),
  // The flag is read when the line is asked for. As a plain value like its neighbours, this entry
  // would be settled at module load, and a flag set later in play would change nothing. With the
  // flag true she has her "hello"; with it false or not set she is still stuck at the kettle. Both
  // branches end on the same promise about the ship, so whatever follows can count on it having
  // been said.
  darkmorvena7: () =>
    SAVE.data.b.c_state_secret1_used
      ? morvena(
          ['compassionSmile', 'I know what to say now. It is "hello." The wall was very taken with it.'],
          ['sincere', "I'll see you on the ship."],
        )
      : morvena(
          ['concern', "I've gotten as far as the kettle. That's as far as I got last time."],
          ['compassionSmile', "I'll see you on the ship."],
        ),
};
