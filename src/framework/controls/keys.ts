// What each key does, by what the player is doing. Keyboard, touch buttons and gamepads press the same `keys`, so this is
// the place to look. A new key gets its place on the keyboard in src/game/core/keys.ts, and joins `buttons` and
// `KeyActions` here. A scene that needs a key for something of its own listens to `keys` while it is played.
import type { Direction } from '#engine/input';
import { atlas, game, keyState, keys, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { useHeart } from '../battle/ability';
import { changeLine } from '../battle/heart';
import { battle } from '../battle/state';
import { sidebarrer } from '../menus/sidebar/sidebarrer';
import { reach } from '../overworld/player/reaching';
import { hurry } from '../speech/reading';

/** What the keys do when they go down. Those that the player walks and dodges with are read from `keyState`, too. */
interface KeyActions {
  interact(): void;
  special(): void;
  menu(): void;
  /** On every tick for which the menu key is held. */
  menuHeld(): void;
  direction(way: Direction): void;
}

const openSettings = () => {
  if (atlas.target === 'frontEndSettings') atlas.prev();
  else if (atlas.target === 'battlerAdvanced' && battle.SOUL.alpha.value === 1) void sidebarrer.openSettings();
};

/** The title, a menu, or a talk: words are read like a menu that only leads on. */
const reading: KeyActions = {
  interact: () => inOpenMenu(() => atlas.next()),
  /** Back, or the rest of the line at once. */
  special: () => inOpenMenu(() => atlas.prev()),
  menu() {
    if (game.menu && atlas.target === 'sidebar') atlas.prev();
  },
  menuHeld: hurryWords,
  direction: way => inOpenMenu(() => atlas.seek(way)),
};

/** Somebody may talk to a player who walks, in a bubble. */
const walking: KeyActions = {
  interact() {
    if (!reach() && isBubble()) atlas.next();
  },
  special() {
    if (isBubble()) atlas.prev();
  },
  menu() {
    if (game.menu && atlas.target === null) atlas.switch('sidebar');
  },
  menuHeld() {},
  direction() {},
};

/** A fight's menus, and what is said between the turns. */
const choosing: KeyActions = { ...reading, menu: openSettings };

/** The enemy's turn. An opponent who talks meanwhile goes on at the key with which the heart shoots or leaps. */
const dodging: KeyActions = {
  interact() {
    useHeart();
    reading.interact();
  },
  special: reading.special,
  menu: useHeart,
  menuHeld() {
    if (!useHeart()) hurryWords();
  },
  direction(way) {
    if (way === 'down') changeLine(1);
    else if (way === 'up') changeLine(-1);
    reading.direction(way);
  },
};

function currentActions(): KeyActions {
  if (battle.active) return battle.dodging ? dodging : choosing;
  return game.movement ? walking : reading;
}

/** The press that begins a talk can't also go on with it: until the next picture is drawn, no menu hears anything. */
function inOpenMenu(act: () => void): void {
  if (game.interact && atlas.target !== null) act();
}

const isBubble = () => atlas.target === 'dialoguerBase';

/** The menus in which words are typed. */
const talking = new Set<string | null>([
  'dialoguerBase',
  'dialoguerBottom',
  'dialoguerTop',
  'shopText',
  'battlerSimple',
  'battlerAdvancedText',
]);

/** Rushes through what is said. */
function hurryWords(): void {
  if (!game.interact || !talking.has(atlas.target)) return;
  hurry(typer);
  if (isBubble()) battle.multitext.typers.forEach(hurry);
}

/**
 * Whether a key is held with which the directions spell a command instead of doing anything. Where menus have no other use
 * for the menu key, it is as good as the alt key.
 */
export const spells = (): boolean =>
  keys.altKey.active() || (keys.menuKey.active() && (!SAVE.ready || atlas.target === 'frontEndSettings'));

const buttons = ['down', 'interact', 'left', 'menu', 'right', 'special', 'up'] as const;
type Button = (typeof buttons)[number];

const isDirection = (button: Button): button is Direction =>
  button !== 'interact' && button !== 'menu' && button !== 'special';

/** Those that went down since the last tick. A tap that is shorter than that counts for one. */
const tapped = new Set<Button>();

function press(button: Button): void {
  if (isDirection(button) && spells()) return;
  keyState[button] = true;
  tapped.add(button);
  if (!game.input) return;
  const actions = currentActions();
  if (isDirection(button)) actions.direction(button);
  else actions[button]();
}

/** Notes on every tick which keys are held, before anybody reads it. */
function sample(): void {
  const isSpelling = spells();
  for (const button of buttons) keyState[button] = !isSpelling && (keys[`${button}Key`].active() || tapped.has(button));
  tapped.clear();
}

/** What a held menu key does, on every tick. */
export function holdMenuKey(): void {
  if (keyState.menu && game.input) currentActions().menuHeld();
}

/** After the gamepad, which presses the keys, and before everybody else. */
const EARLY = Number.MIN_SAFE_INTEGER;

/** Joins the keys to the game. */
export function bindKeys(): void {
  for (const button of buttons) keys[`${button}Key`].on('down', () => press(button));
  renderer.on('tick', { priority: EARLY, listener: sample });
}
