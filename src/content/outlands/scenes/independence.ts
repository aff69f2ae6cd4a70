// The test of being alone.
import type { Scenes } from '../scene';

export const independence: Scenes = {};
