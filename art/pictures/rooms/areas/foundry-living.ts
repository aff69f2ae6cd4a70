/*
 * Says for each room, by its key, how it differs from a shared kind of place. Most entries hand
 * like one of wild, webbed, gallery or yard together with what is changed; the kitchen and two
 * homes are taken over whole. Hooks such as behind, ground, furnish and above receive the room and
 * draw on its site with helpers from the neighboring modules. Within a hook later calls cover
 * earlier ones, so the order of lines is the order of depth. Coordinates are pixels of the room
 * and can be negative.
 */
import { type Color, mix } from '#art/kit';
import { drawHouse } from '../../props/houses';
import { chanceAt, drawLampLine } from '../../sky';
import { closedWall } from '../closed';
import { laid, rows, slabs } from '../floors';
import { loop } from '../loop';
import type { Dressing, Room } from '../painter';
import { Site } from '../site';
import { runner } from '../textiles';
import { all, hanging, meadowEdge, nearRails } from './foundry-foreground';
import { bandages, rope, ticket, tools } from './foundry-gifts';
import { cousinHome, ghostHome, kitchen, yibbHouse } from './foundry-homes';
import {
  darkest,
  doorway,
  dusk,
  evenPlates,
  gallery,
  like,
  paleFlower,
  steel,
  webbed,
  wild,
  yard,
} from './foundry-places';
import {
  bellPost,
  compass,
  lightShaft,
  moonLamp,
  organ,
  parcel,
  rooster,
  silk,
  spinOn,
  wayLamp,
} from './foundry-sights';
import { chasm, evenCliffs, piers, river, suspension } from './foundry-works';

// The other rooms: what grows in them, and who has moved in.

const amethyst: readonly Color[] = [
  'ink',
  'plum',
  mix('plum', 'violet', 0.4),
  mix('violet', 'slate', 0.4),
  mix('orchid', 'slate', 0.4),
  'orchid',
  'lilac',
];
const midnight: readonly Color[] = [
  'ink',
  mix('navy', 'ink', 0.4),
  'navy',
  mix('navy', 'cobalt', 0.5),
  mix('cobalt', 'iron', 0.3),
  'sky',
  'ice',
];
const planks: readonly Color[] = [
  'ink',
  'pitch',
  mix('bark', 'pitch', 0.4),
  'bark',
  mix('bark', 'clay', 0.6),
  'clay',
  'sand',
];

/** What lies under the broken bridge and beyond it. */
function depth(room: Room): void {
  // The piers go on top of the chasm and so come second. f_plank needs this picture twice: as its
  // backdrop, and to cut a gap into the landing.
  chasm(room);
  piers(room.site, 240, 580, 128, 240);
}

/**
 * Used for the lights as well as the posts of f_view, so both move together. Keep the numbers
 * rising, since each post is joined to the next one in the list.
 */
const lookoutPosts = [40, 130, 220, 330, 670, 780, 870, 960];

