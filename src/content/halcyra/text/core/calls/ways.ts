// One way leads past lamps, the other past people, and each ends at a switch. Tessop has the plans, and an opinion.
import { world } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isTessopGlad } from '../../../story';
import { either, ifGlad, tessop } from '../../lines';
import { hasKilled, type Line } from './lines';

/**
 * These mark how far a side has come. The code below compares them with <, === and >=, so the
 * numbers have to rise with progress, and switched has to stay above the stages before it.
 */
const { first, second, switched } = outcome.halcyra_corepath_puzzle;

const toSwitch: Line = ['cutscene2', 'The switch is in the next room. It opens the big door.'];
const toDoor: Line = ['cutscene2', "Now back to the hall. The big door's behind the core."];

/** How the lamps work. A player who comes to them from the other side hasn't heard it yet. */
const rules: Line[] = [
  ['uhButHeresTheDeal', 'The door opens when all the lamps are up.'],
  ['cutscene2', 'Each switch moves some of them. Press it again to undo it.'],
];
const openAlready: Line = ['side', 'Both doors are open already. You just have to walk through.'];
const people: Line = ['worried', 'The people on this side like to fight. Try talking first.'];

/**
 * An open door outranks everything else. Otherwise the rules are given only while the lamp side is
 * short of its first stage. After that the list is empty, and spreading it into tessop adds
 * nothing.
 */
const atLamps = (isOpen: boolean): Line[] => {
  if (isOpen) return [openAlready];
  return SAVE.data.n.state_halcyra_corepath_puzzle < first ? rules : [];
};
/** What there is to know about the side that the player has just come to. */
const onThisSide = (isOpen: boolean) => (game.room === 'a_core_left1' ? atLamps(isOpen) : [people]);

const hall = {
  core7: () =>
    tessop(
      ['cutscene2', 'The core is up ahead. You have to go through the big door behind it.'],
      ['uhButHeresTheDeal', "It's shut. A switch opens it. There are two. You only need one."],
      ['cutscene2', 'The left side has puzzles. The right side has people who fight.'],
      ...ifGlad(['side', "I'd go left. I'd bring a sandwich."]),
    ),
  /** Both rooms of a side are done, and the player has turned round. */
  core8c1: () =>
    tessop(
      ['inquisitive', "You're back in the hall? The big door's still shut."],
      ['smileSweat', 'There was one more room! With the switch in it!'],
    ),
};

const lamps = {
  // Unlike atLamps, this gives the rules without looking at the progress on the lamps. Only an
  // open door keeps them back.
  core8a: (isOpen: boolean) =>
    isOpen
      ? tessop(
          ['inquisitive', "Both doors are open. I haven't told you how the lamps work yet."],
          ['side', "It's like you've been here before. ...The switch is at the end."],
        )
      : tessop(...ifGlad(['soAwesome', 'Puzzles! I built these! I was s-so bored!']), ...rules),
  core8b: () =>
    tessop(either(['hellYeah', "All nine! It's open!"], ['neutralSweat', "That's all nine. It's open."]), [
      'uhButHeresTheDeal',
      "The next one has eight switches. You don't need all of them.",
    ]),
  core8c: () =>
    tessop(
      either(['soAwesome', 'All the lamps are up! I can see them from here!'], ['neutralSweat', "That's all of them."]),
      toSwitch,
    ),
};

const fights = {
  core9a: () =>
    isTessopGlad()
      ? tessop(['neutralSweat', "The right side? That's the one with people in it!"], people)
      : tessop(['neutralSweat', 'There are two people in this room.'], ['worried', 'Please leave it at two.']),
  // hasKilled knows about the last fight only, so this has to be asked for after the fight in this
  // room and before another one. The same goes for core9c.
  core9b: () =>
    hasKilled()
      ? tessop(['thatSucks', 'There were two dots in there with you.'], ['sideSad', "I counted again. It isn't two."])
      : tessop(
          ['smileSweat', 'Both dots are still moving! I counted twice!'],
          ['cutscene2', "There's one more room like that. Then the switch."],
        ),
  core9c: () =>
    hasKilled()
      ? tessop(['sideSad', "It's very quiet where you are now."], toSwitch)
      : tessop(['soAwesome', 'I can hear footsteps! Both of them are going home!'], toSwitch),
};

