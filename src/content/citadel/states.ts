// What the Citadel remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';
import type { KintarCharacter, KintarObject } from '#engine/scene';

/** The number of things that the player has taken in this room. */
interface Handout {
  c?: number;
}

/** Whether the child who dreams it has said hello. */
interface Dream {
  met?: boolean;
}

interface RoomStates extends Record<`c_archive_path${1 | 2 | 3 | 4 | 5 | 6}`, { b?: boolean }> {
  c_archive_brumewick2: Handout & Dream;
  c_archive_foundryA1: Dream;
  c_archive_foundryA3: Handout;
  c_archive_foundryB1: Dream;
  /** In which of seven years there is nothing left in the machine. */
  c_archive_foundryB2: { [slot: `c${number}`]: boolean };
  /** Where the lift stands, and whether it is on its way. */
  c_archive_halcyra2: { elevating?: boolean; location?: 'c_archive_halcyra1' | 'c_archive_halcyra4' };
  c_archive_wastelands1: Handout & Dream;
  /** Tessop at her terminal. */
  c_bastion: { tessop?: KintarCharacter };
  /** `active`: a scene already waits for the player to come near. `susser`: the one after the story's end does. */
  c_courtroom: { active?: boolean; susser?: boolean };
  c_courtyard: { active?: boolean; leaving?: boolean; susser?: boolean };
  /** What shuts the way out to the ships. */
  c_throneroom: { over?: KintarObject };
}

export const citadelStates = new AreaStates<RoomStates, object>();
