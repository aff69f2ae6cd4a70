// What Halcyra remembers until the program is closed. What must last longer lives in the save store.
import { AreaStates } from '#content/common/stage';
import type { KintarCharacter, KintarObject } from '#engine/scene';
import type { RoomKey } from '#framework';

interface Car {
  /** The floor that it stands at. */
  location?: RoomKey;
  /** Whether it is on its way. */
  elevating?: boolean;
}

/** Whether the craft show has begun there, whether it has become dangerous, and how far each ingredient has come. */
interface Kitchen {
  active?: boolean;
  danger?: boolean;
  ingredient1?: number;
  ingredient2?: number;
  ingredient3?: number;
}

/** A corridor without end. */
interface Loop {
  /** How often the player has gone round it, sideways if it goes round both ways. */
  offset?: number;
  /** The number of rounds at which they are warned. */
  offsetCheckpoint?: number;
  /** Whether that has been done, and they have not turned back since. */
  isWarned?: boolean;
  /** Whether its panel is thinking. */
  check?: boolean;
}

/** Whether a show has begun there, whether the player has climbed up to the switch, and whether they have pressed it. */
interface Studio {
  active?: boolean;
  climber?: boolean;
  killswitch?: boolean;
}

/** Whether a scene already waits there for the player to do something, so that it isn't begun twice. */
interface Awaited {
  active?: boolean;
}

/** The switches that are on, in the order of their use, and whether they and the door have been set up. */
interface Lamps extends Awaited {
  switches?: number[];
  active_puzzle?: boolean;
  solved?: boolean;
}

interface CoreSwitch extends Awaited {
  switched?: boolean;
}

interface RoomStates {
  /** Whether the scene already waits for the player to come near. */
  a_elevator3: { active?: boolean };
  a_split: { active?: boolean };
  /** Whether Tavrin's remark already waits for the player to reach its place. */
  a_elevator4: { active?: boolean };
  /** Whether the opera has begun. */
  a_auditorium: { active?: boolean };
  /** Tessop, while she is there, and whether the scene of the first meeting already waits for the player. */
  a_lab_main: { tsop?: KintarCharacter; cutscene?: boolean };
  /** The gates about which Tessop has called. */
  a_barricade1: { trig1?: boolean; trig2?: boolean; trig3?: boolean };
  a_puzzle1: Loop;
  a_puzzle2: Loop;
  /** Whether Tavrin and the player stand in the same gap, and whether the ring around the core has been lit. */
  a_core_main: { close?: boolean; isLit?: boolean };
  a_core_left1: Lamps;
  a_core_left2: Lamps;
  a_core_left3: CoreSwitch;
  a_core_right1: Awaited;
  a_core_right2: Awaited;
  a_core_right3: CoreSwitch;
  a_core_battle: Awaited;
  /** Whether Tessop's call, or Shalloto, already waits for the player to come near. */
  a_hub5: { active?: boolean };
  a_lookout: { active?: boolean };
  a_vexalon1: Kitchen;
  a_vexalon2: Studio;
  /** Whether Gribb has put a corn dog on the player's head. */
  a_gribb: { toppler?: boolean };
  a_lift: Car;
  a_citadelevator: Car;
}

interface ScriptStates {
  /** What announces the last post, while it is on the screen. */
  notifier: { infobox?: KintarObject };
  /** What lets the music go on that the radio has silenced. */
  radio: { resume?: () => void };
  /** What Vexalon has already explained. */
  vxotrivia: Record<string, boolean>;
}

export const halcyraStates = new AreaStates<RoomStates, ScriptStates>();
