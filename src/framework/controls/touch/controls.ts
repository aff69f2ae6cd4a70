// All touch controls of the page, in their default places.
import { keys } from '#game/core';
import { mobileButtonImages as images } from './images';
import { MobileJoystick } from './joystick';
import { mobileKeyFactory } from './key-factory';

const { createArrowBtn, createBtn, createBtn2 } = mobileKeyFactory;

// The picture is four to three. Beside it there is room for thumbs when a phone lies on its side, more on a long phone
// than on a short one, none on a tablet; and nothing is written on the outermost hundredths of the picture itself.
const shorter = Math.min(screen.width, screen.height);
const longer = Math.max(screen.width, screen.height);
const margin = (100 * longer) / shorter / 2 - 200 / 3 + 6;

/** A thumb is the same on every device, so a larger page has smaller buttons. */
const thumb = Math.min(18, Math.round(7000 / shorter));
const radius = Math.round(Math.min(Math.max(margin / 2, 0.78 * thumb), 22));

/** The default place of the arrow buttons: their middle, their size and their distance from it. */
export const mobileLayout = { x: 24, y: 72, arrowsize: 16, arrowradius: 16, diagsize: 16, diagradius: 16 };
const { x, y, arrowsize, arrowradius, diagsize, diagradius } = mobileLayout;

/** How far up the buttons of the right thumb are, one above the other. */
const row = (index: number) => 97 - (0.5 + 1.05 * index) * thumb;

/** Z, X and C. */
export const mobileFunctionKeys = [
  createBtn('function-keys', -thumb / 2, row(0), thumb, keys.interactKey, 'k:z', images.ieButtonZ),
  createBtn('function-keys', -thumb / 2, row(1), thumb, keys.specialKey, 'k:x', images.ieButtonX),
  createBtn('function-keys', -thumb / 2, row(2), thumb, keys.menuKey, 'k:c', images.ieButtonC),
];

/** Each of them brings up a layout of its own. */
export const mobileConfigKeys = [
  createBtn2('function-keys', 16, 16, thumb / 2, images.ieButton0),
  createBtn2('function-keys', 6, 26, thumb / 2, images.ieButton1),
  createBtn2('function-keys', 16, 26, thumb / 2, images.ieButton2),
  createBtn2('function-keys', 6, 36, thumb / 2, images.ieButton3),
  createBtn2('function-keys', 16, 36, thumb / 2, images.ieButton4),
];

/** Left, up, right and down. */
export const mobileArrowKeys = createArrowBtn('arrow-keys', x, y, arrowsize, arrowradius, false);
/** From the upper left one on, clockwise. */
export const mobileDiagonalKeys = createArrowBtn('arrow-keys', x, y, diagsize, diagradius, true);

export const mobileFullscreenKey = createBtn2('function-keys', 6, 6, thumb / 2, images.ieButtonF);
export const mobileResetKey = createBtn2('function-keys', -6, 6, thumb / 2, images.ieButtonRK);
export const mobileDebugKey = createBtn2('function-keys', 6, 16, thumb / 2, images.ieButtonDEBUG);

for (const { element } of [...mobileConfigKeys, mobileFullscreenKey, mobileResetKey, mobileDebugKey])
  element.classList.add('aside');
// On a page held upright these buttons move into a free row at the top, where no thumb steers.
const places = [16, 32, 41, 50, 59, 68];
for (const [index, { element, x, y }] of [mobileDebugKey, ...mobileConfigKeys].entries())
  element.style.setProperty('--upright', `translate(${places[index] - x}cqw, ${6 - y}cqw)`);

export const mobileJoystick = new MobileJoystick({
  group: 'joystick',
  x: radius,
  y: 72,
  radius,
  angle: 62,
  deadzone: 0.3,
});

// The button editor's own: they take the places of the others while it is open.
export const mobileEditConfirmKeys = [
  createBtn('temp-keys', 7, 7, 12, keys.interactKey, 'k:z', images.ieButtonLK),
  createBtn('temp-keys', -7, 7, 12, keys.specialKey, 'k:x', images.ieButtonRK),
];
export const mobileEditArrowKeys = createArrowBtn('temp-keys', 17, 72, 12, 11, false);
/** Change the edited button's size by -5, -1, 1 and 5. They press the keys that do the same in the editor. */
export const mobileEditSizeKeys = [
  createBtn('temp-keys', 9, 80, 13, keys.leftKey, 'k:a', images.ieButton5N),
  createBtn('temp-keys', 9, 64, 13, keys.upKey, 'k:w', images.ieButton1N),
  createBtn('temp-keys', 25, 64, 13, keys.rightKey, 'k:d', images.ieButton1P),
  createBtn('temp-keys', 25, 80, 13, keys.downKey, 'k:s', images.ieButton5P),
];
for (const key of [...mobileEditConfirmKeys, ...mobileEditArrowKeys, ...mobileEditSizeKeys]) {
  // The others must not show through.
  key.opacity = 1.8;
  key.visible = false;
}

/** The controls that a player uses in the game itself. */
const ordinary = [
  ...mobileFunctionKeys,
  ...mobileArrowKeys,
  ...mobileDiagonalKeys,
  mobileDebugKey,
  ...mobileConfigKeys,
  mobileFullscreenKey,
  mobileResetKey,
  mobileJoystick,
];

/** Lets go of all of them, as when a box of the browser has taken the fingers away. */
export function releaseMobileControls(): void {
  for (const control of ordinary) control.release();
}

export function disableMobileControls(): void {
  for (const control of ordinary) control.enabled = false;
}

export function enableMobileControls(): void {
  for (const control of ordinary) control.enabled = true;
}

// A finger that rests on a button doesn't ask for the browser's menu.
document.getElementById('mobile-controller')?.addEventListener('contextmenu', event => event.preventDefault());

/** The controls are for fingers: they show on a device with a touch screen, and anywhere from the first touch on. */
function showControls(): void {
  document.body.classList.add('touch');
}
if (navigator.maxTouchPoints > 0) showControls();
else addEventListener('touchstart', showControls, { once: true });
