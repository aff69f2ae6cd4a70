// Spears against a green heart that can't move, and has a shield.
export * from './box';
export {
  createShield,
  nrtCage,
  nrtDirs,
  nrtKeyHandler,
  nrtState,
  nrtTicker,
  type ShieldHolder,
  type SpearSide,
  shieldAngles,
} from './cage';
export * from './patterns';
export { nrtColors, nrtSpear, nrtUpdateSpawns, type SpearColor, type SpearOptions } from './spear';
