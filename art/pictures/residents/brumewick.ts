/*
 * Draws the residents of one place. A drawing paints its parts on a canvas from back to front, so
 * a later part covers what lies below it. Where a figure comes in several looks, an outer function
 * takes the look and returns the drawing. Two values of the pose make things move: talks opens
 * mouths or flaps, and frame shifts limbs, flames and leaves. The table at the end joins the
 * drawings to ids, sizes and, for some, their own number of frames or ticks; one resident is
 * painted elsewhere and only posed here.
 */
import { blob, box, ellipse, lathe, pair, polygon, type Ramp, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { posed, talking } from '../people/pose';
import { torvash } from '../people/torvash';
import { type Draw, gaze, resident } from './resident';

/**
 * These are ramps of several tones, which part shades with. Names in quotes, such as 'clay' beside
 * clay, are single colors for fill, line and weave.
 */
const {
  amber,
  bark,
  cherry,
  clay,
  cobalt,
  copper,
  cream,
  gold,
  ice,
  iron,
  leaf,
  lilac,
  mint,
  navy,
  orchid,
  petrol,
  rose,
  rust,
  sand,
  sky,
  slate,
  steel,
  teal,
  violet,
  white,
} = stuff;

/** Toasters on feet, with a number on the belly; the slices jump when they speak. */
const toaster =
  (metal: Ramp, number: readonly string[]): Draw =>
  (c, { talks }) => {
    // The body starts at row 7 and is painted over the slices, so three rows of bread show at rest
    // (4 to 6) and six in speech (1 to 6). The lever goes up with them, from row 16 to 12.
    const up = talks ? 1 : 4;
    c.part(slate, [box(4, 24, 4, 5), box(14, 24, 4, 5)], { depth: 0 });
    c.part(sand, [box(5, up, 5, 9), box(12, up, 5, 9)], { depth: 1 });
    c.part(metal, lathe(11, '7,7 9,9.4 21,10 25,9.4'), { depth: 2 });
    c.rows(4, 8, ['oooooo.ooooooo']);
    c.rows(6, 11, ['oo......oo', 'ow......ow', 'oo......oo']);
    c.rows(9, 13, talks ? ['oooo', 'oCCo'] : ['o..o', '.oo.']);
    c.rows(7, 17, number);
    c.rows(19, talks ? 12 : 16, ['CC', 'CC']);
  };

const fish: Draw = (c, { talks }) => {
  c.part(orchid, blob('16,6 25,1 24,10 26,18 17,15'), { depth: 2 });
  c.part(rose, blob('3,14 8,5 15,3 20,9 20,18 15,26 8,25'), { depth: 3 });
  c.part(rose, lathe(12, '24,4 29,6'), { depth: 1 });
  c.rows(10, 9, ['owo', 'oWo']);
  c.rows(3, 13, talks ? ['CCC', 'CoC', 'CCC'] : ['CC', 'CC']);
  c.rows(6, 19, ['w.w.w.w.w', '.w.w.w.w.']);
  c.rows(9, 5, ['o.o']);
};
/** Without legs, since somebody's ears are right below. */
const letterbox: Draw = (c, { talks }) => {
  c.part(cherry, lathe(11, '2,5 5,8 8,9 25,9'), { depth: 3 });
  c.rows(5, 5, ['wo.......ow', 'oo.......oo']);
  c.part(slate, talks ? box(4, 11, 14, 8) : box(4, 12, 14, 3), { depth: 0 });
  if (talks) c.rows(6, 14, ['kkkkkkkkkk', 'kFFkkkkFFk', 'kkkkkkkkkk']);
  c.rows(7, 21, ['.y....y.', 'yyyyyyyy']);
};
const faun: Draw = (c, { talks }) => {
  for (const side of [-1, 1])
    c.fill(rope(`${12 + side * 3},23,.9 ${12 + side * 5},27,.9 ${12 + side * 3},31,.9`), 'clay');
  c.part(leaf, lathe(12, '14,4 19,5 25,6'), { depth: 2 });
  // pair adds the mirror image about the given x: the ear from 17 to 21 gets a twin from 7 to 3.
  c.part(sand, [ellipse(12, 10, 6, 5.6), pair(12, rope('17,10,1.6 21,12,1.1'))], { depth: 1 });
  c.part(clay, pair(12, rope('14,5,1 16,2,.8')), { depth: 0, raw: true });
  gaze(c, 12, 9, talks, { gap: 4, look: 'tired', cheeks: true });
};
const knittedWorm: Draw = (c, { talks }) => {
  const body = '27,22,3.4 22,17,3.8 16,21,4.2 10,17,4.6 9,9,5.6';
  c.part(mint, rope(body), { depth: 2 });
  // weave swaps one tone for another where the test holds. Both calls share a test, so the stripes
  // run on through the second tone of the yarn. The face comes later and stays free of them.
  c.weave('mint', 'rose', (x, y) => (x + y) % 6 < 2);
  c.weave('jade', 'magenta', (x, y) => (x + y) % 6 < 2);
  gaze(c, 9, 7, talks, { gap: 4 }).part(white, ellipse(9, 3.4, 2.2), { depth: 1 });
};

/** The ice-cream vendor keeps one place behind the cart; only the look changes. */
const vendorLooks = { Happi: 'glad', Sad: 'tired', Curious: 'round', Shocked: 'wide' } as const;
const cart: Draw = c => {
  c.part(rose, box(18, 23, 21, 11), { depth: 2 });
  // x > 17 keeps the stripes on the cart, which begins at 18, whatever stands to its left. White
  // falls on 18 to 20, 24 to 26 and so on.
  c.weave('rose', 'white', x => x % 6 < 3 && x > 17);
  c.part(white, box(17, 21, 23, 3), { depth: 1 });
  c.part(slate, [ellipse(23, 35, 3), ellipse(34, 35, 3)], { depth: 1 });
  c.fill(rope('39,21,.8 39,3,.8'), 'fog');
  c.part(ice, lathe(34, '1,.8 3,5 5,6'), { depth: 1 });
};
/** Nobody is behind it, and there is a pale spot on the sign where the cone was. */
const shutCart: Draw = (c, pose) => {
  cart(c, pose);
  c.part(slate, box(19, 18, 19, 3), { depth: 1 });
  // The legs go in first, since the board reaches down to row 30 and has to cover their upper
  // ends, which start at row 27.
  c.fill([rope('5,27,.7 4,37,.7'), rope('12,27,.7 13,37,.7')], 'clay');
  c.part(sand, box(3, 18, 11, 13), { depth: 1 });
  c.rows(6, 21, ['.www.', '.www.', 'wwwww', '.www.', '.www.', '..w..', '..w..']);
};
const frostello =
  (mood: keyof typeof vendorLooks): Draw =>
  (c, pose) => {
    const { talks } = pose;
    // Only the curious look leans, two pixels to the right, and body, head, hat and face all take
    // the shift. The wings further down are set about a plain 12, which fits because the looks
    // that raise them have no lean.
    const lean = mood === 'Curious' ? 2 : 0;
    c.part(navy, lathe(12 + lean, '12,6 18,8.6 30,9 36,7'), { depth: 3 });
    c.part(white, lathe(12 + lean, '17,4 24,6.4 35,5'), { depth: 1 });
    c.part(navy, ellipse(12 + lean, 13, 7.6, 6.6), { depth: 2 });
    c.part(white, ellipse(12 + lean, 14.4, 5.4, 4.4), { depth: 1, line: false });
    c.part(sand, polygon(`${7 + lean},8 ${17 + lean},8 ${12 + lean},0`), { depth: 1 });
    c.weave('sand', 'clay', (x, y) => (x + y) % 3 === 0 && y < 9);
    // The beak is set by hand, so gaze is told to leave the mouth out. Shock keeps it open even
    // when he is silent.
    gaze(c, 12 + lean, 11, talks, { gap: 4, look: vendorLooks[mood], mouth: false }).rows(
      11 + lean,
      15,
      talks || mood === 'Shocked' ? ['yy', 'CC', 'aa'] : ['yy', 'aa'],
    );
    if (mood === 'Happi') c.part(navy, pair(12, rope('18,20,1.8 21,13,1.6')), { depth: 1 });
    // Both wings at his cheeks.
    if (mood === 'Shocked') c.part(navy, pair(12, rope('20,24,2 17,17,1.7')), { depth: 1 });
    // The cart comes after him, so it hides the side of his body that reaches past x = 17: he is
    // up to 9 wide to each side of 12.
    cart(c, pose);
    c.rows(23, 14, ['.uu.....MM..', 'uuuu...MMMM.', 'uuuu...MMMM.', '.dd.....dd..', '.dd.....dd..', '..d......d..']);
  };

const greatdog =
  (glad: boolean): Draw =>
  (c, { frame }) => {
    // Three steps of a breath: up is 3, 2 and 0 for frames 0, 1 and 2. It is added to y, so 3 is
    // the lowest place. Head and shoulders move by it while hem, locks and front paws stay. With
    // six frames the breath runs twice.
    const pose = frame % 3;
    const up = pose === 2 ? 0 : 3 - pose;
    c.part(cream, blob(`23,${8 + up} 35,${13 + up} 41.4,26 41.6,42 4.4,42 4.6,26 11,${13 + up}`), { depth: 4 });
    // Locks from the hem up, each over the tips of those below it.
    for (const [row, y] of [36, 31, 26, 21].entries())
      for (let x = 8 + (row % 2) * 3 + row; x < 40 - row; x += 6)
        c.part(x > 33 ? stuff.sand : cream, rope(`${x},${y},2.4 ${x + (x - 23) * 0.1},${y + 6},.8`), {
          depth: 1,
          line: 'sand',
        });
    c.part(cream, ellipse(23, 17 + up, 11, 9), { depth: 2 });
    c.part(sand, pair(23, rope(`33.4,${12 + up},2 36.4,${17 + up},2.6 35,${22 + up},2.2`)), { depth: 2 });
    c.rows(16, 14 + up, [
      glad ? '.oo........oo.' : '.wo........ow.',
      glad ? 'o..o......o..o' : '.oo........oo.',
      '.....oooo.....',
      '......oo......',
      glad ? '....oRRRRo....' : '....o....o....',
      glad ? '.....RRRR.....' : '.....oooo.....',
    ]);
    c.part(steel, lathe(23, `${1 + up},4 ${8 + up},6`), { depth: 2 });
    c.part(cream, [ellipse(14, 40, 5, 2.6), ellipse(32, 40, 5, 2.6)], { depth: 1, line: 'clay' });
  };
const hare: Draw = (c, { talks }) => {
  c.part(sand, [rope('8,9,2 6,3.1,1.9'), rope('14,9,2 17,3.6,1.9')], { depth: 1 });
  c.part(sand, [ellipse(7, 29, 3, 1.6), ellipse(15, 29, 3, 1.6)], { depth: 1 });
  c.part(teal, lathe(11, '17,5 22,7 28,6.4'), { depth: 2 });
  c.weave('teal', 'cream', (_, y) => y % 5 === 1);
  c.part(sand, ellipse(11, 13, 6.6, 5.6), { depth: 1 });
  gaze(c, 11, 11, talks, { gap: 4 }).rows(10, 14, ['mm']);
};
const wolf: Draw = (c, { talks }) => {
  c.part(sky, rope('21,31,2 26,31,3 28,25,2.6 27,19,1.2'), { depth: 2 }).fill(ellipse(27.4, 21, 1.8), 'white');
  c.part(sky, [rope('11,28,2.4 11,38,2.2'), rope('20,28,2.4 20,38,2.2')], { depth: 1 });
  c.fill([box(9, 37, 4, 3), box(18, 37, 4, 3)], 'white');
  c.part(sky, lathe(15.5, '14,6 20,9 30,8'), { depth: 3 });
  c.part(
    sky,
    [
      polygon('7.6,10 7,0 14,6'),
      polygon('23.4,10 24,0 17,6'),
      ellipse(15.5, 10, 8, 6.4),
      pair(15.5, polygon('22,9 26,14 21,15')),
    ],
    { depth: 2 },
  );
  c.fill([polygon('9,7 8.4,2.6 11.6,6'), polygon('22,7 22.6,2.6 19.4,6')], 'navy');
  c.part(white, [ellipse(15.5, 13, 4.6, 3), ellipse(12, 12, 3, 2), ellipse(19, 12, 3, 2)], { depth: 0 });
  gaze(c, 15.5, 8, talks, { gap: 5 });
  // A scarf, knitted by whoever sits farthest from the door; the ice is for the rest.
  c.part(cherry, [rope('9.4,17,1.7 15.5,18.6,1.8 21.6,17,1.7')], { depth: 1 });
  // The block comes after body, head and scarf, as he holds it before him. The paws are painted
  // last so that they lie on its edges, at 6 and 25.
  c.part(ice, box(5, 20, 21, 12), { depth: 3, line: 'cobalt' })
    .fill([box(5, 20, 21, 2)], 'white')
    .rows(8, 23, ['w..w....', 'w.......', '......S.', '.....S..', '....S..w'])
    .part(sky, [ellipse(6, 28, 2.6), ellipse(25, 28, 2.6)], { depth: 1 });
};
/** He burns down a little every night, and is poured anew in spring. */
const innkeeper: Draw = (c, { frame, talks }) => {
  c.part(gold, [ellipse(9.6, 31.6, 8.4, 2.8), rope('16,30,1 18.8,28.6,1 18.8,32,1')], { depth: 1 });
  c.part(cream, [rope('6.4,14,1.6 3.6,6,1.9'), rope('13.6,14,1.6 16.4,6,1.9')], { depth: 1 });
  c.rows(3, 5, ['m............m', 'm............m', 'm............m']);
  c.part(cream, lathe(10, '12,6 13,6 31,6'), { depth: 2 });
  c.part(cream, [rope('4.4,13,1.5 3.8,18,1.7'), rope('16,13,1.4 16.2,24,1.8'), ellipse(5, 30, 3, 1.6)], { depth: 1 });
  c.rows(5, 12, ['.dBBBBBBd.', '..dddddd..']);
  c.rows(9, 10, ['bb', 'bb']);
  // Two flames take turns by odd and even frames. One begins at row 2, the other at row 3, and
  // their tips are a pixel apart sideways, so the light flickers.
  c.rows(
    7,
    frame % 2 ? 2 : 3,
    frame % 2
      ? ['...c..', '..cac.', '.caayc', '.aywya', '.aywya', '..aya.']
      : ['..c...', '.cac..', 'cayaac', 'aywya.', 'aywya.', '.aya..'],
  );
  gaze(c, 10, 16, talks, { gap: 4, mouth: talks ? 5 : false, cheeks: true }).rows(8, 19, ['.mm.', 'o..o', '.ww.']);
};
const owl: Draw = (c, { talks }) => {
  c.part(violet, lathe(13, '8,7 14,9.4 24,9'), { depth: 3 });
  c.part(lilac, lathe(13, '15,5 20,6 24,5'), { depth: 1 });
  c.part(violet, [polygon('5,9 5,2 12,6'), polygon('21,9 21,2 14,6'), ellipse(13, 9, 8.4, 6.4)], { depth: 2 });
  c.part(cream, pair(13, ellipse(17, 9, 3.6)), { depth: 1 });
  c.rows(8, 8, ['oo......oo', 'oo......oo']);
  c.rows(12, 11, talks ? ['yy', 'CC', 'aa'] : ['yy', 'aa']);
  c.fill(rope('21,20,.8 25,13,.8'), 'honey');
  c.rows(25, 11, ['o']);
};
const librarian: Draw = (c, { talks }) => {
  c.part(orchid, pair(20, blob('23,21 33,20 36.6,25 31,29 23,28')), { depth: 2 });
  c.part(orchid, pair(20, blob('22,19 27,9 36,4.6 38.4,9 37,18 30,22')), { depth: 2 });
  // Orchid is on the wings alone at this point, so nothing else gets speckled. The test uses x * x
  // and does not mirror: at row 11 it holds for x = 11 but not for 29, and so the two wings differ
  // a little.
  c.weave('orchid', 'violet', (x, y) => (x * x + y * 3) % 11 === 0);
  // Three discs in one place, the largest first; the other way round the small ones would vanish.
  for (const side of [-1, 1])
    c.fill(ellipse(20 + side * 12.5, 13, 3), 'cream')
      .fill(ellipse(20 + side * 12.5, 13, 2), 'amber')
      .fill(ellipse(20 + side * 12.5, 13, 1), 'ink');
  c.part(petrol, lathe(20, '17,5 21,7.4 29,8.4'), { depth: 2 });
  c.weave('petrol', 'teal', (x, y) => (x + y) % 5 === 0);
  // Soft collar, feathered feelers, reading glasses.
  c.part(white, [ellipse(16, 17.4, 3.4, 2.4), ellipse(24, 17.4, 3.4, 2.4), ellipse(20, 18.4, 3.6, 2.4)], {
    depth: 1,
    line: 'fog',
  });
  c.rows(9, 1, [
    'd.d...........d.d',
    '.ddd.........ddd.',
    'ddd...........ddd',
    '..dd.........dd..',
    '....d.......d....',
  ]);
  c.part(cream, ellipse(20, 10.6, 5.6, 5.2), { depth: 1 });
  // The glasses bring the eyes with them, so gaze is not called for this face.
  c.rows(14, 8, ['yyyyy..yyyyy', 'ywooyyyywooy', 'yoooy..yoooy', 'yyyyy..yyyyy']);
  c.rows(18, 13, talks ? ['oooo', 'oCCo'] : ['.oo.']);
};
const rock =
  (tone: Ramp, look: 'angry' | 'tired'): Draw =>
  (c, { talks }) => {
    c.part(tone, blob('3,20 4,9 11,3 20,4 26,11 27,20 15,22'), { depth: 4 });
    c.rows(5, 8, ['s.', 'ss']);
    c.rows(20, 13, ['ss', '.s']);
    // Both moods share this face and only the brows tell them apart. Angry ones fall towards the
    // middle, from row 8 to 11; tired ones rise towards it, from 10.6 to 9.
    gaze(c, 15, 12, talks, { gap: 5, mouth: 4 }).fill(
      pair(15, rope(look === 'angry' ? '17,11,.9 22,8,1' : '17,9,.9 22,10.6,1')),
      'ink',
    );
  };
const bookmouse: Draw = (c, { talks }) => {
  c.part(iron, ellipse(14, 18, 8, 7), { depth: 2 });
  c.part(iron, pair(14, ellipse(20, 6, 4.4)), { depth: 1 });
  c.part(rose, pair(14, ellipse(20, 6, 2.2)), { depth: 0, line: false });
  c.part(iron, ellipse(14, 11, 6.6, 5.4), { depth: 1 });
  gaze(c, 14, 9, talks, { gap: 4 })
    .rows(13, 12, ['mm'])
    .part(cream, box(5, 18, 18, 6), { depth: 1 })
    .rows(6, 17, ['kkk.kk.kkkk.kk.k'])
    .fill(box(13, 18, 1, 6), 'clay');
};
const hedgehog: Draw = (c, { talks }) => {
  c.part(clay, box(4, 25, 20, 9), { depth: 1 });
  c.rows(5, 28, ['bbbbbbbbbbbbbbbbbb']);
  // A circle of radius 10 with 13 waves of 1.6, so the edge runs between 8.4 and 11.6. The 13 must
  // stay a whole number: otherwise the outline would jump on the left, where the angle turns from
  // pi to -pi.
  c.part(
    bark,
    where((x, y) => Math.hypot(x - 14, y - 14) < 10 + 1.6 * Math.sin(Math.atan2(y - 14, x - 14) * 13)),
    { depth: 3 },
  );
  c.part(sand, ellipse(13, 16, 6.6, 6.6), { depth: 1 });
  gaze(c, 13, 14, talks, { gap: 4, look: 'angry' }).part(
    sand,
    rope(talks ? '21,16,1.5 26,9,1.4' : '21,17,1.5 26,14,1.4'),
    { depth: 1 },
  );
};
const punk: Draw = (c, { talks }) => {
  // He brings his own stool, which hides the one that is screwed to the floor.
  c.part(steel, box(12, 23, 3, 12), { depth: 1 })
    .fill(box(8, 33, 10, 3), 'iron')
    .fill(box(8, 33, 10, 1), 'fog');
  c.part(cherry, ellipse(13, 21.6, 6, 3.4), { depth: 1 });
  c.part(copper, pair(10, ellipse(16, 5.4, 2.6)), { depth: 1 }).fill(pair(10, ellipse(16, 5.4, 1.2)), 'salmon');
  c.part(slate, lathe(10, '15,6 18,7 22,6'), { depth: 2 });
  // Cheeks full of seeds; he shares them with nobody.
  c.part(copper, [ellipse(10, 10.6, 7, 5.6), pair(10, ellipse(15, 13, 4, 3.8))], { depth: 1 });
  c.part(cream, [pair(10, ellipse(15, 13.6, 3.2, 2.7)), ellipse(10, 12.6, 2.6, 2.4)], { depth: 0, line: false });
  c.part(['magenta', 'rose', 'blush'], polygon('7,7 3,1.6 7.4,3 10,0.4 12.6,3 17,1.6 13,7 10,9'), {
    depth: 1,
    raw: true,
    line: 'wine',
  });
  c.rows(5, 8, ['wo......ow', 'oo......oo', 'oo......oo']).rows(9, 10, ['RR']);
  // The teeth are in both versions; only the last row changes with speech.
  c.rows(8, 12, talks ? ['oooo', 'owwo', 'owwo', 'oCCo'] : ['oooo', 'owwo', 'owwo', '.oo.']);
  c.rows(4, 18, ['f.f.f.f.f.f.f']).part(copper, [ellipse(6, 20, 1.7), ellipse(14, 20, 1.7)], {
    depth: 0,
    line: 'pitch',
  });
  c.rows(5, 22, ['mmm...mmm']);
};
const plainRabbit: Draw = (c, { talks }) => {
  c.part(white, ellipse(19.6, 26, 3), { depth: 1 });
  c.part(white, [rope('8.4,11,1.9 7,3.6,1.9'), rope('14,11,1.9 17,5,2 20.4,8,1.5')], { depth: 1 });
  c.rows(7, 3, ['m', 'm', 'm', 'm']);
  c.part(white, ellipse(11.5, 24, 8, 7), { depth: 2 });
  // White lies on white from here on, so a fog outline parts head, paws and feet from the body.
  c.part(white, ellipse(11.5, 13.6, 7, 5.6), { depth: 2, line: 'fog' });
  gaze(c, 11.5, 11, talks, { gap: 5, cheeks: true }).rows(11, 14, ['mm']);
  c.part(white, [ellipse(9, 22.4, 2, 2.6), ellipse(14, 22.4, 2, 2.6)], { depth: 1, line: 'fog' });
  // Hind feet, soles up.
  c.part(white, [ellipse(6, 30, 4.4, 3), ellipse(17, 30, 4.4, 3)], { depth: 1, line: 'fog' });
  c.rows(4, 29, ['m.m........m.m', '.mm........mm.']);
};
const redbird: Draw = (c, { talks }) => {
  c.part(amber, [rope('9,23,.8 9,27,.8'), rope('14,23,.8 14,27,.8')], { depth: 0 });
  c.part(cherry, [ellipse(11.5, 17, 8, 7.4), rope('17,19,2.4 23,16,1.6')], { depth: 3 });
  c.part(cherry, [ellipse(10.5, 8.6, 6, 5.6), polygon('9,5 12,0 14,5')], { depth: 2 });
  c.part(amber, polygon('5,8 1,10 5,11'), { depth: 0, raw: true });
  // The beak above stands in for the mouth that gaze leaves out; speech only adds a lower half to
  // it.
  gaze(c, 9.5, 7, talks, { gap: 3, mouth: false });
  if (talks) c.rows(1, 11, ['aa', '.a']);
};
const leek: Draw = (c, { frame }) => {
  // One entry for each of the four frames that the table at the end asks for. A fifth frame would
  // give undefined here, and the paths below would contain NaN.
  const open = [0, 1, 2, 0][frame];
  // In the last frame leaves and the top of the stem are 12 rows lower and the face is gone: the
  // leek hides in the earth, whose two rows are painted last to cover its foot.
  const sunk = frame === 3 ? 12 : 0;
  c.part(
    leaf,
    [
      rope(`12,${13 + sunk},2 ${6 - open},${5 + sunk},2.2 ${3.4 + open},${2.4 + sunk},1`),
      rope(`12,${13 + sunk},2 ${18 + open},${5 + sunk},2.2 ${20.6 - open},${2.4 + sunk},1`),
      rope(`12,${13 + sunk},2.2 12,${3 + sunk},1.6`),
    ],
    { depth: 1 },
  );
  c.part(white, lathe(12, `${12 + sunk},3.6 ${18 + sunk},5 30,5.6`), { depth: 2 });
  // Speech follows the frame here, not talks: frames 1 and 2, in which the leaves bend, count as
  // talking.
  if (frame < 3) gaze(c, 12, 18, frame > 0, { gap: 3 });
  c.rows(6, 28, ['B.B.B.B.B.B.B', '.B.B.B.B.B.B.']);
};
const caramel: Draw = (c, { talks }) => {
  c.part(gold, [polygon('7,13 1,7 2,19'), polygon('22,13 29,7 28,19')], { depth: 1 });
  c.part(amber, [ellipse(14.5, 13, 8.6, 8)], { depth: 2 });
  c.weave('amber', 'honey', (x, y) => (x + y) % 6 < 2);
  gaze(c, 14.5, 11, talks, { gap: 4, cheeks: true }).part(rust, [box(11, 20, 2, 4), box(17, 20, 2, 4)], { depth: 0 });
};
const greyhound =
  (she: boolean): Draw =>
  (c, { frame }) => {
    const cloak = she ? violet : cobalt;
    const coat = she ? cream : steel;
    // The feet slide apart by a pixel each per frame: at frame 2 they are at 10 and 21 instead of
    // 12 and 19.
    c.part(coat, [ellipse(12 - frame, 40, 3, 1.6), ellipse(19 + frame, 40, 3, 1.6)], { depth: 1 });
    c.part(cloak, lathe(15.5, '17,4 23,8 33,9.4 39,10'), { depth: 3 });
    c.fill([rope('12,25,.5 10,36,.5'), rope('19,25,.5 21,36,.5')], cloak[0]).fill(box(6, 37, 19, 1), 'honey');
    // Each of the two wears one half of a shape. Hers is made by turning the rows round, '..R'
    // into 'R..', so that its straight side is on the left and would meet the straight side of
    // his.
    c.rows(
      14,
      28,
      she ? ['.RR', 'RRR', '.RR', '..R'].map(row => [...row].reverse().join('')) : ['.yy', 'yyy', '.yy', '..y'],
    );
    c.part(coat, rope('15,18,2.6 15,9,3'), { depth: 1 });
    c.part(coat, [ellipse(15, 8, 4.6, 4.4), rope('17,10,2.2 23,11.6,1.5')], { depth: 1 });
    c.part(coat, rope('11,7,1.4 8,10,1.2'), { depth: 1 });
    c.rows(16, 7, ['oo', 'oo']);
    c.rows(23, 10, ['oo']);
    c.rows(13, 20, ['yy', 'ya']);
    // The return keeps the axe below for him alone.
    if (she) {
      c.rows(12, 2, ['R.R', 'RRR']);
      return;
    }
    // The axe of both.
    c.fill(rope('27,41,.9 27,4,.9'), 'clay');
    c.part(steel, polygon('27,8 29,8 32,3 32,18 29,14 27,14'), { depth: 1 });
  };
const vesto: Draw = (c, { frame, talks }) => {
  c.part(copper, rope('22,30,1.6 27,30,1.5 29,26,1.1'), { depth: 1 });
  c.part(copper, [rope('14,30,3 12,35,2'), rope('20,30,3 22,35,2')], { depth: 1 });
  c.part(white, [ellipse(11.5, 37, 3.4, 1.9), ellipse(22.5, 37, 3.4, 1.9)], { depth: 1 });
  c.part(iron, lathe(17, '18,6 22,7.6 28,5.6 32,6.4'), { depth: 2 });
  c.rows(13, 18, ['wwwwwwww', '.wwwwwf.', '..wwwf..', '...wf...']);
  c.rows(11, 28, ['ppppyypppppp']);
  // 1 in even frames, 0 in odd ones. Forearm, blade, guard and glove on the sword side all take it
  // off their y; a part that did not would come loose from the rest.
  const up = 1 - (frame % 2);
  c.part(copper, [rope('10,21,2 5,24,1.6 8,28,1.5'), rope(`24,21,2 29,${24 - up},1.6 31,${21 - up},1.5`)], {
    depth: 1,
  });
  // The sword has 20 rows: a tip, 15 of blade, one of guard and three of grip. The guard row is at
  // 3 - up + 16 = 19 - up, just where the next line puts the wider guard.
  c.rows(30, 3 - up, ['.w.', ...Array(15).fill('wwf'), 'yyyyy'.slice(0, 3), '.b.', '.b.', '.b.']);
  c.rows(28, 19 - up, ['yyyyyyy']);
  c.part(white, [ellipse(9, 28.4, 2), ellipse(31.4, 21.6 - up, 2.2)], { depth: 1 });
  c.part(copper, ellipse(17, 10, 7.4, 6.6), { depth: 1 });
  c.part(cream, [ellipse(13.6, 14, 3.8, 3.2), ellipse(20.4, 14, 3.8, 3.2), ellipse(17, 12, 3, 2.6)], { depth: 1 });
  c.rows(14, 11, ['oooooo', '.oooo.', '..oo..', '.o..o.']);
  if (talks) c.rows(15, 16, ['RRRR', '.RR.']);
  c.part(bark, blob('9,9 11,4 17,2 23,4 25,9 22,11 20,9 17,11 14,9 12,11'), { depth: 0, line: false });
  c.part(rust, pair(17, blob('23,4 27,5 30,10 29,16 26,17 24.6,11')), { depth: 1, line: 'ink' });
};
const heron: Draw = (c, { frame, talks }) => {
  c.part(amber, [rope('13,27,.8 13,38,.8'), rope('18,27,.8 18,38,.8')], { depth: 0 });
  c.part(steel, [ellipse(16, 23, 8, 6.4), rope('22,24,2.4 28,27,1.4')], { depth: 3 });
  c.part(steel, rope('12,20,2 10,14,1.6 13,9,2.2'), { depth: 1 });
  c.part(steel, ellipse(13, 8, 3.6, 3.2), { depth: 1 });
  c.part(amber, polygon('11,8 2,10 11,10'), { depth: 0, raw: true });
  c.rows(11, 7, ['oo', 'wo']);
  if (talks) c.rows(4, 11, ['aaaaaa']);
  c.fill(rope('24,22,.8 24,3,.8'), 'clay');
  // Only the tip of the canopy nods, one row lower in odd frames, while its rim stays put. It is
  // painted after the pole to cover the upper end.
  c.part(cherry, lathe(24, `${1 + (frame % 2)},1 3,6 6,9 7.4,9`), { depth: 2 });
  c.weave('cherry', 'white', x => x % 6 < 2 && x > 14);
};

/**
 * An entry gives width, height and drawing. The drawings use fixed coordinates, so a size cannot
 * be changed alone: greatdog, for one, is built about x = 23, half of its 46. The ids of the
 * vendor's moods are made from the keys of vendorLooks, so a new key there adds an entry here and
 * a renamed one changes its id.
 */
export const brumewick = {
  ionRiverboi: resident(36, 40, heron),
  ionS98: resident(22, 30, toaster(steel, ['ooo.ooo', 'o.o.o.o', 'ooo.ooo', '..o.o.o', 'ooo.ooo'])),
  ionF86: resident(22, 30, toaster(copper, ['ooo.ooo', 'o.o.o..', 'ooo.ooo', 'o.o.o.o', 'ooo.ooo'])),
  ionSBeautifulfish: resident(27, 31, fish),
  ionSBigmouth: resident(22, 27, letterbox),
  ionSFaun: resident(24, 33, faun),
  ionSFlurwyrm: resident(32, 27, knittedWorm),
  ionSFrostello: resident(41, 39, shutCart),
  ...Object.fromEntries(
    Object.keys(vendorLooks).map(mood => [
      `ionSFrostello${mood}`,
      resident(41, 39, frostello(mood as keyof typeof vendorLooks)),
    ]),
  ),
  ionSGreatdog: resident(46, 44, greatdog(false), { ticks: 15 }),
  ionSGreatdogHapp: resident(46, 44, greatdog(true), { frames: 6, ticks: 8 }),
  ionSHoppet: resident(22, 31, hare),
  ionSIcewolf: resident(31, 41, wolf),
  ionSInnkeep: resident(21, 35, innkeeper),
  ionSKakurolady: resident(28, 26, owl),
  ionSLibrarian: resident(40, 30, librarian),
  ionSMoonrocks1: resident(30, 24, rock(steel, 'angry')),
  ionSMoonrocks2: resident(30, 24, rock(iron, 'tired')),
  ionSNibbelo: resident(28, 26, bookmouse),
  ionSPolitics: resident(29, 35, hedgehog),
  ionSPunkhamster: resident(20, 37, punk),
  ionSRabbit: resident(24, 34, plainRabbit),
  ionSRedbird: resident(26, 29, redbird),
  ionSSproutlin: resident(24, 31, leek, { frames: 4 }),
  ionSSweetie: resident(30, 26, caramel),
  ionSTarrak: resident(33, 43, greyhound(false), { ticks: 5 }),
  ionSTarrelina: resident(33, 43, greyhound(true), { ticks: 5 }),
  // The calls of resident run when this module loads. This entry is a function, so torvash is
  // posed only when someone calls it.
  ionSTorvash: () => talking(torvash, posed({})),
  ionSVesto: resident(36, 40, vesto),
};
