// Light that is led from pylon to pylon: where it goes, what it looks like, and how the pylons are pushed.
export {
  type Beam,
  beamOf,
  drawBeam,
  drawGleam,
  floorBelow,
  type Gleam,
  gleamOf,
  gleamsOf,
  recordBeam,
  recordGleam,
} from './beam';
export { hallOf, obstaclesOn, survey } from './hall';
export { type Bounds, follow, type Hall, judge, type Ray } from './light';
export { lamp, looks, Pylon } from './pylon';
export { nextNotch, type Rail } from './rails';
