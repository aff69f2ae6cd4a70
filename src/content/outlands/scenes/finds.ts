// What lies about to be taken.
import type { Scenes } from '../scene';

export const finds: Scenes = {};
