import { vi } from 'vitest';
import type { KintarRenderer } from './renderer';

/** Takes the page's frames and clock in hand, so that nothing moves until the test lets a frame pass. */
export function takeFrames() {
  let now = performance.now();
  let callbacks = new Map<number, FrameRequestCallback>();
  let last = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  window.requestAnimationFrame = callback => {
    callbacks.set(++last, callback);
    return last;
  };
  window.cancelAnimationFrame = id => void callbacks.delete(id);

  function pass(units: number): void {
    now += (units * 1000) / 60;
    const due = callbacks;
    callbacks = new Map();
    for (const callback of due.values()) callback(now);
  }

  /** So many frames, each `units` sixtieths of a second after the last. Whoever waits goes on after each. */
  async function run(count = 1, units = 1): Promise<void> {
    for (let frame = 0; frame < count; frame++) {
      pass(units);
      await new Promise(resolve => setTimeout(resolve));
    }
  }

  /** Lets two ticks pass and gives the colors that the canvas then shows on the page's black. */
  async function picture(renderer: KintarRenderer): Promise<(x: number, y: number) => string> {
    await run(4);
    const { width, height } = renderer;
    const reader = new OffscreenCanvas(width, height).getContext('2d')!;
    await vi.waitFor(() => {
      pass(0.001);
      reader.drawImage(renderer.canvas, 0, 0);
      // The GPU takes a moment to get ready.
      if (reader.getImageData(0, 0, width, height).data.every(byte => byte === 0)) throw new Error('nothing drawn');
    }, 900_000);
    reader.globalCompositeOperation = 'destination-over';
    reader.fillRect(0, 0, width, height);
    return (x, y) => {
      const [red, green, blue] = reader.getImageData(x, y, 1, 1).data;
      return `#${((red << 16) | (green << 8) | blue).toString(16).padStart(6, '0')}`;
    };
  }

  return { picture, run };
}
