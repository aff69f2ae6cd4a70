/*
 * Paints the props of a stage show: a cable that tears, a disc jockey with two records, quiz
 * buttons, a break card and a tape sign. Each drawing function starts on a fresh Canvas and works
 * from back to front, since later layers cover earlier ones. The table at the end wraps these
 * functions in once or frames, so nothing is painted until a picture is asked for, and the frame
 * number decides what changes.
 */
import { box, Canvas, ellipse, hex, lathe, polygon, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { frames, once, type Pictures } from './stage';

const { plum, white } = stuff;

// ---- What a show needs.

/** A mask, not a picture: red becomes black, blue becomes white, nothing stays nothing. */
const cable = (frame: number) => {
  const c = new Canvas(180, 28).fill(box(0, 0, 180, 28), 'black');
  // In frame 0 both halves reach x 90 and meet as one cable; in frame 2 they stop at x 62 and go
  // on at x 118. Even in the middle the curve would only come down to 4 + 20 * 0.9 = 22, which
  // leaves room for the thickness within 28 rows.
  const [gap, sag] = [frame * 14, 14 + frame * 3];
  // The sine is 0 at x 0 and x 180, so both ends stay at y 4 however deep the cable sags.
  const hang = (from: number, to: number, thick: number) =>
    where((px, y) => px >= from && px <= to && Math.abs(y - 4 - sag * Math.sin((px / 180) * Math.PI) * 0.9) < thick);
  // Wide red first, narrow blue on top: red remains as an edge on both sides. In the other order
  // the blue would vanish.
  for (const [thick, tone] of [
    [3, 'ff0000'],
    [1.4, '0000ff'],
  ] as const)
    c.fill([hang(0, 90 - gap, thick), hang(90 + gap, 180, thick)], hex(tone));
  return c;
};

/** The light on a record changes sides as it turns. */
const record = (frame: number) => {
  const c = new Canvas(8, 6).rows(0, 0, ['..oooo..', '.ooooio.', 'oooRRoio', 'oioRRooo', '.oioooo.', '..oooo..']);
  return frame ? c.mirrored() : c;
};
/** Nods behind two records, and pushes one of them to and fro. */
const dj = (frame: number) =>
  new Canvas(22, 16)
    .rows(4, 6, ['hvvvvvvvvvvvvP'])
    .rows(4, frame, [
      '....wwwwwf....',
      '...wjjjjjjf...',
      '..wjjjjjjjgf..',
      '.uRooooooooRR.',
      'uuRoqQooqQoRRV',
      'RRRoMMMMMjoRRV',
      '.RVoowwwwooVV.',
    ])
    .rows(0, 7, [
      '..FFFFFFFFFFFFFFFFFF..',
      '.ffffffffffffffffffff.',
      'ffffffffffffffffffffff',
      'ffffffffffyFffffffffff',
      'ffffffffffFqffffffffff',
      'ffffffffffffffffffffff',
      'ffffffffffffffffffffff',
      'wwwwwwwwwwwwwwwwwwwwww',
      'PvyvRvqvyvRvqvyvRvqvvP',
    ])
    .put(record(frame), 1, 8)
    .put(record(frame).swap({ rose: 'aqua', blush: 'ice' }), 13, 8)
    .rows(frame ? 3 : 1, 7, ['..hvP', '.ohvP', 'oMMMj', 'oMMMj', 'oMoMo']);
/** Shot, he plays in other lights: each tone has one that is as bright, or he would sink into the black behind him. */
const inverted = (c: Canvas) =>
  c.swap({
    mint: 'salmon',
    blush: 'ice',
    jade: 'coral',
    moss: 'cherry',
    ink: 'plum',
    aqua: 'lime',
    ice: 'cream',
    white: 'honey',
    bone: 'amber',
    rose: 'aqua',
    magenta: 'teal',
    orchid: 'lime',
    violet: 'leaf',
    plum: 'moss',
    mist: 'lilac',
    fog: 'orchid',
    iron: 'violet',
    slate: 'plum',
    honey: 'sky',
  });

/**
 * The frame number is the index, so this order is the order of the frames, and the length must
 * match the 4 given to frames below.
 */
const quizSigns = [
  ['..ww..', '.w..w.', '.wwww.', '.w..w.', '.w..w.'],
  ['.www..', '.w..w.', '.www..', '.w..w.', '.www..'],
  ['..www.', '.w....', '.w....', '.w....', '..www.'],
  ['.www..', '.w..w.', '.w..w.', '.w..w.', '.www..'],
];
const quizButton = (index: number) => {
  // Enlarged three times, from 6 by 5 to 18 by 15, which at 12,13 sits around the middle of the
  // button.
  const sign = new Canvas(6, 5).rows(0, 0, quizSigns[index]).scaled(18, 15);
  return new Canvas(40, 40)
    .part(['fog', 'mist', 'white'], ellipse(20, 20, 18.6), { depth: 4, line: 'fog' })
    .fill(ellipse(20, 20, 14), 'iron')
    .put(sign, 12, 13)
    .outline('white');
};

/** The only minutes without danger: a cup that steams beside a clapperboard. */
const breakCard = () => {
  const c = new Canvas(160, 130).part(plum, box(2, 2, 156, 126), { depth: 2, line: false });
  // The rays start 30 degrees apart and are 0.26 radians, about 15 degrees, wide, so rays and gaps
  // look equal. Their length of 130 exceeds the 106 pixels to the farthest corner, which keeps
  // their flat ends out of sight.
  for (let ray = 0; ray < 12; ray++) {
    const turn = (ray * Math.PI) / 6;
    c.fill(
      polygon(
        `80,70 ${80 + 130 * Math.cos(turn)},${70 + 130 * Math.sin(turn)} ${80 + 130 * Math.cos(turn + 0.26)},${70 + 130 * Math.sin(turn + 0.26)}`,
      ),
      'violet',
    );
  }
  // The border has to follow the rays, which run past the edge and would cover it.
  c.fill(
    where((px, y) => px < 4 || y < 4 || px > 156 || y > 126),
    'honey',
  );
  c.part(white, [lathe(74, '56,27 70,26 84,18 92,13'), ellipse(74, 96, 34, 4)], { depth: 6, line: 'ink' });
  // The handle is a ring around 104,70 of which only the part right of x 98 is kept; a whole one
  // would run across the front of the cup.
  c.part(
    white,
    where((px, y) => Math.abs(Math.hypot(px - 104, (y - 70) * 1.1) - 11) < 3 && px > 98),
    { line: 'ink' },
  );
  for (const steam of [60, 74, 88])
    c.fill(rope(`${steam},48,1.8 ${steam - 5},40,2.2 ${steam + 4},31,2 ${steam - 2},22,1.4`), 'mist');
  return c.rows(66, 66, [
    '..RRR...RRR..',
    '.RRRRR.RRRRR.',
    'RRRRRRRRRRRRR',
    'RRRRRRRRRRRRR',
    '.RRRRRRRRRRR.',
    '..RRRRRRRRR..',
    '....RRRRR....',
    '......R......',
  ]);
};
const recording = (rewind: boolean) => {
  // Both signs share one canvas size, so the picture does not jump when frame 1 switches to
  // rewind.
  const c = new Canvas(44, 20);
  if (rewind)
    c.fill([polygon('16,3 16,17 4,10'), polygon('30,3 30,17 18,10')], 'white').fill(box(34, 3, 3, 14), 'white');
  else
    c.fill(ellipse(10, 10, 6.4), 'signalRed')
      .fill(ellipse(8, 8, 1.8), 'blush')
      .fill([box(22, 5, 16, 2), box(22, 9, 12, 2), box(22, 13, 16, 2)], 'white');
  return c.outline('ink');
};

export const show: Pictures = {
  ibcVexalonBrachistochrone: frames(3, cable, 3),
  ibcVexalonDjdisco: frames(2, dj, 8),
  ibcVexalonDjdiscoInv: frames(2, frame => inverted(dj(frame)), 8),
  ibcVexalonHappybreaktime: once(breakCard),
  ibcVexalonQuizbutton: frames(4, quizButton, 8),
  ibcVexalonRecbox: frames(2, frame => recording(frame === 1), 15),
};
