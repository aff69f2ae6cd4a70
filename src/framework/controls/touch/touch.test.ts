/*
 * Checks in the browser how stored layouts are taken up, which directions the stick holds, and how
 * mirrored controls keep their places. All tests share one set of flags and controls, which load()
 * changes through the front end. Only the stored profiles and the page size are reset between
 * them, so a test sets whatever else it relies on.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { frontEnder, mobileDefaultKeyPosition, mobileFunctionKeys, mobileJoystick } from '#framework';
import { SAVE } from '#game/save';

const { n, s } = SAVE.flag;
const [confirm] = mobileFunctionKeys;
const portrait = [390, 844] as const;
const landscape = [844, 390] as const;

function load(index: number): void {
  n.$option_mobileConfigIndex = index;
  frontEnder.mobileLoadConfig();
}

beforeEach(async () => {
  // Five empty profiles: takeUp() refuses each, so load() gives an index its defaults and stores
  // them.
  s.$option_mobileConfig = '////';
  await page.viewport(...landscape);
});

test.for([
  ['too few fields', '1:1:0:0.8', 0],
  ['an empty opacity', `1:1:0::${mobileDefaultKeyPosition}`, 0],
  ['a layout without numbers', `1:1:0:0.8:${mobileDefaultKeyPosition.replace(/\d+/g, 'x')}`, 0],
  ['a layout with a button too few', `1:1:0:0.8:${mobileDefaultKeyPosition.replace(/\|[^|]*$/, '')}`, 0],
  ['a number below the first', '', -3],
  ['no number', '', Number.NaN],
] as const)('%s leads to the layout of the first day', ([, profile, index]) => {
  s.$option_mobileConfig = profile;
  load(index);
  expect([s.$option_mobileKeyPosition, n.$option_mobileOpacity]).toEqual([mobileDefaultKeyPosition, 0.8]);
});

// At 30° the next axis is 60° away, within 62, so down joins right; at 20° it is 70° away and
// doesn't.
test.for([
  { lean: 20, angle: 62, held: 'right' },
  { lean: 30, angle: 62, held: 'right down' },
  { lean: 200, angle: 62, held: 'left' },
  { lean: -60, angle: 62, held: 'right up' },
  { lean: 44, angle: 40, held: 'right' },
  { lean: 6, angle: 85, held: 'right down' },
])('a stick that leans by $lean° with a tolerance of $angle° holds $held', ({ lean, angle, held }) => {
  mobileJoystick.angle = angle;
  const turn = (lean * Math.PI) / 180;
  // Any length but 0 would do, since checkDirection() looks at the angle alone.
  mobileJoystick.center = { x: 100 * Math.cos(turn), y: 100 * Math.sin(turn) };
  const names = ['right', 'down', 'left', 'up'];
  expect(names.filter((_, index) => mobileJoystick.checkDirection()[index]).join(' ')).toBe(held);
});

test('a left-handed layout is kept as it is seen, and stays with its thumbs when the phone is turned', async () => {
  load(4);
  const seen = () => [confirm.left, mobileJoystick.left > 50];
  const first = seen();
  load(0);
  expect(seen()).not.toEqual(first);
  // This time profile 4 comes from what the first load saved, not from the defaults.
  load(4);
  expect(seen()).toEqual(first);
  await page.viewport(...portrait);
  expect(seen()).toEqual(first);
  frontEnder.mobileInvertButtonPos();
  frontEnder.mobileInvertButtonPos();
  expect(seen()).toEqual(first);
});

test('a button on the very edge changes sides, too, and comes back to it', () => {
  confirm.setPosAbsolute(0, 50);
  frontEnder.mobileInvertButtonPos();
  // 0 has no negative to count from the right, so it becomes -0.01: about 216.4 on this page.
  // Mirrored back it is 0.01, hence the tolerance below.
  expect(confirm.left).toBeGreaterThan(200);
  frontEnder.mobileInvertButtonPos();
  expect(confirm.left).toBeCloseTo(0, 1);
});
