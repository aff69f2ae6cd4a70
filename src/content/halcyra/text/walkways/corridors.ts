// Two corridors that go round, and Tessop, who has built them that way.
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { dark, sight, tessop } from '../lines';

/**
 * Used for the story reactions, which start with this line and have no click at the end. It
 * differs from loudRing only in lacking the phone cue.
 */
const ring = '<32>{#p/event}* Ring, ring...';
const loudRing = '<32>{#s/phone}{#p/event}* Ring, ring...';
const click = '<32>{#s/equip}{#p/event}* Click...';

/**
 * Frames the lines of a call with the loud ring and the click, so the entries under calls list
 * only what is said. Do not put ring or click inside the lines as well, or they would appear
 * twice.
 */
const call = (...lines: string[]) => [loudRing, ...lines, click];

/**
 * Asks whether the given room is among the nootflags. The set is read on each call, so the texts
 * that use it have to be functions; a list built at loading would miss rooms added later.
 */
const hasSkipped = (room: string) => world.nootflags.has(room);

/** A player who has left Nereth lying is told how far it is, and no more. */
const countdown = pager.create(
  0,
  tessop(
    ['cutscene3', 'You walked too far. I never built the rest.'],
    ['garboCenter', "Five more laps, and there's no floor. I can't nurse you, too."],
  ),
  tessop(['cutscene3', "Three more. I'm just saying it because it's a fact."]),
  tessop(['sideSad', 'One more.'], ['garboCenter', '...Just turn around.']),
);

/**
 * The help call is fixed and is built once, while texts that depend on the run are functions. In
 * puzzlestop1a the outcome for Nereth is read at every stop, and countdown is called only if she
 * was left lying. Other players never use up its pages, so its first warning, five laps, is still
 * unspent if that outcome comes about later. The story reactions do not go through call, because
 * they begin with the quieter ring and end without a click.
 */
export const corridors = {
  calls: {
    puzzlehelp: call(
      ...tessop(
        ['inquisitive', 'You found my corridor. It goes around and around!'],
        ['cutscene2', 'Walk up and watch the number. When it says zero, use the panel.'],
        ['smileSweat', 'If you get stuck, call me. Your phone has PUZZLE HELP now.'],
      ),
    ),
    /** The player has been here before, and only the corridors know it. */
    puzzlenoot1: () =>
      call(
        ...(hasSkipped('a_barricade1')
          ? tessop(['inquisitive', 'First the barricades, and now my corridor is open, too.'])
          : tessop(['inquisitive', 'My corridor is open. It never lets anyone out.'])),
        ...tessop(['side', "Either you're very good, or it has missed you."]),
      ),
    // The check looks at the first corridor, not at this one. If a_puzzle1 is among the flags,
    // Tessop says that the second one has opened "too"; if not, that word would refer to nothing,
    // and she speaks of the three locks instead. The call before it does the same with
    // a_barricade1. The closing line is shared by both branches.
    puzzlenoot2: () =>
      call(
        ...(hasSkipped('a_puzzle1')
          ? tessop(['neutralSweat', 'The second one has opened by itself, too.'])
          : tessop(['neutralSweat', 'This corridor has three locks. All three are open.'])),
        ...tessop(['haveSomeCompassion', "I'm not complaining. I'm g-glad you're out."]),
      ),
  },

  story: {
    puzzleReaction1: [
      ring,
      ...tessop(
        ['smileSweat', "You're out! I built it to stop salespeople. One took two days."],
        ['side', 'Vexalon has his studio next door. He says he just wants to bake.'],
        ['neutralSweat', "He doesn't own an oven."],
      ),
    ],
    puzzleReaction2a: [
      ring,
      ...tessop(
        ['smileSweat', "That's one! It wants three in a row."],
        ['cutscene2', 'The panel has new numbers now. Keep going from where you are.'],
      ),
    ],
    puzzleReaction2b: [
      ring,
      ...tessop(
        ['inquisitive', 'Two! One more.'],
        ['neutralSweat', "I'm standing on my chair. It turns. Please hurry."],
      ),
    ],
    puzzleReaction2c: [
      ring,
      ...tessop(
        ['smileSweat', "All three! You're out! It takes me four hours."],
        ['side', 'I was looking for my headlamp. It was on.'],
      ),
    ],
  },

  puzzle: {
    /** Farther out nothing has been built yet. */
    puzzlestop1a: () =>
      SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying
        ? countdown()
        : tessop(
            ['shocked', 'STOP! Stop, stop, stop! Not another step!'],
            ['worried', "I never built the rest! There's no OUT there!"],
            ['uhButHeresTheDeal', "Close your eyes. I'll put you ten laps back."],
          ),
    puzzlestop1b: pager.create(
      0,
      () => dark(['plain', 'Stop. There is nothing beyond this.'], ['plainClosed', 'We know what nothing is like.']),
      () => dark(['plainClosed', 'No further.']),
    ),
  },

  overworld: {
    puzzle1done: sight('puzzle1done', {
      rescued: "It's open. You leave it open.",
      beside: ['plain', 'It let us go. It had no choice.'],
      empty: 'The panel says WELL DONE and waits for somebody to agree.',
      moving: ['The panel says THANK YOU.', 'It says that to every box that goes by.'],
      usual: ['The panel says WELL DONE.', "There's a cookie taped under it."],
      again: 'The cookie is gone. There are no witnesses.',
    }),
  },
};
