// Down at the core, an hour later. Osbrick, Tibbra and the others who are left come there.
import { orvald, osbrick, plain, sullimoop } from '../lines';

/**
 * Makes a speaker who takes bare strings, where Osbrick and Orvald take pairs of a face and a
 * line. What comes back is a list of finished lines, which is what the two helpers below work on.
 * They touch opposite ends of it: cutOff adds its tag after the last line, fixed puts its tag
 * behind the leading number of the first. That is why they can be nested in either order. Neither
 * is made for an empty list: cutOff would turn it into a line reading "undefined", and fixed would
 * throw.
 */
const dummy = plain('basic');
/**
 * The braces in this argument are uneven. The first one closes a tag that plain has opened, and
 * the second tag stays open for plain to close. This works as long as plain puts its argument
 * between braces unchanged. A closing brace added here would show up as one too many in Tibbra's
 * lines.
 */
const tibbra = plain('basic}{#s/spiderLaugh');

/** The last words that anybody hears: what comes next doesn't wait for them. */
const cutOff = (lines: string[]): string[] => [...lines.slice(0, -1), `${lines.at(-1)}{%40}`];
/** What can't be skipped, since other things happen meanwhile. */
const fixed = ([line, ...others]: string[]): string[] => [line.replace(/^<\d+>/, '$&{*}'), ...others];

