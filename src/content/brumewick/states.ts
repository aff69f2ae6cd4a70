// What Brumewick remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';

type RoomStates = Record<never, object>;

type ScriptStates = Record<never, object>;

export const brumewickStates = new AreaStates<RoomStates, ScriptStates>();
