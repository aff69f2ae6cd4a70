// What the Foundry remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';

// biome-ignore lint/suspicious/noEmptyInterface: rooms are added as their scenes come
interface RoomStates {}

// biome-ignore lint/suspicious/noEmptyInterface: scenes are added as they come
interface ScriptStates {}

export const foundryStates = new AreaStates<RoomStates, ScriptStates>();
