/*
 * Paints a house front from a plain description, working from back to front. drawHouse measures
 * everything from the lower border of the canvas and calls the painters in a fixed order: chimney,
 * wall, roof, round windows, panes, door and drift, each covering part of what came before.
 * Irregular tones come from chanceAt, fed with positions and the canvas width, so no state is kept
 * between calls. The painters for pane, door and lamp are exported and work on any canvas.
 */
import { box, Canvas, type Color, ellipse, mix, toneOf, where } from '#art/kit';
import { chanceAt, halo, hills } from '../sky';

/** The front of a house, as wide as its canvas but for the eaves; its foot is the lower border. */
export interface House {
  /** The canvas, with room for a chimney and signs. */
  size: readonly [width: number, height: number];
  /** Heights of wall and roof, and how long the ridge is. */
  wall: number;
  /**
   * The canvas must be higher than wall and roof together. With a chimney the shaft begins six
   * rows above the ridge, and its steam rises about 25 rows beyond that.
   */
  roof: number;
  ridge: number;
  /**
   * A gable flares out towards the eaves, a dome swells at once below the ridge.
   */
  shape?: 'gable' | 'dome';
  boards?: readonly Color[];
  tiles?: readonly Color[];
  /** One tile in twenty is of another kind. */
  patches?: readonly Color[];
  beams?: readonly [light: Color, dark: Color];
  /** Rime on roof and eaves. */
  rime?: boolean;
  panes?: readonly Pane[];
  /** Round windows in the roof: their middles and radius. */
  portholes?: readonly (readonly [x: number, y: number, radius: number])[];
  /**
   * Here x is the middle of the door, while a pane's x is its left edge.
   */
  door?: { x: number; color: Color; open?: boolean };
  chimney?: number;
}

/**
 * The value of up is the distance from the ground to the upper edge of the glass, not to the sill:
 * with the usual 26 and a height of 14 the glass ends 12 rows above the ground.
 */
interface Pane {
  x: number;
  /** Above the ground. */
  up?: number;
  width?: number;
  height?: number;
  curtain?: Color;
}

/**
 * Columns left free on either side of the wall; the roof alone spans the full width.
 */
const eaves = 8;
const timber: readonly Color[] = [
  'ink',
  'pitch',
  mix('navy', 'slate', 0.7),
  mix('slate', 'iron', 0.6),
  mix('iron', 'lilac', 0.35),
  mix('salmon', 'iron', 0.5),
];
const slate: readonly Color[] = [
  'ink',
  'pitch',
  mix('navy', 'slate', 0.4),
  mix('navy', 'iron', 0.7),
  mix('iron', 'lilac', 0.5),
  'mist',
];

export function drawHouse(house: House): Canvas {
  const [width, height] = house.size;
  const { wall, rime = true, door, panes = [], portholes = [], chimney } = house;
  const canvas = new Canvas(width, height);
  const eave = height - wall;
  // Painted first, so that wall and roof hide the lower part of its 30 rows. The test is against
  // undefined because 0 is a valid place for a chimney.
  if (chimney !== undefined) paintChimney(canvas, chimney, eave - house.roof - 6, rime);
  paintWall(canvas, house);
  paintRoof(canvas, house);
  for (const [x, y, radius] of portholes) porthole(canvas, x, y, radius);
  for (const pane of panes) paintPane(canvas, { ...pane, y: height - (pane.up ?? 26) }, rime);
  if (door) paintDoor(canvas, door.x, height, door.color, { open: door.open, rime });
  if (rime) drift(canvas, height);
  return canvas;
}

