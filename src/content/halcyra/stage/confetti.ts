// What falls from above when something is on television.
import { content } from '#assets';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarAnimation, type KintarObject } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';

/** Somewhere between two corners. */
interface Area {
  from: PlainPoint;
  to: PlainPoint;
}

/** How high above its place a piece begins to fall. */
const HEIGHT = 200;

const anywhere = (from: number, to: number) => KintarMath.remap(Math.random(), from, to);

/** A slip of paper in some color. */
const slip = (): KintarObject =>
  new KintarAnimation({
    anchor: 0,
    resources: content.iooAConfetti,
    tint: KintarImageUtils.color.of(`hsl(${Math.floor(360 * Math.random())}, 100%, 50%)`),
  });

export class Confetti {
  /** Where it comes down now; none falls without it. */
  area: Area | undefined;
  readonly #pieces = new Set<KintarObject>();
  #isTurn = false;

  /** Other things than paper can fall, too. */
  constructor(readonly cut: () => KintarObject = slip) {
    renderer.on('tick', this.#tick);
  }

  #tick = (): void => {
    if (!this.area) return;
    this.#isTurn = !this.#isTurn;
    if (this.#isTurn) void this.#drop(this.area);
  };

  async #drop({ from, to }: Area): Promise<void> {
    const y = anywhere(from.y, to.y);
    const start = renderer.time;
    const phase = Math.random();
    const x = anywhere(from.x, to.x);
    const piece = this.cut();
    piece.position.set(x, y - HEIGHT);
    piece.priority.value = y;
    let hasLanded = false;
    piece.on('tick', () => {
      if (hasLanded) return;
      const sway = sineWaver(start, 1500, 0, 1, phase);
      piece.position.x = x + 40 * sway - 20;
      if (piece instanceof KintarAnimation) piece.index = Math.round(2 * sway);
    });
    this.#pieces.add(piece);
    renderer.attach('main', piece);
    await piece.position.step(renderer, 4, { y });
    hasLanded = true;
    await piece.alpha.modulate(renderer, 5000, 0);
    this.#pieces.delete(piece);
    renderer.detach('main', piece);
  }

  /** No more falls. */
  stop(): void {
    renderer.off('tick', this.#tick);
  }

  /** Sweeps up what lies about. */
  clear(): void {
    this.stop();
    renderer.detach('main', ...this.#pieces);
    this.#pieces.clear();
  }
}
