// The craft show in Vexalon's kitchen. Three things are fetched, he stirs, and then it ticks.
import { things } from './kitchen';

export const craftShow = things;
