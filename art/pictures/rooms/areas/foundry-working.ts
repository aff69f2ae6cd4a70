import { type Color, mix } from '#art/kit';
import { chanceAt, drawLampLine } from '../../sky';
import { afar, starWindow } from '../decor';
import { laid } from '../floors';
import { loop } from '../loop';
import type { Dressing } from '../painter';
import { runner } from '../textiles';
import { all, lintel, nearRails, overhead, uprights, washing } from './foundry-foreground';
import { earplugs, sandwich } from './foundry-gifts';
import { crawl, ferry, furnishMaze, litterMaze, mazeLights } from './foundry-maze';
import {
  alarm,
  darkest,
  dump,
  evenPlates,
  flowersAlong,
  like,
  molten,
  paleFlower,
  plates,
  rustyPlates,
  steel,
} from './foundry-places';
import {
  awning,
  bellPost,
  boiler,
  boots,
  captainsBanner,
  coil,
  compass,
  cracks,
  dogDoor,
  dryTowel,
  emitter,
  errorScreen,
  type Groove,
  gloves,
  goal,
  grooves,
  helmets,
  ladder,
  lightJars,
  lightShaft,
  lostScreen,
  moonLamp,
  onlooker,
  paws,
  quay,
  shiftClock,
  spearRack,
  ventilator,
  wayLamp,
} from './foundry-sights';
import { cog, falls, furnace, greatPipe, kettle, machinery, river, slag } from './foundry-works';

// The rooms of the works: where the shift goes on, where it has ended, and where its leavings go.

/** Steel by the light of a lamp, and away from it. */
const lamplit: readonly Color[] = [
  'ink',
  'abyss',
  mix('abyss', 'slate', 0.6),
  mix('slate', 'clay', 0.35),
  mix('iron', 'clay', 0.6),
  mix('clay', 'sand', 0.5),
  'sand',
];
const farVentilator = afar(ventilator);

/** Red lamps on both sides of a way that leads down, and what falls on it from each. */
const watchLamps = (middle: number, rows: readonly number[]): Required<Pick<Dressing, 'furnish' | 'lights'>> => ({
  lights: rows.flatMap(y => [-34, 34].map(side => ({ x: middle + side, y, rx: 46, ry: 34, strength: 0.9 }))),
  furnish: ({ site }) => {
    for (const y of rows) for (const side of [-1, 1] as const) wayLamp(site, middle + side * 42, y, side);
  },
});
const farBanner = afar(captainsBanner);

// The puzzles: where beams begin, and in which grooves the pylons slide.

const square = (x: number, y: number, size: number): Groove[] => [
  [x, y, x + size, y],
  [x, y + size, x + size, y + size],
  [x, y, x, y + size],
  [x + size, y, x + size, y + size],
];

const puzzle = (beams: readonly (readonly [number, number])[], lines: readonly Groove[], rest: Dressing): Dressing => ({
  ...rest,
  ground(room) {
    grooves(...lines)(room);
    for (const area of room.marked('beamwall')) goal(room.site, area);
    rest.ground?.(room);
  },
  furnish(room) {
    for (const [x, y] of beams) emitter(room.site, x, y);
    rest.furnish?.(room);
  },
});

/** What flowers shed on the ground round them. */
const flowerLight = (...flowers: readonly (readonly [x: number, y: number])[]) =>
  flowers.map(([x, y]) => ({ x, y, rx: 74, ry: 52, strength: 0.75 }));

const redWay = watchLamps(240, [200, 280, 360, 440]);
const endlessWay = watchLamps(160, [-50, 30, 110, 190, 270]);

