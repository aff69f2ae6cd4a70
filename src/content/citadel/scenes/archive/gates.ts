// Six rings of light, each the way into a memory. They let through a player who has seen the one before.
import { GlitchFilter } from 'pixi-filters';
import { sounds } from '#assets';
import { still, tagged } from '#content/common/stage';
import { KintarValue } from '#engine/core';
import type { KintarAnimation } from '#engine/scene';
import {
  battler,
  disengageDelay,
  fader,
  instance,
  player,
  quickresume,
  type RoomKey,
  teleport,
  world,
} from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { citadelGroups } from '../../battles';
import { archiver, colors } from '../../stage';
import { citadelStates } from '../../states';
import { showSleeper } from './beds';

/** Where each ring leads, in the order in which they open. */
const memories: readonly (readonly [hall: RoomKey, first: RoomKey, face: Facing, x: number, y: number])[] = [
  ['c_archive_path1', 'c_archive_wastelands1', 'right', 20, 200],
  ['c_archive_path2', 'c_archive_brumewick2', 'left', 300, 60],
  ['c_archive_path3', 'c_archive_foundryA1', 'down', 220, 90],
  ['c_archive_path4', 'c_archive_foundryB1', 'up', 160, 150],
  ['c_archive_path5', 'c_archive_halcyra1', 'right', 20, 160],
  ['c_archive_path6', 'c_archive_surface', 'up', 175, 130],
];

const WIDTH = 80;
/** Sixteen beats of the archive's tune, in seconds. */
const PHRASE = 80 / 11;

const stones = { idle: 0, refused: 1, accepted: 2 };
type Stone = keyof typeof stones;
const glow = { accepted: 0x00ffff, refused: 0xff0000 };
/** Which memory begins here. */
const here = () => memories.findIndex(([hall]) => hall === game.room);

/** At rest, a ring has the color of the child who sleeps behind it. */
function light(stone: Stone): void {
  const tint = stone === 'idle' ? colors[here()] : glow[stone];
  for (const part of tagged('mightyrings').concat(tagged('arch'))) part.tint = tint;
  for (const post of instance('below', 'akd')?.object.children ?? [])
    if ('index' in post) (post as KintarAnimation).index = stones[stone];
}

/** Everything slips into white, something changes, and all slips back while the player goes on. */
async function dissolve(change: () => unknown): Promise<void> {
  const slips = new GlitchFilter({ offset: 0, slices: 100 });
  const width = new KintarValue(0);
  const follow = () => {
    slips.offset = width.value;
    slips.refresh();
  };
  renderer.filters = [slips, ...(renderer.filters ?? [])];
  renderer.on('tick', follow);
  const white = fader({ fill: SAVE.flag.b.$option_epilepsy ? 0x2f2f2f : 0xffffff });
  await Promise.all([
    game.music?.gain.modulate(renderer, 300, 0),
    width.modulate(renderer, 300, 0, 1000, 1000),
    white.alpha.modulate(renderer, 300, 1),
  ]);
  const clear = async () => {
    await Promise.all([width.modulate(renderer, 300, 1, 0, 0), white.alpha.modulate(renderer, 300, 0)]);
    renderer.detach('menu', white);
    renderer.off('tick', follow);
    renderer.filters = (renderer.filters ?? []).filter(filter => filter !== slips);
  };
  try {
    await change();
  } finally {
    void clear();
  }
}

type Place = readonly [x: number, y: number, face: Facing];

async function turnBack([x, y, face]: Place): Promise<void> {
  player.position.set(x, y);
  player.face = face;
  await renderer.pause(150);
  void game.music?.gain.modulate(renderer, 300, game.music.daemon.gain);
}

async function enterMemory(index: number): Promise<void> {
  const { music } = game;
  if (music) archiver.offset = Math.round(music.position / PHRASE) * PHRASE;
  const [, first, face, x, y] = memories[index];
  await teleport(first, face, x, y, { fade: false, fast: true });
  const group = citadelGroups[`archive${index + 1}` as keyof typeof citadelGroups];
  if (group) void battler.load(group);
  quickresume(true);
  await renderer.pause(150);
  void disengageDelay();
  // Inside a memory its own tune goes on from room to room.
  world.cutscene_override = true;
}

async function cross(isOpen: boolean, index: number, back: Place): Promise<void> {
  light(isOpen ? 'accepted' : 'refused');
  sounds.depower.instance(renderer).rate.value = 0.8;
  await dissolve(() => {
    const gate = instance('below', 'akd')?.object;
    if (gate) gate.alpha.value = 0;
    light('idle');
    return isOpen ? enterMemory(index) : turnBack(back);
  });
}

/** Called while the player is between the posts of a ring. It shows when they come in, and counts when they leave. */
export function ringzone(...[x, y, face, side]: string[]): void {
  const index = here();
  const gate = instance('below', 'akd')?.object;
  const done = SAVE.data.n.state_citadel_archive;
  if (index < 0 || !gate || index < done) return;
  const memory = citadelStates.room(memories[index][0] as 'c_archive_path1');
  const isWithin = player.x >= gate.x && player.x <= gate.x + WIDTH;
  if (isWithin) {
    if (memory.b) return;
    memory.b = true;
    gate.alpha.value = 1;
    const blip = sounds.menu.instance(renderer);
    blip.rate.value = 2;
    return;
  }
  if (!memory.b) return;
  memory.b = false;
  const turnsBack = side === 'x' ? player.x > gate.x + WIDTH : player.x < gate.x;
  if (turnsBack) gate.alpha.value = 0;
  else void still(() => cross(index === done, index, [Number(x), Number(y), face as Facing]));
}

/** Nobody sees the posts of a ring before they stand between them. */
export function enterHall(): void {
  const gate = instance('below', 'akd')?.object;
  if (gate) gate.alpha.value = 0;
  light('idle');
  showSleeper(here());
}

export const halls = memories.map(([hall]) => hall);
