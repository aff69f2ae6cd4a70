// Yorv's attacks: teeth that snap where the heart was, or a chain that bounces off the walls.
import { content, sounds } from '#assets';
import { type Bullet, chips, Turn, trail } from '#content/common';
import { KintarPoint, KintarValue, type PlainPoint } from '#engine/core';
import { type KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';
import { flierAt, knockDown } from './fliers';

/** Who else attacks in the same turn. What they have in the air can be knocked down. */
interface Company {
  /**
   * Only the chain looks at this one; the teeth act on starflies alone.
   */
  roaches?: boolean;
  starflies?: boolean;
}

/** Begins one of the eye's attacks. */
export function yorv(variant?: 0 | 1, company: Company = {}): void {
  const turn = new Turn(DAMAGE);
  if ((variant ?? battler.pattern('yorv', [0, 1])) === 0) snap(turn, company);
  else bounce(turn, company);
}

function snap(turn: Turn, { starflies = false }: Company): void {
  turn.repeat(async () => {
    // The clone holds the place still while the heart moves on, which is what lets the player get
    // away. A bite outlasts the pause of 1800 slightly, so the next teeth appear while the last
    // ones fade.
    void bite(turn, battler.SOUL.position.clone(), starflies);
    await turn.pause(1800);
  });
}

/** Two teeth show around a place, tremble, and bite. */
async function bite(turn: Turn, target: KintarPoint, starflies: boolean): Promise<void> {
  // Both teeth read this one value on each tick, so setting it changes the trembling of the pair.
  const jitter = new KintarValue();
  let swift = false;
  const teeth = [-1, 1].map(side => {
    const tooth = createTooth(turn, target, side);
    const { bullet } = tooth;
    const offset = bullet.offsets[0];
    bullet.on('tick', () => {
      offset.set((Math.random() * 2 - 1) * jitter.value, (Math.random() * 2 - 1) * jitter.value);
      if (swift) trail(bullet);
    });
    return tooth;
  });
  // Runs a step for both teeth and waits for both. Index 0 has to be the tooth of side -1, as in
  // the list above.
  const each = (step: (tooth: KintarHitbox, side: number) => Promise<unknown>) =>
    turn.wait(...teeth.map(({ bullet }, index) => step(bullet, index === 0 ? -1 : 1)));

  await each(({ alpha }) => alpha.modulate(turn, 250, 0.5));
  await each(({ alpha }) => alpha.modulate(turn, 250, 1));
  await jitter.modulate(turn, 600, 0, 1, 1);
  sounds.stab.instance(renderer);
  swift = true;
  // The trembling stops for the strike, so that the teeth close in a straight line.
  jitter.value = 0;
  await each(({ position }) => position.step(turn, 4, target));
  void shake(1);
  sounds.noise.instance(renderer);
  throwSpecks(target, { count: 14, life: 14, speed: 3, spread: 180, tints: chips.steel });
  swift = false;
  jitter.value = 1;
  for (const { bullet } of teeth) {
    bullet.tint = undefined;
    // Only after the teeth have met, so starflies are hit where they close and not where they
    // first appear.
    if (starflies) squash(bullet);
  }
  await jitter.modulate(turn, 300, 0);
  await each(({ alpha, metadata, position }, side) => {
    // The parting teeth stop counting as bullets while they fade.
    metadata.bullet = false;
    const apart = target.add(0, 5 * side);
    return Promise.all([position.modulate(turn, 500, target, target, apart), alpha.modulate(turn, 500, 0)]);
  });
  for (const { detach } of teeth) detach();
}

/** `side` tells whether the tooth is above the place or below it. */
function createTooth(turn: Turn, target: KintarPoint, side: number): Bullet {
  // The upper tooth hangs from its lower edge and the lower one stands on its upper edge, so both
  // edges meet at the target. The picture is moved by 2 towards the other tooth, past the edge of
  // the hitbox.
  const anchor = { x: 0, y: -side };
  const picture = new KintarSprite({
    anchor,
    frames: [side < 0 ? content.ibbToothtop : content.ibbToothbot],
    position: { y: -2 * side },
  });
  return turn.launch({
    alpha: 0,
    anchor,
    lasting: true,
    objects: [picture],
    position: target.add(0, 15 * side),
    priority: 900,
    scale: 1.5,
    size: { x: 14, y: 6 },
    tint: 0xcfcfcf,
  });
}

/** Starflies that a tooth has come down on fall flat. */
function squash(tooth: KintarHitbox): void {
  // Ends because knockDown marks each starfly it is given, and flierAt then skips it.
  for (let starfly = flierAt(tooth, 'starfly'); starfly; starfly = flierAt(tooth, 'starfly')) {
    starfly.scale.y /= 2;
    knockDown(starfly, { x: 0, y: 0 });
  }
}

/** The links of the chain, from its head: how large, and how many ticks behind the head. */
const links = [
  { frame: content.ibbCircle3, size: 7, delay: 0 },
  { frame: content.ibbCircle2, size: 5, delay: 2 },
  { frame: content.ibbCircle1, size: 4, delay: 4 },
] as const;

function bounce(turn: Turn, { roaches = false, starflies = false }: Company): void {
  const MARGIN = 4;
  const min = { x: box.x1 + MARGIN, y: box.y1 + MARGIN };
  const max = { x: box.x2 - MARGIN, y: box.y2 - MARGIN };
  // Starts 25 from the heart, straight to one side, but a wall can push the place closer.
  const head = battler.SOUL.position.endpoint(90 * rng.attack.int(4), 25).clamp(min, max);
  const angle = 90 * rng.attack.int(4) + 45;
  // Keeps the step per tick as a vector. On a diagonal, a speed of 3 moves about 2.12 along each
  // axis.
  const way = new KintarPoint().endpoint(angle, roaches ? 2 : 3);
  // The latest places of the head, newest first, so the index is the age in ticks.
  const path: PlainPoint[] = [];

  const chain = links.map(({ delay, frame, size }) => {
    const ball = turn.launch({
      lasting: true,
      objects: [new KintarSprite({ anchor: 0, frames: [frame], scale: 0.5 })],
      position: head,
      priority: 900 - delay,
      size,
    });
    ball.bullet.on('tick', () => {
      // Draws each trail one step below its own ball.
      trail(ball.bullet).priority.value = 899 - delay;
      if (roaches) knock(ball.bullet, 'roach');
      if (starflies) knock(ball.bullet, 'starfly');
    });
    return ball;
  });
  const move = () => {
    for (const axis of ['x', 'y'] as const) {
      head[axis] += way[axis];
      // Inside the walls this equals the head. With a wall at 200, a head at 199 and a step of 2,
      // the head gets to 201, is put back to 199, and the step becomes -2. Each axis is handled by
      // itself, so a corner turns both in one tick.
      const wall = Math.min(Math.max(head[axis], min[axis]), max[axis]);
      if (head[axis] === wall) continue;
      // The head bounces: it goes back by as much as it was past the wall.
      head[axis] = 2 * wall - head[axis];
      way[axis] *= -1;
      // Comes after the turn, so the specks fly away from the wall.
      throwSpecks(head, { angle: way.angle, count: 6, speed: 2.5, tints: [0xd4b5f2, 0xffffff] });
      sounds.burst.instance(renderer);
    }
    // Stores the plain values, since the head itself goes on changing.
    path.unshift(head.value());
    // Five places are enough for the longest delay, 4. Until that many exist, the later links take
    // the oldest one, so the chain starts bunched up and then stretches.
    path.length = Math.min(path.length, 5);
    for (const [index, { delay }] of links.entries())
      chain[index].bullet.position.set(path[delay] ?? path[path.length - 1]);
  };
  // Listens to the renderer and not to a ball, so the head moves once per tick for all three
  // links.
  turn.listen(renderer, 'tick', move);
}

function knock(ball: KintarHitbox, kind: 'roach' | 'starfly'): void {
  const flier = flierAt(ball, kind);
  if (!flier) return;
  // Has to be read first, because knockDown replaces the velocity. A starfly at -3 goes on at -0.5
  // and a roach at -3 at 0.125; both rise at 4, which the gravity of 0.5 uses up in 8 ticks.
  const { x } = flier.velocity;
  knockDown(flier, kind === 'roach' ? { x: x / 8 + 0.5, y: -4 } : { x: x / 6, y: -4 });
  sounds.noise.instance(renderer);
}
