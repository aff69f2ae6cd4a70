import type { Provider } from '#engine/core';
import { type ByRoom, forRoom, type RoomKey } from '#framework';
import { events, game, typer } from '#game/core';
import type { Calls } from '../../room-names';
import { roam, type Wilds } from '../battles/encounters';
import { type Absences, clearAbsent } from './clear-absent';
import { examine } from './examine';
import type { Arrivals, Scene, Scenes } from './scene';
import type { AreaStates } from './states';

/** All that happens in an area. */
export interface Area {
  /** What rooms call when they want one of its scenes. */
  name: string;
  /** What the keys of its rooms begin with. */
  letter: string;
  states: AreaStates<object, object>;
  /** What happens where the player walks or looks, by the name that the room gives it. */
  scenes: Scenes;
  /** What there is to say about its things. */
  trivia: Readonly<Record<string, Provider<string[]>>>;

  /** Who and what isn't there when the player comes in, and why. */
  absent?: Absences;
  /** People who leave before the player's eyes when a battle has given them a reason; as in `absent`. */
  leaving?: Absences;
  /** What its rooms set up. */
  arrivals?: Arrivals;
  /** Called before `arrivals`, and for rooms of other areas, too. */
  arrive?: (from: RoomKey, to: RoomKey) => unknown;
  /** What looks after a room while the player is in it, all the time. */
  keepUp?: ByRoom<() => unknown>;
  encounters?: Omit<Wilds, 'letter'>;

  /** Opens a shop for any room. `face`, `x` and `y` are where the player stands afterwards. */
  openShop?: (key: string, face: string, x: string, y: string) => unknown;
  /** What follows when the player uses, eats or throws away something, wherever that is. */
  use?: (item: string, slot: number) => unknown;
  consume?: (item: string, slot: number) => unknown;
  drop?: (item: string, slot: number) => unknown;
  /** What happens at the marks in spoken words. A mark may have a value, behind a slash. */
  cues?: Readonly<Record<string, (value: string) => unknown>>;
}

const mapEntries = <Key extends string, From, To>(
  table: Readonly<Partial<Record<Key, From>>>,
  change: (entry: From) => To,
) =>
  Object.fromEntries(
    Object.entries(table as Record<string, From>).map(([key, entry]) => [key, change(entry)]),
  ) as Record<Key, To>;

/**
 * The area's scenes and room setups, as tables that modifications can change. Their functions get the remembered state
 * of the room and the scene first; the area's own scenes look it up by name.
 */
const tabulate = ({ arrivals = {}, keepUp = {}, scenes }: Area) => ({
  scripts: mapEntries(
    scenes,
    play =>
      (_room: object, _scene: object, ...args: string[]) =>
        play(...args),
  ),
  tickers: mapEntries(keepUp, look => (_room: object) => look()),
  teleports: mapEntries(arrivals, setUp => (_room: object, from: RoomKey) => setUp(from)),
});

/** Makes sure that the area has every scene and text that its rooms call for. */
interface Called<Name extends keyof Calls> {
  name: Name;
  scenes: Record<Calls[Name]['scene'], Scene>;
  trivia: Record<Calls[Name]['trivia'], Provider<string[]>>;
}

/**
 * Puts an area together. `script` plays its scenes, `enter` sets up its rooms, `tables` has the functions of both, and
 * `open` connects all of it to the game.
 */
export function createArea<Name extends keyof Calls>(area: Area & Called<Name>) {
  const { absent = {}, cues = {}, encounters, leaving = {}, letter, name, states } = area;
  const tables = tabulate(area);
  const isHere = () => game.room.startsWith(letter);

  async function script(event: string, ...args: string[]): Promise<void> {
    const room = (states.rooms[game.room] ??= {});
    if (event === 'tick') return void forRoom(tables.tickers, game.room)?.(room);
    const scene = (states.scripts[event] ??= {});
    if (Object.hasOwn(tables.scripts, event)) await tables.scripts[event](room, scene, ...args);
  }

  async function enter(from: RoomKey, to: RoomKey): Promise<void> {
    if (isHere()) clearAbsent({ ...absent, ...leaving });
    const first = area.arrive?.(from, to);
    // Awaits only a real promise: a room that needs none is set up before it is first drawn.
    if (first instanceof Promise) await first;
    await forRoom(tables.teleports, to)?.((states.rooms[to] ??= {}), from);
  }

  function open(): void {
    events.on('script', (called, ...args) => {
      if (called === name) return script(...(args as [string, ...string[]]));
      if (called === 'shop') return area.openShop?.(...(args as [key: string, face: string, x: string, y: string]));
      if (called !== 'trivia' || !game.movement || !isHere()) return undefined;
      return examine(area.trivia, args[0]);
    });
    events.on('teleport', (from, to) => void enter(from, to));
    // Those who listen to the end of a battle come first. What comes of it may be known only a tick later.
    let looks = 0;
    events.on('battle-exit', () => {
      looks = 2;
    });
    events.on('tick', () => {
      if (!game.movement || !isHere()) return;
      if (looks > 0) {
        looks--;
        clearAbsent(leaving);
      }
      void script('tick');
    });
    if (encounters) events.on('step', roam({ letter, ...encounters }));
    if (area.use) events.on('use', area.use);
    if (area.consume) events.on('consume', area.consume);
    if (area.drop) events.on('drop', area.drop);
    typer.on('header', cue => {
      const [mark, value = ''] = cue.split('/');
      if (Object.hasOwn(cues, mark)) cues[mark](value);
    });
  }

  return { enter, open, script, tables };
}
