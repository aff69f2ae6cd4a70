import type { SpearSide } from '#content/common';
import type { KintarValue } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import type { BattleEntry } from '#game/records';
import type { SwingingArm } from './arm';

/** What is remembered of the fight with Nereth. */
export interface Notes {
  /** 0 is the lesson with the shield, 1 to 3 mix green and red, 4 is red alone, 5 comes after the blow that should have ended it. */
  phase: number;
  /** The turn within the phase. */
  turns: number;
  /** How fast Nereth's spears are; 1 is the usual. */
  speed: number;
  shield: SpearSide | '';
  /** Pleading no longer slows Nereth down. */
  hardmode: boolean;
  /** Rises with each blow and sinks with all else: words count little after deeds. */
  attackRunoff: number;
  /** A factor on the player's blows. */
  hitmult: number;
  /** How many turns in a row the player has shown mercy. */
  mercyStreak: number;
  /** How often Nereth has been asked to stop. */
  pleas: number;
  /** How many turns without a blow Nereth has had since her last verse. */
  patience: number;
  /** In this turn, the player has dared Nereth to leave out the lesson. */
  isEarly: boolean;
  /** The last red attacks. */
  attacktypes: number[];

  /** Set to let Nereth strike the heart; taken back when her arm is down again. */
  armswing: boolean;
  /** What the heart becomes when Nereth strikes it. */
  idealcolor: 'green' | 'red';
  armholder: SwingingArm;
  fancygrid: KintarObject | undefined;
  /** How much Nereth wavers: -1 is not at all, 1 a great deal. */
  c: KintarValue;
  /** Lets Nereth speak in a bubble that wavers with her. */
  wt: (lines: readonly string[]) => Promise<void>;
  /** Nereth's own time, where it runs slower than the game's. */
  sb: number | undefined;
  /** How fast it runs. */
  k: KintarValue;
  /** Nothing of Nereth moves. */
  freeze: boolean;
  /** What Nereth's head does in a strike on the killing route: 1 laughs, 2 bows, 3 comes up again. */
  CRAZYHEAD: number;

  /** On the killing route: Nereth has fallen and hasn't risen yet. */
  genostrike: boolean;
  /** In this turn, Tavrin has explained how he helps, which the menu tells, too. */
  hasExplained: boolean;
  /** The turns since the heart last changed its color. */
  lerp: number;
  /** How often the menu has told something before Tavrin steps in. */
  shockTurns: number;
  /** How far Tavrin's help has come. */
  tavyAssist: number;
}

export const notesOn = ({ vars }: BattleEntry): Notes => vars as Notes;