export const working: Readonly<Record<string, Dressing>> = {
  // Brumewick's last scene brings the player in.
  f_start: {
    plan: { arrivals: [[160, 490]] },
    // What the fires beside it leave on the way.
    lights: [72, 168, 240, 312, 384, 456].map(y => ({ x: 160, y, rx: 64, ry: 52, strength: 0.8, warm: true })),
    style: {
      behind: room => {
        machinery({ fires: 0, wheels: 0 })(room);
        // Six fires on each side, each nearer to the end of its shift.
        for (const [index, y] of [96, 168, 240, 312, 384, 456].entries())
          for (const side of [-1, 1]) kettle(room.site, 160 + side * (index % 2 ? 62 : 96), y);
      },
    },
    // Not near the doors, or people arrive behind a pipe.
    above: overhead([176, 332]),
  },
  f_gribb: {
    furnish: ({ site }) => {
      boiler(site, 152, 37);
      earplugs(site, 161, 57);
    },
  },
  f_corridor: {
    furnish: ({ site }) => {
      for (const x of [190, 250, 310]) ventilator(site, x, 224, 9, 'coral', x);
    },
    above: uprights([216, 344, 436]),
  },
  f_fexa: {
    ground: room => {
      paws(room, 60, 470, 150);
      paws(room, 110, 370, 186);
    },
    furnish: ({ site }) => dogDoor(site, 346, 140),
  },
  f_quiche: {
    style: {
      behind: room => {
        machinery({ fires: 0, wheels: 0.5 })(room);
        // The air of the whole works comes through here. It smells of soup.
        for (const [x, y, radius] of [
          [68, 104, 24],
          [262, 96, 30],
        ] as const)
          farVentilator(room.site, x, y, radius, 'teal', x);
      },
    },
    above: ({ site }) => {
      lintel(site, 140, 34, 40);
      // Cups, in the order of their owners' rank.
      for (const [index, color] of (['coral', 'honey', 'aqua', 'lilac', 'mist'] as const).entries())
        site
          .box(124 + index * 16, 121, 9, 9, 'ink')
          .box(125 + index * 16, 122, 7, 7, color)
          .box(133 + index * 16, 123, 2, 4, color);
      site.box(116, 130, 88, 5, 'ink').box(117, 131, 86, 3, 'copper').box(117, 131, 86, 1, 'amber');
    },
  },
  f_puzzle1: puzzle(
    [[75, 105]],
    [
      [70, 180, 70, 260],
      [130, 200, 190, 200],
    ],
    {
      furnish: ({ site }) => {
        for (const [x, radius] of [
          [306, 17],
          [342, 12],
          [369, 9],
        ] as const)
          cog(site, x, 33 - radius, radius, 1, x);
      },
      above: all(({ site }) => lintel(site, 220, 44, 20), nearRails([[262, 392, 120]])),
    },
  ),
  f_puzzle2: puzzle(
    [[315, 45]],
    [
      [310, 120, 310, 200],
      [310, 200, 350, 200],
      [350, 120, 350, 160],
      [350, 120, 390, 120],
      [230, 200, 270, 200],
      [270, 120, 270, 160],
    ],
    {
      furnish: ({ site }) => lightJars(site, 206, 296, 36),
      above: nearRails([
        [8, 198, 260],
        [424, 492, 260],
      ]),
    },
  ),
  f_puzzle3: puzzle(
    [
      [655, 125],
      [735, 125],
    ],
    [...square(590, 200, 60), ...square(730, 200, 60), [590, 320, 650, 320], [730, 320, 790, 320]],
    {
      furnish: ({ site }) => {
        for (const x of [624, 695, 766]) coil(site, x, 116);
      },
      above: nearRails([
        [466, 536, 140],
        [844, 994, 140],
      ]),
    },
  ),
  f_story1: {
    lights: flowerLight([134, 384], [185, 303], [185, 213], [134, 149], [66, 456]),
    style: {
      behind: room => {
        machinery({ fires: 0.5, wheels: 0.5 })(room);
        shiftClock(room.site, 262, 214, 36);
      },
    },
  },
  f_story2: {
    lights: flowerLight([186, 74], [133, 150], [186, 233], [133, 354], [254, 456]),
    style: {
      behind: room => {
        machinery({ fires: 0.4, wheels: 0 })(room);
        helmets(room.site, 58, 0, 500);
      },
    },
  },
  f_prechase: {
    plan: { frame: { x: 0, y: 0, width: 1500, height: 380 } },
    // A gallery above, which nobody reaches from here, and no floor on the water.
    mend: floor =>
      floor.mark({ x: 180, y: 48, width: 320, height: 70 }).mark({ x: 600, y: 240, width: 660, height: 40 }, 0),
    heads: [340, 390, 399, 420, 441, 1275, 1297, 1342, 1363],
    style: {
      behind: room => {
        machinery({ fires: 0.5, wheels: 0.7 })(room);
        river(room.site, { x: 596, y: 226, width: 668, height: 154 }, 'aqua');
      },
    },
    furnish: ({ site }) => {
      // None behind Osbrick, where he stops to report.
      for (const x of [228, 296, 477]) furnace(site, x, 38, 32, 17);
      for (const x of [553, 1380]) bellPost(site, x, 240, 'aqua');
      for (const x of [590, 1260]) quay(site, x, 282, 380);
      sandwich(site, 80, 199);
    },
    above: nearRails([
      [164, 584, 280],
      [1276, 1356, 280],
    ]),
  },
  f_chase: {
    style: {
      // People are dark there, too, and have to stand out from the floor.
      floor: laid(plates, lamplit, { dark: 1.1, range: 2.7, warm: ['amber', 0.16] }),
      lamps: () => [],
      behind: room => {
        machinery({ fires: 0.4, wheels: 0.8 })(room);
        ferry(room.site);
        crawl(room.site);
      },
      adorn: room => flowersAlong(room, 0.34, 72),
    },
    gloom: () => 0,
    lights: mazeLights,
    ground: litterMaze,
    furnish: furnishMaze,
  },
  f_lobby: {
    style: { behind: machinery({ fires: 0 }) },
    ground: ({ site }) => {
      runner(site, { x: 206, y: 88, width: 28, height: 74 }, ['honey', 'cherry', 'wine']);
      // One corner is swept. Around it lies what the broom has left.
      for (let y = 122; y < 158; y++)
        for (let x = 22; x < 74; x++) {
          const isEdge = x > 66 || y > 151;
          if (!isEdge) site.tint(x, y, 'white', 0.2);
          else if (chanceAt(x, y, 5) > 0.6) site.tint(x, y, 'bark', 0.4);
        }
    },
    furnish: ({ site }) => {
      shiftClock(site, 264, 56, 11);
      // Coats that nobody has collected.
      for (const [x, color] of [
        [86, 'cherry'],
        [96, 'cobalt'],
      ] as const)
        site
          .box(x - 1, 47, 10, 23, 'ink')
          .box(x, 49, 8, 20, color)
          .box(x, 49, 2, 20, mix(color, 'white', 0.3))
          .box(x + 3, 46, 2, 3, 'honey');
    },
  },
  f_error: {
    style: {
      behind: room => {
        machinery({ fires: 0 })(room);
        // What the lost screen hangs from.
        greatPipe(room.site, { at: 207, thick: 12, upright: false, from: 230, to: 400, near: 0.9 });
      },
    },
    furnish: ({ site }) => {
      lostScreen(site, 250, 300, 214);
      errorScreen(site, { x: 212, y: 84, width: 58, height: 30 });
    },
  },
  f_telescope: {
    ground: room => compass(room, 210, 150, 36, ['ice', 'sky', 'cobalt'], 0.9),
    furnish: ({ site }) => {
      starWindow(site, { x: 122, y: 62, width: 176, height: 26 }, ['amber', 'copper', 'rust']);
      // The lamp of a port, far away.
      site.halo([212.5, 74.5], 9, 'honey', { strength: 0.6, rings: 3 });
      site.box(210, 74, 5, 1, 'honey').box(212, 72, 1, 5, 'honey').box(211, 73, 3, 3, 'honey').set(212, 74, 'white');
      // Worlds on rods. The largest one is the kitchen's old lamp.
      for (const [x, y, radius, color] of [
        [124, 44, 4, 'coral'],
        [158, 36, 6, 'aqua'],
        [210, 38, 11, 'honey'],
        [258, 42, 5, 'lilac'],
        [296, 34, 7, 'sky'],
      ] as const) {
        site.box(x, y, 1, 56 - y, 'copper');
        moonLamp(site, x, y, radius, color);
      }
    },
  },
  f_stand: {
    furnish: ({ site }) => {
      awning(site, 264, 42, 78, ['white', 'rose']);
      drawLampLine(site.canvas, [84, 78], [240, 62], { sag: 6, color: 'copper', every: 12 });
      for (const [x, color] of [
        [276, 'honey'],
        [296, 'blush'],
        [316, 'mint'],
      ] as const)
        moonLamp(site, x, 64, 4, color);
    },
  },
  f_path: {
    furnish: ({ site }) => {
      lightJars(site, 262, 360, 295, 'amber');
      lightJars(site, 1030, 1150, 75, 'amber');
    },
    style: {
      behind: room => {
        machinery({ fires: 0.3, wheels: 0.6 })(room);
        // What the works pour away runs along, and falls.
        slag(room.site, 0, 800, 462, 20);
        slag(room.site, 790, 1500, 252, 20);
        greatPipe(room.site, { at: 776, thick: 22, upright: true, from: 30, to: 262, near: 0.9 });
        slag(room.site, 780, 800, 262, 210);
      },
    },
  },
  f_prespear: like(alarm, {
    ground: room => {
      boots(room, 240, 170, 490);
    },
    gloom: (_x, y) => darkest.deep - (darkest.half / 2) * Math.max(0, Math.min(1, (y - 120) / 160)),
    lights: redWay.lights,
    furnish: room => {
      for (const x of [34, 104, 214]) spearRack(room.site, x, 100);
      for (const y of [222, 382]) for (const x of [142, 338]) farBanner(room.site, x, y);
      redWay.furnish(room);
    },
  }),
  f_spear: like(alarm, {
    style: {
      passage: { own: false, paint: () => undefined },
      floor: laid(evenPlates, steel, { dark: 2.2, range: 2.6 }),
    },
    gloom: () => darkest.half / 2,
    lights: endlessWay.lights,
    furnish: room => {
      endlessWay.furnish(room);
      for (const x of [62, 258]) farBanner(room.site, x, 52);
      // Those who live in the pipes have come to look, and hope that nobody looks back.
      for (const [x, y] of [
        [28, 136],
        [290, 22],
        [84, 148],
        [238, 150],
      ] as const)
        onlooker(room.site, x, y);
    },
    ground: room => boots(room, 160, 0, 160),
    finish: picture => loop(picture, {}, { height: 160 }),
  }),
  f_corner: like(alarm, {
    // Whatever bent the bars has also cracked the plates.
    ground: room =>
      cracks(room, [
        '143,101 134,91 137,81 128,72',
        '171,101 180,90 194,85 199,74',
        '180,89 178,79 182,71',
        '180,124 193,129 201,124 216,129',
        '159,140 154,152 162,162 158,173',
        '154,152 142,158 137,167',
        '139,130 126,135 118,130 104,136',
      ]),
    furnish: ({ site }) => {
      for (const x of [86, 212]) spearRack(site, x, 60);
      for (const x of [52, 268]) farVentilator(site, x, 120, 16, 'coral', x);
    },
  }),
  f_tunnel: like(dump, {
    style: {
      // People look dark there, and the floor has to be darker.
      floor: rustyPlates(0.3, 1.15, 0.08),
      behind: room => {
        dump.behind!(room);
        for (const [x, y, radius] of [
          [56, 186, 26],
          [98, 204, 17],
          [270, 182, 32],
          [222, 210, 15],
        ] as const)
          cog(room.site, x, y, radius, 0.95, x);
      },
    },
    // Whoever falls off a bridge is glad of them.
    ground: ({ site }) =>
      gloves(site, [
        [150, 138, 'mist'],
        [171, 140, 'salmon'],
        [138, 144, 'honey'],
        [182, 146, 'teal'],
        [161, 145, 'lilac'],
        [147, 152, 'coral'],
        [173, 153, 'bone'],
        [159, 156, 'moss'],
        [136, 157, 'sky'],
        [187, 157, 'sand'],
      ]),
    furnish: room => {
      // The cupboard throws a shadow to its right, and the light runs down behind it as well.
      for (let y = 78; y < 96; y++)
        for (let x = 137; x < 192 - Math.max(0, y - 90) * 2; x++)
          room.site.tint(x, y, 'ink', x > 186 || y > 93 ? 0.35 : 0.6);
      lightShaft(room, 160, 0, 160, 44, 'honey', 60);
      for (const [x, y] of [
        [128, 150],
        [136, 156],
        [186, 152],
        [194, 146],
      ] as const)
        paleFlower(room.site, x, y, 6);
      dryTowel(room.site, 208, 46);
    },
  }),
  f_chute: like(dump, {
    style: {
      behind: room => {
        dump.behind!(room);
        // Each ends in a trough on a roof.
        falls(room.site, 68, 0, 195);
        falls(room.site, 250, 0, 315);
      },
    },
  }),
  f_dummy: like(dump, {
    gloom: (x, y) => (y < 200 || x < 80 || x > 240 ? darkest.deep : darkest.deep * Math.max(0, 1 - (y - 200) / 40)),
    style: { wall: { ...dump.wall, heights: [54, 26] } },
    // The way out is lit from both of its ends.
    lights: [300, 380, 460].map(y => ({ x: 220, y, rx: 70, ry: 64, strength: 0.7 })),
    // The ladder stands against the wall of the lower floor.
    mend: floor => floor.mark({ x: 150, y: 180, width: 20, height: 60 }, 0),
    furnish: ({ site }) => ladder(site, 150, 178, 242),
    // It leaves the door free, or whoever comes in stands behind a blanket.
    above: all(washing(82, 140, 50, ['coral', 'honey']), washing(182, 240, 50, ['lilac', 'mint'])),
  }),
  f_prepuzzle: {
    heads: [191, 212, 392, 406, 420, 434],
    style: {
      behind: room => {
        machinery({ fires: 0.6, wheels: 0 })(room);
        river(room.site, { x: 0, y: 176, width: 520, height: 64 }, 'aqua');
      },
    },
    furnish: ({ site }) => bellPost(site, 122, 80, 'aqua'),
    above: nearRails([[8, 512, 140]]),
  },
  f_pacing: {
    heads: [269, 290, 311],
    style: { open: 1.5 },
    lights: [40, 100, 160, 220, 280, 340].map(x => ({ x, y: 148, rx: 40, ry: 24, strength: 0.5 })),
    ground: ({ site }) => {
      // A belt that would bring one back, if it ran.
      for (let x = 24; x < 356; x += 24)
        for (let i = 0; i < 8; i++) {
          const half = i < 4 ? i : 7 - i;
          site.tint(x + half, 156 + i, 'honey', 0.5);
          site.tint(x + half + 1, 156 + i, 'honey', 0.5);
        }
    },
    furnish: ({ site }) => {
      // Where there is none, people stand and talk.
      for (const x of [40, 100, 160, 220, 340]) ventilator(site, x, 122, 10, x % 120 === 40 ? 'amber' : 'coral', x);
    },
  },
  // Where the water cooler stands, and whoever drinks from it.
  f_exit: like(molten, { heads: [240, 250, 260] }),
};
