import { sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarHitbox, type KintarSprite } from '#engine/scene';
import { forRoom, instance, player, type RoomKey, teleporter, temporary } from '#framework';
import { renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { absent } from './absent';
import { picture } from './pictures';
import { stepOntoBalcony } from './scenes/balcony';
import { boardShip } from './scenes/cockpit';
import { wakeDouble } from './scenes/double';
import { ColdLight } from './scenes/home/cold-light';
import { Meadow } from './scenes/home/meadow';
import { changeSky } from './sky';
import { clearAbsent } from './stage/clear-absent';
import { genCB } from './stage/corners';
import { hangMirror } from './stage/mirror';
import type { Arrivals } from './stage/scene';
import { isRescue } from './story/run';

/** What is set up when the player comes into a room, by its key. */
const arrivals: Arrivals = {
  _void: turnSanctuary,
  _cockpit: boardShip,

  // The new home.
  _frontier1: from => closeDoor(from === '_frontier2'),
  _frontier2(from) {
    closeDoor(from === '_frontier1');
    hangMirror({ backdrop: 'iooFrontierMirrorBackdrop', glass: 136.5, position: { x: 238, y: 100 } });
    if (SAVE.data.b.f_state_bimm_betray) {
      wallUp('iooFrontierUnder', { x: 0, y: 220 }, { position: { x: 20 }, size: { x: 40, y: 20 } });
      lookAt({ x: 160, y: 150 });
    }
  },
  _frontier5() {
    const computer = instance('main', 'computer');
    if (computer && SAVE.data.b.chip) computer.index = 1;
  },
  _frontier8: stepOntoBalcony,
  _frontier10() {
    if (isRescue()) return;
    wallUp('iooFrontierOver', { x: 260, y: 0 }, { position: { y: 80 }, size: { x: 20, y: 80 } });
    lookAt({ x: 180, y: 120 });
  },
};

function closeDoor(behind: boolean): void {
  if (behind) sounds.doorClose.instance(renderer);
}

/** Shuts off a part of the house that nobody has moved into. */
function wallUp(
  wall: 'iooFrontierOver' | 'iooFrontierUnder',
  position: PlainPoint,
  barrier: { position: Partial<PlainPoint>; size: PlainPoint },
): void {
  const part = picture(wall, { position });
  part.attach(new KintarHitbox({ ...barrier, metadata: { barrier: true } }));
  temporary(part, 'below');
}

/** Holds the camera on a place, until the player leaves. */
function lookAt(place: PlainPoint): void {
  teleporter.region = [place, place];
}

/** Draws the sanctuary upside down for a player who walks on the ceiling (`reverse`). */
function turnSanctuary(): void {
  const { reverse } = player.metadata;
  const [view, walls] = rooms.of('_void').layers.below ?? [];
  (view as KintarSprite).anchor.set(reverse ? 1 : -1);
  view.scale.set(reverse ? -1 : 1);
  walls.rotation.value = reverse ? 180 : 0;
  walls.position.set(reverse ? { x: 320, y: 200 } : { x: 0, y: 40 });
}

/** Sets up what any room has, and what this one has of its own. */
export function enterRoom(from: RoomKey, to: RoomKey): void {
  clearAbsent(absent);
  changeSky(to);
  genCB();
  if (to.startsWith('_')) wakeDouble();
  if (to.startsWith('_frontier') && to !== '_frontier8') {
    temporary(new Meadow(to), 'base');
    if (SAVE.data.b.ufokinwotm8) temporary(new ColdLight(to), 'menu');
  }
  forRoom(arrivals, to)?.(from);
}
