// What is seen over a round: the heart's HP, and what becomes of time.
import { Graphics } from 'pixi.js';
import { ZoomBlurFilter } from 'pixi-filters';
import { content, filters, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler, heartSprite } from '#framework';
import { game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { hp_max } from './heart';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** How many ticks ago a word about time was said. */
    ticks?: number;
  }
}

/** Over everything else that is there. */
const TOP = 2000;

class HealthBar extends KintarObject {
  readonly #graphics = new Graphics();
  #share = Number.NaN;

  constructor() {
    super({ alpha: 0.92, blend: 'add', priority: 1002 });
    this.#graphics.blendMode = 'add';
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const most = hp_max();
    const share = Math.min(SAVE.data.n.hp, most) / most;
    if (share === this.#share) return;
    this.#share = share;
    this.#graphics
      .clear()
      .rect(10.5, 220.5, 79, 9)
      .stroke({ color: 0xff6060, width: 1 })
      .rect(12, 222, 76 * share, 6)
      .fill(0x803030);
  }
}

export const hp = new HealthBar();

const FLASH = 15;

/** A flash in the shape of the heart, by which one sees that its color is another. */
export const color_fx = new KintarAnimation({ alpha: 0, anchor: 0, metadata: { time: FLASH }, priority: 1001 });

color_fx.on('tick', () => {
  const share = (color_fx.metadata.time as number) / FLASH;
  color_fx.alpha.value = KintarMath.bezier(share, 1, 1, 0);
  if (share >= 1) return;
  color_fx.scale.set(KintarMath.bezier(share, 0.5, 1, 1));
  color_fx.position.set(battler.SOUL.position);
  if (color_fx.resources !== heartSprite.resources && heartSprite.resources) color_fx.use(heartSprite.resources);
});

/** Drawn over everything, the darker the worse it gets. */
export const fg = new KintarAnimation({
  alpha: 0,
  blend: 'multiply',
  priority: 1003,
  resources: content.ibcZimbleOverlay,
});

/** What is done with time, said for a moment. */
export const load_text = new KintarText({
  fill: 0xffffff,
  fontFamily: content.fKorrisoft,
  // Larger, it would run into the sun.
  fontSize: 16,
  metadata: { ticks: 30 },
  priority: TOP + 2,
  position: 10,
  stroke: -1,
});

load_text.on('tick', () => {
  const ticks = load_text.metadata.ticks as number;
  load_text.alpha.value = 1 - Math.min(Math.max((ticks - 10) / 20, 0), 1);
  load_text.metadata.ticks = ticks + 1;
});

/** The dark behind such a word, whatever else is there. */
export const notice = new KintarRectangle({ alpha: 0, fill: 0, position: { x: 5, y: 7 }, priority: TOP + 1.5 });

notice.on('tick', () => {
  notice.alpha.value = 0.75 * load_text.alpha.value;
});

/** Shows such a word anew, or as it is so many ticks later. */
export function announce(words: string, ticks = 0): void {
  load_text.content = words;
  load_text.metadata.ticks = ticks;
  notice.size.set(load_text.compute().x + 10, 20);
}

/** What is said while nobody has a box to say it in. */
export const text = new KintarText({
  anchor: 0,
  fill: 0xffffff,
  fontFamily: content.fKorrimono,
  fontSize: 16,
  position: { x: 160, y: 40 },
  priority: TOP + 1,
  stroke: -1,
});

text.on('tick', () => {
  text.content = typer.mode === 'empty' ? '' : game.text;
});

/** The white in which the last round ends. */
export const rect_wf = new KintarRectangle({
  alpha: 0,
  anchor: 0,
  fill: 0xffffff,
  position: { x: 160, y: 120 },
  priority: TOP,
  size: 1000,
});

export const zbf = new ZoomBlurFilter({ center: { x: 320, y: 240 }, innerRadius: 0, radius: 500, strength: 0 });

/** Tears the picture for a moment: time isn't what it was. */
export async function load_fx(): Promise<void> {
  const { glitch } = filters;
  const refresh = () => glitch.refresh();
  if (!SAVE.flag.b.$option_epilepsy) renderer.filters.push(glitch);
  renderer.on('tick', refresh);
  await renderer.pause(200);
  renderer.off('tick', refresh);
  renderer.filters = renderer.filters.filter(filter => filter !== glitch);
  sounds.save.instance(renderer);
}

/** Noise over the whole screen, as long as it sounds. */
export async function showNoise(): Promise<void> {
  const noise = new KintarObject({
    objects: [0, 160].flatMap(x =>
      [0, 120].map(
        y =>
          new KintarAnimation({
            active: true,
            duration: 2,
            extrapolate: false,
            position: { x, y },
            resources: content.iooSNoise,
          }),
      ),
    ),
  });
  renderer.attach('menu', noise);
  await sounds.static.instance(renderer).on('stop');
  renderer.detach('menu', noise);
}
