import { player, type RoomKey, teleport, trivia, world } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import type { Calls } from '../room-names';
import { bimmo } from './party';
import { talkToDouble } from './scenes/double';
import { useComputer } from './scenes/home/computer';
import { tryBalconyDoor, tryFrontDoor } from './scenes/home/doors';
import { talkToGhost } from './scenes/home/ghost';
import { meetStoryteller } from './scenes/nowhere';
import { rest } from './scenes/save-point';
import { held, type Scene, type Scenes } from './stage/scene';
import { commonText } from './text';

/** What happens when the player steps on something or examines it, by the name that the room gives it. */
const script: Scenes & Record<Calls['common']['scene'], Scene> = {
  // In any room.
  save: held(rest),
  teleport: (room, face, x, y) => teleport(room as RoomKey, face as Facing, Number(x), Number(y), world),

  // In the rooms between the areas.
  trivia: examine,
  _: meetStoryteller,
  _void: leaveSanctuary,

  // In the new home.
  _veyra: talkToDouble,
  _front: held(tryFrontDoor),
  _computer: held(useComputer),
  _view: held(tryBalconyDoor),
  _lastmoop: held(talkToGhost),
};

/** Describes things in the rooms between the areas. The areas describe their own. */
function examine(key: string): unknown {
  if (!game.room.startsWith('_')) return undefined;
  const kidFollows = renderer.layers.main.list.includes(bimmo) && !bimmo.metadata.override;
  const describe = commonText.a_common.trivia[key as Calls['common']['trivia']];
  return describe && trivia(...describe(kidFollows));
}

/** Back to where the player came from. */
function leaveSanctuary(): unknown {
  const { voidkey } = player.metadata;
  if (!voidkey) return undefined;
  player.metadata.voidkey = null;
  const { face, position, room } = voidkey;
  return teleport(room as RoomKey, face, position.x, position.y, world);
}

/** Plays what a room calls for, if it is something that happens in more than one area. */
export function commonScript(name: string, ...args: string[]): void {
  if (game.movement) script[name]?.(...args);
}
