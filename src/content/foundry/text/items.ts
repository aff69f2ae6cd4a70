/*
 * Supplies the words shown when an item is looked at, used or dropped, keyed by item id. Fixed
 * texts are handed straight to the shared builders, while texts that depend on the moment are
 * functions, so that the battle, the room and the save are read when the item is handled and not
 * when the table is built. A text is put together as a list of lines: the plain account first,
 * then whatever a dog, Gribb or Nereth adds if they are there. The functions only read the game's
 * state, except for dropping the snack, which also writes to the save.
 */
import { hasTooMuchGoneWrong, haveAllGone, isPlayerCruel, isRescue } from '#content/common/story/run';
import { armor, edible, food, isBleak, isNear, item, weapon } from '#content/common/text/items';
import { battler, instance, player } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { outcome, tome } from '#game/story';
import { gribb, nereth, tell, think } from './lines';

/** When there is nobody left to be pleased, things are only used up. */
const isGrim = () => isBleak() || hasTooMuchGoneWrong();

/** Something that only does its work in a battle, by what it is good for outside. */
const inBattle = (effect: () => string, idle: string): string[] =>
  battler.active ? [`<32>{#p/story}* ${effect()}`] : think(idle);

/** A small dog in a cage of light has opinions about the artifact. */
function askDog(): string[] | undefined {
  // One of these is enough to leave the dog out: a rescue, another room, or progress that has
  // reached `free` or gone past it. The answer is then undefined and not an empty list, because
  // the callers use `??` to put something else in its place, and `??` would let an empty list
  // through.
  if (
    isRescue() ||
    game.room !== 's_secret' ||
    SAVE.data.n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.free
  )
    return undefined;
  return SAVE.data.b.s_state_osbrsink
    ? tell('The dog puts a paw on it. The paw stays there.')
    : tell("The dog smells it. It isn't a bone.");
}

/**
 * True when something else reacts to the artifact, so that the line about no door opening is held
 * back. In a battle only the first living opponent is asked, and the optional chaining makes an
 * empty field count as no answer. Outside, it takes the room `f_truth`, an epiphany state of
 * exactly `hidden`, and somebody left; any later or earlier state brings the usual line back.
 */
const isAnswered = () =>
  battler.active
    ? Boolean(battler.alive[0]?.opponent.metadata.reactArtifact)
    : game.room === 'f_truth' && SAVE.data.n.epiphany === tome.hidden && !haveAllGone();

/** Gribb, who sells quiches by a sentry post, sees what becomes of them. */
const seenByGribb = (...says: string[]): string[] =>
  !battler.active && (instance('main', 'sentryskeleton') || isNear('gribb', player.position)) ? says : [];

const chew = edible({
  name: 'TZN Chew',
  short: 'TZN Chew',
  note: 'It chews back a little.',
  // Everybody gets the first line, but only a cruel player gets the rest. The sum stands in a
  // function, so the bonus is read at the time of the battle: with an `at_bonus of 3 it says "AT
  // up by 7!". Outside a battle that function isn't called, and the idle line is thought instead.
  // Nothing here raises AT; the number is only words, and has to agree with what the chew really
  // does.
  use: () => [
    ...think('You eat the chew. It takes a while to agree.'),
    ...(isPlayerCruel()
      ? [
          ...think('Your jaw feels strong. So do you.'),
          ...inBattle(() => `AT up by ${4 + battler.at_bonus}!`, "There's nobody here to show it to."),
        ]
      : []),
  ],
  drop: 'You stick the chew under a pipe. There are others.',
});

/**
 * Where an entry spreads a builder's result and then names `drop` or `info` again, the later one
 * wins. The order matters: with the spread put last, the builder's own version would replace the
 * function written here.
 */
