// The page for the place and size of the stick, or of the arrow buttons as a whole.
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { menuText } from '../../widgets/menu-text';
import { arrange, move } from '../touch/arranging';
import type { MobileButton } from '../touch/button';
import { mobileArrowKeys, mobileDiagonalKeys, mobileJoystick } from '../touch/controls';
import { clusters } from '../touch/key-factory';
import { addPage, type Line, lineMaker } from './page';

/**
 * Registers a page of numbers that left and right change. Each counter pairs a `read` that
 * measures the controls themselves with a `turn` that moves or resizes them, so no copy of the
 * numbers is kept here. The saved flags choose between the stick's counters and those of the
 * arrows, both for the cursor and for the texts that `section` makes.
 */
const MENU = 'mobileSettings4';
const { label, value } = lineMaker(MENU);
const { b, n } = SAVE.flag;
const { menu } = systemsText;

/** What is smaller than this can't be touched anymore. */
const SMALLEST = 1;

/** A line with a number that the left and right keys change. */
interface Counter extends Line {
  read(): number;
  /**
   * Optional in Line, but required here.
   */
  turn(way: number): void;
}

/**
 * The first button speaks for the group, which must not be empty. Buttons of 20 and 30 both become
 * 21 at one step up.
 */
const sizeOf = (buttons: readonly MobileButton[]): Counter => ({
  read: () => buttons[0].size,
  turn(way) {
    const size = Math.max(buttons[0].size + way, SMALLEST);
    for (const button of buttons) button.resize(size);
  },
});

/** How far the buttons of a cluster are from its middle; below 0 they lie crosswise. */
const radiusOf = (buttons: readonly MobileButton[], kind: keyof typeof clusters): Counter => ({
  // Half the distance between the rightmost and leftmost button: at 50 and 10 the radius is 20.
  // The table's positions are used as positions in `buttons`, so both have to keep the same order.
  read() {
    const right = clusters[kind].findIndex(({ x }) => x === 1);
    const left = clusters[kind].findIndex(({ x }) => x === -1);
    return (buttons[right].left - buttons[left].left) / 2;
  },
  // The cluster's own offsets serve as directions. With `way` 1 the entry at x -1 gets -1 and the
  // one at x 1 gets 1, so they part; with -1 they close in. No limit stops this at 0.
  turn: way => arrange(buttons, index => ({ x: clusters[kind][index].x * way, y: clusters[kind][index].y * way })),
});

/**
 * Diagonals move along even while they are switched off, so that they keep their place around the
 * arrows.
 */
const allArrows = [...mobileArrowKeys, ...mobileDiagonalKeys];
/**
 * The names depend on the order of mobileArrowKeys: left, up, right, down.
 */
const [left, up, right, down] = mobileArrowKeys;

// Each begins at what the controls show, wherever the profile has them.
const counters = {
  joystickx: { read: () => mobileJoystick.left, turn: way => move([mobileJoystick], way, 0) },
  joysticky: { read: () => mobileJoystick.y, turn: way => move([mobileJoystick], 0, way) },
  joysticksize: {
    read: () => mobileJoystick.radiusRel,
    turn(way) {
      // At radius 1 a step down gives 0, which is raised to 1 again.
      mobileJoystick.resize(Math.max(mobileJoystick.radiusRel + way, SMALLEST));
    },
  },
  arrowx: { read: () => (left.left + right.left) / 2, turn: way => move(allArrows, way, 0) },
  arrowy: { read: () => (up.y + down.y) / 2, turn: way => move(allArrows, 0, way) },
  arrowsize: sizeOf(mobileArrowKeys),
  arrowradius: radiusOf(mobileArrowKeys, 'arrows'),
  diagsize: sizeOf(mobileDiagonalKeys),
  diagradius: radiusOf(mobileDiagonalKeys, 'diagonals'),
} satisfies Record<string, Counter>;
type Entry = keyof typeof counters;

const stick: Entry[] = ['joystickx', 'joysticky', 'joysticksize'];
const arrows: Entry[] = ['arrowx', 'arrowy', 'arrowsize', 'arrowradius'];
const diagonals: Entry[] = ['diagsize', 'diagradius'];

const hasArrows = () => n.$option_mobileControlType === 1;
/**
 * Asks for the arrows too, because the flag may still be on while the stick is in use, and the
 * section for diagonals has no other check.
 */
const hasDiagonals = () => hasArrows() && b.$option_mobileEnableDiagonal;

const leave = () => 'mobileSettings2';

/** A group of lines: what they move, and the number that each of them changes. */
function section(y: number, shown: () => boolean, name: () => string, rows: Partial<Record<Entry, () => string>>) {
  const listed = (words: () => string) => () => (shown() ? words() : '');
  return [
    menuText(
      40,
      y,
      listed(() => `-> ${name()}`),
      { fill: 0x00ffff },
    ),
    ...Object.entries(rows).flatMap(([key, words], index) => {
      const entry = key as Entry;
      // Rows follow their heading at steps of 35: a section at 134 has its first at 169 and its
      // second at 204. The order of the keys in `rows` thus has to match the cursor's order in
      // `stick`, `arrows` and `diagonals`.
      const height = y + 35 * (index + 1);
      return [
        label(entry, 40, height, listed(words)),
        value(
          entry,
          height,
          listed(() => `${Math.round(counters[entry].read())}`),
        ),
      ];
    }),
  ];
}

addPage(MENU, {
  title: () => menu.mobile.keysettings,
  lines: { exit: { press: leave }, ...counters },
  // Worked out on each call, so the cursor can't land on a counter whose section is blank. With
  // the stick it is 'exit' and three counters; with arrows and diagonals, 'exit' and six.
  entries: () => ['exit', ...(hasArrows() ? [...arrows, ...(hasDiagonals() ? diagonals : [])] : stick)],
  prev: leave,
  objects: [
    label('exit', 40, 89, () => menu.settings2),
    ...section(
      134,
      () => !hasArrows(),
      () => '䷆',
      {
        joystickx: () => menu.mobile.xPos,
        joysticky: () => menu.mobile.yPos,
        joysticksize: () => menu.mobile.radius,
      },
    ),
    ...section(134, hasArrows, () => menu.mobile.arrowKeys, {
      arrowx: () => menu.mobile.xPos,
      arrowy: () => menu.mobile.yPos,
      arrowsize: () => menu.mobile.size,
      arrowradius: () => menu.mobile.radius,
    }),
    ...section(319, hasDiagonals, () => menu.mobile.diagarrowKeys, {
      diagsize: () => menu.mobile.size,
      diagradius: () => menu.mobile.radius,
    }),
  ],
});
