/*
 * Draws by code the pictures for the homes area: the food and drinks of a cooking date, furniture,
 * fences, two houses, stretches of wall laid over the scene and a music program's screen. Each
 * picture is an entry in a table, and the tables are spread into the one exported at the bottom.
 * An entry comes from prop or moving, which take a size and a callback that paints on a canvas, or
 * it is a function that builds the Drawing itself. Paint goes on from back to front, so the order
 * of calls decides what hides what. The helmet house is painted by several functions on one
 * canvas, which share the NOSE and DOOR constants.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, type Ramp, rope, still, toneOf, where } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures, post, prop, solid } from '../forms';
import { stuff } from '../materials';
import { foundryWall, wild } from '../rooms/areas/foundry-places';
import { closedWall } from '../rooms/closed';
import { chanceAt } from '../sky';
import { lettering, wordIn } from '../ui/lettering';
import { computer, couch } from './brumewick-rooms';
import { plate } from './household';
import { drawHouse, paintDoor } from './houses';

/**
 * These are ramps, lists of tones from dark to light, that shaded parts are built from. The same
 * words in quotes, such as 'honey' or 'clay', name a single color for flat fills, so the bare name
 * and the string can't stand in for each other.
 */
const {
  amber,
  bone,
  cherry,
  clay,
  cobalt,
  copper,
  coral,
  cream,
  gold,
  honey,
  ice,
  iron,
  jade,
  leaf,
  rose,
  rust,
  steel,
} = stuff;

/** Steam over something hot: two threads that change places. */
const steam = (c: Canvas, x: number, y: number, frame: number) => {
  // The sway has opposite signs in the two ropes, so they mirror each other. With x at 31 their
  // middles stand at 28 and 34 on an even frame and at 30 and 32 on an odd one, while the tops
  // lean the other way. Only the parity of the frame counts, so a loop with an odd number of
  // frames would hold one pose twice where it starts again.
  const sway = frame % 2 ? 1 : -1;
  c.fill(
    [
      rope([
        [x - 2, y, 0.6],
        [x - 2 + sway, y - 3, 0.7],
        [x - 2 - sway, y - 6, 0.5],
      ]),
      rope([
        [x + 2, y - 1, 0.6],
        [x + 2 - sway, y - 4, 0.7],
        [x + 2 + sway, y - 7, 0.5],
      ]),
    ],
    'mist',
  );
};

// The cooking date. Everything stands on the table before two people, so it is drawn large.

type Stage = 'black' | 'heat' | 'stir';

/**
 * The body, rim and handles have the same coordinates in all three stages, so one picture can take
 * the place of another without the pot jumping. The stage chooses the metal, what is in the pot
 * and what happens over or under it: a spoon for 'stir', smoke for 'black', bubbles with steam and
 * flames for 'heat'.
 */
const cookpot = (stage: Stage) =>
  moving([62, 58], 4, 4, (c, frame) => {
    const burnt = stage === 'black';
    const ramp: Ramp = burnt ? stuff.dark : steel;
    c.part(ramp, [polygon('8,26 54,26 51,54 11,54')], { depth: 5 }).part(ramp, ellipse(31, 26, 23, 5), { depth: 1 });
    // The contents are 20 by 3.8 inside a rim of 23 by 5, which leaves about three pixels of metal
    // showing at the sides. They must come after the rim, which would cover them.
    c.fill(ellipse(31, 26, 20, 3.8), burnt ? 'ink' : 'cherry').fill(
      ellipse(29, 25.4, 13, 2),
      burnt ? 'pitch' : 'coral',
    );
    for (const x of [3, 53]) c.part(copper, box(x, 31, 6, 4), { depth: 1 });
    if (stage === 'stir') {
      // 1.57 is about a quarter turn, so four frames bring the spoon round once and the loop
      // closes. Its lower end runs on a flat ellipse, because the surface is seen at a slant: (41,
      // 25) in frame 0, about (31, 27.4) in frame 1. The upper end only rocks three pixels to each
      // side of x 37.
      const turn = frame * 1.57;
      c.part(
        clay,
        rope([
          [31 + 10 * Math.cos(turn), 25 + 2.4 * Math.sin(turn), 1.8],
          [37 + 3 * Math.cos(turn), 3, 1.6],
        ]),
        { depth: 1 },
      );
    } else if (burnt) {
      // Two bits of the frame drive the smoke: the low one shifts it sideways by a pixel, the high
      // one lifts it by a pixel. Over the four frames the offsets are (0, 0), (1, 0), (0, -1) and
      // (1, -1).
      for (const [x, y, r] of [
        [22, 15, 5],
        [34, 9, 6],
        [42, 17, 5],
      ] as const)
        c.part(['ink', 'slate', 'iron'], ellipse(x + (frame % 2), y - (frame >> 1), r, r * 0.8), { depth: 2 });
      c.fill([box(20, 40, 5, 1), box(36, 44, 7, 1)], 'signalOrange');
    } else {
      // The x of a bubble goes into the remainder too, which puts the three out of step. In frame
      // 0 they are lifted by 2, 1 and 0 pixels, in frame 1 by 0, 2 and 1.
      for (const x of [20, 31, 42]) c.fill(ellipse(x, 25 - ((frame + x) % 3), 2, 1.4), 'salmon');
      steam(c, 31, 18, frame);
    }
    // The flames have a test of their own, because the branch above belongs to 'heat' as its last
    // case and has already drawn the bubbles. They start at row 57 and lick up to the pot's bottom
    // at row 54.
    if (stage === 'heat')
      for (const x of [16, 25, 34, 43])
        c.fill(
          rope([
            [x, 57, 1.8],
            [x + (frame % 2), 54, 0.5],
          ]),
          'signalOrange',
        );
  });

