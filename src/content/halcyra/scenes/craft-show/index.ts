// The craft show in Vexalon's kitchen. Three things are fetched, he stirs, and then it ticks.
import type { Scenes } from '#content/common/stage';
import { things } from './kitchen';

export const craftShow: Scenes = things;
