// A phone shows in which order the four quarters of the box will be free. Then all are white but one, and one's time is
// up after a second.
import { content, sounds } from '#assets';
import { alarm } from '#content/common';
import { KintarAnimation, KintarHitbox, KintarRectangle } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { baseDM, inBox } from './place';

/** Top left, top right, bottom left, bottom right. */
export type Quarter = 0 | 1 | 2 | 3;

const BEAT = 1000;
const ALARM = 0xff6969;

const boxSize = (margin: number) => ({ x: box.sx + margin, y: box.sy + margin });
const middleOf = (quarter: Quarter) => inBox(quarter % 2 ? 0.75 : 0.25, quarter > 1 ? 0.75 : 0.25);

/** A frame that closes in on the box: when it is there, the next quarter is free. */
class Countdown {
  readonly frame = new KintarRectangle({ alpha: 0, anchor: 0, border: 2, fill: -1, position: box, stroke: 0xffffff });

  constructor() {
    this.reset();
    renderer.attach('menu', this.frame);
  }

  reset(): void {
    this.frame.alpha.value = 0;
    this.frame.size.set(boxSize(45));
  }

  async run(): Promise<void> {
    const { alpha, size } = this.frame;
    await Promise.all([alpha.modulate(renderer, BEAT, 0.8), size.modulate(renderer, BEAT, boxSize(5))]);
  }

  /** Time is up: the frame bursts. */
  async burst(): Promise<void> {
    const { position, size } = this.frame;
    const echo = new KintarRectangle({ anchor: 0, border: 2, fill: -1, position, size, stroke: 0xffffff });
    renderer.attach('menu', echo);
    await Promise.all([echo.alpha.modulate(renderer, 500, 0), echo.size.modulate(renderer, 500, boxSize(25))]);
    renderer.detach('menu', echo);
  }

  end(): void {
    renderer.detach('menu', this.frame);
  }
}

/** The phone turns into the picture, shows each quarter for a second, and turns out of it again. */
async function teach(sequence: readonly Quarter[], countdown: Countdown): Promise<void> {
  const phone = new KintarAnimation({
    alpha: 0,
    anchor: 0,
    position: { x: box.x, y: box.y1 - 25 },
    resources: content.ibbMobile,
    rotation: -360,
    scale: 0,
  });
  renderer.attach('menu', phone);
  sounds.appear.instance(renderer);
  const spin = (turn: number, size: number, shown: number) =>
    Promise.all([
      phone.rotation.modulate(renderer, 400, turn),
      phone.scale.modulate(renderer, 400, size),
      phone.alpha.modulate(renderer, 400, shown),
    ]);
  await spin(0, 1, 1);
  for (const [index, quarter] of sequence.entries()) {
    phone.index = quarter + 1;
    sounds.noise.instance(renderer);
    if (index < sequence.length - 1) await renderer.pause(BEAT);
  }
  phone.tint = ALARM;
  const offset = phone.offsets[0];
  const jitter = () => {
    offset.set(2 * Math.random() - 1, 2 * Math.random() - 1);
  };
  phone.on('tick', jitter);
  await countdown.run();
  phone.off('tick', jitter);
  offset.set(0);
  void spin(360, 2, 0).then(() => renderer.detach('menu', phone));
}

/** A quarter that is about to be shut blinks. */
async function warn(quarter: Quarter): Promise<void> {
  const frame = new KintarRectangle({
    anchor: 0,
    border: 2,
    fill: -1,
    position: middleOf(quarter),
    priority: 1,
    size: { x: box.sx / 2 - 2, y: box.sy / 2 - 2 },
    stroke: 0xffffff,
  });
  alarm(frame);
  battler.bullets.attach(frame);
  await renderer.pause(267);
  battler.bullets.detach(frame);
}

export async function smartphone(sequence: readonly Quarter[]): Promise<void> {
  const countdown = new Countdown();
  await teach(sequence, countdown);

  const half = { x: box.sx / 2, y: box.sy / 2 };
  const quarters = ([0, 1, 2, 3] as const).map(
    quarter =>
      new KintarHitbox({
        anchor: 0,
        metadata: { bullet: true, damage: baseDM },
        objects: [new KintarRectangle({ anchor: 0, fill: 0xffffff, size: half })],
        position: middleOf(quarter),
        size: half,
      }),
  );
  battler.bullets.attach(...quarters);
  for (const [index, free] of sequence.entries()) {
    void countdown.burst();
    for (const [place, quarter] of quarters.entries()) {
      quarter.metadata.bullet = place !== free;
      quarter.alpha.value = place === free ? 0 : 1;
    }
    sounds.noise.instance(renderer);
    countdown.reset();
    void renderer.pause(700).then(() => warn(free));
    await (index < sequence.length - 1 ? countdown.run() : renderer.pause(BEAT));
  }
  sounds.noise.instance(renderer);
  countdown.end();
  battler.bullets.detach(...quarters);
}
