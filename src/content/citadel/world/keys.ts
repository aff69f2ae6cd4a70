/*
 * Describes the key items through functions, so that what is shown follows the save and the texts
 * at the moment of asking.
 */
import type { KeyItem } from '#framework';
import { SAVE } from '#game/save';
import { loneFlight } from '#game/story';
import { citadelText } from '../text';

export const keyItems: Readonly<Record<string, KeyItem>> = {
  skeleton: {
    display: () => SAVE.data.b.skeleton_key,
    name: () => citadelText.k_skeleton.name,
    // This description is itself a function; the hangar's is handed on as it is.
    description: () => citadelText.k_skeleton.description(),
    priority: 4,
  },
  hangar: {
    display: () => SAVE.flag.n.lv20 !== loneFlight.none,
    name: () => citadelText.k_hangar.name,
    description: () => citadelText.k_hangar.description,
    priority: -Infinity,
  },
};
