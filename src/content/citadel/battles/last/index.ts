// The fight in the field, against Zimble first and Tavrin then, with all friends. This is what modifications get of it.
export {
  azActivateHyperBG,
  azClearFilters,
  azFilters,
  azInitSetup,
} from './backdrop';
export { azBullyHitCount, azLoadInvAndHP, azSaveInvAndHP, azTurns, azUpdateBullyMarker } from './checkpoint';
export { azActivateDogSword } from './dog-sword';
export { azPreBullyScene } from './force';
export { azReturnToOW } from './homecoming';
export {
  azActivateSaveButton,
  azInstaResetBox,
  azIsolateSaveButton,
  azResetBattleMenu,
  azStatus,
} from './menu';
export * from './packs';
export { azMusicDespair, azMusicEmotion, azMusicHyper } from './songs';
export { azEndLost, azLostHandler, azLostHandler1, azLostHandler2, azLostHandler3 } from './souls';
export { azLostEffect } from './souls/figure';