/** A mug, and a wisp above it that is thin air: it has no line round it, and the wall shows through. */
const mug = (liquid: Color, ramp: Ramp, extra: (cup: Canvas) => unknown) =>
  moving(
    [26, 40],
    4,
    7,
    (c, frame) => {
      // The cup gets a canvas of its own so that it can be outlined before the wisp exists. The
      // ring of the handle is painted first, and the body then hides its inner half. The last two
      // ellipses are the rim, in the ramp's lightest tone, and the drink inside it.
      const cup = new Canvas(26, 30)
        .part(
          ramp,
          where((x, y) => Math.abs(Math.hypot(x - 20, (y - 19) * 0.9) - 4) < 1.2),
          { depth: 1 },
        )
        .part(ramp, polygon('3,11 20,11 19,28 5,28'), { depth: 3 })
        .fill(ellipse(11.5, 11, 8.5, 2.4), ramp[2])
        .fill(ellipse(11.5, 11, 7, 1.6), liquid);
      // The extra is painted before the outline, so whatever sticks out of the cup gets a line as
      // well. Its coordinates are those of the cup's canvas, ten rows less than in the finished
      // picture.
      extra(cup);
      c.put(cup.outline('ink'), 0, 10);
      // The wisp climbs fifteen rows, from 17 up to 3, two pixels wide, and fades from 0.9 to 0.2
      // on the way. Each frame moves the wave on by a quarter of its period, so it seems to rise,
      // and the fourth frame leads back into the first.
      for (let high = 0; high < 15; high++) {
        const x = 11 + Math.round(1.7 * Math.sin(high / 2.4 - (frame * Math.PI) / 2));
        for (const wide of [0, 1]) c.blend(x + wide, 17 - high, 'white', 0.9 - high * 0.05);
      }
    },
    false,
  );

const dates: Pictures = {
  iooFCookpotBlack: cookpot('black'),
  iooFCookpotHeat: cookpot('heat'),
  iooFCookpotStir: cookpot('stir'),
  iooFDrinkHotchocolate: mug('rust', coral, cup => cup.fill([box(7, 9, 4, 3), box(12, 10, 4, 2)], 'white')),
  iooFDrinkTea: mug('amber', jade, cup =>
    cup.fill(rope('14,11,.5 20,14,.5 20,18,.5'), 'white').fill(box(18, 18, 4, 4), 'honey'),
  ),
  iooFDrinkSoda: moving([20, 34], 4, 6, (c, frame) => {
    c.part(cherry, polygon('4,9 16,9 15,32 5,32'), { depth: 2 })
      .fill(box(3, 7, 14, 3), 'white')
      .fill(rope('11,7,.9 14,0,.9'), 'cream');
    // The second bubble runs half a round behind the first. Over the frames the first stands at
    // rows 26, 22, 18 and 14 and the second at 21, 17, 29 and 25, so one is low while the other is
    // high.
    c.fill([ellipse(8, 26 - frame * 4, 1), ellipse(12, 29 - ((frame + 2) % 4) * 4, 1)], 'salmon').fill(
      rope('5,18,1 10,21,1 15,18,1'),
      'white',
    );
  }),
  iooFDrinkSugar: moving([26, 26], 2, 12, (c, frame) => {
    // The upper lump comes first, so the two lower ones cover its foot. Each is an ink square of 8
    // with a white one of 6 inside, which gives the lumps lines between them that an outline round
    // the whole picture wouldn't draw.
    for (const [x, y] of [
      [10, 1],
      [6, 6],
      [14, 6],
    ] as const)
      c.fill(box(x - 1, y - 1, 8, 8), 'ink')
        .fill(box(x, y, 6, 6), 'white')
        .fill(box(x, y + 4, 6, 2), 'mist');
    // The bowl is painted over the sugar, and its ink edge at row 11 hides the bottoms of the
    // lower lumps, so they seem to lie inside. The glint on the rim jumps from x 6 to x 16.
    c.part(coral, [polygon('2,13 24,13 23,17 20,21 16,23 10,23 6,21 3,17'), box(8, 23, 10, 2)], { depth: 2 })
      .fill(box(1, 11, 24, 1), 'ink')
      .fill(box(1, 12, 24, 2), 'salmon')
      .set(6 + frame * 10, 12, 'white');
  }),
  // It has the floor to itself, and a cushion.
  iooFDrinkWater: moving([24, 34], 2, 10, (c, frame) => {
    c.part(cherry, [ellipse(12, 29, 10, 4), box(3, 27, 18, 5)], { depth: 2 })
      .fill(box(4, 30, 16, 1), 'honey')
      .fill([box(1, 26, 3, 3), box(20, 26, 3, 3), box(1, 31, 3, 2), box(20, 31, 3, 2)], 'honey');
    // The water's surface tips by swapping its ends: rows 9 and 10 in frame 0, rows 10 and 9 in
    // frame 1. The glass follows the cushion so that its foot, at row 28, rests on it and not
    // behind it.
    c.part(ice, polygon('5,2 19,2 17,28 7,28'), { depth: 2 })
      .fill(
        polygon([
          [6, 9 + frame],
          [18, 10 - frame],
          [17, 27],
          [7, 27],
        ]),
        'sky',
      )
      .fill(box(8, 12, 1, 10), 'white');
  }),
  iooFDrinkTeapot: moving([44, 36], 4, 7, (c, frame) => {
    // The spout of a pot at (22, 20) ends at (39, 13), so the steam at (38, 10) begins just over
    // its mouth. When the pot is moved, the steam has to be moved with it by hand.
    teapot(c, 22, 20, jade);
    steam(c, 38, 10, frame);
  }),
  iooFTeapot: moving([36, 32], 4, 8, (c, frame) => {
    teapot(c, 17, 19, cobalt);
    // Frame 0 is left without steam, so the pot puffs for three frames and rests for one.
    if (frame) steam(c, 31, 9, frame);
  }),
  iooFVeggies: moving([60, 36], 2, 8, (c, frame) => {
    c.part(clay, polygon('1,26 59,26 57,34 3,34'), { depth: 2 }).fill(box(2, 26, 56, 1), 'sand');
    c.part(
      ['rust', 'signalOrange', 'honey'],
      rope([
        [8, 22, 4],
        [24, 24 - frame, 1.2],
      ]),
      { depth: 2 },
    ).fill([rope('6,20,.8 2,14,.8'), rope('7,19,.8 6,12,.8')], 'leaf');
    // This one rises by the frame while the green one beside it sinks by the frame, so they bob
    // against each other. The stalk and the eyes repeat the same signs, and a changed sign in one
    // place would let a face slide off its body.
    c.part(cherry, ellipse(33, 19 - frame, 7, 6.6), { depth: 3 }).fill(box(31, 11 - frame, 5, 2), 'leaf');
    c.part(leaf, [ellipse(49, 17 + frame, 8, 7), ellipse(44, 14 + frame, 4), ellipse(54, 13 + frame, 4)], { depth: 3 });
    // They know what is coming.
    c.fill(
      [box(30, 18 - frame, 2, 2), box(35, 18 - frame, 2, 2), box(46, 17 + frame, 2, 2), box(51, 17 + frame, 2, 2)],
      'ink',
    );
  }),
  iooFSpaghetti: moving([50, 34], 4, 8, (c, frame) => {
    plate(c, 25, 27, 24, 6.4);
    c.part(gold, ellipse(25, 20, 17, 9), { depth: 3 });
    // The strands go on after the heap and before the sauce, so that their middles vanish under
    // the sauce and only the ends show round it.
    for (const strand of [
      '10,20,.7 18,13,.7 30,20,.7 40,16,.7',
      '12,24,.7 22,17,.7 34,25,.7',
      '14,15,.7 26,22,.7 38,22,.7',
    ])
      c.fill(rope(strand), 'amber');
    c.part(cherry, ellipse(25, 12, 9, 4.6), { depth: 2 }).part(rust, [ellipse(21, 10, 3), ellipse(29, 11, 3)], {
      depth: 1,
    });
    steam(c, 25, 6, frame);
  }),
  iooFTHATSTHESTUFF: moving([84, 66], 4, 4, (c, frame) => {
    // Twelve rays stand PI / 6 apart, about 0.52, and each is 0.22 wide, so the gaps are wider
    // than the rays. The wheel turns 0.13 a frame, and four frames make 0.52, just one step from
    // ray to ray. The loop therefore closes in shape, while honey and amber trade places each time
    // round.
    for (let ray = 0; ray < 12; ray++) {
      const angle = (ray * Math.PI) / 6 + frame * 0.13;
      c.fill(
        polygon([
          [42, 34],
          [42 + 42 * Math.cos(angle), 34 + 33 * Math.sin(angle)],
          [42 + 42 * Math.cos(angle + 0.22), 34 + 33 * Math.sin(angle + 0.22)],
        ]),
        ray % 2 ? 'honey' : 'amber',
      );
    }
    // From here on the dish is stacked from the plate upwards, each layer over the foot of the one
    // before. The pole of the flag starts at row 14, on the topmost ball, and must follow it.
    plate(c, 42, 52, 28, 7);
    c.part(gold, [ellipse(42, 42, 21, 12), ellipse(42, 30, 13, 9)], { depth: 4 }).part(
      cherry,
      [ellipse(42, 27, 12, 5), rope('32,29,2 30,38,1.4'), rope('52,29,2 55,36,1.4')],
      { depth: 2 },
    );
    c.part(rust, [ellipse(36, 22, 4.4), ellipse(48, 22, 4.4), ellipse(42, 18, 4.4)], { depth: 2 })
      .fill(rope('42,14,.8 42,5,.8'), 'clay')
      .fill(polygon('42,4 52,7 42,10'), frame % 2 ? 'signalGreen' : 'leaf');
  }),
  iooFSnack: prop([22, 16], c => {
    plate(c, 11, 12, 10, 3);
    // The order of the list is the order of painting: the cream one, higher up at row 3.6, comes
    // last and rests on the other three.
    for (const [x, y, ramp] of [
      [6, 8, honey],
      [11, 7, rose],
      [16, 8, leaf],
      [11, 3.6, cream],
    ] as const)
      c.part(ramp, ellipse(x, y, 3, 2.6), { depth: 1 });
  }),
};

