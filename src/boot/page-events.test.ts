/*
 * Sends cancelable key events to the window and checks which of them the page's handlers prevent.
 */
import { expect, test, vi } from 'vitest';
import { bindPageEvents } from './page-events';

test('the browser leaves the full screen and the Alt key to the game', () => {
  const enlarge = vi.spyOn(document.body, 'requestFullscreen').mockResolvedValue();
  bindPageEvents();
  // dispatchEvent returns false for a prevented event, so true here means that the browser's own
  // action is held back.
  const isLeft = (type: string, key: string) =>
    !dispatchEvent(new KeyboardEvent(type, { cancelable: true, code: key, key }));
  expect([isLeft('keydown', 'F11'), isLeft('keyup', 'Alt')]).toEqual([true, true]);
  expect(enlarge).toHaveBeenCalledOnce();
});
