/*
 * Pairs each save point's name with two lines of text, a thing left ready and the odd turn it
 * takes.
 */
import { look } from '../lines';

/**
 * The name is a plain string, but the text is a function, so the two lines go through look anew
 * whenever they are asked for.
 */
const point = (name: string, thing: string, turn: string) => ({ name, text: () => look(thing, turn) });

/** Where the archive can be saved. Something has been left ready for a stranger, and remembered too often. */
export const archivePoints = {
  c_archive_start: point('Archive Six', 'A cup of tea has been put out for you.', 'You have already finished it.'),
  c_archive_path1: point('First Memory', 'A lamp has been left on.', 'It throws the shadow of a lamp.'),
  c_archive_path2: point('Second Memory', 'A chair is ready.', 'It creaks before you sit down.'),
  c_archive_path3: point('Third Memory', 'A note: "EVERYTHING IS IN ORDER."', 'The ink is still deciding.'),
  c_archive_path4: point('Fourth Memory', 'Somebody is humming.', 'You are asked, politely, if it was you.'),
  c_archive_path5: point('Fifth Memory', 'A crown hangs on a hook.', 'There is a second hook, for breakfast.'),
  c_archive_path6: point('Sixth Memory', 'It smells like grass.', 'You have not seen any grass yet.'),
};