/**
 * The point (x, y) is the middle of the belly. The knob on the lid reaches up to y - 15, and the
 * tip of the spout lies at (x + 17, y - 7). Spout and handle are painted first so that the belly
 * covers where they join it. The handle is a ring round a point 12 to the left, kept wherever the
 * distance is within 1.5 of 6.
 */
function teapot(c: Canvas, x: number, y: number, ramp: Ramp): void {
  c.part(
    ramp,
    [
      rope([
        [x + 10, y + 3, 3],
        [x + 15, y - 2, 2],
        [x + 17, y - 7, 1.6],
      ]),
      where((px, py) => Math.abs(Math.hypot(px - x + 12, (py - y) * 0.9) - 6) < 1.5),
    ],
    { depth: 1 },
  );
  c.part(ramp, ellipse(x, y, 12, 10.5), { depth: 4 })
    .part(ramp, ellipse(x, y - 9.4, 7, 3), { depth: 1 })
    .part(honey, ellipse(x, y - 13, 2), { depth: 1 });
  c.fill([ellipse(x - 3, y, 2), ellipse(x + 4, y + 3, 1.6), ellipse(x - 1, y + 5, 1.2)], 'white');
}

const furniture: Pictures = {
  iooFBench: prop([42, 22], c => {
    for (const x of [4, 34]) post(c, x, 12, 4, 9, iron);
    // The height is that of the whole block, and top is the share of it seen from above. Here the
    // seat covers rows 5 to 13, of which 5 to 9 are its upper side. The legs start at row 12 and
    // are painted earlier, so their ends disappear under it.
    solid(c, { x: 1, y: 5, width: 40, height: 9, top: 5 }, clay);
    c.fill(box(2, 7, 38, 1), 'clay');
  }),
  iooFBook: prop([13, 12], c =>
    c
      .fill(polygon('1,4 9,1 12,6 4,10'), 'cherry')
      .fill(polygon('2,4 9,1.6 10,3 3,6'), 'coral')
      .fill(polygon('4,10 12,6 12,8 4,11'), 'cream'),
  ),
  iooFBoots: prop([20, 18], c => {
    for (const x of [1, 10])
      c.part(amber, [box(x + 2, 1, 5, 12), ellipse(x + 4.5, 13, 4.5, 3.6)], { depth: 1 })
        .fill(box(x, 15, 9, 2), 'bark')
        .fill(box(x + 2, 4, 5, 1), 'rust');
  }),
  iooFBurger: prop([28, 18], c => {
    plate(c, 14, 14, 13, 3);
    for (const x of [7, 14, 21]) {
      c.part(copper, ellipse(x, 7, 3.8, 2.8), { depth: 1 })
        .fill(box(x - 4, 8, 8, 1), 'leaf')
        .fill(box(x - 4, 9, 8, 2), 'bark')
        .fill(box(x - 3, 11, 7, 2), 'amber');
      c.set(x - 1, 6, 'cream').set(x + 1, 5, 'cream');
    }
  }),
  iooFFries: prop([28, 18], c => {
    plate(c, 14, 14, 13, 3);
    // The feet stand evenly, 1.8 apart, and the tips are scattered. With chanceAt giving a share
    // from 0 to 1, the second number in the call keeps the two scatterings apart: number 1 moves a
    // tip up to two pixels sideways, number 2 sets its height between rows 4 and 8.
    for (let fry = 0; fry < 11; fry++)
      c.fill(
        rope([
          [5 + fry * 1.8, 12, 0.9],
          [4 + fry * 2 + (chanceAt(fry, 1) - 0.5) * 4, 4 + chanceAt(fry, 2) * 4, 0.9],
        ]),
        fry % 2 ? 'honey' : 'amber',
      );
    c.part(cherry, ellipse(23, 11, 3, 1.8), { depth: 0 });
  }),
  iooFCheesetable: moving([30, 30], 2, 8, (c, frame) => {
    // The frame is a switch between two looks, not a step of a movement. Frame 0 is wood and
    // yellow cheese. In frame 1 all the ramps change, the wedge grows from x 23 to x 26 and the
    // middle hole slips from x 17 to x 13.
    for (const x of [4, 22]) post(c, x, 18, 3, 11, frame ? ['black', 'signalPurple', 'white'] : clay);
    solid(c, { x: 1, y: 13, width: 28, height: 7, top: 3 }, frame ? ['black', 'petrol', 'aqua'] : clay);
    const wedge = frame ? (['black', 'aqua', 'white'] as const) : (['amber', 'honey', 'cream'] as const);
    c.part(
      wedge,
      polygon([
        [5, 13],
        [23 + frame * 3, 13],
        [23 + frame * 3, 4],
        [5, 10],
      ]),
      { depth: 1 },
    );
    c.fill(
      [ellipse(11, 11, 1.4), ellipse(17 - frame * 4, 9, 1.8), ellipse(20, 12, 1)],
      frame ? 'signalPurple' : 'amber',
    );
    if (frame) for (let y = 4; y < 28; y += 7) for (let x = 0; x < 30; x++) c.set(x, y, c.get(Math.max(0, x - 3), y));
  }),
  iooFJumpsuit: prop([22, 14], c => {
    c.part(['rust', 'signalOrange', 'honey'], [box(2, 5, 18, 8)], { depth: 2 })
      .fill(box(3, 8, 16, 1), 'rust')
      .part(['rust', 'signalOrange', 'honey'], ellipse(11, 4, 6, 3), { depth: 1 });
    c.fill(box(10, 5, 1, 7), 'mist').fill(box(13, 9, 4, 2), 'white');
  }),
  iooFMoopComputer: moving([50, 42], 2, 10, (c, frame) => computer(c, frame === 1, ['plum', 'violet', 'lilac'])),
  iooFNerethPiano: prop([43, 34], c => {
    c.part(stuff.dark, polygon('1,3 24,1 24,12 41,14 41,26 1,27'), { depth: 3 }).fill(box(4, 18, 34, 5), 'white');
    // Each step of four pixels holds a black key two wide and, right beside it, the short line
    // between two white ones. The last step starts at x 34 and ends at 36, inside the white strip
    // that runs from 4 to 37.
    for (let x = 6; x < 37; x += 4) c.fill(box(x, 18, 2, 3), 'ink').fill(box(x + 2, 21, 1, 2), 'mist');
    for (const x of [3, 36]) post(c, x, 26, 3, 7, stuff.dark);
    c.fill(box(8, 7, 11, 6), 'cream').fill([box(10, 9, 7, 1), box(10, 11, 5, 1)], 'ink');
  }),
  iooFPiano: prop([57, 46], c => {
    solid(c, { x: 1, y: 4, width: 55, height: 40, top: 5 }, rust);
    c.fill(box(5, 12, 47, 10), 'bark')
      .fill(box(22, 10, 13, 11), 'cream')
      .fill([box(24, 13, 9, 1), box(24, 16, 7, 1)], 'ink');
    // The ledge with the keys is a second block painted over the front of the first. Its upper
    // side covers rows 24 to 28, and the white keys below fill rows 24 to 27 of that, so they lie
    // flat on it.
    solid(c, { x: 2, y: 24, width: 53, height: 8, top: 5 }, rust);
    c.fill(box(5, 24, 47, 4), 'white');
    for (let x = 7; x < 51; x += 4) c.fill(box(x, 24, 2, 2), 'ink').fill(box(x + 2, 26, 1, 2), 'mist');
    c.fill([box(26, 40, 2, 3), box(30, 40, 2, 3)], 'honey');
  }),
  iooFNerethTable: moving([67, 56], 2, 6, (c, frame) => {
    // The drop lowers the table top and shortens the legs by the same amount, which keeps the feet
    // on one line. With a drop of 0 the legs run 16 rows from row 38, with a drop of 6 they run 10
    // rows from row 44, and both end at row 54.
    const half = (x: number, width: number, drop: number) => {
      for (const leg of [x + 2, x + width - 5]) post(c, leg, 38 + drop, 4, 16 - drop, clay);
      solid(c, { x, y: 10 + drop, width, height: 32, top: 26 }, clay);
      for (let y = 17; y < 34; y += 7) c.fill(box(x + 1, y + drop, width - 2, 1), 'clay');
    };
    // Frame 0 is the table in one piece, laid with a plate and a jug, and it returns before
    // anything broken is drawn.
    if (!frame) {
      half(1, 65, 0);
      plate(c.fill(ellipse(18, 22, 8, 5), 'clay'), 18, 21, 8, 5);
      c.part(cobalt, ellipse(46, 20, 6, 5), { depth: 2 }).fill(rope('51,18,1.2 55,15,1'), 'cobalt');
      return;
    }
    // The two halves leave the columns from 28 to 38 open between them and sink by different
    // amounts, so the break looks uneven. The splinters come after both, because they reach from
    // the edges into the gap.
    half(1, 27, 6);
    half(39, 27, 4);
    c.fill([polygon('26,20 30,24 27,30'), polygon('40,18 36,24 39,32')], 'sand');
  }),
  iooFNerethDrawer: moving([40, 34], 4, 3, (c, frame) => {
    // The front slides down by 0, 5, 10 and 15 pixels. The dark inside is three rows longer than
    // that, so its lower end stays under the front and no gap opens between them. What lies in the
    // drawer is cut to the part already pulled out: 5 rows in frame 1, the full 6 after that.
    const out = frame * 5;
    solid(c, { x: 1, y: 1, width: 38, height: 13, top: 3 }, cobalt);
    if (out) {
      c.fill(box(4, 8, 32, out + 3), 'ink');
      for (const [x, ramp] of [
        [8, bone],
        [16, coral],
        [25, bone],
      ] as const)
        c.part(ramp, box(x, 9, 6, Math.min(6, out)), { depth: 1 });
    }
    // The front is painted after the contents, since it has to hide their lower ends while the
    // drawer is opening.
    c.fill(box(3, 6 + out, 34, 9), 'cobalt')
      .fill(box(3, 6 + out, 34, 1), 'sky')
      .fill(box(3, 14 + out, 34, 1), 'navy')
      .fill(box(17, 9 + out, 6, 2), 'honey');
  }),
  // Its upper third is the wall above it.
  iooFNerethWindow: moving([36, 40], 4, 10, (c, frame) => {
    c.fill(box(3, 13, 30, 24), 'copper')
      .fill(box(3, 13, 30, 1), 'amber')
      .fill(box(6, 16, 24, 17), 'abyss')
      .fill(polygon('6,33 12,25 18,31 24,23 30,33'), 'petrol')
      .fill(box(2, 36, 32, 2), 'amber');
    // A star dims to teal when its x plus the frame can be divided by four. That is frame 3 for x
    // 9, frame 2 for 14 and 22, and frame 1 for 27, while in frame 0 all four are bright. The
    // crossbars of the window come last and lie over the breath on the pane.
    for (const [x, y] of [
      [9, 19],
      [14, 22],
      [22, 18],
      [27, 20],
    ] as const)
      c.set(x, y, (x + frame) % 4 ? 'ice' : 'teal');
    // Whoever watches the path from here comes too near.
    c.fill(ellipse(11.5, 28.5, 4.5, 3.2), mix('petrol', 'ice', 0.35))
      .fill([box(10, 27, 4, 1), box(11, 28, 2, 1), box(9, 30, 2, 1), box(13, 30, 2, 1)], 'ice')
      .fill([box(17, 16, 2, 17), box(6, 24, 24, 1)], 'copper');
  }),
  iooFRedcouch: prop([28, 66], c => {
    c.part(cherry, [box(2, 4, 9, 58), ellipse(6.5, 5, 4.5, 3)], { depth: 2 }).part(coral, box(10, 14, 16, 42), {
      depth: 2,
    });
    c.fill([box(11, 27, 14, 1), box(11, 41, 14, 1)], 'wine');
    for (const y of [8, 54]) c.part(cherry, box(8, y, 18, 9), { depth: 1 });
  }),
  iooFRedsword: prop([42, 72], c => {
    c.part(['wine', 'signalRed', 'salmon'], polygon('38,2 41,6 19,56 11,52'), { depth: 2 }).fill(
      polygon('38,3 16,53 14,52'),
      'blush',
    );
    c.part(honey, polygon('5,46 26,57 24,61 3,50'), { depth: 1 })
      .part(stuff.dark, rope('12,55,2.2 6,68,2.2'), { depth: 1 })
      .part(honey, ellipse(5, 69, 2.6), { depth: 1 });
  }),
  iooFSullicouch: prop([82, 34], c => couch(c, 82, 34, ['lilac', 'orchid', 'violet'])),
  iooFStoveknob: prop([7, 7], c =>
    c.part(['wine', 'coral', 'salmon'], ellipse(3.5, 3.5, 2.5), { depth: 1 }).set(3, 2, 'white'),
  ),
  iooFTeacup: prop([16, 12], c =>
    c
      .fill(ellipse(8, 10, 7, 1.8), 'white')
      .part(cobalt, polygon('3,3 12,3 11,9 5,9'), { depth: 1 })
      .fill(rope('12,4,.6 14,6,.6 11,8,.6'), 'sky')
      .fill(box(4, 3, 7, 1), 'amber'),
  ),
  iooFTinychair: prop([18, 22], c => {
    // The fill with 0, a color without any opacity, cuts a hole into the back of the chair,
    // through which the room shows. It has to come after the back has been filled.
    c.fill(box(3, 1, 11, 10), 'honey')
      .fill(box(3, 1, 11, 1), 'cream')
      .fill(box(6, 4, 5, 4), 0)
      .fill(box(2, 11, 13, 3), 'amber')
      .fill(box(2, 11, 13, 1), 'honey');
    // A cushion, thicker than the seat.
    c.part(cherry, ellipse(8.5, 10.4, 7, 2.6), { depth: 1 });
    for (const x of [2, 12]) post(c, x, 14, 3, 7, amber);
  }),
  iooFTrash: prop([53, 38], c => {
    c.part(iron, [polygon('1,36 6,20 18,12 34,10 47,20 52,36')], { depth: 4 });
    for (const [x, y, ramp, r] of [
      [12, 26, copper, 5],
      [27, 18, cream, 5],
      [38, 27, cherry, 5],
      [22, 30, cobalt, 4.4],
      [45, 31, honey, 3.4],
      [33, 13, steel, 4],
    ] as const)
      c.part(ramp, ellipse(x, y, r, r * 0.8), { depth: 2 });
    c.fill(rope('8,20,.8 4,12,.8 9,9,.8'), 'bone').fill([box(7, 7, 3, 2)], 'bone');
  }),
  iooFYolkin: prop([10, 12], c =>
    c
      .part(cream, ellipse(5, 6.4, 4, 4.6), { depth: 1 })
      .fill([box(3, 6, 1, 1), box(6, 6, 1, 1)], 'ink')
      .set(4, 2, 'honey'),
  ),
};

