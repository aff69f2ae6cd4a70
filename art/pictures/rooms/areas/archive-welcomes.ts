import { box, Canvas, ellipse, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import type { Site } from '../site';
import { chair } from './archive-halls';

// What has been put out for a stranger beside the archive's save points. It stands at the rim, where nobody walks.

function teacup(site: Site): void {
  const cup = new Canvas(18, 14)
    .part(stuff.steel, ellipse(8, 11, 7, 1.8), { depth: 1 })
    .fill([box(12, 4, 3, 1), box(14, 5, 1, 2), box(12, 7, 3, 1)], 'white')
    .part(stuff.white, box(4, 3, 8, 7), { depth: 1, line: 'ink' })
    .fill(box(5, 3, 6, 1), 'mist');
  site.stand(cup.outline('ink'), 30, 452);
}

/** Its light falls on the floor, and in the light lies its shadow. */
function lamp(site: Site): void {
  const [x, y] = [508, 206];
  for (let down = 0; down < 34; down++)
    for (let aside = -28; aside <= 28; aside++)
      for (const size of [1, 0.7])
        if (Math.hypot(aside / 28, (down - 12) / 21) < size) site.tint(x + aside, y + down, 'honey', 0.17);
  for (let down = 0; down < 22; down++) {
    const half = down < 2 ? 4 : down < 11 ? 0 : 7 - ((down - 11) >> 1);
    for (let aside = -half; aside <= half + 1; aside++) site.tint(x + aside - (down >> 1), y + down, 'ink', 0.75);
  }
  const whole = new Canvas(20, 28)
    .part(stuff.copper, [box(9, 12, 2, 13), ellipse(10, 25, 5, 1.6)], { depth: 1 })
    .part(stuff.honey, polygon('6,2 14,2 17,13 3,13'), { depth: 1, line: 'ink' });
  site.halo([x, y - 18], 20, 'honey', { strength: 0.3, rings: 3 }).stand(whole.outline('ink'), x, y, 0);
}

function seat(site: Site): void {
  const whole = new Canvas(20, 28);
  chair(whole, 10, 26);
  site.stand(whole.outline('ink'), 68, 90);
}

function note(site: Site): void {
  const paper = new Canvas(14, 16)
    .fill(box(1, 1, 12, 14), 'cream')
    .fill([box(3, 4, 8, 1), box(3, 7, 6, 1), box(3, 10, 8, 1)], 'slate');
  site.put(paper.outline('ink'), 978, 244);
}

/** The other hook is empty until breakfast. */
function crown(site: Site): void {
  const stand = new Canvas(32, 40)
    .part(stuff.clay, [box(15, 3, 3, 33), box(9, 35, 15, 3)], { depth: 1 })
    .fill([rope('16,9,.8 8,12,.8 6,9,.8'), rope('16,9,.8 24,12,.8 26,9,.8')], 'copper')
    .part(stuff.honey, polygon('2,12 5,15 7,11 10,15 13,12 12,20 3,20'), { depth: 1, line: 'ink' })
    .fill([box(5, 17, 1, 1), box(9, 17, 1, 1)], 'cherry');
  site.stand(stand.outline('ink'), 852, 206);
}

/** By the hall that it stands in. */
export const welcomes: Readonly<Record<string, (site: Site) => void>> = {
  start: teacup,
  path1: lamp,
  path2: seat,
  path3: note,
  path5: crown,
};
