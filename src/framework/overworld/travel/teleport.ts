import { musicConvolver, musicFilter } from '#assets';
import { KintarUtils, type PlainPoint, type Provider } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { events, game, renderer, rooms } from '#game/core';
import type { RoomKey } from '#game/core/room-keys';
import type { Facing, LayerName, ZorvaneRoom } from '#game/records';
import { resumeMusic } from '../../effects/room-music';
import { player } from '../../run/player';
import { loadUncounted } from '../../run/real-clock';
import { apart, tracker } from '../player/tracker';
import { announce } from './announce';
import { headroom } from './headroom';
import { teleporter } from './teleporter';

/** Each may be worked out from the key of the new room. The record of the story, `world`, fits as it is. */
export interface TeleportOptions {
  /** Whether the picture fades; else it changes at once. */
  fade?: Provider<boolean, [room: RoomKey]>;
  /** Leaves picture and music alone. */
  fast?: Provider<boolean, [room: RoomKey]>;
  /** How loud the new room's music is, and a factor on its rate. */
  gain?: Provider<number, [room: RoomKey]>;
  rate?: Provider<number, [room: RoomKey]>;
  /** Whether a scene sees to the music. Asked twice: in the old room and in the new one. */
  cutscene?: Provider<boolean, [room: RoomKey]>;
}

const FADE = 300;

/** Brings the player to another room. Whoever calls it has seen to it that no other change is under way. */
export async function teleport(
  key: RoomKey,
  face: Facing,
  x: number,
  y: number,
  options: TeleportOptions = {},
): Promise<void> {
  try {
    await changeRoom(key, face, { x, y }, options);
  } finally {
    teleporter.active = false;
  }
}

async function changeRoom(
  room: RoomKey,
  face: Facing,
  position: PlainPoint,
  { fade = true, fast = false, gain = 1, rate = 1, cutscene = false }: TeleportOptions,
): Promise<void> {
  const left = game.room;
  const oldRoom = rooms.of(left);
  const newRoom = rooms.of(room);
  const visible = !KintarUtils.provide(fast, room);
  const ms = KintarUtils.provide(fade, room) ? FADE : 0;
  // Scenes may change the story, and with it the music, while the room changes.
  const level = () => ({ gain: KintarUtils.provide(gain, room), rate: KintarUtils.provide(rate, room) });

  void announce('teleport-start', left, room);
  teleporter.active = true;
  if (teleporter.forcemove) teleporter.movement = true;
  teleporter.forcemove = false;
  await announce('teleport-pre', left, room);

  if (visible) {
    // What is dark already takes no time.
    const leaving = renderer.alpha.value * ms;
    if (!KintarUtils.provide(cutscene, room)) blendMusic(oldRoom, newRoom, leaving, ms, level());
    await renderer.alpha.modulate(renderer, leaving, 0);
  }

  eachObject(oldRoom, (layer, objects) => renderer.detach(layer, ...objects));
  await loadUncounted(newRoom.preload.load());
  if (teleporter.attach) eachObject(newRoom, (layer, objects) => renderer.attach(layer, ...objects));
  teleporter.attach = true;
  for (const neighbor of newRoom.neighbors) void rooms.of(neighbor).preload.load();

  game.room = room;
  void announce('teleport-update', face, position);
  await renderer.on('render');

  releaseRooms(left, room);
  // Scenes that listen to "teleport" count on the room's region, or may set another one in `teleporter`.
  setRegion(newRoom);
  void announce('teleport', left, room);
  if (teleporter.region) setRegion(newRoom);
  else showHead();
  teleporter.active = false;

  if (visible) {
    void renderer.alpha.modulate(renderer, ms, 1);
    if (teleporter.nomusic) teleporter.nomusic = false;
    else enterMusic(oldRoom, newRoom, KintarUtils.provide(cutscene, room), ms, level());
  }
  void announce('tick');
}

/** Puts the player into the new room. The door is right behind them, and whoever follows waits there. */
export function placePlayer(face: Facing, { x, y }: PlainPoint): void {
  player.face = face;
  player.position.set(x, y);
  Object.assign(player.metadata, { face, x, y });
  tracker.supplant(face, player, apart.prints);
}

interface MusicLevel {
  gain: number;
  rate: number;
}

/** Music that both rooms share goes on under the fade; any other fades away with the picture. */
function blendMusic(from: ZorvaneRoom, to: ZorvaneRoom, leaving: number, ms: number, { gain, rate }: MusicLevel): void {
  const { score } = to;
  const whole = leaving + ms;
  if (score.music !== from.score.music) {
    void game.music?.gain.modulate(renderer, leaving, 0);
    return;
  }
  void musicFilter.modulate(renderer, whole, score.filter);
  void musicConvolver.modulate(renderer, whole, score.reverb);
  if (score.rate === from.score.rate) {
    void game.music?.gain.modulate(renderer, whole, gain);
    void game.music?.rate.modulate(renderer, leaving, score.rate * rate);
  } else {
    void game.music?.gain.modulate(renderer, whole, 0);
  }
}

function enterMusic(
  { score: old }: ZorvaneRoom,
  { score }: ZorvaneRoom,
  cutscene: boolean,
  ms: number,
  { gain, rate }: MusicLevel,
): void {
  if (!cutscene && (score.music !== old.music || (score.music !== null && !game.music))) {
    resumeMusic({ gain, rate });
  } else if (score.rate !== old.rate) {
    game.music?.rate.set(score.rate * rate);
    void game.music?.gain.modulate(renderer, ms, gain);
  }
}

function eachObject(room: ZorvaneRoom, act: (layer: LayerName, objects: KintarObject[]) => void): void {
  for (const [layer, objects] of Object.entries(room.layers)) act(layer as LayerName, objects);
}

/** Lets go of the rooms that are no longer near. */
function releaseRooms(left: string, entered: string): void {
  const near = new Set([entered, ...rooms.of(entered).neighbors]);
  for (const room of new Set([left, ...rooms.of(left).neighbors])) if (!near.has(room)) rooms.of(room).preload.unload();
}

/** A player who comes in from above is seen whole: the camera comes down with them. */
function showHead(): void {
  const [{ y: top = 0, ...min }, max] = renderer.region;
  const above = () => headroom(player.y - top + MIDDLE);
  if (!above()) return;
  const region: typeof renderer.region = [{ ...min, y: top - above() }, max];
  renderer.region = region;
  const { y: entrance } = player;
  const follow = () => {
    // Nothing jumps when they turn back to the door.
    if (player.y < entrance) return;
    region[0].y = top - above();
    if (region[0].y === top) renderer.off('tick', follow);
  };
  renderer.on('tick', follow);
  // The next room may take over coordinates of this region, so it is put back when the player leaves. Until then, the
  // old room can still be seen.
  void events.on('teleport-update').then(() => {
    renderer.off('tick', follow);
    region[0].y = top;
  });
}

/** The camera looks at the middle of the screen, so far down. */
const MIDDLE = 120;

/** A coordinate that the room leaves out stays as the last room had it. */
function setRegion({ region }: ZorvaneRoom): void {
  const [min, max] = renderer.region;
  renderer.region = teleporter.region ?? [
    { ...min, ...region[0] },
    { ...max, ...region[1] },
  ];
  teleporter.region = null;
}
