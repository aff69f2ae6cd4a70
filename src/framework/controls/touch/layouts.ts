// Five layouts of the touch controls, the profiles, which the device remembers. The flags of the touch settings hold the
// one in use; the list of all five is brought up to date whenever it is saved.
import { SAVE } from '#game/save';
import { move } from './arranging';
import { NEAREST, pageWidth } from './control';
import {
  mobileArrowKeys,
  mobileConfigKeys,
  mobileDiagonalKeys,
  mobileFullscreenKey,
  mobileFunctionKeys,
  mobileJoystick,
} from './controls';
import { mobileKeyFactory } from './key-factory';

const { b, n, s } = SAVE.flag;
const { geneJoystkConfig, geneKeyConfig, loadJoystkConfig, loadKeyConfig } = mobileKeyFactory;

const PROFILES = 5;
const STICK = 0;
const ARROWS = 1;

/** The buttons in the order of the stored layouts, in which the stick comes first. */
const buttons = [...mobileFunctionKeys, ...mobileArrowKeys, ...mobileDiagonalKeys];

const writeLayout = () => `${geneJoystkConfig(mobileJoystick)}|${geneKeyConfig(buttons)}`;

/** The default layout. */
export const mobileDefaultKeyPosition = writeLayout();

/** Whether a stored layout places all controls. */
function isLayout(text: string): boolean {
  const fields = text.split('|').map(field => field.split(',').map(Number.parseFloat));
  const sound = (field: number[], index: number) =>
    field.length === (index ? 3 : 5) && field.every(Number.isFinite) && field[2] > 0;
  return fields.length === buttons.length + 1 && fields.every(sound);
}

/** The number of the profile in use, whatever is stored. */
const current = () => Math.min(Math.max(Math.round(n.$option_mobileConfigIndex) || 0, 0), PROFILES - 1);

function readProfiles(): string[] {
  const stored = `${s.$option_mobileConfig}`.split('/');
  return Array.from({ length: PROFILES }, (_, index) => stored[index] ?? '');
}

/** Takes a stored profile into use, unless it is empty or damaged. */
function takeUp(profile: string): boolean {
  const [diagonal, fullscreen, type, opacity, layout = ''] = profile.split(':');
  const share = Number.parseFloat(opacity);
  if (!['0', '1'].includes(type) || !(share >= 0 && share <= 1) || !isLayout(layout)) return false;
  b.$option_mobileEnableDiagonal = diagonal === '1';
  b.$option_mobileShowFullScrKey = fullscreen === '1';
  n.$option_mobileControlType = Number(type);
  n.$option_mobileOpacity = share;
  s.$option_mobileKeyPosition = layout;
  return true;
}

/** The same distance from the other edge. */
const mirrored = (x: number) => -x || -NEAREST;

/** Swaps the sides: each control is as far from the right edge as it was from the left one. */
function mobileInvertButtonPos(): void {
  const [left, up, right, down] = mobileArrowKeys;
  const [leftUp, rightUp, rightDown, leftDown] = mobileDiagonalKeys;
  for (const control of [mobileJoystick, ...mobileFunctionKeys, up, down])
    control.setPosAbsolute(mirrored(control.x), control.y);
  // What points to the left stays on the left of its cluster.
  for (const [one, other] of [
    [left, right],
    [leftUp, rightUp],
    [leftDown, rightDown],
  ]) {
    const { x } = one;
    one.setPosAbsolute(mirrored(other.x), one.y);
    other.setPosAbsolute(mirrored(x), other.y);
  }
}

function updateKeyPos(): void {
  const stored = `${s.$option_mobileKeyPosition}`;
  const [stick, ...fields] = (isLayout(stored) ? stored : mobileDefaultKeyPosition).split('|');
  loadJoystkConfig(mobileJoystick, stick);
  for (const [index, button] of buttons.entries()) loadKeyConfig(button, fields[index]);
}

/** Shows the diagonal buttons only beside the arrow buttons: the stick has diagonals of its own. */
function updateDiagonalButton(): void {
  const shown = b.$option_mobileEnableDiagonal && n.$option_mobileControlType === ARROWS;
  for (const button of mobileDiagonalKeys) button.visible = shown;
}

function updateType(): void {
  const hasArrows = n.$option_mobileControlType === ARROWS;
  mobileJoystick.visible = !hasArrows;
  for (const button of mobileArrowKeys) button.visible = hasArrows;
  updateDiagonalButton();
}

function updatemobileOpacity(): void {
  const overlay = document.getElementById('mobile-controller');
  if (overlay) overlay.style.opacity = `${n.$option_mobileOpacity}`;
}

function updateConfigKey(): void {
  for (const button of mobileConfigKeys) button.visible = b.$option_mobileEnableMultiConfig;
}

function updateShowFullScrKey(): void {
  mobileFullscreenKey.visible = b.$option_mobileShowFullScrKey;
}

/** Arranges the controls as the flags have it. */
function updateMobileConfig(): void {
  updateShowFullScrKey();
  updateType();
  updatemobileOpacity();
  updateKeyPos();
  updateConfigKey();
}

/** Keeps the controls as they are now in the profile in use. */
function mobileSaveConfig(): void {
  s.$option_mobileKeyPosition = writeLayout();
  const profiles = readProfiles();
  profiles[current()] = [
    Number(b.$option_mobileEnableDiagonal),
    Number(b.$option_mobileShowFullScrKey),
    Number(n.$option_mobileControlType === ARROWS),
    n.$option_mobileOpacity,
    s.$option_mobileKeyPosition,
  ].join(':');
  s.$option_mobileConfig = profiles.join('/');
}

/** Gives the profile in use its default settings and layout. */
function mobileLoadDefaultConfig(): void {
  const index = current();
  b.$option_mobileEnableDiagonal = index !== 2;
  b.$option_mobileShowFullScrKey = true;
  n.$option_mobileControlType = index === 2 || index === 3 ? ARROWS : STICK;
  n.$option_mobileOpacity = 0.8;
  s.$option_mobileKeyPosition = mobileDefaultKeyPosition;
  updateMobileConfig();
  if (index === 1) move(mobileFunctionKeys, -0.3 * pageWidth(), 0);
  if (index === 4) mobileInvertButtonPos();
  // Comes last, since it stores where the controls are now.
  mobileSaveConfig();
}

/** Loads the profile in use, or its defaults if nothing usable is stored. */
function mobileLoadConfig(): void {
  if (takeUp(readProfiles()[current()])) updateMobileConfig();
  else mobileLoadDefaultConfig();
}

export const mobileProfiles = {
  mobileInvertButtonPos,
  mobileLoadConfig,
  mobileLoadDefaultConfig,
  mobileSaveConfig,
  updateConfigKey,
  updateDiagonalButton,
  updateKeyPos,
  updateMobileConfig,
  updatemobileOpacity,
  updateShowFullScrKey,
  updateType,
};
