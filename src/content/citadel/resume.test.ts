import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { reach as reachGathering } from './battles/last/gathering/reach';
import { keepWorld, reach as reachRewind } from './scenes/rewind/stage';

const marks = ['pacifist_marker', 'neutral_zimble_stage'] as const;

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
  const write = Storage.prototype.setItem;
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, text) {
    // What is there already still fits.
    if (text.length > 9 && text !== this.getItem(key)) throw new DOMException('full', 'QuotaExceededError');
    write.call(this, key, text);
  });
  reachGathering(1);
  SAVE.flag.n.pacifist_marker = 5;
  keepWorld();
  reachRewind(1);
  // Whatever else is still at work here finds the store as it was.
  full.mockRestore();
  expect(marks.map(mark => SAVE.flag.n[mark])).toEqual([5, 1]);
  expect(marks.map(mark => localStorage.getItem(`${SAVE.namespace}:n:${mark}`))).toEqual([null, null]);
});
