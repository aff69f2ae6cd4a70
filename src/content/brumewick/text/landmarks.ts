/*
 * Gives the words for things beside the road, which change with who is left in town and how far
 * the story has come. sights() turns the table into one function per thing, and the exported
 * object spreads these and then replaces two of them. The bench drops its racing rocks while few
 * people are left but the area isn't empty yet, unless Tavrin walks along or it is the rescue. The
 * tally board counts the player for a part of the story. Both replacements hand back to the table
 * whenever their own condition fails, so its entries for them are still in use.
 */
import { areFew } from '#content/common/story/population';
import { isAreaEmpty, isOsbrickDoomed, isOver } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { look, sights, without } from './lines';

/**
 * Each entry has words for rescued, remark, beside and usual, and either empty or dead, not both.
 * The entries with dead are the capes, the sled, the frost figures and the tally, which hang on
 * Osbrick and not on the whole area. The words for moving and again are optional. The conditions
 * for an empty area, for packing and for Osbrick's loss are set once in lines.ts, and packing is
 * ruled out there if he is doomed or all have fled. The table has its own name because the two
 * replacements below need to reach the entries they cover.
 */
const road = sights({
  s_start_stop: {
    rescued: 'You wait for a minute. It is that kind of place.',
    remark: ['smirkHappy', 'The next bus is the one we missed. We could walk.'],
    beside: ['plainClosed', 'Nothing stops here. Neither do we.'],
    empty: 'A bus stop. The schedule has fallen off.',
    usual: ['A bus stop. The last bus is gone.', 'The schedule says sorry, at ten past every hour.'],
    again: 'The bench is dry. You could wait. You would be the first.',
  },
  s_start_pipe: {
    rescued: 'The pipe coughs. You pat it.',
    remark: ['kawaii', 'Nobody knows how to switch it off. That was the whole plan.'],
    beside: ['focusSide', 'It makes fog. Fog is useful.'],
    empty: 'The pipe breathes out. There is nobody to complain.',
    usual: ['This pipe makes the fog.', 'The note says: PLEASE DO NOT FIX. WE ARE USED TO IT.'],
  },
  s_human_washing: {
    rescued: 'Five capes, frozen stiff. You knock. They ring.',
    remark: ['smirkHappy', 'Osbrick brings one in every day. They have to sit by the stove first.'],
    beside: ['plain', 'Five capes. He only has one neck.'],
    dead: 'Five capes hang on the line. They have been there a while.',
    moving: ['Five capes hang on a line, frozen stiff.', 'They will be packed once they bend.'],
    usual: ['Five capes hang on a line, frozen stiff.', 'The tags say MONDAY, TUESDAY, HERO.'],
  },
  s_vesto_view: {
    rescued: 'You count the windows of the town. All of them are dark, and nobody minds.',
    remark: ['grateful', 'They have all gone ahead. One forgot to turn the jukebox off.'],
    beside: ['evil', 'You can see the town from here. It cannot see us.'],
    empty: 'You can see the town from here. No windows are lit.',
    usual: ['You can see the town from here: seven lights.', 'One goes out. Then it changes its mind.'],
  },
  s_robot_parts: {
    rescued: 'You put the lids on the boxes.',
    remark: ['kawaii', 'Vop only packed one screw. Its favorite, it said.'],
    beside: ['plainClosed', 'Screws. They do not scream.'],
    empty: 'Boxes of parts. Somebody has stopped sorting.',
    usual: ['Boxes of parts, sorted by what they would like to be.', 'The third one says: UNDECIDED.'],
  },
  s_dogs_dig: {
    rescued: 'You look into the hole. It has been tidied up.',
    remark: ['smirkHappy', 'They filled it in, and then they dug it up to check.'],
    beside: ['focusSide', 'A hole. Fall in, and I go on alone.'],
    empty: 'A hole. There is still a bone in it.',
    usual: 'You look into a hole with a flag. There is a smaller hole at the bottom.',
    again: 'You look again. Something at the bottom has been licked.',
  },
  s_lesser_mittens: {
    rescued: 'You hang your glove beside them, for company. Then you need it back.',
    remark: ['smirkHappy', 'They are all left ones. Somewhere there is a very happy octopus.'],
    beside: ['plain', 'Single mittens. Their owners have stopped looking.'],
    empty: 'Lost mittens hang on a line. They will be here for a while.',
    moving: ['LOST MITTENS, says a tag.', 'A new tag says: LOST MITTENS, TRAVELING TOGETHER.'],
    usual: ['LOST MITTENS, says a tag.', 'They are all left ones. The right ones know where they are.'],
    again: 'You try one on. It is still warm.',
  },
  s_bros_sledge: {
    rescued: 'You sit on the sled and say "vroom." It has been waiting for that.',
    remark: ['kawaii', 'He pushes it up the hill every day. He has never dared to go down.'],
    beside: ['focusSide', 'We walk. It has a bell.'],
    dead: 'A sled. There are nine tickets on it, and nobody is writing a tenth.',
    usual: 'The ticket on this sled says: THANK YOU FOR PARKING SO NICELY.',
    again: "There's a knitted seat belt.",
  },
  s_bros_portraits: {
    rescued: 'Two figures made of frost. You tuck the small one in.',
    remark: ['grateful', "The small one began as the tall one's foot. Then it sat down."],
    beside: ['plainClosed', 'They are easier to talk to than the real ones.'],
    dead: 'Two figures made of frost. The tall one has lost its arm. Nobody has put it back.',
    moving: ['Two figures made of frost.', 'They are staying. Somebody has to watch the road.'],
    usual: ['Two figures made of frost. The tall one points at the road.', 'The small one is asleep.'],
  },
  s_bros_tally: {
    rescued: 'TRAVELERS STOPPED: 1. You underline it.',
    remark: ['grateful', 'He counts me as half. He apologized for the chalk.'],
    beside: ['plainClosed', 'It says: zero. He is about to be right.'],
    dead: 'TRAVELERS STOPPED, says the board. The chalk has run.',
    moving: ['TRAVELERS STOPPED: 1. FRIENDS MADE: 1.', 'The second line has a frame.'],
    usual: ['TRAVELERS STOPPED SO FAR: 0.', 'There was a 1, but that was a bird.'],
  },
  s_puzzle1_cushions: {
    rescued: 'You take the middle cushion. It is yours. It always was.',
    remark: ['smirkHappy', 'I sat on the left one. He asked for my ticket.'],
    beside: ['ohReally', 'Seats. We are the show.'],
    empty: 'Three cushions. Nobody is coming to watch.',
    usual: 'Three cushions. The middle one is RESERVED FOR THE HUMAN.',
    again: "You sit down for a moment. It's a good seat.",
  },
  s_jenga_leftovers: {
    rescued: 'You put a piece back where it belongs. The tower sighs.',
    remark: ['kawaii', 'I have the last one in my pocket. I never told them.'],
    beside: ['evil', 'Pieces that were left over. One push, and there will be more.'],
    empty: 'Pieces that were left over. Nobody will miss them now.',
    usual: 'These pieces were left over when the tower was built, and it still stands. So far.',
  },
  s_greater_bowl: {
    rescued: 'GOOD BOY GOOD BOY GOOD BOY. You read it all the way around.',
    remark: ['smirkHappy', 'I hid in it once. I was licked.'],
    beside: ['plainClosed', 'Do not look into it. It is only a bowl.'],
    empty: 'A clean bowl, the size of a bathtub.',
    moving: ['A bowl the size of a bathtub is being packed.', 'With other bowls.'],
    usual: 'GOOD BOY, says a bowl the size of a bathtub.',
  },
  s_pacing_bench: {
    rescued: 'You sit down. The bench creaks hello.',
    remark: ['kawaii', 'I sat here once and talked to the rocks. They agreed with me.'],
    beside: ['plainClosed', 'We are not tired.'],
    empty: 'A bench. All of it is white now.',
    usual: ['You sit down. Two rocks are racing to this bench.', "It's close."],
  },
});

/** Whether Osbrick has met the player, and is there to count them. */
const hasStoppedOne = () => SAVE.data.n.plot >= at.osbrick && !isOver() && !isOsbrickDoomed();

/** Things by the road that nobody has to look at. */
export const landmarks = {
  ...road,
  /** The rocks are among the first who leave. */
  s_pacing_bench: without(() => areFew() && !isAreaEmpty(), road.s_pacing_bench, 'You sit down.'),
  // Has to stand after the spread, or the board from the table would win. With the plot below
  // at.osbrick the table answers, and its usual words say 0. From at.osbrick on the board says 1.
  // Once it is over, or Osbrick is doomed, hasStoppedOne() is false again and the table takes
  // over, which has its own words for packing and for a board nobody tends. The check runs at each
  // look, so the count needs no field of its own in the save.
  s_bros_tally: () =>
    hasStoppedOne()
      ? look('TRAVELERS STOPPED SO FAR: 1.', 'Somebody has gone over the 1 nine times.')
      : road.s_bros_tally(),
};
