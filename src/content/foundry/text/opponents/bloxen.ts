// Bloxen was one tile among four hundred, until it fell off the wall. It wants to be looked at before it is praised.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Texts come in two forms. Plain lists carry their tags and star by hand, `<32>` for what is told
 * and `<11>` for what Bloxen says, while `status` is given bare sentences, one for each companion
 * who has something to say. Every such call has an `alone` line, and a new one should have it,
 * too. ATK 8 and DEF 2 are typed into four check texts, so a change to the numbers has to be made
 * in each. The `_bullied` acts repeat the plain act's line and add a second, so both copies must
 * be kept alike.
 */
export const bloxen = {
  name: '* Bloxen',
  act_check: status({
    tavrin: 'It looks at itself, so that we need not.',
    alone: 'BLOXEN - ATK 8 DEF 2\n* You look at it, tile by tile. It has been waiting for that.',
  }),
  act_check2: ["<32>{#p/story}* BLOXEN - ATK 8 DEF 2\n* Doesn't want to look in the mirror now."],
  act_check3: ['<32>{#p/story}* BLOXEN - ATK 8 DEF 2\n* You can use the mirror, too.'],
  act_check4: ['<32>{#p/story}* BLOXEN - ATK 8 DEF 2\n* Feels rather warm for a tile.'],
  act_praise: ['<32>{#p/human}* (You say it is beautiful.)'],
  act_praise_bullied: ['<32>{#p/human}* (You say it is beautiful.)', '<32>{#p/story}* It wonders what the catch is.'],
  act_insult: ['<32>{#p/human}* (You say it belongs in a bathroom.)'],
  act_insult_bullied: ['<32>{#p/human}* (You say it belongs in a bathroom.)', '<32>{#p/story}* It agrees.'],
  act_flirt: ['<32>{#p/human}* (You say the mirror is jealous.)'],
  act_flirt_bullied: ['<32>{#p/human}* (You say the mirror is jealous.)', "<32>{#p/story}* It doesn't ask why."],

  idleTalk1: ['<11>{#p/basic}{~}Praise me! No, LOOK first!'],
  idleTalk2: ['<11>{#p/basic}{~}Which side is best? All six!'],
  idleTalk3: ['<11>{#p/basic}{~}Some fall. I LANDED!'],
  idleTalk4: ['<11>{#p/basic}{~}You blinked! Again!'],
  insultIdleTalk1: ['<11>{#p/basic}{~}I was on a wall once.'],
  insultIdleTalk2: ['<11>{#p/basic}{~}I saw so much soap.'],
  insultIdleTalk3: ["<11>{#p/basic}{~}Don't look. Nobody did."],
  realTalkY1: ['<11>{#p/basic}{~}You look nice, too. Here!'],
  realTalkY2: ['<11>{#p/basic}{~}My back is chipped. Shh!'],
  realTalkY3: ['<11>{#p/basic}{~}I could put the mirror down.'],

  checkTalk: ['<11>{#p/basic}{~}You LOOKED! And? What? Say it!'],
  checkPostInsultTalk: ["<11>{#p/basic}{~}You're looking again. Why?"],
  complimentTalk1: ["<11>{#p/basic}{~}You didn't even look!"],
  complimentTalk2: ['<11>{#p/basic}{~}They say that to soap.'],
  complimentTalk3: ['<11>{#p/basic}{~}Which tile? You see? LOOK!'],
  complimentPostInsultTalk1: ['<11>{#p/basic}{~}Do you mean the wall?'],
  realTalk1: ['<11>{#p/basic}{~}You mean it. You mean ME.'],
  insultTalk1: ['<11>{#p/basic}{~}That was my good side.'],
  shockTalk1: ['<11>{#p/basic}{~}But you looked at me.'],
  flirtTalk1: ['<11>{#p/basic}{~}It IS! It told me so!'],

  status1: status({
    tavrin: 'Something shiny wants to be looked at. Do not look at it.',
    bimm: "It's so shiny! Can I look at it? I'm looking at it!",
    hushed: "It has a mirror. I don't want to look right now.",
    alone: 'Something shiny steps in your way and waits to be looked at.',
  }),
  randStatus1: status({ alone: 'Bloxen shuts its eyes, so that you can look in peace.' }),
  randStatus2: status({
    bimm: 'It fell off a wall? I fall off things ALL the time!',
    hushed: 'It fell off a wall, and it got up again. I like that.',
    alone: 'Bloxen has polished each of its feathers. Some of them squeak.',
  }),
  randStatus3: status({ alone: 'Somewhere there is a wall with a square where a tile is missing.' }),
  randStatus4: status({ alone: 'Bloxen holds its pose. It has rules: first you check, then you praise.' }),
  realStatus: status({
    bimm: "It's holding the mirror up for us! I'm in it! Hi, me!",
    hushed: "It's holding the mirror up for us. Please be nice to it.",
    alone: 'Bloxen holds up the mirror for you. It says that you match.',
  }),
  complimentStatus: status({ alone: 'Bloxen would like that better from somebody who had really looked.' }),
  complimentPostInsultStatus: status({ alone: 'Bloxen holds on to its mirror and waits to see if you mean it.' }),
  checkPostInsultStatus: status({ alone: "Bloxen lets you look. It doesn't expect much." }),
  insultStatus: status({
    bimm: "I don't think it belongs there. I think it's pretty.",
    alone: "Bloxen keeps its eyes shut. Tiles don't cry, it says.",
  }),
  shockStatus: status({ alone: 'Bloxen holds the mirror up, so that you can see who did that.' }),
  hurtStatus: status({
    tavrin: 'It is in pieces. It always was.',
    bimm: 'A tile came off. I picked it up. Can we put it back?',
    alone: 'A tile falls off Bloxen. One of the nice ones.',
  }),
  epiphany: epiphany(
    'Enough looks. Bye!',
    { bully: "I'll be a wall.", flirt: 'Two mirrors!', befriend: 'Look WITH me!', hug: 'Careful. I clink.' },
    'Back to the wall...',
    'Shiny! Like me!',
  ),
};
