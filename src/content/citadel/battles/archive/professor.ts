// Quellan runs three tests, each with the heart in another color, and ticks a box after each, however it went.
import { content, sounds } from '#assets';
import { standardPos, standardSize } from '#content/common';
import { wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation, KintarObject } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import { archiveOpponent, at, LET_GO, linger, type Notes, release } from './frame';
import { glitcher } from './glitch';
import { type Drink, Liquid } from './liquid';
import { aim, hop, leap } from './tests';

/**
 * Leads the heart through a test and back. An act picks one of the stages 3 to 5, for which
 * `archive3` sizes the box, lets `pour` fill it and change the heart's color under the liquid,
 * runs the test and turns the heart red again. The marks in `done` then decide between `some` and
 * `all`. At a stage without a test, empty beakers merely appear and fade.
 */
const stage = { start: 0, some: 1, all: 2, hop: 3, aim: 4, leap: 5 };

interface Test {
  width: number;
  /** What is poured into the box, and how the heart takes it. */
  liquid: Drink;
  beaker: 'ibbBeaker1' | 'ibbBeaker2' | 'ibbBeaker3';
  color: 'purple' | 'yellow' | 'cyan';
  run: () => Promise<unknown>;
}

/**
 * Keyed by stage. The stages 0 to 2 have no entry, so a lookup can give undefined although the
 * type doesn't say so; `archive3` has to check.
 */
const tests: Readonly<Record<number, Test>> = {
  [stage.hop]: {
    beaker: 'ibbBeaker1',
    color: 'purple',
    liquid: { color: 0xc000c0, rim: 0x6338a0 },
    run: hop,
    width: 120,
  },
  [stage.aim]: {
    beaker: 'ibbBeaker2',
    color: 'yellow',
    liquid: { color: 0xffff40, rim: 0xbf6a2b },
    run: aim,
    width: 80,
  },
  [stage.leap]: {
    beaker: 'ibbBeaker3',
    color: 'cyan',
    liquid: { color: 0x7df1f3, rim: 0x005566 },
    run: leap,
    width: 100,
  },
};
const HEIGHT = 65;
/** The last picture of a beaker: it is empty. */
const EMPTY = 15;

/** Two beakers beside the box: full for a test, or left over from the last one. */
function place(beaker: Test['beaker'], isFull: boolean) {
  // Reads the box, which must have its size by now. At a width of 120 the beakers stand 50 pixels
  // left and right of its middle, and the scale of -1 mirrors the left one.
  const beakers = [-1, 1].map(
    side =>
      new KintarAnimation({
        anchor: { x: -1, y: 1 },
        index: isFull ? 0 : EMPTY,
        position: { x: box.x + side * (box.sx / 2 - 10), y: box.y2 },
        resources: content[beaker],
        scale: { x: side },
      }),
  );
  // Starts invisible: the caller fades it in, and `clear` fades it out and detaches it.
  const shelf = new KintarObject({ alpha: 0, objects: beakers });
  renderer.attach('menu', shelf);
  glitcher(shelf);
  sounds.appear.instance(renderer);
  return { beakers, shelf };
}

async function clear(shelf: KintarObject): Promise<void> {
  await shelf.alpha.modulate(renderer, 500, 0);
  renderer.detach('menu', shelf);
}

/** Fills the box, in which the heart can't be seen until it has changed its color. */
async function pour({ beaker, color, liquid }: Test): Promise<void> {
  const { SOUL } = battler;
  const { beakers, shelf } = place(beaker, true);
  await shelf.alpha.modulate(renderer, 500, 1);
  const level = new Liquid(liquid);
  renderer.attach('menu', level);
  const [first] = beakers;
  for (const one of beakers) one.enable();
  first.on('tick', () => {
    // The level follows the picture of the first beaker: in a box 65 high, picture 3 gives 13, and
    // picture 15 the full 65.
    level.height = (box.sy * first.index) / EMPTY;
    if (first.index < EMPTY) return;
    // Both are stopped and held at the last picture, or they could run on and look full again.
    for (const one of beakers) {
      one.disable();
      one.index = EMPTY;
    }
  });
  // The color may change only now, when the box is full and the liquid hides the heart. The liquid
  // fades after that, and the test begins once it is gone.
  await renderer.when(() => first.index === EMPTY);
  SOUL.metadata.color = color;
  await clear(shelf);
  await wait(250);
  await level.alpha.modulate(renderer, 1000, 0);
  renderer.detach('menu', level);
}

export async function archive3(now: number, done: Notes['x']): Promise<number | undefined> {
  if (now === LET_GO) return linger({ x: 100, y: HEIGHT });
  const test = tests[now];
  // Awaited first, because the beakers and the liquid take their places from the box when they are
  // made.
  await standardSize({ x: test?.width ?? 100, y: HEIGHT }, true);
  standardPos(true);
  if (!test) {
    const { shelf } = place('ibbBeaker1', false);
    await shelf.alpha.modulate(renderer, 500, 1);
    await wait(500);
    await clear(shelf);
    return undefined;
  }
  await pour(test);
  await test.run();
  const { metadata } = battler.SOUL;
  // The heart outlasts the turn, so what a test has set on it is put back here.
  metadata.color = 'red';
  metadata.cyanLeap = false;
  // The marks count, not the result of `run`, which is dropped. As long as one of the three is
  // lacking, `release` has to wait.
  if (!(done.test_a && done.test_b && done.test_c)) return stage.some;
  release();
  return stage.all;
}

/**
 * Builds the rows of an act that works once: with its mark set, the first no longer applies and
 * 'act_testX' is left. Inside `archive3`, `test` means the entry of the table instead.
 */
const test = (mark: string, to: number, talk: 'testTalkA' | 'testTalkB' | 'testTalkC') =>
  [{ when: ({ x }: Notes) => !x[mark], mark, talk, to }, { tells: 'act_testX' }] as const;

export const professor = archiveOpponent({
  assets: new KintarInventory(
    content.ibcQuellanMain,
    content.ibbBeaker1,
    content.ibbBeaker2,
    content.ibbBeaker3,
    content.ibbLabber1,
    content.ibbLabber1Outline,
    content.ibbLabber2,
    content.ibbLabber2Outline,
    content.ibbLabber3,
    content.ibbLabber3Yellow,
    content.asAppear,
    content.ibuPurpleSOUL,
    content.ibuYellowSOUL,
    content.asHeartshot,
    content.ibuYellowShot,
    content.ibuCyanSOUL,
    content.ibuCyanReticle,
    content.asArrow,
    content.ibbBoxBulletSplode,
    content.ibbFrogstar,
    content.asBomb,
    content.asUpgrade,
  ),
  acts: {
    test_a: test('test_a', stage.hop, 'testTalkA'),
    object: [{ tells: 'act_object' }],
    test_c: test('test_c', stage.leap, 'testTalkC'),
    test_b: test('test_b', stage.aim, 'testTalkB'),
    notes: [{ when: at(stage.all), tells: 'act_notesN', secret: 3 }, { tells: 'act_notesE' }],
  },
  color: 0x003cff,
  look: content.ibcQuellanMain,
  statuses: ['status1', 'testStatus1', 'testStatus2'],
  text: () => citadelText.b_opponent_archive3,
  turn: archive3,
});
