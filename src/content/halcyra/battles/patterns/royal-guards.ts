// Royal guards 01 and 02 share a tall box. Each swings a morning star into his own half, or strikes from his side. The
// warned ones send wheels of blades up and down in place of their fists.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, chips, chipWall, idleTurn, Turn, trail } from '#content/common';
import { KintarImageUtils } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarCircle, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, flourish, rand_rad, sineWaver, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { isWarned } from '../../story';
import { DAMAGE } from './damage';

const TURN = 10_000;

/** What the fight is like in this turn. */
export interface GuardAttack {
  /** Whether the one who was addressed would go. */
  sparable: boolean;
  /** 0 as strangers, 1 with a hand bare, 2 after the confession. */
  progress: number;
  /** Who is dead: 0 the left one, 1 the right one, -1 nobody. */
  killed: -1 | 0 | 1;
  /** Whether the glove flies about, and how far it has come off already, up to 1. */
  grab: boolean;
  tugged: number;
  /** Called for each touch of the glove: its owner is ticklish. */
  tickle?: () => void;
}

/** By who is dead: nobody, the left one, the right one. */
const byLoss = <Value>(killed: number, none: Value, left: Value, right: Value): Value =>
  [none, left, right][killed + 1];

/** What a touch does to the glove: after twelve it is off. */
const TOUCH = 1 / 12;

/** The glove, half off, flies through the box. Each touch pulls at it. */
function flyGlove(turn: Turn, { tickle, tugged }: GuardAttack): () => number {
  const start = renderer.time;
  let gain = 0;
  let isHeld = false;
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibcRoyalguardFist] });
  const glove = new KintarHitbox({ anchor: 0, objects: [picture], size: 16 });
  glove.on('tick', () => {
    const side = sineWaver(start, 3000, -1, 1, 0.125);
    glove.position.set(box.x + 50 * side, box.y + 20 * sineWaver(start, 1500, -1, 1, 0.125));
    glove.scale.y = 1 - 0.5 * side * side;
    picture.tint = KintarImageUtils.gradient(0x00ff00, 0xcc3300, Math.min(tugged + gain, 1));
    const touches = battler.SOUL.calculate().detect(glove.calculate());
    if (touches && !isHeld) {
      gain += TOUCH;
      sounds.bell.instance(renderer);
      tickle?.();
    }
    isHeld = touches;
  });
  turn.show(glove, true);
  return () => gain;
}

/** Whether the left guard trembles: the cat does if he has lost the bug or seen his bare hand, the rabbit never. */
const trembles = (guard: 0 | 1, killed: number, progress: number) =>
  !isWarned() && guard === 0 && (killed === 1 || progress === 1);

/** A morning star comes in a curve to the place that blinks, and bursts there. */
async function swing(turn: Turn, guard: 0 | 1, { killed, progress }: GuardAttack): Promise<void> {
  const edge = 20 * rng.attack.next();
  const x = (guard ? box.x : box.x1) + (rng.attack.next() * box.sx) / 2;
  const goal = new KintarPoint(x, rng.attack.next() < 0.5 ? box.y1 + edge : box.y2 - edge);
  const ms = (isWarned() && killed === 1 ? 300 : byLoss(killed, 600, 300, 900)) + (isWarned() ? 250 : 0);
  const marker = new KintarAnimation({
    alpha: 0,
    anchor: 0,
    index: 1,
    position: goal,
    resources: content.ibbMorningstar,
    scale: 0.5,
  });
  const hide = turn.show(marker, true);
  void marker.alpha.modulate(turn, 400 + ms, 0.7);
  await turn.pause(400);
  const { arrived, breakUp, star } = throwStar(turn, guard, goal, ms);
  flourish(4, [battler.volatile[guard]]);
  const sound = playSwing(turn);
  await arrived;
  if (star.gone) {
    sound.stop();
    await marker.alpha.modulate(turn, 300, 0);
  }
  hide();
  if (star.gone) return;
  breakUp();
  const { alpha, position, scale } = star.bullet;
  const speed = isWarned() && killed === 1 ? 6 : byLoss(killed, 4, 5, 3);
  const shakes = trembles(guard, killed, progress);
  const random = rand_rad(rng.attack.next());
  for (let way = 0; way < 360; way += 60) scatter(turn, position, way, speed, shakes && random);
  void scale.modulate(turn, 500, 3);
  await alpha.modulate(turn, 500, 0);
  star.detach();
}

/** `arrived` completes after so many milliseconds, or when it has hit before that. */
function throwStar(
  turn: Turn,
  guard: 0 | 1,
  goal: KintarPoint,
  ms: number,
): { arrived: Promise<void>; breakUp: () => void; star: Bullet } {
  // Its spikes point to where they will fly when it bursts.
  const ball = new KintarAnimation({ anchor: 0, resources: content.ibbMorningstar, rotation: -45, scale: 0.5 });
  const chain = new KintarSprite({ anchor: { x: 1, y: 0 }, frames: [content.ibbMorningstarChain], scale: 0.5 });
  const star = turn.launch({
    objects: [ball, chain],
    position: { x: guard ? 330 : -10, y: goal.y },
    rotation: 45,
    size: 8,
  });
  const { bullet } = star;
  const angle = new KintarValue(goal.angleTo(bullet.position));
  const distance = new KintarValue(goal.extentOf(bullet.position));
  const fly = () => {
    trail(bullet);
    const from = bullet.position.clone();
    bullet.position.set(goal.add(KintarMath.ray(angle.value, distance.value)));
    chain.rotation.value = from.angleTo(bullet.position) - bullet.rotation.value;
  };
  bullet.on('tick', fly);
  void distance.modulate(turn, ms, 0);
  void bullet.rotation.modulate(turn, ms, guard ? -675 : 765);
  const arrived = turn.race(angle.modulate(turn, ms, angle.value + 90), star.detached);
  const breakUp = () => {
    bullet.off('tick', fly);
    bullet.rotation.value = 45;
    bullet.spin.value = guard ? -5 : 5;
    ball.index = 2;
    // The flash hides its splinters until they have left one another.
    bullet.priority.value = 1;
    void turn.pause(100).then(() => {
      bullet.detach(ball);
      bullet.attach(new KintarCircle({ anchor: 0, border: 0.7, r: 7, stroke: 0xffe9c7 }));
    });
    bullet.detach(chain);
    throwSpecks(bullet.position, { count: 14, life: 16, speed: 2.5, spread: 180, tints: chips.gold });
  };
  return { arrived, breakUp, star };
}

