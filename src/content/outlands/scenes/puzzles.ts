// The memory boards and the pads.
import type { Scenes } from '../scene';

export const puzzles: Scenes = {};
