/*
 * Draws a figure for one step of its walk, and a small sign for its one scene. The feet go
 * straight onto the canvas, while body, feeler and face are built on a blank one and put over
 * them. The outline comes last, so that it runs round both.
 */
import { blob, Canvas, ellipse, rope, still } from '#art/kit';
import { stuff } from '../materials';
import type { Person, Pose } from './pose';

const { gold, sky } = stuff;

/** A bean on four stub feet, never quite still: even at rest its feeler curls. */
export function yibbie({ step, talks }: Pose): Canvas {
  const c = new Canvas(32, 24);
  const bob = step === 2 ? 1 : 0;
  [
    [11, 0],
    [15.5, 1],
    [20, 1],
    [24.6, 0],
  ].forEach(([x, low], foot) => {
    // Odd steps raise two feet by 1.5: feet 0 and 2 at step 1, feet 1 and 3 at step 3. Even steps
    // leave all four down.
    const lifted = step % 2 && foot % 2 === (step === 1 ? 0 : 1) ? 1.5 : 0;
    c.part(sky, ellipse(x, 20.4 + low * 0.7 - lifted, 2.1, 2.3), { depth: 1 });
  });
  const body = c.blank().part(sky, rope('12,10.4,5.4 17,13,6.2 23,13.6,5.4'), { depth: 3, drop: 2 });
  body.part(gold, blob('18,6.6 23,7.6 24.4,12 20.6,14 17.6,11'), { depth: 1, line: false });
  body.rows(17, 8, ['w', '.', 'w', '.', 'w']);
  body.rows(24, 9, ['w', '.', 'w']);
  body.fill(
    rope(step % 2 ? '12,6,.7 13.4,2.6,.7 16,2.4,.7 16.6,4,.7' : '12,6,.7 12.6,2.6,.7 15.4,1.4,.7 17,3,.7 15.4,4,.6'),
    'ice',
  );
  body.rows(8, 9, [
    'we...we',
    'oo...oo',
    'oo...oo',
    talks ? 'u.ooo.u' : 'u.ooo.u',
    talks ? '..oCo..' : '...c...',
    talks ? '..ooo..' : '.......',
  ]);
  // Only the body takes the bob, so at step 2 it sinks by a pixel while the feet keep their
  // height.
  c.put(body, 0, bob);
  return c.outline('ink');
}

const sign = () =>
  new Canvas(18, 12)
    .rows(1, 1, [
      'kkkkkkkkkkkkkkkk',
      'ko.o.o.o...o..dk'.replace(/\./g, 'k'),
      'kooookkkkkookkdk',
      'kkookkookkooookk',
      'kkookkookkkookkk',
      'kkkkkkkkkkkkkkkk',
      '......BB........',
      '......BB........',
    ])
    .outline('ink');

export const person: Person = { figure: yibbie, scenes: { Skolarships: () => still(sign()) } };
