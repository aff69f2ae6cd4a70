// What Tessop's machines show, and what she says at her desk.
import { haveAllGone, isKilled, isKillingRoute, isRescue, isThreatToTessop } from '#content/common/story/run';
import { pager } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isCaptainMissed, isTessopGlad } from '../../story';
import { ask, dark, notice, sight, tell, tessop, think } from '../lines';

/** Whether nobody has switched the computers on, or ever will again. */
const isOff = () => isRescue() || isKillingRoute() || isThreatToTessop() || isKilled('foundry_nereth');

/** The phone that Tessop has made for the player, and left where she isn't. */
export const machines = {
  // Two separate questions, one for each line: the room decides where the phone lies, and
  // isKillingRoute() decides what has become of the note. A room other than a_lab_downstairs gets
  // the desk. Both are asked when the text is wanted, so the function has to be called while the
  // player is still in the right room.
  phonegrabber1: () =>
    think(
      game.room === 'a_lab_downstairs'
        ? "There's a phone among the tools, with a note on it."
        : "There's a phone on the desk, with a note on it.",
      isKillingRoute()
        ? 'The note has been torn off. You take the phone.'
        : '"This phone starts the jet pads. Please go quickly." You take it.',
    ),
  phonegrabber2: ['<32>{#s/equip}{#p/human}* (You got a new phone. It starts jet pads.)'],
  // The limit is strict: at 0 or 1 the longer remark is heard, from 2 on the short one. The count
  // is only read here, so asking for the text twice doesn't move it on.
  phonegrabber3: () =>
    SAVE.flag.n.ga_tavrinGetThePhone > 1
      ? dark(['plain', 'The phone. Always the phone.'])
      : dark(['plain', 'She built that for a friend. How careless of her to have one.']),
};

/**
 * Shorthand for a screen with exactly these four cases; terminal4 also has a "beside" line and
 * therefore calls sight itself. Mind the order of the arguments: "rescued" and "empty" are both
 * plain strings, and "usual" and "moving" are both pairs, so the compiler won't notice if two of
 * them are swapped. The key repeats the name of the property by hand.
 */
const log = (
  key: string,
  usual: readonly [string, string],
  rescued: string,
  empty: string,
  moving: readonly [string, string],
) => sight(key, { usual, rescued, empty, moving });

/**
 * Texts that are the same for everybody are built once, when the module loads. Those that ask
 * about the run directly are functions, so that they see the save as it is at that moment. Whoever
 * reads this table has to cope with both, and with lablizard, which holds a pager one level down.
 */
export const overworldOfLab = {
  labdisplay: 'EXP $(x)\nHP $(y)\nG $(z)\nDIST $(w)',
  // Only a running computer asks a question. With any one of the four conditions in isOff() it
  // gets a bare notice, and there is nothing to answer. topdesk2 speaks of humming without asking
  // isOff() itself, so it fits only after the question.
  topdesk1: () =>
    isOff()
      ? notice("A computer. It's off.")
      : ask(tell('A computer. It hums like somebody thinking.'), 'Take a look?'),
  topdesk2: tell('You leave it alone. It keeps humming.'),
  topdesk3: tell('She was in the middle of something scientific.'),
  labstationA: tell('These are her notes. The most important part is drawn in red.'),
  labstationB: tell('It says "VEXALON." She was very kind when she drew him.'),

  terminal1: log(
    'terminal1',
    ['DAY 3294: CHECKED ON ALL SIX. ALL WELL.', 'BROUGHT SOCKS.'],
    'The screen is dark.',
    'DAY 3294: CHECKED ON ALL SIX. STAYED THERE.',
    ['LAST DAY: ALL SIX ARE UP.', 'ONE HAS MY SOCKS ON.'],
  ),
  terminal2: log(
    'terminal2',
    ['TODAY: BUILT A FLOOR THAT MOVES.', 'TOMORROW: BUILD AN OFF SWITCH.'],
    'The screen is dark.',
    'TODAY: TURNED THE SCREEN OFF. TURNED IT ON. STILL TRUE.',
    ['TODAY: PACKED THE FLOOR.', 'FELL DOWN.'],
  ),
  terminal3: log(
    'terminal3',
    ['BOOKS STARTED: 40. BOOKS FINISHED: 3.', 'CRIED AT: 43.'],
    'The screen is dark.',
    'BOOKS STARTED: 40.',
    ['BOOKS PACKED: 0.', 'READ AGAIN WHILE PACKING: 11.'],
  ),
  terminal4: sight('terminal4', {
    rescued: 'The screen is dark.',
    beside: ['ohReally', 'VISITORS TODAY: 1. They count us as one. Good.'],
    empty: 'VISITORS TODAY: 1. DOORS LOCKED: ALL.',
    moving: ['VISITORS TODAY: ALL.', 'DO I OWN CHAIRS?'],
    usual: ['VISITORS TODAY: 1. VISITORS THIS YEAR: 1.', 'WELCOME, 1!'],
  }),
  terminal5: log(
    'terminal5',
    ['WEATHER UP HERE: NONE.', 'CHANCE OF NONE TOMORROW: 100 PERCENT.'],
    'The screen is dark.',
    'WEATHER: QUIET.',
    ['WEATHER ON ORENTHE: RAIN!', 'REAL RAIN! BRING EVERYTHING!'],
  ),
  // This asks haveAllGone() and not isOff(), so the desk and the camera controls needn't change at
  // the same moment.
  labcamera2: () =>
    haveAllGone()
      ? notice('A panel with a sweater over it. She left without it.')
      : tell('The controls for her cameras. Only the ZOOM button is worn out.'),

  lablizard: {
    a: pager.create(
      0,
      () => {
        // The comparison is strict: a plot exactly at firstCorridor already counts as coming back.
        // Before that point only isTessopGlad() matters, and both versions must tell the way, the
        // door on the far right. The two later pages don't look at the plot at all.
        if (SAVE.data.n.plot < at.firstCorridor)
          return isTessopGlad()
            ? tessop(
                ['smileSweat', 'I c-can only help you from here. I have all the screens!'],
                ['inquisitive', "The way up is the door on the far right. I'll be watching!"],
              )
            : tessop(
                ['sideSad', "I'm calling everyone on my list. Some of them aren't answering."],
                ['theFactIs', "The way up is the door on the far right. I'll be watching."],
              );
        // Gladness is asked before the captain, so a glad Tessop never mentions Nereth's water
        // here, whatever isCaptainMissed() would say.
        if (isTessopGlad())
          return tessop(
            ['soAwesome', 'You came BACK! To see ME?'],
            ['nervousLaugh', 'I only have one chair. You get the half with the cushion.'],
          );
        // What is left is a Tessop who isn't glad. Both versions still say that the way on is up.
        return isCaptainMissed()
          ? tessop(['neutralSweat', "I'm just here to get more water for Nereth."], ['side', 'The way on is up.'])
          : tessop(
              ['neutralSweat', 'You came back down. The way on is up.'],
              ['side', 'I only have one chair. I need it today.'],
            );
      },
      () =>
        isTessopGlad()
          ? tessop(['dontGetAllDreamyEyedOnMeNow', "You're t-taller than on my screen. Four percent taller."])
          : tessop(['theFactIs', 'I still count your steps. It used to be more fun.']),
      () =>
        isTessopGlad()
          ? tessop(['side', "I count your steps. You're at ten thousand EXACTLY. Don't move!"])
          : tessop(['side', '...']),
    ),
  },
};
