import { animation, Canvas, ellipse, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { count, type Person, type Pose, posed, seen, together } from './pose';
import { tamsel } from './tamsel';
import { tavrin } from './tavrin';

const { coral, salmon: fur } = stuff;

const arm = (path: string) => (c: Canvas) => c.part(fur, rope(path), { depth: 1 });
const of = (...traits: string[]) => tavrin(posed({}, ...traits));

/** Sunk by some pixels: kneeling, landing, bowing. */
const lower = (figure: Canvas, by: number) =>
  new Canvas(figure.width, figure.height).put(figure.crop(0, 0, figure.width, figure.height - by), 0, by);

/** Tears run from shut eyes, one after the other. */
const crying = (frame: number) => {
  const c = of('Shut').overlay(arm('12,25,1.8 13,21,1.7 15,18,1.8')).overlay(arm('26,25,1.8 25,21,1.7 23,18,1.8'));
  const fall = frame % 4;
  c.rows(11, 14 + fall, ['T', 'T']);
  return c.rows(26, 14 + ((fall + 2) % 4), ['T', 'T']);
};

/** Rising: the poncho fills with air. */
const airborne = (up: number, spread: number) => {
  const c = together(44, 60, [tavrin(posed({ step: spread % 2 ? 1 : 3 })), 0, up]);
  return c.overlay(layer =>
    layer.part(
      ['honey', 'cream', 'white'],
      [rope(`13,${52 - up},2 6,${50 - up - spread},2.4`), rope(`31,${52 - up},2 38,${50 - up - spread},2.4`)],
      { depth: 1 },
    ),
  );
};
const rise = [0, 2, 5, 9, 13, 16, 17, 18, 19, 18];
const sink = [19, 17, 14, 10, 6, 3, 1, 0, 0];

/** First they stand before each other; then one head lies on the other's shoulder and the arms close. */
function hug(near: number, ...friend: string[]): Canvas {
  if (near < 3) {
    const child = tamsel(posed({ facing: 'left' }, ...friend));
    return together(54, 33, [seen(tavrin, posed({ facing: 'right' })), -9], [child, 13 - near]);
  }
  const closer = 15 - near;
  const both = together(
    54,
    33,
    [of('Shut'), -5],
    [tamsel(posed({ facing: 'up' }, ...friend)), closer, near > 5 ? 1 : 0],
  );
  const back = 27 + closer;
  const held = Math.min(4, near - 3);
  return both.overlay(c => {
    arm(`${back - 10},20,2 ${back - 5},22,1.9 ${back - 4 + held * 1.4},22,1.9`)(c);
    if (near > 5) arm(`${back + 8},24,1.8 ${back + 4},25,1.7 ${back + 1},24.6,1.7`)(c);
  });
}
const hugs = (nears: readonly number[], ...friend: string[]) => nears.map(near => hug(near, ...friend));

const earTug = (pull: number, ...friend: string[]) => {
  const child = tamsel(posed({ facing: 'left', step: pull ? 2 : 0 }, ...friend));
  const c = together(76, 33, [of('Sad'), 0], [child, 28 + pull]);
  return c.overlay(layer => {
    arm(`44,13,2 50,${14 - pull / 2},2.3 ${55 + pull},15,1.5`)(layer);
    layer.part(coral, rope(`${64 + pull},20,1.7 ${60 + pull},18,1.5`), { depth: 1 });
    layer.part(['fog', 'white', 'white'], ellipse(57 + pull, 16, 2.2), { depth: 1 });
  });
};

const petting = (side: number, ...friend: string[]) =>
  together(64, 33, [of('Shut'), -5], [tamsel(posed({}, ...friend)), 17]).overlay(
    arm(`36,25,1.9 41,${14 - side},1.8 ${47 + side * 3},6,2`),
  );

const handInHand = (step: number, ...friend: string[]) => {
  const walk: Partial<Omit<Pose, 'traits'>> = { facing: 'right', step };
  const both = together(62, 33, [seen(tavrin, posed(walk)), -10], [tamsel(posed(walk, ...friend)), 12.5]);
  return both.overlay(arm('26,25,1.7 32,26,1.6 37,24,1.5'));
};

/** In bed, on the back: only what looks out from under the blanket. */
const asleep = (...traits: string[]) => of('Shut', ...traits).crop(0, 0, 38, 30);

const friends = { '': [], Water: ['Water'] } as const;
const withFriend = (name: string, picture: (...friend: string[]) => Canvas[], ticks: number) =>
  Object.entries(friends).map(
    ([suffix, traits]) => [`${name}${suffix}`, () => animation(picture(...traits), ticks)] as const,
  );

/** On the dark route smoke and thorns gather round head and hem. */
function veiled(pose: Pose): Canvas {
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
  figure: pose => (pose.traits.has('True') || pose.traits.has('Home') ? tavrin(pose) : veiled(pose)),
  scenes: {
    Bow: () => animation([lower(of('Shut'), 2), lower(of('Shut'), 3)], 15),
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
    Hug1NormalWater: () => animation(hugs([3, 6], 'Water'), 10),
    Hug2: () => animation(hugs([0, 1, 2, 3, 4, 5, 6, 7, 7, 6, 7]), 5),
    Hug3: () => animation(hugs([0, 1, 2, 3, 4, 5, 6, 7, 7, 6, 7]), 6),
    Kneel: () => still(lower(of(), 6)),
    Sleepingbeauty: () => still(asleep().rows(13, 14, ['u..kkttkk..u', 'u..AkkkkA..u', '....AAAA....'])),
    Sleepingsadly: () => still(asleep('Sad').rows(26, 14, ['T', 'T'])),
    ...Object.fromEntries([
      ...withFriend('EarTug', (...friend) => [earTug(0, ...friend), earTug(2, ...friend)], 8),
      ...withFriend('Pet', (...friend) => [petting(0, ...friend), petting(1, ...friend)], 8),
      ...withFriend('RightHandhold', (...friend) => count(4).map(step => handInHand(step, ...friend)), 5),
    ]),
  },
};
