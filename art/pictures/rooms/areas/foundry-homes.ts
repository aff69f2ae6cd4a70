/*
 * Describes how three furnished rooms look, and draws the domed houses that stand in another. Each
 * room is a Dressing whose style comes from inside: wall colors, a floor, and a table of things in
 * which a painter is filed under the name of the object it draws. Such a painter receives the room
 * and the rectangle of its object, and measures from that. Style is put together once on loading,
 * while the painters, ground and furnish run when a room is painted.
 */
import { box, Canvas, type Color, mix, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import { drawHouse } from '../../props/houses';
import { chanceAt } from '../../sky';
import { starWindow } from '../decor';
import { bed, block, counter, drawers, fridge, pictureFrame, sink, stove, wardrobe } from '../furniture';
import type { Dressing, PaintThing, Room, Style } from '../painter';
import { braidedRug, runner } from '../textiles';
import { boardFloor, type HomeColors, home } from './homes';

// Behind three doors of the Foundry somebody has made themselves at home.

const paper = (dark: Color, middle: Color, light: Color): readonly Color[] => [
  'ink',
  mix(dark, 'ink', 0.3),
  dark,
  mix(dark, middle, 0.6),
  middle,
  light,
];

/**
 * Without a floor the && hands undefined on to home, as for the kitchen, which brings its own.
 * things comes after the spread and so replaces whatever home may have set under that name.
 */
const inside = (colors: HomeColors, things: Style['things'], floor?: readonly Color[]): Partial<Style> => ({
  ...home(colors, floor && boardFloor(floor)),
  things,
});

/** A record player whose horn is larger than it. */
const musicPlayer: PaintThing = ({ site }, { x, y, width, height }) => {
  // The chest is made five pixels taller than its area, and foot moves down with it. The player's
  // base ends at canvas row 30, which lands on foot - 25, just above the 24 that the chest is
  // tall: change one and the 55 below has to follow.
  const foot = y + height + 5;
  drawers(
    site,
    { x, y, width, height: height + 5 },
    { tall: 24, rows: 1, columns: 2, colors: ['lilac', 'orchid', 'violet'] },
  );
  // Order matters: the tube ends at row 25, inside the clay box that begins at 24, so the box
  // drawn after it hides the joint.
  const player = new Canvas(34, 32)
    .part(stuff.honey, polygon('15,12 27,1 33,13 18,17'), { depth: 2, line: 'ink' })
    .part(stuff.amber, rope('17,14.5,1.6 11,16,1.4 8,20,1.3 8,25,1.3'), { depth: 1, line: 'ink' })
    .fill(polygon('28,3 32,12 29,11 26,5'), 'bark')
    .part(stuff.clay, box(3, 24, 27, 7), { depth: 2, line: 'ink' })
    .fill(box(13, 22, 15, 2), 'ink')
    .fill(box(18, 22, 5, 1), 'coral');
  site.put(player.outline('ink'), x + 1, foot - 55);
};

export const ghostHome: Dressing = {
  style: inside(
    {
      paper: paper('plum', 'violet', 'orchid'),
      print: ['lilac', 'orchid'],
      panel: ['ink', 'plum', mix('plum', 'violet', 0.5), 'violet', mix('violet', 'orchid', 0.5), 'lilac'],
      wood: ['lilac', 'orchid', 'violet'],
      mat: ['violet', 'orchid', 'white'],
    },
    { moopfridge: ({ site }, area) => fridge(site, area, ['white', 'lilac', 'orchid']), moopmusic: musicPlayer },
    [
      'ink',
      'plum',
      mix('plum', 'slate', 0.6),
      mix('violet', 'slate', 0.7),
      mix('orchid', 'fog', 0.5),
      mix('lilac', 'mist', 0.4),
      'white',
    ],
  ),
  ground: ({ site }) =>
    braidedRug(site, { x: 112, y: 112, width: 96, height: 52 }, [
      'violet',
      'lilac',
      'orchid',
      'white',
      'orchid',
      'lilac',
      'violet',
    ]),
  furnish: ({ site }) => {
    starWindow(site, { x: 116, y: 34, width: 16, height: 14 }, ['lilac', 'orchid', 'violet'], false);
  },
};

const television: PaintThing = ({ site }, { x, y, width, height }) => {
  // The set fills the 24 rows from foot - 40 to foot - 17 and so stands on the chest, which is 16
  // tall.
  const foot = y + height;
  drawers(site, { x, y, width, height }, { tall: 16, rows: 1, colors: ['blush', 'rose', 'magenta'] });
  site
    .box(x + 4, foot - 40, width - 8, 24, 'ink')
    .box(x + 5, foot - 39, width - 10, 22, 'rose')
    .box(x + 8, foot - 36, width - 20, 16, 'ink');
  // Snow on the screen, one pixel inside its ink edge. i >> 1 gives two neighboring columns the
  // same value, so specks are two wide and one high. A thing 22 pixels wide or less gets none.
  for (let row = 0; row < 14; row++)
    for (let i = 0; i < width - 22; i++)
      site.set(x + 9 + i, foot - 35 + row, mix('aqua', 'ink', 0.25 + 0.6 * chanceAt(i >> 1, row, 7)));
  site
    .box(x + width - 10, foot - 34, 3, 3, 'honey')
    .box(x + width - 10, foot - 28, 3, 3, 'cream')
    .halo([x + width / 2, foot - 28], 22, 'aqua', { strength: 0.22, rings: 2 });
};

/** A star of the stage, and those who listen to him. */
const poster: PaintThing = ({ site }, { x, y, width, height }) =>
  pictureFrame(site, { x, y: y + height - 40, width, height: 28 }, 'violet', (i, j) => {
    site
      .box(i + 7, j + 5, 8, 8, 'honey')
      .box(i + 9, j + 7, 4, 3, 'ink')
      .box(i + 5, j + 13, 12, 9, 'cherry')
      .box(i + 2, j + 15, 3, 2, 'white')
      .box(i + 17, j + 12, 3, 2, 'white');
    // The listeners come last and cover the star's lower edge. Odd ones start a pixel higher and
    // are a pixel longer, so all end on row j + 23.
    for (const [index, color] of (['mist', 'white', 'lilac', 'white', 'mist'] as const).entries())
      site.box(i + 1 + index * 4, j + 20 - (index % 2), 3, 4 + (index % 2), color);
  });

export const cousinHome: Dressing = {
  style: inside(
    {
      paper: paper('wine', 'rose', 'blush'),
      print: ['blush', 'white'],
      panel: ['ink', 'plum', 'wine', mix('wine', 'rose', 0.5), 'rose', 'blush'],
      wood: ['blush', 'rose', 'magenta'],
      mat: ['magenta', 'rose', 'white'],
    },
    {
      wendibed: ({ site }, area) => bed(site, area, { frame: ['blush', 'rose'], cover: ['honey', 'amber', 'copper'] }),
      wenditv: television,
      wendiposter: poster,
      // A card stands in it, for those outside.
      wendiwindow: ({ site }, { x, y, width }) => {
        // The window reaches up beyond its area and ends at y + 4, and so does the card. The card
        // has to come second, or the window would cover it.
        starWindow(site, { x: x + 3, y: y - 14, width: width - 6, height: 18 }, ['blush', 'rose', 'magenta']);
        site.box(x + 5, y - 4, 9, 8, 'ink').box(x + 6, y - 3, 7, 7, 'cream');
      },
    },
    [
      'ink',
      'plum',
      mix('plum', 'clay', 0.5),
      mix('rose', 'clay', 0.65),
      mix('blush', 'clay', 0.5),
      mix('blush', 'sand', 0.5),
      'white',
    ],
  ),
  ground: ({ site }) =>
    braidedRug(site, { x: 134, y: 128, width: 88, height: 50 }, [
      'magenta',
      'honey',
      'rose',
      'white',
      'rose',
      'honey',
      'magenta',
    ]),
};

const blue = ['sky', 'cobalt', 'navy'] as const;

/** Everything in it is for cooking, and everything has been fought with. */
export const kitchen: Dressing = {
  plan: { arrivals: [[160, 230]] },
  mend: floor => floor.mark({ x: 20, y: 60, width: 20, height: 140 }),
  style: {
    ...inside(
      {
        paper: paper('petrol', 'teal', 'aqua'),
        print: ['aqua', 'ice'],
        panel: ['ink', 'navy', 'cobalt', mix('cobalt', 'sky', 0.5), 'sky', 'white'],
        wood: ['honey', 'amber', 'copper'],
        mat: ['navy', 'cobalt', 'white'],
      },
      {
        // A belt holds it shut.
        k_fridge: ({ site }, area) => {
          fridge(site, area, ['white', 'sky', 'cobalt']);
          const [{ x, width }, strap] = [area, area.y + area.height - 14];
          site
            .box(x, strap - 1, width, 6, 'ink')
            .box(x, strap, width, 4, 'clay')
            .box(x, strap, width, 1, 'sand')
            .box(x + 9, strap - 2, 8, 8, 'ink')
            .box(x + 10, strap - 1, 6, 6, 'honey')
            .box(x + 12, strap + 1, 2, 2, 'bark');
        },
        k_sink: ({ site }, area) => sink(site, area, [...blue]),
        k_bonedrawer: ({ site }, area) => counter(site, area, [...blue]),
        k_stove: ({ site }, area) => stove(site, area),
        k_otherdrawer: ({ site }, area) => counter(site, area, [...blue]),
        k_closet: ({ site }, area) => wardrobe(site, area, ['honey', 'amber', 'copper'], 42),
      },
    ),
    floor: (site, ground, light) => {
      const tiles: readonly Color[] = [
        'ink',
        'navy',
        mix('navy', 'slate', 0.5),
        'iron',
        'fog',
        'mist',
        mix('mist', 'white', 0.2),
      ];
      for (let y = site.frame.y; y < site.frame.y + site.frame.height; y++)
        for (let x = site.frame.x; x < site.frame.x + site.frame.width; x++) {
          if (!ground.has(x, y)) continue;
          const [i, j] = [Math.floor(x / 16), Math.floor(y / 16)];
          const joint = x % 16 === 15 || y % 16 === 15;
          // The light is read at the middle of a tile, so that all its pixels agree, and every
          // other tile is brighter. With light at 0.5, odd tiles get 4.55, which rounds to 5,
          // mist, and even ones 3.25, iron. Joints then lose 0.6, and the six rows below the
          // floor's far edge 0.8.
          const lit = 2.6 + light.at(i * 16 + 8, j * 16 + 8) * 1.9 + ((i + j) % 2 ? 1 : -0.3);
          const tone = lit - (joint ? 0.6 : 0) - (ground.has(x, y - 6) ? 0 : 0.8);
          site.set(x, y, tiles[Math.max(0, Math.min(6, Math.round(tone)))]);
        }
    },
  },
  ground: ({ site }) => runner(site, { x: 138, y: 196, width: 44, height: 34 }, ['honey', 'cobalt', 'navy']),
  furnish: ({ site }) => {
    block(site, { x: 74, y: 18, width: 30, height: 4 }, 'amber', 'honey');
    // The western wall runs aslant, and nothing stands behind it.
    for (let y = 0; y < 200; y++) {
      // Straight down to row 159, then one pixel to the left for every two rows: row 180 gives 30.
      // What lies from 10 to this edge is emptied with 0 before the wall's three lines are drawn
      // along it.
      const edge = y < 160 ? 40 : 40 - ((y - 160) >> 1);
      site
        .box(10, y, edge - 10, 1, 0)
        .box(edge - 3, y, 1, 1, 'ink')
        .box(edge - 2, y, 1, 1, y < 60 ? 'ink' : 'clay')
        .box(edge - 1, y, 1, 1, y < 60 ? 'ink' : 'copper');
    }
  },
};

/** A house for beans, and for everybody who visits them. */
export const yibbHouse =
  (x: number, width: number, tiles: readonly Color[], door?: { x: number; color: Color; open?: boolean }) =>
  ({ site }: Room): void => {
    // The house is 92 tall and put at 68, so its foot is at row 160 whatever its width. Windows
    // depend on door and width: 132 with a door gets two, at 16 and 98; a door in a house of 90 or
    // less leaves none; without a door there is one near the middle, at 28 for a width of 74.
    site.put(
      drawHouse({
        size: [width, 92],
        wall: 38,
        roof: 40,
        ridge: 8,
        shape: 'dome',
        rime: false,
        tiles: ['ink', ...tiles],
        patches: ['honey', 'sky', 'coral'],
        boards: ['ink', 'bark', mix('bark', 'clay', 0.5), 'clay', mix('clay', 'sand', 0.5), 'sand'],
        door,
        panes: door
          ? width > 90
            ? [
                { x: 16, curtain: 'sky' },
                { x: width - 34, curtain: 'coral' },
              ]
            : []
          : [{ x: (width >> 1) - 9, curtain: 'honey' }],
        portholes: [[width / 2, 34, 6]],
      }),
      x,
      160 - 92,
    );
  };
