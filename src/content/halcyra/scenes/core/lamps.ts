// Doors that open when every lamp in front of them is up. Each switch moves some lamps: up, or down again.
import { content, sounds } from '#assets';
import { pictureOf, runTo, say } from '#content/common/stage';
import { isAfterRewind } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarHitbox } from '#engine/scene';
import { instance, instances, player, type RoomInstance, shake, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

export type LampRoom = 'a_core_left1' | 'a_core_left2';

interface Board {
  lamps: number;
  /** Those of the other make. */
  blue: readonly number[];
  /** What each switch moves. */
  switches: readonly (readonly number[])[];
}

const boards: Readonly<Record<LampRoom, Board>> = {
  a_core_left1: {
    lamps: 9,
    blue: [6, 7],
    switches: [
      [0, 1, 7, 8],
      [2, 6],
      [2, 3, 4, 5, 6],
      [3, 4, 5],
    ],
  },
  a_core_left2: {
    lamps: 26,
    blue: [1, 4, 11, 14, 16, 25],
    switches: [
      [0, 1, 2, 3, 13, 14],
      [4, 5, 20, 21, 22],
      [0, 1, 2, 3, 4, 5, 13, 14, 20, 21, 22],
      [6, 7, 8, 9, 10, 17, 18, 19],
      [11, 12, 24, 25],
      [6, 7, 8, 9, 10, 24, 25],
      [15, 16, 23],
      [0, 2, 3, 6, 8, 9, 11, 15, 17, 18, 19, 20, 22, 24, 25],
    ],
  },
};

/** So many stand in a row. */
const ROW = 13;
/** The pictures of a lamp that is up, and of one before an open door. */
const UP = 5;
const DONE = 6;
/** The picture of the open door. */
const OPEN = 4;

/** A lamp that has come up out of the floor. One can't walk through it. */
class Lamp extends KintarAnimation {
  isUp = true;
  isDone = false;

  constructor(
    readonly place: number,
    isBlue: boolean,
  ) {
    super({
      anchor: FEET,
      objects: [new KintarHitbox({ anchor: FEET, metadata: { barrier: true }, size: { x: 10, y: 9 } })],
      position: { x: 20 * (place % ROW), y: 2 },
      resources: isBlue ? content.iooAPuzzlenodeDark : content.iooAPuzzlenode,
    });
  }

  override tick(): void {
    if (this.isUp) {
      if (this.index < UP) this.index++;
      else if (this.isDone) this.index = DONE;
    } else if (this.index > 0) this.index--;
    else this.parent?.detach(this);
    super.tick();
  }
}

/** Shows what the switches that are on amount to. Tells whether every lamp is up. */
function showLamps(room: LampRoom, on: readonly number[], atOnce: boolean): boolean {
  const { blue, lamps, switches } = boards[room];
  const up = new Set<number>();
  for (const lamp of on.flatMap(number => switches[number])) if (!up.delete(lamp)) up.add(lamp);
  const isDone = up.size === lamps;

  for (const { object, tags } of instances('below', 'switch'))
    pictureOf(object).index = Number(on.includes(Number(tags[1])));
  for (const [row, tag] of (['puzzleholder1', 'puzzleholder2'] as const).entries()) {
    const holder = instance('main', tag)?.object;
    if (!holder) continue;
    const shown = holder.children.filter(child => child instanceof Lamp);
    const missing = [...up].filter(
      place => Math.floor(place / ROW) === row && !shown.some(lamp => lamp.place === place),
    );
    const risen = missing.map(place => new Lamp(place, blue.includes(place)));
    if (atOnce) for (const lamp of risen) lamp.index = UP;
    holder.attach(...risen);
    for (const lamp of [...shown, ...risen]) {
      lamp.isUp = up.has(lamp.place);
      lamp.isDone = isDone;
    }
  }
  return isDone;
}

async function openDoor(room: LampRoom, atOnce: boolean): Promise<void> {
  const door = instance('below', 'puzzledoor');
  if (!door) return;
  const { picture } = door;
  const barrier = door.box('barrier')!;
  if (atOnce) {
    picture.index = OPEN;
    barrier.metadata.barrier = false;
    return;
  }
  await runTo(picture, OPEN);
  barrier.metadata.barrier = false;
  sounds.pathway.instance(renderer);
  void shake();
  await renderer.pause(650);
  await renderer.when(() => game.movement);
  const { n } = SAVE.data;
  const { first, second } = outcome.halcyra_corepath_puzzle;
  n.state_halcyra_corepath_puzzle = Math.max(n.state_halcyra_corepath_puzzle, room === 'a_core_left1' ? first : second);
}

function press(room: LampRoom, numbers: readonly number[], atOnce = false): unknown {
  const state = halcyraStates.room(room);
  const on = new Set(state.switches);
  for (const number of numbers) if (!on.delete(number)) on.add(number);
  state.switches = [...on];
  SAVE.data.s[`state_halcyra_${room}`] = state.switches.join(',');
  const isSolved = world.nootflags.has(room) || showLamps(room, state.switches, atOnce);
  if (!isSolved) return undefined;
  state.solved = true;
  return openDoor(room, atOnce);
}

/** The switch right in front of the player, whose hands are wide enough for two. */
function nearestSwitch(): string | undefined {
  const away = ({ object }: RoomInstance) => Math.abs(object.position.x - player.x);
  return [...instances('below', 'switch')].sort((one, other) => away(one) - away(other))[0]?.tags[1];
}

/** The player uses a switch, which has its number from the room. */
export function pressSwitch(number: string): unknown {
  if (!game.movement || number !== nearestSwitch()) return undefined;
  const room = game.room as LampRoom;
  if (halcyraStates.room(room).solved) return say(...halcyraText.a_halcyra.puzzlesolved());
  sounds.noise.instance(renderer);
  const sound = sounds.retract.instance(renderer);
  sound.rate.value = 2;
  sound.gain.value *= 0.75;
  return press(room, [Number(number)]);
}

/** A player who has seen the end finds the doors open. Tells whether that is new to them. */
function skipLamps(room: LampRoom): boolean {
  const { b, n } = SAVE.data;
  const { first, second } = outcome.halcyra_corepath_puzzle;
  const isFirstRoom = room === 'a_core_left1';
  if (!isAfterRewind() || n.state_halcyra_corepath_puzzle >= (isFirstRoom ? first : second)) return false;
  if (isFirstRoom) world.nootflags.add(room);
  world.nootflags.add('a_core_left2');
  n.state_halcyra_corepath_puzzle = second;
  const isNew = isFirstRoom ? !b.a_state_nooted1 : !b.a_state_nooted2;
  if (isFirstRoom) b.a_state_nooted1 = true;
  else if (b.a_state_nooted1) b.a_state_nooted2 = true;
  return isNew;
}

/** Puts lamps and door where the player has left them. Tells whether the doors have opened by themselves, for the first time. */
export function layLamps(room: LampRoom): boolean {
  const isNew = skipLamps(room);
  const state = halcyraStates.room(room);
  if (!state.active_puzzle) {
    state.active_puzzle = true;
    state.switches = [];
    const saved = SAVE.data.s[`state_halcyra_${room}`];
    press(room, saved ? saved.split(',').map(Number) : [], true);
  }
  return isNew;
}