/** Upright boards in one tone each, lighter round doors and windows. */
function paintWall(
  canvas: Canvas,
  { size: [width, height], wall, boards = timber, beams = ['clay', 'bark'], door, panes = [] }: House,
): void {
  const top = height - wall;
  // Middles of all that shines on the boards. A pane gives its left edge, so half its width is
  // added; the door already gives its middle.
  const lights = [...panes.map(({ x, width: wide = 18 }) => x + wide / 2), ...(door ? [door.x] : [])];
  const [light, dark] = beams;
  for (let y = top; y < height; y++) {
    for (let x = eaves; x < width - eaves; x++) {
      const board = Math.floor((x - eaves) / 7);
      let tone = 2.1 + (chanceAt(board, width, 2) - 0.5) * 0.4;
      // Each light adds up to 1.6 tones and fades to nothing 24 pixels away, measured from 20 rows
      // above the ground. Twelve columns aside at that height it adds 0.8, and neighbouring lights
      // add up.
      for (const at of lights) tone += 1.6 * Math.max(0, 1 - Math.hypot((x - at) / 24, (y - height + 20) / 24));
      if ((x - eaves) % 7 === 6) tone -= 0.6;
      if (y < top + 8) tone -= 0.8;
      canvas.set(x, y, toneOf(boards, tone));
    }
  }
  for (const x of [eaves, width - eaves - 5])
    canvas
      .fill(box(x, top, 5, wall), dark)
      .fill(box(x + 1, top, 1, wall), light)
      .fill(box(x + 4, top, 1, wall), 'ink');
  // The beam lies ten rows below the eave, because the roof hangs five rows over the wall and
  // would hide it any higher.
  canvas.fill(box(eaves, top + 10, width - 2 * eaves, 3), dark).fill(box(eaves, top + 10, width - 2 * eaves, 1), light);
  canvas.fill(
    [box(eaves, top + 13, width - 2 * eaves, 1), box(eaves - 1, top, 1, wall), box(width - eaves, top, 1, wall)],
    'ink',
  );
  canvas
    .fill(box(eaves, height - 5, width - 2 * eaves, 5), 'slate')
    .fill(box(eaves, height - 5, width - 2 * eaves, 1), 'iron');
}

/** Tiles like scales; the rows follow the slope. */
function paintRoof(canvas: Canvas, house: House): void {
  const {
    size: [width, height],
    wall,
    roof,
    ridge,
    shape = 'gable',
    tiles = slate,
    patches = ['plum', 'rust', 'copper', 'amber'],
    rime = true,
  } = house;
  const eave = height - wall;
  const top = eave - roof;
  const middle = width / 2;
  // Half the roof's width at row y, from half the ridge at the top to half the canvas at the eave.
  // With width 100 and ridge 40, a quarter of the way down, the gable gives 20 + 30 * 0.125, so
  // 24, and the dome 40.
  const halfAt = (y: number) => {
    const down = Math.min(1, (y - top) / roof);
    const spread = shape === 'dome' ? Math.sqrt(Math.max(0, 1 - (1 - down) ** 2)) : down ** 1.5;
    return Math.round(ridge / 2 + (width / 2 - ridge / 2) * spread);
  };
  // The last five rows lie below the eave. Their y is clamped for halfAt, so they keep the full
  // width and make the overhang.
  for (let y = top; y < eave + 5; y++) {
    const half = halfAt(Math.min(y, eave));
    const row = Math.floor((y - top) / 6);
    const v = (y - top) % 6;
    for (let i = -half; i < half; i++) {
      const along = i + (row % 2) * 5;
      // The remainder of a negative number is negative, and i starts at -half; adding ten brings
      // it back into 0 to 9. For along = -3 this gives 7.
      const u = ((along % 10) + 10) % 10;
      const tile = Math.floor(along / 10);
      // The dark joint climbs at both ends of a tile, and that rounds its lower edge into a scale.
      const joint = v === 5 || (v === 4 && (u < 2 || u > 7)) || (v === 3 && (u < 1 || u > 8));
      const tone = joint
        ? 0.7
        : 2.2 + (chanceAt(tile, row, width) - 0.5) * 0.6 - (i / half) * 0.45 + (v === 0 ? 0.35 : 0);
      // Another seed than the tone's, so that odd tiles are not tied to light or dark ones. Joints
      // are left out and stay dark.
      const patch = !joint && chanceAt(tile, row, width + 7) < 0.06;
      const edge = i === -half || i === half - 1 || y === eave + 4;
      // The canvas should have an even width, or middle + i falls between two pixels.
      canvas.set(
        middle + i,
        y,
        edge ? 'ink' : patch ? toneOf(patches, 1.4 + (v === 0 ? 0.5 : 0)) : toneOf(tiles, tone),
      );
    }
  }
  if (!rime) return;
  const topAt = (i: number) => {
    for (let y = top; y <= eave; y++) if (halfAt(y) > Math.abs(i + 0.5)) return y;
    return undefined;
  };
  // Rime settles on the upper 62 per cent of the roof. Further out topAt answers undefined, and
  // from that crust knows where to thin out.
  crust(canvas, i => ((topAt(i) ?? eave) < top + roof * 0.62 ? topAt(i) : undefined), 9);
  crust(canvas, i => eave - 2 + (Math.abs(i) > middle - 2 ? 1 : 0), 6);
}