/** Low fences round the ghosts' yard, pale as they are. Pieces join every 20 pixels. */
const fence = (parts: { across?: readonly [from: number, to: number]; posts?: readonly number[]; away?: number }) =>
  prop(
    [20, 24],
    c => {
      // The rails come first, then the fence that runs away from the viewer, then the posts, which
      // cover both. Each part may be missing. The test for away compares with undefined because 0
      // would be a position like any other and a plain test would drop it.
      const { across, posts = [], away } = parts;
      if (across) {
        const [from, to] = across;
        // The two rails get ink above and below but none at their ends. A rail that reaches 0 or
        // 20 therefore runs into the next piece without a line across the joint.
        for (const y of [8, 15])
          c.fill(box(from, y, to - from, 3), 'orchid')
            .fill(box(from, y, to - from, 1), 'lilac')
            .fill(box(from, y + 3, to - from, 1), 'ink')
            .fill(box(from, y - 1, to - from, 1), 'ink');
      }
      if (away !== undefined)
        // From the foot of the farther post to the top of the nearer one.
        c.fill(box(away - 1, 2, 5, 20), 'ink')
          .fill(box(away, 2, 3, 20), 'orchid')
          .fill(box(away, 2, 1, 20), 'lilac');
      for (const x of posts)
        c.fill(box(x - 1, 2, 6, 22), 'ink')
          .fill(box(x, 4, 4, 19), 'orchid')
          .fill(box(x, 4, 1, 19), 'lilac')
          .fill(box(x, 3, 4, 2), 'white');
    },
    false,
  );