function playSwing(turn: Turn): KintarInstance {
  const sound = turn.play(sounds.sword);
  sound.gain.value *= 1.6;
  sound.rate.value = 0.85;
  void turn.pause(400).then(() => sound.gain.modulate(turn, 400, 0).then(sound.stop));
  return sound;
}

/** A spike flies on. Those of a guard who trembles lose heart on the way. */
function scatter(
  turn: Turn,
  from: KintarPoint,
  way: number,
  speed: number,
  nerves: ReturnType<typeof rand_rad> | false,
): void {
  const { bullet, detach } = turn.launch({
    acceleration: nerves ? 0.975 : 1,
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbMorningstarSpike], rotation: way, scale: 1 / 3 })],
    position: from,
    scale: 1.5,
    size: 2,
    velocity: KintarMath.ray(way, speed),
  });
  const [picture] = bullet.children as KintarSprite[];
  let fear = 0;
  bullet.on('tick', () => {
    if (boxCheck(bullet.position, 5)) {
      chipWall(bullet);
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
    trail(bullet);
  });
}

/** A fist on a long arm looks in from the side, waits, and strikes across the box. */
async function strike(turn: Turn, guard: 0 | 1, { killed, progress }: GuardAttack, isLoud: boolean): Promise<void> {
  const y = box.y1 + rng.attack.next() * box.sy;
  const side = guard ? 1 : -1;
  const wall = guard ? box.x2 : box.x1;
  const arm = new KintarSprite({ anchor: { x: 1, y: 0 }, frames: [content.ibbHaymaker], scale: { x: -side, y: 1 } });
  const { bullet, detach } = turn.launch({
    anchor: { x: -side, y: 0 },
    objects: [arm],
    position: { x: wall + side, y },
    size: { x: 1000, y: 7 },
  });
  const [slide, hold, punch] = byLoss(killed, [500, 750, 1000], [350, 250, 750], [650, 1250, 1250]);
  const nerves = new KintarValue();
  if (trembles(guard, killed, progress)) {
    const jitter = () => nerves.value * (2 * Math.random() - 1);
    arm.on('tick', () => void arm.position.set(jitter(), jitter()));
  }
  if (isLoud) sounds.appear.instance(renderer);
  void nerves.modulate(turn, slide + hold, 2);
  await bullet.position.modulate(turn, slide, { x: wall - 7 * side });
  await turn.pause(hold);
  if (isLoud) sounds.stab.instance(renderer);
  flourish(4, [battler.volatile[guard]]);
  void nerves.modulate(turn, punch, 4, 4);
  const far = { x: wall - 90 * side };
  await bullet.position.modulate(turn, punch, far, far, far, { x: wall + side });
  detach();
}

/** Three blades around a hub go down on the left and up on the right. */
function roll(turn: Turn, guard: 0 | 1, killed: number): void {
  const isAlone = killed >= 0;
  const tilt = 15 + 90 * rng.attack.next();
  const wheel = new KintarObject({
    position: {
      x: isAlone ? box.x : guard ? box.x2 - 5 : box.x1 + 5,
      y: guard ? box.y2 + 35 : box.y1 - 35,
    },
    velocity: { y: (isAlone ? 4 : 3) * (guard ? -1 : 1) },
  });
  const remove = turn.show(wheel);
  for (const angle of [0, 120, 240])
    turn.launch({
      anchor: FEET,
      lasting: true,
      objects: [new KintarSprite({ anchor: FEET, frames: [content.ibbFalchion] })],
      place: wheel,
      rotation: angle + tilt + (guard ? 90 : 0),
      size: { x: 4, y: 34 },
      spin: isAlone ? -6 : -5,
    });
  wheel.on('tick', () => {
    if (boxCheck(wheel.position, 40)) remove();
  });
}

/** Their turn. Tells how much of the glove has come off in it. */
async function attack(fight: GuardAttack): Promise<number> {
  const { grab, killed, progress, sparable } = fight;
  if (sparable || (killed >= 0 && progress === 2)) {
    await idleTurn();
    return 0;
  }
  const turn = new Turn(DAMAGE);
  const gain = grab ? flyGlove(turn, fight) : () => 0;
  const swings = battler.pattern('rg', [true, false]);
  const pause = byLoss(killed, 1000, 750, isWarned() ? 750 : 1500);
  const alive = ([0, 1] as const).filter(guard => guard !== killed);
  for (const guard of alive)
    turn.repeat(async () => {
      if (swings) void swing(turn, guard, fight);
      else if (isWarned()) roll(turn, guard, killed);
      else
        for (let arm = byLoss(killed, 2, 4, 1); arm > 0; arm--)
          void strike(turn, guard, fight, guard === alive[0] && arm === 1);
      await turn.pause(pause);
    });
  await battler.turnTimer(TURN);
  return gain();
}

export { attack as rg };
