// The first page: the profile, and what holds for all of its controls.
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { checkbox, menuHeading } from '../../widgets/setting';
import { mobileProfiles } from '../touch/layouts';
import { addPage, chime, lineMaker, percent } from './page';

/**
 * Registers a page of the touch settings through addPage. Its handlers change saved flags and then
 * call mobileProfiles to bring the controls in line, and the texts read the flags back. Its lines
 * are fixed, and leaving by either way saves the profile first.
 */
const MENU = 'mobileSettings';
const { label, value } = lineMaker(MENU);
const { b, n } = SAVE.flag;
const { menu } = systemsText;

/**
 * Both the exit line and going back use this, so neither skips the saving.
 */
function leave() {
  mobileProfiles.mobileSaveConfig();
  chime('save');
  return 'frontEndSettings';
}

function startAfresh(): undefined {
  mobileProfiles.mobileLoadDefaultConfig();
  chime('save');
}

function toggleProfileKeys(): undefined {
  b.$option_mobileEnableMultiConfig = !b.$option_mobileEnableMultiConfig;
  mobileProfiles.updateConfigKey();
}

/**
 * Anything but 1 turns into 1, and 1 into 0; the direction is of no account.
 */
function changeType(): undefined {
  n.$option_mobileControlType = n.$option_mobileControlType === 1 ? 0 : 1;
  mobileProfiles.updateType();
}

/**
 * Counts in whole hundredths so that no remainder builds up: 0.7 + 0.1 would give
 * 0.7999999999999999, while 70 + 10 rounded and divided by 100 gives 0.8. The ends 0 and 1 are
 * thus met exactly, which the value's turn check relies on.
 */
function turnOpacity(way: number): void {
  n.$option_mobileOpacity = Math.min(Math.max(Math.round(100 * n.$option_mobileOpacity + 10 * way) / 100, 0), 1);
  mobileProfiles.updatemobileOpacity();
}

/**
 * The cursor goes through these in the order they are written, as `entries` is made from the keys;
 * keep it the same as the heights below.
 */
const lines = {
  exit: { press: leave },
  loaddefault: { press: startAfresh, help: () => menu.mobile.helper_loadDefault },
  multiconfig: { press: toggleProfileKeys, help: () => menu.mobile.helper_enableMultiConfig },
  type: { press: changeType, turn: changeType, help: () => menu.mobile.helper_controlType },
  opacity: { turn: turnOpacity, help: () => menu.mobile.helper_controlOpacity },
  invertbutton: {
    // `void` drops whatever the call returns, so that it can't be taken for a menu to go to.
    press: () => void mobileProfiles.mobileInvertButtonPos(),
    help: () => menu.mobile.helper_invertButtonPos,
  },
  nextpage: { press: () => 'mobileSettings2' },
};

addPage(MENU, {
  title: () => menu.mobile.title,
  lines,
  entries: Object.keys(lines),
  prev: leave,
  objects: [
    label('exit', 40, 89, () => menu.settings2),

    menuHeading(40, 129, () => menu.mobile.prompt1),
    label('loaddefault', 40, 154, () => menu.mobile.loadDefault),
    label('multiconfig', 40, 189, () => checkbox(b.$option_mobileEnableMultiConfig) + menu.mobile.enableMultiConfig),

    menuHeading(40, 234, () => menu.mobile.prompt2),
    label('type', 40, 259, () => menu.mobile.controlType),
    value('type', 259, () => (n.$option_mobileControlType === 1 ? '䷇' : '䷆')),
    label('opacity', 40, 294, () => menu.mobile.controlOpacity),
    value(
      'opacity',
      294,
      () => percent(n.$option_mobileOpacity),
      () => [n.$option_mobileOpacity > 0, n.$option_mobileOpacity < 1],
    ),
    label('invertbutton', 40, 329, () => menu.mobile.invertButtonPos),
    label('nextpage', 40, 374, () => menu.mobile.nextpage),
  ],
});
