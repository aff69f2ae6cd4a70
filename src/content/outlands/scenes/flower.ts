// Zimble, the flower who was first.
import type { Scenes } from '../scene';

export const flower: Scenes = {};
