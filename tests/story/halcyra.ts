// The way through Halcyra.
import type { Traveler } from '../driver/traveler';

/** Lets a jet pad carry the player over the gap. */
async function fly(you: Traveler): Promise<void> {
  const pads = await you.game.ask(({ instances, player }) =>
    [...instances('below', 'a_launchpad')]
      .sort((a, b) => a.object.position.extentOf(player) - b.object.position.extentOf(player))
      .map(({ object }) => ({ x: object.x, y: object.y + 6 })),
  );
  for (const place of pads) {
    if (!(await you.canReach({ place }))) continue;
    await you.reach({ place });
    await you.game.press('ArrowUp', 'KeyZ');
    await you.meet();
    if (await you.canReach({ place })) break;
    return;
  }
  throw new Error(`No pad leads on: ${JSON.stringify(await you.place())}`);
}

/** Goes to a room, by air where the floor is missing. */
async function travel(you: Traveler, room: string): Promise<void> {
  while ((await you.place()).room !== room) {
    const next = await you.nextRoom(room);
    while (!(await you.canReach({ trigger: ['teleport', next] }))) await fly(you);
    await you.enter(next);
  }
}

/** Rides a lift to the floor with that number, or to its next one, and gets out. */
export async function ride(you: Traveler, car: 'a_lift' | 'a_citadelevator', floor = 0): Promise<void> {
  const { game } = you;
  await travel(you, car);
  await you.ask(['halcyra', 'lift'], floor);
  await game.until(({ game }) => game.menu && game.movement, undefined, 300);
  await you.walk({ trigger: ['halcyra', 'elevator'] });
  await game.until(({ game }, car) => game.room !== car, car);
  await you.free();
  await game.ticks(3);
  await you.meet();
}

/** Meets Tessop in her dark laboratory. Turning back at her door first mustn't prevent that. */
export async function meetScientist(you: Traveler): Promise<void> {
  await you.enter('a_lab_main', 'a_lab_entry', 'a_lab_main');
  if (you.intent === 'kill') await you.ask(['halcyra', 'phonegrabber']);
  await you.goTo([500, 190]);
  await travel(you, 'a_path3');
  await fly(you);
}

async function passGates(you: Traveler): Promise<void> {
  await travel(you, 'a_barricade1');
  // Each gate asks a question.
  for (const [gate, answer] of [2, 3, 3].entries()) {
    if (await you.canReach({ trigger: ['halcyra', 'p1teleport'] })) break;
    await you.ask(['halcyra', `barricade${gate + 1}`], answer);
    await you.game.ticks(90);
  }
}

type Corridor = 'a_puzzle1' | 'a_puzzle2';

/** How many times a corridor has led back into itself, to the left and upwards. */
const rounds = ({ game }: Traveler) =>
  game.ask(({ game, halcyraStates, SAVE }) => {
    const { offset = 0 } = halcyraStates.room(game.room as Corridor);
    const isFirst = game.room === 'a_puzzle1';
    return { left: isFirst ? 0 : offset, up: isFirst ? offset : SAVE.data.n.state_halcyra_puzzle2os };
  });

/** Walks on in a corridor that leads into itself until it has gone round so often. Somebody may speak meanwhile. */
async function goRound(you: Traveler, axis: 'left' | 'up', goal: number): Promise<void> {
  const { game } = you;
  for (let at = (await rounds(you))[axis]; at !== goal; at = (await rounds(you))[axis]) {
    const isOn = goal > at;
    const way = { left: isOn ? 'Left' : 'Right', up: isOn ? 'Up' : 'Down' }[axis];
    // In the second one a panel stands in the middle of the crossing.
    const { room, x } = await you.place();
    if (room === 'a_puzzle2') await you.goTo(axis === 'left' ? [x, 250] : [820, isOn ? 212 : 250]);
    await game.hold(`Arrow${way}`);
    await game.until(
      ({ game, halcyraStates, SAVE }, { at, axis }) => {
        const { offset = 0 } = halcyraStates.room(game.room as Corridor);
        const isPanel = game.room === 'a_puzzle2' && axis === 'up';
        return !game.movement || at !== (isPanel ? SAVE.data.n.state_halcyra_puzzle2os : offset);
      },
      { at, axis },
    );
    await game.release(`Arrow${way}`);
    await you.read();
  }
}

async function usePanel(you: Traveler, x: number, y: number): Promise<void> {
  await you.goTo([x, y]);
  await you.game.press('ArrowUp', 'ArrowUp', 'ArrowUp', 'KeyZ');
  await you.read();
}

/** Past guards and gates, and through a corridor that leads into itself, to a kitchen in which a bomb is baked. */
async function bakeBomb(you: Traveler): Promise<void> {
  await passGates(you);
  await you.reach({ trigger: ['halcyra', 'p1teleport'] });
  await you.arrive('a_puzzle1');
  await you.goTo([130, 400]);
  await goRound(you, 'up', 7);
  await usePanel(you, 160, 365);
  await you.enter('a_vexalon1');
  if (you.intent === 'kill') {
    await you.goTo([300, 200]);
    await fly(you);
  } else {
    await you.runOn();
    for (const thing of ['beaker', 'hexogen', 'oil']) await you.ask(['halcyra', 'ingredient', thing]);
    await you.ask(['halcyra', 'labcounter']);
    await you.runOn();
  }
  await you.enter('a_elevator1');
}