/**
 * A rail from 0 to 20 goes on at both sides. One that starts at 2 or stops at 18 ends behind the
 * post there, which stands at 1 or 15. A post at 1 fills columns 0 to 5 with its ink, and one at
 * 15 fills 14 to 19, so neither leaves the 20 pixels.
 */
const fences: Pictures = {
  iooFFenceMidcenter: fence({ across: [0, 20], posts: [8] }),
  iooFFenceMidleft: fence({ across: [2, 20], posts: [1] }),
  iooFFenceMidright: fence({ across: [0, 18], posts: [15] }),
  iooFFenceTopleft: fence({ across: [2, 20], posts: [1] }),
  iooFFenceToprightcap: fence({ across: [6, 18], posts: [5, 15] }),
  iooFFenceBottomleftcap: fence({ across: [2, 18], posts: [1, 15] }),
  iooFFenceBottomright: fence({ across: [0, 18], posts: [15] }),
  iooFFenceVertleft: fence({ away: 1 }),
  iooFFenceVertright: fence({ away: 16 }),
};

/** The middle of Nereth's helmet. */
const NOSE = 120;
/**
 * The helmet and both ears are built from this one ramp, so a change of tone here keeps them of a
 * piece.
 */
const armor: Ramp = ['plum', mix('plum', 'violet', 0.6), 'violet'];

