// What Zeffa complains about comes down on the player: a note that she can hold, a curtain in place of a door, what she
// has flipped too far, the weather, and a page that has got wet. Dim things announce where it hurts.
import { content, sounds } from '#assets';
import { boxCheck, bulletSequence, launcher, type SequenceStep, trail } from '#content/common';
import { KintarMath } from '#engine/core';
import { KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, shake } from '#framework';
import { game, renderer, rng } from '#game/core';
import { zeffaAntenna } from '../zeffa/figure';

type Stoppers = Parameters<SequenceStep>[0];

/** She has five turns to be heard in, so each hit is a light one. */
const launch = launcher(1);

const DIM = 0.4;

/** A place across the box; `margin` keeps away from its sides. */
const across = (margin = 0) => box.x1 + margin + rng.attack.next() * (box.sx - 2 * margin);

const sign = (options = {}) => new KintarSprite({ anchor: 0, frames: [content.ibbPlusSign], ...options });

/** She tosses a sign, which falls to a place. Tells how many milliseconds that takes. */
function toss(goal: { x: number; y: number }, stoppers: Stoppers): number {
  const from = zeffaAntenna();
  const ticks = 4 + 2 * Math.sqrt(4 + goal.y - from.y);
  const { bullet, detach } = launch({
    gravity: { y: 0.5 },
    metadata: { bullet: false },
    objects: [sign({ alpha: 0.6 })],
    place: true,
    position: from,
    spin: 12,
    velocity: { x: (goal.x - from.x) / ticks, y: -2 },
  });
  stoppers.push(detach);
  bullet.on('tick', () => {
    if (bullet.y >= goal.y) detach();
  });
  return ticks * KintarMath.FRAME;
}

const scale = [sounds.singTreble1, sounds.singTreble2, sounds.singTreble3, sounds.singTreble4, sounds.singTreble5];

/** Her part. Where a sign comes down a note stands in the box. The scale climbs from one side to the other, and back. */
function sing(pace: number): Promise<void> {
  const side = rng.attack.next() < 0.5 ? -1 : 1;
  const turn = scale.length - 1;
  let note = 0;
  return bulletSequence(async (stoppers, state) => {
    const step = turn - Math.abs(turn - (note++ % (2 * turn)));
    const x = box.x + side * (step / turn - 0.5) * (box.sx - 16);
    const position = { x, y: box.y2 };
    const column = { anchor: { x: 0, y: 1 }, fill: 0xffffff, size: { x: 14, y: box.sy }, stroke: -1 };
    const shade = new KintarRectangle({ ...column, alpha: 0, position });
    const hide = () => void battler.bullets.detach(shade);
    stoppers.push(hide);
    battler.bullets.attach(shade);
    const fall = toss(position, stoppers);
    shade.alpha.modulate(renderer, fall, DIM, DIM);
    const voice = scale[step];
    renderer.pause(fall).then(async () => {
      hide();
      if (!state.b) return;
      voice.instance(renderer);
      const { bullet, detach } = launch({
        anchor: { x: 0, y: 1 },
        lasting: true,
        objects: [new KintarRectangle(column)],
        position,
        size: { x: 12, y: box.sy },
      });
      stoppers.push(detach);
      await bullet.scale.modulate(renderer, 600, { x: 1, y: 1 }, { x: 1, y: 1 }, { x: 0, y: 1 });
      detach();
    });
    await renderer.pause(pace * 1000);
  });
}

/** How wide the gap in the curtain is, how far it moves at most, and how high the curtain. */
const GAP = 36;
const STEP = 44;
const HEIGHT = 36;
const FOLD = 7;

/** The door of her dressing room. Its hem shows for a while where one can stand behind it. */
function dropCurtains(pace: number): Promise<void> {
  let gap = box.x;
  return bulletSequence(async (stoppers, state) => {
    const move = STEP * (0.5 + rng.attack.next() / 2);
    const reach = box.sx / 2 - GAP / 2;
    gap += gap > box.x ? -move : move;
    gap = Math.min(Math.max(gap, box.x - reach), box.x + reach);
    const halves = [
      { side: -1, x: gap - GAP / 2, width: gap - GAP / 2 - box.x1 },
      { side: 1, x: gap + GAP / 2, width: box.x2 - gap - GAP / 2 },
    ].filter(({ width }) => width > 0);
    const curtains = halves.map(({ side, x, width }) => {
      const folds = Array.from({ length: Math.ceil(width / FOLD) }, (_, fold) => {
        const size = { x: Math.min(FOLD, width - fold * FOLD), y: HEIGHT - 3 * (fold % 2) };
        const position = { x: side * fold * FOLD, y: -HEIGHT };
        return new KintarRectangle({
          anchor: { x: -side, y: -1 },
          fill: fold % 2 ? 0xb9b9cc : 0xffffff,
          position,
          size,
          stroke: -1,
        });
      });
      return launch({
        anchor: { x: -side, y: 1 },
        objects: folds,
        position: { x, y: box.y1 },
        size: { x: width, y: HEIGHT },
      });
    });
    for (const { detach } of curtains) stoppers.push(detach);
    const lower = (ms: number, y: number) =>
      Promise.all(curtains.map(({ bullet }) => bullet.position.modulate(renderer, ms, { y })));
    await lower(250, box.y1 + 10);
    await renderer.pause(pace * 750);
    if (!state.b) return;
    sounds.arrow.instance(renderer);
    await lower(900, box.y2 + HEIGHT);
    for (const { detach } of curtains) detach();
  });
}