/** Through a corridor that leads into itself both to the left and upwards, to a show about prices. */
async function guessPrices(you: Traveler): Promise<void> {
  await ride(you, 'a_lift');
  await travel(you, 'a_prepuzzle');
  while (!(await you.canReach({ trigger: ['halcyra', 'p2teleport'] }))) await fly(you);
  await you.reach({ trigger: ['halcyra', 'p2teleport'] });
  await you.arrive('a_puzzle2');
  for (const [left, up] of [
    [4, 1],
    [7, -1],
    [5, -2],
  ]) {
    await goRound(you, 'left', left);
    await goRound(you, 'up', up);
    await usePanel(you, 820, 245);
  }
  await you.enter('a_vexalon2');
  await you.goTo([570, 150]);
  if (you.intent !== 'kill') return;
  // They are shut in, until Tavrin offers his shoulders.
  await you.ask(['halcyra', 'm2climber']);
  await you.goTo([500, 74]);
  await you.game.press('ArrowDown', 'KeyZ');
  await you.read();
}

async function passLastGate(you: Traveler): Promise<void> {
  await travel(you, 'a_barricade2');
  if (!(await you.canReach({ trigger: ['teleport', 'a_split'] }))) {
    await you.ask(['halcyra', 'barricade4']);
    await you.game.ticks(90);
  }
  await you.enter('a_split');
  await you.goTo([220, 200]);
  // The ghost may have taken the player along, so they have to come back.
  await travel(you, 'a_split');
}

/** Takes the ticket, and the smaller part in the opera. */
export async function sing(you: Traveler): Promise<void> {
  await you.enter('a_elevator3');
  if (you.intent === 'kill') {
    await ride(you, 'a_lift');
    await you.enter('a_auditorium');
  } else {
    await you.walk({ place: { x: 250, y: 200 } });
    await you.meet(0, 1);
  }
  await you.enter('a_aftershow');
}

async function goToCore(you: Traveler): Promise<void> {
  if (you.intent !== 'kill') await you.ask(['halcyra', 'gribbdate']);
  await ride(you, 'a_citadelevator');
}

/** Uses switches by their numbers in a row that begins at `left`, each from right below it. */
export async function pressRow(you: Traveler, left: number, y: number, ...numbers: number[]): Promise<void> {
  for (const number of numbers) {
    await you.goTo([left + 20 * number, y]);
    await you.game.press('ArrowUp', 'ArrowUp', 'KeyZ');
  }
  // The last lamp opens the door, which takes a moment.
  await you.game.ticks(60);
  await you.read();
}

async function throwCoreSwitch(you: Traveler): Promise<void> {
  await you.examine('halcyra', 'coreswitch');
  await you.game.ticks(30);
  await you.read();
}

export async function lightLamps(you: Traveler): Promise<void> {
  await you.enter('a_core_left1');
  await pressRow(you, 130, 110, 0, 1, 3);
  await you.enter('a_core_left2');
  await pressRow(you, 90, 90, 5, 0, 5, 1, 3, 4, 6);
  await you.enter('a_core_left3');
  await throwCoreSwitch(you);
  await you.enter('a_core_checkpoint');
}

/** The other way to the same door leads past people who like to fight. */
export async function passFighters(you: Traveler): Promise<void> {
  await you.enter('a_core_right3');
  await throwCoreSwitch(you);
  await you.enter('a_core_checkpoint');
}

/** The last show, and up to the city. */
export async function endShow(you: Traveler): Promise<void> {
  await you.enter('a_core_battle');
  await you.goTo([160, 180]);
  await you.enter('a_core_exit2');
  await ride(you, 'a_citadelevator');
  await you.enter('c_elevator1');
}

/** Chooses another act in each turn, since the audience wants something new every time. */
export const perform = (you: Traveler) => you.takeTurns(turn => you.act([1, 3, 4, 5, 2][turn % 5]));

/** Breaks Vexalon's armor, which has to be done before he can be killed. */
export async function breakArmor(you: Traveler): Promise<void> {
  const { game } = you;
  const isWhole = () => game.ask(({ battler }) => battler.active && !(battler.volatile[0].vars as { ap?: number }).ap);
  while (await isWhole()) {
    await you.strike();
    for (let step = 0; (await you.place()).target !== 'battlerAdvanced'; step++) {
      if ((await you.place()).target) await game.press('KeyZ');
      const key = ['ArrowLeft', 'ArrowUp', 'ArrowRight', 'ArrowDown'][step % 4];
      await game.hold(key);
      await game.ticks(12);
      await game.release(key);
    }
  }
  await you.fight();
}

/** The scenes on the way to the core, through which two ways lead. */
export const road = [meetScientist, bakeBomb, guessPrices, passLastGate, sing, goToCore];
