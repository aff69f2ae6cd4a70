// The rounds of Vexalon's talent show: yellow things cross the box one after the other, and the heart has to jump onto
// them.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content, sounds } from '#assets';
import { bulletSetup, commonPatterns, pastBox, screenCheck, trail } from '#content/common';
import { celebrate, cross, LANES, mourn, showCount } from '#content/common/kit/catching';
import { isFriendToTessop } from '#content/common/story/run';
import { KintarUtils, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarRectangle } from '#engine/scene';
import { battler, box, rand_rad } from '#framework';
import { renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isCaptainMissed } from '../../story';
import { halcyraText } from '../../text';
import { DanceFloor } from './dance-floor';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether Tessop is showing her thumbs. */
    thumbsup?: boolean;
  }
}

const notes = { resources: content.ibbNote, scale: 0.5 };
const moves = { resources: content.ibbTheMoves };
const sparks = { resources: content.ibbLightning };

/** How many things cross the box in a round, how fast, and what they look like. The last round ends when it is ended. */
const rounds = [
  { count: 5, speed: 1.75, look: notes },
  { count: 9, speed: 2.375, look: notes },
  { count: 12, speed: 2.0625, look: notes },
  { count: 12, speed: 2.375, look: notes },
  { count: 9, speed: 2.375, look: moves },
  { count: 12, speed: 2.53125, look: moves },
  { count: 16, speed: 2.6875, look: moves },
  { count: Infinity, speed: 2.6875, look: sparks },
];

/** Whether the player performs with Quavra or the mad dummy, and what happens during the last round. */
export interface Company {
  /** The singer is on the stage, or the mad dummy. */
  quavra: boolean;
  maddummy: boolean;
  /** Tessop's head. */
  head: KintarAnimation;
  /** What was missed in the rounds before. */
  misses: number;
  /** Called with 0, 1 and 2; with the last one the show is cut off. */
  cue?: (step: 0 | 1 | 2) => unknown;
}

const isStanding = () => SAVE.data.n.hp > 0;

/** Something that others wait for: the end of a round. */
type End = ReturnType<typeof KintarUtils.hyperpromise<void>>;

/** Repeats something until the round is over or the player is. */
async function during(end: End, step: (index: number) => number): Promise<void> {
  for (let index = 0; end.active && isStanding(); index++)
    await Promise.race([renderer.pause(step(index)), end.promise]);
}

/** Quavra sings at the player's side, mostly past them. A player who is her friend can't be killed by a song. */
async function accompany(round: number, end: End): Promise<void> {
  const isAlone = SAVE.data.b.bullied_quavra;
  const isFirst = round === 2;
  const pace = isAlone ? (isFirst ? 0.4 : 0.5) : isFirst ? 0.6 : 0.75;
  const gap = (isFirst ? 700 : 550) * (isAlone ? 4 : 1);
  const sing = commonPatterns.singer({
    angle: 0,
    origin: { x: 55, y: 120 },
    osbrick: SAVE.data.b.spared_quavra,
    spread: 90,
    stop: end.promise,
  });
  const sung: unknown[] = [];
  await during(end, index => {
    sing(sung, index, rng.attack.int(6), pace);
    return gap;
  });
  await Promise.all(sung);
}

/** The mad dummy sends its friends. They can't kill a player who has left Morvena unhurt. */
async function partner(round: number, end: End): Promise<void> {
  const isFriendly = SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt;
  const isLast = round === 6;
  while (end.active && isStanding()) {
    const options = { osbrick: isFriendly, stop: end.promise };
    await commonPatterns.maddummy.wave(isLast ? 4 : 3, isLast && !isFriendly, options);
    await Promise.race([renderer.pause(isLast ? 1000 : 1500), end.promise]);
  }
}

async function thunder(end: End): Promise<void> {
  const bolts: unknown[] = [];
  await during(end, () => {
    bolts.push(strayBolt(end.promise));
    return 500 + 1000 * rng.attack.next();
  });
  await Promise.all(bolts);
}

/** A bolt comes in from the side, takes aim and dashes across. It can't kill. */
async function strayBolt(stop: Promise<unknown>): Promise<void> {
  const { position, vector } = pastBox(10, rng.attack.next() < 0.5 ? 3 : 1);
  const { bullet, detach, detached } = bulletSetup(
    new KintarHitbox({
      anchor: 0,
      metadata: { bullet: true, damage: 1, osbrick: true },
      objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbLightning })],
      position,
      priority: 1,
      size: 10,
      velocity: { x: -vector.x },
    }),
  );
  let dashes = false;
  bullet.on('tick', () => {
    if (dashes) {
      trail(bullet).priority.value = 0;
      if (screenCheck(bullet.position, 10)) detach();
    } else if (Math.abs(box.x - bullet.x) < box.sx / 2 - 10) {
      dashes = true;
      bullet.velocity.x *= 6;
      const stab = sounds.stab.instance(renderer);
      stab.rate.value = 1.3;
      stab.gain.value *= 0.6;
    }
  });
  void stop.then(detach);
  await detached;
}

