/*
 * Paints the works straight onto a site, pixel by pixel, so whatever is drawn later covers what
 * came before and the order of calls is part of the picture. Metal gets its tones from rampOf,
 * which sinks a set of colours into ink by how near a thing is; round then spreads those tones
 * across pipes and boilers. machinery fills a room's frame with greatPipe, cog and kettle, and
 * chasm does the same for rooms over a drop, with chain among its parts. Both draw their places
 * from a stream named after the room's key and ask the floor where things may go. The remaining
 * painters take plain coordinates and know nothing of the room.
 */
import { type Color, mix, random } from '#art/kit';
import { chanceAt, hills } from '../../sky';
import { afar } from '../decor';
import type { Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { tonesOf } from '../tones';

// The works themselves: what runs on in the dark under the rooms and behind them.

/** From the edge in shadow to the light along a pipe. */
const round = [0, 0.8, 1.7, 2.6, 3, 2.7, 2.2, 1.7, 1.2, 0.7, 0.3];

/**
 * Mixes each colour with ink before the tones are built, so a low near darkens the whole ramp and
 * also flattens its contrast. The painters ask it for fractions and even for tones below 0: the
 * dark edge of a ring comes to 0 - 0.8.
 */
const rampOf = (near: number, metal: readonly Color[]) => tonesOf(metal.map(color => mix('ink', color, near)));
const iron: readonly Color[] = ['ink', 'pitch', 'abyss', mix('abyss', 'petrol', 0.7), mix('petrol', 'iron', 0.4)];
const brass: readonly Color[] = ['ink', 'bark', 'rust', mix('rust', 'copper', 0.6), 'copper'];

interface Pipe {
  /** Where its middle runs, across its way. */
  at: number;
  /**
   * Without the rings, which stand out by 2 pixels on either side.
   */
  thick: number;
  upright: boolean;
  /**
   * Measured along its way: from is painted, to is not.
   */
  from: number;
  to: number;
  /** From 0, lost in the dark, to 1. */
  near: number;
}

/**
 * Walks along the pipe and paints one slice across it at a time. Only the last step knows whether
 * the pipe stands or lies, so the shading is the same for both: its light comes from the left or
 * from above.
 */
export function greatPipe(site: Site, { at, thick, upright, from, to, near }: Pipe): void {
  const tones = rampOf(near, iron);
  const rings = rampOf(near, brass);
  // Rings lie farther apart on thicker pipes: 64 pixels for a thickness of 12, 70 for 18.
  const every = 52 + thick;
  for (let along = from; along < to; along++) {
    // The position across shifts the rings, so that neighbouring pipes seldom have theirs side by
    // side. With at 207 and thick 12 the shift is 1449, and the first ring after 230 begins at
    // 279, since 279 + 1449 is 27 times 64. The remainder is taken twice because % keeps the sign,
    // and along may be negative.
    const joint = (((along + at * 7) % every) + every) % every;
    const ring = joint < 7;
    const wide = thick + (ring ? 4 : 0);
    for (let across = 0; across < wide; across++) {
      // The half pixel keeps the index between 0 and 10 for any width, so the last pixel still
      // finds a tone.
      const shape = round[Math.floor(((across + 0.5) / wide) * round.length)];
      const edge = joint === 0 || joint === 6 ? 0.8 : 0;
      // Place 7 is the first slice after a ring. It is darker, as the ring throws its shadow
      // there.
      const tone = ring ? rings(shape - edge) : tones(shape - (joint === 7 ? 0.9 : 0));
      const place = at - (wide >> 1) + across;
      if (upright) site.set(place, along, tone);
      else site.set(along, place, tone);
    }
  }
}

/** A wheel with teeth. Nobody remembers what it drives. */
export function cog(site: Site, cx: number, cy: number, radius: number, near: number, turn = 0): void {
  const tones = rampOf(near, brass);
  // This has to be a whole number. The angle jumps by a full turn at the left of the wheel, and a
  // broken count would leave a split tooth there. A radius of 24 gives 10 teeth.
  const teeth = Math.round(radius / 2.4);
  for (let j = -radius - 4; j <= radius + 4; j++)
    for (let i = -radius - 4; i <= radius + 4; i++) {
      const away = Math.hypot(i, j);
      const angle = Math.atan2(j, i) + turn;
      const tooth = Math.cos(angle * teeth) > 0.1 ? 4 : 0;
      if (away > radius + tooth || away < radius * 0.16) continue;
      // Five spokes, as the sine passes zero five times in a turn. Multiplying by the distance
      // keeps them about 3 pixels wide from hub to rim; without it they would widen like slices of
      // a cake.
      const spoke = Math.abs(Math.sin(angle * 2.5)) * away < 4;
      if (away < radius * 0.68 && away > radius * 0.3 && !spoke) continue;
      // Light comes from the upper left, whatever the turn, so a turned wheel is not lit from
      // another side.
      const lit = (-i - j) / (radius * 1.5);
      const rim = away > radius + tooth - 1.5 || Math.abs(away - radius * 0.68) < 1;
      site.set(cx + i, cy + j, tones(1.7 + lit + (rim ? 0.8 : 0)));
    }
}

/** A fire behind bars. Its light reaches what is near. */
function paintFurnace(site: Site, x: number, y: number, width = 22, height = 15): void {
  // x is the middle of the fire and y the row just below it. The frame reaches 3 pixels farther on
  // every side.
  const [left, top] = [x - (width >> 1), y - height];
  site
    .halo([x, y - height / 2], width * 1.7, 'rust', { strength: 0.36, rings: 3, flat: 0.8 })
    .box(left - 3, top - 3, width + 6, height + 6, 'ink')
    .box(left - 2, top - 2, width + 4, height + 4, 'bark')
    .box(left - 2, top - 2, width + 4, 1, 'copper')
    .box(left - 2, top - 2, 1, height + 4, 'rust');
  const fire = tonesOf(['wine', 'rust', 'copper', 'amber', 'honey', 'cream']);
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      // Taken from the column alone, so that each tongue stands upright. Two columns share one
      // chance, and the sine lets the height swell along the grate.
      const flame = chanceAt((left + i) >> 1, 3, 7) * 0.5 + Math.sin((left + i) / 2.3) * 0.16;
      const up = (height - j) / height;
      const middle = 1 - Math.abs(i - width / 2 + 0.5) / (width / 2);
      // Hot below and in the middle, dark above: with a height of 15 the base tone climbs from 0.1
      // in the top row to about 4.4 in the lowest, before flame and middle add to it.
      site.set(left + i, top + j, i % 5 === 2 ? 'ink' : fire(4.7 - up * 4.6 + flame + middle * 1.4));
    }
  site.box(left, top + (height >> 1), width, 1, 'ink');
}
export const furnace = afar(paintFurnace);

