// Drogmel before he had a shop: seven swords, and a player who is asked to stand still.
import { content, sounds } from '#assets';
import { boxCheck, standardSize, Turn } from '#content/common';
import { wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarMath, KintarPoint, KintarValue, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, quickshadow, shake } from '#framework';
import { events, renderer, rng } from '#game/core';
import { citadelText } from '../../text';
import { archiveOpponent, at, LET_GO, linger, type Notes, release, speak } from './frame';
import { glitcher } from './glitch';

const stage = { start: 0, rested: 1, failed: 2, passed: 3, challenge: 4, resting: 5 };

/** The size and the middle of the box in which the player stands still. */
const CELL = { x: 36, y: 36 };
const CENTER = { x: 160, y: 120 };
/** How far the points of the swords are from its middle: drawn, and thrust. */
const REACH = { drawn: 40, thrust: 14 };
const DAMAGE = 4;

/** A sword that points at the middle, and hurts unless it's put to rest. */
function draw(rotation: number, isSharp: boolean): KintarSprite {
  return new KintarSprite({
    anchor: { x: 1, y: 0 },
    frames: [content.ibbLegendarysword],
    objects: isSharp
      ? [
          new KintarHitbox({
            anchor: { x: 1, y: 0 },
            metadata: { bullet: true, damage: DAMAGE },
            offsets: [{ x: -1, y: -2 }],
            size: { x: 75, y: 3 },
          }),
        ]
      : [],
    rotation,
  });
}

const pointFrom = (angle: number, distance: number) => new KintarPoint(0).endpoint(angle + 180, distance);

const thrust = async (reach: KintarValue): Promise<void> => {
  sounds.arrow.instance(renderer);
  await reach.modulate(renderer, 100, REACH.thrust);
  sounds.boxpush.instance(renderer);
  void shake();
};

/** The way of the box in a sweep to one side and back: places, and how fast it comes there. */
const sweeps = [
  [[150, 0.5], [110, 2], [100, 0.5], null, [110, 0.5], [150, 2]],
  [[170, 0.5], [210, 2], [220, 0.5], null, [210, 0.5], [170, 2]],
] as const;

async function sweep(): Promise<void> {
  const { position } = battler.box;
  for (const leg of sweeps[rng.attack.next() < 0.5 ? 0 : 1]) {
    if (leg) await position.step(renderer, leg[1], { x: leg[0] });
    else await wait(1000);
  }
  await position.step(renderer, 0.5, { x: CENTER.x });
}

/** Seven swords turn round the player, and all of them move on together. */
async function ringOfSwords(now: number): Promise<void> {
  const reach = new KintarValue(REACH.drawn);
  const swords = Array.from({ length: 7 }, (_, index) => draw((360 * index) / 7, now !== stage.resting));
  const ring = new KintarObject({ alpha: 0, objects: swords, spin: 4 });
  ring.on('tick', () => {
    ring.position.set(battler.box.position);
    for (const sword of swords) sword.position.set(pointFrom(sword.rotation.value, reach.value));
  });
  renderer.attach('menu', ring);
  glitcher(ring);
  sounds.appear.instance(renderer);
  await ring.alpha.modulate(renderer, 500, 1);
  if (now === stage.resting) await wait(3000);
  else if (now <= stage.rested) {
    await wait(500);
    await thrust(reach);
    await wait(900);
    await sweep();
    await wait(1000);
    await sweep();
  } else await wait(500);
  if (now > stage.rested) await ring.alpha.modulate(renderer, 500, 0);
  renderer.detach('menu', ring);
}

/** From which side a sword comes: the axis along which one flees from it, and the way. */
const sides = [
  { axis: 'x', sign: 1 },
  { axis: 'y', sign: 1 },
  { axis: 'x', sign: -1 },
  { axis: 'y', sign: -1 },
] as const;
const LONG = 108;
const LANES = 4;
/** How often sparks fly from a sword, and how many swords come, one after the other. */
const WAVES = 4;
const SWORDS = 4;

/** Sparks fly down the long box, in all lanes but one, and that one moves. A hit ends it at the next pause. */
async function pass(turn: Turn, isOver: () => boolean): Promise<void> {
  const { box } = battler;
  const angle = 90 * rng.attack.int(sides.length);
  const { axis, sign } = sides[angle / 90];
  const other = axis === 'x' ? 'y' : 'x';
  const reach = new KintarValue(REACH.drawn);
  const sword = draw(angle, true);
  sword.alpha.value = 0;
  sword.on('tick', () => {
    sword.position.set(pointFrom(angle, reach.value).add(CENTER));
  });
  renderer.attach('menu', sword);
  glitcher(sword);
  sounds.appear.instance(renderer);

  const flee = { [axis]: LONG, [other]: CELL.x } as unknown as PlainPoint;
  const place = { ...CENTER, [axis]: CENTER[axis] + sign * ((LONG - CELL.x) / 2) };
  const sparks: KintarHitbox[] = [];
  let gap = rng.attack.int(LANES);
  const send = () => {
    for (let lane = 0; lane < LANES; lane++) if (lane !== gap) sparks.push(fire(turn, axis, sign, lane));
    sounds.arrow.instance(renderer);
    gap = gap === 0 ? 1 : gap === LANES - 1 ? LANES - 2 : gap + (rng.attack.next() < 0.5 ? -1 : 1);
    return wait(500);
  };
  const steps: readonly (() => Promise<unknown>)[] = [
    () => sword.alpha.modulate(renderer, 500, 1),
    () => wait(400),
    () => thrust(reach),
    () => Promise.all([box.size.modulate(renderer, 500, flee), box.position.modulate(renderer, 500, place)]),
    ...Array.from({ length: WAVES }, () => send),
    () => {
      for (const part of [...sparks, ...sword.children]) part.metadata.bullet = false;
      return Promise.all([
        sword.alpha.modulate(renderer, 500, 0),
        box.size.modulate(renderer, 500, CELL),
        box.position.modulate(renderer, 500, CENTER),
      ]);
    },
  ];
  for (const step of steps) if (!isOver()) await step();
  renderer.detach('menu', sword);
}

