import { face } from '#content/common/speech/expressions';
import { bare, morvena, type Said, zimble } from './lines';

/** In the box of a fight. */
const inBox = (...lines: Said<'zimble'>[]) =>
  lines.map(([look, line], index) => `<18>${index ? '' : '{#p/zimble}'}${face('zimble', look)}${line}`);

/** The welcome in the second room: a flower's, and then a better one. */
export const flower = {
  // Zimble rises. First and second appearance begin alike; the second notices.
  zimble1: zimble(['nice', 'Thank you for choosing the Outlands! Crashing counts as choosing.']),
  zimble2: zimble(
    // first time ever
    ['nice', "I'm Zimble. I come free with every guest."],
    ['grin', 'Step one: hold out your SOUL, where I can see it.'],
  ),
  zimble3: zimble(
    // second: broke off before anything happened
    ['side', "...You've seen this leaflet."],
    ['sassy', 'You closed it halfway through. I was reading aloud.'],
    ['nice', 'From step one, then. Hold out your SOUL.'],
  ),
  zimble4: zimble(
    // third
    ['sassy', "Third leaflet. I think you're collecting them."],
    ['nice', 'You know step one.'],
  ),
  zimble5: zimble(
    // every later time
    ['plain', 'SOUL. Out. Hold it.'],
  ),

  // In the battle box. x2 brings the pellets, x1 sends them: keep some thirty letters between the two.
  zimble10: inBox(['nice', 'Look, a whole one! Step two: take it for a walk.']),
  zimble11: inBox(['nice', 'Step three: {#x2}samples! Stay where you are. {#x1}We deliver.']),
  zimble12: inBox(['nice', '{#x2}We called. You were out. {#x1}Try being in.']),
  zimble13: inBox(['side', '{#x2}Third time. Nobody is out {#x1}three times.']),
  zimble14: 'Are we playing?', // written over zimble13, without codes
  zimble15: inBox(['evil', '{#v/1}Being hit counts as signing.']), // after the first hit
  zimble16: inBox(['sassy', "{#v/1}No. You're just quick."]), // after three volleys dodged
  zimble18: inBox(['evil', '{#v/1}Step four: shut your eyes and count to ten.']), // the ring closes

  // Broke off during the lesson: hit, not hit, and once more. Then zimble8, darkness, zimble17, the ring.
  zimble6: zimble(['nice', 'You! You walked off with my sample in you.']),
  zimble6a: zimble(['sassy', 'Out three times. And then you moved away.']),
  zimble7: zimble(['plain', "Twice now. It isn't even a long leaflet."]),
  zimble8: bare(['evil', 'I kept your place.']),
  zimble17: inBox(['evil', '{#v/1}Steps one to three: see last time.']),

  // From an earlier run, or from before the first save. No lesson; afterwards Zimble doesn't show himself here again.
  zimble9: zimble(
    ['nice', 'You again! One crash is an accident. Two is a vacation!'],
    ['side', "I'd give the lesson, but the management throws things."],
    ['plain', "{#v/1}So I'll be close by. You might look."],
  ),
  zimble9c: bare(
    // after Zimble's defeat
    ['side', '...'],
    ['plain', 'No steps today. Go up.'],
  ),

  // Killed many, then gave up. One of the seven stands in the middle: how far the player got.
  zimble9a: bare(
    ['plain', 'Last time you looked for me in every room.'],
    ['grin', 'You left nobody\n  in the way.'],
    ['kawaii', 'Only $(name) ever looked that hard.'],
  ),
  zimble9a1: bare(['plain', 'Cold, though. You gave up in the fog.']),
  zimble9a2: bare(['plain', 'Still cold. You got as far as the brothers.']),
  zimble9a3: bare(['plain', 'Getting warm. You were past the captain.']),
  zimble9a4: bare(['grin', 'Warm. I could hear your boots in the lab.']),
  zimble9a5: bare(['grin', 'Warmer! You had just switched off the television.']),
  zimble9a6: bare(['grin', 'Hot. There was one lizard between us.']),
  zimble9a7: bare(['plead', 'Burning. There was one door. One.']),
  zimble9a8: bare(['evil', 'You always stop before you find me.']),
  zimble9b: bare(
    // killed everybody, to the end
    ['side', 'We were out, $(name). I had hands again.'],
    ['plead', 'You were holding one. And you let go.'],
  ),

  // The fireball. Morvena glides in beside the battle box; no portrait, her figure talks.
  zimble19: ['<18>{#p/morvena}Go home, flower. Somebody is waiting up for you.'], // to the flower
  zimble20: ['<18>{#p/morvena}Are you in one piece? Nearly. Hold still.'], // to the child
  zimble22: morvena(
    // in the room, healed
    ['smallXD', 'There. That fire was meant for my kettle, so tea will be late.'],
    ['straightUp', "I'm Morvena. I look after whoever lands here. Mostly flour."],
    ['compassionSmile', 'Come home with me. It takes three spoonfuls of patience.'],
    ['straightUp', "Touch the lanterns. If you fall, you'll wake up by the last one."],
  ),
  zimble21: morvena(
    // in a later run: no flower, no fire, and Morvena is early
    ['shock', 'There you are.\n* I had my coat on before you crashed.'],
    ['straightUp', "I'm Morvena.\n* Have I said this?\n* I've said this."],
    ['compassionSmile', 'Lift your boots at the third slab, traveler. You trip there.'],
  ),
};
