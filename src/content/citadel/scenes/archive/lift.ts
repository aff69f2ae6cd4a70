// Kindness dreams of a lift between two landings. Each ride ends a floor higher, and the wind grows.
import { content, fInstruments, sounds } from '#assets';
import { doors, held, instanceDestroy, lookRound, type Scenes, say, still } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { FEET, KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { elevate, instance, player, type RoomKey, teleport, temporary, world } from '#framework';
import { game, renderer } from '#game/core';
import { archiver } from '../../stage';
import { says } from '../../stage/things';
import { citadelStates } from '../../states';
import { ca_state } from '../../story';
import { citadelText } from '../../text';
import { hurry } from './hurry';

const text = citadelText.a_citadel.overworld;

export const TOP = 9;
const CAR = 'c_archive_halcyra2';
type Landing = 'c_archive_halcyra1' | 'c_archive_halcyra4';

/** How much of the wind and the view at the top there is on the present floor, from 0 to 1. */
const height = () => (ca_state.floor / TOP) ** 3;
const car = () => citadelStates.room(CAR);

async function ride(): Promise<void> {
  const memory = car();
  if (memory.elevating) return;
  if (ca_state.last_elevated === memory.location) return say(...text.ca_lift);
  const to: Landing = memory.location === 'c_archive_halcyra1' ? 'c_archive_halcyra4' : 'c_archive_halcyra1';
  memory.location = ca_state.last_elevated = to;
  ca_state.floor++;
  const { music: song } = game;
  void song?.gain.modulate(renderer, 5000, (1 - ca_state.floor / TOP) * song.daemon.gain);
  archiver.bg.tint = KintarImageUtils.gradient(0xffffff, 0, height());
  // On the top floor the picture no longer glitches.
  if (ca_state.floor === TOP) archiver.nextfx = Infinity;
  memory.elevating = true;
  game.menu = false;
  // The player may walk about the car.
  void elevate().then(() => {
    memory.elevating = false;
    game.menu = true;
  });
}

function stepOut(): void {
  if (!game.movement) return;
  const { location } = car();
  if (location === 'c_archive_halcyra1') void teleport(location, 'down', 240, 130, world);
  else void teleport(...doors['citadel ca_elevator'], world);
}

/** The landing that the player comes from is where the car stands. */
export function enterCar(from: RoomKey): void {
  car().location = from as Landing;
  if (ca_state.last_elevated !== from) ca_state.last_elevated = null;
}

/** From the first ride on, the wind is at one's back. */
function blow(): void {
  ca_state.wind ??= sounds.wind.instance(renderer);
  const { wind } = ca_state;
  void wind.gain.modulate(renderer, 300, height() * wind.daemon.gain);
  if (ca_state.floor > 0) hurry();
}

/** In the lift's car no wind is heard. */
export function calmWind(_from: RoomKey, to: RoomKey): void {
  if (to === CAR) void ca_state.wind?.gain.modulate(renderer, 300, 0);
}

/** The x of the flowers in the bed. On each floor one more has opened. */
const flowers = [28, 53, 70, 90, 36, 86, 49, 66, 97];

export function showFlowers(): void {
  for (const [index, x] of flowers.slice(0, ca_state.floor).entries()) {
    const position = { x, y: index % 2 ? 213 : 209 };
    const flower = new KintarSprite({ anchor: FEET, frames: [content.iooLumivet], position });
    temporary(flower, 'main');
  }
}

/** On each new floor Kindness, asleep, says something. */
export async function enterLanding(): Promise<void> {
  blow();
  if (ca_state.floor > 0) instanceDestroy(['neuteral']);
  if (ca_state.floartex >= ca_state.floor) return;
  ca_state.floartex = ca_state.floor;
  await still(async () => {
    await renderer.pause(600);
    // She sits beside the lift.
    await lookRound(game.room === 'c_archive_halcyra4' ? 'left' : player.face, () => say(...text.ca_floartex()));
  });
}

/** The x of the dinners that Kindness has put down for Orvald: one more on each floor. */
const dinners = [30, 56, 82, 108, 134, 306, 332, 388, 412];

function serveDinner(): void {
  for (const [index, x] of dinners.slice(0, ca_state.floor).entries()) {
    const isWarm = index === ca_state.floor - 1;
    const dish = new KintarAnimation({ anchor: FEET, resources: content.iooCArchiveDinner });
    dish.index = Number(isWarm);
    const room = new KintarHitbox({
      anchor: FEET,
      metadata: says(isWarm ? 'ca_dinner_warm' : 'ca_dinner'),
      size: { x: 18, y: 5 },
    });
    temporary(new KintarObject({ objects: [dish, room], position: { x, y: 9 } }), 'main');
  }
}

/** The square on which Orvald stands. Nobody sees him from below. */
export function enterSquare(): void {
  blow();
  serveDinner();
  instance('main', 'megacarrier')?.object.alpha.set(height());
  const floor = new KintarText({
    fill: 0xffffff,
    fontFamily: fInstruments,
    fontSize: 14,
    position: { x: 352, y: -53 },
  });
  floor.on('tick', () => {
    floor.content = `${ca_state.floor + 1}`.padStart(2, '0');
  });
  temporary(floor, 'below');
}

export const lift = { ca_elevator: stepOut, ca_lift: held(ride) } satisfies Scenes;
