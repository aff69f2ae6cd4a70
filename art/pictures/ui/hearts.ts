/*
 * Paints the hearts that stand for a SOUL, whole, torn, in shards or running, from a few grids of
 * digits. The digits name degrees of light rather than colors, so stamp can paint one grid in any
 * hue with a table from tones, or in grays with pale. The exported table joins a grid, a hue and a
 * treatment, and each call paints anew.
 */
import { animation, Canvas, type Color, mix, still } from '#art/kit';
import type { Drawing } from '#art/types';
import { stamp } from './stamp';

/** The heart of a SOUL: 1 is its color, 2 the lit part, 3 the glint, 4 the shaded side. */
const heart = [
  '................',
  '..1111....1111..',
  '.122211..111111.',
  '1122111111111114',
  '1231111111111114',
  '1211111111111114',
  '1111111111111114',
  '1111111111111144',
  '.11111111111114.',
  '..111111111144..',
  '...1111111144...',
  '....11111144....',
  '.....111144.....',
  '......1144......',
  '.......44.......',
  '................',
];

const small = [
  '.111.111.',
  '122111114',
  '123111114',
  '111111114',
  '111111114',
  '.1111114.',
  '..11114..',
  '...114...',
  '....4....',
];

/**
 * The keys are the digits of the grids. Light and shade are derived from one color, so a new hue
 * needs nothing more.
 */
const tones = (color: Color): Record<string, Color> => ({
  1: color,
  2: mix(color, 'white', 0.45),
  3: 'white',
  4: mix(color, 'ink', 0.35),
});

/** White hearts take their color from the game, so they only know grays. */
const pale: Record<string, Color> = { 1: 'white', 2: 'white', 3: 'white', 4: 'mist' };

/**
 * Without a lower color both halves share one hue.
 */
interface SoulOptions {
  /** The color of its lower half. */
  below?: Color;
  upended?: boolean;
}

/** A heart and its dimmer self, between which it blinks while nothing can hurt it. */
function soul(color: Color, { below = color, upended = false }: SoulOptions = {}): Drawing {
  const lower = stamp(heart, tones(below));
  // Rows 0 to 6 keep the first color and the rest come from the second stamp. Both have the same
  // outline, so the seam leaves no hole.
  const bright = stamp(heart, tones(color)).each((value, x, y) => (y < 7 ? value : lower.get(x, y)));
  // The copy is needed because each changes the canvas it runs on; without it the bright frame
  // would darken too.
  const frames = [bright, bright.copy().each(value => mix(value, 'ink', 0.62))];
  // Turned over only when finished, so light and shade turn with the shape.
  return animation(upended ? frames.map(frame => frame.upended()) : frames, 2);
}

/** The two halves of a heart, torn along a zigzag and moved apart. */
function broken(whole: Canvas, distance: number): Canvas {
  const torn = new Canvas(whole.width + distance * 2, whole.height);
  // One step of the zigzag is one dot of the grid: 1 pixel for a heart 16 wide, 2 for one of 32.
  const unit = Math.max(1, Math.round(whole.width / 16));
  whole.each((value, x, y) => {
    // In row 2 of a small heart the tear lies at 8 + 2 = 10. With a distance of 2, columns 0 to 9
    // stay and 10 to 15 move to 14 to 19, the last column of the wider canvas.
    const tear = whole.width / 2 + ([0, 1, 2, 1, 0, -1, -2, -1][Math.floor(y / unit) % 8] ?? 0) * unit;
    torn.set(x < tear ? x : x + distance * 2, y, value);
    return value;
  });
  return torn;
}

const shardRows = [
  ['...11...', '..1231..', '.122111.', '.111114.', '..11114.', '...114..', '....4...', '........'],
  ['........', '.11.....', '.12311..', '..221111', '..111144', '...1144.', '....4...', '........'],
];
const shards = (colors: Record<string, Color>, scale = 1): Drawing =>
  animation(
    shardRows.map(rows => stamp(rows, colors, scale)),
    3,
  );

const bossHeart = () => stamp(heart, pale, 2).upended();

/** Running away: two legs have grown from the heart. */
function runner(): Drawing {
  const legs = [
    ['....77..77....', '...77....77...', '..777...777...'],
    ['.....7777.....', '.....77.77....', '....777..77...'],
    ['.....77.77....', '....77...77...', '...777..777...'],
    ['......777.....', '.....77.7.....', '....777.77....'],
  ];
  // On odd frames the legs rise a pixel while the heart sinks by one, which makes the run bob.
  const frames = legs.map((rows, index) => {
    const canvas = new Canvas(16, 20);
    canvas.put(stamp(rows, { 7: 'bone' }), 1, 16 - (index % 2));
    return canvas.put(stamp(heart, tones('signalRed')), 0, index % 2 ? 1 : 0);
  });
  return animation(frames, 2);
}

export const hearts: Readonly<Record<string, () => Drawing>> = {
  ibuSOUL: () => soul('signalRed'),
  ibuBlueSOUL: () => soul('signalBlue'),
  ibuCyanSOUL: () => soul('signalCyan'),
  ibuCyangreenSOUL: () => soul('signalCyan', { below: 'signalGreen' }),
  ibuGreenSOUL: () => soul('signalGreen'),
  ibuOrangeSOUL: () => soul('signalOrange'),
  ibuPurpleSOUL: () => soul('signalPurple'),
  ibuYellowSOUL: () => soul('signalYellow', { upended: true }),
  ibuBreak: () => still(broken(stamp(heart, tones('signalRed')), 2)),
  ibuShatter: () => shards(tones('signalRed')),
  ibuBossSOUL: () => still(bossHeart()),
  // Tearing widens 32 pixels to 36; the crop takes two columns off each side to restore the size
  // of the whole heart.
  ibuBossbreak: () => still(broken(bossHeart(), 2).crop(2, 0, 32, 32)),
  ibuBossshatter: () => shards(pale, 2),
  ibuRun: runner,
  ieSOUL: () => still(stamp(small, tones('signalRed'))),
  ieBossSOUL: () => still(stamp(heart, pale).upended()),
};
