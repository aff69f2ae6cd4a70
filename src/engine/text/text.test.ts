/*
 * Checks how a text places, measures, colors and caches its glyphs, by drawing it and reading back
 * the sprites in its display. One small font is loaded before the tests and shared; those that
 * need other metrics or unload a font make their own. `write` makes a text and `draw` turns its
 * sprites into short strings to compare, while one test renders real pixels. Where codes are
 * random, many draws are held against bounds.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { KintarRenderer } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import type { KintarFont } from './font';
import { KintarText, type TextOptions } from './text';
import { tinyFont } from './tiny-font.fixture';

let font: KintarFont;

beforeAll(async () => {
  font = await tinyFont();
});

const style = { ...KintarRenderer.style, border: 0, fontSize: 8 };

function write(content: string, options: TextOptions = {}) {
  return new KintarText({ content, fontFamily: font, fontSize: 8, ...options });
}

/** The glyphs as they were drawn last: "a 0,0" with a color that isn't white and a stretch that isn't 1. */
function glyphs(text: KintarText): string[] {
  return text.display.children.map(({ texture, x, y, tint, scale }) => {
    // Told by where the texture is cut from the atlas, not by what was written, so a disguised
    // glyph shows what it became.
    const letter = { 4: 'a', 8: 'b', 14: 'c' }[texture.frame.x] ?? '_';
    const color = tint === 0xffffff ? '' : ` #${tint.toString(16).padStart(6, '0')}`;
    return `${letter} ${x},${y}${color}${scale.x === scale.y ? '' : ` x${scale.x / scale.y}`}`;
  });
}

const draw = (text: KintarText) => {
  text.draw(style);
  return glyphs(text);
};

// At size 8 the advances are 5 for a, 7 for b and 9 for c. The offset of b stays one pixel at any
// size, hence `b 10,1` at 16. With stretch 2, b goes from 5 to 19, the shift takes 6 off, and the
// last a fills 13 to 23. A shade goes by a glyph's left edge: 5 of 19 towards black turns 255 into
// 188, or bc.
test.each<[string, string, TextOptions, string[], [number, number]]>([
  ['lines', 'ab\na', { spacing: { x: 2, y: 3 } }, ['a 0,0', 'b 7,1', 'a 0,11'], [14, 19]],
  ['missing glyphs', 'a\u{1f480}€b', {}, ['a 0,0', 'b 5,1'], [12, 8]],
  ['a larger size', 'ab', { fontSize: 16 }, ['a 0,0', 'b 10,1'], [24, 16]],
  ['a colour', 'a§fill=#f00§b§reset§a', {}, ['a 0,0', 'b 5,1 #ff0000', 'a 12,0'], [17, 8]],
  ['a shade', 'a§stroke=#000§ac', {}, ['a 0,0', 'a 5,0 #bcbcbc', 'c 10,0 #797979'], [19, 8]],
  ['shift and stretch', 'a§stretch=2§b§shift=-3§a', {}, ['a 0,0', 'b 5,1 x2', 'a 13,0 x2'], [23, 8]],
  ['extra spacing', 'a§spacing=1/4§a\na', { spacing: 1 }, ['a 0,0', 'a 6,0', 'a 0,13'], [11, 21]],
  ['an unknown code', 'a§constructor=1§a', {}, ['a 0,0', 'a 5,0'], [10, 8]],
  ['an unclosed code', 'a§fill=#f00 bcb', {}, ['a 0,0'], [5, 8]],
  ['codes as plain text', '§b=c§', { plain: true }, ['b 0,1', 'c 7,0'], [16, 8]],
])('draws and measures %s', (_, content, options, expected, size) => {
  const text = write(content, options);
  expect(draw(text)).toEqual(expected);
  expect(text.compute().value()).toEqual({ x: size[0], y: size[1] });
});

test('glyphs reach the screen, in their colors and beneath the children of the text', async () => {
  const frames = takeFrames();
  const renderer = new KintarRenderer({ width: 32, height: 16, border: 0, layers: { menu: ['fixed'] } });
  renderer.attach('menu', write('a§fill=#f00§c', { objects: [write('a', { fill: 0x0000ff, position: { x: 9 } })] }));
  const at = await frames.picture(renderer);
  // The c starts at 5 and advances 9, so the child at 9 stands within its room: blue at 10 shows
  // that children lie on top.
  expect([at(1, 1), at(4, 1), at(6, 1), at(10, 1), at(14, 1)]).toEqual([
    '#ffffff',
    '#000000',
    '#ff0000',
    '#0000ff',
    '#000000',
  ]);
});

