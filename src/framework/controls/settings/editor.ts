// The button editor: a copy of the button is dragged into place, then moved and sized by small steps.
import { sounds } from '#assets';
import { type Direction, KintarNavigator, type MenuTarget } from '#engine/input';
import { renderer } from '#game/core';
import { systemsText } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { createCover } from '../../widgets/backdrop';
import { menuText } from '../../widgets/menu-text';
import { move, moveTo } from '../touch/arranging';
import { MobileButton } from '../touch/button';
import { pagePoint, pageWidth } from '../touch/control';
import {
  disableMobileControls,
  enableMobileControls,
  mobileEditArrowKeys,
  mobileEditConfirmKeys,
  mobileEditSizeKeys,
} from '../touch/controls';
import { chime, createTitle } from './page';

const { menu } = systemsText;

/** What the player does at each step. */
const START = 0;
const DRAG = 1;
const PLACE = 2;
const SIZE = 3;
const DONE = 4;

/** The button that is being edited, with its values from before. */
export const mobileEditState = {
  key: null as MobileButton | null,
  step: START,
  x: 0,
  y: 0,
  size: 0,
  rotation: 0,
  source: '',
  name: '',
};

/** What the player moves in its place; nothing while no button is edited. */
export const mobileEditCopy: MobileButton[] = [];

/** Lights up a button's picture. */
function tint({ element }: MobileButton, color: string): void {
  element.style.backgroundColor = color;
  element.style.backgroundBlendMode = 'screen';
}

function show(buttons: readonly MobileButton[], visible: boolean): void {
  for (const button of buttons) {
    button.release();
    button.visible = visible;
  }
}

/** The room that the keys for small steps take at the left edge, or at the right one while the copy is on the left. */
const REACH = 34;

function enter(step: number): void {
  mobileEditState.step = step;
  show(mobileEditArrowKeys, step === PLACE);
  show(mobileEditSizeKeys, step === SIZE);
  const [copy] = mobileEditCopy;
  const onLeft = copy !== undefined && copy.left < pageWidth() / 2;
  for (const key of [...mobileEditArrowKeys, ...mobileEditSizeKeys])
    if (key.x < 0 !== onLeft) key.setPos(onLeft ? -REACH : REACH, 0);
}

/** Begins to edit a button, and names the menu for it. */
export function editButton(key: MobileButton, name: string): MenuTarget {
  const { x, y, size, rotation, source } = key;
  Object.assign(mobileEditState, { key, name, x, y, size, rotation, source });
  chime('purchase');
  for (const button of mobileEditConfirmKeys) tint(button, '#0bf');
  show(mobileEditConfirmKeys, true);

  const copy = new MobileButton({ group: 'temp-keys', source, x, y, size, rotation });
  tint(copy, '#fb0');
  copy.onMove = event => {
    if (event) moveTo(copy, ...pagePoint(event.targetTouches[0]));
  };
  mobileEditCopy.splice(0, 1, copy);
  enter(DRAG);
  return 'mobileSettings3';
}

function leave(): MenuTarget {
  show(mobileEditConfirmKeys, false);
  enter(START);
  for (const copy of mobileEditCopy.splice(0)) copy.element.remove();
  enableMobileControls();
  return 'mobileSettings2';
}

function confirm(): MenuTarget {
  const { key, step } = mobileEditState;
  const [copy] = mobileEditCopy;
  if (step === DONE || !key || !copy) return leave();
  enter(step + 1);
  if (mobileEditState.step === DONE) {
    key.setPosAbsolute(copy.x, copy.y);
    key.resize(copy.size);
  }
  return undefined;
}

/** Takes back what was done in this step. */
function cancel(): MenuTarget {
  const { step, x, y, size } = mobileEditState;
  const [copy] = mobileEditCopy;
  if (step === START || step === DONE || !copy) return leave();
  if (step === SIZE) copy.resize(size);
  else copy.setPosAbsolute(x, y);
  return undefined;
}

/** By how much the copy moves, and by how much it grows. The buttons for the sizes hold the same keys. */
const steps: Readonly<Record<Direction, { x: number; y: number; size: number }>> = {
  up: { x: 0, y: -0.5, size: -1 },
  down: { x: 0, y: 0.5, size: 5 },
  left: { x: -0.5, y: 0, size: -5 },
  right: { x: 0.5, y: 0, size: 1 },
};

class Editor extends KintarNavigator<'confirm'> {
  override seek(direction: Direction): void {
    sounds.menu.instance(renderer);
    const [copy] = mobileEditCopy;
    if (!copy) return;
    const { x, y, size } = steps[direction];
    if (mobileEditState.step === PLACE) move([copy], x, y);
    // What is too small can't be touched anymore.
    else if (mobileEditState.step === SIZE && copy.size + size > 0) copy.resize(copy.size + size);
  }
}

const fill = (text: string, x: string | number, y: string | number = '') =>
  text.replace('$(x)', `${x}`).replace('$(y)', `${y}`);

/** How far apart the thirteen rows are: Asian signs leave no room between them. */
const ROW = 29;

/** A line in one of the rows, or in several, that is written from one step to another. */
const line = (row: number, words: () => string, first = START, last = DONE) =>
  menuText(100, 94 + ROW * row, () => (mobileEditState.step >= first && mobileEditState.step <= last ? words() : ''), {
    spacing: { y: 0.5 },
  });

/** The name of a step: of the present one, or of one that is done. */
const stage = (row: number, step: number, words: () => string) =>
  line(
    row,
    () => (mobileEditState.step === step ? `§fill=#ffd700§->${words()}` : `§fill=#808080§  ${words()}`),
    step,
    SIZE,
  );

const instruction = () =>
  ({ [DRAG]: menu.mobile.keyprompt2a, [PLACE]: menu.mobile.keyprompt2b, [SIZE]: menu.mobile.keyprompt2c })[
    mobileEditState.step
  ] ?? '';

const tenth = (value: number) => value.toFixed(1);

const editor = new Editor({
  grid: [['confirm']],
  next: confirm,
  prev: cancel,
  objects: createCover([
    createTitle(() => menu.mobile.keysettings),
    line(0, () => fill(menu.mobile.keyprompt0, mobileEditState.name)),
    line(1, () => fill(menu.mobile.keyprompt1, Math.min(mobileEditState.step, SIZE)), DRAG),
    line(2, () => menu.mobile.keyprompt1d, START, START),
    line(2, () => menu.mobile.keyprompt1e, DONE),
    stage(2, DRAG, () => menu.mobile.keyprompt1a),
    stage(3, PLACE, () => menu.mobile.keyprompt1b),
    stage(4, SIZE, () => menu.mobile.keyprompt1c),
    line(5, () => menu.mobile.keyprompt2, DRAG, SIZE),
    line(6, () => fill(instruction(), mobileEditState.name)),
    line(10, () => fill(menu.mobile.keyprompt3a, tenth(mobileEditCopy[0].left), tenth(mobileEditCopy[0].y)), DRAG),
    line(12, () => fill(menu.mobile.keyprompt3b, mobileEditCopy[0].size), DRAG),
  ]),
});
editor.on('from', disableMobileControls);
addMenu('mobileSettings3', editor, { shown: true });
