// Where the player names the child: on a grid of letters. For languages without one it is the browser's own box or, where no
// phone is assumed, the keyboard.
import { content } from '#assets';
import { KintarNavigator, type MenuTarget } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { atlas, dialog, freetext, keys, renderer } from '#game/core';
import { cleanName } from '#game/save';
import { languageControls, systemsText } from '#game/texts';
import { isMobile } from '../../is-mobile';
import { addMenu } from '../../widgets/add-menu';
import { createBackground } from '../../widgets/backdrop';
import { menuChoice, menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';
import { frontEnd } from '../state';
import { createLetters } from './letters';

const LONGEST = 6;
/** From here on no letter fits behind the name, and so no cursor. */
const FULL = 5.5;
const BLINK = 500;

const { name } = frontEnd;

const hasGrid = () => languageControls.nameLetterMap.length > 0;

function setName(value: string): void {
  if (value === name.value) return;
  name.value = value;
  name.time = renderer.time;
}

function leave(): MenuTarget {
  name.value = '';
  if (!frontEnd.trueReset) return 'frontEndStart';
  frontEnd.trueReset = false;
  return 'frontEndLoad';
}

/** Leaves the screen. For languages without a grid, the screen itself says that Esc does this. */
const goBack = () => atlas.prev();

function erase(): undefined {
  setName([...name.value].slice(0, -1).join(''));
}

/** At the limit, a new letter takes the place of the last one. Some alphabets have letters of two signs. */
function fitName(typed: string): string {
  const letters = [...typed];
  while (languageControls.textLength(letters.join('')) > LONGEST) letters.splice(-2, 1);
  return letters.join('');
}

function add(letter: string): undefined {
  setName(fitName(name.value + letter));
}

/** Nobody could read a name in signs that the game can't draw. */
const isDrawn = (letter: string) => letter.length === 1 && !!content.fKorrisoft.info?.glyphs.has(letter.charCodeAt(0));

function ask(): void {
  const answer = cleanName(dialog.prompt(systemsText.menu.name1) ?? '').trim();
  name.value = [...answer].filter(isDrawn).slice(0, LONGEST).join('');
}

/** Takes the name from the keyboard, until the menu is left. */
async function listen(): Promise<void> {
  freetext.enable(atlas, {
    value: name.value,
    filter: letter => languageControls.nameLetterValidation(letter) && cleanName(letter) !== '' && isDrawn(letter),
    update() {
      freetext.value = fitName(freetext.value);
      setName(freetext.value);
    },
  });
  await renderer.on('render');
  freetext.warmup = false;
}

const actions: Readonly<Record<string, () => MenuTarget>> = {
  quit: leave,
  backspace: erase,
  done: () => 'frontEndNameConfirm',
};

const nameText = menuText(320, 114, () => {
  const free = languageControls.textLength(name.value) < FULL;
  const lit = Math.floor((renderer.time - name.time) / BLINK) % 2 === 0;
  return name.value + (free && lit ? '_' : '');
});
// The letters stay where they are while the cursor blinks behind them.
nameText.on('pre-render', () => {
  nameText.position.x = 160 - nameText.measure(name.value || '_') / 2;
  nameText.position.y = 57 + languageControls.nameValueY;
});

const action = (entry: string, x: number, shift: 'nameQuitX' | 'nameBackspaceX' | 'nameDoneX', words: () => string) =>
  menuChoice({
    x: () => x + nudge(shift),
    y: 404,
    words: () => (hasGrid() ? words() : ''),
    menu: 'frontEndName',
    entry,
  });

const nameEntry = new KintarNavigator<string>({
  flip: true,
  grid: () => (hasGrid() ? [...languageControls.nameLetterMap, ['quit', 'backspace', 'done']] : [['done']]),
  next(menu) {
    const entry = menu.selection()!;
    return Object.hasOwn(actions, entry) ? actions[entry]() : add(entry);
  },
  prev: () => (hasGrid() ? erase() : leave()),
  objects: [
    createBackground(),
    new KintarObject({
      fontFamily: content.fKorrisoft,
      fontSize: 16,
      objects: [
        menuText(
          () => 168 + nudge('namePromptX'),
          64,
          () => systemsText.menu.name1,
        ),
        nameText,
        createLetters(),
        action('quit', 120, 'nameQuitX', () => systemsText.menu.name2),
        action('backspace', 240, 'nameBackspaceX', () => systemsText.menu.name3),
        action('done', 440, 'nameDoneX', () => systemsText.menu.name4),
        // Some languages need five rows for it, which grow upwards where the letters would be.
        menuText(320, 436, () => (hasGrid() ? '' : systemsText.menu.name5), {
          anchor: { x: 0, y: 1 },
          spacing: { y: 2 },
        }),
      ],
    }),
  ],
});

nameEntry.on('from', () => {
  nameEntry.setpos();
  name.time = renderer.time;
  if (hasGrid()) return;
  if (isMobile.any) {
    ask();
    keys.quitKey.on('down', goBack);
  } else void listen();
});
nameEntry.on('to', () => {
  keys.quitKey.off('down', goBack);
  if (freetext.active) freetext.disable();
});
addMenu('frontEndName', nameEntry, { shown: true });