/**
 * One list of points serves for both ears: side is -1 or 1 and turns each distance from NOSE to
 * the left or to the right. The tip lies at row -2, just above the canvas. In the wreck the right
 * ear is a jagged stump that peaks at row 34, and it has no copper lining.
 */
function drawEars(c: Canvas, wrecked: boolean): void {
  for (const side of [-1, 1]) {
    const ear = [
      [NOSE + side * 44, 50],
      [NOSE + side * 92, -2],
      [NOSE + side * 104, 66],
    ];
    if (wrecked && side > 0)
      c.part(
        armor,
        polygon([
          [NOSE + 46, 52],
          [NOSE + 74, 34],
          [NOSE + 82, 44],
          [NOSE + 90, 36],
          [NOSE + 104, 68],
        ]),
        { depth: 6 },
      );
    else
      c.part(armor, polygon(ear), { depth: 6 }).part(
        copper,
        polygon([
          [NOSE + side * 62, 50],
          [NOSE + side * 88, 16],
          [NOSE + side * 94, 60],
        ]),
        { depth: 3 },
      );
  }
}

/** With rivets. */
function drawCheeks(c: Canvas): void {
  for (const side of [-1, 1]) {
    c.part(
      copper,
      polygon([
        [NOSE + side * 26, 144],
        [NOSE + side * 34, 98],
        [NOSE + side * 112, 90],
        [NOSE + side * 117, 120],
        [NOSE + side * 104, 144],
      ]),
      { depth: 5 },
    );
    // The distances from the middle run from 44 to 104 in steps of 15. The upper rivets climb a
    // row at each step, from 101 to 97, because the upper edge of the plate rises outwards; the
    // lower row stays level at 138.
    for (let rivet = 0; rivet < 5; rivet++)
      c.fill(ellipse(NOSE + side * (44 + rivet * 15), 101 - rivet, 2), 'honey').fill(
        ellipse(NOSE + side * (44 + rivet * 15), 138, 2),
        'rust',
      );
  }
}

/** The mane of ice flies from the crest. */
function drawMane(c: Canvas, frame: number): void {
  // The roots stay at (120, 40), the middles move by the frame and the tips by twice the frame, so
  // the mane bends and doesn't slide. Over the three frames the longer tip goes from x 160 to x
  // 164.
  c.part(
    ice,
    [
      rope([
        [NOSE, 40, 9],
        [NOSE + 14 + frame, 18, 7],
        [NOSE + 40 + frame * 2, 8, 3],
      ]),
      rope([
        [NOSE, 40, 7],
        [NOSE - 8 + frame, 16, 5],
        [NOSE + 8 + frame * 2, 3, 2],
      ]),
    ],
    { depth: 3 },
  );
}

/**
 * Four layers make an eye: the ink socket, the iris, the pupil and a pale band over the lower
 * half, which hides the pupil below about row 72 and gives the look its weight. In the wreck the
 * left eye has gone out, so its iris is pitch and it gets neither pupil nor band.
 */
function drawEyes(c: Canvas, wrecked: boolean): void {
  for (const side of [-1, 1]) {
    const dark = wrecked && side < 0;
    c.fill(
      polygon([
        [NOSE + side * 22, 82],
        [NOSE + side * 36, 62],
        [NOSE + side * 78, 58],
        [NOSE + side * 70, 84],
      ]),
      'ink',
    );
    c.fill(
      polygon([
        [NOSE + side * 25, 80],
        [NOSE + side * 37, 65],
        [NOSE + side * 73, 61],
        [NOSE + side * 67, 81],
      ]),
      dark ? 'pitch' : 'honey',
    );
    if (!dark)
      c.fill(
        polygon([
          [NOSE + side * 44, 80],
          [NOSE + side * 48, 64],
          [NOSE + side * 54, 63],
          [NOSE + side * 52, 81],
        ]),
        'ink',
      ).fill(
        polygon([
          [NOSE + side * 26, 80],
          [NOSE + side * 32, 73],
          [NOSE + side * 66, 72],
          [NOSE + side * 66, 81],
        ]),
        mix('honey', 'cream', 0.5),
      );
  }
}

