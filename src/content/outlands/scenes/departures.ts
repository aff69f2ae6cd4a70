// The ways out of the Outlands.
import type { Scenes } from '../scene';

export const departures: Scenes = {};
