// Two guards share a tall box. They have learned three things: to strike from their side, to swing stars into their half,
// and to send wheels of blades up and down. They show them one after the other, and then mix them up.
import { content, sounds } from '#assets';
import { boxCheck, bulletSequence, idleTurn, launcher, type SequenceStep, trail } from '#content/common';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, rand_rad, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { isWarned } from '../../story';

/** Those who have been warned mean it. */
const [gently, hard] = [launcher(1), launcher(3)];
const launch: typeof hard = options => (isWarned() ? hard : gently)(options);

const TURN = 7500;

type Step = Parameters<SequenceStep>;

/** What the fight is like in this turn. */
export interface GuardTurn {
  /** Whether the one who was addressed would go. */
  sparable: boolean;
  /** 0 as strangers, 1 with a hand bare, 2 after the confession. */
  progress: number;
  /** Who is dead: 0 the left one, 1 the right one, -1 nobody. */
  killed: -1 | 0 | 1;
  /** How many turns there have been. */
  round: number;
  /** Who has something else on his mind, and joins in late. */
  distracted?: 0 | 1;
  /** Whether the glove flies about, and how far it has come off already, up to 1. */
  grab: boolean;
  tugged: number;
  /** Called for each touch of the glove. Its owner can't fight while he giggles. */
  tickle?: () => void;
}

/** By who is dead: nobody, the left one, the right one. */
const byLoss = <Value>(killed: number, none: Value, left: Value, right: Value): Value =>
  [none, left, right][killed + 1];

/** What a tug or a touch does to the glove: after eight it is off. */
export const TUG = 1 / 8;

/** For how long he giggles after it. */
const GIGGLE = 1200;

/** The glove, half off, flies through the box. Each touch pulls at it. */
function flyGlove(tugged: number, touch: () => void): () => number {
  const start = renderer.time;
  let gain = 0;
  let isHeld = false;
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibcRoyalguardFist] });
  const glove = new KintarHitbox({ anchor: 0, objects: [picture], size: 16 });
  glove.on('tick', () => {
    const side = sineWaver(start, 4400, -1, 1, 0.125);
    glove.position.set(box.x + 27 * side, box.y + 45 * sineWaver(start, 2200, -1, 1, 0.125));
    glove.scale.y = 1 - 0.5 * side * side;
    picture.tint = KintarImageUtils.gradient(0x7dff7d, 0xff8855, Math.min(tugged + gain, 1));
    const touches = battler.SOUL.calculate().detect(glove.calculate());
    if (touches && !isHeld) {
      gain += TUG;
      sounds.bell.instance(renderer);
      touch();
    }
    isHeld = touches;
  });
  renderer.attach('menu', glove);
  events.on('turn-timer').then(() => renderer.detach('menu', glove));
  return () => gain;
}

/** Whether the left one's heart isn't in it anymore. */
const trembles = (guard: 0 | 1, killed: number, progress: number) =>
  !isWarned() && guard === 0 && (killed === 1 || progress === 1);

