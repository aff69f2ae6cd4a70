// How the child comes home.
import type { Scenes } from '../scene';

export const homecoming: Scenes = {};
