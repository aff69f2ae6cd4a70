// A lumivet, a flower that shines. It is drawn from this, and its sparks take their colors from it.
export const yellows: Readonly<Record<string, number>> = { Y: 0xffd524, G: 0xfff606, O: 0xe3bc16, L: 0xffed83 };

const blossoms = [
  '',
  '.......GG.........GGG',
  '.......GGGG.....GGGGG',
  '........GGGGGY.GGGGG',
  '........GGGGGGYGGGGG',
  '.........GGGGGG.GGGY',
  '...........GGGLLLG.GGGG',
  '........GGGY.LLLLLGGGGGGG',
  '......GGGGYGGLLLLGGGGGGG',
  '....GGGGGGGGGYGGGY.GGG',
  '......GGGGGGG.GGGGG',
  '.............GGGGGG',
  '.........YYYY.GGGG',
  '........OYYYYO.GGG',
  '....YYYYY.LLY.Y.GG',
  '.YYYYYYYLLLLLLYY..YYY',
  '..YYYYYYYLLLLLYYYYYY',
  '....YYYO.YLLLY.YYYY',
  '.......YYYY.YYYO',
  '......YYYYYOYYYY',
  '.....YYYYY..OYYYY',
  '....YYYY.....YYYY',
  '....YY........YYY',
  '...............YY',
];

/** How wide and how high it is. */
export const SIDE = 26;

/** Its colors, column by column, and 0 where nothing shines. */
export const flowersampler: number[] = Array.from({ length: SIDE * SIDE }, (_, index) => {
  const sign = blossoms[index % SIDE]?.[Math.floor(index / SIDE)];
  return yellows[sign] ?? 0;
});