/** A star comes in a curve to the place that blinks, and bursts there. */
async function swing(guard: 0 | 1, { killed, progress }: GuardTurn, ...[stoppers, state]: Step): Promise<void> {
  const edge = 20 * rng.attack.next();
  const x = (guard ? box.x : box.x1) + (rng.attack.next() * box.sx) / 2;
  const goal = new KintarPoint(x, rng.attack.next() < 0.5 ? box.y1 + edge : box.y2 - edge);
  const ms = (isWarned() && killed === 1 ? 300 : byLoss(killed, 600, 300, 900)) + (isWarned() ? 250 : 0);
  const marker = new KintarSprite({ alpha: 0, anchor: 0, frames: [content.ibbStardrop], position: goal });
  const hide = () => void renderer.detach('menu', marker);
  stoppers.push(hide);
  renderer.attach('menu', marker);
  marker.alpha.modulate(renderer, 400 + ms, 0.7);
  await renderer.pause(400);
  if (!state.b) return;

  const star = launch({
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbStardrop], rotation: -45 })],
    position: { x: guard ? 330 : -10, y: goal.y },
    rotation: 45,
    size: 8,
  });
  const { bullet, detach } = star;
  stoppers.push(detach);
  bullet.on('tick', () => {
    if (bullet.spin.value === 0) trail(bullet);
  });
  const sword = sounds.sword.instance(renderer);
  sword.gain.value *= 1.6;
  sword.rate.value = 0.85;
  const angle = new KintarValue(goal.angleTo(bullet.position));
  const distance = new KintarValue(goal.extentOf(bullet.position));
  const follow = () => void bullet.position.set(goal.add(KintarMath.ray(angle.value, distance.value)));
  bullet.on('tick', follow);
  await Promise.all([
    angle.modulate(renderer, ms, angle.value + 90),
    distance.modulate(renderer, ms, 0),
    bullet.rotation.modulate(renderer, ms, guard ? -675 : 765),
  ]);
  sword.stop();
  hide();
  if (star.gone || !state.b) return;
  bullet.off('tick', follow);
  bullet.rotation.value = 45;
  bullet.spin.value = guard ? -5 : 5;
  const speed = isWarned() && killed === 1 ? 6 : byLoss(killed, 3, 5, 3);
  const shakes = trembles(guard, killed, progress);
  const random = rand_rad(rng.attack.next());
  for (let way = 0; way < 360; way += 60) scatter(bullet.position, way, speed, shakes && random, stoppers);
  bullet.scale.modulate(renderer, 500, 3);
  await bullet.alpha.modulate(renderer, 500, 0);
  detach();
}

/** A small star flies on. Those of a guard who trembles lose heart on the way. */
function scatter(
  from: KintarPoint,
  way: number,
  speed: number,
  nerves: ReturnType<typeof rand_rad> | false,
  stoppers: (() => void)[],
): void {
  const { bullet, detach } = launch({
    acceleration: nerves ? 0.975 : 1,
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrogstar })],
    position: from,
    scale: 1.5,
    size: 2,
    velocity: KintarMath.ray(way, speed),
  });
  const [picture] = bullet.children as KintarSprite[];
  stoppers.push(detach);
  let fear = 0;
  bullet.on('tick', () => {
    if (boxCheck(bullet.position, 5)) {
      detach();
      return;
    }
    const courage = rng.attack.next() / 2 + 0.5;
    if (nerves && bullet.gravity.y === 0) {
      fear += 1 / 90;
      const jitter = () => 1.5 * fear * (2 * Math.random() - 1);
      picture.position.set(jitter(), jitter());
      if (fear > courage) {
        bullet.velocity.set(2 * nerves.next() - 1, -0.5 - 0.5 * nerves.next());
        bullet.gravity.y = 0.2;
      }
    }
    quickshadow(picture, { parent: battler.bullets, position: bullet.position });
  });
}

/** A fist on a long arm looks in from the side, waits, and strikes across the box. */
async function strike(
  guard: 0 | 1,
  { killed, progress }: GuardTurn,
  isFirst: boolean,
  isLoud: boolean,
  ...[stoppers, state]: Step
): Promise<void> {
  const place = box.y1 + rng.attack.next() * box.sy;
  // Now and then one is meant for the heart.
  const y = isFirst && rng.attack.next() < 0.5 ? battler.SOUL.y : place;
  const side = guard ? 1 : -1;
  const wall = guard ? box.x2 : box.x1;
  const anchor = { x: -side, y: 0 };
  const { bullet, detach } = launch({
    anchor,
    lasting: true,
    objects: [new KintarSprite({ anchor: { x: 1, y: 0 }, frames: [content.ibbHaymaker], scale: { x: -side, y: 1 } })],
    position: { x: wall + side, y },
    size: { x: 1000, y: 7 },
  });
  stoppers.push(detach);
  if (isLoud) sounds.appear.instance(renderer);
  await bullet.position.modulate(renderer, byLoss(killed, 500, 350, 650), { x: wall - 7 * side });
  await renderer.pause(byLoss(killed, 750, 350, 1250));
  if (!state.b) return;
  if (isLoud) sounds.stab.instance(renderer);
  // Whoever trembles doesn't reach far.
  const far = { x: wall - (trembles(guard, killed, progress) ? 40 : 90) * side };
  await bullet.position.modulate(renderer, byLoss(killed, 1000, 750, 1250), far, far, far, { x: wall + side });
  detach();
}

