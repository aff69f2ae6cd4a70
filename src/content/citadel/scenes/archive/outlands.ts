// The first memory: three switches in three rooms, and a field before Morvena. Nobody has to hurry.
import { sounds } from '#assets';
import { announceWay, instanceDestroy, pictureWith, type Scenes } from '#content/common/stage';
import { game, renderer } from '#game/core';
import { citadelGroups } from '../../battles';
import { cw_state } from '../../story';
import { archiveBattle } from './return';

const switches = { c_archive_wastelands1: 's1', c_archive_wastelands2: 's2', c_archive_wastelands4: 's3' } as const;

/** Which switch hangs in this room. */
const here = () => switches[game.room as keyof typeof switches];

const isUnlocked = () => Object.values(cw_state).every(Boolean);

export function showSwitch(): void {
  const lever = pictureWith('cw_switch', 'below');
  if (lever && cw_state[here()]) lever.index = 1;
}

function press(): void {
  const key = here();
  if (!game.movement || cw_state[key]) return;
  cw_state[key] = true;
  showSwitch();
  sounds.switch.instance(renderer);
  // One hears from here that a way has opened elsewhere.
  if (isUnlocked()) announceWay();
}

/** The field is only looked after when the player comes in. */
export function openField(): void {
  if (isUnlocked()) instanceDestroy(['passthru']);
}

export const outlands = {
  cw_battle: () => archiveBattle(citadelGroups.archive1, 'c_archive_path1', 'left'),
  cw_switch: press,
} satisfies Scenes;