export const core = {
  coreboomA1: osbrick(['isThatSo', 'HALT, CORE.'], ['nervousSweat', 'I HAVE NO REGULATION FOR THIS. ONE MOMENT.']),
  coreboomA2: osbrick(['disbeef', 'IT DOES NOT LIKE THE REGULATION.']),
  coreboomA3: cutOff(dummy('Forty years of PRACTICE, and nobody ever practiced THIS!')),
  coreboomA4: cutOff(osbrick(['sad', 'I LEFT A LAMP ON. SOMEBODY MIGHT STILL...'])),
  coreboomA5: cutOff(dummy("There's nobody here? Then who do I COMPLAIN to?")),

  coretext1: tibbra(
    'Hold your threads, dearies. Nobody lets go before the verdict.',
    'The accused is very large, and very hot. Now, which of these is its switch?',
  ),
  coretext2: tibbra('There is no "less" here. There is only "more." Who builds such a thing?'),
  coreboomB1: tibbra('Order! I will have ORDER!'),
  coreboomB2: cutOff(dummy('I heard shouting! I LIKE shouting! What are we...')),
  coreboomB3: cutOff(tibbra('The court will now rise.')),

  coretext3: osbrick(
    ['isThatSo', 'HALT! I HAVE IT. I MADE IT BLUE.'],
    ['nervousSweat', 'BLUE THINGS ARE HEAVY. IT CANNOT GET AWAY.'],
  ),
  coretext4a: tibbra('You are the young man from the road. They said you were dead.'),
  coretext4b: osbrick(
    ['disbeef', 'I WENT HOME EARLY. IT IS A LONG STORY.'],
    ['nyeh', 'IT IS NOT A LONG STORY. THAT WAS ALL.'],
  ),
  coretext5a: osbrick(['isThatSo', 'HOW LONG DO WE HOLD IT? I HAVE PASTA ON THE{%}']).map(line =>
    line.replace('<18>', '<18>{|}'),
  ),
  coretext5b: tibbra('Until somebody comes, dear.', 'Does somebody usually come?'),
  coreboomC1: osbrick(['sad', 'NO.'], ['isThatSo', 'BUT I HAVE A GOOD FEELING ABOUT TODAY.']),
  coreboomC2: osbrick(['thisIsSoSad', 'IT WAS THE WRONG FEELING.']),
  coreboomC3: cutOff(tibbra('You did very well, dear.')),

  coretext6: dummy("So HERE you all are! I've waited forty YEARS for a fight, and you fight THAT?"),
  coretext7: osbrick(['isThatSo', 'THERE IS A PHONE ON THAT WALL. IT SAYS: CREW.'], ['nyeh', 'COMPLAIN TO THEM!']),
  coreboomD1: dummy(
    "It's ringing. It's ringing.",
    "It's THEIR phone. I can hear it ringing down there. Nobody's left.",
  ),
  coreboomD2: dummy('Hello? One of you? Only ONE?', 'It takes two, he says. The other one met a human.'),
  coreboomD3: cutOff(osbrick(['sad', 'THANK YOU ALL FOR COMING.'])),

  coretext8: dummy(
    "HELLO! Is that the crew? Your core is a DISGRACE, and I've been waiting for...",
    "Oh. You'll pull the lever. Both of you. Right away.",
    'THANK you. I never got an answer before.',
  ),
  coretext9: tibbra("It's sinking! Write that down, dearies. No, don't let GO to write it down!"),
  coretext10: dummy("They DID it? I hadn't even gotten to my second point!"),
  coretext11: tibbra('The accused shows remorse.'),
  coretext12a: osbrick(['AYAYA', 'APPROVED! WE ARE A TEAM! I SHALL MAKE BADGES!']),
  coretext12b: tibbra('Two sugars in mine, dear.'),
  coreboom12c: dummy("Hey! Why's it humming a different NOTE?"),
  coreboom12d: tibbra('It is rising again. Very slowly. It has all the time in the world.'),
  coreboom12e: dummy("They pulled it. There's only one lever. That WAS the lever."),

  coretext13: sullimoop(
    "Hello. It's Sullimoop. You needn't move over.",
    'I could hear it from my house. It hums in E flat, all alone.',
  ),
  coretext14a: osbrick(
    ['isThatSo', 'YOU SHOULD NOT STAND SO CLOSE.'],
    ['nervousSweat', 'NOW YOU ARE STANDING CLOSER.'],
  ),
  coretext14b: sullimoop(
    "It isn't angry. It's playing to an empty room. I know how that gets.",
    "I'll sit with it a while.",
  ),
  coretext15: cutOff(fixed(tibbra('Come back, dear! The court has not excused you!'))),
  coretext16: cutOff(fixed(dummy("COUSIN! Get out of there! ...He's SINGING."))),

  /** In the white, with only the wind, Sullimoop leaves a message. */
  coretext17: fixed(sullimoop("Hello. It's Sullimoop.", "You needn't look for me. I'm in here.")),
  coretext18: fixed(
    sullimoop('It just wanted somebody to join in.', "I'm all right. It's very warm, and nobody looks."),
  ).map((line, index) => (index ? line.replace(/^<\d+>/, '$&{*}') : line)),
  coretext19: sullimoop("My cousin will say I never go out. Tell him I've moved.", 'He can come on Sundays.'),

  coretext20: [
    ...orvald(['pensive', 'Mind the step. There is a hole in it now.']),
    ...osbrick(['ayoo', 'THE KING! EVERYBODY STAND UP STRAIGHT!']),
    ...dummy("I AM straight. I'm a POLE."),
    ...osbrick(['AYAYA', 'APPROVED!']),
  ],
  coretext21: orvald(['contemplative', 'You came down here without anybody asking.']),
  coretext22: dummy("Somebody had to COMPLAIN. ...Don't look at me like that. I'll get sawdust in my eye."),
  coretext23a: orvald(['pensiveSmile', 'And the court. I owe you three parking tickets.']),
  coretext23b1: tibbra('Four, Your Majesty.'),
  coretext23b2: tibbra('The court is moved. The court waives one.'),
  coretext24a: [
    ...osbrick(['ayoo', 'WE HELD IT, YOUR MAJESTY! WITH OUR HANDS!']),
    ...dummy("I don't HAVE hands!"),
    ...tibbra('Court is adjourned, dearies. You may let go now.'),
    ...osbrick(['isThatSo', 'MAY WE?'], ['nervousLaugh', 'I HAVE FORGOTTEN HOW.']),
  ],
  coretext24b: orvald(['pensive', 'Your brother would tell you a joke now.'], ['pensiveSmile', 'I do not know any.']),
  coretext25: [
    ...osbrick(['sad', 'HE NEVER FINISHED HIS SHIFT.'], ['isThatSo', 'SO I SHALL.']),
    ...dummy("I'll do Tuesdays. NOBODY complains on a Tuesday."),
    ...tibbra('Court is on Tuesdays, dear. Take Wednesdays.'),
    ...orvald(['pensive', 'Two people left in a ship. One is my son.'], ['hopeful', 'I will leave the light on.']),
    ...osbrick(['ayoo', 'THEN WE SHOULD CALL THEM! DO WE HAVE THEIR NUMBER?']),
  ],
  coretext26: fixed(osbrick(['nyeh', 'COME ALONG, ALL OF YOU. I HAVE PASTA ON THE STOVE.'])).map(
    line => `${line}{^40}{%}`,
  ),
  coretext27a: '<24>{*}{#p/event}{#i/3}The outpost went out at 11:11. It could be seen from very far away.',
  coretext27b: '<24>{*}{#p/event}{#i/3}The outpost is still there. Somebody left the light on.',
};
