/*
 * Holds what Morvena says on the phone for each spot of Brumewick, keyed by place. An entry takes
 * one of two forms: a list of lines that morvena builds once, when the module loads, or a function
 * that picks its lines at the moment of the call. byPlot makes the second kind from the saved plot
 * value, and s_town1 is written out by hand because it also asks about the street. Whoever reads
 * the table therefore has to tell a list from a function, and call the latter to get the lines.
 */
import { isStreetEmpty } from '#content/common/story/population';
import { at } from '#game/story';
import { byPlot, morvena } from '../lines';

/** In the street of the town, whether there is anybody in it or not. */
const quietTown = morvena(
  ['concern', 'You are in town? I can only hear you.'],
  ['lowConcern', 'It must be very early there. Or very late.'],
);
/**
 * byPlot gives back a function, so nothing is chosen until s_town1 calls town(). It takes the
 * first step whose bound is strictly above the saved plot, so the steps must stand in rising
 * order, or a higher bound placed first would swallow the lower one. Were at.osbrick 10 and
 * at.captain 20, a plot of 9 would get the spoons, 10 already the stool, and 20 the boots. The
 * Infinity step has to stay last: it catches every finite plot, and without it a plot past
 * at.captain would match no step and the call would throw.
 */
const town = byPlot(
  [
    at.osbrick,
    ['XD', "You're among people! I can hear spoons!"],
    ['compassionSmile', "Go in somewhere warm. Say you're with somebody."],
  ],
  [
    at.captain,
    ['compassionSmile', "In town again? I'm sure they kept your stool."],
    ['compassionSmile', 'One visit is enough for that.'],
  ],
  [
    Infinity,
    ['sincere', 'Now you have a street where they know your boots.'],
    ['lowConcern', 'I only ever had corridors.'],
  ],
);

