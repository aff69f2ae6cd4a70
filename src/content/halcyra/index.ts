// The fourth area: walkways in the sky, and a party at which everybody performs.
export { areaA, halcyraScript, halcyraTPE } from './area';
export { halcyraGroups, halcyraOpponents, halcyraPatterns } from './battles';
export { switchColor } from './battles/finale/color';
export { fancyIntro } from './battles/finale/entrance';
export { graphGen } from './battles/finale/graph';
export { sounder, vxa, vxaLaserXA, vxb } from './battles/finale/kit';
export { graphMetadata, ratings } from './battles/finale/ratings';
export { selectVXO } from './battles/finale/select';
export { rg } from './battles/guards/figure';
export { spawnTessop } from './battles/host/tessop';
export { treevis } from './battles/patterns/somnard';
export { useOld } from './battles/relics';
export { zeffaAntenna } from './battles/zeffa';
export { halcyraAMap, halcyraAOverlayMap, halcyraBDarkMap, halcyraBMap, halcyraRooms } from './rooms';
export {
  tamselJetpack,
  tamselJetpackOff,
  tamselWaterJetpack,
  tamselWaterJetpackOff,
} from './scenes/craft-show/flier';
export { operaShow } from './scenes/opera/show';
export { halcyraShops } from './scenes/shops';
export { gossiper } from './scenes/shops/gossiper';
export { updateBadLizard } from './scenes/verdict';
export { aurora, flowersampler, lizard, rampup, spire, spireRooms, updateObjects } from './stage';
export { halcyraStates } from './states';
export * from './story';
export { halcyraText } from './text';
