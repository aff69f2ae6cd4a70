// The second page: how the stick or the arrows work, and the list of what can be moved.
import type { MenuTarget } from '#engine/input';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { checkbox, menuHeading } from '../../widgets/setting';
import { mobileArrowKeys, mobileDiagonalKeys, mobileFunctionKeys, mobileJoystick } from '../touch/controls';
import { mobileProfiles } from '../touch/layouts';
import { editButton } from './editor';
import { addPage, type Line, lineMaker, percent } from './page';

/**
 * Builds a page of the touch settings and registers it through addPage under the name in MENU.
 * `lines` says what the keys do on every line that can appear, while `entries` picks the ones that
 * fit the saved control type and arrow options. The drawn texts ask `entries` as well, so what the
 * cursor can reach and what is written stay in step. Handlers change a saved flag or the stick
 * itself, and the next call of `entries` sees the outcome. Lines for single buttons start the
 * editor; those for the stick or a group of arrows lead to 'mobileSettings4'.
 */
const MENU = 'mobileSettings2';
const { label, value } = lineMaker(MENU);
const { b, n } = SAVE.flag;
const { menu, general } = systemsText;

const hasArrows = () => n.$option_mobileControlType === 1;
/**
 * Looks at the flag alone, which can be on while the stick is in use; steering asks for it only
 * after hasArrows.
 */
const hasDiagonals = () => b.$option_mobileEnableDiagonal;
const isSingle = () => b.$option_mobileEnableSingleArrow;

/**
 * `way` is 1 or -1. The result is held between 0 and 0.9, so 0.89 goes to 0.9 and not to 0.91. The
 * same two limits stand in the value's turn check below and have to change along with these.
 */
function turnDeadzone(way: number): void {
  mobileJoystick.deadzone = Math.min(Math.max(mobileJoystick.deadzone + 0.02 * way, 0), 0.9);
  mobileJoystick.draw();
}

/**
 * Goes by whole degrees from 40 to 85; the value's turn check below repeats both limits.
 */
function turnAngle(way: number): void {
  mobileJoystick.angle = Math.min(Math.max(mobileJoystick.angle + way, 40), 85);
}

/**
 * Serves the interact key and left and right alike: with two states the direction doesn't matter,
 * so `way` is ignored. The flag is turned over before updateDiagonalButton, which isn't handed the
 * new value.
 */
function toggleDiagonals(): undefined {
  b.$option_mobileEnableDiagonal = !b.$option_mobileEnableDiagonal;
  mobileProfiles.updateDiagonalButton();
}

function toggleFullscreenKey(): undefined {
  b.$option_mobileShowFullScrKey = !b.$option_mobileShowFullScrKey;
  mobileProfiles.updateShowFullScrKey();
}

/**
 * Needs no call to mobileProfiles: the flag decides in steering whether the arrows are listed one
 * by one or as a group.
 */
function toggleSingle(): undefined {
  b.$option_mobileEnableSingleArrow = !isSingle();
}

/** The buttons that the editor takes, by the name of their line, and the key of their label. */
const buttons = {
  z: [mobileFunctionKeys[0], 'ZKey'],
  x: [mobileFunctionKeys[1], 'XKey'],
  c: [mobileFunctionKeys[2], 'CKey'],
  l: [mobileArrowKeys[0], 'LKey'],
  u: [mobileArrowKeys[1], 'UKey'],
  r: [mobileArrowKeys[2], 'RKey'],
  d: [mobileArrowKeys[3], 'DKey'],
  lu: [mobileDiagonalKeys[0], 'LUKey'],
  ru: [mobileDiagonalKeys[1], 'RUKey'],
  rd: [mobileDiagonalKeys[2], 'RDKey'],
  ld: [mobileDiagonalKeys[3], 'LDKey'],
} as const;
type ButtonEntry = keyof typeof buttons;

const modify = (press: () => MenuTarget): Line => ({ press, help: () => menu.mobile.helper_modifyButtons });
/**
 * The call waits inside a function until the line is pressed. Made while `lines` is being built,
 * it would begin an edit of each button at once.
 */
const edit = (entry: ButtonEntry) => {
  const [button, name] = buttons[entry];
  return modify(() => editButton(button, menu.mobile[name]));
};
/**
 * One line object shared by three names; the page it opens looks at the control type itself to
 * decide what to offer.
 */
const arrange = modify(() => 'mobileSettings4');

/**
 * Has an entry for hidden lines too, since `entries` may bring them in at any moment.
 * Object.fromEntries forgets the names in its type, and the cast gives them back so that Entry
 * knows them.
 */