/** What she flips lands in the next shop, and bounces through this one: high enough to walk under, or low. */
function flip(pace: number): Promise<void> {
  let side = 1;
  return bulletSequence(async stoppers => {
    side = -side;
    const jump = rng.attack.next() < 0.5 ? 7.2 : 4.2;
    const { bullet: can, detach } = launch({
      gravity: { y: 0.35 },
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbSoda] })],
      place: true,
      position: { x: box.x + side * (box.sx / 2 + 55), y: box.y1 + 10 },
      size: { x: 8, y: 14 },
      spin: -side * 12,
      velocity: { x: -side * 1.8, y: -2 * rng.attack.next() },
    });
    stoppers.push(detach);
    can.on('tick', () => {
      trail(can, { parent: 'menu' });
      if (can.y >= box.y2 - 8 && can.velocity.y > 0) {
        can.velocity.y = -jump;
        sounds.burst.instance(renderer).gain.value /= 2;
      }
      if (Math.abs(can.x - box.x) > box.sx / 2 + 60) detach();
    });
    await renderer.pause(pace * 1250);
  });
}

/** There is none in here, so she has brought some. The wind turns slowly. */
function rain(pace: number): Promise<void> {
  const start = renderer.time;
  const wind = () => 1.1 * Math.sin((renderer.time - start) / 1100);
  return bulletSequence(async stoppers => {
    const { bullet: drop, detach } = launch({
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbTear], scale: 0.6 })],
      position: { x: across() - 30 * wind(), y: box.y1 - 8 },
      size: 5,
      velocity: { y: 1.8 },
    });
    stoppers.push(detach);
    drop.on('tick', () => {
      drop.velocity.x = wind();
      drop.rotation.value = -20 * wind();
      if (drop.y > box.y2 + 8) detach();
    });
    await renderer.pause(pace * 210);
  });
}

const BLOTS = 4;

/** A page that has got wet: blots hang above the box and run down to where the heart was. The last one spreads. */
function blot(pace: number): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    const blots = Array.from({ length: BLOTS }, (_, index) =>
      launch({
        lasting: true,
        objects: [sign({ scale: 1.4 })],
        place: true,
        position: { x: box.x1 + ((index + 0.5) * box.sx) / BLOTS, y: box.y1 - 12 },
        size: 8,
        spin: 6,
      }),
    );
    for (const { detach } of blots) stoppers.push(detach);
    await renderer.pause(pace * 700);
    for (const [index, { bullet, detach }] of blots.entries()) {
      if (!state.b) return;
      const goal = battler.SOUL.position.clone();
      const mark = sign({ alpha: DIM, position: goal, scale: 2 });
      const hide = () => void battler.bullets.detach(mark);
      stoppers.push(hide);
      battler.bullets.attach(mark);
      await renderer.pause(pace * 450);
      bullet.on('tick', () => void quickshadow(bullet.children[0] as KintarSprite, { position: bullet.position }));
      bullet.position.modulate(renderer, 450, goal).then(() => {
        hide();
        detach();
        if (index === BLOTS - 1 && state.b) spread(goal, stoppers);
      });
    }
    await renderer.pause(pace * 1300);
  });
}

const HEALING = 0x53e05a;

/** Somebody has heard her: every other drop does good. */
function spread(position: { x: number; y: number }, stoppers: Stoppers): void {
  sounds.bomb.instance(renderer);
  shake();
  for (let drop = 0; drop < 8; drop++) {
    const isGood = drop % 2 === 0;
    const { bullet, detach } = launch({
      metadata: isGood ? { color: 'green' } : {},
      objects: [sign({ tint: isGood ? HEALING : undefined })],
      position,
      size: 7,
      spin: 5,
      velocity: KintarMath.ray(45 * drop, 1.4),
    });
    stoppers.push(detach);
    bullet.on('tick', () => {
      if (boxCheck(bullet.position, 10)) detach();
    });
  }
}

/** How long a turn of hers takes. */
export const ZEFFA_TURN = 7500;

/** Compliments come at the end of the list: a sign that does good. */
async function returnCompliment(): Promise<void> {
  await renderer.pause(ZEFFA_TURN - 3500);
  if (!game.movement) return;
  launch({
    metadata: { color: 'green', damage: 4 },
    objects: [sign({ scale: 1.5, tint: HEALING })],
    position: { x: across(15), y: box.y1 - 10 },
    size: 12,
    spin: 3,
    velocity: { y: 1.1 },
  });
}

export interface Complaint {
  /** Which point of her list it is, from 0 on. */
  point: number;
  /** Whether somebody has paid her a compliment, and whether she has lost her place in the list. */
  isFlattered: boolean;
  isDistracted: boolean;
}

const complaints = [sing, dropCurtains, flip, rain, blot];

/** Begins one of her attacks. She can't complain as fast while she looks for her place. */
export function zeffa({ isDistracted, isFlattered, point }: Complaint): void {
  complaints[point % complaints.length](isDistracted ? 1.5 : 1);
  if (isFlattered) void returnCompliment();
}
