export const HONEY = 'honey';

/**
 * Lamps in the dark maze, and what each of them shows. Their colors lead nowhere, but for the last one: it hangs beside
 * the way out.
 */
export const mazeLamps = [
  [290, 6, 'aqua', 'fish'],
  [420, 7, 'rose', 'roses'],
  [540, 6, 'lime', 'raincoat'],
  [660, 101, 'lilac', 'moths'],
  [770, 104, 'mint', 'tea'],
  [872, 176, 'coral', 'anchor'],
  [872, 290, 'sky', 'swing'],
  [880, 368, 'blush', 'bunk'],
  [988, 336, 'aqua', 'kite'],
  [938, 221, 'rose', 'telephone'],
  [932, 100, 'lime', 'cage'],
  [1080, 6, 'lilac', 'drawing'],
  [1180, 7, 'mint', 'smallDoor'],
  [1270, 7, HONEY, 'bench'],
  [130, 408, 'blush', 'days'],
  [130, 140, 'mint', 'scarf'],
  [208, 316, 'lime', 'tree'],
  [300, 183, 'aqua', 'face'],
  [428, 296, 'sky', 'propeller'],
  [490, 104, 'rose', 'curtain'],
  [600, 361, 'lilac', 'booth'],
  [1050, 227, 'lime', 'mushrooms'],
  [1176, 132, 'lilac', 'parachute'],
  [1200, 280, 'coral', 'valve'],
  [1281, 144, 'sky', 'mirror'],
  [1310, 406, 'mint', 'suitcases'],
  [1368, 206, 'rose', 'horse'],
] as const;

/** Nobody has come to fly with her, and still the ferry keeps her cabins lit. */
export const ferryWindows = [
  [520, 262],
  [552, 262],
  [584, 262],
  [648, 262],
  [680, 262],
  [712, 262],
  [568, 312],
  [632, 312],
  [664, 312],
  [728, 312],
] as const;

/** Glow-worms sit on the pipes, each as bright as it can, and always in the same places: a dipper, a heart, a boat, a crown, a house, a cup, a fish, a key. */
export const glowWorms = (
  [
    [318, 108, '0,6 16,0 30,5 44,12 48,32 74,36 78,14'],
    [1030, 118, '20,10 10,0 0,8 4,22 20,38 36,22 40,8 30,0'],
    [500, 474, '0,26 14,42 46,42 60,26 30,26 30,0 46,16'],
    [770, 484, '0,0 4,28 26,30 48,28 52,0 38,14 26,-4 14,14'],
    [-56, 190, '0,22 22,0 44,22 40,50 4,50 22,50 22,34'],
    [700, 34, '0,0 4,26 22,30 36,26 40,0 20,2 54,6 50,18'],
    [1010, 410, '0,14 18,2 38,6 52,16 66,4 66,28 36,26 16,26'],
    [1320, 300, '0,10 10,0 20,10 10,20 34,10 50,10 50,20 64,10 64,20'],
  ] as const
).flatMap(([x, y, stars]) =>
  stars.split(' ').map((star, index) => {
    const [dx, dy] = star.split(',').map(Number);
    return [x + dx, y + dy, index % 3 ? 0.05 : 0.09] as const;
  }),
);
