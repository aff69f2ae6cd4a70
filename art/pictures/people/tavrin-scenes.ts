import { animation, box, Canvas, ellipse, pair, polygon, type Ramp, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { count, keepingBack, type Person, type Pose, posed, seen, together } from './pose';
import { double, keeper, tamsel } from './tamsel';
import { tavrin } from './tavrin';

const { coral, salmon: fur, white } = stuff;
const paws: Ramp = ['coral', 'salmon', 'white'];
const wool: Ramp = ['honey', 'cream', 'white'];

type Joint = readonly [x: number, y: number];

/** Upper arm, forearm and a paw that is larger than either. */
const limb =
  (shoulder: Joint, elbow: Joint, paw: Joint) =>
  (c: Canvas): Canvas =>
    c
      .part(
        fur,
        [
          rope([
            [...shoulder, 1.7],
            [...elbow, 1.5],
          ]),
          rope([
            [...elbow, 1.5],
            [...paw, 1.5],
          ]),
        ],
        { depth: 1 },
      )
      .part(paws, ellipse(paw[0], paw[1], 2.6, 2.2), { depth: 1 });
const of = (...traits: string[]) => tavrin(posed({}, ...traits));
/** Turned to the right, as sad as he is. */
const aside = (talks: boolean) => tavrin(posed({ facing: 'left', talks }, 'Sad')).mirrored();

/** Sunk by some pixels: kneeling, landing, bowing. */
const lower = (figure: Canvas, by: number) =>
  new Canvas(figure.width, figure.height).put(figure.crop(0, 0, figure.width, figure.height - by), 0, by);

/** Ears down: now the tears run, now he rubs his eyes with both paws and they spray. */
const crying = (frame: number) => {
  const c = of('Shut', 'Crying');
  c.fill([ellipse(19, 14, 7, 5.4), box(13, 17, 12, 3)], 'salmon');
  c.rows(16, 13, ['.tttt.', '..tt..', '......', '.oooo.', 'o....o']);
  if (frame % 2 === 0) {
    c.rows(13, 8, ['...oo..oo...', '.oo......oo.', '............', 'o..oo..oo..o', '.oo......oo.']);
    for (const left of [14, 22]) c.fill(box(left, 13, 2, 7), 'white').fill(box(left, 14 + frame, 2, 1), 'teal');
    return c;
  }
  for (const side of [-1, 1]) {
    const x = (out: number) => 19 + side * out;
    c.part(wool, rope(`${x(8.4)},24,2.2 ${x(7)},18,2`), { depth: 1, line: 'petrol' });
    c.part(fur, ellipse(x(4.4), 12.4, 3.6, 3.2), { depth: 1, line: 'petrol' });
    c.fill(box(x(3.6) - 0.5, 9, 1, 2), 'coral').fill(box(x(5.6) - 0.5, 9, 1, 2), 'coral');
  }
  const up = frame > 1 ? 1 : 0;
  return c.overlay(
    spray => spray.rows(4, 5 - up, ['w..', 'ww.', '.ww']).rows(31, 5 - up, ['..w', '.ww', 'ww.']),
    'petrol',
  );
};

/** Rising: the poncho fills with air and stands out on both sides like a kite. */
const airborne = (up: number, spread: number) => {
  const c = new Canvas(56, 62);
  const [y, lift] = [48 - up, 1.6 * spread];
  c.part(
    wool,
    pair(
      28,
      polygon(
        `30,${y} 38,${y - 2} 54,${y - 3 - lift} 51,${y + 3 - lift} 47,${y + 2} 43,${y + 7} 39,${y + 5} 34,${y + 10}`,
      ),
    ),
    { depth: 1 },
  );
  for (const side of [-1, 1])
    for (const [out, down] of [
      [20, 2.6 - lift / 2],
      [14, 6],
    ] as const)
      c.fill(rope(`${28 + side * 5},${y + 1},.6 ${28 + side * out},${y + down},.6`), 'honey');
  c.outline('ink');
  return c.put(tavrin(posed({ step: spread % 2 ? 1 : 3 })), 9, 29 - up);
};
const rise = [0, 2, 5, 9, 13, 16, 17, 18, 19, 18];
const sink = [19, 17, 14, 10, 6, 3, 1, 0, 0];

/** First they stand before each other; then one head lies on the other's shoulder and the arms close. */
function hug(near: number, friend: typeof tamsel): Canvas {
  if (near < 3) {
    const child = friend(posed({ facing: 'left' }));
    return together(54, 33, [seen(tavrin, posed({ facing: 'right' })), -9], [child, 15 - near]);
  }
  const closer = 15 - near;
  const both = together(54, 33, [of('Shut'), -5], [friend(posed({ facing: 'up' })), closer, near > 5 ? 1 : 0]);
  const back = 27 + closer;
  const held = Math.min(4, near - 3);
  return both.overlay(c => {
    limb([back - 11, 21], [back - 9, 26], [back - 5 + held, 24])(c);
    // Of the other arm one sees only the paw that has come round.
    if (near > 5) c.part(paws, ellipse(back + 5, 22, 2.4, 2.2), { depth: 1 });
  });
}
const hugs = (nears: readonly number[], friend = tamsel) => nears.map(near => hug(near, friend));
/** They come closer, and hold each other. */
const embrace = [0, 1, 2, 3, 4, 5, 6, 7, 7, 6, 7];

/** The friend holds the tip of his ear; the tassel hangs out of the glove. */
const earTug = (pull: number, ...friend: string[]) => {
  const child = tamsel(posed({ facing: 'left', step: pull ? 2 : 0 }, ...friend));
  const c = together(76, 33, [of('Sad'), 0], [child, 26 + pull]);
  // His ear on that side is drawn anew, as long as it is pulled.
  c.fill([box(47, 9, 10, 14), box(52, 9, 6, 18)], 0);
  if (pull) c.put(child, 28 + 26 + pull, 4);
  const [x, y] = [53 + pull, 13 - pull / 2];
  return c.overlay(layer => {
    layer.part(fur, rope(`46,12.6,2 50,${y},2.8 ${x},${y + 1},1.6`), { depth: 1 });
    layer.part(coral, [rope(`${x + 9},22,1.7 ${x + 6},23,1.6`), rope(`${x + 6},23,1.6 ${x + 3},17,1.5`)], { depth: 1 });
    layer.part(white, ellipse(x + 1.6, y + 2, 2.4, 2), { depth: 1 });
    layer.rows(x, y + 4, ['y', 'y', 't', 'y']);
  });
};

/** His arm goes up beside the friend, and the paw strokes the hair from above. */
const petting = (side: number, ...friend: string[]) =>
  together(64, 35, [of('Shut'), -5], [tamsel(posed({}, ...friend)), 16])
    .overlay(limb([34, 26], [37.4, 19], [38.6, 11]))
    .overlay(layer =>
      layer.part(paws, [ellipse(43 + 2 * side, 9.4, 3.4, 2.3), rope(`38.6,11,1.7 ${41 + 2 * side},9.6,1.6`)], {
        depth: 1,
      }),
    );

const handInHand = (step: number, ...friend: string[]) => {
  const walk: Partial<Omit<Pose, 'traits'>> = { facing: 'right', step };
  const both = together(62, 33, [seen(veiled, posed(walk)), -10], [tamsel(posed(walk, ...friend)), 12.5]);
  return both.overlay(limb([26, 24], [30, 27], [36, 25]));
};

/** In bed, on the back: only what looks out from under the blanket. */
const asleep = (...traits: string[]) => of('Shut', ...traits).crop(0, 0, 38, 30);

const friends = { '': [], Water: ['Water'] } as const;
const withFriend = (name: string, picture: (...friend: string[]) => Canvas[], ticks: number) =>
  Object.entries(friends).map(
    ([suffix, traits]) => [`${name}${suffix}`, () => animation(picture(...traits), ticks)] as const,
  );

/** On the dark route smoke and thorns gather round head and hem. From behind, one picture serves both of his forms. */
function veiled(pose: Pose): Canvas {
  if (pose.facing === 'up') return tavrin(pose);
  const thorns = new Canvas(38, 33);
  const drift = pose.step % 2;
  for (const [x, y, way] of [
    [7, 27, -1],
    [31, 27, 1],
    [12, 30, -1],
    [26, 30, 1],
    [10, 6, -1],
    [28, 6, 1],
  ] as const) {
    thorns.part(
      ['plum', 'plum', 'fog'],
      rope(`${x - way * 2},${y + 1},1.3 ${x},${y - drift},1 ${x + way * 2},${y - 3 - drift},.7`),
      { depth: 1, raw: true },
    );
  }
  return thorns.put(tavrin(pose));
}

export const person: Person = {
  figure: pose =>
    keepingBack(pose.traits.has('True') || pose.traits.has('Home') ? tavrin(pose) : veiled(pose), pose, 4),
  scenes: {
    // To the friend on his right.
    Bow: () => animation([lower(aside(false), 2), lower(aside(true), 3)], 15),
    Cry1: () => animation(count(4).map(crying), 5),
    Cry2: () =>
      animation(
        count(4).map(frame => lower(crying(frame), 1 + (frame % 2))),
        6,
      ),
    Cry3: () =>
      animation(
        count(3).map(frame => lower(crying(frame), 2 + frame)),
        8,
      ),
    Fly1: () =>
      animation(
        rise.map((up, frame) => airborne(up, Math.min(4, frame))),
        4,
      ),
    Fly2: () =>
      animation(
        sink.map((up, frame) => airborne(up, Math.max(0, 4 - Math.floor(frame / 2)))),
        4,
      ),
    Hug1: () => animation(hugs([3, 6]), 10),
    Hug1NormalWater: () =>
      animation(
        hugs([3, 6], pose => tamsel({ ...pose, traits: new Set(['Water']) })),
        10,
      ),
    Hug2: () => animation(hugs(embrace), 5),
    Hug3: () =>
      animation(
        hugs(embrace, pose => (pose.facing === 'left' ? keeper() : double(tamsel(pose)))),
        6,
      ),
    Kneel: () =>
      still(
        lower(of(), 6).overlay(c => c.part(paws, [ellipse(11, 30.4, 3, 1.8), ellipse(27, 30.4, 3, 1.8)], { depth: 1 })),
      ),
    Sleepingbeauty: () => still(asleep().rows(13, 14, ['u..kkttkk..u', 'u..AkkkkA..u', '....AAAA....'])),
    Sleepingsadly: () => still(asleep('Sad').rows(26, 14, ['T', 'T'])),
    ...Object.fromEntries([
      ...withFriend('EarTug', (...friend) => [earTug(0, ...friend), earTug(2, ...friend)], 8),
      ...withFriend('Pet', (...friend) => [petting(0, ...friend), petting(1, ...friend)], 8),
      ...withFriend('RightHandhold', (...friend) => count(4).map(step => handInHand(step, ...friend)), 5),
    ]),
  },
};
