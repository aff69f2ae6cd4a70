import { box, Canvas, ellipse, lathe, where } from '#art/kit';
import { stuff } from '../materials';

const { bark, clay, copper, jade, gold, dark } = stuff;

/** What the dotted mouth on the oval screen says. */
const mouths = {
  smile: ['q..........q', '.q.q.qq.q.q.', '.q........q.', '..q.q..q.q..', '....q..q....'],
  laugh: ['............', '.qqqqqqqqqq.', '.q........q.', '..qq....qq..', '....qqqq....'],
  dots: ['............', '............', '..q...q...q.', '............', '............'],
  shock: ['....qqqq....', '...q....q...', '...q....q...', '...q....q...', '....qqqq....'],
  flat: ['............', '............', '.q.q.qq.q.q.', '............', '............'],
  wave: ['............', '..q...q...q.', '.q.q.q.q.q.q', 'q...q...q...', '............'],
  grim: ['............', '...q.qq.q...', '.q........q.', 'q..........q', '............'],
};
export type Mouth = keyof typeof mouths;

const arched = (axis: number, half: number, bottom: number, top: number) =>
  where(
    (x, y) =>
      Math.abs(x - axis) < half && y < bottom && (y > 14 || ((x - axis) / half) ** 2 + ((y - 14) / top) ** 2 < 1),
  );

/** The radio that Vexalon is, without its wheel and arms: 39 high, and with its middle at `axis`. */
export function drawCabinet(c: Canvas, axis: number, mouth: Mouth): Canvas {
  c.part(bark, arched(axis, 12.4, 39, 13), { depth: 3, drop: 1 });
  c.part(clay, arched(axis, 10.4, 36.6, 11), { drop: 1, line: 'bark' });
  c.part(jade, lathe(axis, '25,8.4 35,8.4'), { depth: 1, line: 'bark' });
  c.weave('jade', 'moss', (x, y) => (x + y) % 2 === 0 && y % 2 === 0);
  c.part(gold, [ellipse(axis - 5, 7.6, 2.5), ellipse(axis + 5, 7.6, 2.5)], { depth: 1, line: 'bark' });
  c.rows(axis - 6, 7, ['.b........b.', '.b........b.']);
  c.part(dark, ellipse(axis, 16.8, 8.6, 5.6), { depth: 1, line: 'copper' });
  return c.rows(axis - 6, 15, mouths[mouth]);
}

/** The same from behind: slots for the warmth, and the lid over his switch. */
export function drawCabinetBack(c: Canvas, axis: number): Canvas {
  c.part(bark, arched(axis, 12.4, 39, 13), { depth: 3, drop: 1 });
  c.part(clay, arched(axis, 10.4, 36.6, 11), { drop: 1, line: 'bark' });
  for (const y of [8, 11, 14]) c.fill(box(axis - 5, y, 11, 1), 'bark');
  c.part(copper, box(axis - 5, 20, 11, 12), { depth: 1, line: 'bark' });
  return c.rows(axis - 2, 22, ['.ooo.', 'oo.oo', '...oo', '..oo.', '.....', '..oo.']);
}

/** What is left of him: the cabinet on its back, one knob out. */
export function wreck(): Canvas {
  const c = new Canvas(26, 16);
  c.part(bark, box(1, 4, 24, 11), { depth: 3, drop: 2 });
  c.part(clay, box(3, 6, 20, 6), { depth: 1, line: 'bark' });
  c.part(dark, ellipse(9, 9, 4, 2.6), { depth: 1, line: 'copper' });
  c.rows(7, 8, ['q.q', '.q.']);
  c.part(gold, ellipse(19, 9, 2), { depth: 1 });
  c.rows(20, 1, ['.f.', 'f..', '.f.', 'f..']);
  return c.outline('ink');
}
