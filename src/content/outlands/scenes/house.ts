// The caretaker's rooms and what is in them.
import type { Scenes } from '../scene';

export const house: Scenes = {};
