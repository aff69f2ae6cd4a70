// The caretaker's lessons.
import type { Scenes } from '../scene';

export const lessons: Scenes = {};
