/*
 * Checks what is left of a run when it is picked up again: the marks of an ending, a world that
 * was put away, and the music or silence of a room. The tests work on the real `SAVE`, `game` and
 * `localStorage`, and replace only the storage's writing and the song's `instance`. Each sets the
 * plot or the stored text first, calls the functions that mark or restore, and then looks at the
 * flags, the state or the calls. As all of them share these objects, `clear` runs before and after
 * each test, and what it leaves alone is set or put back by the tests themselves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { music } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, rewound, trueEnding } from '#game/story';
import { reach as reachGathering } from './battles/last/gathering/reach';
import { keepWorld, reach as reachRewind, restoreWorld } from './scenes/rewind/stage';
import { markArmaloop, resumeSongs } from './stage';

/**
 * The expected lists in the first test follow this order.
 */
const marks = ['pacifist_marker', 'neutral_zimble_stage'] as const;

/**
 * Leaves `SAVE.state`, `localStorage`, `game.room` and the list of song instances as they are.
 */
function clear(): void {
  SAVE.ready = true;
  vi.restoreAllMocks();
  SAVE.hostages = {};
  for (const mark of marks) delete SAVE.flag.n[mark];
}

beforeEach(clear);
afterEach(clear);

test('in a store that takes marks but no run, no ending can be resumed as somebody else', () => {
  SAVE.state = { n: { plot: at.archiveEnd }, s: { name: 'Ode' } };
  localStorage.setItem(SAVE.namespace, JSON.stringify({ n: { plot: at.offer } }));
  const write = Storage.prototype.setItem;
  // Values of up to 9 characters get in, which is enough for a mark, while a new text as long as a
  // whole run throws. It has to be a `function`, as it needs the storage as `this`.
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, text) {
    // What is there already still fits.
    if (text.length > 9 && text !== this.getItem(key)) throw new DOMException('full', 'QuotaExceededError');
    write.call(this, key, text);
  });
  reachGathering(trueEnding.gathered);
  SAVE.flag.n.pacifist_marker = trueEnding.game;
  keepWorld();
  reachRewind(rewound.seized);
  full.mockRestore();
  expect(marks.map(mark => SAVE.flag.n[mark])).toEqual([trueEnding.game, rewound.seized]);
  // The marks can be read through `SAVE.flag`, yet neither has a key of its own in the store.
  expect(marks.map(mark => localStorage.getItem(`${SAVE.namespace}:n:${mark}`))).toEqual([null, null]);
});

test('what was put down in another slot, or came with a save file, changes nothing but the flags of the run', () => {
  const held = { 'TIMELINES~3:b:_died': null, 'UNIVERSAL:b:$svr': true, MODSCRIPT: ['theirs'] };
  // Encoded twice, because the stored value is a string that itself holds JSON.
  localStorage.setItem(`${SAVE.namespace}:s:myhostages`, JSON.stringify(JSON.stringify(held)));
  localStorage.setItem(`${SAVE.namespace}:s:myworld`, JSON.stringify('{"s":{"name":"O{de}"}}'));
  restoreWorld();
  // Of the three entries only `_died` comes back, under the namespace in use now, and the braces
  // are gone from the name.
  expect([SAVE.hostages, SAVE.state]).toEqual([{ [`${SAVE.namespace}:b:_died`]: null }, { s: { name: 'Ode' } }]);
  // `clear` does not empty the store, so the two texts would otherwise reach the next test.
  localStorage.clear();
});

test('after a break in the long hall the song of the emptied city plays on to its end', () => {
  const song = { daemon: { gain: 1 }, loop: true, position: 120, stopped: true } as KintarInstance;
  const play = vi.spyOn(music.approach, 'instance').mockReturnValue(song);
  SAVE.state = { n: { plot: at.judgement } };
  game.room = 'c_courtroom';
  music.approach.instances = [song];
  markArmaloop();
  // The break: the place in the song has been noted, but no instance is left to go on with, so a
  // new one has to be asked for.
  music.approach.instances = [];
  resumeSongs();
  // It starts at the noted 120, and is then kept from looping, though the song came with `loop`
  // set.
  expect(play).toHaveBeenCalledExactlyOnceWith(renderer, 120, true);
  expect(song.loop).toBe(false);

  // With no instance in the list there is nothing to note, so the second resuming starts no song
  // and the count stays at one.
  markArmaloop();
  resumeSongs();
  expect(play).toHaveBeenCalledOnce();
});

test('after the last memory the halls of the archive stay quiet for a player who comes back', () => {
  SAVE.state = { n: { plot: at.offer, state_citadel_archive: 6 } };
  game.room = 'c_archive_path6';
  resumeSongs();
  expect(world.cutscene()).toBe(true);
  // `clear` does not reset this, so it is put back by hand.
  world.cutscene_override = false;
});
