// Pobbet's attacks: it takes the heart between four shots, or shoots into the box from all around.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, chips, chipWall, pastBox, Turn, trail } from '#content/common';
import { KintarMath, type KintarPoint, type PlainPoint } from '#engine/core';
import { KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, flourish, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

/**
 * The distance a shot covers in one tick, in both attacks.
 */
const SPEED = 7;

/** Begins one of Pobbet's attacks; a player who has challenged it gets twice as many shots. */
export function pobbet(fast = true): void {
  const turn = new Turn(DAMAGE);
  if (battler.pattern('pobbet', [false, true])) surround(turn, fast);
  else snipe(turn, fast);
}

/** A cartridge that points along its way. */
const cartridge = (turn: Turn, position: PlainPoint, angle: number): Bullet =>
  turn.launch({
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbLiteralBullet] })],
    position,
    rotation: angle + 90,
    scale: 0.25,
    size: 20,
  });

function surround(turn: Turn, fast: boolean): void {
  turn.repeat(async () => {
    // Picks a point in a square of 40 around the heart, and shifts the square where it would leave
    // the box. If the box begins at x 100 and the heart is at 105, the corner moves from 85 to
    // 100, so the target falls between 100 and 140.
    const target = battler.SOUL.position
      .subtract(20)
      .clamp({ x: box.x1, y: box.y1 }, { x: box.x2 - 40, y: box.y2 - 40 })
      .add(rng.attack.next() * 40, rng.attack.next() * 40);
    // Not awaited, so volleys overlap. The fast pause of 650 equals the 300 and 350 that a
    // crosshair takes before its shots, so the next crosshair appears about when these set off.
    void shootCrosswise(turn, target);
    await turn.pause(fast ? 650 : 1250);
  });
}

/** A crosshair shows where four shots will meet. */
async function shootCrosswise(turn: Turn, target: KintarPoint): Promise<void> {
  const crosshair = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibbCrosshair],
    position: target,
    priority: -10,
    scale: 0.4,
  });
  const remove = turn.show(crosshair);
  await turn.wait(
    crosshair.scale.modulate(turn, 300, 0.25, 0.25, 0.25),
    crosshair.alpha.modulate(turn, 300, 0.7, 0.7, 0.7),
  );
  await turn.pause(350);
  sounds.node.instance(renderer).rate.value = 1.2;
  flourish();
  // The four start equally far from the target at equal speed, so they meet there after about 14
  // ticks.
  const shots = [45, 135, 225, 315].map(angle => shootThrough(turn, target, angle));
  // The crosshair stays until the last of its shots is gone.
  await turn.wait(...shots.map(({ detached }) => detached));
  await turn.wait(crosshair.scale.modulate(turn, 300, 0.4, 0.4, 0.4), crosshair.alpha.modulate(turn, 300, 0));
  remove();
}

/** The shot comes from outside the box, and ends at its far wall. */
function shootThrough(turn: Turn, target: KintarPoint, angle: number): Bullet {
  // Starting 100 behind the target, seen along the shot's way, makes the path run through it.
  const shot = cartridge(turn, target.endpoint(angle + 180, 100), angle);
  const { bullet, detach } = shot;
  bullet.velocity.set(KintarMath.ray(angle, SPEED));
  // The shot may begin outside, where the wall test already holds. It may only end once it has
  // been inside, or it would vanish on its first tick.
  let inside = false;
  bullet.on('tick', () => {
    const outside = boxCheck(bullet.position, 10);
    if (inside && outside) {
      chipWall(bullet, { tints: chips.gold });
      detach();
    }
    inside ||= !outside;
    trail(bullet);
  });
  return shot;
}

function snipe(turn: Turn, fast: boolean): void {
  turn.repeat(async () => {
    const { position } = pastBox(10);
    // Aims within 10 of the middle of the box on each axis, not at the heart: a draw of 0.75 adds
    // 5.
    const angle = position.angleTo(box.x + rng.attack.next() * 20 - 10, box.y + rng.attack.next() * 20 - 10);
    void shoot(turn, position, angle);
    // Both pauses are close to or below the 600 that a line takes to grow, so with fast several
    // lines show at once.
    await turn.pause(fast ? 350 : 650);
  });
}

/** A line shows where the shot will go. */
async function shoot(turn: Turn, position: PlainPoint, angle: number): Promise<void> {
  const line = new KintarRectangle({
    alpha: 0.7,
    anchor: { x: -1, y: 0 },
    fill: 0xffffff,
    position,
    priority: -5,
    rotation: angle,
    size: { x: 0, y: 4 },
  });
  const remove = turn.show(line);
  // The cartridge is launched without a velocity and waits at the start of the line until the line
  // is full.
  const { bullet, detach } = cartridge(turn, position, angle);
  sounds.arrow.instance(renderer).rate.value = 0.75;
  await line.size.modulate(turn, 600, { x: 200 }, { x: 200 }, { x: 200 });
  sounds.node.instance(renderer).rate.value = 1.2;
  bullet.velocity.set(KintarMath.ray(angle, SPEED));
  flourish();
  throwSpecks(position, { angle, count: 6, life: 10, speed: 4, spread: 25, tints: chips.ember });
  bullet.on('tick', () => {
    // No flag for having been inside is needed here: the shot starts 10 past the box, within this
    // margin of 20.
    if (boxCheck(bullet.position, 20)) {
      chipWall(bullet, { tints: chips.gold });
      detach();
    } else trail(bullet);
  });
  line.alpha.value = 1;
  await line.alpha.modulate(turn, 400, 0.75, 0);
  remove();
}
