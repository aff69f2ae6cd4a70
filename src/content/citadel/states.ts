// What the Citadel remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';
import type { KintarCharacter, KintarObject } from '#engine/scene';

interface RoomStates extends Record<`c_archive_path${1 | 2 | 3 | 4 | 5 | 6}`, { b?: boolean }> {
  /** The scientist at her terminal. */
  c_bastion: { tessop?: KintarCharacter };
  /** Whether somebody is waited for there. */
  c_courtroom: { active?: boolean; susser?: boolean };
  c_courtyard: { active?: boolean; leaving?: boolean; susser?: boolean };
  /** What shuts the way out to the ships. */
  c_throneroom: { over?: KintarObject };
}

export const citadelStates = new AreaStates<RoomStates, object>();