/** A bolt strikes the heart, which is cyan from then on. */
async function strikeHeart(): Promise<void> {
  const { bullets, SOUL } = battler;
  const bloom = new AdvancedBloomFilter({ bloomScale: 0, brightness: 1, threshold: 0 });
  const bolt = new KintarAnimation({
    active: true,
    alpha: 0,
    anchor: 0,
    filters: [bloom],
    position: 160,
    resources: content.ibbBluelightning,
    scale: { x: 1, y: 20 },
  });
  renderer.detach('menu', SOUL);
  bullets.attach(bolt, SOUL);
  await Promise.all([bolt.alpha.modulate(renderer, 600, 1), bolt.scale.modulate(renderer, 600, { x: 1, y: 1 })]);
  sounds.smallelectroshock.instance(renderer);
  const flash = new KintarRectangle({ alpha: 0, fill: 0xffffff, priority: 10_000, size: { x: 320, y: 240 } });
  bullets.attach(flash);
  const glow = new KintarValue();
  bolt.on('tick', () => {
    bloom.bloomScale = glow.value;
  });
  await Promise.all([flash.alpha.modulate(renderer, 300, 1), glow.modulate(renderer, 500, 10)]);
  SOUL.metadata.color = 'cyan';
  bolt.alpha.value = 0;
  await flash.alpha.modulate(renderer, 300, 0);
  bullets.detach(...bullets.children);
  renderer.attach('menu', SOUL);
  await renderer.pause(1000);
}

/** The stage doesn't hold still for dancers. */
function tilt(): Promise<unknown> {
  const next = () => rng.attack.next();
  const { position, rotation, size } = battler.box;
  return Promise.all([
    rotation.modulate(renderer, 150, 10 * (2 * next() - 1)),
    position.modulate(renderer, 150, { x: 160 + 50 * (next() - 0.5), y: 120 + 10 * (next() - 0.5) }),
    size.modulate(renderer, 150, { x: 80 + 40 * next(), y: 100 + 40 * next() }),
  ]);
}

async function runCues(cue: NonNullable<Company['cue']>, end: End): Promise<void> {
  await renderer.pause(2000);
  cue(0);
  await renderer.pause(3000);
  cue(1);
  await renderer.pause(5000);
  end.resolve();
  cue(2);
}

/** One round, from 0 on. Tells whether it was lost (1) or not (0), and how much got away. */
export async function vexalon1(round: number, company: Company): Promise<readonly [lost: 0 | 1, misses: number]> {
  const plan = rounds[round];
  const { cue, head } = company;
  const isDancing = plan.look === moves;
  const end = KintarUtils.hyperpromise();
  const random = rand_rad(rng.battle.next());
  const recent = [1, 2, 3];
  const floor = isDancing ? new DanceFloor() : undefined;
  let misses = 0;
  const hide = showCount(halcyraText.b_opponent_vexalon1.missIndicator, () => company.misses + misses);
  let others: Promise<unknown> = Promise.resolve();
  if (company.quavra) others = accompany(round, end);
  else if (company.maddummy) others = partner(round, end);
  else if (cue) {
    others = thunder(end);
    void runCues(cue, end);
  }

  for (let index = 0; index < plan.count && end.active; index++) {
    const fromTop = random.next() < 0.5;
    let lane = random.int(LANES);
    while (recent.includes(lane)) lane = random.int(LANES);
    recent.push(lane);
    recent.shift();
    const { missed, picture } = await cross({ ...plan.look, fromTop, lane, speed: plan.speed }, end.promise);
    const isLast = index === plan.count - 1;
    if (missed) {
      misses++;
      if (misses > 7) head.index = isCaptainMissed() ? 15 : 4;
      else if (misses > 2) head.index = 15;
      void mourn(picture);
    } else {
      void celebrate(picture, end.active);
      floor?.lightUp();
      if (isLast && misses === 0 && isFriendToTessop() && !isCaptainMissed()) {
        head.metadata.thumbsup = true;
        await renderer.pause(1000);
      }
    }
    if (isDancing && !isLast) await tilt();
  }
  const wasCut = !end.active;
  end.resolve();
  if (!wasCut) await others;
  hide();
  floor?.remove();
  // A player who has fallen doesn't come back to the stage.
  if (!isStanding()) await new Promise<never>(() => {});
  return [misses > 2 ? 1 : 0, misses];
}

/** What strikes the heart, before the first round and during the last. */
export const vexalonA = { bolt: strayBolt, strike: strikeHeart };
