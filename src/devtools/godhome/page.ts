// The page that leads everywhere: rooms, fights, and what to wear for them.
import { KintarObject } from '#engine/scene';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { button, rowY, selectorRow, titledBox } from '../widgets';
import { nextArmor, nextWeapon, prevArmor, prevWeapon } from './equipment';
import { godhome, meet, nextGroup, nextRoom, prevGroup, prevRoom, visit } from './godhome';

/**
 * Builds a developer page of four titled boxes: one chooses a room and calls visit, one chooses a
 * group and calls meet, and two step through the armor and the weapon. The selectors keep no
 * choice themselves: a click runs a step from the equipment or godhome module, and the value is
 * read back from godhome or the save. Labels go through words(), so texts are looked up when a
 * label is asked for.
 */
const words = () => systemsText.developer.godhome;

/** Before the game runs, the choice of a room is the room where it will begin. */
const choosing = (choose: () => void) => () => {
  // The step has to run first, because the room it leaves in godhome is what gets copied into the
  // save.
  choose();
  if (!game.active && SAVE.ready) SAVE.data.s.room = godhome.room;
};

const action = (label: () => string, click: () => void) => button({ click, label, width: 255, y: 56 });

function equipment(slot: 'armor' | 'weapon', y: number, prev: () => void, next: () => void): KintarObject {
  const saved = (step: () => void) => () => {
    // Until the save is ready, a click does nothing and the row shows an empty value.
    if (SAVE.ready) step();
  };
  return titledBox(
    { height: 80, title: () => words()[`p_${slot}`].header, y },
    ...selectorRow({
      next: saved(next),
      prev: saved(prev),
      value: () => (SAVE.ready ? SAVE.data.s[slot] : ''),
      y: rowY(0),
    }),
  );
}

export const godhomePage = new KintarObject({
  objects: [
    titledBox(
      { height: 109, title: () => words().p_teleport.header, y: 7 },
      ...selectorRow({
        next: choosing(nextRoom),
        prev: choosing(prevRoom),
        reset: choosing(() => {
          godhome.room = game.active ? game.room : SAVE.ready ? SAVE.data.s.room : '';
        }),
        value: () => godhome.room,
        y: rowY(0),
      }),
      action(
        () => words().p_teleport.action,
        () => void visit(),
      ),
    ),
    titledBox(
      { height: 109, title: () => words().p_encounter.header, y: 123 },
      ...selectorRow({ next: nextGroup, prev: prevGroup, value: () => godhome.group[0], y: rowY(0) }),
      action(
        () => words().p_encounter.action,
        () => void meet(),
      ),
    ),
    equipment('armor', 239, prevArmor, nextArmor),
    equipment('weapon', 326, prevWeapon, nextWeapon),
  ],
});
