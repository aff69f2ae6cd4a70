import { SAVE } from '#game/save';
import { bimm, resident, tell, think } from '../lines';

/** What those say who have seen Nereth, the captain, die. */
export const deathReaction = {
  f_bird: tell('The little bird saw it. It will not carry you again.'),
  f_dummy: resident(
    'Reading: one energy signature. Very large.',
    'Name: Nereth. Rank: captain. Relationship status: "about to tell her."',
    'Reading: none.',
    'I tapped the glass. Reading: none.',
    'Replacement part: not in stock.',
    'Never in stock again.',
  ),
  f_hub: resident(
    'That was the captain. That was the CAPTAIN.',
    "Old Drogmel taught her how to hold a spear. Who's going to tell him? You?",
  ),
  // The two at the snail farm take turns.
  f_moopy: [
    ...resident('Did you hear the captain? She was in good voice.'),
    ...resident('She has stopped.'),
    ...resident('That is called a pause. She does the best pauses.'),
    ...resident("Then she'll go on in a minute."),
    ...resident("She always goes on. She can't die. It's in the song."),
    ...resident('...It is a very good pause.'),
  ],
  f_nereth: resident(
    'She hit me every morning at six. She always said good morning first.',
    "I'm standing up straight for tomorrow.",
    '...',
    "I'll stay like this for a while.",
  ),
  f_snail: () => [
    ...resident('...'),
    ...resident(
      SAVE.data.b.f_state_thundersnail_win
        ? 'You won a race here. You will never win another.'
        : 'You will never win a race here.',
    ),
  ],
};

/** Those who have heard what the player does pack and go. */
export const evac = think('It has gone quiet. Somewhere, doors are closing.');

/** What Bimm says before the last bridge, with Tavrin's will in him. */
export const bimmFinal3 = () =>
  bimm(
    ['neutralSlave', 'The captain is on the next bridge.'],
    ['huhSlave', 'She let me hold her spear once. I was four. I dropped it.'],
  );
