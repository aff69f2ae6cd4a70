/*
 * Holds the words for the whole fight with the mad dummy, through its phases to the arrival of
 * Sullimoop. He has two tempers: with the Outlands empty he is satisfied, otherwise irate. His
 * name, the first acts and the opening status ask for this at each call, so they agree with each
 * other. Most other lines are built once at loading, with separate keys for the glad ones. Two
 * entries, the repeated talk and the last talk of the second phase, are lists of line lists, so
 * one of them has to be picked before it can be shown.
 */
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { areOutlandsEmpty } from '../../story/run';

/** What the dummy says while it is angry, each line with the face for it. */
const angry = (...lines: string[]) => lines.map((line, index) => `<11>${index ? '' : '{#p/basic}'}{~}${line}`);
/**
 * Differs from the angry bubbles in its width. The speaker is named in the first line alone and
 * the following ones rely on it, so they have to be shown in order: pleased('Oh.', 'For me?')
 * gives "<08>{#p/basic}{~}Oh." and "<08>{~}For me?".
 */
const pleased = (...lines: string[]) => lines.map((line, index) => `<08>${index ? '' : '{#p/basic}'}{~}${line}`);

/** The mad dummy, the youngest cousin, who has kept every receipt. */
export const madDummy = {
  // A function, where the crystal and Gyrolla have a plain string, so it has to be called to get
  // the name.
  name: () => (areOutlandsEmpty() ? '* Satisfied Dummy' : '* Irate Dummy'),
  // The box repeats the name in capitals, so both have to follow the same condition. The numbers
  // change with it: 0 and 0 when satisfied, 30 and 255 when irate.
  act_check: () =>
    areOutlandsEmpty()
      ? ['<32>{#p/story}* SATISFIED DUMMY - ATK 0 DEF 0\n* Would recommend you.']
      : ['<32>{#p/story}* IRATE DUMMY - ATK 30 DEF 255\n* Can only be hurt by his own opinion.'],
  // The blush has no speaker cue and stands in brackets, so it goes on in the player's voice. The
  // satisfied answer switches to the narrator and needs a cue for that.
  act_flirt: () =>
    areOutlandsEmpty()
      ? ['<32>{#p/human}* (You admire the stitches.)', "<32>{#p/story}* The dummy says it's all thanks to you."]
      : ['<32>{#p/human}* (You say anger suits him.)', '<32>* (He blushes. Furiously.)'],
  // Here the condition stands inside the array, since either temper has exactly one line.
  act_hug: () => [
    areOutlandsEmpty()
      ? "<32>{#p/human}* (You hug him. He's very light.)"
      : "<32>{#p/human}* (You hug him. He's vibrating.)",
  ],
  // The satisfied dummy gets two boxes and the irate one gets one, so the length of the list can't
  // be relied on.
  act_slap: () =>
    areOutlandsEmpty()
      ? ['<32>{#p/human}* (You slap him.)', '<32>{#p/story}* He thanks you. He has taken up enough of your time.']
      : ['<32>{#p/human}* (You slap him. He notes it.)'],
  // The repeats below don't ask about the Outlands: all three are written for a dummy who is still
  // complaining.
  act_talk: () =>
    areOutlandsEmpty()
      ? ['<32>{#p/human}* (You ask how he is.)', '<32>{#p/story}* Never better. There is nobody left to mention.']
      : [
          '<32>{#p/human}* (You ask what is wrong.)',
          '<32>* (He tells you.)',
          '<32>* (You wait for a gap. There is no gap.)',
        ],
  // To somebody who asks him again, in turn.
  act_talk2: [
    ['<32>{#p/human}* (You ask what is wrong.)', "<32>* (He's still answering from last time.)"],
    ['<32>{#p/human}* (You ask him again.)', '<32>* (He says you interrupted. He starts over.)'],
    ['<32>{#p/human}* (You ask how long this will take.)', '<32>* (He says he has forty years to get through.)'],
  ],
  // Later statuses don't choose by themselves. The irate and the glad ones have keys of their own,
  // and the choice between them has to be made where they are used.
  status1: () => [
    areOutlandsEmpty()
      ? '<32>{#p/story}* The dummy has been looking forward to you.'
      : '<32>{#p/story}* Somebody would like a word with you. Several, in fact.',
  ],
  randStatus1: ['<32>{#p/story}* The dummy shakes with rage. His spring squeaks.'],
  randStatus2: ['<32>{#p/story}* The dummy quotes himself.'],
  randStatus3: ['<32>{#p/story}* What flies up from below hits him, if you step aside in time.'],
  randStatus4: ["<32>{#p/story}* There's a smell of wool and warm iron."],
  randStatus5: ["<32>{#p/story}* Somewhere the small dummies are whispering. It's about you."],
  randStatus6: ['<32>{#p/story}* The dummy has lost his place in the list. He blames the list.'],
  randStatus7: ["<32>{#p/story}* Some of the wool on the floor is his own. He doesn't look down."],
  randStatus8: ['<32>{#p/story}* A hug would calm him down for a while. He would deny it.'],
  // Once the deluxe model is there.
  robotStatus1: ['<32>{#p/story}* Something beeps. It has found you, and wants a signature.'],
  robotStatus2: ['<32>{#p/story}* The deluxe model reads out its own warranty. It is short.'],
  robotStatus3: ["<32>{#p/story}* The beeping gets slower. The dummy says it's only warming up."],
  gladStatus1: ['<32>{#p/story}* The dummy smiles. Nobody told him to stop.'],
  gladStatus2: ['<32>{#p/story}* You can hear the dust settle.'],
  gladStatus3: ['<32>{#p/story}* The dummy has all the time in the world.'],

  boredTalk: angry(
    '{#x3}Hello?',
    "{#x3}You're not even TRYING.",
    '{#x1}Forty years I wait for somebody...',
    '{#x5}...and they send a POLITE one.',
    '{#x6}My cousin is polite.',
    '{#x6}They kept him in a corner.',
    '{#x3}Fine. We are closed.',
    '{#x2}Keep the receipt.',
  ),
  fightFail: angry(
    '{#x1}No, no, NO!',
    '{#x3}You broke the body.',
    "{#x5}I'm just RENTING it!",
    '{#x1}Hit ME, if you can find me!',
  ),
  randTalk1: angry('{#x1}Forty years of getting HIT!'),
  randTalk2: angry('{#x3}They HIT us! None got BETTER!'),
  randTalk3: angry('{#x5}I want my stuffing BACK!'),
  randTalk4: angry('{#x3}Who do I complain to? ME?'),
  // Has three outcomes, where the later hug lines have one. It is a function because both the
  // state of the Outlands and the memory of the practice dummy are read when the hug happens.
  hugTalk1: () => {
    // Comes first, so in empty Outlands he is touched even if the player once hugged the practice
    // dummy. That memory counts just for the irate one: having hugged makes him recognize the
    // player, and any other outcome makes him ask.
    if (areOutlandsEmpty()) return pleased('Oh.', 'For me?', 'So this is it.', 'He never told me.');
    return SAVE.data.n.state_wastelands_dummy === outcome.wastelands_dummy.hugged
      ? angry("{#x4}YOU! You're the hugger!")
      : angry('{#x3}What are you DOING?');
  },
  hugTalk2: angry("{#x6}Stop that. I'm WORKING."),
  hugTalk3: angry('{#x5}This goes in the BOOK!'),
  hugTalk4: angry('{#x6}Hug me ALL day. I STAY mad.'),
  slapTalk1: angry('{#x2}Was that a COMMENT?'),
  slapTalk2: angry("{#x1}I'm writing that DOWN!"),
  slapTalk3: angry('{#x4}Page NINE already!'),
  slapTalk4: angry('{#x5}I need a new PEN!'),
  gladTalk1: pleased('You hit them ALL!'),
  gladTalk2: pleased('My cousin is safe!'),
  gladTalk3: pleased('Five stars!'),
  gladTalk4: pleased('So much room.'),
  gladTalk5: pleased('So quiet.'),
  gladTalk6: pleased('Hello?'),

  phaseChange1: angry(
    '{#x2}Ow! Who threw that?',
    '{#x6}...I threw that.',
    '{#x1}Nothing hits the {@fill=#f00}DUMMY{@fill=#000}!',
    '{#x5}For ONCE in my life, {@fill=#f00}NOTHING{@fill=#000}!',
    '{#x4}Everybody! AGAIN!',
  ),
  changeStatus1: ['<32>{#p/story}* You can hear the small dummies line up. Nobody told them what for.'],
  phase2Talk1: angry('{#x1}I have a LIST!'),
  phase2Talk2: angry('{#x3}Item one: elbows.'),
  phase2Talk3: angry('{#x1}Item two: MORE elbows!'),
  phase2Talk4: angry('{#x5}Item three! Nobody ever said HELLO!'),
  phase2Talk5: angry('{#x3}My cousin just SITS there!'),
  phase2Talk6: angry('{#x5}SOMEBODY has to be angry!'),
  phase2Talk7: angry('{#x6}Are you still here?'),
  // The list has an end, and his anger doesn't: from here on one after the other, again and again.
  phase2Talk8: [
    angry('{#x1}NEXT!'),
    angry('{#x3}Item four: your SHOES!'),
    angry('{#x2}Who keeps throwing my OWN things?'),
    angry('{#x1}Take a NUMBER!'),
    angry('{#x5}Forty years, and no REFUND!'),
    angry('{#x4}Those are for YOU! Not for me!'),
    angry('{#x3}Item five: who let you DODGE?'),
    angry('{#x6}Where was I? Item ONE.'),
  ],

  phaseChange2a: angry('{#x2}ENOUGH!'),
  phaseChange2b1: angry(
    '{#x3}Look at you all.',
    '{#x3}Wool. Nothing but WOOL.',
    "{#x1}I'm taking you BACK to the store!",
  ),
  phaseChange2b2: angry('{#x4}I kept the RECEIPT!'),
  phaseChange2c: angry('{#x4}Here comes the DELUXE model!', '{#x4}No wool! No feelings!', '{#x1}Batteries INCLUDED!'),
  changeStatus2: ["<32>{#p/story}* There's a delivery. It ticks."],
  phase3Talk1: angry('{#x4}Feel the QUALITY!'),
  phase3Talk2: angry('{#x3}Why is it reading ME the manual?'),
  phase3Talk3: angry('{#x6}Which button says STOP?'),
  phase3Talk4: angry('{#x2}It wants a DEPOSIT!'),

  phaseChange3a1: angry('{#x2}It stopped.', '{#x5}BATTERIES! You said INCLUDED!'),
  phaseChange3a2: angry('{#x1}Fine. FINE!', '{#x4}I brought one from HOME!'),
  phaseChange3b: angry('{#x4}DODGE THIS!'),
  phaseChange3c1: angry('{#x3}...', '{#x6}That was my only one.'),
  phaseChange3c2: angry('{#x5}It was a PRESENT!', '{#x5}From my COUSIN!', '{#x1}It was for BREAD!'),
  phaseChange3c3: angry('{#x6}I like bread.'),
  phaseChange3c4: angry("{#x1}I don't NEED bread!"),
  phaseChange3c5: angry('{#x4}I can be angry ALL DAY!'),
  phaseChange3d: angry('{*}{#x4}ALL DAY! ALL NIGHT!{%}'),
  phaseChange3e: angry(
    '{*}{#x2}Ow. Why is it WET?{^20}{%}',
    "{*}{#x3}It doesn't rain in here.{^20}{%}",
    '{*}{#x6}Who is crying?{^20}{%}',
  ),
  // Sullimoop speaks here, so the lines are written out: angry() would name the wrong speaker. Two
  // lines are fixed and three more are spread in behind them, which makes five either way. If the
  // player struck him while he was sulking, he recognizes them and leaves by himself; any other
  // saved outcome gets the milder three.
  final1: () => [
    "<11>{#p/sullimoop}{~}Hello. It's Sullimoop.",
    '<11>{~}I think I cried on somebody.',
    ...(SAVE.data.n.state_wastelands_sullimoop === outcome.wastelands_sullimoop.struckSulking
      ? ["<11>{~}Oh. It's you.", "<11>{~}You needn't do it again.", "<11>{~}I'll go by myself."]
      : ['<11>{~}You looked busy.', '<11>{~}I can come back later.', "<11>{~}You needn't visit. I live here."]),
  ],

  epiphaNOPE1: angry('{#x3}Is that a COUPON?'),
  epiphaNOPE2: pleased('No need. Thank you.'),
};