/** A player who tries the other side hears why that is odd: by how far they have come on the first. */
const changes = {
  // The caller says whether the door is open. If it's shut and no lamp room is done, her remark is
  // followed by both rules, three lines in all. If it's open, openAlready takes their place.
  core9a1: (isOpen: boolean) =>
    tessop(['haveSomeCompassion', "You don't want to fight after all? I'm s-so glad."], ...atLamps(isOpen)),
  core9b1: (isOpen: boolean) =>
    tessop(
      either(
        ['inquisitive', "One fight, and now a puzzle? That's a balanced diet."],
        ['haveSomeCompassion', "You'd rather do a puzzle now? Yes. Please."],
      ),
      ...atLamps(isOpen),
    ),
  // This way leads to the fighters. The warning about them is the same whether the door is open or
  // shut, so neither this entry nor the next takes isOpen.
  core8a1: () => tessop(['side', "No luck with the lamps? I've never done it without the plans."], people),
  core8b1: () => tessop(['inquisitive', "One puzzle, and you've had enough of them?"], people),
  // One entry serves both directions, so the room decides what follows. In a_core_left1 it is
  // whatever atLamps returns, which may be nothing, and in any other room it is the warning about
  // people.
  core8c2: (isOpen: boolean) =>
    tessop(
      ['neutralSweat', 'You did both rooms on the other side. Only the switch was left.'],
      ['inquisitive', "And now you're starting over here?"],
      ...onThisSide(isOpen),
    ),
  // The opening lines already take the door to be open, but isOpen is still needed: in the lamp
  // room it decides between openAlready and the rules.
  core11: (isOpen: boolean) =>
    tessop(
      ['inquisitive', 'The big door is open. You could just go through it.'],
      ['side', 'But if you press this switch, too, you get a bridge in the hall.'],
      ...onThisSide(isOpen),
    ),
  /** Both sides are done, but for the switches. */
  core8c3: () => {
    // In the second room on the right a death in the last fight matters more than the joke about
    // doing both sides, so the text of core9c is borrowed. In other rooms that fight isn't asked
    // about.
    if (game.room === 'a_core_right2' && hasKilled()) return fights.core9c();
    return isTessopGlad()
      ? tessop(
          ['WTF', "Now you've done both sides! You only needed one!"],
          ['smileSweat', "Please press the switch in the next room. I can't take this."],
        )
      : tessop(['neutralSweat', "That's both sides."], toSwitch);
  },
  core8c4: () => tessop(['welp', 'You turned around again.'], ['side', "The switch is still there. It's in no hurry."]),
};

/**
 * One switch is enough, on whichever side. Comparing with >= keeps the door open for stages that
 * come after switched, too, which === would not.
 */
const isDoorOpen = () => {
  const { state_halcyra_corepath_puzzle: left, state_halcyra_corepath_warrior: right } = SAVE.data.n;
  return left >= switched || right >= switched;
};

/** In the second room of a side, to a player who sees more of the core than they have to. */
function lookAgain(isNew: boolean): string[] {
  // The order of the questions matters. An open big door is dealt with first, so the later texts,
  // which send the player on to the switch or help with the lamps, are reached only while it is
  // shut.
  if (isDoorOpen())
    return isTessopGlad()
      ? tessop(
          ['inquisitive', 'The big door has been open for a while. Are you doing this for fun?'],
          ['haveSomeCompassion', "I've never had a visitor who wanted to see everything."],
        )
      : tessop(['neutralSweat', 'The big door has been open for a while.'], ['theFactIs', 'You can go. Please go.']);
  // The set is asked for the name of the current room. Only in this branch does isNew count: it
  // parts the first surprise from the shrug that follows it.
  if (world.nootflags.has(game.room))
    return isNew
      ? tessop(['shocked', "The door is open! You didn't touch a switch!"], toSwitch)
      : tessop(['side', "This one opened by itself, too. I've stopped asking."], toSwitch);
  // Only exactly this stage means that the lamps here are done. Any other value gets the hint, so
  // a new stage between second and switched would bring the hint back.
  return SAVE.data.n.state_halcyra_corepath_puzzle === second
    ? tessop(['inquisitive', "You've been through here already."], toSwitch)
    : tessop(
        ['haveSomeCompassion', 'Still stuck? I have the plans here. Five switches are enough.'],
        ['uhButHeresTheDeal', 'Start with the first one. Never use two that move the same lamp.'],
      );
}

/**
 * When Tessop isn't glad she has no heart for a joke, so core10a, core10b and core10c share this
 * line.
 */
const doorOpens: Line = ['neutralSweat', 'That was the big door.'];

const switches = {
  core10a: () => tessop(either(['hellYeah', 'Did you hear that? That was the big door!'], doorOpens), toDoor),
  /** They had turned round once, and Tessop had bet on the other side. */
  core10b: () => tessop(either(['inquisitive', "This one? I was sure you'd pick the other one."], doorOpens), toDoor),
  core10c: () => tessop(either(['soAwesome', "You pressed one! I'd almost given up hope!"], doorOpens), toDoor),
  core12: lookAgain,
  core12x: () =>
    tessop(['inquisitive', 'This door was shut when you left. ...Was it?'], ['side', "I'll put down: mice."]),
  core13: () =>
    tessop(
      either(['soAwesome', 'Both switches! No one ever presses both!'], ['neutralSweat', "That's both switches."]),
      ['cutscene2', "There's a bridge in the hall now. It saves you the long way around."],
    ),
};

/**
 * The groups are merged into one object, and calls/index.ts spreads that again beside bridge and
 * wayIn. Where a key is used twice the later spread wins without a word, so a new key has to be
 * unique across all of them.
 */
export const ways = { ...hall, ...lamps, ...fights, ...changes, ...switches };
