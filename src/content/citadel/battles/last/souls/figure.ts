// Friends whom Tavrin has swallowed have static in front of the face. It goes with the first expression.
import { filters } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarObject, KintarRectangle, type KintarSprite } from '#engine/scene';
import { type FriendKey, friend } from '../cast';

/** The blank face of each, and where the middle of it is, from their feet. */
const blanks: Readonly<Record<FriendKey, readonly [face: number, middle: PlainPoint]>> = {
  gribb: [6, { x: 0, y: -58 }],
  morvena: [24, { x: 0, y: -84 }],
  nereth: [42, { x: 0, y: -94 }],
  orvald: [23, { x: 0, y: -88 }],
  osbrick: [36, { x: -10, y: -89 }],
  tessop: [56, { x: -1, y: -66 }],
};

const ROWS = [-10, -10, 0, 0, 10, 10];
/** Ticks until it looks different. */
const FLICKER = 8;

const about = (middle: number, spread: number) => middle + spread * (2 * Math.random() - 1);

function makeNoise(position: PlainPoint): KintarObject {
  const bars = ROWS.map(() => new KintarRectangle({ anchor: 0, fill: 0xffffff }));
  const shuffle = () => {
    for (const [index, bar] of bars.entries()) {
      bar.size.set(about(25, 10), about(5.5, 2.5));
      bar.position.set(about(0, 20), about(ROWS[index], 5));
    }
  };
  shuffle();
  let age = 0;
  return new KintarObject({
    area: { x: 40, y: 0, width: 560, height: 160 },
    filters: [filters.outline],
    objects: bars,
    position,
  }).on('tick', () => {
    if (++age % FLICKER === 0) shuffle();
  });
}

/** Puts static over a figure until its face changes. `middle` is where, from the figure's own place. */
export function azLostEffect(
  figure: KintarSprite,
  middle: PlainPoint,
  face: { readonly index: number } = figure,
): KintarSprite {
  const blank = face.index;
  const noise = makeNoise(middle);
  noise.on('tick', () => {
    if (face.index !== blank) figure.detach(noise);
  });
  return figure.attach(noise);
}

export function lostSprite(key: FriendKey): KintarSprite {
  const [blank, middle] = blanks[key];
  const { body, face } = friend(key, blank);
  // His horns would touch the upper edge.
  if (key === 'orvald') body.position.y = 5;
  // Osbrick's cape hangs still until he knows somebody.
  if (key === 'osbrick')
    body.disable().on('tick', () => {
      if (face.index !== blank) body.enable();
    });
  return azLostEffect(body, middle, face);
}
