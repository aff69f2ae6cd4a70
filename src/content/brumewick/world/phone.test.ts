/*
 * Checks what is heard when Osbrick is called. The first test sets a state and a room, triggers
 * the contact and looks at the lines that reach the typer; the second compares the room files with
 * his answers.
 */
import { expect, test, vi } from 'vitest';
import { commonText } from '#content/common';
import { isDeadZone } from '#content/common/stage';
import { Vow } from '#engine/core';
import type { RoomKey } from '#framework';
import { game, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, evening, outcome } from '#game/story';
import { brumewickText } from '../text';
import { osbrick } from './phone';

const { c_call_common: common } = commonText;
const { c_call_osbrick: answers } = brumewickText;

// The rows with exp 9 belong together: after the captain's evening a killer gets nobody3, but with
// only Osbrick's evening behind them he still picks up, and misses whoever was killed. Where only
// part of a line matters, a matcher stands in the list, hence the type unknown.
test.for<[what: string, room: string, state: typeof SAVE.state, heard: unknown]>([
  [
    'answers after the date',
    's_human',
    { n: { plot: at.brumewickEnd, plot_date: evening.osbrickEnd } },
    answers.s_human,
  ],
  [
    'answers as long as nobody knows him better',
    's_human',
    { n: { plot: at.longRide, plot_date: evening.osbrickEnd } },
    answers.s_human,
  ],
  [
    'is out once the shows are over',
    's_human',
    { n: { plot: at.longRide, plot_date: evening.captainEnd } },
    common.nobody1,
  ],
  [
    'is out for good after the archive',
    's_human',
    { n: { plot: at.archiveEnd, plot_date: evening.osbrickEnd } },
    common.nobody1,
  ],
  [
    "can't be reached by a friend who kills",
    's_human',
    { n: { exp: 9, plot: at.tessop, plot_date: evening.captainEnd } },
    common.nobody3,
  ],
  [
    "can't be reached while everybody packs",
    's_human',
    { n: { plot: at.fieldOpen, plot_date: evening.osbrickEnd } },
    common.nobody3,
  ],
  [
    "can't be heard in some rooms",
    'f_truth',
    { n: { plot: at.quavra, plot_date: evening.osbrickEnd } },
    common.nobody0,
  ],
  [
    "isn't called from everywhere",
    'nowhere',
    { n: { plot: at.quavra, plot_date: evening.osbrickEnd } },
    common.nobody3,
  ],
  [
    'misses the captain',
    'f_exit',
    {
      n: {
        exp: 9,
        plot: at.tessop,
        plot_date: evening.osbrickEnd,
        state_foundry_nereth: outcome.foundry_nereth.killed,
      },
    },
    [expect.stringContaining('NOT PICKING UP'), expect.any(String)],
  ],
  [
    'misses the guard who stood there',
    's_vesto',
    {
      n: {
        exp: 9,
        plot: at.tessop,
        plot_date: evening.osbrickEnd,
        state_brumewick_vesto: outcome.brumewick_vesto.killed,
      },
    },
    [expect.stringContaining('FOR VESTO'), expect.any(String)],
  ],
  [
    'is on vacation where he is called from',
    'a_hub4',
    { n: { plot: at.hotel, plot_date: evening.captainEnd } },
    [expect.stringContaining('I CAN SEE YOU'), expect.any(String)],
  ],
])('Osbrick %s', ([, room, state, heard]) => {
  // Nothing is typed for real, and the call gets a Vow that this test never settles.
  const text = vi.spyOn(typer, 'text').mockReturnValue(new Vow());
  SAVE.ready = true;
  SAVE.state = state;
  game.room = room as RoomKey;
  osbrick.trigger();
  // Trigger doesn't hand out its promise, so this looks right after it: the lines must reach the
  // typer without a wait before them. Each line is an argument of its own, after the common start.
  expect(text).toHaveBeenCalledWith(common.start, ...(heard as string[]));
  expect(SAVE.flag.b._call).toBe(true);
  text.mockRestore();
});

test('he has something to say about every room from the crash to the field', () => {
  // Only the paths are needed. The glob is lazy, so no room is loaded.
  const files = import.meta.glob('../../{outlands,brumewick,foundry,halcyra,citadel}/rooms/*.json');
  // Cuts off the folders and the ending: ../../brumewick/rooms/s_human.json becomes s_human.
  const rooms = Object.keys(files).map(file => file.replace(/.*\/|\.json/g, ''));
  // If the pattern found no files, the last check would pass on an empty list.
  expect(rooms.length).toBeGreaterThan(100);
  // Nobody has a phone in the archive.
  const isSilent = (room: string) => isDeadZone(room) || room.startsWith('c_archive');
  // Comparing with an empty list makes a failure name the rooms that lack an answer.
  expect(rooms.filter(room => !Object.hasOwn(answers, room) && !isSilent(room))).toEqual([]);
});
