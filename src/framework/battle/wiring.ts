import { events } from '#game/core';
import { dispatch } from './dispatch';
import { endBoosts, endTurn } from './hpboost';
import './menus';

/** Joins the battles to the events of the game. */
export function wireBattles(): void {
  events.on('choice', dispatch);
  for (const end of ['escape', 'exit', 'victory'] as const) events.on(end, endBoosts);
  events.on('resume', endTurn);
}
