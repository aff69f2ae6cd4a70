// A sword cuts the box in two. The half that was marked closes on a heart that has stayed there.
import { content, sounds } from '#assets';
import { alarm, brez, screenCheck, trail } from '#content/common';
import { KintarValue, type KintarValueRandom } from '#engine/core';
import { FEET, KintarAnimation, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, rand_rad, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { dogtrigger } from '../../kit';
import { Flash, LINE, Torn } from './torn';
import type { TavrinTurn } from './turn';

const MIDDLE = 160;
/** The side of each half, and the gap between the two. */
const HALF = 65;
const GAP = 6;
/** To this a half closes. */
const CLOSED = 8;
const FALL = 20;
/** From the middle of the sword to its point. */
const POINT = 45.5;
/** From the middle of the sword up to its grip. */
const GRIP = 25;
/** The pictures of a glint that twinkles, and after them what is left of it, which doesn't hurt. */
const TWINKLES = 4;
const DUST = TWINKLES;
const FAINT = 0.4;

type Side = -1 | 1;
/**
 * The centers lie at 124.5 and 195.5, so the halves reach from 92 to 157 and from 163 to 228, with
 * the gap of 6 between them.
 */
const middleOf = (side: Side): number => MIDDLE + (side * (GAP + HALF)) / 2;

export async function swords(turn: TavrinTurn, isHard = false): Promise<void> {
  const { SOUL } = battler;
  await turn.wait(brez(120, HALF));
  // The box moves on the renderer's clock, not the turn's, so a turn that ends midway can leave
  // such a move pending. The last two lines undo the fade in crush.
  turn.atEnd(() => {
    battler.box.position.task?.();
    battler.box.size.task?.();
    battler.box.metadata.alpha = undefined;
    SOUL.alpha.value = 1;
  });
  for (let left = isHard ? 8 : 6; left > 0; left--) {
    // One draw from rng.attack seeds a whole round. However many glints the sword sheds, the next
    // round starts from the same place in rng.attack.
    const source = rand_rad(rng.attack.next());
    const marked: Side = source.next() < 0.5 ? -1 : 1;
    await cut(turn, source, marked, isHard ? 600 : 800);
    await close(turn, marked);
    await turn.pause(500);
  }
}

/** The sword trembles over the box, and falls. */
async function cut(turn: TavrinTurn, source: KintarValueRandom, marked: Side, warning: number): Promise<void> {
  const tremble = new KintarValue(20);
  const sword = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibbAwesomesword],
    position: { x: MIDDLE, y: 60 },
    priority: 1,
  });
  let ticks = 0;
  sword.on('tick', () => {
    // Two ticks to the right, two to the left: at first 180, 180, 140, 140. The tremble has shrunk
    // to 0 by the time the sword falls, so this same handler then keeps it in the middle.
    sword.position.x = MIDDLE + (ticks++ % 4 < 2 ? tremble.value : -tremble.value);
    quickshadow(sword, { opacity: 0.6 * sword.alpha.value }).priority.value = 0.5;
  });
  const gone = turn.show(sword, true);

  const mark = new KintarRectangle({
    anchor: 0,
    border: 2,
    fill: -1,
    position: { x: box.x + (marked * box.sx) / 4, y: box.y },
    size: { x: box.sx / 2 - 2, y: box.sy - 2 },
    stroke: 0xffffff,
  });
  alarm(mark);
  const unmark = turn.show(mark);
  turn.sound(sounds.sword);
  await turn.wait(tremble.modulate(turn, warning, 0), sword.alpha.modulate(turn, warning, 1));

  unmark();
  turn.sound(sounds.stab);
  turn.sound(sounds.tavrinSparkle);
  sword.velocity.y = FALL;
  const end = box.y2 + 50;
  let shed = 0;
  // Three glints a tick until the sword is 50 below the box. The running number makes every second
  // one harmful and sets their twinkling out of step.
  sword.on('tick', () => {
    if (sword.y > end) gone();
    else for (let count = 0; count < 3; count++) sparkle(turn, source, sword, shed++);
  });
  // The flash asks for the depth whenever it is drawn, so the light follows the falling sword. Its
  // 400 ms match the pause below, after which it is removed.
  const unflash = turn.show(new Flash(() => sword.y - GRIP, 400), true);
  const unguide = turn.show(guide(sword));
  await turn.pause(400);
  unguide();
  unflash();
}

function sparkle(turn: TavrinTurn, source: KintarValueRandom, { x, y }: KintarSprite, index: number): void {
  const isHarmful = index % 2 === 0;
  // Most of them fly to where the heart is.
  const aim = battler.SOUL.x < MIDDLE ? 0.65 : 0.35;
  const glint = new KintarAnimation({ anchor: 0, index: DUST, resources: content.ibbGlint });
  const { bullet, detach } = turn.launch({
    acceleration: 0.98,
    alpha: isHarmful ? 1 : FAINT,
    metadata: { bullet: isHarmful },
    objects: [glint],
    place: true,
    position: { x: x + (source.next() - aim) * 4, y: y + source.next() * 87 - 43.5 },
    priority: 0.25,
    scale: 0.5,
    size: 4,
    velocity: { x: (source.next() - 0.5) * 4, y: (source.next() - 0.5) * 2.5 },
  });
  let age = 0;
  bullet.on('tick', () => {
    // For 32 ticks a harmful glint twinkles through pictures 0 to 3, while a harmless one stays at
    // the picture after them.
    if (++age <= 32) {
      if (isHarmful) glint.index = Math.floor((age + index) / 3) % TWINKLES;
      return;
    }
    // Runs once for a harmful glint, since the flag is cleared right below. The glint's own alpha
    // drops to 0.4 while the bullet's fades from 1 in 32 ticks; a harmless one starts at 0.4 and
    // is gone in 13.
    if (bullet.metadata.bullet) {
      glint.index = DUST;
      glint.alpha.value = FAINT;
    }
    bullet.metadata.bullet = false;
    bullet.alpha.value -= 1 / 32;
    if (bullet.alpha.value <= 0 || screenCheck(bullet.position, 10)) detach();
  });
}

