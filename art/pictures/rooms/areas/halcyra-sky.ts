import { box, Canvas, type Colour, ellipse, mix, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import { archway } from '../decor';
import type { Dressing, PaintThing, Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import { lift } from './halcyra-lifts';
import {
  airship,
  audience,
  billboard,
  carpet,
  fame,
  flags,
  gate,
  gold,
  islet,
  liftTower,
  nearRails,
  parasol,
  searchlight,
  tribune,
  tvCamera,
} from './halcyra-sights';
import { walkway } from './halcyra-styles';
import { cushions, drinks, hats, stool, water } from './halcyra-welcomes';

// The walkways, each with what one sees from it and remembers it by.

/** Every room in the open has rails on its near side. */
const outside = ({ above, ...dressing }: Dressing): Dressing => ({
  ...dressing,
  above: room => {
    nearRails(room);
    above?.(room);
  },
});

/** The front of the laboratory: everything that didn't fit inside hums on its roof. */
function labFront(site: Site, { x, y, width, height }: Area): void {
  const c = new Canvas(width, height);
  const base = height - 24;
  c.part(
    stuff.petrol,
    polygon([
      [10, base],
      [width - 10, base],
      [width - 34, height - 2],
      [34, height - 2],
    ]),
    { depth: 4, line: 'ink' },
  );
  c.part(['petrol', 'teal', mix('teal', 'aqua', 0.5)], [box(2, 12, width - 4, base - 12)], { depth: 8, line: 'ink' });
  for (let i = 22; i < width - 12; i += 40)
    c.fill(box(i, 14, 1, base - 16), 'petrol').fill(box(i + 1, 14, 1, base - 16), 'aqua');
  c.part(stuff.white, [box(0, 8, width, 7), box(0, base - 7, width, 7)], { depth: 2, line: 'ink' });
  for (const i of [14, width - 36])
    c.fill(ellipse(i + 11, 66, 13), 'ink')
      .fill(ellipse(i + 11, 66, 12), 'mist')
      .fill(ellipse(i + 11, 66, 9), 'ink')
      .fill(ellipse(i + 11, 66, 8), 'lime')
      .fill(ellipse(i + 9, 64, 4), 'white');
  c.fill(
    [
      rope([
        [width - 26, 8, 1],
        [width - 26, -2, 1],
      ]),
      box(width - 32, 3, 13, 2),
    ],
    'mist',
  );
  site.put(c.outline('ink'), x, y);
  for (const i of [40, width - 40]) site.halo([x + i, y + height + 2], 16, 'mint', { strength: 0.3, rings: 3 });
}

/** It stands at the way out of the works and has never been turned off. */
function fan(site: Site, x: number, base: number): void {
  site.stand(
    new Canvas(26, 34)
      .fill(box(12, 18, 2, 12), 'mist')
      .part(stuff.steel, ellipse(13, 31, 8, 2.4), { depth: 1, line: 'ink' })
      .part(stuff.white, ellipse(13, 11, 11), { depth: 1, line: 'ink' })
      .fill(ellipse(13, 11, 9), 'petrol')
      .fill([ellipse(13, 6, 2.4, 4), ellipse(17.4, 13.4, 4, 2.6), ellipse(8.6, 13.4, 4, 2.6)], 'aqua')
      .fill(ellipse(13, 11, 2), 'white')
      .outline('ink'),
    x,
    base,
  );
}

/** Balls that show whoever passes, from all sides at once. */
function mirrorBall(site: Site, x: number, y: number, radius: number): void {
  site.halo([x, y], radius * 1.8, 'lilac', { strength: 0.2, rings: 3 });
  for (let j = -radius; j <= radius; j++)
    for (let i = -radius; i <= radius; i++) {
      const away = Math.hypot(i, j);
      if (away > radius) continue;
      const facet = (Math.floor((i + 60) / 4) + Math.floor((j + 60) / 4)) % 3;
      const light = (-i - j) / radius;
      const tones: readonly Colour[] = ['violet', 'orchid', 'lilac', 'white'];
      site.set(
        x + i,
        y + j,
        away > radius - 1 ? 'ink' : tones[Math.max(0, Math.min(3, Math.round(1 + light + facet * 0.6)))]!,
      );
    }
}

const basin: PaintThing = ({ site }, { x, y, width, height }) => {
  const [middle, base] = [x + width / 2, y + height];
  const c = new Canvas(width + 8, 62);
  const cx = c.width / 2;
  c.part(stuff.lilac, [ellipse(cx, 48, cx - 2, 12), box(2, 38, c.width - 4, 10)], { depth: 5, line: 'ink' })
    .part(stuff.gold, ellipse(cx, 38, cx - 2, 10), { depth: 1, line: 'ink' })
    .fill(ellipse(cx, 38, cx - 7, 7.4), 'teal')
    .fill(ellipse(cx - 6, 37, cx - 22, 4.4), 'aqua');
  for (const side of [-1, 1])
    for (const reach of [16, 32]) {
      c.fill(
        rope([
          [cx, 26, 1],
          [cx + side * reach * 0.5, 10 + reach / 4, 1.2],
          [cx + side * reach, 36, 1.4],
        ]),
        'ice',
      );
      c.fill(ellipse(cx + side * reach, 38, 4, 1.6), 'white');
    }
  for (let i = 12; i < c.width - 10; i += 12) c.fill(box(i, 50, 3, 3), 'honey');
  site.put(c.outline('ink'), middle - cx, base - 60);
  site.halo([middle, base - 24], 60, 'aqua', { strength: 0.18, rings: 3 });
};

/** Tiles, a window onto painted sun, and everything that one needs to look as if one could cook. */
function kitchenSet(room: Room): void {
  const { site } = room;
  const [left, right, top, base] = [66, 404, 92, 180];
  site.box(left - 4, top - 8, right - left + 8, base - top + 8, 'ink');
  for (let y = top; y < base; y++)
    for (let x = left; x < right; x++) {
      const [u, v] = [x % 12, y % 12];
      const check = (Math.floor(x / 12) + Math.floor(y / 12)) % 2;
      const tile = y > base - 30 ? (check ? 'rose' : 'blush') : check ? 'cream' : 'white';
      site.set(x, y, u === 0 || v === 0 ? mix(tile, 'orchid', 0.4) : tile);
    }
  site.box(left - 4, top - 8, right - left + 8, 7, 'honey').box(left - 4, top - 8, right - left + 8, 2, 'cream');
  for (let x = left; x < right; x += 10) site.box(x, top - 6, 4, 4, (x / 10) % 2 < 1 ? 'white' : 'coral');
  // The window is canvas. So is the sun.
  site.box(310, 104, 58, 42, 'ink').box(312, 106, 54, 38, 'sky').box(312, 132, 54, 12, 'leaf');
  const sun = new Canvas(54, 38).fill(ellipse(38, 12, 8), 'honey').fill(ellipse(37, 11, 5), 'cream');
  site.put(sun, 312, 106).box(338, 106, 2, 38, 'white').box(312, 124, 54, 2, 'white');
  // Pans, from large to larger.
  site.box(78, 112, 84, 3, 'ink').box(78, 113, 84, 1, 'honey');
  for (let pan = 0; pan < 5; pan++) {
    const x = 86 + pan * 16;
    site.box(x, 114, 2, 8, 'clay');
    const round = new Canvas(16, 16).part(stuff.copper, ellipse(8, 8, 4 + pan * 0.7), { depth: 2, line: 'ink' });
    site.put(round.outline('ink'), x - 7, 119);
  }
  // The shelf with what is needed today.
  site.box(174, 161, 84, 5, 'ink').box(175, 162, 82, 2, 'white').box(175, 164, 82, 1, 'fog');
  for (const x of [182, 246]) site.box(x, 166, 3, 8, 'fog');
}

const chemistry: PaintThing = ({ site }, { x, y, width, height }) => {
  const flasks = new Canvas(36, 30)
    .fill([box(8, 2, 3, 10), box(24, 5, 3, 8)], 'mist')
    .part(stuff.lime, polygon('8,10 11,10 17,27 2,27'), { depth: 3, line: 'ink' })
    .part(stuff.aqua, ellipse(25.5, 19, 7), { depth: 2, line: 'ink' })
    .fill([box(4, 27, 28, 2)], 'fog')
    .outline('ink');
  site.put(flasks, x + (width >> 1) - 18, y + height - 31);
};

const globe: PaintThing = ({ site }, { x, y, width, height }) => {
  const world = new Canvas(28, 32)
    .part(stuff.gold, [ellipse(14, 29, 8, 2), box(13, 22, 2, 6)], { depth: 1, line: 'ink' })
    .part(stuff.teal, ellipse(14, 13, 10), { depth: 4, line: 'ink' })
    .fill([ellipse(11, 10, 4, 3), ellipse(17, 17, 4, 2.4)], 'lime')
    .outline('ink');
  site.put(world, x + (width >> 1) - 14, y + height - 33);
};

/** Nobody knows what it does. It has a lever, and the lever is worn. */
const gadget: PaintThing = ({ site }, { x, y, width, height }) => {
  const thing = new Canvas(42, 32)
    .part(stuff.orchid, [box(4, 12, 30, 18)], { depth: 4, line: 'ink' })
    .part(stuff.honey, [ellipse(12, 12, 6, 5)], { depth: 2, line: 'ink' })
    .fill(rope('34,20,1.2 38,8,1.2'), 'mist')
    .part(stuff.cherry, ellipse(38, 6, 3), { depth: 1, line: 'ink' })
    .fill([box(9, 20, 4, 4), box(16, 20, 4, 4), box(23, 20, 4, 4)], 'mint')
    .outline('ink');
  site.put(thing, x + (width >> 1) - 21, y + height - 33);
};

/** Lamps that hang from nothing. They are the stars here. */
function stageLights(site: Site, places: readonly (readonly [x: number, y: number, colour: Colour])[]): void {
  for (const [x, y, colour] of places) {
    site.box(x - 1, y - 20, 2, 14, 'ink');
    const lamp = new Canvas(20, 18)
      .part(stuff.dark, [box(4, 2, 12, 11)], { depth: 2, line: 'ink' })
      .fill(polygon('2,13 18,13 16,16 4,16'), colour)
      .fill(box(5, 13, 10, 1), 'white')
      .outline('bone');
    site.put(lamp, x - 10, y - 8).halo([x, y + 10], 18, colour, { strength: 0.2, rings: 2 });
  }
}

/** Four screens over a wall of bulbs: here one guesses what things are worth. */
function quizSet({ site }: Room): void {
  const [left, right, base] = [360, 640, 120];
  site.box(left - 2, 0, right - left + 4, base, 'ink');
  for (let y = 0; y < base; y++)
    for (let x = left; x < right; x++) {
      const fold = Math.sin(x / 4.4) * 0.6 + Math.sin(x / 2.3 + 1) * 0.25;
      site.set(x, y, mix(fold > 0.2 ? 'violet' : 'plum', 'orchid', Math.max(0, fold) * 0.5));
    }
  for (const x of [370, 450, 550, 630])
    site
      .box(x - 34, 0, 68, 24, 'ink')
      .box(x - 32, 1, 64, 21, 'pitch')
      .box(x - 34, 22, 68, 3, 'honey');
  for (let x = left + 6; x < right - 4; x += 12)
    for (const y of [76, 114]) site.box(x, y, 4, 4, (x / 12) % 2 < 1 ? 'cream' : 'rose');
  // The raised part, where the switch stands.
  site
    .box(420, 84, 160, 36, 'ink')
    .box(421, 85, 158, 15, 'lilac')
    .box(421, 100, 158, 19, 'orchid')
    .box(421, 100, 158, 2, 'honey');
  for (let x = 430; x < 575; x += 20) site.box(x, 106, 8, 8, 'violet').box(x + 1, 107, 6, 6, 'mint');
}

/** Fills a part of a picture with one stretch of it, so that nobody sees when they are put back by its length. */
function loop(picture: Canvas, part: Area, { x, y, width, height }: Area): Canvas {
  const source = picture.copy();
  const wrapped = (at: number, from: number, length: number) => from + ((((at - from) % length) + length) % length);
  for (let j = part.y; j < part.y + part.height; j++)
    for (let i = part.x; i < part.x + part.width; i++)
      picture.set(i, j, source.get(wrapped(i, x, width), wrapped(j, y, height)));
  return picture;
}

/** Whoever walks on finds the same crossing. */
const crossings = (picture: Canvas): Canvas =>
  loop(picture, { x: 430, y: 0, width: 700, height: 500 }, { x: 690, y: 130, width: 300, height: 240 });

/** Which way one goes on repeats itself, so whatever stands beside it has to. */
const endless = (room: Room, from: number, every: number, paint: (y: number) => void) => {
  for (let y = from; y < room.frame.y + room.frame.height + every; y += every) paint(y);
};

const skyThings = {
  ...walkway.things,
  exofountain: basin,
  'vxotrivia labchem': chemistry,
  'vxotrivia labglobe': globe,
  'vxotrivia labrando': gadget,
};

const style = { things: skyThings };

const rooms: Readonly<Record<string, Dressing>> = {
  a_start: {
    style: {
      ...style,
      behind: room => {
        labFront(room.site, { x: 66, y: 0, width: 188, height: 146 });
        liftTower({ ...room, exits: room.exits.filter(({ area }) => area.x > 500) });
      },
      door: ({ site }, area) =>
        archway(site, area, {
          frame: area.x > 500 ? gold : ['white', 'mist', 'fog'],
          floor: area.x > 500 ? ['violet', 'orchid', 'lilac', 'white'] : ['petrol', 'teal', 'mint', 'white'],
          wall: area.x > 500 ? ['plum', 'violet', 'orchid'] : ['abyss', 'petrol', 'teal'],
        }),
    },
    furnish: ({ site }) => {
      fan(site, 60, 243);
      for (const [x, lean] of [
        [360, -0.3],
        [700, 0.3],
      ] as const)
        searchlight(site, x, 330, lean, 190, 'lilac');
      billboard(site, 530, 296, { ad: 'host', width: 160, height: 104, ground: 'magenta', legs: 0 });
      airship(site, 400, 96, 'cup');
      islet(site, 660, 372, 46);
      parasol(site, 642, 374, ['rose', 'white']);
      parasol(site, 680, 378, ['mint', 'white']);
      billboard(site, 1020, 236, { ad: 'boots', legs: 22, ground: 'petrol' });
    },
  },
  a_path1: {
    furnish: ({ site }) => {
      billboard(site, 96, 116, { ad: 'cup', legs: 8, ground: 'petrol' });
      islet(site, 288, 200, 30);
      parasol(site, 288, 204, ['honey', 'white']);
    },
    above: ({ site }) => {
      labSide(site);
      gate(site, { x: 160, y: 96, width: 80 }, 'star');
    },
  },
  a_path2: {
    furnish: ({ site }) => {
      hats(site, 86, 382);
      airship(site, 20, 150, 'corndog', stuff.mint);
      billboard(site, 330, 330, { ad: 'moon', width: 90, height: 66, ground: 'navy', legs: 0 });
      searchlight(site, 330, 470, -0.35, 130, 'aqua');
      islet(site, -60, 330, 34);
      parasol(site, -60, 334, ['lilac', 'white']);
    },
    above: ({ site }) => {
      gate(site, { x: 20, y: 486, width: 80 });
      gate(site, { x: 220, y: 74, width: 80 }, 'moon');
    },
  },
  a_path3: {
    furnish: ({ site }) => {
      drinks(site, 978, 46);
      for (const [x, lean] of [
        [360, 0.4],
        [680, -0.4],
      ] as const)
        searchlight(site, x, 340, lean, 220, 'rose');
      billboard(site, 520, 226, { ad: 'host', width: 170, height: 112, ground: 'violet', legs: 0 });
      tribune(site, 520, 330, 110);
      airship(site, 360, 60, 'boots', stuff.honey);
      billboard(site, -50, 260, { ad: 'cup', legs: 0, ground: 'magenta' });
    },
    above: ({ site }) => gate(site, { x: 20, y: 350, width: 80 }, 'boots'),
  },
  a_rg1: {
    ground: room => carpet(room, { x: -10, y: 138, width: 520, height: 44 }),
    furnish: room => {
      flags(room);
      for (const [x, way] of [
        [70, 1],
        [240, 1],
        [410, -1],
      ] as const)
        tvCamera(room.site, x, 121, way);
      billboard(room.site, 155, 104, { ad: 'star', legs: 10, ground: 'wine' });
      billboard(room.site, 325, 104, { ad: 'star', legs: 10, ground: 'wine' });
      audience(room.site, 4, 500, 234, 2);
    },
  },
  a_path4: {
    furnish: ({ site }) => {
      airship(site, 300, 110, 'note', stuff.sky);
      billboard(site, 310, 392, { ad: 'dress', width: 80, height: 62, ground: 'petrol', legs: 0 });
      islet(site, 545, 330, 40);
      parasol(site, 530, 332, ['coral', 'white']);
      parasol(site, 562, 336, ['honey', 'white']);
      searchlight(site, 545, 220, 0, 130, 'honey');
    },
    above: ({ site }) => {
      gate(site, { x: 400, y: 420, width: 80 });
      gate(site, { x: 400, y: 130, width: 80 }, 'question');
    },
  },
  a_barricade1: {
    furnish: ({ site }) => {
      for (const [index, y] of [330, 210, 90].entries()) {
        billboard(site, 64, y, {
          ad: 'question',
          width: 46,
          height: 40,
          legs: 0,
          ground: (['petrol', 'violet', 'wine'] as const)[index],
        });
        billboard(site, 256, y, {
          ad: 'question',
          width: 46,
          height: 40,
          legs: 0,
          ground: (['petrol', 'violet', 'wine'] as const)[index],
        });
      }
      islet(site, 262, 430, 34);
      parasol(site, 262, 434, ['mint', 'white']);
    },
    above: ({ site }) => gate(site, { x: 120, y: 460, width: 80 }, 'question'),
  },
  a_puzzle1: {
    plan: {
      arrivals: [
        [160, 490],
        [500, 490],
        [680, 240],
      ],
      frame: { x: 0, y: -120, width: 700, height: 620 },
    },
    furnish: room => {
      const { site } = room;
      endless(room, -150, 200, y => {
        for (const x of [46, 274]) mirrorBall(site, x, y, 18);
      });
      endless(room, -50, 200, y => {
        for (const x of [30, 290]) mirrorBall(site, x, y, 9);
      });
      billboard(site, 380, 190, { ad: 'pan', width: 90, height: 66, ground: 'magenta', legs: 0 });
      airship(site, 640, 90, 'face', stuff.honey);
      islet(site, 650, 380, 36);
      parasol(site, 650, 384, ['rose', 'white']);
    },
    finish: picture =>
      loop(picture, { x: 0, y: 0, width: 340, height: 620 }, { x: 0, y: 370, width: 340, height: 200 }),
    above: ({ site }) => gate(site, { x: 460, y: 290, width: 80 }, 'pan'),
  },
  a_vexalon1: {
    style: { ...style, adorn: kitchenSet },
    ground: ({ floor, site }) => {
      // The set's own floor.
      for (let y = 180; y < 262; y++)
        for (let x = 66; x < 404; x++)
          if (floor.has(x, y)) {
            const [u, v] = [x % 20, y % 20];
            const check = (Math.floor(x / 20) + Math.floor(y / 20)) % 2;
            site.set(
              x,
              y,
              u === 0 || v === 0
                ? mix('mint', 'jade', 0.5)
                : y < 186
                  ? check
                    ? 'jade'
                    : 'mist'
                  : check
                    ? 'mint'
                    : 'white',
            );
          }
    },
    furnish: ({ site }) => {
      tvCamera(site, 430, 186, -1);
      audience(site, 20, 510, 296, 3);
      billboard(site, 690, 200, { ad: 'host', width: 150, height: 100, ground: 'magenta', legs: 0 });
      searchlight(site, 600, 310, 0.4, 170, 'rose');
      searchlight(site, 790, 310, -0.4, 170, 'mint');
    },
    above: ({ site }) =>
      stageLights(site, [
        [90, 94, 'rose'],
        [160, 90, 'honey'],
        [230, 94, 'mint'],
        [300, 90, 'honey'],
        [370, 94, 'rose'],
      ]),
  },
  a_elevator1: {
    furnish: ({ site }) => {
      stool(site, 90, 402);
      billboard(site, 80, 340, { ad: 'moon', width: 74, height: 56, ground: 'navy', legs: 0 });
      airship(site, 296, 260, 'cup', stuff.orchid);
      islet(site, 284, 430, 30);
      parasol(site, 284, 434, ['honey', 'white']);
    },
    above: ({ site }) => gate(site, { x: 160, y: 380, width: 80 }),
  },
  a_lift: lift(['violet', 'orchid', 'honey'], ['wine', 'cherry', 'honey']),
  a_elevator2: {
    furnish: room => {
      flags(room);
      airship(room.site, 90, 74, 'dress');
      islet(room.site, 250, 278, 44);
      parasol(room.site, 236, 280, ['mint', 'white']);
      parasol(room.site, 268, 284, ['coral', 'white']);
    },
  },
  a_gribb: {
    furnish: room => {
      flags(room);
      billboard(room.site, 70, 108, { ad: 'corndog', legs: 14, ground: 'wine' });
      billboard(room.site, 250, 108, { ad: 'corndog', legs: 14, ground: 'petrol' });
      fame(room, 160, 184, 'amber');
      islet(room.site, 90, 264, 34);
      parasol(room.site, 90, 268, ['honey', 'coral']);
    },
  },
  a_pacing: {
    ground: room => {
      for (let x = 60; x < 760; x += 80) fame(room, x, 62, x % 160 ? 'rose' : 'mint');
    },
    furnish: ({ site }) => {
      billboard(site, 580, 330, { ad: 'host', width: 160, height: 104, ground: 'magenta', legs: 0 });
      billboard(site, 640, 14, { ad: 'note', legs: 14, ground: 'petrol' });
      billboard(site, 240, 14, { ad: 'boots', legs: 14, ground: 'wine' });
      airship(site, 460, 190, 'moon', stuff.sky);
      islet(site, 640, 460, 54);
      parasol(site, 620, 462, ['rose', 'white']);
      parasol(site, 656, 466, ['honey', 'white']);
      for (const lean of [-0.35, 0.35]) searchlight(site, 60 - lean * 60, 390, lean, 180, 'aqua');
      tribune(site, 460, 540, 70);
    },
  },
  a_prepuzzle: {
    furnish: ({ site }) => {
      for (const [x, ground] of [
        [360, 'wine'],
        [540, 'petrol'],
        [720, 'violet'],
      ] as const)
        billboard(site, x, 40, { ad: 'dress', width: 92, height: 76, ground, legs: 0 });
      tribune(site, 450, 132, 90);
      tribune(site, 650, 132, 90);
      tvCamera(site, 985, 26, -1);
    },
  },
  a_puzzle2: {
    plan: {
      arrivals: [
        [1000, 240],
        [380, 240],
        [60, 490],
      ],
      frame: { x: 0, y: 0, width: 1130, height: 500 },
    },
    finish: crossings,
    above: ({ site }) => crossings(site.canvas),
    furnish: room => {
      const { site } = room;
      for (let x = 370; x < 1300; x += 300) endless(room, -120, 240, y => mirrorBall(site, x + 300, y, 22));
      billboard(site, 330, 140, { ad: 'question', legs: 0, width: 70, height: 54, ground: 'wine' });
      billboard(site, 300, 430, { ad: 'cup', legs: 0, width: 80, height: 60, ground: 'petrol' });
      islet(site, 70, 130, 34);
      parasol(site, 70, 134, ['lilac', 'white']);
    },
  },
  a_vexalon2: {
    style: { ...style, adorn: quizSet },
    finish: picture => picture.fill([box(302, 120, 58, 60), box(640, 120, 58, 60)], 0),
    furnish: ({ site }) => {
      water(site, 372, 121);
      tvCamera(site, 350, 112, 1);
      tvCamera(site, 652, 112, -1);
      audience(site, 366, 640, 236, 1);
      billboard(site, 70, 116, { ad: 'cup', width: 70, height: 52, legs: 0, ground: 'petrol' });
      billboard(site, 900, 116, { ad: 'star', width: 70, height: 52, legs: 0, ground: 'wine' });
    },
    above: ({ site }) => {
      gate(site, { x: 760, y: 100, width: 80 }, 'face');
      gate(site, { x: 160, y: 100, width: 80 }, 'mask');
    },
  },
  a_rg2: {
    ground: room => carpet(room, { x: 170, y: 138, width: 320, height: 44 }),
    furnish: ({ site }) => {
      for (const [x, way] of [
        [270, 1],
        [440, -1],
      ] as const)
        tvCamera(site, x, 121, way);
      tribune(site, 360, 290, 110);
      billboard(site, 300, 390, { ad: 'mask', width: 90, height: 70, ground: 'wine', legs: 0 });
      airship(site, 640, 300, 'note', stuff.sky);
    },
    above: ({ site }) => gate(site, { x: 500, y: 350, width: 80 }, 'mask'),
  },
  a_barricade2: {
    furnish: ({ site }) => {
      for (const y of [300, 150]) {
        billboard(site, 64, y, { ad: 'mask', width: 50, height: 44, legs: 0, ground: 'wine' });
        billboard(site, 256, y, { ad: 'note', width: 50, height: 44, legs: 0, ground: 'petrol' });
      }
    },
    above: ({ site }) => gate(site, { x: 120, y: 370, width: 80 }),
  },
  a_split: {
    ground: room => fame(room, 220, 206, 'mint'),
    furnish: ({ site }) => {
      cushions(site, 146, 119);
      islet(site, 60, 280, 38);
      parasol(site, 48, 282, ['mint', 'white']);
      parasol(site, 76, 286, ['rose', 'white']);
      billboard(site, 380, 104, { ad: 'moon', legs: 12, ground: 'navy' });
      billboard(site, 30, 104, { ad: 'mask', legs: 12, ground: 'wine' });
    },
    above: ({ site }) => gate(site, { x: 180, y: 330, width: 80 }, 'star'),
  },
  a_offshoot1: {
    furnish: ({ site }) => {
      // Here nobody pays any more.
      billboard(site, 290, 150, { ad: 'none', width: 90, height: 60, ground: 'slate', legs: 0 });
      billboard(site, 440, 186, { ad: 'none', width: 110, height: 74, ground: 'slate', legs: 0 });
      islet(site, 330, 250, 40);
    },
    above: ({ site }) => outpost(site, 846, 60, 54, 176),
  },
  a_elevator3: {
    furnish: ({ site }) => {
      billboard(site, 50, 130, { ad: 'mask', width: 70, height: 56, ground: 'wine', legs: 10 });
      billboard(site, 270, 140, { ad: 'note', width: 70, height: 56, ground: 'petrol', legs: 4 });
      islet(site, 56, 230, 34);
      parasol(site, 56, 234, ['coral', 'white']);
    },
  },
};

/** The laboratory from outside, with the door in its side. */
function labSide(site: Site): void {
  outpost(site, -20, 20, 58, 216);
  site
    .box(22, 152, 16, 52, 'ink')
    .box(24, 154, 14, 49, 'mint')
    .box(24, 154, 4, 49, 'teal')
    .box(28, 192, 10, 11, 'white');
  site.halo([36, 180], 26, 'mint', { strength: 0.3, rings: 3 });
}

function outpost(site: Site, x: number, y: number, width: number, height: number): void {
  const c = new Canvas(width, height);
  c.part(['petrol', 'teal', mix('teal', 'aqua', 0.5)], [box(1, 8, width - 2, height - 9)], { depth: 6, line: 'ink' })
    .part(stuff.white, [box(0, 4, width, 7), box(0, height - 8, width, 7)], { depth: 2, line: 'ink' })
    .fill(box(4, 24, width - 8, 3), 'lime');
  site.put(c.outline('ink'), x, y);
}

export const skyRooms: Readonly<Record<string, Dressing>> = Object.fromEntries(
  Object.entries(rooms).map(([key, dressing]) => [key, outside({ style, ...dressing })]),
);
