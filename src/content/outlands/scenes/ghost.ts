// The ghost in the way.
import type { Scenes } from '../scene';

export const ghost: Scenes = {};