function fire(turn: Turn, axis: 'x' | 'y', sign: 1 | -1, lane: number): KintarHitbox {
  const { position: middle, size } = battler.box;
  const across = axis === 'x' ? 'y' : 'x';
  const start = {
    [axis]: middle[axis] - sign * (size[axis] / 2 + 10),
    [across]: middle[across] + KintarMath.spread_quantize(CELL.x / 2, lane, LANES),
  } as unknown as PlainPoint;
  const look = new KintarAnimation({
    active: true,
    anchor: 0,
    // No two side by side gleam alike.
    index: lane % 3,
    resources: content.ibbSwordspark,
    rotation: (axis === 'x' ? 0 : 90) + (sign < 0 ? 180 : 0),
    scale: 0.5,
  });
  const { bullet, detach } = turn.launch({
    objects: [look],
    position: start,
    size: 4,
    velocity: { [axis]: 4 * sign, [across]: 0 } as unknown as PlainPoint,
  });
  bullet.on('tick', () => {
    quickshadow(look, { position: bullet.position, parent: battler.bullets });
    if (boxCheck(bullet.position, 20)) detach();
  });
  return bullet;
}

/** Lets the swords come one after the other. When the player has been hit, no more come. */
async function face(turn: Turn, isOver: () => boolean): Promise<void> {
  for (let count = 0; count < SWORDS && !isOver(); count++) await pass(turn, isOver);
}

export async function archive2(now: number, done: Notes['x']): Promise<number | undefined> {
  if (now === LET_GO) return linger({ x: 100, y: 65 });
  const { box, SOUL } = battler;
  const home = box.y;
  let isHurt = false;
  await standardSize(CELL);
  await box.position.modulate(renderer, 150, { y: CENTER.y });
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
  const turn = new Turn(DAMAGE);
  turn.listen(events, 'hurt', () => {
    isHurt = true;
  });
  if (now === stage.challenge) await face(turn, () => isHurt);
  else await ringOfSwords(now);
  turn.end();
  battler.bullets.objects = [];
  SOUL.alpha.value = 0;
  await Promise.all([
    box.size.modulate(renderer, 150, CELL),
    box.position.modulate(renderer, 150, { x: CENTER.x, y: home }),
  ]);
  if (now === stage.resting) return stage.rested;
  if (now !== stage.challenge) return undefined;
  if (isHurt) {
    done.failures = (done.failures ?? 0) + 1;
    const { challengeFail, challengeFailAgain } = citadelText.b_opponent_archive2;
    await speak(done.failures > 1 ? challengeFailAgain : challengeFail);
    return stage.failed;
  }
  release();
  return stage.passed;
}

export const hero = archiveOpponent({
  assets: new KintarInventory(
    content.ibcDrogmelValor,
    content.ibbLegendarysword,
    content.asLanding,
    content.asArrow,
    content.asAppear,
    content.ibbSwordspark,
  ),
  acts: {
    challenge: [
      {
        when: at(stage.start, stage.rested),
        to: stage.challenge,
        talk: ({ x }) => (x.failures ? 'challengeAgain' : 'challengeTalk'),
      },
      { when: at(stage.failed), tells: 'act_challengeR' },
      { tells: 'act_challengeX' },
    ],
    taunt: [{ tells: 'act_taunt' }],
    rest: [{ when: at(stage.failed), to: stage.resting, talk: 'restTalk' }, { tells: 'act_restA' }],
    handshake: [{ when: at(stage.passed), tells: 'act_handshakeN', secret: 2 }, { tells: 'act_handshakeE' }],
    advice: [
      { when: at(stage.passed), tells: 'act_advice' },
      { talk: ({ p }) => (['adviceTalk1', 'adviceTalk2', 'adviceTalk3'] as const)[p] },
    ],
  },
  color: 0xff993d,
  look: content.ibcDrogmelValor,
  statuses: ['status1', 'restStatus', 'failStatus', 'successStatus'],
  text: () => citadelText.b_opponent_archive2,
  turn: archive2,
});
