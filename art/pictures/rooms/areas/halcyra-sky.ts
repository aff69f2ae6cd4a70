/*
 * Dresses the open walkways of the town, room by room, from a table of hooks that the painter
 * calls. Most entries only say which sights stand where, in the room's own pixels, while a few
 * bring their own floor, door, plan or style. At the end every entry gets the common style, unless
 * it has its own, and goes through outside, which mends the floor beside steps and puts rails on
 * the near side. Within a hook the order of calls is the order of depth: what hangs far away comes
 * first, and parasols come after the raft they stand on.
 */
import { box, type Canvas, type Color, mix } from '#art/kit';
import { stuff } from '../../materials';
import { afar, archway } from '../decor';
import { loop } from '../loop';
import type { Dressing, Room } from '../painter';
import type { Area, Region } from '../region';
import type { Site } from '../site';
import { basin, fan, labFarSide, labFront, labSide } from './halcyra-buildings';
import { lift } from './halcyra-lifts';
import {
  airship,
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
import { kitchenSet, kitchenThings, quizSet, stageLights } from './halcyra-studios';
import { rimGlow, walkway } from './halcyra-styles';
import { cushions, drinks, hats, stool, water } from './halcyra-welcomes';

// The walkways, each with what one sees from it and remembers it by.

/** The corners that are cut off above and below steps leave no notches in the floor beside them. */
function closeNotches(floor: Region, slopes: readonly Area[]): void {
  // Looks at the third column out from each side of the slope and, where there is floor, fills the
  // two columns between. A slope at 100 with a width of 40 tests 97 and 142 and fills 98 to 99 and
  // 140 to 141. Rows up to 30 above and below are included, since the corners are cut there.
  for (const { x, y, width, height } of slopes)
    for (let row = y - 30; row < y + height + 30; row++)
      for (const [beyond, from] of [
        [x - 3, x - 2],
        [x + width + 2, x + width],
      ] as const)
        if (floor.has(beyond, row)) floor.mark({ x: from, y: row, width: 2, height: 1 });
}

/** Every room in the open has rails on its near side. */
const outside = ({ above, mend, ...dressing }: Dressing): Dressing => ({
  ...dressing,
  // The notches are closed first, so that a room's own mending works on the finished floor and has
  // the last word.
  mend: (floor, plan) => {
    closeNotches(floor, plan.slopes);
    mend?.(floor, plan);
  },
  // The rails come first, so that gates and whatever else a room puts in front stand before them.
  above: room => {
    nearRails(room);
    above?.(room);
  },
});

/** Balls that show whoever passes, from all sides at once. */
function paintMirrorBall(site: Site, x: number, y: number, radius: number): void {
  // The halo lies behind the ball and so has to come before it.
  site.halo([x, y], radius * 1.8, 'lilac', { strength: 0.2, rings: 3 });
  for (let j = -radius; j <= radius; j++)
    for (let i = -radius; i <= radius; i++) {
      const away = Math.hypot(i, j);
      if (away > radius) continue;
      // Facets are four pixels wide and high and have one of three tones. Adding 60 keeps the sums
      // from going below zero, where the remainder would turn negative; that holds for a radius of
      // up to 60.
      const facet = (Math.floor((i + 60) / 4) + Math.floor((j + 60) / 4)) % 3;
      // Above zero towards the upper left and below it towards the lower right. With a radius of
      // 18, the point 9 left and 9 up has light 1 and facet 0, which gives index 2, lilac. The
      // point opposite has light -1 and facet 1, which rounds to 1, orchid.
      const light = (-i - j) / radius;
      const tones: readonly Color[] = ['violet', 'orchid', 'lilac', 'white'];
      site.set(
        x + i,
        y + j,
        away > radius - 1 ? 'ink' : tones[Math.max(0, Math.min(3, Math.round(1 + light + facet * 0.6)))],
      );
    }
}
const mirrorBall = afar(paintMirrorBall);

/** Whoever walks on finds the same crossing. */
const crossings = (picture: Canvas): Canvas =>
  loop(picture, { x: 430, y: 0, width: 700, height: 500 }, { x: 690, y: 130, width: 300, height: 240 });

/** Which way one goes on repeats itself, so whatever stands beside it has to. */
const endless = (room: Room, from: number, every: number, paint: (y: number) => void) => {
  // Goes one step past the lower end of the frame, so that something whose middle lies below it
  // can still reach into the picture.
  for (let y = from; y < room.frame.y + room.frame.height + every; y += every) paint(y);
};

/**
 * Later entries win: the fountain replaces one of the same name from the walkway, and the
 * kitchen's things replace both.
 */
const skyThings = {
  ...walkway.things,
  exofountain: basin,
  ...kitchenThings,
};

/**
 * The style for every room that has none. A room with its own replaces it as a whole, so such a
 * room has to spread this one in, or it loses the things.
 */
const style = { things: skyThings };

const rooms: Readonly<Record<string, Dressing>> = {
  a_start: {
    style: {
      ...style,
      // The tower gets a copy of the room with only the ways out beyond x = 500. The left door
      // leads through the front of the laboratory and must not get a lift shaft as well.
      behind: room => {
        labFront(room.site, { x: 66, y: 0, width: 188, height: 146 });
        liftTower({ ...room, exits: room.exits.filter(({ area }) => area.x > 500) });
      },
      // The same line at 500 as above parts the doors: gold and violet for the lift, cold colors
      // for the laboratory.
      door: ({ site }, area) =>
        archway(site, area, {
          frame: area.x > 500 ? gold : ['white', 'mist', 'fog'],
          floor: area.x > 500 ? ['violet', 'orchid', 'lilac', 'white'] : ['petrol', 'teal', 'mint', 'white'],
          wall: area.x > 500 ? ['plum', 'violet', 'orchid'] : ['abyss', 'petrol', 'teal'],
        }),
    },
    // The beams lean away from each other and come before the board, which covers them where they
    // meet it. Of the two parasols on the raft, the one with the lower foot is nearer and is
    // painted second.
    furnish: ({ site }) => {
      fan(site, 192, 243);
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
    // Here the beams lean inwards: from 360 and 680 they reach about 448 and 592 at the top, and
    // so point at the board, whose middle is 520, halfway between them.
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
    // Everything is mirrored round x = 240: cameras at 70 and 410 that look at each other, and
    // boards at 155 and 325.
    furnish: room => {
      flags(room);
      for (const [x, way] of [
        [70, 1],
        [410, -1],
      ] as const)
        tvCamera(room.site, x, 121, way);
      billboard(room.site, 155, 104, { ad: 'star', legs: 10, ground: 'wine' });
      billboard(room.site, 325, 104, { ad: 'star', legs: 10, ground: 'wine' });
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
      // Three tiers, 120 pixels apart, on both sides of the way, whose middle at 160 is also that
      // of the gate. The index picks the ground, so the list of colors must be as long as the list
      // of heights; a missing one would fall back to plum.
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
      // Large balls at -150, 50, 250 and so on, small ones from -50, halfway between. The step of
      // 200 equals the height of the second area given to loop in finish; if one changes, the
      // other has to, or the balls would no longer repeat with the floor.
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
    above: ({ site }) => gate(site, { x: 460, y: 478, width: 80 }, 'pan'),
  },
  a_vexalon1: {
    style: { ...style, adorn: kitchenSet, lamps: rimGlow },
    ground: ({ floor, site }) => {
      // The set's own floor.
      for (let y = 180; y < 262; y++)
        for (let x = 66; x < 404; x++)
          if (floor.has(x, y)) {
            // Tiles of 20 pixels with a joint in their first row and column. At 70, 190 both
            // remainders are 10 and the tile numbers 3 and 9 add up to an even sum, so it is a
            // pale one. The six rows above 186 have stronger colors.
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
                    : 'fog'
                  : check
                    ? mix('mint', 'jade', 0.3)
                    : mix('white', 'mist', 0.45),
            );
          }
    },
    furnish: ({ site }) => {
      tvCamera(site, 452, 186, -1);
      billboard(site, 690, 200, { ad: 'host', width: 150, height: 100, ground: 'magenta', legs: 0 });
      // Unlike in the other rooms with a board between two beams, these come after the board, so
      // their light falls across its picture.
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
      // Needs no places of its own: flags finds the spans along the walls and leaves out the lift.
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
      // The star lies at 160, halfway between the two boards.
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
      // Each beam starts on the side it leans away from, at 81 and 39, so they cross: 60 rows up
      // both are at x = 60.
      for (const lean of [-0.35, 0.35]) searchlight(site, 60 - lean * 60, 390, lean, 180, 'aqua');
      tribune(site, 460, 540, 70);
    },
  },
  a_prepuzzle: {
    furnish: ({ site }) => {
      // At 92 wide the boards show the dress at double size, and steps of 180 leave 88 pixels of
      // sky between them.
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
    // The layer in front of people has to repeat exactly as finish makes the picture repeat. By
    // now outside has put the rails on it, and without this they would not fit the repeated floor.
    above: ({ site }) => crossings(site.canvas),
    furnish: room => {
      const { site } = room;
      // Columns at 670, 970, 1270 and 1570, rows from -120 in steps of 240. Both steps match the
      // 300 by 240 of the second area in crossings, so every crossing has the same balls beside
      // it.
      for (let x = 370; x < 1300; x += 300) endless(room, -120, 240, y => mirrorBall(site, x + 300, y, 22));
      billboard(site, 330, 140, { ad: 'question', legs: 0, width: 70, height: 54, ground: 'wine' });
      billboard(site, 300, 430, { ad: 'cup', legs: 0, width: 80, height: 60, ground: 'petrol' });
      islet(site, 70, 130, 34);
      parasol(site, 70, 134, ['lilac', 'white']);
    },
  },
  a_vexalon2: {
    // During the show the camera goes a little lower than it does otherwise.
    plan: { frame: { x: 0, y: 0, width: 960, height: 264 } },
    style: { ...style, adorn: quizSet, lamps: rimGlow },
    lights: [{ x: 500, y: 152, rx: 190, ry: 62, strength: 0.7 }],
    finish: picture => picture.fill([box(302, 120, 58, 60), box(640, 120, 58, 60)], 0),
    furnish: ({ site }) => {
      water(site, 372, 121);
      // The cameras look inwards from both sides, with the set between them.
      tvCamera(site, 270, 112, 1);
      tvCamera(site, 652, 112, -1);
      billboard(site, 70, 116, { ad: 'cup', width: 70, height: 52, legs: 0, ground: 'petrol' });
      billboard(site, 900, 116, { ad: 'star', width: 70, height: 52, legs: 0, ground: 'wine' });
    },
    above: ({ site }) => {
      gate(site, { x: 760, y: 100, width: 80 }, 'face');
      gate(site, { x: 160, y: 100, width: 80 }, 'mask');
    },
  },
  a_rg2: {
    // As high as the carpet of the other such room and in the same rows, but it ends at 490, close
    // to the camera that looks back along it.
    ground: room => carpet(room, { x: 170, y: 138, width: 320, height: 44 }),
    furnish: ({ site }) => {
      tvCamera(site, 472, 121, -1);
      tribune(site, 360, 290, 110);
      billboard(site, 300, 390, { ad: 'mask', width: 90, height: 70, ground: 'wine', legs: 0 });
      airship(site, 640, 300, 'note', stuff.sky);
    },
    above: ({ site }) => gate(site, { x: 500, y: 350, width: 80 }, 'mask'),
  },
  a_barricade2: {
    furnish: ({ site }) => {
      // Two tiers 150 pixels apart, on both sides of a way with its middle at 160, as in the first
      // barricade. At 50 wide the ads keep their own size.
      for (const y of [300, 150]) {
        billboard(site, 64, y, { ad: 'mask', width: 50, height: 44, legs: 0, ground: 'wine' });
        billboard(site, 256, y, { ad: 'note', width: 50, height: 44, legs: 0, ground: 'petrol' });
      }
    },
    above: ({ site }) => gate(site, { x: 120, y: 370, width: 80 }),
  },
  a_split: {
    // Right in line with the gate, whose middle is also at x = 220.
    ground: room => fame(room, 220, 232, 'mint'),
    furnish: ({ site }) => {
      cushions(site, 38, 119);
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
      // Wide enough for double size, so the torn star is drawn on 51 by 33 and comes out twice as
      // coarse.
      billboard(site, 440, 186, { ad: 'none', width: 110, height: 74, ground: 'slate', legs: 0 });
      islet(site, 330, 250, 40);
    },
    above: labFarSide,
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

/**
 * The common style stands before the spread, so that a room's own style wins. The lift is in the
 * table too and keeps the one that it was made with.
 */
export const skyRooms: Readonly<Record<string, Dressing>> = Object.fromEntries(
  Object.entries(rooms).map(([key, dressing]) => [key, outside({ style, ...dressing })]),
);
