import { box, Canvas, ellipse, lathe, rope } from '#art/kit';
import { stuff } from '../materials';
import { size } from './heads';

const { bone, white, gold, violet } = stuff;

/** The armoured host: porcelain behind bone plates, antenna rods for hair. */
export const neo = (): Canvas => {
  const c = new Canvas(size, size);
  for (const [x, y] of [
    [14, 12],
    [23, 5],
    [33, 3],
    [43, 5],
    [52, 12],
  ] as const)
    c.fill(rope(`33,24,1 ${x},${y},.9`), 'fog').part(gold, ellipse(x, y, 2.4), { depth: 1 });
  c.part(violet, lathe(33, '50,6 55,15 61,20 66,21'), { depth: 4 });
  c.part(white, ellipse(33, 54, 13, 4), {
    depth: 2,
    line: 'fog',
  });
  c.part(white, ellipse(33, 35, 14.6, 16.6), { depth: 4, drop: 3, line: 'fog' });
  c.part(bone, [lathe(33, '16,9 20,15 27,17 30,16.6'), box(15.6, 27, 5, 14), box(45.4, 27, 5, 14)], {
    depth: 3,
    line: 'iron',
  });
  c.rows(23, 33, ['oooooo........oooooo', '.oqqoo........ooqqo.', '..oooo........oooo..', '....o..........o....']);
  c.rows(28, 43, ['..........', 'oooooooooo', '.oVVVVVVo.', '..oooooo..']);
  c.rows(31, 20, ['yyyy', '.yy.', '.yy.']);
  return c.outline('bone');
};
