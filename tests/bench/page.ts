import { WebGLRenderer } from 'pixi.js';
import { renderer } from '#game/core';
import { playBattle } from './battle';
import { rows, type Scene } from './rows';

/** Milliseconds of a game tick. */
export interface Cost {
  /** Until its picture is there. */
  total: number;
  /** The page's own part; the rest is the drawing that the GPU does. */
  page: number;
}

export interface Result {
  name: string;
  engine: Cost;
  bare: Cost;
}

declare global {
  interface Window {
    measure: () => Promise<Result[]>;
    playBattle: (bullets: number, drawn: boolean) => Promise<number>;
  }
}

const ROUNDS = 30;
const TICKS = 10;

const pixi = new WebGLRenderer();
await pixi.init({ width: 640, height: 480, skipExtensionImports: true });

const draw = () => pixi.render({ container: renderer.container });
window.playBattle = (count, drawn) => playBattle(count, drawn ? draw : undefined);

window.measure = async () => {
  const results: Result[] = [];
  for (const [name, { engine, bare }] of Object.entries(rows))
    results.push({ name, ...(await compare(engine(), bare())) });
  return results;
};

/**
 * Measures the two in turns, and takes the quickest round of each: the one that nothing else on the machine delayed.
 */
async function compare(engine: Scene, bare: Scene): Promise<{ engine: Cost; bare: Cost }> {
  const best = { engine: { total: Infinity, page: Infinity }, bare: { total: Infinity, page: Infinity } };
  for (let round = 0; round < ROUNDS; round++) {
    for (const [cost, scene] of [
      [best.engine, engine],
      [best.bare, bare],
    ] as const) {
      const { total, page } = run(scene);
      cost.total = Math.min(cost.total, total);
      cost.page = Math.min(cost.page, page);
      await new Promise(requestAnimationFrame);
    }
  }
  return best;
}

function run({ stage, tick }: Scene): Cost {
  const { gl } = pixi;
  const pixel = new Uint8Array(4);
  let page = 0;
  const start = performance.now();
  for (let index = 0; index < TICKS; index++) {
    const begin = performance.now();
    tick();
    pixi.render({ container: stage });
    page += performance.now() - begin;
    // Reading a pixel back waits until the GPU has drawn everything.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  }
  return { total: (performance.now() - start) / TICKS, page: page / TICKS };
}