export const items = {
  i_artifact: {
    ...item({
      name: 'Legendary Artifact',
      short: 'Artifact',
      effect: 'Old',
      note: 'It looks a lot like a door latch.',
      bleak: 'Old. It still clicks.',
      // After the click there are three ways on. If the artifact is answered, nothing more is said
      // here; otherwise the dog speaks if it can; and only if `askDog` gives undefined does the
      // line about the missing door follow.
      use: () => [
        ...think('You hold the artifact up. It clicks.'),
        ...(isAnswered() ? [] : (askDog() ?? think('No door opens. There is no door here.'))),
      ],
      drop: '',
    }),
    // The dog is asked here as well, but without a line to stand in for it. The `?? []` is needed,
    // since spreading undefined into a list throws.
    drop: () => [...think('You put the artifact down. It latches on to the floor.'), ...(askDog() ?? [])],
  },
  i_epiphany: item({
    name: 'Epiphany',
    effect: 'An idea',
    note: 'Point it at somebody who needs one.',
    bleak: 'A book with an idea in it.',
    // The first case that fits wins, so the order is part of the meaning. In a battle this adds no
    // lines at all. After that `ufokinwotm8` goes before a rescue: with both true, the player
    // knows how it ends.
    use() {
      if (battler.active) return [];
      if (SAVE.data.b.ufokinwotm8) return think('You open the book.', 'You know how it ends.');
      if (isRescue()) return think('You open the book.', 'It says what you were about to do.');
      return think('You open the book.', 'You understand everything. Then you turn the page.');
    },
    drop: 'You leave the book open for somebody else.',
  }),
  i_astrofood: food({
    name: 'Dried Dinner',
    short: 'Dinner',
    note: 'Soup, roast and pudding, in one brick.',
    use: 'You bite off the soup. The pudding comes with it.',
    spare: 'You eat the brick. It was mostly roast.',
    drop: 'You put the dinner down. Clonk.',
  }),
  i_sap: food({
    name: 'Crystal Sap',
    short: 'Sap',
    note: 'In a fight, it keeps healing you.',
    use: 'You drink the sap. You hum for a moment.',
    spare: 'You drink the sap. Somewhere a crystal hums back.',
    drop: 'You pour the sap out. It sets and points up.',
  }),
  i_goggles: armor({
    name: 'Headset',
    note: 'You only hear what you need to hear.',
    use: think('You put the headset on. The machines go quiet.'),
    drop: 'You take the headset off. The machines have missed you.',
  }),
  i_goggles_x: armor({
    name: 'Headset?',
    note: 'The left ear is for show.',
    use: think('You put the headset on. Half of the machines go quiet.'),
    drop: 'You take the headset off. Your left ear notices nothing.',
  }),
  i_padd: weapon({
    name: 'Datapad',
    note: 'Four strokes, and the last one counts.',
    use: think('You pick up the datapad. It wants your name first.'),
    drop: 'You put the datapad down. It logs that.',
  }),
  i_padd_x: weapon({
    name: 'Datapad?',
    note: "It's a notebook with a switch drawn on.",
    use: think('You pick up the datapad. You press the drawing.'),
    drop: 'You put the datapad down. You press OFF, to be polite.',
  }),
  i_punchcard: item({
    name: 'Punch Card',
    effect: 'A card',
    note: 'Good for one punch, it says.',
    bleak: 'It is only paper.',
    use() {
      // Without cruelty the card isn't punched. There is a line for it in a battle, and an empty
      // list outside one.
      if (!isPlayerCruel())
        return battler.active ? think('You hold up the card. This is a bad time for ice cream.') : [];
      // For a cruel player the sum works as it does for the chew, but from 2: an `at_bonus` of 3
      // gives "AT up by 5!".
      return [
        ...think('You punch the card. It was only paper.'),
        ...inBattle(() => `AT up by ${2 + battler.at_bonus}!`, 'That was it. All used up.'),
      ];
    },
    drop: 'You let the card go. It sails badly, because of the hole.',
  }),
  i_quiche: {
    ...edible({
      name: 'Quiche',
      note: 'Somebody left it under a bench, on purpose.',
      // Gribb's remarks are built in any case, and `seenByGribb` then decides whether they are
      // kept. In a battle, or with Gribb nowhere about, it gives an empty list and only the first
      // line is left.
      use: () => [
        ...think('You eat the quiche. Nobody comes to claim it.'),
        ...seenByGribb(...gribb(['normal', 'that was the deposit.'], ['wink', "you've eaten into your savings."])),
      ],
      drop: '',
    }),
    // The two additions don't depend on each other. A grim run loses the softer line, yet Gribb
    // still comments if he is there to see it.
    drop: () => [
      ...think('You put the quiche down, on something soft.'),
      ...(isGrim() ? [] : tell('It looks used to that.')),
      ...seenByGribb(
        ...gribb(
          ['blink', 'left it on the floor? bold. floor models sell last.'],
          ['normal', "i'll give it a good home."],
        ),
      ),
    ],
  },
  i_crisp: food({
    name: 'Chips',
    note: 'Mostly air. It was good air.',
    use: 'You eat the chips. The whole Foundry hears it.',
    spare: 'You eat the chips. You only wanted the crunch.',
    drop: 'You put the chips down and step on them.',
  }),
  i_rations: food({
    name: 'Rations',
    note: 'For one person, or for a very long line.',
    use: 'You eat the rations. You chew each bite forty times. You have to.',
    spare: "You eat the rations. You weren't even in line.",
    drop: 'You leave the rations. They will keep.',
  }),
  i_tea: edible({
    name: 'Brisk Tea',
    short: 'Tea',
    note: 'Puts a spring in your step, in a fight.',
    use: () => [
      ...think('The tea is gone before you are done drinking.'),
      ...inBattle(() => 'SPEED up!', 'Your foot taps. It has nowhere to be.'),
    ],
    drop: 'You put the tea down. It hurries off.',
  }),
  i_tzn: chew,
  i_boots: weapon({
    name: 'Work Boots',
    short: 'Boots',
    note: 'A left one, a right one, and two steel toes.',
    use: think('You put the boots on. They have opinions about floors.'),
    drop: 'You take the boots off. You are shorter now.',
  }),
  i_flight_suit: armor({
    name: 'Flight Suit',
    note: 'Twelve pockets, and one zipper for all of them.',
    use: think('You put the flight suit on. You stay on the ground.'),
    drop: 'You take the flight suit off. It flops, like somebody who has landed.',
  }),
  i_flakes: food({
    name: 'Yibbie Flakes',
    short: 'Flakes',
    note: 'One flake. The name is an estimate.',
    use: 'You eat the flake.',
    spare: 'You eat the flake. You were full, and still are.',
    drop: 'You drop the flake. You can no longer tell which one it was.',
  }),
  i_yibbyarmor: {
    ...armor({
      name: 'Yibbie Armor',
      short: 'Yib Armor',
      note: 'It has more powers than pockets.',
      use: think('You put the armor on. It is already your size.'),
      drop: 'You take the armor off. It looks concerned.',
    }),
    // Asked for anew each time, so the label vanishes as soon as things are bleak and only the DF
    // is left. In ordinary quotes `$(df)` is not filled in by JavaScript; it stays in the text as
    // it is and must be kept letter for letter.
    info: () =>
      isBleak()
        ? think('DF $(df).')
        : tell(
            '"Yibbie Armor" (DF $(df))\n* It has a label. The label has more powers than pockets.',
            'ONE: You hit ten points harder.',
            'TWO: Your aim has all the time in the world.',
            'THREE: After a hit, nothing can hurt you for a while longer.',
            'FOUR: Half of what you lose grows back. One hit in ten heals you instead.',
            "FIVE: Wipe clean. SIX: That's all. Six is a good number.",
          ),
  },
  i_snack: {
    ...edible({
      name: 'Snack',
      note: 'It was on her table. It was for you.',
      // The kitchen is checked before the mood, so Nereth answers there even in a grim run, and
      // `nereth_respecc` only picks which of her two answers it is. Everywhere else the crunch is
      // added unless the run is grim.
      use() {
        const eaten = think('You eat the snack in one bite.');
        if (game.room === 'f_kitchen')
          return [
            ...eaten,
            ...(SAVE.data.b.nereth_respecc
              ? nereth(['cutscene1', "In one bite! THAT is how it's done!"])
              : nereth(['beingAwesomeForTenMinutesStraight', 'You ATE it! I cut that myself! With a sword!'])),
          ];
        return [...eaten, ...(isGrim() ? [] : tell('Crunch.'))];
      },
      drop: '',
    }),
    drop() {
      const dropped = think('You put the snack down. It rolls under something.');
      if (game.room !== 'f_kitchen') return dropped;
      // Dropping the snack in the kitchen is remembered in the save. This function therefore has
      // to run only for a real drop: calling it to have a look at the words would set the flag,
      // too.
      SAVE.data.b.drop_snack = true;
      return [...dropped, ...nereth(['wtfbro', 'The FLOOR? Fine! The floor was hungry, too!'])];
    },
  },
};