/** How high the doorway is: Nereth stands in it, some way behind the threshold, and is seen whole. */
const DOOR = 80;

/** With two teeth; the door stands in it. Behind it is a hall. */
function drawMouth(c: Canvas): void {
  // The jaw ends at row 144, so with a DOOR of 80 the opening starts at row 64. The fill with 0
  // clears the helmet from there to the bottom of the picture. The wall of the hall then fills it
  // down to row 109, and below that the picture stays open, so the ground can show through the
  // doorway.
  const top = 144 - DOOR;
  c.fill(box(NOSE - 22, top - 5, 44, DOOR + 5), 'ink')
    .fill(box(NOSE - 20, top - 3, 40, DOOR + 3), 'copper')
    .fill(box(NOSE - 20, top - 3, 40, 1), 'amber')
    .fill(box(100, top, 39, DOOR + 16), 0)
    .fill(box(100, top, 39, 46), mix('plum', 'ink', 0.5))
    .fill(box(100, 108, 39, 2), 'ink');
  // The teeth aren't at equal distances from NOSE, because the opening isn't either: it runs from
  // x 100 to x 138, and its middle is 119.
  for (const side of [-16, 14])
    c.fill(
      polygon([
        [NOSE + side - 3, top],
        [NOSE + side + 4, top],
        [NOSE + side, top + 9],
      ]),
      'white',
    );
}

/** Cracks, a hole, sparks and smoke. */
function wreck(c: Canvas, frame: number): void {
  for (const crack of [
    '60,110,1 74,96,1 70,82,1 84,70,1',
    '170,140,1 180,118,1 172,104,1 188,96,1',
    '96,60,1 106,74,1 100,84,1',
  ])
    c.fill(rope(crack), 'ink');
  c.fill(polygon('186,106 206,100 214,118 202,132 188,124'), 'ink').fill(
    polygon('190,109 204,104 210,117 201,127'),
    'pitch',
  );
  // A spark is left out when its x plus the frame can be divided by three, which makes them
  // flicker out of step. In frame 0 only the one at 200 shows, in frame 1 the other two, in frame
  // 2 all three. They fly up three rows a frame.
  for (const [sx, sy] of [
    [200, 112],
    [72, 92],
    [180, 40],
  ] as const)
    if ((sx + frame) % 3)
      c.fill([box(sx + frame * 2, sy - frame * 3, 2, 2), box(sx - frame, sy - 6, 1, 1)], 'signalOrange');
  // The smoke is blended in pixel by pixel, so the wreck shows through it and it thickens where
  // two puffs overlap. It rises two rows and drifts one column each frame.
  for (const [sx, sy, r] of [
    [196, 90, 6],
    [204, 74, 8],
    [200, 56, 9],
  ] as const)
    for (let j = -r; j <= r; j++)
      for (let i = -r; i <= r; i++)
        if (Math.hypot(i, j) < r) c.blend(sx + i + frame, sy + j - frame * 2, 'slate', 0.45);
}

/** The captain's house is her helmet: a lynx that never blinks, its mouth the door. */
function nerethHouse(frame: number, wrecked: boolean): Canvas {
  // The order matters here. The ears go first so that the dome hides where they grow from, the
  // mouth cuts its opening through whatever has been painted there, and the damage lies over
  // everything. The outline comes at the end, when the shape it has to follow is complete.
  const c = new Canvas(246, 160);
  drawEars(c, wrecked);
  // Above row 100 this is half an ellipse, 118 to each side and 72 high, so the crown is near row
  // 28. Below that, Math.min holds the row at 100, the upright share stays zero, and the sides
  // fall straight down to row 143.
  c.part(
    armor,
    where((px, py) => Math.hypot((px - NOSE) / 118, (Math.min(py, 100) - 100) / 72) < 1 && py < 144),
    { depth: 10, drop: 5 },
  );
  drawCheeks(c);
  drawMane(c, frame);
  // This plate must follow the mane, since it covers the roots of it at row 40.
  c.part(
    copper,
    // It ends above the door.
    polygon([
      [NOSE - 10, 34],
      [NOSE + 10, 34],
      [NOSE + 5, 49],
      [NOSE, 54],
      [NOSE - 5, 49],
    ]),
    { depth: 3 },
  );
  drawEyes(c, wrecked);
  drawMouth(c);
  if (wrecked) wreck(c, frame);
  return c.outline('ink');
}

/**
 * The whole and the wrecked house have the same size, so one can take the other's place on the
 * same spot. The house brings its own outline, and so both entries end with false.
 */
