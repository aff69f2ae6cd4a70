// The same evening beside Tavrin. There is no audience, and the two of them have stood on a stage before.
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { dark as tavrin, think } from '../lines';

/**
 * The index is 0 for the first line only, so the speaker code is set once and the lines after it
 * carry just the width code: host('a', 'b') gives '<32>{#p/vexalon}a' and '<32>b'. Without
 * arguments the list is empty.
 */
const host = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}${line}`);

/** Whether Tavrin hears this song for the first time. */
const isNew = () => !SAVE.flag.b.tavrin_earpull;

/** On the way to it. */
export const hallNotes = {
  hotel0: () => tavrin(['ohReally', 'No guards. No tickets. They have given up.']),
  hotel1() {
    // This is asked before the flag below, so a run that has reached the milestone hears about the
    // camera even if tavrin_electrics is set. The comparison is >=, so any higher value counts as
    // well.
    if (SAVE.flag.n.genocide_milestone >= milestone.tessopFound)
      return tavrin(['focusSide', '{#x1}That camera is Tessop. Wave, if you like.']);
    // With the flag set there are two lines, the second with its own face; otherwise one. Both
    // begin with the face 'plain'.
    return SAVE.flag.b.tavrin_electrics
      ? tavrin(
          ['plain', '{#x1}Behind the stage is the shop with the coats.'],
          ['plainClosed', 'You have seen it before. We need no coats.'],
        )
      : tavrin(['plain', '{#x1}A house full of people makes a noise. Listen. This one has stopped.']);
  },
};

/**
 * Entries that are functions are worked out when they are called; the others are built once, when
 * the module loads. Text that depends on the save therefore has to stay a function, as operaX1 is.
 * These keys are spread last into opera, so a key that also stood in another part would replace
 * that one without a word; the X and Y in the names keep them apart.
 */
export const dark = {
  // isNew reads the flag at the moment of the call. Once tavrin_earpull is set, the second wording
  // comes, so the line must be fetched before the flag changes if the first one is wanted.
  operaX1: () =>
    isNew()
      ? tavrin(['plain', 'A stage. We used to do plays. You were always the tree.'])
      : tavrin(['plain', 'The stage again. You know where the tree stands.']),
  // The text is fixed, but the entry is still a function and has to be called, unlike operaX3
  // below it, which is a finished list.
  operaX2: () => tavrin(['plain', 'He has kept a light on for us. How thoughtful. How stupid.']),
  operaX3: host('* Good evening. All two of you.'),
  operaX4: () =>
    host('{#x1}* I know what you came for. All I ask is eight verses.', '{#x2}* After that I have nothing planned.'),
  operaX5: () =>
    host('{#x1}* That was the song.', "{#x2}* There's usually a tragedy now. I see that you have brought one."),
  operaX7: tavrin(['plain', 'He held the last note until the end. Nobody will know but us.']),
  operaY1: think("Tavrin's ear is right beside you. You take hold of it."),
  operaY2: tavrin(['plain', 'Stop that. ...I did not say right now.']),
  operaY3: tavrin(['plain', 'You did that whenever Father sang too long.']),
  operaY4: tavrin(['plain', 'Listen. He is almost done.']),
};
