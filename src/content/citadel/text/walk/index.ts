/*
 * Puts together the text of the walk through the city with Orvald. The fixed boxes from the
 * greeting, the tale, its replies and the farewell are spread into one flat object, so they share
 * one set of keys, and of two equal keys the one spread later wins. The ending is a function
 * instead, because its last lines depend on how far the story has got in the save.
 */
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { tell } from '../lines';
import { farewell, greeting } from './greeting';
import { replies, tale } from './story';

/** What Orvald left out, told by the double, who can't know it, and is still waiting for the player. */
function storyEnding(): string[] {
  // Read on each call, so the ending follows the save as it is when the double speaks, not as it
  // was when the module loaded.
  const { plot_date } = SAVE.data.n;
  return [
    ...tell(
      "The bellhop hasn't said a word.",
      'The king said a lot of them. He left out the good parts.',
      'He left out the soup. There was always too much of it, so nobody had to ask for more.',
      'He left out the songs. The boy wrote four of them and bowed after each one.',
      'He left out the night all the lights went out.',
      'All four of them sat on the kitchen floor, and the other child made up a story.',
      "It wasn't a good story. The boy asked for it every night after that.",
      "None of that is written down anywhere. You'll have to take it as it is.",
      "He said they didn't wake up. He has said it so often that it has no corners left.",
      'He never said where the six are now.',
      'He said that all six said yes. He said it to his hands.',
      'Behind the throne there is a door. Its hinges are very well oiled.',
      "He didn't mention the door.",
      'At the end of this road he will ask you something.',
      'He will ask it kindly. That is the hard part.',
      'Nobody has ever asked him anything back.',
      'It helps to know who would miss you.',
      'There are more of them than you think.',
      'You have been polite to a great many people. They noticed.',
    ),
    ...waiting(plot_date),
  ];
}

/**
 * The cases run from captainEnd down, and the first that fits is taken. A date that has reached
 * both marks gets the captain's lines, so that check has to stay first.
 */
function waiting(date: number): string[] {
  if (date >= evening.captainEnd)
    return tell(
      "You've sat at every table on the way here.",
      'Whatever he asks: they would all come if you called.',
      "That's enough said. The way to the field is straight ahead.",
    );
  // Only dates below captainEnd get here. A date equal to osbrickEnd already counts as past it.
  return date >= evening.osbrickEnd
    ? tell(
        'You could still turn around.',
        "In the Foundry, Osbrick is waiting at the captain's door.",
        'He has a present for her. It is from both of you.',
      )
    : tell(
        'You could still turn around.',
        'In Brumewick, Osbrick cooks for two every evening.',
        'Ask him what he is doing later.',
      );
}

/** Orvald goes ahead through the city, and tells. */
export const walk = { story: { ...greeting, ...tale, ...replies, ...farewell }, truetext: { storyEnding } };
