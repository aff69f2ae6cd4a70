// Inside the archive nothing holds still for long: there is noise behind the rooms, and now and then all of it slips.
import { ColorMatrixFilter } from 'pixi.js';
import { AdvancedBloomFilter, GlitchFilter } from 'pixi-filters';
import { content } from '#assets';
import { stableRooms } from '#content/common';
import { isInArchive } from '#content/common/story/run';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { temporary, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { haveAllWoken } from '../story';

const isStable = () => stableRooms.includes(game.room);
const isGentle = () => SAVE.flag.b.$option_epilepsy;

const BURST = 400;
const between = { least: 1000, more: 6000 };

/** Noise whose dark is light, and all of it as if under deep water: darker than any floor, or nobody would see the way. */
const drowned = (): ColorMatrixFilter => {
  const filter = new ColorMatrixFilter();
  const channel = (most: number) => [-0.3 * most, -0.59 * most, -0.11 * most, most, 0];
  filter.matrix = [channel(0), channel(0.09), channel(0.115), [0, 0, 0, 1, 0]].flat() as ColorMatrixFilter['matrix'];
  return filter;
};

const tile = (x: number, y: number) => {
  const noise = new KintarAnimation({
    active: true,
    duration: 5,
    extrapolate: false,
    filters: [drowned()],
    position: { x, y },
    resources: content.iooSNoise,
  });
  noise.on('tick', () => {
    noise.alpha.value = haveAllWoken() ? 0 : isStable() ? 0.92 : 0.95;
  });
  return noise;
};

/** What slips: the picture in slices, its colors apart from each other, and the tune. */
const glitcher = new GlitchFilter({
  blue: { x: -1, y: -1 },
  direction: 0,
  green: { x: 0, y: 0 },
  offset: 1,
  red: { x: 1, y: 1 },
  slices: 40,
});

export const archiver = {
  active: false,
  bg: new KintarRectangle({
    fill: 0,
    objects: [tile(0, 0), tile(160, 0), tile(0, 120), tile(160, 120)],
    priority: 1,
    size: { x: 320, y: 240 },
  }),
  filter: new AdvancedBloomFilter({
    bloomScale: 0.6,
    brightness: 1,
    pixelSize: { x: 0.5, y: 0.5 },
    quality: 5,
    threshold: 0.7,
  }),
  glitcher,
  /** When it last slipped, and when it will again. */
  fx: -Infinity,
  nextfx: Infinity,
  /** Where the tune of the archive goes on after a memory, in seconds. */
  offset: 0,

  ticker: slip,

  /** Called in every room that the player enters. */
  enter(room: string): void {
    world.archive = room.startsWith('c_archive');
    const isNoisy = isInArchive() && room !== 'c_archive_surface';
    if (isNoisy) {
      if (!archiver.active && !haveAllWoken()) {
        archiver.fx = renderer.time;
        renderer.on('tick', archiver.ticker);
        archiver.filter.bloomScale = isGentle() ? 0.3 : 0.6;
        renderer.filters = [...(renderer.filters ?? []), archiver.filter];
      }
      temporary(new KintarObject({ objects: [archiver.bg] }), 'base');
    } else if (archiver.active) {
      renderer.off('tick', archiver.ticker);
      archiver.calm();
    }
    archiver.active = isNoisy;
  },

  /** Nothing slips anymore. */
  calm(): void {
    archiver.nextfx = Infinity;
    renderer.filters = (renderer.filters ?? []).filter(filter => filter !== archiver.filter && filter !== glitcher);
  },
};

/** The tune gets stuck on a few notes and runs at a wrong speed, until it slips the next time. */
function jolt(): void {
  const { music } = game;
  if (!music) return;
  const rate = 0.1 + 1.8 * Math.random();
  const ease = (rate - 0.1) / 1.8;
  music.rate.value = rate;
  const end = KintarMath.remap(KintarMath.bezier(Math.random(), 0, ease, ease, ease, ease, 1), 0, 2);
  void music.rate.modulate(renderer, 7000, end);
  const { source } = music;
  if (!source?.buffer) return;
  const { duration } = source.buffer;
  source.loopStart = music.position;
  source.loopEnd = (source.loopStart + KintarMath.remap(Math.random(), 0.1, 6.9)) % duration;
}

function slip(): void {
  const { filters } = renderer;
  const now = renderer.time;
  if (archiver.nextfx <= now) archiver.fx = archiver.nextfx;
  const isSlipping = archiver.fx > now - BURST;
  if (isSlipping) {
    if (!filters?.includes(glitcher)) {
      const isInHall = isStable();
      const width = (isInHall ? 1 : 2) * (isGentle() ? 0.5 : 1);
      glitcher.offset = width;
      glitcher.red = { x: width, y: width };
      glitcher.blue = { x: -width, y: -width };
      glitcher.slices = isInHall ? 40 : 10;
      renderer.filters = [glitcher, ...(filters ?? [])];
      if (!isInHall) jolt();
    }
    glitcher.refresh();
  } else if (filters?.includes(glitcher)) {
    renderer.filters = filters.filter(filter => filter !== glitcher);
    archiver.nextfx = now + between.least + between.more * Math.random();
  }
}
