import { type Direction, KintarNavigator } from '#engine/input';
import { SAVE } from '#game/save';
import { addMenu } from '../../widgets/add-menu';
import { createCover } from '../../widgets/backdrop';
import { frontEnd } from '../state';
import { closeSettings, hasStick, type OptionKey, optionOf } from './options';
import { createRows } from './rows';
import { createSamples } from './samples';

/** Both columns hold what takes the whole width, so that the cursor passes it from either side. */
function columns(): OptionKey[][] {
  const wide: OptionKey[] = ['exit', 'language', 'sfx', 'music', 'border'];
  const stick: OptionKey[] = hasStick() ? ['deadzone'] : [];
  return [
    [...wide, 'fancy', 'running', ...stick, 'mods'],
    [...wide, 'epilepsy', 'coloredsprite', ...stick, 'mobile'],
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
  objects: createCover([...createRows(), ...createSamples()]),
});
settings.on('from', () => {
  settings.setpos();
  frontEnd.language = SAVE.flag.s.$option_language;
});
addMenu('frontEndSettings', settings, { shown: true });
