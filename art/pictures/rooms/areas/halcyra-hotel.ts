/*
 * Dresses the rooms of the hotel, from halls and bedrooms to the stage, the dining room and the
 * lookout. Two makers of styles vary the common hotel style, one with carpet and drapes in three
 * tones, the other with wallpaper; the table at the end picks one of them or writes its own and
 * adds hooks for ground and furniture. The painters in between take plain coordinates, so whatever
 * belongs together in a room, such as a rug and the emblem on it, is kept aligned by the numbers
 * in the table. Later calls cover earlier ones throughout.
 */
import { box, Canvas, type Color, ellipse, mix, polygon } from '#art/kit';
import { stuff } from '../../materials';
import { starWindow } from '../decor';
import { laid, rows, slabs } from '../floors';
import type { Dressing, Room, Style } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { drapes, wallpaper } from '../surfaces';
import { braidedRug, runner } from '../textiles';
import { carpet, roundTiles } from '../tiles';
import { lift } from './halcyra-lifts';
import { ads, airship, billboard, fame, gold, searchlight, steps } from './halcyra-sights';
import { hotel, walkway } from './halcyra-styles';
import { towel } from './halcyra-welcomes';

// The hotel. It was built for guests; those who live here complain like guests.

type Tones = readonly [dark: Color, middle: Color, light: Color];

/** A mat across the corner where a diagonal hall goes on, with arrows that point out. */
function cornerMats({ exits, floor, site }: Room): void {
  for (const { area, aslant } of exits) {
    if (!aslant) continue;
    const [i, j] = aslant;
    const [x, y] = [area.x + area.width / 2, area.y + area.height / 2];
    // Half steps in both directions, because a grid turned by 45 degrees and rounded to whole
    // pixels would have holes with full ones. Some pixels are written more than once.
    for (let along = -29; along <= 29; along += 0.5)
      for (let out = 0; out < 6; out += 0.5) {
        // 0.71 is about the root of one half, the share of a diagonal step that falls on each
        // axis. Out follows the exit's direction, along runs at a right angle to it, and the 4
        // moves the mat outwards from the middle of the area.
        const [px, py] = [
          Math.round(x + (out + 4) * 0.71 * i + along * 0.71 * j),
          Math.round(y + (out + 4) * 0.71 * j - along * 0.71 * i),
        ];
        // The pattern repeats every 8 pixels along the mat. Adding 60 keeps the remainder positive
        // from -29 on. At out = 0 the arms are nearly 4 from the middle of a repeat and at out = 4
        // they meet, so the tip points out.
        const arrow = Math.abs((((along + 60) % 8) - 4) * 0.9 + out - 4) < 1;
        if (floor.has(px, py)) site.set(px, py, arrow ? 'cream' : out < 1 || out > 5 ? 'honey' : 'copper');
      }
  }
}

/**
 * The mats come second, so they lie over the steps where both touch the same pixel.
 */
const ground = (room: Room): void => {
  steps(room);
  cornerMats(room);
};

/** Halls are alike but for their carpets, or nobody would find their bed. */
const hall = ([dark, middle, light]: Tones, thread: Color = 'honey'): Partial<Style> => ({
  ...hotel,
  ground,
  floor: carpet({
    ramp: ['ink', dark, mix(dark, middle, 0.6), middle, mix(middle, light, 0.5), light],
    dark: 1.3,
    range: 2.2,
    thread,
  }),
  wall: {
    ...hotel.wall,
    surface: drapes({ ramp: ['ink', 'plum', dark, mix(dark, middle, 0.5), middle], hem: thread }),
  },
});

