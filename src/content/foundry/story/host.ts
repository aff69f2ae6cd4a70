// Where Sullimoop is, and whether he is in at all.
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** How far the evening at Sullimoop's place has come. */
export const evening = { none: 0, running: 1, over: 2 } as const;

/**
 * Whether Sullimoop shows himself: not beside killers or to a player who is hunted, not to one who has struck down his
 * cousin or sent him away, and not once he has gone ahead.
 */
export function isHostAbout(): boolean {
  const { b, n } = SAVE.data;
  if (n.plot < at.madDummy || n.plot === at.captainHunts || b.svr || b.a_state_sullidecline) return false;
  if (n.state_foundry_maddummy === outcome.foundry_maddummy.killed) return false;
  return !world.genocide && !world.runaway && !world.scared_ghost;
}

/** Whether Sullimoop has told the player where he lives. He doesn't invite one who has emptied the Outlands. */
export const hasInvited = (): boolean => SAVE.data.n.kills_wastelands < 16;

export const isEvening = (part: keyof typeof evening): boolean => SAVE.data.n.state_foundry_moopdate === evening[part];