export const living: Readonly<Record<string, Dressing>> = {
  f_entrance: like(wild, {
    gloom: dusk(300, 100),
    // Green on the floor alone: pairs of columns share the first chance, which makes spots two
    // wide, and a second one with another seed picks the shade for each pixel. At 0.4 the floor
    // still shows through.
    ground: ({ site, floor }) => {
      for (let x = 330; x < 470; x++)
        for (let y = 100; y < 140; y++)
          if (floor.has(x, y) && chanceAt(x >> 1, y, 4) > 0.42)
            site.tint(x, y, chanceAt(x, y, 5) > 0.5 ? 'leaf' : 'pine', 0.4);
    },
    furnish: room => lightShaft(room, 590, 20, 150, 46, 'mint'),
    above: all(
      meadowEdge([
        [322, 478, 140],
        [122, 318, 160],
        [484, 598, 180],
      ]),
      hanging([
        [344, 72, 24, 11],
        [430, 72, 30, 14],
      ]),
    ),
  }),
  f_abyss: like(wild, {
    gloom: dusk(0, 200),
    // This rope is the small picture from foundry-gifts, not the kit's shape of the same name that
    // foundry-homes and foundry-maze use.
    furnish: ({ site }) => rope(site, 1291, 218),
    above: all(
      meadowEdge([
        [20, 412, 320],
        [486, 636, 420],
        [704, 834, 300],
        [1146, 1296, 380],
      ]),
      hanging([
        [260, 222, 40, 16],
        [520, 318, 30, 14],
        [930, 98, 44, 18],
        [1190, 278, 36, 15],
      ]),
    ),
  }),
  f_tibbra: like(webbed, {
    gloom: dusk(1020, 820),
    // The next room shines in.
    lights: [{ x: 1030, y: 170, rx: 260, ry: 120, strength: 0.6 }],
    // The webs stand in nine columns, 40 pixels apart from x = 340, with rows 20 apart. Odd
    // columns begin ten lower, so their webs fall between those of their neighbors: column 1, row
    // 1 is at 380, 182. Only a web's place in the list decides where it hangs, so an entry added
    // in the middle moves the ones after it. The silk threads come last, with both ends written
    // out.
    furnish: ({ site }) => {
      for (const [x, drop] of [
        [96, 9],
        [236, 16],
        [398, 6],
        [604, 12],
        [742, 18],
        [908, 8],
      ] as const)
        parcel(site, x, 94, drop);
      // Few of the webs in the middle are large, and none has the size of its neighbor.
      for (const [column, sizes] of [
        [1.4, 2.7, 1.3],
        [1.9, 1.5],
        [2.5, 1.3, 1.8],
        [1.4, 2.8],
        [1.7, 1.9, 1.4],
        [2.8, 1.5],
        [1.6, 1.3, 2],
        [2.3, 1.6],
        [1.3, 2.7, 1.4],
      ].entries())
        for (const [row, size] of sizes.entries())
          spinOn(site, [340 + column * 40, (column % 2 ? 162 : 152) + row * 20], size);
      // What holds the webs, each in its own way: to the wall above them, or to the edge below.
      for (const [x, y, toX, toY] of [
        [182, 195, 174, 199],
        [207, 196, 222, 199],
        [231, 148, 219, 131],
        [253, 146, 258, 128],
        [283, 148, 298, 134],
        [268, 186, 250, 199],
        [291, 172, 288, 142],
        [721, 146, 711, 126],
        [751, 149, 764, 136],
        [763, 186, 742, 199],
        [818, 188, 838, 199],
        [786, 172, 792, 130],
        [811, 160, 800, 141],
        [834, 146, 834, 124],
        [866, 162, 884, 141],
      ] as const)
        silk(site, [x, y], [toX, toY]);
    },
  }),
  // It is bolted onto a grate.
  f_quavra: like(wild, {
    ground: room => compass(room, 160, 146, 44, ['aqua', 'teal', 'petrol'], 0.9),
    furnish: ({ site }) => ticket(site, 94, 65),
  }),
  f_statue: like(wild, {
    furnish: room => {
      lightShaft(room, 200, 0, 140, 30, 'ice');
      // x % 4 makes each pair uneven: 166 and 230 give 8, 172 and 236 give 6.
      for (const x of [166, 172, 230, 236]) paleFlower(room.site, x, 138, 6 + (x % 4));
    },
  }),
  f_piano: like(wild, {
    style: { wall: { ...wild.wall, heights: [76, 26] } },
    furnish: ({ site }) => {
      // The board on which notes light up.
      site
        .box(106, 67, 108, 61, 'ink')
        .box(107, 68, 106, 59, 'bark')
        .box(107, 68, 106, 1, 'copper')
        .box(110, 71, 100, 53, 'pitch');
      organ(site, 82, 140, [44, 52, 60]);
      organ(site, 217, 140, [60, 52, 44]);
      // Both side ways lead into the rock.
      for (const x of [16, 280]) site.put(closedWall(24, 104, wild.wall), x, 132);
    },
  }),
  f_artifact: like(wild, {
    style: { floor: laid(slabs(20, 0.3), amethyst, { dark: 1.5, range: 1.9, warm: ['blush', 0.2] }) },
    ground: ({ site }) => runner(site, { x: 166, y: 136, width: 28, height: 46 }, ['honey', 'violet', 'plum']),
    furnish: room => {
      // The cord ends at row 71, which is 78 - 7, and the lamp drawn after it covers the joint.
      for (const x of [136, 226]) {
        room.site.box(x, 60, 1, 12, 'lilac');
        moonLamp(room.site, x, 78, 7, 'orchid');
      }
      lightShaft(room, 180, 30, 136, 18, 'orchid');
    },
  }),
  f_truth: like(wild, {
    style: { floor: laid(slabs(20, 0.3), midnight, { dark: 1.4, range: 1.7, warm: ['ice', 0.2] }) },
    ground: room => {
      for (const radius of [16, 28, 40]) compass(room, 80, 146, radius, ['white', 'sky', 'cobalt']);
    },
    furnish: ({ site }) => {
      // A star's number alone decides its place, with 1 or 2 as second argument so that across and
      // down don't get the same chance. Every third one is white, 12 of 34.
      for (let star = 0; star < 34; star++)
        site.box(
          46 + Math.floor(chanceAt(star, 1, 2) * 128),
          62 + Math.floor(chanceAt(star, 2, 2) * 34),
          1,
          1,
          star % 3 ? 'sky' : 'white',
        );
      moonLamp(site, 150, 76, 6, 'sky');
    },
  }),
  f_view: like(gallery, {
    style: {
      behind: room => {
        chasm(room);
        // The bridge that ends on the next platform once went on to here. The city needs the middle for itself.
        piers(room.site, 0, 160, 0, 160);
        piers(room.site, 841, 1000, 0, 160);
      },
    },
    lights: lookoutPosts.map(x => ({ x: x + 9, y: 104, rx: 72, ry: 44, strength: 0.75, warm: true })),
    ground: room => {
      runner(room.site, { x: 330, y: 96, width: 340, height: 28 }, ['amber', 'petrol', 'abyss']);
      compass(room, 500, 110, 34, ['honey', 'amber', 'copper']);
    },
    furnish: ({ site }) => {
      // drawLampLine paints on the bare canvas, whose corner is the corner of the frame, while
      // bellPost takes coordinates of the room. With a frame that begins at y = -40, row 47 of the
      // room is row 87 of the canvas.
      const { x: left, y: top } = site.frame;
      for (const [index, x] of lookoutPosts.entries()) {
        const next = lookoutPosts[index + 1];
        // The last post has no next and gets no line. Every line is drawn before both posts it
        // joins, so they cover its ends.
        if (next) drawLampLine(site.canvas, [x - left, 47 - top], [next - left, 47 - top], { sag: 7, color: 'copper' });
        bellPost(site, x, 80, 'amber');
      }
      for (const [x, awake] of [
        [76, false],
        [90, false],
        [103, true],
        [268, false],
        [742, true],
        [926, false],
        [940, false],
      ] as const)
        rooster(site, x, 64, awake);
    },
  }),
  f_plank: like(gallery, {
    gloom: dusk(220, 420),
    style: {
      behind: depth,
      floor: laid(rows(10, [40, 70]), planks, { dark: 2.2, range: 2.4 }),
    },
    furnish: room => {
      const { frame, site } = room;
      // The boards end one by one, and with them the edge: between them one sees how deep it is.
      const under = new Site(frame);
      // Only the site is exchanged, so depth paints the backdrop onto a spare picture with the
      // same frame. The rectangle copied from it wipes out the landing there, and has to be copied
      // before the boards are laid.
      depth({ ...room, site: under });
      for (let y = 60; y < 164; y++) for (let x = 163; x < 186; x++) site.set(x, y, under.get(x, y));
      // Six boards, ten pixels apart, each with its length past x = 160. The fourth is 34 long:
      // its fibres lose up to 5 for splinters, and the outer two another 2.
      for (const [row, long] of [9, 26, 15, 34, 4, 20].entries()) {
        const y = 80 + row * 10;
        for (let j = 0; j < 9; j++) {
          // Splinters: no two fibres are of one length.
          const end = long - Math.round(chanceAt(row, j, 14) * 5) - (j === 0 || j === 8 ? 2 : 0);
          const board = j === 0 ? 'clay' : row % 2 ? 'bark' : mix('bark', 'clay', 0.3);
          site.box(160, y + j, end, 1, board).box(160 + end, y + j, 2, 1, j % 3 ? 'sand' : 'clay');
        }
        // Two rows of ink, of which the next board covers the second as far as it reaches.
        site.box(160, y + 9, long - 1, 2, 'ink');
      }
    },
  }),
  f_village: like(yard, {
    // Row 0 gets darkest.half, row 30 half of that, and from row 60 on nothing.
    gloom: (_x, y) => darkest.half * Math.max(0, 1 - y / 60),
    style: { door: () => undefined },
    furnish: room => {
      yibbHouse(64, 74, ['navy', 'cobalt', 'cobalt', 'sky', 'ice'])(room);
      yibbHouse(254, 132, ['rust', 'copper', 'amber', 'honey', 'cream'], { x: 66, color: 'cobalt', open: true })(room);
      yibbHouse(404, 92, ['navy', 'cobalt', 'cobalt', 'sky', 'ice'])(room);
      drawLampLine(room.site.canvas, [60, 96], [262, 92], { sag: 8, color: 'copper', every: 14 });
      drawLampLine(room.site.canvas, [380, 92], [570, 96], { sag: 8, color: 'copper', every: 14 });
    },
  }),
  f_hub: like(yard, {
    // People talk in the doorway, and the lamp isn't above their heads.
    style: { door: doorway(0.18) },
    ground: room => compass(room, 220, 140, 42, ['honey', 'copper', 'plum']),
    furnish: room => {
      const house = drawHouse({
        size: [132, 100],
        wall: 44,
        roof: 44,
        ridge: 10,
        shape: 'dome',
        rime: false,
        tiles: ['ink', 'pine', 'moss', mix('moss', 'leaf', 0.5), 'leaf', 'lime'],
        boards: ['ink', 'bark', mix('bark', 'clay', 0.5), 'clay', mix('clay', 'sand', 0.5), 'sand'],
        door: { x: 74, color: 'moss', open: true },
        panes: [{ x: 96, curtain: 'coral' }],
        portholes: [[66, 36, 7]],
      });
      room.site.put(house, 446, 0);
      tools(room.site, 282, 70);
    },
  }),
  f_bird: like(gallery, {
    furnish: ({ site }) => {
      bellPost(site, 96, 120);
      bellPost(site, 1396, 120);
      // Where the old bridge's cables are tied to the landings.
      for (const x of [180, 1314])
        site
          .box(x, 145, 7, 9, 'ink')
          .box(x + 1, 146, 5, 7, 'copper')
          .box(x + 1, 146, 5, 1, 'honey')
          .box(x + 3, 149, 2, 2, 'ink');
    },
    // 700 is seven times 100, and both spans begin at 400. The posts and cable ties from furnish
    // lie well outside 400 to 1100.
    finish: picture => loop(picture, { x: 400, width: 700 }, { x: 400, width: 100 }),
    style: {
      behind: room => {
        chasm(room, evenCliffs);
        piers(room.site, 183, 1318, 150, 240);
      },
    },
    above: nearRails([
      [84, 176, 160],
      [1324, 1416, 160],
    ]),
  }),
  f_nereth: like(yard, {
    furnish: ({ site }) => {
      wayLamp(site, 38, 150, -1, ['rust', 'amber', 'honey']);
      wayLamp(site, 281, 150, 1, ['rust', 'amber', 'honey']);
    },
  }),
  f_kitchen: kitchen,
  f_moopy: like(yard, {
    furnish: ({ site }) => {
      drawLampLine(site.canvas, [190, 84], [356, 84], { sag: 9, color: 'violet', every: 10 });
      // Paper moons on a line between two posts, which stand on the wall.
      const sag = (x: number) => 40 + Math.round(14 * (1 - ((x - 268) / 78) ** 2));
      // The cord is a parabola: 40 at both ends, 54 in the middle at 268, and 49 at 222 and 314.
      // It is drawn before the posts, which cover its ends, and the lamps use the same sag, so
      // they follow if the cord is changed.
      for (let x = 190; x <= 346; x++) site.set(x, sag(x), 'orchid').set(x, sag(x) + 1, 'ink');
      for (const x of [188, 345])
        site
          .box(x - 1, 36, 5, 40, 'ink')
          .box(x, 37, 3, 39, 'violet')
          .box(x, 37, 1, 39, 'lilac')
          .box(x - 1, 35, 5, 3, 'lilac');
      for (const x of [222, 268, 314]) {
        site.box(x, sag(x), 1, 5, 'lilac');
        moonLamp(site, x, sag(x) + 10, 6, 'lilac');
      }
    },
  }),
  f_snail: like(yard, {
    // The track lies behind the fence.
    mend: floor => floor.mark({ x: 20, y: 80, width: 300, height: 100 }),
    ground: ({ site }) => {
      // Three lanes, as far as the fence.
      for (const y of [103, 124]) for (let x = 24; x < 316; x += 10) site.box(x, y, 6, 1, 'cream');
      site.box(22, 145, 296, 2, 'cream').box(48, 82, 2, 63, 'cream');
      // Squares of four pixels: i >> 2 and j >> 2 count them, and an odd sum is white. Drawn after
      // the lanes, whose dashes run through here.
      for (let j = 0; j < 64; j++)
        for (let i = 0; i < 12; i++) site.set(288 + i, 81 + j, ((i >> 2) + (j >> 2)) % 2 ? 'white' : 'ink');
    },
    furnish: ({ site }) => {
      // Under the jars, on a cord of their own.
      for (let x = 22; x < 318; x++)
        site.set(x, 57 + Math.round(3 * Math.abs(Math.sin(((x - 21) / 50) * Math.PI))), 'mist');
      // The cord above touches 57 at x = 21, 71, 121 and so on, and is lowest, at 60, halfway
      // between. That is where the lamps hang, at 46 and every 50 from there: keep both steps
      // equal.
      for (const [index, color] of (['coral', 'honey', 'aqua', 'lilac', 'lime', 'rose'] as const).entries())
        moonLamp(site, 46 + index * 50, 65, 4, color);
    },
  }),
  f_sullimoop: ghostHome,
  f_wendimoop: cousinHome,
  f_taxi: like(gallery, {
    plan: { solid: ['taxibarrier'] },
    style: {
      behind: ({ site }) => {
        river(site, { x: 0, y: -96, width: 320, height: 156 }, 'amber');
        for (const [x, y] of [
          [40, -100],
          [120, -104],
          [232, -102],
          [292, -98],
        ] as const)
          moonLamp(site, x, y, 3, 'amber');
      },
    },
    // The lamp of the landing, and what the water gives back of it.
    lights: [
      { x: 92, y: 24, rx: 60, ry: 50, strength: 0.6, warm: true },
      { x: 160, y: 40, rx: 190, ry: 120, strength: 0.62 },
    ],
    furnish: ({ site }) => bellPost(site, 92, 6, 'amber'),
  }),
  f_battle: like(gallery, {
    gloom: dusk(340, 180),
    // The same every 20 pixels, since this way is longer than it is.
    style: {
      behind: ({ site }) => suspension(site, 0, 1500, 106, 262, [150, 700, 1250]),
      floor: laid(evenPlates, steel, { dark: 2, range: 2.2 }),
      edge: { ...gallery.edge, drop: [12, 12] },
      lamps: undefined,
      adorn: undefined,
    },
    furnish: ({ site }) => bandages(site, 64, 172),
  }),
};