/** A large lamp of small ones. */
function chandelier(site: Site, x: number, y: number, half = 30): void {
  // The glow is laid first, so that it doesn't wash over the lamp itself.
  site.halo([x, y], half * 1.8, 'amber', { strength: 0.26, rings: 3, flat: 0.7 });
  site.box(x, y - 40, 1, 34, 'honey');
  const c = new Canvas(half * 2 + 8, 30);
  c.part(stuff.gold, [ellipse(half + 4, 13, half, 4), box(half, 0, 8, 12)], { depth: 1, line: 'ink' });
  // The number of candles follows from the size: a half width of 26 gives six, 30 seven, 34 eight
  // and 44 ten.
  for (let i = 6; i < half * 2 + 4; i += 9)
    c.fill(box(i, 4, 3, 7), 'white')
      .fill(box(i, 2, 3, 2), 'honey')
      .fill(box(i + 1, 18, 1, 6), 'ice');
  site.put(c.outline('ink'), x - half - 4, y - 14);
}

/** Somebody who has stayed here, or something that one can have here. */
function painting(site: Site, x: number, y: number, ad: keyof typeof ads, ground: Color = 'petrol'): void {
  const c = new Canvas(36, 34).part(stuff.gold, box(1, 1, 34, 32), { depth: 2 }).fill(box(4, 4, 28, 26), ground);
  // The motif gets a canvas the size of the opening, so that it can't spill over the gold frame.
  // 14 and 13 are the middle of its 28 by 26 pixels.
  const inner = new Canvas(28, 26);
  ads[ad](inner, 14, 13);
  // Here x is the middle of the picture, but y its upper edge.
  site.put(c.put(inner, 4, 4).outline('ink'), x - 18, y);
}

/** It has been waiting for its owner since the opening. */
function luggage(site: Site, x: number, base: number): void {
  // The box filled with 0 erases the lower half of the golden ellipse between the poles, which
  // leaves an arch. It has to come before the cases are loaded.
  site.stand(
    new Canvas(50, 48)
      .part(stuff.gold, [box(3, 6, 3, 34), box(44, 6, 3, 34), ellipse(25, 7, 21, 4), box(2, 36, 46, 4)], { depth: 1 })
      .fill(box(8, 7, 34, 4), 0)
      .fill([ellipse(10, 43, 3), ellipse(40, 43, 3)], 'slate')
      .part(stuff.teal, box(9, 24, 30, 12), { depth: 2, line: 'ink' })
      .part(stuff.clay, box(13, 14, 22, 10), { depth: 2, line: 'ink' })
      .fill([box(21, 11, 6, 3), box(14, 24, 2, 12), box(32, 24, 2, 12)], 'honey')
      .outline('ink'),
    x,
    base,
  );
}

/** Everything that somebody has worn once. */
function shopWindow(site: Site, x: number, y: number, width: number, colors: readonly Color[]): void {
  site
    .box(x - 2, y - 2, width + 4, 36, 'ink')
    .box(x - 1, y - 1, width + 2, 34, 'honey')
    .box(x, y, width, 32, 'plum');
  // The clothes hang 15 apart, and with its sleeves the last one ends at x + 15 * count + 2. Four
  // need 62 pixels and just fit a window of 64; nothing checks this. An empty list leaves an empty
  // window.
  for (const [index, color] of colors.entries()) {
    const at = x + 5 + index * 15;
    site
      .box(at + 4, y + 2, 2, 4, 'mist')
      .box(at, y + 6, 10, 14, color)
      .box(at, y + 6, 2, 14, mix(color, 'white', 0.4));
    // The left sleeve keeps the full color and the right one is darker, to match the light strip
    // on the left of the body.
    site
      .box(at - 2, y + 7, 2, 7, color)
      .box(at + 10, y + 7, 2, 7, mix(color, 'ink', 0.3))
      .box(at + 3, y + 20, 4, 10, 'fog');
  }
  // A slanting gleam in the upper right corner, added last because the glass is in front of the
  // clothes.
  for (let k = 0; k < 14; k++) site.glow(x + width - 16 + k, y + 16 - k, 'white', 0.3);
}

/** A shop window's curtain, drawn before what isn't for sale yet. */
function curtain(site: Site, { x, y, width, height }: Area): void {
  site
    .box(x, y, width, height, 'violet')
    .box(x, y, width, 3, 'orchid')
    .box(x, y + height - 2, width, 1, 'honey');
  // The folds start under the rail and stop above the golden hem, hence height - 5.
  for (let fold = 0; fold < width; fold += 4) site.box(x + fold, y + 3, 1, height - 5, mix('violet', 'plum', 0.5));
}

