import { content } from '#assets';
import type { FaceSprites } from '#engine/scene';
import { player } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { figure, type NamedSides, sides } from '../pictures';
import { dim } from './gloom';

/** What Tamsel wears: in general, with the cup in hand, at home; in an archive they look like a recording. */
export const tamsel = figure(sides('Tamsel'));
export const tamselWater = figure(sides('Tamsel', 'Water'));
export const tamselArchive = figure(sides('Tamsel', 'Archive'));
export const tamselWaterArchive = figure(sides('Tamsel', 'WaterArchive'));
export const tamselHome = figure(sides('Tamsel', 'Home'));
export const tamselRun = figure(sides('TamselRun'));
export const tamselRunWater = figure(sides('TamselRun', 'Water'));
export const tamselRunArchive = figure(sides('TamselRun', 'Archive'));
export const tamselRunWaterArchive = figure(sides('TamselRun', 'WaterArchive'));
export const tamselRunHome = figure(sides('TamselRun', 'Home'));

/** The double, who looks just like Tamsel. */
export const tamselVeyra = figure(sides('Tamsel', 'VeyraFake'));

type MirrorEnding = 'Mirror' | 'MirrorWater' | 'MirrorHome' | 'Archive';

/** The sheets of a reflection, with front and back exchanged: who faces the viewer shows the mirror their back. */
const reflect = <Name extends 'Tamsel' | 'TamselRun', Ending extends MirrorEnding>({
  down,
  left,
  right,
  up,
}: NamedSides<Name, Ending>) => ({ down: content[up], left: content[left], right: content[right], up: content[down] });

export const tamselMirror = reflect(sides('Tamsel', 'Mirror'));
export const tamselMirrorWater = reflect(sides('Tamsel', 'MirrorWater'));
export const tamselMirrorHome = reflect(sides('Tamsel', 'MirrorHome'));
export const tamselRunMirror = reflect(sides('TamselRun', 'Mirror'));
export const tamselRunMirrorWater = reflect(sides('TamselRun', 'MirrorWater'));
export const tamselRunMirrorHome = reflect(sides('TamselRun', 'MirrorHome'));
export const tamselRunMirrorArchive = reflect(sides('TamselRun', 'Archive'));

/** The rooms of the archive in which the child is a recording. */
export const stableRooms = [
  'c_archive_start',
  'c_archive_path1',
  'c_archive_path2',
  'c_archive_path3',
  'c_archive_path4',
  'c_archive_path5',
  'c_archive_path6',
  'c_archive_exit',
];

const { cache } = player.metadata;

/** Whether one of the things that clothes depend on has changed since the last tick. */
function changed(): boolean {
  const { freedom, water } = SAVE.data.b;
  const archive = stableRooms.includes(game.room);
  if (
    cache.init &&
    cache.archive === archive &&
    cache.home === freedom &&
    cache.mspeed === game.mspeed &&
    cache.water === water
  )
    return false;
  Object.assign(cache, { archive, home: freedom, init: true, mspeed: game.mspeed, water });
  return true;
}

function choose(): FaceSprites {
  const { archive, home, mspeed, water } = cache;
  const running = mspeed > 1;
  if (home) return running ? tamselRunHome : tamselHome;
  if (water && archive) return running ? tamselRunWaterArchive : tamselWaterArchive;
  if (water) return running ? tamselRunWater : tamselWater;
  if (archive) return running ? tamselRunArchive : tamselArchive;
  return running ? tamselRun : tamsel;
}

/** The sheets of what a mirror shows of the player. */
export function reflections(): ReturnType<typeof reflect> {
  const { freedom, water } = SAVE.data.b;
  const running = game.mspeed > 1;
  if (freedom) return running ? tamselRunMirrorHome : tamselMirrorHome;
  if (water) return running ? tamselRunMirrorWater : tamselMirrorWater;
  return running ? tamselRunMirror : tamselMirror;
}

/** Dresses the player as the story has it. */
export function dressPlayer(): void {
  if (changed()) player.sprites = choose();
  if (cache.room === game.room) return;
  cache.room = game.room;
  dim(player, { black: ['c_courtroom', 'c_archive_surface'], free: 'f_view' });
}
