// The page that steers the game: switches for what the player can do, helpers for when something is stuck, and the speed.
import { KintarObject } from '#engine/scene';
import { battler, calcHP, heal, player, quickresume, saver, ultraPosition } from '#framework';
import { atlas, events, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { setFreecam } from '../input';
import { button, rowY, stepperRow, titledBox } from '../widgets';
import { decreaseSpeed, increaseSpeed, speedLabel } from './speed';

interface Action {
  act(): unknown;
  /** Whether what it switches is on. Without this it only glows when it is clicked. */
  on?(): boolean;
}

/** A switch of a flag. */
const toggle = <Name extends string>(holder: Record<Name, boolean>, name: Name): Action => ({
  // Reads the flag itself, so the button also follows changes that the game makes on its own.
  on: () => holder[name],
  act() {
    holder[name] = !holder[name];
  },
});

/** Does nothing before there is a save. */
const saved = (act: () => unknown): Action => ({ act: () => SAVE.ready && act() });

/** Makes a number endless, and on the next click what it was. */
function endless(read: () => number, write: (value: number) => void, usual: () => number): Action {
  // Kept for each switch apart and outside the save. Gold of 120 turns endless and then back into
  // 120; if it was endless before the first click, nothing is remembered and usual gives 432.
  let before: number | undefined;
  return {
    on: () => SAVE.ready && read() === Infinity,
    act() {
      if (!SAVE.ready) return;
      if (read() === Infinity) {
        write(before ?? usual());
      } else {
        // Has to be read before the write, or Infinity would be remembered as the usual amount.
        before = read();
        write(Infinity);
      }
    },
  };
}

/** In the order of their labels. */
const general: readonly Action[] = [
  saved(() => {
    battler.music?.stop();
    quickresume(true);
  }),
  saved(() => {
    const { face, position } = ultraPosition(game.room);
    player.face = face;
    player.position.set(position);
    // Hands the camera back to the player, in case a scene has left it on something else.
    game.camera = player;
  }),
  endless(
    () => saver.gold,
    gold => {
      saver.gold = gold;
    },
    () => 432,
  ),
  toggle(game, 'interact'),
  toggle(game, 'input'),
  toggle(game, 'movement'),
  toggle(game, 'noclip'),
  saved(() => {
    heal();
    atlas.switch('save');
  }),
  { act: () => typer.reset(true) },
  { on: () => renderer.freecam, act: () => setFreecam(!renderer.freecam) },
];

/**
 * Labels are looked up by position, so a new action needs its text at the same index in the second
 * list of items. The same holds for the general actions and the first list.
 */
const battle: readonly Action[] = [
  toggle(battler, 'assist'),
  {
    act() {
      battler.bullets.objects = [];
    },
  },
  {
    act() {
      // The music is stopped here, ahead of the event, and the optional call lets this work when
      // none is playing.
      battler.music?.stop();
      events.fire('exit');
    },
  },
  { act: () => battler.reposition() },
  {
    act() {
      // Keeps the player from walking about once the battle is resumed, in case the movement
      // switch was left on.
      game.movement = false;
      void battler.resume();
    },
  },
  toggle(battler, 'flee'),
  endless(
    () => SAVE.data.n.hp,
    hp => {
      SAVE.data.n.hp = hp;
    },
    calcHP,
  ),
  {
    act() {
      for (const entry of battler.volatile) entry.sparable = true;
    },
  },
  saved(() => {
    // Set first, so that the call below starts from zero whatever the HP was, endless HP included.
    SAVE.data.n.hp = 0;
    heal(-1, false);
  }),
  {
    act() {
      for (const entry of battler.volatile) entry.hp = 0;
    },
  },
];

const words = () => systemsText.developer.control;

/**
 * The index comes from map and picks the header, the labels and the place at once: column 0 lies
 * at x 85 and column 1 at 235, which leaves 20 between boxes of width 130.
 */
const column = (actions: readonly Action[], index: number) =>
  titledBox(
    { height: 336, title: () => words().headers[index], width: 130, x: 85 + 150 * index, y: 7 },
    ...actions.map(({ act, on }, row) =>
      button({ click: () => void act(), label: () => words().items[index][row], lit: on, width: 105, y: rowY(row) }),
    ),
  );

export const controlPage = new KintarObject({
  objects: [
    ...[general, battle].map(column),
    titledBox(
      { height: 80, title: () => words().p_speed.header, y: 350 },
      ...stepperRow(
        {
          next: increaseSpeed,
          prev: decreaseSpeed,
          reset() {
            // Stepping leaves a speed alone that isn't in its list. This gets away from such a
            // speed, and as 1 is in the list, stepping works again afterwards.
            renderer.speed.value = 1;
          },
          value: speedLabel,
          // Upwards is faster.
          wheel: delta => (delta > 0 ? decreaseSpeed() : increaseSpeed()),
        },
        () => words().p_speed.prev,
        () => words().p_speed.next,
      ),
    ),
  ],
});