test('the anchor, the border and the shift of the font place the block', async () => {
  const shifted = await tinyFont('8;0.5;-2;8\n97;4;0;4;6;0;0;10;6');
  const text = write('aa', { fontFamily: shifted, anchor: { x: 0, y: 1 } });
  text.draw({ ...style, border: 1 });
  // The block is 20 by 8. Across, -10 centers it and the font's 0.5 cancels half the border; down,
  // it is -8 - 2 - 0.5.
  expect(text.display.position).toMatchObject({ x: -10, y: -10.5 });
});

test('an unchanged text is not laid out again, whatever is assigned or hidden in between', () => {
  const text = write('ab');
  draw(text);
  const measured = vi.spyOn(font, 'metrics');
  const costs = (change: () => void) => {
    // Runs before the count is cleared, so draws made within the change itself cost nothing. Of
    // the two draws after it, the second must find the layout kept.
    change();
    measured.mockClear();
    draw(text);
    draw(text);
    return measured.mock.calls.length;
  };
  const sprites = [...text.display.children];
  expect(costs(() => (text.content = ['a', 'b'].join('')))).toBe(0);
  expect(
    costs(() => {
      text.alpha.value = 0;
      draw(text);
      expect(text.visible).toBe(false);
      text.alpha.value = 1;
    }),
  ).toBe(0);
  expect(costs(() => (text.spacing.y = 2))).toBe(1);
  expect(costs(() => KintarText.state++)).toBe(1);
  expect(costs(() => (text.content = 'cab'))).toBe(1);
  expect(text.display.children.slice(0, 2)).toEqual(sprites);
  text.content = '';
  expect(draw(text)).toEqual([]);
  // The font is shared, so the spy mustn't stay on it.
  measured.mockRestore();
});

test('shaken and swirled glyphs move at each draw and keep near their place', () => {
  // The swirled glyph is red because turning the hue leaves white as it is.
  const text = write('§random=2/4§a§random=§§swirl=3/1/0§§hue§§fill=#f00§a§reset§a');
  const seen = Array.from({ length: 40 }, () => {
    draw(text);
    return text.display.children.map(({ x, y, tint }) => ({ x, y, tint }));
  });
  for (const [shaken, swirled, still] of seen) {
    expect(Math.abs(shaken.x)).toBeLessThanOrEqual(1);
    expect(Math.abs(shaken.y)).toBeLessThanOrEqual(2);
    expect(Math.hypot(swirled.x - 5, swirled.y)).toBeCloseTo(3);
    expect(still).toEqual({ x: 10, y: 0, tint: 0xffffff });
  }
  expect(new Set(seen.map(([shaken]) => shaken.x)).size).toBeGreaterThan(30);
  expect(new Set(seen.map(([, swirled]) => swirled.tint)).size).toBeGreaterThan(30);
});

test('scrambled letters come from the pool, each once before any comes again', () => {
  const text = write(`§mystify=a/bc§${'c'.repeat(60)}§mystify=§c`);
  const first = draw(text);
  const letters = first.map(glyph => glyph[0]).join('');
  expect(letters).toHaveLength(61);
  expect(letters.slice(0, 3).split('').sort().join('')).toBe('abc');
  // The last letter of a round waits in the bucket while the pool refills with the others, so it
  // can't come twice in a row.
  expect(letters.slice(0, 60)).not.toMatch(/(.)\1/);
  expect(draw(text)).not.toEqual(first);
  // A pool of one letter has nothing to alternate with and gets it straight back.
  expect(draw(write('§mystify=b§aaa§mystify=§a')).map(glyph => glyph[0])).toEqual(['b', 'b', 'b', 'a']);
});

test('a word picked at random leaves the room of the widest', () => {
  const text = write('§wordify=ab//c§xx§wordify=§a', { fontSize: 16 });
  const seen = Array.from({ length: 40 }, () => draw(text));
  const words = new Set(
    seen.map(glyphs =>
      glyphs
        .slice(0, -1)
        .map(glyph => glyph[0])
        .join(''),
    ),
  );
  expect(words).toEqual(new Set(['ab', 'c']));
  // At size 16 "ab" takes 24 and "c" 18. After the c the pen moves on by the missing 6, and the
  // second x draws nothing.
  for (const glyphs of seen) expect(glyphs.at(-1)).toBe('a 24,0');
});

test('a font loaded again from other files leaves nothing of the old atlas', async () => {
  const changing = await tinyFont();
  const text = write('a', { fontFamily: changing });
  draw(text);
  const [{ texture }] = text.display.children;
  changing.unload();
  expect(changing.metrics('a').x).toBe(0);
  draw(text);
  expect(text.visible).toBe(false);
  changing.data.source = `data:text/plain,${encodeURIComponent('8;0;0;8\n97;8;0;6;6;0;0;7;6')}`;
  await changing.load();
  // The new metrics cut the a at 8, where `glyphs` knows the b.
  expect(draw(text)).toEqual(['b 0,0']);
  expect(text.display.children[0].texture).not.toBe(texture);
});