/** A round boiler on two feet, with its fire below and a flue with a hat. */
function paintKettle(site: Site, x: number, y: number, width = 22, height = 15, near = 0.95): void {
  // Sizes follow from those of the fire, and wide is half the boiler's width. A fire of 22 by 15
  // gives a wide of 22, a shoulder 24 above y and a top at 42.
  const tones = rampOf(near, iron);
  const metal = rampOf(near, brass);
  const wide = (width >> 1) + 11;
  const [shoulder, top] = [height + 9, height + 27];
  const flue = x + (wide >> 1) - 3;
  // The flue and the feet come before the body, which covers the lower end of the one and the
  // upper ends of the others.
  site.box(flue, y - top - 12, 9, 20, 'ink').box(flue - 3, y - top - 16, 15, 5, 'ink');
  for (let i = 0; i < 7; i++) site.box(flue + 1 + i, y - top - 12, 1, 20, tones(3.4 - i * 0.5));
  site.box(flue - 2, y - top - 15, 13, 3, metal(1.4)).box(flue - 2, y - top - 15, 13, 1, metal(3));
  for (const foot of [5 - wide, wide - 11])
    site.box(x + foot, y + 2, 7, 8, 'ink').box(x + foot + 1, y + 2, 5, 7, tones(1.6));
  for (let up = -6; up < top; up++) {
    // Straight up to the shoulder, then a quarter of an ellipse 18 rows high. As up stops one
    // short of top, half stays above 0 and the division below holds: with a wide of 22 the last
    // row still has a half of 7.
    const half = Math.round(wide * Math.sqrt(1 - (Math.max(0, up - shoulder) / (top - shoulder)) ** 2));
    for (let i = -half; i < half; i++) {
      const isRim = i === -half || i === half - 1 || up === -6;
      const shape = round[Math.floor(((i + half + 0.5) / (2 * half)) * round.length)];
      const tone = up === shoulder - 1 ? metal(3) : up === shoulder - 2 ? metal(1) : tones(shape * 0.9 + 0.6);
      site.set(x + i, y - up, isRim ? 'ink' : tone);
    }
  }
  // The plain painter and not furnace, since kettle already puts the whole boiler through afar.
  paintFurnace(site, x, y, width, height);
}
export const kettle = afar(paintKettle);

