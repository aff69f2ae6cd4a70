// The craft show in the host's kitchen. Three things are fetched, somebody stirs, and then it ticks.
import type { Scenes } from '#content/common/stage';
import { things } from './kitchen';

export const craftShow: Scenes = things;