/** Behind the point of the sword hangs a line, which throws the heart to one side: it can't be in both halves. */
function guide(sword: KintarSprite): KintarRectangle {
  const { SOUL } = battler;
  const line = new KintarRectangle({ alpha: 0.4, anchor: FEET, fill: 0xffffff, size: { x: 1, y: 1000 } });
  line.on('tick', () => {
    line.position.set(MIDDLE, sword.y + POINT);
    // Leaves the heart alone while it is being thrown, when it is 4 or more from the middle, or
    // when the point is still above it. With the point at 120, a heart at 123 is thrown and one at
    // 125 not yet.
    if (!SOUL.metadata.collision || Math.abs(SOUL.x - MIDDLE) >= 4 || SOUL.y - 4 > line.y) return;
    void throwAside();
  });
  return line;
}

async function throwAside(): Promise<void> {
  const { SOUL } = battler;
  // Keeps the guide from throwing the heart again at each tick of the move. The move runs on the
  // renderer, so giving the flag back doesn't hang on the turn.
  SOUL.metadata.collision = false;
  sounds.arrow.instance(renderer);
  const follow = () => void trail(SOUL, { parent: 'menu' });
  SOUL.on('tick', follow);
  // Both targets lie well inside a half. A heart exactly in the middle goes right, and close sorts
  // it the same way.
  await SOUL.position.modulate(renderer, 100, { x: SOUL.x < MIDDLE ? 120 : 200 });
  SOUL.off('tick', follow);
  SOUL.metadata.collision = true;
}

/** Frames the half that the heart isn't in. */
const frameHalf = (side: Side): KintarRectangle =>
  new KintarRectangle({
    anchor: 0,
    border: LINE,
    fill: 0,
    position: { x: middleOf(side), y: box.y },
    size: HALF + LINE,
    stroke: 0xffffff,
  });

async function close(turn: TavrinTurn, marked: Side): Promise<void> {
  const { SOUL, box: frame } = battler;
  const side: Side = SOUL.x < MIDDLE ? -1 : 1;
  const other = frameHalf(side === 1 ? -1 : 1);
  // The real box becomes the half with the heart, and the other half is only a drawn rectangle.
  // The torn edges face each other across the gap.
  frame.size.x = HALF;
  frame.position.x = middleOf(side);
  const unframe = turn.show(other, true);
  other.attach(new Torn(side, other, LINE));
  const torn = new Torn(side === 1 ? -1 : 1, frame);
  const mend = turn.show(torn, frame);
  turn.sound(sounds.boom, { offset: 0.2, rate: 1.6 });
  void shake(2, 500);

  if (side === marked) {
    await turn.wait(crush(turn, other));
    // The box takes the place of the half that is left, so that it widens again from there. The
    // heart stays unseen until the end of close.
    mend();
    frame.size.set(HALF);
    frame.position.set(other.x, other.y);
    frame.metadata.alpha = undefined;
  } else {
    void other.rotation.modulate(renderer, 100, 30 * side);
    await other.size.modulate(turn, 100, CLOSED);
    await turn.pause(200);
    await other.alpha.modulate(turn, 150, 0);
  }
  unframe();
  await turn.wait(
    Promise.all([
      torn.alpha.modulate(renderer, 100, 0),
      frame.size.modulate(renderer, 150, { x: 120 }),
      frame.position.modulate(renderer, 150, { x: MIDDLE }),
    ]),
  );
  mend();
  SOUL.alpha.value = 1;
}

/** The half closes on the heart, and is gone with it. */
async function crush(turn: TavrinTurn, other: KintarRectangle): Promise<void> {
  const { SOUL, box: frame } = battler;
  // The target is a copy of the heart's position, so the box closes on where the heart was when
  // this began.
  await Promise.all([
    frame.size.modulate(renderer, 100, CLOSED),
    frame.position.modulate(renderer, 100, SOUL.position.clone()),
  ]);
  // If the turn ended while the half was closing, there is neither damage nor a fade.
  if (turn.isOver) return;
  if (dogtrigger.value) await pulse(other);
  else {
    battler.damage(5 + battler.bonus);
    await turn.pause(200);
  }
  const shown = new KintarValue(1);
  const fade = () => {
    frame.metadata.alpha = SOUL.alpha.value = shown.value;
  };
  renderer.on('tick', fade);
  await shown.modulate(renderer, 150, 0);
  renderer.off('tick', fade);
  // Writes the final 0, in case the last tick came before the value got there.
  fade();
}

/** The dog stands in the way. */
async function pulse(other: KintarRectangle): Promise<void> {
  // Three rings 67 ms apart take about as long as the pause of 200 after damage. Each ring removes
  // itself after 500 ms, when this function may long be done.
  for (let count = 0; count < 3; count++) {
    dogtrigger.value?.();
    const ring = frameHalf(other.x < MIDDLE ? -1 : 1);
    ring.fill = -1;
    renderer.attach('menu', ring);
    void Promise.all([ring.scale.modulate(renderer, 500, 2), ring.alpha.modulate(renderer, 500, 0)]).then(() =>
      renderer.detach('menu', ring),
    );
    await renderer.pause(67);
  }
}