/** Three blades around a hub go down on the left and up on the right. */
function roll(guard: 0 | 1, killed: number, [stoppers]: Step): void {
  const isAlone = killed >= 0;
  const tilt = 15 + 90 * rng.attack.next();
  const wheel = new KintarObject({
    position: {
      x: isAlone ? box.x : guard ? box.x2 - 5 : box.x1 + 5,
      y: guard ? box.y2 + 35 : box.y1 - 35,
    },
    velocity: { y: (isAlone ? 4 : 3) * (guard ? -1 : 1) },
  });
  const remove = () => void battler.bullets.detach(wheel);
  stoppers.push(remove);
  battler.bullets.attach(wheel);
  for (const angle of [0, 120, 240])
    launch({
      anchor: { x: 0, y: 1 },
      lasting: true,
      objects: [new KintarSprite({ anchor: { x: 0, y: 1 }, frames: [content.ibbFalchion] })],
      place: wheel,
      rotation: angle + tilt + (guard ? 90 : 0),
      // Between those of the others one can stand.
      scale: isWarned() ? 1 : 0.8,
      size: { x: 4, y: 34 },
      spin: isAlone ? -6 : -5,
    });
  wheel.on('tick', () => {
    if (boxCheck(wheel.position, 40)) remove();
  });
}

type Attack = 'strike' | 'swing' | 'roll';

/** What the left one and the right one do, turn by turn. The warned ones skip the greeting. */
const drill: readonly (readonly [left: Attack, right: Attack])[] = [
  ['strike', 'strike'],
  ['swing', 'swing'],
  ['roll', 'roll'],
  ['strike', 'swing'],
  ['swing', 'roll'],
];

/** Their turn. Tells how much of the glove has come off in it. */
async function attack(turn: GuardTurn): Promise<number> {
  const { distracted, grab, killed, progress, round, sparable, tickle, tugged } = turn;
  if (sparable || (killed >= 0 && progress === 2)) {
    await idleTurn();
    return 0;
  }
  let giggles = 0;
  const gain = grab
    ? flyGlove(tugged, () => {
        giggles = renderer.time + GIGGLE;
        tickle?.();
      })
    : () => 0;
  const plan = drill[(round + (isWarned() ? 1 : 0)) % drill.length];
  const pause = isWarned() ? byLoss(killed, 1000, 750, 750) : byLoss(killed, 1400, 750, 1500);
  const alive = ([0, 1] as const).filter(guard => guard !== killed);
  for (const guard of alive) {
    let isLate = guard === distracted;
    bulletSequence(async (...step) => {
      if (isLate) {
        isLate = false;
        await renderer.pause(TURN / 2);
        return;
      }
      if (guard === 1 && renderer.time < giggles) {
        await renderer.pause(100);
        return;
      }
      if (plan[guard] === 'swing') await swing(guard, turn, ...step);
      else if (plan[guard] === 'roll') roll(guard, killed, step);
      else {
        const count = byLoss(killed, 2, 3, 1);
        const isLoud = guard === alive[0];
        await Promise.all(
          Array.from({ length: count }, (_, arm) => strike(guard, turn, arm === 0, isLoud && arm === 0, ...step)),
        );
      }
      await renderer.pause(plan[guard] === 'roll' ? 1.6 * pause : pause);
    });
  }
  await battler.turnTimer(TURN);
  return gain();
}

export { attack as rg };
