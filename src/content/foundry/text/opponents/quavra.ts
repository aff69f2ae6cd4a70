// Quavra, a singer with her back to the audience, and her agent, on whom she stands and who adds the terms and
// conditions.
import { isBimmAlong, isKilled } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { SAVE } from '#game/save';

/** Whether Bimm joins in, which he doesn't since he has seen Tibbra die. */
const hasBimm = () => isBimmAlong() && !isKilled('foundry_tibbra');

/**
 * Only the line at index 0 gets the speaker tag, since 0 counts as false: sings('La', 'Oh') gives
 * <11>{#p/basic}{~}La and then <11>{~}Oh. The lines therefore belong together in that order, and a
 * later one shown alone would name no speaker. The entries below pass one line each, so each of
 * them carries the tag.
 */
const sings = (...lines: string[]) => lines.map((line, index) => `<11>${index ? '' : '{#p/basic}'}{~}${line}`);

/**
 * Gives the deed first and then one string for each answer, so a deed with one answer makes two.
 * The brackets around the deed and the stars are added here, and the texts passed in must come
 * without them. With no answer the deed stands alone.
 */
const tells = (deed: string, ...answers: string[]) => [
  `<32>{#p/human}* (${deed})`,
  ...answers.map(answer => `<32>{#p/story}* ${answer}`),
];

/**
 * Stats and clue share one string, split by the line break, so a check is a single entry and not
 * two. The figures are plain text: a change to her strength in the fight doesn't reach them, and
 * they stay the same through all seven checks.
 */
const check = (clue: string) => [`<32>{#p/story}* QUAVRA - ATK 6 DEF 2\n* ${clue}`];

/**
 * The checks, boos and songs are arrays made on import. humX1 to humX4 and wave2 are functions and
 * have to be called, and name is a bare string that already carries its star. Texts that vary with
 * the company go through status, and randStatus5 and creepStatus give it no hushed version, only
 * bimm and alone.
 */
