const HONEY = 'honey';

/** Lamps in the dark maze. Those in honey hang along the shortest way through, the others where one only gets lost. */
export const mazeLamps = [
  [290, 22, HONEY],
  [420, 22, HONEY],
  [540, 22, HONEY],
  [660, 118, HONEY],
  [770, 118, HONEY],
  [854, 200, HONEY],
  [854, 310, HONEY],
  [880, 386, HONEY],
  [974, 350, HONEY],
  [940, 238, HONEY],
  [946, 140, HONEY],
  [1080, 22, HONEY],
  [1180, 22, HONEY],
  [1270, 22, HONEY],
  [120, 428, 'blush'],
  [300, 206, 'aqua'],
  [500, 118, 'rose'],
  [600, 388, 'lilac'],
  [1050, 248, 'lime'],
  [1230, 308, 'coral'],
  [1281, 158, 'sky'],
] as const;
