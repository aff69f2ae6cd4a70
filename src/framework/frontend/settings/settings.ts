import { content } from '#assets';
import { type Direction, KintarNavigator } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { SAVE } from '#game/save';
import { addMenu } from '../../menus/add-menu';
import { createBackground, steady } from '../backdrop';
import { frontEnd } from '../state';
import { closeSettings, hasStick, hasTouchSettings, type OptionKey, optionOf } from './options';
import { createRows } from './rows';
import { createSamples } from './samples';

/** Above whatever the game has on the screen. */
const TOP = Number.MAX_SAFE_INTEGER;

/** Both columns hold what takes the whole width, so that the cursor passes it from either side. */
function columns(): OptionKey[][] {
  const wide: OptionKey[] = ['exit', 'language', 'sfx', 'music', 'border'];
  const stick: OptionKey[] = hasStick() ? ['deadzone'] : [];
  return [
    [...wide, 'fancy', 'running', ...stick, 'mods'],
    [...wide, 'epilepsy', 'coloredsprite', ...stick, hasTouchSettings() ? 'mobile' : 'mods'],
  ];
}

/** Left and right change what the cursor is on, where there is something to change. */
class Settings extends KintarNavigator<OptionKey> {
  override seek(direction: Direction): void {
    const { turn } = optionOf(this.selection()!);
    if (turn && direction === 'left') turn(-1);
    else if (turn && direction === 'right') turn(1);
    else super.seek(direction);
  }
}

const settings = new Settings({
  grid: columns,
  next: menu => optionOf(menu.selection()!).press?.(),
  prev: closeSettings,
  objects: [
    steady(createBackground(TOP)),
    steady(
      new KintarObject({
        fontFamily: content.fKorrisoft,
        fontSize: 16,
        objects: [...createRows(), ...createSamples()],
        priority: TOP,
      }),
    ),
  ],
});
settings.on('from', () => {
  settings.setpos();
  frontEnd.language = SAVE.flag.s.$option_language;
});
addMenu('frontEndSettings', settings, { shown: true });