const lines = {
  showfullscrkey: { press: toggleFullscreenKey, help: () => menu.mobile.helper_showFullScrKey },
  mobiledeadzone: { turn: turnDeadzone, help: () => menu.mobile.helper_deadZone },
  mobilearc: { turn: turnAngle, help: () => menu.mobile.helper_toleranceAngle },
  diagnal: { press: toggleDiagonals, turn: toggleDiagonals, help: () => menu.mobile.helper_enableDiagnal },
  snglarrow: { press: toggleSingle, help: () => menu.mobile.helper_singleArrow },
  ...(Object.fromEntries(Object.keys(buttons).map(entry => [entry, edit(entry as ButtonEntry)])) as Record<
    ButtonEntry,
    Line
  >),
  joystick: arrange,
  arrowkeys: arrange,
  diagarrowkeys: arrange,
  prepage: { press: () => 'mobileSettings' },
} satisfies Record<string, Line>;
type Entry = keyof typeof lines;

/**
 * A control type other than 1 means the stick, whatever the arrow flags say. With arrows, single
 * off and diagonals on, this gives 'arrowkeys' and 'diagarrowkeys'; with single on and diagonals
 * off, it gives l, u, r and d.
 */
function steering(): Entry[] {
  if (!hasArrows()) return ['joystick'];
  if (!isSingle()) return hasDiagonals() ? ['arrowkeys', 'diagarrowkeys'] : ['arrowkeys'];
  return hasDiagonals() ? ['l', 'u', 'r', 'd', 'lu', 'ru', 'rd', 'ld'] : ['l', 'u', 'r', 'd'];
}

/**
 * The order is the way of the cursor, and has to follow the heights given to the objects below. It
 * is one column even where buttons stand side by side: down leads from z to x, as left and right
 * are taken for turning.
 */
const entries = (): Entry[] => [
  'showfullscrkey',
  ...(hasArrows() ? (['diagnal', 'snglarrow'] as const) : (['mobiledeadzone', 'mobilearc'] as const)),
  ...(['z', 'x', 'c'] as const),
  ...steering(),
  'prepage',
];

/** Lines that the page doesn't have at present are not written. */
const listed = (entry: Entry, words: () => string) => () => (entries().includes(entry) ? words() : '');
const option = (entry: Entry, y: number, words: () => string) => label(entry, 40, y, listed(entry, words));
/**
 * Columns are 80 apart, so index 2 stands at 40 + 160 = 200.
 */
const button = (entry: ButtonEntry, index: number, y: number) =>
  label(
    entry,
    40 + 80 * index,
    y,
    listed(entry, () => menu.mobile[buttons[entry][1]]),
  );
/**
 * The place of a name among the arguments is its column.
 */
const row = (y: number, ...names: ButtonEntry[]) => names.map((entry, index) => button(entry, index, y));

addPage(MENU, {
  title: () => menu.mobile.title,
  lines,
  entries,
  prev: () => 'mobileSettings',
  objects: [
    menuHeading(40, 99, () => menu.mobile.prompt3),
    option('showfullscrkey', 124, () => checkbox(b.$option_mobileShowFullScrKey) + menu.mobile.ShowFullScrKey),
    option('mobiledeadzone', 159, () => menu.mobile.deadZone),
    value(
      'mobiledeadzone',
      159,
      listed('mobiledeadzone', () => percent(mobileJoystick.deadzone)),
      () => [mobileJoystick.deadzone > 0, mobileJoystick.deadzone < 0.9],
    ),
    option('mobilearc', 194, () => menu.mobile.toleranceAngle),
    value(
      'mobilearc',
      194,
      listed('mobilearc', () => `${mobileJoystick.angle}°`),
      () => [mobileJoystick.angle > 40, mobileJoystick.angle < 85],
    ),
    option('diagnal', 159, () => menu.mobile.enableDiagonal),
    value(
      'diagnal',
      159,
      listed('diagnal', () => (hasDiagonals() ? menu.mobile.eightKey : menu.mobile.fourKey)),
    ),
    option('snglarrow', 194, () => menu.mobile.enableSingleArrow),
    label(
      'snglarrow',
      400,
      194,
      listed('snglarrow', () => (isSingle() ? general.enabled : general.disabled)),
    ),

    menuHeading(40, 239, () => menu.mobile.prompt4),
    ...row(264, 'z', 'x', 'c'),
    option('joystick', 299, () => '[䷆]'),
    option('arrowkeys', 299, () => menu.mobile.arrowKeys),
    option('diagarrowkeys', 334, () => menu.mobile.diagarrowKeys),
    ...row(299, 'l', 'u', 'r', 'd'),
    ...row(334, 'lu', 'ru', 'rd', 'ld'),
    option('prepage', 374, () => menu.mobile.prepage),
  ],
});
