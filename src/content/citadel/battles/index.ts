// The fights of the Citadel.
export { drums as percussionMap, UNIT as unitTime } from './archive/beat';
export { archiveGroup, archiveOpponent } from './archive/frame';
export { glitcher } from './archive/glitch';
export { waves as waveMap } from './archive/musician';
export { citadelGroups } from './groups';
export {
  baseDM,
  bl,
  dogtrigger,
  easyLightning,
  gpx,
  gpy,
  nrtCageSpecial,
  nrtDirsSpecial,
  nrtSequenceSpecial,
  nrtTickerSpecial,
  pt,
  trident,
} from './kit';
export * from './last';
export { citadelOpponents } from './opponents';
export { citadelPatterns } from './patterns';
export * from './rewind';