export const quavra = {
  name: '* Quavra',
  act_check: check("Sings for the wall. The wall doesn't hum along. You could."),
  act_check2: check('Has turned around. It has been years.'),
  act_check3: check('Has found her second verse. Keep humming.'),
  act_check4: check('Is almost a star. One more hum, says the agent.'),
  act_check5: check("Her voice is gone. The agent isn't answering calls."),
  act_check6: check('Waits for you to be normal again. A tune would help.'),
  act_check7: check('Has forgotten the words. They were about you.'),
  act_boo1: tells('You boo.', "She knew somebody would. She was just hoping it wouldn't be you."),
  act_boo2: tells('You boo.', 'The agent was just going to suggest leaving.'),
  act_boo3: tells('You boo.', 'She had just turned around.'),
  act_boo4: tells('You boo.', 'She stops in the middle of a word. It was a nice word.'),
  act_boo5: tells('You boo.', 'She says thank you first. Somebody has to.'),

  status1: status({
    bimm: 'Is that a concert? Do we need tickets?',
    hushed: 'She has her back to us. We could go around her.',
    alone: 'Quavra stands on her agent, with her back to you. She hums a bit, and waits.',
  }),
  randStatus1: status({
    bimm: "She's facing the wrong way! Should we tell her?",
    hushed: "She can't see us. Maybe that's better.",
    alone: 'Quavra sings to the wall. There is room in it for a second voice.',
  }),
  randStatus2: status({
    bimm: 'I know that tune! I think I do! Hum it!',
    hushed: 'I know that tune. You hum it. I just want to listen.',
    alone: 'Quavra starts a tune and drops it. You could easily hum along.',
  }),
  randStatus3: status({
    bimm: 'The crab is counting us. There are two of us!',
    hushed: 'The crab is counting us. I stopped counting.',
    alone: 'The agent counts the audience, and counts it again. Still low.',
  }),
  randStatus4: status({
    bimm: "Why is she whispering? It's good!",
    hushed: "She's whispering. So am I.",
    alone: 'It smells like throat drops and stage fright.',
  }),
  randStatus5: status({
    bimm: "My mom hums when I'm scared. It works.",
    alone: "Quavra looks over her shoulder, sees you, and pretends she didn't.",
  }),
  hurtStatus: ["<32>{#p/story}* Quavra's voice is a thread. The agent holds her up."],
  creepStatus: status({
    bimm: 'She got all quiet. Can we do the humming?',
    alone: 'Quavra hides in her hair. Only a harmless tune would get through.',
  }),
  encourage1: status({
    bimm: 'She turned around! She has a face!',
    hushed: "She turned around. She isn't scared of us.",
    alone: 'Quavra has turned around. She would keep going, if somebody hummed.',
  }),
  encourage2: status({
    bimm: "That's the second verse! I didn't know there was one!",
    hushed: "There's a second verse. I want to hear all of it.",
    alone: 'Quavra sings louder. The agent hands out programs.',
  }),
  encourage3: status({
    bimm: "I want to clap, but then I'd miss it!",
    hushed: 'It feels almost okay while she sings.',
    alone: 'The steam hisses on the beat. The whole crossing hums.',
  }),
  encourage4: status({
    bimm: 'One more! One more! I said it first!',
    hushed: 'One more, and then everyone goes home.',
    alone: "Quavra takes a breath for the last verse. She's looking at you.",
  }),

  holdStatus: status({
    bimm: "She's holding the note! Hum, before she runs out of air!",
    hushed: "She's holding the note. I think it's your turn.",
    alone: 'Quavra holds the note and looks at you. This is where you hum.',
  }),
  holdStatus2: status({
    bimm: 'The crab is tapping its claw at us. We should hum!',
    hushed: 'The crab is looking at us. We should hum.',
    alone: "The agent taps the beat with one claw. It's your turn to hum.",
  }),

  hum0: tells('You hum. It sounds like a threat.', "She turns around anyway. It's the right key."),
  hum1: tells('You hum along.', 'She stops. She starts again. She turns around.'),
  hum2: tells('You hum the note she was afraid of.', 'She turns around, to see who found it.'),
  hum3: tells('You hum. You only know the one tune.', "It's hers. She turns around."),
  hum4: tells('You hum something harmless.', 'She turns around, carefully. All right. From the top.'),
  // The text never varies, yet it is a function like humX2 and humX4, which do look at the story,
  // so the four can be called in the same way. As a plain array it would fail when called.
  humX1: () => tells('You hum the second voice.', 'She has never had one. The agent asks what it costs.'),
  // hasBimm is asked at the moment of the hum, because the answer can change during a run. If Bimm
  // is along but foundry_tibbra has been killed, it is false and the steam joins in instead. The
  // deed is the same in both cases, and there are always two strings.
  humX2: () =>
    tells(
      'You hum and tap your foot.',
      hasBimm() ? 'Bimm taps, too, somewhere else.' : 'The steam joins in, right on the beat.',
    ),
  // Fixed text behind a function, as with humX1: neither Bimm nor the save is looked at.
  humX3: () => tells('You hum. Your eyes are shut.', "You miss the agent's dance. It's a good one."),
  // The flag is read when this is called, so a flirt from earlier in the same fight counts,
  // provided it has been saved by then. flirtText1 is only text and sets nothing itself. A flag
  // that was never set counts as false and leads to the plain ending with the laugh. Bimm plays no
  // part in it, unlike in humX2.
  humX4: () =>
    tells(
      'You hum the last verse with her.',
      SAVE.data.b.flirt_quavra
        ? 'She changes a word in it. The agent pretends not to have heard which.'
        : "It's over. Nobody coughs. Then she laughs, in the right key.",
    ),
  wave1: tells('You dance.', "She doesn't look up. She hears your shoes and hums a little faster."),
  // Has to be called, while wave1 just above is a finished array, so the two can't be swapped for
  // each other without a change at the caller. The second line hangs on the same test as in humX2:
  // with Bimm absent, or with foundry_tibbra killed, she sings in time with your feet.
  wave2: () =>
    tells(
      'You dance.',
      hasBimm() ? 'Bimm dances, too. It starts as a fall.' : "She sings in time with your feet. It isn't easy.",
    ),

  creepText1: tells('You tell her she has a beautiful back.', 'You hear her swallow. The agent swallows, too.'),
  creepText2: tells('You blow her a kiss.', 'The agent calls off the show. He keeps the kiss.'),
  flirtText1: tells('You ask for an encore. A private one.', 'She forgets the words.'),
  flirttoot: sings('La... la... what was it?'),
  awkwardtoot: sings('Is that one of mine?'),
  sadtalk1: sings("I'm not on yet."),
  sadtalk2: sings('Is anybody there... No!'),
  sadtalk3: sings('Just warming up...'),
  sadtalk4: sings('It starts on a... Which one?'),
  // In the middle of the song, to a player who has stopped humming.
  holdTalk1: sings('Laaaa... Are you coming?'),
  holdTalk2: sings('I can do that part again...'),
  talk3: sings('Oh, you know this...'),
  talk4: sings('...and then it goes up!'),
  talk5: sings('Nobody is leaving!'),
  talk6: sings('I wrote this one today...'),
  talk7: sings('Thank you! Good NIGHT!'),
};
