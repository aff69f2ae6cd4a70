// What several scenes of Halcyra play with.
export { rampup, updateObjects } from './lab';
export { clearDoor } from './lift-door';
export { lizard } from './lizard';
export { flowersampler } from './lumivet';
export { aurora, spire, spireRooms } from './sky';
