import type { KintarPoint } from '#engine/core';
import type { KintarHitbox } from '#engine/scene';
import { currentFight, events, game, keyState, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { player } from '../../run/player';
import { activate, touched } from './triggers';

/** Pixels of one move. */
const STRIDE = 3;

const layers = ['below', 'main'] as const;
const isBarrier = ({ metadata }: KintarHitbox) => metadata.barrier === true;
const isTrigger = ({ metadata }: KintarHitbox) => metadata.trigger === true && typeof metadata.name === 'string';

const way = { x: 0, y: 0 };

function move(x: number, y: number): void {
  way.x = x;
  way.y = y;
  const walls = (x !== 0 || y !== 0) && !game.noclip;
  player.move(way, renderer, layers, walls ? isBarrier : undefined);
}

/** One tick of the player under the keys: they walk, and the room takes notice. */
export function walkPlayer(): void {
  if (player.puppet) return;
  if (!game.input || !game.movement || currentFight.active) {
    game.mspeed = 0;
    move(0, 0);
    return;
  }
  const { x, y } = player.position;
  game.mspeed = pace() * player.metadata.speed;
  let overrun: KintarPoint | undefined;
  if (game.mspeed === 0) turn();
  else overrun = walk(game.mspeed);
  if (game.noclip) return;

  if (player.position.x !== x || player.position.y !== y) {
    SAVE.data.n.steps++;
    // A handler may take the tick for itself, as one does that begins a battle.
    if (events.fire('step').includes(true)) return;
  }
  // A script that stops a runner moves them back by one step, as it does with a walker. So while it plays, the runner
  // stands at the edge of the trigger, where one step back is enough to leave it.
  if (overrun) player.position.set(player.position.subtract(overrun));
  activate(player, isTrigger);
  if (overrun && game.movement) player.position.set(player.position.add(overrun));
  events.fire('tick');
}

/** The moves of a tick. */
function pace(): number {
  if (!keyState.special) return 1;
  if (game.sprint) return 4;
  return SAVE.flag.b.$option_running ? 2 : 1;
}

/** A fraction of a move is a whole one. Gives how far a runner has got behind the edge of a trigger. */
function walk(moves: number): KintarPoint | undefined {
  const { down, left, right, up } = keyState;
  const { reverse } = player.metadata;
  const { y } = player.position;
  const dx = left ? -STRIDE : right ? STRIDE : 0;
  // With both keys the one ahead counts.
  const dy = up && !(reverse && down) ? -STRIDE : down ? STRIDE : 0;
  const old = moves > 1 ? touched(player, isTrigger) : [];
  let edge: KintarPoint | undefined;
  for (let count = 0; count < moves; count++) {
    if (count > 0 && !edge && touched(player, isTrigger).some(trigger => !old.includes(trigger)))
      edge = player.position.clone();
    move(dx, dy);
  }
  if (reverse && (dx !== 0 || dy !== 0)) {
    turn();
    player.sprite.enable();
  }
  // With both keys against a wall, the player dances.
  if (up && down && player.position.y === y) {
    player.position.y += reverse ? -1 : 1;
    player.face = 'down';
  }
  return edge && player.position.subtract(edge);
}

/** Faces the pressed direction, or away from it when the player walks backwards. */
function turn(): void {
  const { down, left, right, up } = keyState;
  const [ahead, behind, port, starboard]: Facing[] = player.metadata.reverse
    ? ['down', 'up', 'right', 'left']
    : ['up', 'down', 'left', 'right'];
  if (up && !(player.metadata.reverse && down)) player.face = ahead;
  else if (down) player.face = behind;
  else if (left) player.face = port;
  else if (right) player.face = starboard;
}
