// What the Foundry remembers until the program is closed. What must last longer lives in the save store.
import type { AdvancedBloomFilter } from 'pixi-filters';
import { AreaStates } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import type { PlainPoint, Vow } from '#engine/core';
import type { KintarCharacter, KintarObject, KintarSprite } from '#engine/scene';
import type { Hostess } from './scenes/visit/hostess';

interface RoomStates {
  /** Whether the crystals have been smashed. */
  f_error: { shardsmash?: boolean };
  /** Gribb, while he is at his post. */
  f_gribb: { sand?: KintarCharacter };
  /** The ferry bird, while it waits. */
  f_bird: { bird?: KintarObject };
  /** The light and the music of the vision, and what gives the room its own back. */
  f_truth: { fi?: AdvancedBloomFilter; muzi?: KintarInstance; resume?: () => void };
  /** Whether Sullimoop has led the player on from this room, towards his home. */
  f_hub: { hasLed?: boolean };
  f_moopy: { hasLed?: boolean };
  /** Sullimoop, while he is at the races. */
  f_snail: { moopie?: KintarCharacter };
  /** Sullimoop and his guest, if they are in, the song from his stereo, and what gives the room its own music back. */
  f_sullimoop: {
    customs?: KintarInstance;
    finalghost?: KintarCharacter;
    moopie?: KintarCharacter;
    resume?: () => void;
  };
  /** The last steps of the player, and whether Bimm follows them, looks at the city, or is on his way. */
  f_view: { trail?: PlainPoint[]; mode?: 'follow' | 'transition' | 'onlook' };
  /** How often the player has been set back in these corridors, to make them seem longer. */
  f_spear: { phaser?: number };
  f_battle: { phaser?: number };
  /** Confirmed when the player brings Nereth her water. */
  f_exit: { water?: Vow };
  /** Whether spears have begun to fall. */
  f_prespear: { rains?: boolean };
  /** Osbrick, while he waits, what Nereth plays meanwhile, and whether the player has gone in with him. */
  f_nereth: { entered?: boolean; osbrdater?: KintarCharacter; trueMusic?: KintarInstance };
  /**
   * Nereth and what else awaits a guest there, what plays meanwhile, whether they had a snack, and whether the house
   * burns.
   */
  f_kitchen: {
    burns?: boolean;
    drinks?: readonly KintarSprite[];
    hostess?: Hostess;
    snacked?: boolean;
    song?: KintarInstance;
  };
  /** Whether Bimm on his jetpack can be reached, and has been. */
  f_corner: { canSave?: boolean; rescue?: boolean };
}

interface ScriptStates {
  /** Whether Nereth has caught up with the raft, what plays since then, and whether the maze has been explained. */
  flight: { isOn?: boolean; isWarned?: boolean; song?: KintarInstance };
  /** Who has been spoken to last. */
  npc: { last?: string };
  /** Whether the player is on the ladder. */
  ladder: { active?: boolean };
  /** For how many ticks the player has looked at the city. */
  viewchat: { ticks?: number };
  /** Whether Nereth has come down from her hill, which ends what plays there. */
  nerethboss: {
    battlefall?: boolean;
    /** How often Nereth has caught the player since there was nothing new to say about it. */
    catches?: number;
  };
}

export const foundryStates = new AreaStates<RoomStates, ScriptStates>();
