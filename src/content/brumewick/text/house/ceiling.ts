/*
 * Supplies what is said on the far side of the road: the machine that turns the child over,
 * Gribb's tour, and the shaking of the trash until the dog comes loose. Entries written as
 * functions look at the story when they are called, while the plain lists are built once at load.
 * Gribb's lines follow one saved progress value, which is read here and never set. The only thing
 * written is the count behind Tavrin's remark in gravo3, so calling that entry is not free of
 * effect.
 */
import { handsFull } from '#content/common/story/bag';
import { isBrumewickWarnedOrDead, isRescue } from '#content/common/story/run';
import { tavrininter } from '#content/common/story/tavrininter';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { find, gribb, tavrin, tell, think } from '../lines';

/** Whether Gribb has shown the child around. */
const isShown = () => SAVE.data.n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.hunting;
/**
 * There is no lower bound, so this also holds before the tour; it only tells whether the dog is
 * still in there.
 */
const hunts = () => SAVE.data.n.state_brumewick_trashprogress < outcome.brumewick_trashprogress.free;

/** On the other side of the road, which is above it. */
export const ceiling = {
  gravo2: think(
    'You step onto the machine and press the remote. Both arrows light up.',
    'Your feet are getting lighter.',
  ),

  /** Nobody has to walk on the ceiling anymore. */
  gravo3(): string[] {
    const use = think('You point the remote at the machine.');
    // Leaving here keeps Tavrin's count untouched, so the remark is still unused when a rescue
    // begins.
    if (!isRescue()) return [...use, ...tell('Both arrows stay dark. It has been turned off for the trip.')];
    // Reads the count and raises it in one go. At 0 the remark is added and the count becomes 1;
    // from then on only the first line is left.
    return tavrininter.gravo3++
      ? use
      : [...use, ...tavrin(['grateful', 'It is off. I am glad. I have had enough of up.'])];
  },

  // Gribb stands there already.
  aussie: pager.create(
    0,
    () => {
      // Progress is asked before the warning, so once the tour is done both moods get the same
      // directions.
      if (isShown()) return gribb(['normal', 'the trash is behind the fence. look up. i mean down.']);
      return isBrumewickWarnedOrDead()
        ? gribb(['normal', 'you found my remote.'], ['empty', "there's nobody up here. you can stop looking."])
        : gribb(
            ['normal', 'welcome to my other branch.'],
            ['blink', 'the rent is low up here. so is the sky.'],
            ['wink', 'you found my remote. so you get the guided tour.'],
          );
    },
    () => {
      if (isShown()) return gribb(['blink', 'give it a good shake. forty should do.']);
      const trash = gribb(
        ['normal', 'whatever the town throws out ends up here. it all falls up.'],
        ['normal', 'by now it goes in circles. something in the middle barks.'],
      );
      // Both moods share the two lines about the trash, and only the closing line differs.
      return isBrumewickWarnedOrDead()
        ? [...trash, ...gribb(['empty', 'shake it out. be nice to it.'])]
        : [...trash, ...gribb(['blink', "i'd shake it out myself. but i'm on my break."])];
    },
    () => (hunts() ? gribb(['wink', 'take your time. the dog did.']) : gribb(['blink', 'nice and tidy.'])),
  ),

  trashhunt1: gribb(
    ['normal', 'a little planet made of trash. it revolves around a dog.'],
    ['blink', 'people used to think it was the other way around.'],
    ['normal', 'the dog went in after a stick.'],
    ['blink', 'there are a lot of sticks in there.'],
    ['normal', 'grab it with both hands.'],
    ['normal', 'then {@fill=#ff0}shake{@fill=#fff} it. like a vending machine.'],
    ['wink', "i'll hold your place in line."],
  ),
  trashhunt2: 'Press [Z] again and again\nto shake the trash out!',
  trashhuntCount: gribb(['laugh1', 'forty shakes. i was going to help at forty-one.']),
  // Words the outcome without touching the bag. With full hands the sword goes to the drawer,
  // where gribbcab3 in Gribb's room takes it up again.
  trashhunt3: (): string[] => [
    ...gribb(
      ['normal', "that dog's been looking for the way out since spring."],
      ['wink', 'catch. first prize in a contest of one.'],
    ),
    ...(handsFull()
      ? [
          ...think("Your bag is full. You can't take the Corn Dog Sword."),
          ...gribb(['normal', "i'll put it in my room. third drawer."]),
        ]
      : find('You got the Corn Dog Sword.')),
  ],
  /** What flies off, piece by piece. */
  trash: [
    'a boot',
    'the other boot',
    'a lunch, untouched',
    'a sign: NO TRASH',
    'an umbrella, still dry',
    'a bathtub',
    "somebody's homework",
    'a smaller planet',
    'a fork',
    'another fork',
  ],
};