/** A chain with a hook, on which something may have hung. */
export function chain(site: Site, x: number, from: number, to: number, near = 0.5): void {
  const [light, dark] = [mix('ink', 'fog', near), mix('ink', 'slate', near)];
  for (let y = from; y < to; y++) {
    // Counted from the lower end, so that any length closes with the same two single pixels above
    // the hook. The hook itself reaches down to row to + 3.
    const link = (((y - to) % 5) + 5) % 5;
    if (link < 3) site.set(x - 1, y, light).set(x + 1, y, dark);
    else site.set(x, y, light);
  }
  for (const [i, j] of [
    [0, 0],
    [0, 1],
    [0, 2],
    [1, 3],
    [2, 3],
    [3, 2],
    [3, 1],
  ] as const)
    site.set(x + i, to + j, light).set(x + i + 1, to + j, dark);
}

interface MachineryOptions {
  /** How near the pipes are. */
  near?: number;
  /** Fires to a screen. */
  fires?: number;
  /**
   * Counted like the fires; 0 paints none.
   */
  wheels?: number;
}

/** Pipes that pass below the floor, wheels and fires wherever the room leaves space for them. */
export const machinery =
  ({ near = 0.62, fires = 1, wheels = 1 }: MachineryOptions = {}) =>
  ({ site, floor, frame, key }: Room): void => {
    // One stream serves pipes, wheels and fires in turn. A draw added, dropped or moved shifts
    // everything that is placed after it.
    const chance = random(`works ${key}`);
    const { x: left, y: top, width, height } = frame;
    const [right, bottom] = [left + width, top + height];
    // From the faintest pipes to the nearest, so that near ones cross in front. A drawn thickness
    // of 10 becomes 10, 13 and 16.
    for (const depth of [0.4, 0.7, 1]) {
      const thick = () => Math.round(chance.int(7, 12) * (0.6 + depth));
      for (let x = left + chance.int(10, 70); x < right; x += chance.int(90, 230))
        greatPipe(site, { at: x, thick: thick(), upright: true, from: top, to: bottom, near: near * depth });
      for (let y = top + chance.int(10, 80); y < bottom; y += chance.int(130, 270))
        greatPipe(site, { at: y, thick: thick(), upright: false, from: left, to: right, near: near * depth });
    }
    const taken: [number, number][] = [];
    // Claims the place as soon as it is found free. Wheels and fires share the list and keep 90
    // pixels between their middles; pipes are not in it and may run behind both. The floor is
    // probed every 5 pixels, farther down than up.
    const clear = (x: number, y: number, reach: number, up: number) => {
      if (taken.some(([i, j]) => Math.hypot(i - x, j - y) < 90)) return false;
      for (let j = -up; j <= reach + 46; j += 5)
        for (let i = -reach; i <= reach; i += 5) if (floor.has(x + i, y + j)) return false;
      taken.push([x, y]);
      return true;
    };
    const spread = (count: number, reach: number, paint: (x: number, y: number) => void) => {
      // 76,800 is an area of 320 by 240. A count of 0.5 there rounds up to one, 0.4 to none. After
      // 60 attempts it gives up, so a room full of floor gets fewer instead of holding up the
      // painting.
      let rest = Math.round((count * width * height) / 76_800);
      for (let attempt = 0; attempt < 60 && rest > 0; attempt++) {
        const [x, y] = [chance.int(left + 6, right - 6), chance.int(top + 12, bottom - 6)];
        if (!clear(x, y, reach, 26)) continue;
        paint(x, y);
        rest--;
      }
    };
    // Wheels choose first, and fires take what space is left.
    spread(wheels, 30, (x, y) => cog(site, x, y, chance.int(18, 34), near * 0.8, chance()));
    spread(fires, 24, (x, y) => kettle(site, x, y, 12 + 5 * chance.int(0, 3), chance.int(10, 15), near * 1.2));
  };

/** Cliffs that look the same every 100 pixels, for rooms of which a stretch is repeated. */
export const evenCliffs = (x: number, layer: number): number => {
  // One full turn in 100 pixels, and two for the second sine, so the ends of a stretch meet. The
  // swings add up to 0.5 round a middle of 0.5, which keeps the result between 0 and 1.
  const turn = (x / 50) * Math.PI + layer * 2.2;
  return 0.5 + 0.3 * Math.sin(turn) + 0.2 * Math.sin(2 * turn + 1 + layer);
};

