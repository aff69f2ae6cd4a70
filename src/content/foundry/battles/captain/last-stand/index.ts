// Nereth's last stand, on the killing route: the same spears, and another fight.
export { assist, strikeTogether } from './blows';
export { meetLastStand, pregenoAssets } from './opening';
export { chooseColor, lookAtLastStand } from './turns';