const numbers = (site: Site, x: number, y: number, dots: number): void => {
  site.box(x - 7, y, 14, 9, 'ink').box(x - 6, y + 1, 12, 7, 'honey');
  // Dots are set from the left at x - 4, x and x + 4. A fourth would run over the edge of the
  // plate.
  for (let dot = 0; dot < dots; dot++) site.box(x - 4 + dot * 4, y + 3, 2, 3, 'wine');
};

/**
 * The wall is written anew, with only the cap taken from the hotel. Setting adorn to undefined
 * matters: left out, the one spread in from the hotel would stay.
 */
const paper = (tones: Tones, high = 58): Partial<Style> => ({
  ...hotel,
  wall: {
    heights: [high, 30],
    cap: hotel.wall.cap,
    surface: wallpaper({
      paper: [tones[0], tones[1], tones[2]],
      print: ['honey', 'cream'],
      panel: ['bark', 'clay', 'sand'],
    }),
  },
  adorn: undefined,
});

/** The stage, from the side on which nothing is true: the moon hangs on two strings. */
function scenery({ site }: Room): void {
  const [left, right, top, base] = [62, 418, 22, 140];
  site.box(left, top, right - left, base - top, 'navy');
  for (let y = top; y < base; y++)
    for (let x = left; x < right; x++) {
      // The stars come from arithmetic instead of chance, so the sky is the same each time. One
      // pixel in 613 hits, which makes about 68 over this area.
      const star = (x * 37 + y * 91) % 613 === 0;
      // Rounding down to sixths gives six flat bands, from plain navy at the top to five eighths
      // of the way to violet at the bottom.
      site.set(x, y, star ? 'cream' : mix('navy', 'violet', Math.floor(((y - top) / (base - top)) * 6) / 8));
    }
  // One for each of its horns. White words pass through the middle of the sky, so all else keeps to its edges.
  site.box(374, top, 1, 26, 'mist').box(384, top, 1, 40, 'mist');
  const moon = new Canvas(60, 60);
  ads.moon(moon, 15, 15);
  site
    .put(new Canvas(30, 30).put(moon, 0, 0).scaled(30, 30), 361, 46)
    .halo([376, 61], 26, 'honey', { strength: 0.2, rings: 3 });
  // Hills and a castle, cut out of board. One sees the struts.
  const board = new Canvas(356, 70)
    .part(stuff.violet, polygon('0,70 0,46 50,36 96,50 150,40 214,56 280,37 356,50 356,70'), { depth: 3, line: 'ink' })
    .part(stuff.petrol, polygon('0,70 0,58 70,46 140,62 220,50 300,64 356,56 356,70'), { depth: 3, line: 'ink' })
    .part(['abyss', 'navy', 'cobalt'], [box(20, 20, 10, 34), box(38, 12, 12, 42), box(30, 32, 8, 22)], {
      depth: 3,
      line: 'ink',
    })
    .fill([polygon('17,20 33,20 25,8'), polygon('35,12 53,12 44,0')], 'magenta')
    .fill([box(24, 27, 2, 5), box(43, 20, 3, 6), box(43, 34, 3, 6)], 'abyss');
  // The board is 356 by 70, so it fills the sky from 62 to 418 and stands on its lower edge. Its
  // width is written out and has to follow if left or right change.
  site.put(board, left, base - 70);
  for (const [from, to] of [
    [20, 104],
    [376, 460],
  ] as const)
    for (let x = from; x < to; x++) {
      // Two waves of different length make the folds uneven. Their weights add up to 1, so the
      // share for mix stays within 0.5.
      const fold = Math.sin(x / 3.2) * 0.7 + Math.sin(x / 1.8) * 0.3;
      for (let y = top - 2; y < base; y++) {
        // The distance from the curtain's inner edge, for the left one and the right one.
        const drawn = from < 200 ? to - x : x - from;
        // The cloth gives way by one pixel every four rows: 6 are missing at the top and about 35
        // at the bottom, as if it were tied back.
        if (drawn > 6 + (y - top) * 0.25) site.set(x, y, mix('wine', fold > 0 ? 'coral' : 'ink', Math.abs(fold) * 0.5));
      }
    }
  // The valance comes last because it hangs before the tops of both curtains. Its scallops are 44
  // wide and between 14 and 24 deep, and the two lowest rows of each column are the honey edge.
  for (let x = 20; x < 460; x++) {
    const hem = 14 + Math.round(Math.abs(Math.sin((x * Math.PI) / 44)) * 10);
    for (let y = 20; y < 20 + hem; y++)
      site.set(x, y, y > 17 + hem ? 'honey' : mix('cherry', 'wine', ((x * 3) % 44) / 60));
  }
}