/** Nothing but depth: a few cables, and far below the lights of those who went down to look. */
export function chasm(
  room: Room,
  cliffs = (x: number, layer: number) => hills(x / (70 - layer * 16), layer * 9 + 2, 5),
) {
  const { site, floor, frame, key } = room;
  const chance = random(`chasm ${key}`);
  const { x: left, y: top, width, height } = frame;
  // Cliffs at the sides of the dark, in flat layers: the farther, the more haze lies before them.
  for (let layer = 0; layer < 3; layer++) {
    const haze = mix('ink', mix('petrol', 'plum', 0.3), 0.5 - layer * 0.16);
    const crest = mix(haze, 'teal', 0.3 - layer * 0.06);
    const shade = mix(haze, 'ink', 0.4);
    for (let x = left; x < left + width; x++) {
      // Later layers start higher but vary less. For cliffs between 0 and 1 they rise 0 to 70, 18
      // to 74 and 36 to 78 pixels, so the first shows only where those in front of it are low.
      const rise = cliffs(x, layer) * (70 - layer * 14) + layer * 18;
      // Spires stand on them. Everything up there comes again after 100 pixels, as some ways do.
      const along = ((x % 100) + 100) % 100;
      // Each slot of 10 pixels either has a spire or has none. It is 8 high in the middle and
      // falls to 0 at both edges, so it joins the cliff without a step.
      const spire = chanceAt(Math.floor(along / 10), layer, 14) > 0.7 ? 9 - Math.abs((along % 10) - 4.5) * 2 : 0;
      const from = Math.round(top + height - rise - Math.max(0, spire));
      for (let y = from; y < top + height; y++) {
        const down = y - from;
        site.set(x, y, down < 1 ? crest : down > 20 + Math.sin((along / 25) * Math.PI + layer) * 6 ? shade : haze);
      }
      // What glows up there grows in rows.
      if (chanceAt(along, layer, 21) < 0.035 && !floor.has(x, from - 6))
        site.box(x, from - 1, 1, 2, 'aqua').halo([x + 0.5, from], 5, 'aqua', { strength: 0.16, rings: 2 });
    }
  }
  // A frame of 320 by 240 gets six tries. One that meets floor, at its place or 40 pixels above
  // it, is dropped and not repeated.
  for (let index = 0; index < (width * height) / 14_000; index++) {
    const [x, y] = [left + chance.int(8, width - 8), top + chance.int(Math.round(height * 0.4), height - 6)];
    if (floor.has(x, y) || floor.has(x, y - 40)) continue;
    const light = chance.chance(0.75) ? 'aqua' : 'amber';
    site.box(x, y, 2, 1, light).halo([x + 1, y], chance.int(5, 9), light, { strength: 0.2, rings: 2 });
  }
  for (let x = left + chance.int(30, 120); x < left + width; x += chance.int(120, 260)) {
    // Only the upper end is tested against the floor, not the way down.
    if (!floor.has(x, top)) chain(site, x, top, top + chance.int(20, Math.round(height * 0.45)), 0.35);
  }
}

/** Dark water, on which light lies in short strokes. */
export function river(site: Site, { x, y, width, height }: Area, light: Color): void {
  for (let j = y; j < y + height; j++)
    for (let i = x; i < x + width; i++) {
      const wave = hills(i / 26 + j / 7, j / 3, 4);
      // Eight pixels of a row share one chance, which makes the strokes lie flat. They appear only
      // on the crests of the waves and grow duller towards the lower edge.
      const glint = wave > 0.8 && chanceAt(i >> 3, j, 5) > 0.55;
      const depth = (j - y) / height;
      site.set(
        i,
        j,
        glint
          ? mix(light, 'abyss', 0.55 + depth * 0.3)
          : mix('abyss', 'ink', wave > 0.55 ? 0.35 + depth / 3 : 0.6 + depth / 4),
      );
    }
}

/** A bed of glowing slag that runs where the room has no floor. */
export function slag(site: Site, from: number, to: number, y: number, high: number): void {
  for (let x = from; x < to; x++)
    for (let j = 0; j < high; j++) {
      const crust = hills(x / 9 + j / 5, j / 3, 6);
      // 1 in the middle row and 0.15 at the upper edge, so the slag glows along its middle and
      // cools towards its banks.
      const middle = 1 - Math.abs(j / high - 0.5) * 1.7;
      site.set(
        x,
        y + j,
        j === 0 || j === high - 1
          ? 'ink'
          : crust > 0.62
            ? 'bark'
            : mix('rust', crust < 0.35 ? 'honey' : 'amber', middle * 0.8),
      );
    }
  // Laid over the finished bed, whose pixels would otherwise cover it. The halos overlap and give
  // an even glow. A bed of 30 pixels or less, such as a narrow fall, gets none.
  for (let x = from + 30; x < to; x += 60)
    site.halo([x, y + high / 2], 46, 'rust', { strength: 0.22, rings: 3, flat: 0.6 });
}

