/*
 * Checks the drawn pictures against a table of sizes and against rules about fighters and colors.
 * The figures and the measured pictures are drawn once, before the tests, into a map that the
 * first three tests read; the last two draw their own. Those first three collect the keys that
 * break a rule and expect an empty list, so that one failure names all offenders.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { blue, type Color, pixel, red } from '#art/kit';
import type { Drawing, Frame } from '#art/types';
import { borrowed, type Key, kinds, type PictureKey } from '#assets/catalog';
import { draw } from '.';
import { moodOf } from './portraits/moods';
import { portrait } from './portraits/tavrin';

/**
 * The first row holds the headings and is dropped; the others are key, width, height and number of
 * frames.
 */
const measures = readFileSync(new URL('measures.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .slice(1)
  .map(row => row.split('\t'));
const figures = Object.keys(kinds).filter(key => /^(ioc|ion|idc|ibc)/.test(key) && !borrowed[key as PictureKey]);

const drawings = new Map<string, Drawing>();

/** Atlases of rooms are measured room by room: "imOutlands r:w_start". */
function framesOf(key: string): readonly Frame[] | undefined {
  // A key without a room gives nothing for a drawing with tags, and so does a room without a tag;
  // the size test then skips that row.
  const [name, room] = key.split(' ');
  const drawing = drawings.get(name);
  if (!room) return drawing?.tags ? undefined : drawing?.frames;
  const tag = drawing?.tags?.find(({ name }) => name === room);
  // Both ends of a tag belong to it, hence the 1 added for slice.
  return tag && drawing!.frames.slice(tag.from, tag.to + 1);
}

beforeAll(() => {
  // Cutting off the room leaves the name of the atlas, which the set then draws only once for all
  // its rooms.
  const measured = measures.map(([key]) => key.split(' ')[0]);
  for (const key of new Set([...figures, ...measured])) drawings.set(key, draw(key, 'plain'));
});

/** "~" marks a size that only follows from what stands around the picture. */
function fits(stated: string | undefined, actual: number): boolean {
  // "~100" allows 15 either way, but "~20" allows 8, since 15 percent of it would be only 3. An
  // absent or empty size fits anything, and a plain number must match exactly.
  const value = Number(stated?.replace('~', ''));
  return stated?.startsWith('~') ? Math.abs(actual - value) <= Math.max(8, value * 0.15) : !stated || actual === value;
}

test('pictures have the sizes and frames on which the game relies', () => {
  const misfits = measures.flatMap(([key, width, height, count]) => {
    const frames = framesOf(key);
    if (!frames) return [];
    const [first] = frames;
    if (fits(width, first.width) && fits(height, first.height) && fits(count, frames.length)) return [];
    const stated = [width, height, count].join(' ');
    return [`${key} wants ${stated}, has ${first.width} ${first.height} ${frames.length}`];
  });
  expect(misfits).toEqual([]);
});

test('every person, face and opponent is drawn, and animations move on one canvas', () => {
  const odd = figures.filter(key => {
    // A figure without a drawing has no sizes at all, so it counts as odd too.
    const frames = drawings.get(key)?.frames ?? [];
    const sizes = new Set(frames.map(({ width, height }) => `${width} x ${height}`));
    return sizes.size !== 1 || frames.length < (kinds[key as Key] === 'animation' ? 2 : 1);
  });
  expect(odd).toEqual([]);
});

/** Who stands lower than the others, by so many pixels. */
const lower: Readonly<Record<string, number>> = { ibcDrogmelValor: 17, ibcOrvaldDeath: 2.5 };
/** Backdrops, hats, and what the fights show at half its size. */
const noFighter = /Bg|Coolhat|Cupcake|Fexa|Happybreaktime|Hyperwing|ZeffaBody|Zimble/;

test('no fighter loses ears at the upper edge of the screen, not even while they breathe', () => {
  const tall = figures.filter(key => {
    if (!key.startsWith('ibc') || noFighter.test(key)) return false;
    // Height of the topmost visible pixel above the lower edge, found by the first alpha above 0.
    // In a frame 50 wide and 140 high, index 4603 lies in row 23, which gives 117 and just passes.
    const top = ({ height, pixels, width }: Frame) =>
      height - Math.floor(pixels.findIndex((value, index) => index % 4 === 3 && value > 0) / 4 / width);
    return drawings.get(key)!.frames.some(frame => top(frame) > 117 + (lower[key] ?? 0));
  });
  expect(tall).toEqual([]);
});

test("without all reds but 0 and 255, only the dark route's veil is gone from Tavrin's face", () => {
  const face = (dark: boolean) => portrait(dark)(moodOf('neutral'), false);
  const [bare, veiled] = [face(false), face(true)];
  // Without this check a veil that is never drawn would pass the next one.
  expect(veiled.pixels).not.toEqual(bare.pixels);
  expect(veiled.each(value => (red(value) % 255 ? 0 : value)).pixels).toEqual(bare.pixels);
});

test('by lamplight fur is warm, and eyes keep their color', () => {
  const [lamp, day] = ['plain', 'colored'].map(
    variant => new Uint32Array(draw('idcMorvenaSincere', variant).frames[0].pixels.buffer),
  ) as [Uint32Array, Uint32Array];
  // The positions come from the daylight picture, the colors from the lamplit one: all that the
  // given color turns into.
  const seenAs = (color: Color) => [...new Set(lamp.filter((_, index) => day[index] === pixel(color)))];
  expect(seenAs('leaf')).toEqual([pixel('leaf')]);
  const [fur] = seenAs('mist');
  expect(red(fur)).toBeGreaterThan(blue(fur));
});