/** Rime on an edge: white, ice, and a lilac underside with a wavy rim. */
function crust(canvas: Canvas, topAt: (i: number) => number | undefined, thick: number): void {
  const middle = canvas.width / 2;
  const lilac = mix('mist', 'lilac', 0.35);
  for (let i = -middle; i < middle; i++) {
    const top = topAt(i);
    if (top === undefined) continue;
    const near = (distance: number) => topAt(i - distance) === undefined || topAt(i + distance) === undefined;
    // Looks five and ten columns to both sides for a place without an edge. With a thickness of 9
    // and hills at 0.5, the crust is 9 deep in the middle and 3 near an end.
    const thin = near(5) ? 0.35 : near(10) ? 0.7 : 1;
    const deep = Math.max(2, Math.round(thick * thin * (0.6 + 0.7 * hills((i + middle) / 6, canvas.width, 3))));
    for (let k = -1; k < deep; k++)
      canvas.set(
        middle + i,
        top + k,
        k <= 0 ? 'white' : k < deep * 0.45 ? 'ice' : k < deep - 1 ? lilac : mix('fog', 'lilac', 0.3),
      );
    // The shadow darkens whatever is there already, so wall and roof must be painted before the
    // rime.
    canvas.set(middle + i, top + deep, mix(canvas.get(middle + i, top + deep) || 'ink', 'ink', 0.5));
  }
}

/** A lit window with a sill. */
export function paintPane(
  canvas: Canvas,
  { x, y, width = 18, height = 14, curtain }: Pane & { y: number },
  rime = false,
): void {
  canvas.fill(box(x - 2, y - 2, width + 4, height + 4), 'ink').fill(box(x - 1, y - 1, width + 2, height + 2), 'clay');
  canvas.fill(box(x - 1, y - 1, width + 2, 1), 'sand').fill(box(x, y, width, height), 'cream');
  // Both bands start at the top, the shorter over the longer. A height of 14 gives four rows of
  // amber, five of honey, and leaves five of cream.
  canvas
    .fill(box(x, y, width, Math.round(height * 0.62)), 'honey')
    .fill(box(x, y, width, Math.round(height * 0.3)), 'amber');
  if (curtain)
    for (let row = 0; row < height - 2; row++) {
      // Three wide for two rows, then two wide for three, then a single column down to two rows
      // above the sill.
      const wide = Math.max(1, Math.round(3 - row / 3));
      canvas.fill([box(x, y + row, wide, 1), box(x + width - wide, y + row, wide, 1)], curtain);
    }
  canvas.fill([box(x + (width >> 1), y, 1, height), box(x, y + (height >> 1) - 1, width, 1)], 'bark');
  canvas.fill(box(x - 3, y + height + 1, width + 6, 2), rime ? 'white' : 'sand');
  canvas.fill(box(x - 2, y + height + 3, width + 4, 1), rime ? mix('fog', 'lilac', 0.4) : 'bark');
}

function porthole(canvas: Canvas, x: number, y: number, radius: number): void {
  canvas
    .fill(ellipse(x, y, radius + 2), 'ink')
    .fill(ellipse(x, y, radius + 1), 'clay')
    .fill(ellipse(x, y, radius), 'honey');
  // The bands of light are cut at the circle, otherwise they would run over the frame.
  const inside = (px: number, py: number) => Math.hypot(px - x, py - y) <= radius;
  canvas.fill(
    where((px, py) => inside(px, py) && py < y - radius * 0.25),
    'amber',
  );
  canvas.fill(
    where((px, py) => inside(px, py) && py > y + radius * 0.35),
    'cream',
  );
  canvas.fill([box(x - 1, y - radius, 1, radius * 2), box(x - radius, y - 1, radius * 2, 1)], 'bark');
}