/** Water that somebody has forgotten to turn off. It ends in a trough that somebody else has put there. */
export function falls(site: Site, x: number, from: number, to: number, width = 9): void {
  for (let y = from; y < to; y++)
    for (let i = 0; i < width; i++) {
      // Streaks are 16 rows long, and each column is shifted by 5 rows against the next, so that
      // their ends do not form a line.
      const streak = chanceAt(x + i, (y + i * 5) >> 4, 12);
      const edge = i === 0 || i === width - 1;
      site.set(x + i, y, edge ? 'abyss' : mix('petrol', streak > 0.6 ? 'aqua' : 'abyss', streak > 0.6 ? 0.55 : 0.5));
    }
  site.box(x - 2, from, width + 4, 6, 'rust').box(x - 2, from, width + 4, 1, 'copper');
  // The trough covers the last rows of the water, and the foam then covers the trough's edge. Its
  // bottom is the row above to, so to is where the roof or ground begins.
  const [left, wide] = [x - 8, width + 16];
  site
    .box(left - 1, to - 9, wide + 2, 9, 'ink')
    .box(left, to - 8, wide, 7, 'rust')
    .box(left, to - 8, wide, 1, 'copper')
    .box(left + 2, to - 9, wide - 4, 2, 'teal');
  // Foam, and the drops that jump out of it.
  site.box(x - 2, to - 11, width + 4, 3, 'aqua').box(x, to - 12, width, 2, 'ice');
  for (const [side, up] of [
    [-5, 14],
    [-7, 11],
    [width + 3, 15],
    [width + 6, 12],
  ] as const)
    site.box(x + side, to - up, 2, 2, 'aqua');
}

/** What is left of a bridge: a pier every 100 pixels, and cables that hold nothing. */
export function piers(site: Site, from: number, to: number, top: number, bottom: number): void {
  const metal = rampOf(0.62, brass);
  const stone = rampOf(0.75, iron);
  for (let x = from; x < to; x++) {
    // 0 at a pier, which puts the piers at 50, 150 and so on, whatever from is.
    const along = (((x - 50) % 100) + 100) % 100;
    // A parabola: no sag at the piers and 34 in the middle between them. The cable thus hangs from
    // 30 above top to 4 below it.
    const sag = Math.round(34 * (1 - ((along - 50) / 50) ** 2));
    site.set(x, top - 30 + sag, metal(3)).set(x, top - 29 + sag, metal(1));
    const side = Math.min(along, 100 - along);
    if (side < 9)
      for (let y = top - 34; y < bottom; y++) {
        // The 200 keeps the remainder positive above top, where y - top goes down to -34.
        const brace = (y - top + 200) % 26 < 3;
        // Of the 17 pixels of a pier only the three outermost on each side are solid. Between them
        // it is open, but for the braces, the cap and the beam just below top.
        if (side > 5 || brace || y < top - 30 || (y > top && y < top + 8))
          site.set(x, y, side > 7 ? metal(2.6) : stone(brace ? 3 : 2));
      }
    if (side === 0)
      site.box(x - 1, top - 39, 3, 4, 'aqua').halo([x + 0.5, top - 37], 9, 'aqua', { strength: 0.2, rings: 2 });
  }
}

/** Cables from tower to tower, and a hanger every 20 pixels. */
export function suspension(
  site: Site,
  from: number,
  to: number,
  top: number,
  bottom: number,
  towers: readonly number[],
): void {
  const metal = rampOf(0.6, brass);
  for (let x = from; x < to; x++) {
    // Four rows from light to dark make each cable look round.
    for (const [up, tone] of [3, 2, 1, 0].entries())
      site.set(x, top + up, metal(tone)).set(x, bottom + up, metal(tone));
    if (((x % 20) + 20) % 20 === 1)
      for (let y = top + 4; y < bottom; y++) site.set(x, y, metal(1.6)).set(x + 1, y, 'ink');
  }
  // Towers come last and hide the cables that pass behind them. At this thickness rings lie 70
  // apart, so towers whose distance is a multiple of 10 have them at equal heights.
  for (const x of towers) {
    greatPipe(site, { at: x, thick: 18, upright: true, from: top - 60, to: bottom + 60, near: 0.95 });
    site.box(x - 3, top - 58, 6, 6, 'amber').halo([x, top - 55], 16, 'amber', { strength: 0.26, rings: 2 });
  }
}