/** Morvena came through there once, in the other direction, with a suitcase and a kettle. */
export const brumewickCalls = {
  s_start: byPlot(
    [at.crossroads, ['concern', "Fog, already? Turn your collar up. Higher. That's your nose."]],
    [
      Infinity,
      ['compassionSmile', 'I can nearly see that road from my window.'],
      ['compassionSmile', "I'm standing on a chair."],
    ],
  ),
  s_gribb: morvena(
    ['lowConcern', 'Somebody was asleep beside that path, so I put my scarf on him.'],
    ['dreamworks', 'It was a post.'],
  ),
  s_crossroads: morvena(['straightUp', 'Left, right or straight ahead? I spun a spoon. It pointed at me.']),
  s_human: morvena(['smallXD', "A straight stretch! Enjoy it. They don't grow everywhere."]),
  s_osbrick: morvena(
    ['dreamworks', 'I was stopped there and asked for a form. I had none.'],
    ['dreamworks', 'So they filled one out for the kettle.'],
  ),
  s_vesto: morvena(
    ['compassionSmile', 'A dog stood guard there.'],
    ['compassionSmile', 'I was so tired that I stopped moving, and it lost me.'],
  ),
  s_taxi: morvena(
    ['lowConcern', 'Is that the river? The boat that stops there stops here, too.'],
    ['sincere', 'I shall look up when it comes by. I look up anyway.'],
  ),
  s_pacing: morvena(
    ['dreamworks', 'You are walking up and down. I know the sound.'],
    ['dreamworks', "I'm doing it in slippers."],
  ),
  s_maze: byPlot(
    [
      at.maze,
      ['concern', 'Something is burning. Is it yours?'],
      ['compassionSmile', "If it's only fire, don't run. Fire loves that."],
    ],
    [
      Infinity,
      ['concern', 'I can hear a draft. Is it coming up through the floor?'],
      ['dreamworks', 'Stand over it for a moment. It does wonders for wet socks.'],
    ],
  ),
  s_lesser: morvena(['XD', 'There was a dog whose neck went on and on.'], ['XD', 'I patted it as far as the corner.']),
  s_bros: morvena(
    ['straightUp', 'Seven letters: "The best part of the day." Ends in a warm cup.'],
    ['lowConcern', 'Teatime. And I had written "evening," in ink.'],
  ),
  s_spaghetti: morvena(
    ['compassionSmile', 'If there is a plate on a table, try some.'],
    ['compassionSmile', 'Somebody spent all day on it.'],
  ),
  s_puzzle1: morvena(
    ['lowConcern', 'Puzzles! I hope they tell you afterward that you were good.'],
    ['lowConcern', 'I forget if I did.'],
    ['sincere', "I didn't. You were good, traveler."],
  ),
  s_math: morvena(['concern', "Math? In the cold? Take your gloves off. You'll need the fingers."]),
  s_puzzle2: morvena(['compassionSmile', 'You sound stuck. Do you want help, or company? I can do the second.']),
  s_robot: morvena(
    ['lowConcern', 'A small machine down there wanted to come with me.'],
    ['lowConcern', 'My hands were full.'],
    ['sad', 'I can still feel how full. Stay with it for a minute, would you?'],
  ),
  s_jenga: morvena(['dreamworks', 'A tower? Is it leaning? Perhaps it is you.']),
  s_puzzle3: morvena(['smallXD', 'Is the floor every color at once? I had a skirt like that.']),
  s_secret: morvena(
    ['concern', "I can't hear a thing. Where is that?"],
    ['sincere', "No. Don't tell me. You should have a place I don't know about."],
  ),
  s_dogs: morvena(
    ['XD', 'That pair sniffed at my suitcase and told me what was for lunch.'],
    ['XD', 'It was news to me.'],
  ),
  s_greater: morvena(
    ['smallXD', 'Is something large asleep there? I stepped over it once.'],
    ['smallXD', 'It took four steps.'],
  ),
  s_bridge: morvena(
    ['lowConcern', 'I crossed that bridge with my eyes shut. It had no railing then.'],
    ['lowConcern', 'Who put it there?'],
  ),
  // The street is checked when the call is made, not when the table is built, so the same spot can
  // sound different once people have left. An empty street wins over the plot: town() isn't even
  // asked then, and the spoons and the stool can't turn up where nobody is about. The two sides
  // differ in shape, as quietTown is a finished list while town must still be called; without its
  // brackets a function would come back instead of lines. quietTown is also the same array at
  // every call, so a caller that altered it in place would alter it for later calls.
  s_town1: () => (isStreetEmpty() ? quietTown : town()),
  s_town2: byPlot(
    [
      at.osbrick,
      ['dreamworks', 'The inn is at that end.'],
      ['dreamworks', 'They charged me for a dream I had brought with me.'],
    ],
    [
      Infinity,
      ['lowConcern', 'Is there still a balcony? I used to wave from one.'],
      ['lowConcern', 'Your arm gets so tired.'],
      ['dreamworks', 'And nobody ever throws you a cookie.'],
    ],
  ),
  s_battle: morvena(
    ['concern', 'Your voice is all wrapped in wool. Hold on to something.'],
    ['lowConcern', 'I held on to the kettle.'],
  ),
  s_exit: morvena(
    ['lowConcern', 'I looked back there, to see how far I had come. There was only fog.'],
    ['lowConcern', 'So I suppose it was far.'],
  ),
  s_torvashs: morvena(
    ['blush', 'Is that a bar? Have the one with a cherry.'],
    ['compassionSmile', 'I can wait. What color is it?'],
  ),
  s_backrooms: morvena(['sus', "You aren't supposed to be in there. I can tell."], ['sus', 'You sound delighted.']),
  s_innterior: morvena(
    ['compassionSmile', 'Ask for the room above the kitchen.'],
    ['compassionSmile', 'It costs the same, and the floor is warm.'],
  ),
  s_beddinng: morvena(['sincere', 'Put the phone under your pillow. I shall breathe very quietly.']),
  s_tomery: morvena(
    ['blush', 'A library! Whisper. Do they have the one with the lamp and the boat?'],
    ['shock', "Don't read me the end!"],
  ),
  s_bonehouse: morvena(
    ['straightUp', "You are in somebody's house. Did you wipe your boots?"],
    ['straightUp', 'Did you tell them it smells good?'],
  ),
  s_gribbroom: morvena(['dreamworks', 'That sounds like a room with one sock in it.']),
  s_gribbcloset: morvena(
    ['compassionSmile', 'You are in a closet. Is it a game?'],
    ['sad', '...Come out soon, whatever it is.'],
  ),
  s_osbrickroom: morvena(['smallXD', 'Whoever sleeps there makes his bed. I can hear the corners.']),
  s_capture: morvena(
    ['isMad', 'They locked you in? Is there a blanket?'],
    ['dreamworks', "There is. Then it's only a very shy hotel."],
  ),
};
