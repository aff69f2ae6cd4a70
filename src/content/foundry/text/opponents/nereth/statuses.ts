// What the menu tells about Nereth, the captain.
import { helmetneth } from '#content/common/story/helmet';
import { nth } from '#framework';
import { SAVE } from '#game/save';
import { isGrieving } from '../../../story';
import { told } from './lines';

/**
 * What there is to see of Nereth, verse by verse. When the heart is red there is neither cage nor shield, whatever she
 * sings.
 */
const sights = {
  first: [
    'Nereth counts you in.',
    'It smells like warm metal. She has oiled every rivet.',
    'Nereth corrects your elbow from over there.',
    'Her lips move. It seems to rhyme.',
    'Nereth wipes her forehead and calls it a flourish.',
    'A green heart stays in its cage. A red one could flee.',
    'The crystals behind her swing in four-four time.',
    'Nereth never throws before the shield is up.',
    'The armor must weigh as much as she does. The air is hot.',
    'Far below, somebody is clapping in time.',
  ],
  second: [
    'Nereth turns a page in the air. Second verse.',
    'The purple spears come late. Nereth calls that a rest.',
    'Nereth hums the part where you come in.',
    'Something hisses inside her collar. She calls it stage fog.',
    "A pebble falls, right on the beat. Nereth says it's hired.",
    'When the heart turns red, the cage is open. That would be the time to run.',
    'Your shield has new dents. Nereth has counted every one.',
    'The armor ticks like a tin roof in the sun.',
    'She throws like somebody who beats carpets. In time, of course.',
    'Nereth misses a beat and blames the crystals.',
  ],
  third: [
    'Nereth looks for the next line on the back of her hand.',
    'Nereth listens for the beat with one ear. The other has given up.',
    'Green spears mean well. Turn the shield away from them.',
    'It smells like a pan somebody forgot on the stove.',
    "Nereth holds the last note for too long. There's no air left for the next.",
    'A drop falls on her chestplate and hisses.',
    'She forgets a word and throws a spear instead.',
    "That armor wasn't made for running. It may come to that.",
    'Her mane sticks to her shoulder. She wears it like a medal.',
    'The crystals behind her are half a beat ahead. Nobody tells her.',
  ],
  red: [
    'No cage, no shield. Nereth looks at your feet.',
    'A red heart goes where it likes. So far, it likes it here.',
    "The way behind you is free. Nereth says it's for the sound.",
    'If you ran, she would run after you. In that armor, not for long.',
    'Without a shield, you hear how loud the spears are.',
    'Nereth aims at you, and then a little to the left.',
    'A cool draft comes from behind you. Nereth shuts her eyes for a moment.',
    "Her boots must be as hot as stoves. She doesn't move them an inch.",
    'Nereth takes a deep breath and forgets what it was for.',
    'She wipes the spear. Her forehead needs it more.',
  ],
};

/**
 * Taken from the keys of sights, so it is 'first', 'second', 'third' or 'red', and a new list
 * there becomes a valid verse by itself. Such a list needs ten lines, because randStatus1 to
 * randStatus10 reach into each list by position.
 */
export type Verse = keyof typeof sights;

/**
 * Fixes the number now and leaves the verse for the call, so that one randStatus key serves all
 * four lists. Numbers start at 1 and positions at 0: sight(3)('red') reads sights.red[2], the line
 * about the way behind you being free, and told puts the story tag before it. Without a verse the
 * first list is used. Every list has ten lines, which covers the ten numbers in use; an eleventh
 * number, or a shorter list, would put the word "undefined" on the screen, since told pastes in
 * whatever it gets.
 */
const sight =
  (number: number) =>
  (verse: Verse = 'first') =>
    told(sights[verse][number - 1]);

/** How Nereth begins, by how far the player has got with her before. */
const upbeats = [
  'Nereth clears her throat and raises a spear like a baton.',
  'Nereth raises a spear like a baton, and waits until you stand still.',
  'Nereth raises a spear like a baton. Her arm shakes. She calls it a trill.',
  'Nereth counts you in. She has to breathe between one and two.',
  'Nereth has no breath left to count you in. She nods at you instead.',
];

/**
 * Entries come in two shapes. status1 and the ten randStatus keys are functions, because their
 * text depends on the saved story or on the verse passed in. The rest, from helmetStatus1 to
 * earlyChallengeStatus, are finished arrays that told builds on import, so they can't react to
 * anything that happens during the fight; which of those groups fits the moment is decided by
 * whoever picks the key. Making one of them depend on the story means turning it into a function
 * and changing its callers along with it.
 */
export const statuses = {
  // The order of the checks decides: the helmet comes first, so its line wins even when
  // isGrieving() is true as well, and the saved phase counts only when neither holds. A player who
  // is grieved over therefore gets the same opening at every phase. The upbeats run from a clear
  // throat to no breath at all, and their order is what ties each one to a value of nereth_phase,
  // so a new one put in the middle would shift those after it. All of this is read at the moment
  // of the call.
  status1: () => {
    if (helmetneth()) return told('The helmet nods at your shield. The arrow keys turn it.');
    if (isGrieving()) return told("Nereth plants her feet. There's room for one more beside her.");
    return told(nth(upbeats, SAVE.data.n.nereth_phase));
  },
  // Nereth doesn't speak in it.
  helmetStatus1: told('The helmet looks at you. It has heard the number.'),
  helmetStatus2: told('You can hear somebody breathing in there.'),
  helmetStatus3: told('Yellow spears fly past and come back from behind.'),
  helmetStatus4: told('A name is scratched into each spear.'),
  helmetStatus5: told('The cage holds. This song has no part where you leave.'),
  randStatus1: sight(1),
  randStatus2: sight(2),
  randStatus3: sight(3),
  randStatus4: sight(4),
  randStatus5: sight(5),
  randStatus6: sight(6),
  randStatus7: sight(7),
  randStatus8: sight(8),
  randStatus9: sight(9),
  randStatus10: sight(10),
  lowStatus1: told('Nereth grips her spear as if it were a railing.'),
  lowStatus2: told('Nereth breathes between the lines.'),
  lowStatus3: told('Her knees want to sit down. She overrules them.'),
  lowStatus4: told('One more blow might be one too many.'),
  lowStatus5: told('Nereth smiles, and then remembers not to.'),
  osbrStatus1: told('Nereth looks past you, at nobody.'),
  osbrStatus2: told('Her throws come a beat late. Nobody is counting her in.'),
  osbrStatus3: told('Nereth leaves pauses for somebody else to speak.'),
  osbrStatus4: told('Nereth hums the second voice of a song. Nobody has the first.'),
  osbrStatus5: told('A red heart could flee. She would understand that least of all.'),
  deterStatus1: told("The spears are getting slower. She isn't."),
  deterStatus2: told("Her edges flicker. She doesn't look at them."),
  deterStatus3: told('Nereth mends a line that nobody heard.'),
  deterStatus4: told("There's dust in the air. It wasn't there before."),
  deterStatus5: told("She can't be hurt anymore. She can't be helped anymore."),
  neutralFinalStatus: told('By rights she should be dust. She stands.'),
  earlyChallengeStatus: told('Nereth skips nine pages of the lesson.'),
};
