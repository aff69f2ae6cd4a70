import { morvena } from '../lines';
import { byPlot } from './by-plot';

/** She came through there once, in the other direction, with a suitcase and a kettle. */
export const brumewickCalls = {
  s_start: byPlot(
    [17.1, [5, 'Fog, already? Turn your collar up. Higher. That is your nose.']],
    [Infinity, [10, 'That is the first bit of road from here. I can nearly see it.'], [10, 'I am on a chair.']],
  ),
  s_gribb: morvena([17, 'Somebody was asleep beside that path. I put my scarf on him.'], [15, 'It was a post.']),
  s_crossroads: morvena([13, 'Left, right or straight on? I spun a spoon for it. It pointed at me.']),
  s_human: morvena([6, "A straight bit! Enjoy it. They don't grow everywhere."]),
  s_osbrick: morvena(
    [15, 'I was stopped there, and asked for a form. I had none.'],
    [15, 'They made one out for the kettle.'],
  ),
  s_vesto: morvena([10, 'A dog stood guard there.'], [10, 'I was so tired that I stopped moving, and it lost me.']),
  s_taxi: morvena(
    [17, 'Is that water? Then the boat that passes here has passed you.'],
    [14, 'I shall look up when it comes by. I look up anyway.'],
  ),
  s_pacing: morvena([15, 'You are walking up and down. I know the sound.'], [15, 'I am doing it in slippers.']),
  s_maze: morvena([5, 'Something is burning. Is it yours?'], [10, "If it's only fire, don't run. Fire loves that."]),
  s_lesser: morvena([8, 'There was a dog whose neck went on and on.'], [8, 'I patted it as far as the corner.']),
  s_bros: morvena(
    [13, 'Seven letters: "The best part of the day." Ends in a warm cup.'],
    [17, 'Teatime. And I had written "evening", in ink.'],
  ),
  s_spaghetti: morvena([10, 'If there is a plate on a table, try some.'], [10, 'It will have taken somebody all day.']),
  s_puzzle1: morvena(
    [17, 'Puzzles! I hope they tell you afterward that you were good.'],
    [17, 'I forget if I did.'],
    [14, 'I did not. You were good, traveler.'],
  ),
  s_math: morvena([5, 'Sums? Out in the cold? Take your gloves off. You need the fingers.']),
  s_puzzle2: morvena([10, 'You sound stuck. Do you want help, or company? I can do the second.']),
  s_robot: morvena(
    [17, 'A small machine down there wanted to be taken along.'],
    [17, 'My hands were full.'],
    [18, 'I can still feel how full. Stop there for a minute, would you?'],
  ),
  s_jenga: morvena([15, 'A tower? Is it leaning? Perhaps it is you.']),
  s_puzzle3: morvena([6, 'Is the floor in all colors? I had that as a skirt.']),
  s_secret: morvena(
    [5, 'I can hear nothing at all. Where is that?'],
    [14, "No. Don't tell me. You should have a place that I don't know."],
  ),
  s_dogs: morvena(
    [8, 'The pair there sniffed at my suitcase and told me what was for lunch.'],
    [8, 'It was news to me.'],
  ),
  s_greater: morvena([6, 'Is something large asleep there? I stepped over it once.'], [6, 'It took four steps.']),
  s_bridge: morvena(
    [17, 'I crossed that bridge with my eyes shut. It had no railing then.'],
    [17, 'Who put it there?'],
  ),
  s_town1: byPlot(
    [
      31,
      [8, 'You are among people! I can hear spoons!'],
      [10, 'Go in somewhere warm. Say that you are with somebody.'],
    ],
    [48, [10, 'In town again? They will have kept your stool.'], [10, 'One visit is enough for that.']],
    [Infinity, [14, 'Now you have a street where they know your boots.'], [17, 'I only ever had corridors.']],
  ),
  s_town2: byPlot(
    [31, [15, 'The inn is at that end.'], [15, 'They charged me for a dream that I had brought with me.']],
    [
      Infinity,
      [17, 'Is there still a balcony? I used to wave from one.'],
      [17, 'It makes the arm so tired.'],
      [15, 'And nobody ever throws you a cookie.'],
    ],
  ),
  s_battle: morvena([5, 'You sound like wool. Hold on to something.'], [17, 'I held on to the kettle.']),
  s_exit: morvena(
    [17, 'I looked back there, to see how far I had come. There was only fog.'],
    [17, 'I took its word.'],
  ),
  s_torvashs: morvena([7, 'Is that a bar? Have the one with a cherry.'], [10, 'I can wait. What color is it?']),
  s_backrooms: morvena([23, "You aren't supposed to be in there. I can hear it."], [23, 'It sounds delighted.']),
  s_innterior: morvena([10, 'Ask for the room above the kitchen.'], [10, 'It costs the same, and the floor is warm.']),
  s_beddinng: morvena([14, 'Put the phone under your pillow. I shall breathe very quietly.']),
  s_tomery: morvena(
    [7, 'A library! Whisper. Do they have the one with the lamp and the boat?'],
    [16, "Don't read me the end!"],
  ),
  s_bonehouse: morvena(
    [13, "You are in somebody's house. Did you wipe your boots?"],
    [13, 'Did you say that it smells good?'],
  ),
  s_gribbroom: morvena([15, 'That sounds like a room with one sock in it.']),
  s_gribbcloset: morvena([10, 'You are in a closet. Is it a game?'], [18, '...Come out soon, whatever it is.']),
  s_osbrickroom: morvena([6, 'Whoever sleeps there makes his bed. I can hear the corners.']),
  s_capture: morvena(
    [11, 'They have shut you in? Is there a blanket?'],
    [15, "There is. Then it's only a very shy hotel."],
  ),
};
