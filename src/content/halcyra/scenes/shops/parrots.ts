// Yimmy and Pellox talk with their wings.
import { content } from '#assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';

type Place = readonly [x: number, y: number];

/** What a bird does in a pose. */
interface Gesture {
  /** Where the left and the right wing are, seen from the feet. One without a place is folded. */
  wings: readonly [left?: Place, right?: Place];
  /** How the feathers are spread. */
  hand?: number;
  /** The wings go round, in circles of that radius, by so many degrees a tick. */
  circle?: readonly [radius: number, speed: number];
  /** All of the bird hops, or sways from side to side. */
  moves?: 'hops' | 'sways';
}

const standing = { anchor: FEET } as const;
const mirrored = { ...standing, scale: { x: -1, y: 1 } } as const;

/** Lets a bird gesture for as long as it is seen. Without a row for its pose the wings stay as they are. */
function bird(body: KintarAnimation, wings: readonly KintarSprite[], gestures: readonly (Gesture | undefined)[]) {
  let pose = -1;
  let since = 0;
  let angle = 0;
  const wave = (period: number, from: number, to: number, phase = 0) => sineWaver(since, period, from, to, phase);

  function flap(wing: KintarSprite, [x, y]: Place, { circle, hand, moves }: Gesture): void {
    const turn = (angle * Math.PI) / 180;
    const radius = circle?.[0] ?? 0;
    wing.position.set(x + radius * Math.cos(turn), y + radius * Math.sin(turn));
    if (hand !== undefined) wing.index = hand;
    const sway = moves === 'sways' ? wave(600, -8, 8, 0.05) : 0;
    if (moves === 'hops') wing.offsets[0].set(0, wave(250, 2.5, -1.5, 0.15));
    else wing.offsets[0].set(sway, moves === 'sways' ? (1 - Math.abs(sway) / 8) * -3 : 0);
  }

  body.attach(...wings);
  body.on('tick', () => {
    if (body.index !== pose) {
      pose = body.index;
      since = renderer.time;
      angle = 0;
    }
    const gesture = gestures[pose];
    const moves = gesture?.moves;
    body.offsets[0].set(moves === 'sways' ? wave(600, 2, -2) : 0, moves === 'hops' ? wave(250, -2, 1) : 0);
    if (!gesture) return;
    angle -= gesture.circle?.[1] ?? 0;
    for (const [side, wing] of wings.entries()) {
      const place = gesture.wings[side];
      wing.alpha.value = place ? 1 : 0;
      if (place) flap(wing, place, gesture);
    }
  });
  return body;
}

const folded: Gesture = { wings: [] };
const resting: Gesture = {
  wings: [
    [-17, 67],
    [-3, 64],
  ],
};

const pellox = bird(
  new KintarAnimation({ ...standing, position: { x: 60, y: 130 }, resources: content.isGossipKeeper2 }),
  [standing, mirrored].map(side => new KintarSprite({ ...side, frames: [content.isGossipArm2] })),
  [
    resting,
    resting,
    {
      wings: [
        [-17, 57],
        [-3, 54],
      ],
    },
    {
      wings: [
        [-17, 49],
        [-3, 46],
      ],
      circle: [2, 12],
    },
    resting,
    { wings: [undefined, [42, 18]], moves: 'hops' },
    undefined,
    resting,
  ],
);

const yimmy = bird(
  new KintarAnimation({ ...standing, position: { x: 160, y: 130 }, resources: content.isGossipKeeper1 }),
  [standing, mirrored].map(side => new KintarAnimation({ ...side, resources: content.isGossipArm1 })),
  [
    folded,
    {
      wings: [
        [9, 20],
        [-10, 14],
      ],
      hand: 2,
      circle: [3, 12],
    },
    { wings: [[22, 12]], hand: 2, circle: [4, 24] },
    folded,
    { wings: [[7, 12]], hand: 1 },
    folded,
    folded,
    {
      wings: [
        [23, 16],
        [-23, 16],
      ],
      hand: 1,
      moves: 'sways',
    },
    {
      wings: [
        [21, 16],
        [-21, 16],
      ],
      hand: 1,
      moves: 'hops',
    },
    {
      wings: [
        [25, 16],
        [-25, 16],
      ],
      hand: 0,
      circle: [1.5, 12],
    },
  ],
);

export const parrots = new KintarSprite({ objects: [pellox, yimmy] });

/** Poses the left one, the right one, or both. A negative number leaves one as she is. */
export function poseParrots(left = 0, right = 0): void {
  if (left >= 0) pellox.index = left;
  if (right >= 0) yimmy.index = right;
}
