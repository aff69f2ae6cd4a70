import { sights } from './lines';

/** Things by the road that nobody has to look at. */
export const landmarks = sights({
  s_start_stop: {
    rescued: 'You wait for a minute. It is that kind of place.',
    remark: ['smirkHappy', 'The next bus is the one we have missed. We could walk.'],
    beside: ['plainClosed', 'Nothing stops here. Neither do we.'],
    empty: 'A bus stop. The timetable has fallen off.',
    usual: ['A bus stop. The last bus has gone.', 'The timetable says sorry, at ten past every hour.'],
    again: 'The bench is dry. You could wait. You would be the first.',
  },
  s_start_pipe: {
    rescued: 'The pipe coughs. You pat it.',
    remark: ['kawaii', 'Nobody knows how to switch it off. That was the whole plan.'],
    beside: ['focusSide', 'It makes fog. Fog is useful.'],
    empty: 'The pipe breathes out. There is nobody to complain.',
    usual: ['This pipe makes the fog.', 'The note says: PLEASE DO NOT MEND. WE ARE USED TO IT.'],
  },
  s_human_washing: {
    rescued: 'Five capes, frozen stiff. You knock. They ring.',
    remark: ['smirkHappy', 'He takes one in each day. They have to sit by the stove first.'],
    beside: ['plain', 'Five capes. He only has the one neck.'],
    dead: 'Five capes hang on the line. They have been there a while.',
    moving: ['Four capes hang on the line.', 'The fifth is packed. It took two people to fold it.'],
    usual: ['Five capes hang on a line, frozen stiff.', 'The tags say MONDAY, TUESDAY, HERO.'],
  },
  s_vesto_view: {
    rescued: 'You count the windows of the town. All of them are dark, and nobody minds.',
    remark: ['grateful', 'They have all gone ahead. One forgot to turn the jukebox off.'],
    beside: ['evil', 'You can see the town from here. It cannot see us.'],
    empty: 'You can see the town from here. You count no windows.',
    usual: ['You can see the town from here: seven windows.', 'One goes out. Then it changes its mind.'],
  },
  s_robot_parts: {
    rescued: 'You put the lids on the boxes.',
    remark: ['kawaii', 'Vop took only one screw along. A favorite, it said.'],
    beside: ['plainClosed', 'Screws. They do not scream.'],
    empty: 'Boxes of parts. Somebody has stopped sorting.',
    usual: ['Boxes of parts, sorted by what they would like to be.', 'The third one says: UNDECIDED.'],
  },
  s_dogs_dig: {
    rescued: 'You look into the hole. It has been tidied.',
    remark: ['smirkHappy', 'They filled it in, and then they dug it up to check.'],
    beside: ['focusSide', 'A hole. Fall in, and I go on alone.'],
    empty: 'A hole. Nobody has come back for what is in it.',
    usual: ['A hole, with a flag.', 'At the bottom is a smaller hole, for practice.'],
    again: 'You look again. Something at the bottom has been licked.',
  },
  s_bros_tally: {
    rescued: 'TRAVELERS STOPPED: 1. You underline it.',
    remark: ['grateful', 'He counts me as a half. He apologized for the chalk.'],
    beside: ['plainClosed', 'It says: zero. He is about to be right.'],
    dead: 'TRAVELERS STOPPED, says the board. The chalk has run.',
    moving: ['TRAVELERS STOPPED: 1. FRIENDS MADE: 1.', 'The second line has a frame.'],
    usual: ['TRAVELERS STOPPED SO FAR: 0.', 'There was a 1, but that was a bird.'],
  },
  s_pacing_bench: {
    rescued: 'You sit down. The bench creaks hello.',
    remark: ['kawaii', 'I sat here once and talked to the rocks. They agreed with me.'],
    beside: ['plainClosed', 'We are not tired.'],
    empty: 'A bench. All of it is white now.',
    usual: ['You sit down. Two rocks are racing to this bench.', "It's close."],
  },
});
