// Those who live here.
import type { Scenes } from '../scene';

export const residents: Scenes = {};
