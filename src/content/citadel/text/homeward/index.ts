// A player who walks home through the old rooms before the end is called by those who are on their way up.
import { bare, morvena, osbrick, tessop, vexalon, zimble } from '../lines';

/**
 * Puts the ring before and the click after whatever is said, so two lines more come out than went
 * in; with nothing passed, the phone rings and clicks. It takes separate strings, which is why
 * each caller spreads the list it gets from `tessop` or `osbrick`. Both outer lines name their own
 * sound and set `event` themselves, so the click doesn't depend on who spoke last. The lines
 * between are passed on untouched and in order.
 */
const call = (...lines: string[]): string[] => [
  '<32>{#s/phone}{#p/event}* Ring, ring...',
  ...lines,
  '<32>{#s/equip}{#p/event}* Click...',
];

/**
 * These are finished lists, made once when the module loads. Nothing in them asks about the run,
 * so whoever picks a key has to know already that the call fits: that Nereth is alive to polish
 * something, say, before `brocall3` is used. The last entry goes without `call` on purpose of its
 * content: no phone rings, and two voices follow each other in one list, `zimble` first and then
 * `bare`. All of it is spread into `a_citadel.overworld` after the barrier and before the archive,
 * so a name used again in the archive would replace the one here.
 */
export const homeward = {
  overworld: {
    brocall1: call(
      ...tessop(
        ['smileSweat', "It's me! The field is the other way. That's fine! There's time."],
        ['neutralSweat', "Tonight we open the field! I'm telling everyone on my list."],
        ['theFactIs', "You were on it. So that's one down."],
      ),
    ),
    brocall2: call(
      ...tessop(
        ['shocked', "They want to c-come! I just asked if they'd like to know!"],
        ['smileSweat', 'Now there are sandwiches. I had no plan for sandwiches.'],
      ),
    ),
    brocall3: call(
      ...tessop(
        ['neutralSweat', "I called Nereth. She's coming. She just has to polish something first."],
        ['dontGetAllDreamyEyedOnMeNow', "She's been polishing for an hour. I can hear it from h-here."],
        ['shocked', 'She can hear me, too. Bye!'],
      ),
    ),
    brocall4: call(
      ...vexalon(
        'Good evening to my only listener! Applause. Thank you.',
        'I have no legs, no arms, and a front row seat. I am being pushed there by a ghost.',
        "He squeaks. No, that's the cart.",
      ),
    ),
    brocall5: call(
      ...osbrick(
        ['isThatSo', 'FRIEND! REGULATION 412: NOBODY GOES HOME HUNGRY.'],
        ['whatchaGonnaDo', 'I COOKED FOR TWO.'],
        ['nervousSweat', 'TWENTY TIMES. I HAVE TO CARRY IT NOW.'],
      ),
    ),
    brocall6: call(
      ...tessop(
        ['sideSad', "You're a long way down. One dot on my map. I gave you a color."],
        ['theFactIs', "Everyone asks where you are. I said you're saying good night."],
        ['worried', "A-are you? Or is there another way out? There isn't. I checked."],
        ['thatSucks', "You saw the pods. I closed one. I'd walk away from me, too."],
        ['sideSad', 'For nine years I wrote down that their hearts were fine.'],
        ['worried', 'You went in there and t-talked to them. I never thought of that.'],
        ['neutralSweat', 'I drew you a chart, to say thanks. It has one bar.'],
        ['smileSweat', 'So. Th-thank you. There, that was shorter.'],
        ['yeahYouKnowWhatsUp', 'The field has waited a hundred years. It can wait for you.'],
        ['sideSad', "I'd like you to be there. That isn't a fact. That's just me."],
      ),
    ),
    brocall7: call(
      ...morvena(
        ['compassionSmile', 'Now then. Is this the machine? It is. It beeped at me.'],
        ['straightUp', 'It keeps words warm until you have time. Like an oven.'],
        ['compassionSmile', 'I turned off the stove and went back to check.'],
        ['sincere', "I'm going up to the Citadel, too. I haven't been home in a while."],
        ['lowConcern', 'How long is a while? Long enough for him to have moved the spoons.'],
        ['compassion', 'I left in such a hurry, I took the kettle and forgot its lid.'],
        ['sincere', "I'm bringing the kettle. I expect he kept the lid."],
        ['straightUp', 'You wanted to go home once, and I stood in the door.'],
        ['compassionSmile', "I'm glad you were the stubborn one."],
        ['lowConcern', "My hat is on. I'm just waiting for my feet."],
        ['sincere', "Will you be there when I come in? The machine won't say."],
      ),
    ),
    /** Zimble has never been looked for, and so he has come himself. */
    brocall8: [
      ...zimble(
        ['nice', 'Welcome back! You have reached the beginning.'],
        ['nice', 'Step one: turn around. There is nobody left here.'],
      ),
      ...bare(
        ['evil', 'They have all gone up to see you off. All of them. In one place.'],
        ['evil', 'I never once got them into one place.'],
        ['evil', 'Thank you for choosing the Outlands.'],
      ),
    ],
  },
};
