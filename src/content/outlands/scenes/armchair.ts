// In the caretaker's living room: her chair, and breakfast.
import type { Scenes } from '../scene';

export const armchair: Scenes = {};