export const hotelRooms: Readonly<Record<string, Dressing>> = {
  a_elevator4: {
    style: hall(['wine', 'cherry', 'rose']),
    // The carpet's middle is x = 70, and luggage stands at 112. In the other elevator hall both
    // are mirrored around x = 180, to 290 and 248.
    ground: ({ site }) => runner(site, { x: 46, y: 122, width: 48, height: 150 }, ['cream', 'violet', 'plum']),
    furnish: ({ site }) => {
      luggage(site, 112, 103);
      painting(site, 150, 178, 'star', 'wine');
      painting(site, 340, 178, 'moon', 'navy');
      chandelier(site, 210, 66, 34);
    },
  },
  a_auditorium: {
    style: {
      ...hotel,
      ground: undefined,
      adorn: scenery,
      floor: laid(
        rows(10, [40, 90]),
        ['ink', 'bark', mix('bark', 'clay', 0.5), 'clay', mix('clay', 'sand', 0.5), 'sand'],
        {
          dark: 1.4,
          range: 1.9,
        },
      ),
    },
    // Somebody is to stand there.
    ground: ({ site }) => {
      // Two crossing lines that move 2 pixels sideways per row. The pieces are 3 wide, so they
      // overlap by one and the lines stay closed. The cross is centered on 240, 180.
      for (let step = -11; step <= 11; step++)
        for (const x of [240 + 2 * step, 240 - 2 * step]) site.box(x - 1, 180 + step, 3, 1, 'bone');
    },
    furnish: ({ site }) => {
      // Sixteen footlights from 30 to 450. Each glow is laid before its lamp, which then covers
      // the middle of it.
      for (let x = 30; x < 460; x += 28)
        site
          .halo([x + 5, 212], 15, 'honey', { strength: 0.3, rings: 2 })
          .box(x - 1, 211, 12, 9, 'ink')
          .box(x, 212, 10, 7, 'copper')
          .box(x + 1, 212, 8, 3, 'cream');
    },
  },
  a_aftershow: {
    style: hall(['plum', 'violet', 'orchid']),
    furnish: ({ site }) => {
      towel(site, 187, 122);
      shopWindow(site, 64, 82, 64, ['coral', 'mint', 'honey', 'sky']);
      // Only the frame and glass are wanted here. The curtain below has the same x, y and width
      // and the glass's height of 32, and must come after, or the gleam would lie on the cloth.
      shopWindow(site, 196, 82, 64, []);
      // Gribb waits there for a guest, and coats would seem to stand on their heads.
      curtain(site, { x: 196, y: 82, width: 64, height: 32 });
      chandelier(site, 160, 24, 26);
    },
  },
  a_hub1: {
    style: hall(['wine', 'cherry', 'rose']),
    ground: room => {
      // The rug runs from 120 to 236 and from 240 to 314, so its middle is 178, 277, exactly where
      // fame is put next. The other rugs with an emblem follow the same rule; whoever moves a rug
      // has to move both.
      braidedRug(room.site, { x: 120, y: 240, width: 116, height: 74 }, [
        'plum',
        'honey',
        'wine',
        'honey',
        'rose',
        'cream',
      ]);
      fame(room, 178, 277, 'wine');
    },
  },
  a_dining: {
    style: {
      ...hotel,
      floor: laid(slabs(20, 0.1), ['bark', 'clay', mix('clay', 'sand', 0.5), 'sand', 'cream', 'white'], {
        dark: 1.5,
        range: 1.8,
      }),
    },
    ground: ({ site }) => {
      // The two carpets differ only in their height and lie 90 rows apart.
      for (const y of [150, 240]) runner(site, { x: 52, y, width: 240, height: 42 }, ['honey', 'cherry', 'wine']);
    },
    furnish: ({ site }) => {
      painting(site, 60, 36, 'corndog', 'wine');
      painting(site, 272, 36, 'cup', 'petrol');
      // On both sides of the cook.
      for (const x of [100, 240]) chandelier(site, x, 14, 26);
    },
  },
  a_hub2: {
    style: hall(['plum', 'violet', 'orchid']),
    // The chess table stands where nobody can walk.
    mend: floor => floor.mark({ x: 200, y: 250, width: 140, height: 24 }),
    ground: room => {
      braidedRug(room.site, { x: 196, y: 166, width: 148, height: 80 }, [
        'plum',
        'honey',
        'violet',
        'lilac',
        'honey',
        'violet',
      ]);
      fame(room, 270, 206, 'honey');
    },
    // The largest chandelier of the hotel, hung over the middle of the rug at 270.
    furnish: ({ site }) => chandelier(site, 270, 50, 44),
  },
  a_lookout: {
    style: walkway,
    plan: { solid: ['taxibarrier'], arrivals: [[170, 70]] },
    furnish: ({ site }) => {
      // The lean changes its sign with the side, which makes the pair a mirror image.
      for (const [x, lean] of [
        [60, 0.5],
        [290, -0.5],
      ] as const)
        searchlight(site, x, 60, lean, 200, 'lilac');
      airship(site, 250, -96, 'face', stuff.honey);
      billboard(site, 62, -40, { ad: 'moon', width: 70, height: 52, ground: 'navy', legs: 0 });
      // Two telescopes; both look at the same advertisement. They stand on the edge, since one can walk everywhere else,
      // and clear of the boat that docks here.
      for (const x of [79, 261])
        site.stand(
          new Canvas(26, 32)
            .fill([box(12, 14, 3, 16), box(7, 29, 13, 2)], 'honey')
            .part(stuff.steel, polygon('2,12 18,2 23,8 7,18'), { depth: 2, line: 'ink' })
            .outline('ink'),
          x,
          38,
        );
    },
  },
  a_hub3: {
    style: hall(['abyss', 'petrol', 'teal'], 'mint'),
    ground: room => {
      braidedRug(room.site, { x: 120, y: 250, width: 116, height: 74 }, [
        'abyss',
        'mint',
        'petrol',
        'mint',
        'teal',
        'ice',
      ]);
      fame(room, 178, 287, 'abyss');
    },
  },
  a_plaza: {
    style: {
      ...hotel,
      open: 0.3,
      floor: roundTiles({
        ramp: ['wine', 'rust', mix('clay', 'salmon', 0.35), 'sand', mix('sand', 'cream', 0.6), 'cream', 'white'],
        dark: 1.9,
        range: 2.5,
        joint: ['wine', mix('wine', 'cherry', 0.6), 'cherry', 'coral'],
      }),
    },
    // Whoever shops stands in the light.
    lights: [200, 440].map(x => ({ x, y: 158, rx: 130, ry: 74, strength: 0.6 })),
    furnish: ({ site }) => {
      // The chandeliers hang at 200 and 440, the same columns as the two pools of light above;
      // they should move together.
      chandelier(site, 200, 34, 30);
      chandelier(site, 440, 34, 30);
      painting(site, 404, 56, 'face', 'magenta');
      painting(site, 240, 56, 'dress', 'petrol');
    },
  },
  a_elevator5: {
    style: hall(['rust', 'copper', 'amber'], 'cream'),
    ground: ({ site }) => runner(site, { x: 266, y: 122, width: 48, height: 150 }, ['cream', 'cherry', 'wine']),
    furnish: ({ site }) => {
      painting(site, 30, 178, 'cup', 'wine');
      luggage(site, 248, 103);
      chandelier(site, 130, 66, 34);
    },
  },
  a_hub4: {
    style: hall(['bark', 'rust', 'copper'], 'cream'),
    ground: room => {
      braidedRug(room.site, { x: 180, y: 270, width: 150, height: 84 }, [
        'bark',
        'cream',
        'rust',
        'cream',
        'copper',
        'honey',
      ]);
      fame(room, 255, 312, 'wine');
    },
    furnish: ({ site }) => painting(site, 350, 68, 'corndog', 'petrol'),
  },
  a_sleeping1: {
    style: { ...paper(['plum', 'violet', 'orchid']), open: 0.9 },
    ground: ({ site }) => runner(site, { x: 60, y: 190, width: 260, height: 22 }, ['cream', 'cherry', 'wine']),
    furnish: ({ site }) => {
      // Everything on this wall is arranged around x = 190: the number plates 100 to each side,
      // the key boards with a gap of 40 between them, and the carpet from 60 to 320.
      numbers(site, 90, 128, 1);
      numbers(site, 290, 128, 2);
      // Keys for more rooms than there are, on both sides of whoever gives them out.
      for (const x of [130, 210]) {
        site
          .box(x, 125, 40, 14, 'ink')
          .box(x + 1, 126, 38, 12, 'clay')
          .box(x + 1, 126, 38, 1, 'sand');
        // Four keys fit on a board, at 5, 14, 23 and 32 from its left edge. Each is a square bow
        // with a thin shaft from the same column + 1.
        for (let key = x + 5; key < x + 36; key += 9)
          site.box(key, 129, 3, 3, 'honey').box(key + 1, 132, 1, 4, 'amber');
      }
    },
  },
  a_sleeping2: {
    style: paper(['wine', 'cherry', 'rose'], 70),
    ground: ({ site }) =>
      braidedRug(site, { x: 126, y: 172, width: 92, height: 26 }, ['wine', 'honey', 'cherry', 'cream']),
    furnish: ({ site }) => {
      // The window from 146 to 194 has its middle at 170, and the paintings hang 52 to either side
      // of it.
      starWindow(site, { x: 146, y: 74, width: 48, height: 26 }, gold);
      painting(site, 118, 72, 'moon', 'navy');
      painting(site, 222, 72, 'star', 'wine');
    },
  },
  a_sleeping3: {
    style: {
      ...paper(['slate', 'iron', 'fog'], 70),
      open: 0.55,
      floor: laid(rows(10, [30, 70]), ['ink', 'pitch', 'slate', mix('slate', 'iron', 0.5), 'iron', 'fog'], {
        dark: 1.2,
        range: 1.8,
      }),
    },
    furnish: ({ site }) => {
      // Here hung a picture.
      site.box(118, 76, 34, 30, mix('iron', 'slate', 0.6)).box(134, 72, 2, 2, 'honey');
      // The cord ends at 62 + 22 = 84, where the lamp begins, so a longer cord means moving the
      // lamp's boxes and the glow too.
      site
        .box(190, 62, 1, 22, 'ink')
        .box(187, 84, 7, 8, 'ink')
        .box(188, 85, 5, 6, 'honey')
        .halo([190, 88], 30, 'amber', { strength: 0.3, rings: 3 });
    },
  },
  a_hub5: {
    style: hall(['abyss', 'navy', 'cobalt'], 'ice'),
    ground: room => {
      braidedRug(room.site, { x: 150, y: 250, width: 150, height: 84 }, [
        'abyss',
        'ice',
        'navy',
        'ice',
        'cobalt',
        'sky',
      ]);
      fame(room, 225, 292, 'honey');
    },
  },
  a_citadelevator: lift(['iron', 'mist', 'honey'], ['wine', 'cherry', 'honey'], 'iron'),
};