/** A door of 20 by 30, its sill on the ground. */
export function paintDoor(
  canvas: Canvas,
  middle: number,
  base: number,
  color: Color,
  { open = false, rime = false } = {},
): void {
  const [x, y] = [middle - 10, base - 30];
  canvas
    .fill(box(x - 2, y - 1, 24, 31), 'ink')
    .fill(box(x - 1, y, 22, 30), 'clay')
    .fill(box(x - 1, y, 22, 1), 'sand');
  canvas.fill(box(x + 1, y + 2, 18, 28), 'ink');
  if (open) {
    // The row divided by 9 climbs from 0 to about 2.9, so the light goes from rust under the
    // lintel to cream at the sill.
    for (let row = 0; row < 27; row++)
      canvas.fill(box(x + 2, y + 3 + row, 16, 1), toneOf(['rust', 'amber', 'honey', 'cream'], row / 9, 1));
  } else {
    canvas.fill(box(x + 2, y + 3, 16, 27), color).fill(
      [6, 11, 16].map(at => box(x + at, y + 3, 1, 27)),
      mix(color, 'ink', 0.35),
    );
    canvas.fill(box(x + 2, y + 3, 1, 27), mix(color, 'white', 0.3)).fill(box(x + 5, y + 6, 10, 8), 'bark');
    canvas
      .fill(box(x + 6, y + 7, 8, 6), 'cream')
      .fill(box(x + 6, y + 7, 8, 4), 'honey')
      .fill(box(x + 6, y + 7, 8, 2), 'amber');
    canvas.fill(box(x + 9, y + 7, 1, 6), 'bark').fill(box(x + 15, y + 18, 2, 2), 'honey');
  }
  canvas
    .fill(box(x - 2, base - 2, 24, 2), rime ? 'white' : 'sand')
    .fill(box(x - 2, base - 1, 24, 1), rime ? 'mist' : 'clay');
}

/** A chimney like a spout, and its steam. */
function paintChimney(canvas: Canvas, x: number, y: number, rime: boolean): void {
  canvas
    .fill(box(x - 1, y, 12, 30), 'ink')
    .fill(box(x, y + 1, 10, 29), 'rust')
    .fill(box(x, y + 1, 3, 29), 'copper');
  canvas
    .fill(box(x + 8, y + 1, 2, 29), 'bark')
    .fill(box(x - 2, y - 2, 14, 4), 'ink')
    .fill(box(x - 1, y - 1, 12, 2), 'copper');
  if (rime) canvas.fill(box(x - 1, y - 3, 12, 2), 'white');
  // Each puff is higher, further right, larger and thinner than the one before.
  for (const [side, up, radius, thick] of [
    [5, 8, 4, 0.5],
    [9, 14, 5, 0.38],
    [14, 20, 6, 0.26],
  ] as const)
    for (let j = -radius; j <= radius; j++)
      for (let i = -radius; i <= radius; i++)
        if (Math.hypot(i, j * 1.2) <= radius) canvas.blend(x + side + i, y - up + j, 'mist', thick);
}

/** Rime blown against the wall. */
function drift(canvas: Canvas, base: number): void {
  for (const [x, width] of [
    [4, 18],
    [canvas.width * 0.36, 12],
    [canvas.width - 24, 18],
  ] as const)
    for (let i = 0; i < width; i++) {
      // Half a sine wave, rounded: a heap 18 wide starts at 0 and is 4 high in the middle, with
      // lilac at the foot, two rows of ice, and white on top.
      const high = Math.round(4.5 * Math.sin((Math.PI * (i + 0.5)) / width));
      for (let up = 1; up <= high; up++)
        canvas.set(x + i, base - up, up === high ? 'white' : up > high - 3 ? 'ice' : mix('mist', 'lilac', 0.3));
    }
}

/** A lamp on a bracket beside a door. */
export function bracketLamp(canvas: Canvas, x: number, y: number): void {
  canvas
    .fill([box(x, y, 5, 1), box(x + 2, y, 1, 3)], 'ink')
    .fill(box(x - 1, y + 3, 7, 8), 'ink')
    .fill(box(x, y + 4, 5, 6), 'honey')
    .fill(box(x + 1, y + 5, 2, 4), 'white');
  halo(canvas, [x + 2.5, y + 7], 10, 'amber', { strength: 0.35, rings: 2 });
}
