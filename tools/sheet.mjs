// Contact sheets for whoever draws: `node tools/sheet.mjs <pattern> [--scale 3] [--variant plain,colored] [--frames 4]`.
// The pattern is a regular expression over picture keys; the pages land in .cache/sheets.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { loadConfigFromFile, runnerImport } from 'vite';
import { root } from './packages.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    scale: { type: 'string', default: '2' },
    variant: { type: 'string', default: 'plain' },
    frames: { type: 'string', default: '4' },
    ground: { type: 'string', default: '47526B' },
    width: { type: 'string', default: '1500' },
    height: { type: 'string', default: '1500' },
  },
});
const scale = Number(values.scale);
const pageWidth = Number(values.width);
const pageHeight = Number(values.height);
/**
 * Four bytes, RGBA with full opacity. The same color fills new pages and is what translucent
 * pixels are blended with, so `place` never has to read the page back.
 */
const ground = Buffer.from(`${values.ground}ff`, 'hex');

// Capitals of 3 x 5 dots, one octal digit a row.
const glyphs = Object.fromEntries(
  'A25755 B65656 C34443 D65556 E74647 F74644 G34553 H55755 I72227 J11152 K55655 L44447 M57755 N65555 O25552 P65644 Q25563 R65655 S34216 T72222 U55557 V55552 W55775 X55255 Y55222 Z71247 036563 126227 261247 361216 455711 574616 634656 771224 825252 935316'
    .split(' ')
    .map(text => [text[0], [...text.slice(1)].map(Number)]),
);

/**
 * A page has its full size in memory from the start, and `bottom` remembers how far down pictures
 * reach, so that `png` can cut off the unused rest.
 */
class Page {
  constructor() {
    this.pixels = Buffer.alloc(pageWidth * pageHeight * 4, ground);
    this.bottom = 0;
  }
  /**
   * Without the check of `x`, a dot beyond the right edge would land at the left of the next row.
   */
  dot(x, y, pixel) {
    if (x < pageWidth && y < pageHeight) pixel.copy(this.pixels, (y * pageWidth + x) * 4);
  }
  label(text, x, y) {
    const bone = Buffer.from('ede6d3ff', 'hex');
    for (const sign of text.toUpperCase()) {
      // The highest of the three bits is the left dot: a row of 5 is 101 and sets the outer two. A
      // sign without a glyph draws nothing but still takes its 4 dots of width.
      glyphs[sign]?.forEach((row, j) => {
        for (let i = 0; i < 3; i++) if (row & (4 >> i)) this.dot(x + i, y + j, bone);
      });
      x += 4;
    }
  }
  place(frame, x, y, size) {
    for (let j = 0; j < frame.height * size; j++) {
      for (let i = 0; i < frame.width * size; i++) {
        // Each source pixel becomes a square of `size` dots: at size 2, `i` = 5 and `j` = 3 read
        // column 2 of row 1.
        const from = (Math.floor(j / size) * frame.width + Math.floor(i / size)) * 4;
        const opacity = frame.pixels[from + 3] / 255;
        if (!opacity) continue;
        // A red of 200 with alpha 51 over a ground of 71 gives 200 * 0.2 + 71 * 0.8 = 96.8, which
        // the buffer stores as 96.
        const pixel = [0, 1, 2].map(k => frame.pixels[from + k] * opacity + ground[k] * (1 - opacity));
        this.dot(x + i, y + j, Buffer.from([...pixel, 255]));
      }
    }
    this.bottom = Math.max(this.bottom, y + frame.height * size);
  }
  png() {
    const height = Math.min(pageHeight, this.bottom + 6);
    return encodePng([{ width: pageWidth, height, pixels: this.pixels.subarray(0, pageWidth * height * 4) }]);
  }
}

const { config } = await loadConfigFromFile({ command: 'serve', mode: 'development' }, undefined, root);
const load = async path => (await runnerImport(`${root}${path}`, { resolve: config.resolve })).module;
const pictures = await load('art/pictures/index.ts');
const { encodePng } = await load('art/make/png.ts');
const { borrowed, kinds, maps, pagePictures } = await load('src/assets/catalog/index.ts');
const pattern = new RegExp(positionals[0] ?? '.');
const keys = [
  ...Object.keys(kinds).filter(key => ['image', 'animation'].includes(kinds[key]) && !borrowed[key]),
  ...pagePictures,
  ...maps,
].filter(key => pattern.test(key));

const folder = `${root}.cache/sheets`;
// Otherwise a run with fewer pages would leave the last ones of an earlier run among its own.
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const pages = [new Page()];
const missing = [];
/** The picture of a map holds several rooms, and each of them is shown by itself. */
const drawingsOf = ({ frames, tags = [] }, key) =>
  tags.length ? tags.map(({ name, from }) => [name, { frames: [frames[from]] }]) : [[key, { frames }]];
const drawn = keys.flatMap(key =>
  values.variant.split(',').flatMap(variant => {
    const drawing = pictures.draw(key, variant);
    if (!drawing) missing.push(key);
    return drawing ? drawingsOf(drawing, key) : [];
  }),
);
/**
 * The corner of the next picture, and the height of the tallest one so far in the current row.
 */
let [x, y, line] = [6, 6, 0];
for (const [key, drawing] of drawn) {
  const frames = drawing.frames.slice(0, Number(values.frames));
  const widest = Math.max(...frames.map(frame => frame.width)) * scale + 4;
  // 8 dots above the frames for the label, and 6 below them as a gap.
  const high = Math.max(...frames.map(frame => frame.height)) * scale + 14;
  const words = drawing.frames.length > frames.length ? `${key} ${drawing.frames.length}` : key;
  const wide = Math.max(widest * frames.length, words.length * 4 + 4) + 6;
  // The row has to break first, since the page check needs the new `y`. A picture that is too
  // large even for an empty row or page stays where it is and gets clipped, instead of leaving a
  // blank one behind.
  if (x > 6 && x + wide > pageWidth) [x, y, line] = [6, y + line, 0];
  if (y > 6 && y + high > pageHeight) {
    pages.push(new Page());
    [x, y, line] = [6, 6, high];
  }
  pages.at(-1).label(words, x, y);
  frames.forEach((frame, index) => {
    pages.at(-1).place(frame, x + index * widest, y + 8, scale);
  });
  x += wide;
  line = Math.max(line, high);
}
// If no key matched, there is still one page, a strip of 6 empty rows.
pages.forEach((page, index) => {
  writeFileSync(`${folder}/${index + 1}.png`, page.png());
});
console.log(`${drawn.length} pictures on ${pages.length} pages in ${folder}`);
if (missing.length) console.log(`Nobody draws: ${missing.join(' ')}`);
