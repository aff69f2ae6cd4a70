// Osbrick's two boards with a wire: on the second one it leaves the picture, and so does a player who follows it.
import { sounds } from '#assets';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { instance } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, hints } from '#game/story';
import { Chip } from './chip';

/** What the second board shows while the light waits at its edge, and when it has come back. */
const waiting = [3, 4] as const;
const BACK = 5;

export const boards = {
  s_puzzle1: new Chip({
    stretches: [{ from: 0, towers: ['3', '2', '1'] }],
    open: 3,
    solved: at.chips,
  }),
  s_puzzle2: new Chip({
    stretches: [
      { from: 0, towers: ['6', '2', '3'] },
      { from: BACK, towers: ['1', '4', '5'] },
    ],
    open: 10,
    solved: at.moreChipsSolved,
    point: pointAtTree,
  }),
};

/** Whether the light has got past the switch. */
export const isPastGap = (): boolean => boards.s_puzzle2.picture.index >= BACK;

const dark = 0x10162a;
const bright = 0x27e0ff;

/** It runs from the upper edge of the board into the bushes. */
const cable = new KintarObject({
  objects: [
    new KintarRectangle({ position: { x: 50, y: 76 }, size: { x: 2, y: 18 } }),
    new KintarRectangle({ position: { x: 50, y: 76 }, size: { x: 70, y: 2 } }),
    new KintarRectangle({ position: { x: 118, y: 52 }, size: { x: 2, y: 26 } }),
  ],
});

export function layCable(): void {
  const board = instance('main', 'puzzlechip')!.object;
  if (!board.objects.includes(cable)) board.attach(cable);
  cable.fill = isPastGap() ? bright : dark;
}

/** The light blinks at the edge, and along the cable. */
async function pointAtTree(): Promise<void> {
  const { picture } = boards.s_puzzle2;
  sounds.noise.instance(renderer).rate.value = 1.6;
  for (let blink = 0; blink < 8; blink++) {
    // The player has found out where it leads.
    if (isPastGap()) return;
    picture.index = waiting[blink % 2];
    cable.fill = blink % 2 ? dark : bright;
    await renderer.pause(150);
  }
  picture.index = waiting[0];
}

/** Behind the tree to which the cable leads hangs a switch. */
export function pressHiddenSwitch(): void {
  const board = boards.s_puzzle2;
  if (board.isSolved || board.picture.index === BACK) return;
  sounds.switch.instance(renderer);
  board.jump(BACK);
  cable.fill = bright;
  void shake(instance('below', 'tricktree')!.object);
  if (SAVE.data.n.plot_puzzlecheck < hints.answer) SAVE.data.b.s_state_pretrick = true;
}

/** Uses the third offset, since the first two make the tree glow and stand. */
const shake = ({ offsets }: KintarObject) => offsets[2].modulate(renderer, 166, { y: -4 }, { y: -4 }, { y: 0 });
