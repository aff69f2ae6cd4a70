// The first area: from the crash to the way out, with the caretaker's house between.
//
// All areas are laid out alike, so that whoever knows one knows them all:
//
//   wiring      joins all this to the game: what there is, and who listens to what; src/areas.ts calls it
//   world/      what can be carried, worn and called, and who speaks how
//   rooms/      one record for each room, and the list of their keys
//   text/       all words, joined into one tree
//   battles/    opponents, what they attack with, and who comes together
//   area        one record of all that happens here
//   scenes/     what happens: one file for each place or beat of the story; script has the names that the rooms use
//   arrivals/   what a room sets up when the player comes in
//   absent      who and what isn't there then, and why
//   encounters  whom the player runs into
//   stage/      what several scenes play with
//   story/      answers what has become of somebody or something, and does nothing
//   states      what is remembered until the program is closed
//
// Arrivals may play scenes, scenes use the stage, and all of them ask the story; never the other way round.
// What areas share comes from #content/common, and what scenes are made of from #content/common/stage.
import type { ZorvaneShop } from '#game/records';

export { outlandsScript, outlandsTPE } from './area';
export { outlandsGroups, outlandsOpponents, outlandsPatterns } from './battles';
export { morvenaKillState, morvenaSpareState } from './battles/caretaker/outcomes';
export { outlandsMap, outlandsRooms } from './rooms';
export { compat } from './scenes/departures';
export { exitscene } from './scenes/exit-scene';
export { AWAKEN } from './scenes/finale/awaken';
export { epilogueTour } from './scenes/tour';
export { deltasystem } from './stage/distortion';
export { morvenaOverride, spawnBreakfast } from './stage/morvena';
export { phase } from './stage/phase';
export { stalkerSetup } from './stage/stalker';
export { awakenSystem, outlandsStates } from './states';
export { morvCheck, morvSV } from './story/morvena';
export { outlandsText } from './text';

/** Nobody here has a shop. */
export const outlandsShops: Record<string, ZorvaneShop> = {};
