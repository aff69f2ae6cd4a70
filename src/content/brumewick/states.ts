// What Brumewick remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import type { KintarCharacter, KintarRectangle } from '#engine/scene';
import type { KintarText } from '#engine/text';
import type { Host } from './scenes/house/host';
import type { Line, Tile } from './story/tiles';

interface RoomStates {
  /** The player has been there: the couple's ambush is over. */
  s_puzzle1: { active?: boolean };
  /** Vop has given the player a chip that hasn't been to town yet. */
  s_robot: { isChipNew?: boolean };
  /** Vesto still knows whom he has just met. */
  s_vesto: { awake?: boolean };
  /**
   * The crossword: whether it was read, which of the brothers the child agreed with, and whether Gribb has come back
   * to it.
   */
  s_bros: { checked?: boolean; choice?: number; recalled?: boolean };
  /** The maze of fire; see its scene. */
  s_maze: {
    fired?: boolean;
    /** The row of each column's gap. */
    cycles?: number[];
    ablaze?: boolean;
    fail?: boolean;
    step?: boolean;
  };
  /** The two streets of the town: whether its kid is about, and whether it has just been fled from. */
  s_town1: { spawnedThaKid?: boolean; fled?: boolean };
  /** Osbrick, who stays beside his second board. */
  s_puzzle2: { osbrs?: KintarCharacter };
  /** The sixteen tiles: which of them are to be lit, the line that has been chosen, and what shows all that. */
  s_puzzle3: {
    isWanted?: (tile: Tile) => boolean;
    chosen?: Line;
    beam?: KintarRectangle;
    signs?: KintarText[];
  };
  /** The bar: the track that the jukebox plays, and how loud it is. */
  s_torvashs: { customs?: KintarInstance; customsLevel?: number };
  /** Whether Osbrick is on his way home with a guest. Until then he waits there. */
  s_town2: { isWalkingHome?: boolean; osbrs?: KintarCharacter };
  /**
   * The brothers' house: Osbrick as a host, whether the player is in the kitchen (`forcedY` shuts it, or opens it, from
   * anywhere), what has happened once, and how often the guest has come back out of nowhere.
   */
  s_bonehouse: {
    osbrs?: Host;
    kitchen?: boolean;
    forcedY?: boolean;
    walkin?: boolean;
    tvdelay?: boolean;
    sink?: boolean;
    kitty?: number;
  };
  s_osbrickroom: { osbrs?: KintarCharacter; kitty?: number };
}

interface ScriptStates {
  /** When Bimm has time again for a player who runs into him. */
  bimmTalk: { cooldown?: number };
  /** Whether Gribb keeps pace with the child, and Osbrick, who sweeps the road ahead of a killer. */
  fog: { active?: boolean; osbrick?: KintarCharacter };
  jumptrap: { sprung?: boolean };
}

export const brumewickStates = new AreaStates<RoomStates, ScriptStates>();
