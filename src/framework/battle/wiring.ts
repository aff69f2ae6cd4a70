import { events, keys } from '#game/core';
import { dispatch } from './dispatch';
import { changeLine } from './heart';
import { endBoosts, endTurn } from './hpboost';
import './menus';

/** Joins the battles to the events of the game. */
export function wireBattles(): void {
  events.on('choice', dispatch);
  for (const end of ['escape', 'exit', 'victory'] as const) events.on(end, endBoosts);
  events.on('resume', endTurn);
  keys.downKey.on('down', () => changeLine(1));
  keys.upKey.on('down', () => changeLine(-1));
}
