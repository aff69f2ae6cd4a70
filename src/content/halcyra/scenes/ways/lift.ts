// Two cars that remember which floor they stand at, and let the player out there.
import { held, say } from '#content/common/stage';
import { isRescue, isVexalonOffAir } from '#content/common/story/run';
import { type ByRoom, choicer, elevate, type RoomKey, teleport, world } from '#framework';
import { game, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { isLiftBlocked } from '../../story';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra;
const { lift: panels } = text.overworld;

type Car = 'a_citadelevator' | 'a_lift';
const car = () => halcyraStates.room(game.room as Car);

/** Where the player steps out on each floor. */
const landings: ByRoom<readonly [x: number, y: number]> = {
  a_start: [900, 250],
  a_elevator1: [200, 150],
  a_elevator2: [240, 150],
  a_elevator3: [160, 150],
  a_elevator4: [70, 110],
  a_elevator5: [290, 110],
  a_hub5: [100, 170],
  a_core_entry1: [60, 530],
  a_core_exit2: [580, 90],
  c_start: [110, 150],
  c_elevator1: [90, 170],
  c_elevator2: [230, 170],
};

/** What a panel says and asks, and the floors behind the answers. Whatever else is answered, the car stays. */
interface Panel {
  words: string[];
  stops: readonly RoomKey[];
}

const closed = (isFinal = false): Panel => ({ words: panels.elevatorStory6(isFinal), stops: [] });

const floors: readonly RoomKey[] = [
  'a_start',
  'a_elevator1',
  'a_elevator3',
  'a_elevator2',
  'a_elevator4',
  'a_elevator5',
];
const halls: readonly RoomKey[] = ['a_hub5', 'a_core_entry1', 'a_core_exit2', 'c_start'];

/** On the way up, most buttons don't work yet. */
function firstRides(floor: RoomKey): Panel | undefined {
  const others: RoomKey[] = SAVE.data.n.plot < at.opera ? [] : ['a_elevator3', 'a_elevator4'];
  switch (floor) {
    case 'a_start':
      return closed();
    case 'a_elevator1':
      return { words: panels.elevatorStory1(), stops: ['a_elevator2', ...others] };
    case 'a_elevator2':
      return { words: panels.elevatorStory2(), stops: ['a_elevator1', ...others] };
    case 'a_elevator3':
      return { words: panels.elevatorStory3(), stops: ['a_elevator4', 'a_elevator1', 'a_elevator2'] };
    case 'a_elevator4':
      return { words: panels.elevatorStory4(), stops: ['a_elevator3', 'a_elevator1', 'a_elevator2'] };
    default:
      return undefined;
  }
}

/** Behind the hotel there is one way, until the long ride has been taken. */
function firstRidesBelow(floor: RoomKey): Panel | undefined {
  switch (floor) {
    case 'a_hub5':
      return { words: text.elevatorStory1(), stops: ['a_core_entry1'] };
    case 'a_core_entry1':
      return { words: text.elevatorStory2(), stops: ['a_hub5'] };
    case 'a_core_exit2':
      return { words: text.elevatorStory3(), stops: ['c_start'] };
    default:
      return undefined;
  }
}

function laterRides(floor: RoomKey): Panel | undefined {
  const { b, n } = SAVE.data;
  switch (floor) {
    case 'a_start':
      return { words: panels.elevator6(), stops: floors };
    case 'a_elevator1':
      return { words: panels.elevator1(), stops: floors };
    case 'a_elevator2':
      return { words: panels.elevator2(), stops: floors };
    case 'a_elevator3':
      return { words: panels.elevator3(), stops: floors };
    case 'a_elevator4':
      return b.ubershortcut ? closed() : { words: panels.elevator4(), stops: floors };
    case 'a_elevator5':
      return b.ubershortcut ? closed() : { words: panels.elevator5(), stops: floors };
    case 'a_hub5':
      return { words: text.elevator1(), stops: halls };
    case 'a_core_entry1':
      return { words: text.elevator2(), stops: halls };
    case 'a_core_exit2':
      return { words: text.elevator3(), stops: halls };
    case 'c_start':
      return b.ultrashortcut || (isVexalonOffAir() && n.plot >= at.judgement)
        ? closed()
        : { words: text.elevator4(), stops: halls };
    case 'c_elevator1':
    case 'c_elevator2': {
      if (isRescue() || isVexalonOffAir() || (floor === 'c_elevator1' && n.plot < at.kingWalks)) return closed(true);
      // There is nothing to ask between two floors.
      return { words: [], stops: [floor === 'c_elevator1' ? 'c_elevator2' : 'c_elevator1'] };
    }
    default:
      return undefined;
  }
}

function panelAt(floor: RoomKey): Panel | undefined {
  const { plot } = SAVE.data.n;
  if (plot < at.longRide) {
    const below = firstRidesBelow(floor);
    if (below) return below;
  }
  return plot < at.operaEnd ? firstRides(floor) : laterRides(floor);
}

async function ride(from: RoomKey, to: RoomKey): Promise<void> {
  const memory = car();
  memory.elevating = true;
  memory.location = to;
  game.menu = false;
  rooms.of(game.room).neighbors = [to];
  void rooms.of(to).preload.load();
  rooms.of(from).preload.unload();
  await elevate(to === 'c_start' && SAVE.data.n.plot < at.longRide);
  memory.elevating = false;
  game.menu = true;
}

/** The player picks a floor, and can walk about the car until it is there. */
async function usePanel(): Promise<void> {
  const { elevating, location } = car();
  if (elevating || !location || isLiftBlocked()) return;
  const panel = panelAt(location);
  if (!panel) return;
  choicer.result = 0;
  await say(...panel.words);
  const to = panel.stops[choicer.result];
  if (to && to !== location) void ride(location, to);
}

function stepOut(): void {
  const { location = '' } = car();
  const landing = landings[location];
  if (landing) void teleport(location, 'down', ...landing, world);
}

/** The floor that the player comes from is where the car stands. */
export function enterCar(from: RoomKey): void {
  if (from !== '_void') car().location = from;
}

/** Keeps the floor that the player comes from loaded while they are in the car. */
export function keepNear(from: RoomKey, to: RoomKey): void {
  if ((to === 'a_lift' || to === 'a_citadelevator') && from !== '_void') rooms.of(to).neighbors = [from];
}

export const lift = { elevator: stepOut, lift: held(usePanel) };