const houses: Pictures = {
  iooFNerethhouse: moving([246, 160], 3, 8, (c, frame) => c.put(nerethHouse(frame, false)), false),
  iooFNerethhouseWrecked: moving([246, 160], 3, 6, (c, frame) => c.put(nerethHouse(frame, true)), false),
  /** Teeth that part: the two halves slide into the jaws. */
  iooFNerethDoor: moving(
    [38, DOOR],
    8,
    2,
    (c, frame) => {
      // Over the eight frames the halves move 0, 3, 5, 8, 10, 13, 15 and 18 pixels. A half is 19
      // wide, so even when the door is open one column of each still shows at the edge. The 7 is
      // the number of the last frame and must change with the count of frames.
      const open = Math.round((frame / 7) * 18);
      for (const side of [0, 1]) {
        const x = side ? 19 + open : -open;
        // Side 0 is the left half and 1 the right. The ink and fog lines lie where the halves
        // meet, which is the last two columns of the left one and the first two of the right one.
        c.fill(box(x, 0, 19, DOOR), 'iron')
          .fill(box(x, 0, 19, 1), 'mist')
          .fill(box(side ? x : x + 18, 0, 1, DOOR), 'ink')
          .fill(box(side ? x + 1 : x + 17, 0, 1, DOOR), 'fog');
        for (let y = 7; y < DOOR - 2; y += 9)
          c.fill(box(x + 3, y, 13, 1), 'slate')
            .set(x + 4, y + 3, 'mist')
            .set(x + 14, y + 3, 'mist');
        // Each half carries a triangle with its broad side on the seam. Closed, the two make one
        // copper diamond from x 12 to x 26 and from row 10 to row 24, and it splits when the door
        // opens.
        c.fill(
          polygon(
            side
              ? [
                  [x, 10],
                  [x + 7, 17],
                  [x, 24],
                ]
              : [
                  [x + 19, 10],
                  [x + 12, 17],
                  [x + 19, 24],
                ],
          ),
          'copper',
        );
      }
    },
    false,
  ),
  /** Two ghosts, one wall: a pair of lanterns with a door each. */
  iooFMoophouse: () => {
    const c = drawHouse({
      size: [132, 108],
      wall: 44,
      roof: 44,
      ridge: 10,
      shape: 'dome',
      rime: false,
      boards: ['ink', 'plum', mix('plum', 'violet', 0.5), 'violet', 'orchid', 'lilac'],
      tiles: ['ink', 'plum', 'violet', mix('violet', 'orchid', 0.5), 'orchid', 'lilac'],
      patches: ['plum', 'magenta', 'rose', 'blush'],
      panes: [
        { x: 14, width: 10 },
        { x: 60, width: 12, curtain: 'rose' },
        { x: 108, width: 10 },
      ],
      portholes: [
        [46, 46, 6],
        [86, 46, 6],
      ],
    });
    // The two doors are placed 27 pixels to either side of 66, the middle of the front, and their
    // row, 108, is the bottom of the picture.
    paintDoor(c, 39, 108, 'orchid');
    paintDoor(c, 93, 108, 'rose');
    return still(c);
  },
};

/**
 * The opening is the height of the shutter, and the rest of the height is wall. For a height of
 * 140 and an opening of 60 the wall takes rows 0 to 79 and the shutter 80 to 139.
 */
const gateWall = (height: number, opening: number): Drawing => {
  // Seen along the passage: the wall's top, then a shutter with warning stripes.
  const c = new Canvas(20, height);
  c.put(closedWall(20, height - opening, foundryWall), 0, 0);
  for (let y = height - opening; y < height; y++)
    for (let x = 0; x < 20; x++) {
      // Slats are counted from the top of the shutter, so the first one is whole whatever the
      // height: with 140 and 60, row 80 is slat row 0 and row 89 is 9. The stripes use x + y and
      // so run slanting, eight pixels of honey and eight of slate. The side rails are tested
      // first, then the joints, and a stripe only fills rows 3 to 6 of a slat.
      const slat = (y - height + opening) % 10;
      const stripe = (x + y) % 16 < 8;
      const edge = x < 3 || x > 16;
      c.set(
        x,
        y,
        x === 0 || x === 19
          ? 'ink'
          : edge
            ? toneOf(copper, x < 3 ? 1.6 : 0.6, 1)
            : slat === 9
              ? 'ink'
              : slat === 0
                ? 'fog'
                : stripe && slat > 2 && slat < 7
                  ? 'honey'
                  : 'slate',
      );
    }
  return still(c);
};

/** The ghost's music program: two columns of songs, and a wave that never stops. */
const sullister = (variant: Variant) => {
  // Everything is laid out at 320 by 240 and doubled at the very end, so all numbers here are half
  // of what they are on the finished screen, the title's included.
  const c = new Canvas(320, 240);
  c.fill(box(0, 0, 320, 240), 'plum')
    .fill(box(0, 0, 320, 22), 'violet')
    .fill(box(0, 21, 320, 1), 'ink');
  const title = lettering(wordIn(pictureWords.iooFSullister, variant), 'white', { variant });
  c.put(title, 12, 5)
    .fill([ellipse(288, 11, 4), ellipse(300, 11, 4)], 'orchid')
    .fill(ellipse(312, 11, 4), 'rose');
  // Six rows run from 48.5 to 111 and two more follow at 183.5 and 196. The space between them is
  // kept free for the wave, which reaches from row 130 to row 170 at most.
  const rows = [...Array.from({ length: 6 }, (_, row) => 48.5 + row * 12.5), 183.5, 196];
  for (const [index, y] of rows.entries())
    for (const x of [34, 157.5])
      c.fill(box(x, y - 4, 112, 11), index % 2 ? 'violet' : mix('plum', 'violet', 0.5)).fill(
        polygon([
          [x - 9, y - 2],
          [x - 4, y + 1.5],
          [x - 9, y + 5],
        ]),
        'lilac',
      );
  for (let x = 24; x < 296; x += 4) {
    // The product of two waves of different length keeps the bars from repeating evenly. Half a
    // bar is between 3 and 20 pixels high and is mirrored at row 150. At x 24 the product is about
    // 0.82, which gives 3 + 14 = 17 and a bar from row 133 to row 167.
    const high = 3 + Math.round(Math.abs(Math.sin(x / 17) * Math.cos(x / 41)) * 17);
    c.fill(box(x, 150 - high, 3, high * 2), x < 150 ? 'rose' : 'orchid');
  }
  // The white line at x 150 marks the point where the bars change color. The knob below belongs to
  // the same moment: it sits at 149, where the filled part of the strip ends, 25 + 124.
  c.fill(box(150, 128, 1, 44), 'white')
    .fill(box(24, 216, 272, 8), 'ink')
    .fill(box(25, 217, 124, 6), 'rose')
    .fill(ellipse(149, 220, 5), 'white');
  return still(c.scaled(640, 480));
};

/**
 * The tables are spread into one object, where a key used twice would let the later entry silently
 * replace the earlier one. Keys must therefore differ across all four tables and the entries
 * below.
 */
export const foundryHomes: Pictures = {
  ...dates,
  ...fences,
  ...furniture,
  ...houses,
  iooFPianoOver1: () => still(closedWall(40, 120, wild.wall)),
  iooFPianoOver2: () => still(closedWall(40, 120, wild.wall)),
  // The three gates differ in height and opening, but each leaves 80 rows of wall above the
  // shutter: 140 - 60, 120 - 40 and 140 - 60 again.
  iooFPuzzle1Over: () => gateWall(140, 60),
  iooFPuzzle2Over: () => gateWall(120, 40),
  iooFPuzzle3Over: () => gateWall(140, 60),
  iooFSullister: sullister,
};
