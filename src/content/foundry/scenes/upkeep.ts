// What the rooms look after all the time.
import { partyShift, ulneth } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { type ByRoom, instance, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { keepVillage } from '../stage/village';
import { foundryStates } from '../states';
import { UNCAGED } from '../story';
import { letBimmLook } from './view';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether it moves along when `stretch` sets the player back. */
    shiftable?: boolean;
  }
}

interface Loop {
  room: 'f_battle' | 'f_spear';
  axis: 'x' | 'y';
  /** Before the first place the count begins anew, and behind the last one the corridor is done. */
  ends: readonly [first: number, last: number];
  /** A player who goes back past the first place, or on past the second one, is moved by `stretch` pixels. */
  seam: readonly [back: number, forth: number];
  stretch: number;
  /** How often the player is set back. */
  extra: () => number;
  /** What else is moved along. */
  along: () => readonly ({ position: { x: number; y: number } } | undefined)[];
}

/** Makes a corridor seem longer, by setting the player back to walk a part of it again. */
const stretch =
  ({ along, axis, ends, extra, room, seam, stretch }: Loop) =>
  () => {
    const memory = foundryStates.room(room);
    const most = extra();
    const place = player.position[axis];
    const passed = (memory.phaser ??= 0);
    let shift = 0;
    if (place < ends[0]) memory.phaser = 0;
    else if (place > ends[1]) memory.phaser = most;
    else if (place < seam[0] && passed > 0) {
      memory.phaser--;
      shift = stretch;
    } else if (place > seam[1] && passed < most) {
      memory.phaser++;
      shift = -stretch;
    }
    if (!shift) return;
    partyShift({ [axis]: shift });
    for (const thing of along()) if (thing) thing.position[axis] += shift;
  };

export const keepUp: ByRoom<() => void> = {
  f_view: letBimmLook,
  f_village: keepVillage,
  f_spear: stretch({
    room: 'f_spear',
    axis: 'y',
    ends: [100, 300],
    seam: [120, 280],
    stretch: 160,
    extra: () => (SAVE.data.n.plot <= at.thirdBeams && !isKillingRoute() ? 12 : 0),
    along: () => renderer.layers.main.list.filter(({ metadata }) => metadata.shiftable),
  }),
  f_battle: stretch({
    room: 'f_battle',
    axis: 'x',
    ends: [960, 1020],
    seam: [980, 1000],
    stretch: 20,
    extra: () => (SAVE.data.n.nereth_phase < UNCAGED && SAVE.data.n.plot < at.captain ? 12 : 0),
    along: () => [ulneth, instance('main', 'feesh')?.object],
  }),
};
