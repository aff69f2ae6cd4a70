// Tibbra, the spider lady: eight limbs, five eyes and two pots, none of which keeps still.
import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { KintarMath, type PointLike } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite, type SpriteOptions } from '#engine/scene';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';

/**
 * Both anchors lie at the inner end of a part, so that it turns about the place where it is joined
 * on.
 */
const ELBOW = { x: -1, y: 1 };
const SPOUT = { x: -1, y: 0 };

const { remap, wave } = KintarMath;

type Picture = 'Arm2a' | 'Arm2b' | 'Arm3' | 'Hair' | 'Head' | 'Pants' | 'Shirt' | 'Shoulder' | 'Teapot';

/**
 * The key is put together from the name, so `Picture` may list only names that exist in `content`
 * behind this prefix. Options are spread last and would replace the frames if they had any.
 */
const still = (picture: Picture, options: SpriteOptions) =>
  new KintarSprite({ frames: [content[`ibcTibbra${picture}`]], ...options });

/** What one tick moves: `beat` runs from 0 to 1 every second, `pour` says how far Tibbra leans over to pour. */
type Motion = (beat: number, pour: number) => void;

/** The limbs of one side, 1 being the right one as one sees Tibbra, from the back to the front. */
function createSide(side: -1 | 1): { limbs: KintarSprite[]; move: Motion } {
  // Mirrors the left side. Parts inside `middle` and `shoulder` inherit this, which is why their
  // positions aren't multiplied by `side`, while those of the three outer limbs are.
  const scale = { x: side, y: 1 };
  const low = new KintarAnimation({ position: { x: 9 * side, y: -36 }, resources: content.ibcTibbraArm1, scale });
  const pot = still('Teapot', { anchor: SPOUT, position: { x: 9, y: -12 } });
  const hand = still('Arm2b', { anchor: ELBOW, objects: [pot], position: { x: 13, y: 15 } });
  const middle = still('Arm2a', { objects: [hand], position: { x: 8 * side, y: -44 }, scale });
  const high = still('Arm3', { anchor: ELBOW, position: { x: 14, y: 16 } });
  const shoulder = still('Shoulder', { objects: [high], position: { x: 2 * side, y: -59 }, scale });
  return {
    limbs: [low, middle, shoulder],
    // The limbs use the same beat shifted by 0.1 or 0.2, so they don't move in step. This takes
    // the argument below 0 and above 1, so `wave` has to repeat there without a jump.
    move(beat, pour) {
      const breath = wave(beat);
      low.index = beat < 0.5 ? 1 : 0;
      // A limb's own scale doesn't mirror its own rotation, so the sign is set by hand here;
      // `hand`, `pot` and `high` get theirs from the parent.
      low.rotation.value = -15 * side * breath;
      // The inner calls narrow the swing as Tibbra leans over: from 2 to -2 with `pour` at 0, but
      // only from -4.3 to -4.7 at 0.9. The pot does the same, from 15 to -15 and then from 24 to
      // 21.
      hand.rotation.value = remap(wave(beat + 0.2), remap(pour, 2, -5), remap(pour, -2, -5));
      pot.rotation.value = remap(breath, remap(pour, 15, 25), remap(pour, -15, 25));
      high.rotation.value = remap(1 - wave(beat - 0.1), -5, 5);
      middle.position.y = -44 - 2 * remap(pour, wave(beat + 0.2), 1);
      shoulder.position.y = -59 - 1.5 * wave(beat + 0.1);
    },
  };
}

/** Each eye blinks twice in three seconds: first all together, then one after the other. */
const BLINKS = 3000;
const together = 500;

/**
 * The third value is the eye's own time to blink within the three seconds, the fourth its
 * mirroring; 0 marks the middle eye, which is anchored at its feet and not mirrored.
 */
const eyes: readonly [resources: KintarAnimationResources, position: PointLike, blink: number, x: number][] = [
  [content.ibcTibbraEye1, { x: -11, y: -29 }, 1500, 1],
  [content.ibcTibbraEye3, { x: -8, y: -34 }, 1700, 1],
  [content.ibcTibbraEye2, { x: 0, y: -31 }, 1900, 0],
  [content.ibcTibbraEye3, { x: 8, y: -34 }, 2100, -1],
  [content.ibcTibbraEye1, { x: 11, y: -29 }, 2300, -1],
];

function createEye([resources, position, own, mirror]: (typeof eyes)[number], start: number): KintarAnimation {
  const anchor = mirror ? undefined : FEET;
  const eye = new KintarAnimation({ anchor, position, resources, scale: { x: mirror || 1, y: 1 } });
  let last = 0;
  eye.on('tick', () => {
    // Stops the blink at the end of its last frame, before it would start over. This comes before
    // the check below, so that a blink due in the same tick can still begin.
    if (eye.active && eye.index === eye.frames.length - 1 && eye.step >= eye.duration - 1) eye.reset();
    const time = (renderer.time - start) % BLINKS;
    // A mark counts when it lies between the last tick and this one, so it is neither missed nor
    // met twice: 490 and then 523 starts the blink at 500. When the time wraps to 0, no mark
    // matches.
    if ([together, own].some(mark => last <= mark && time > mark)) eye.enable();
    last = time;
  });
  return eye;
}

export function createFigure({ vars }: BattleEntry): KintarSprite {
  const start = renderer.time;
  const sides = [createSide(-1), createSide(1)] as const;
  const curl = (side: -1 | 1) =>
    still('Hair', { anchor: SPOUT, position: { x: 18 * side, y: -72 }, scale: { x: side, y: 1 } });
  const curls = [curl(-1), curl(1)] as const;
  const face = eyes.map(eye => createEye(eye, start));
  const head = still('Head', { anchor: FEET, objects: face, position: { y: -31 } });
  const shirt = still('Shirt', { anchor: FEET, position: { y: -20 } });
  const body = still('Pants', { anchor: FEET, objects: [...curls, head, shirt], position: { y: -20 } });

  // The limbs of both sides lie behind the body, the lowest pair farthest back.
  const limbs = sides[0].limbs.flatMap((limb, index) => [limb, sides[1].limbs[index]]);
  const figure = new KintarSprite({ anchor: FEET, frames: [content.ibcTibbraLegs], objects: [...limbs, body] });
  figure.on('tick', () => {
    const beat = ((renderer.time - start) % 1000) / 1000;
    const breath = wave(beat);
    // Until the tea is poured there is no `biasNumber`, and Tibbra stands upright with 0.
    for (const { move } of sides) move(beat, vars.biasNumber?.value ?? 0);
    // Head, shirt and curls lie inside the body and add to its movement: with `breath` at 1 the
    // body rises by 1, the head by 3 in all.
    head.position.y = -31 - 2 * breath;
    body.position.y = -20 - breath;
    shirt.position.y = -20 - breath;
    for (const [index, curl] of curls.entries()) {
      curl.position.y = -72 - 2 * breath;
      // The curls hang unmirrored in the body, so the left one gets the opposite sign: the right
      // one turns from -20 to 10 as `breath` goes from 0 to 1, the left one from 20 to -10.
      curl.rotation.value = (index ? 1 : -1) * remap(1 - breath, 10, -20);
    }
  });
  return figure;
}
