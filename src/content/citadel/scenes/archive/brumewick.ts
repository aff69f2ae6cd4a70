// The second memory, which Bravery dreams: three pillars have come out of tune, each a half that hangs and a half that
// stands.
import { content, sounds } from '#assets';
import { cs_state } from '#content/common';
import { held, instanceDestroy, type Scenes, say, tagged, unlockPuzzle } from '#content/common/stage';
import { KintarMath, type PlainPoint } from '#engine/core';
import type { KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { disengageDelay, engageDelay, instance, menuBox } from '#framework';
import { game, keys, renderer } from '#game/core';
import { citadelGroups } from '../../battles';
import { citadelText } from '../../text';
import { archiveBattle } from './return';

const text = citadelText.a_citadel.overworld;
const { cs_shouts: shouts } = text;

/** Where each pillar is in tune, and the keys of `cs_state` that hold how far it has been moved. */
const pillars = [
  { x: 'p1x', y: 'p1y', goal: { x: -36, y: 16 } },
  { x: 'p2x', y: 'p2y', goal: { x: 28, y: 20 } },
  { x: 'p3x', y: 'p3y', goal: { x: 16, y: -12 } },
] as const;

const FARTHEST = 40;

const offsetOf = (index: number): PlainPoint => {
  const { goal, x, y } = pillars[index];
  return { x: goal.x - cs_state[x], y: goal.y - cs_state[y] };
};
const distanceOf = (index: number): number => {
  const { x, y } = offsetOf(index);
  return Math.abs(x) + Math.abs(y);
};
const isTuned = (index: number) => distanceOf(index) === 0;
const isOpen = () => pillars.every((_, index) => isTuned(index));

/** The farther out of tune, the farther its halves are apart, and the darker. */
export function fixPillars(): void {
  const hall = instance('below', 'pillars')?.object;
  if (!hall) return;
  hall.priority.value = -1;
  for (const half of hall.children as KintarSprite[]) {
    const apart = distanceOf(half.position.x / 100);
    half.tint = Math.round(255 * (1 - apart / 100)) * 0x010101;
    half.position.y = half.anchor.y < 0 ? -apart : 240 + apart;
  }
}

function shift(index: number, { x: right, y: down }: PlainPoint): boolean {
  const { goal, x, y } = pillars[index];
  const old = offsetOf(index);
  const within = (place: number) => Math.min(Math.max(place, -FARTHEST), FARTHEST);
  cs_state[x] = goal.x - within(old.x + right);
  cs_state[y] = goal.y - within(old.y + down);
  return old.x !== offsetOf(index).x || old.y !== offsetOf(index).y;
}

/** The nearer, the higher it sounds: from four octaves below up to six semitones above. */
function sing(index: number): void {
  const semitones = KintarMath.remap(distanceOf(index) / (2 * FARTHEST), 6, -48);
  sounds.equip.instance(renderer).rate.value = 2 ** (semitones / 12);
}

const ways = [
  { key: keys.downKey, step: { x: 0, y: 1 } },
  { key: keys.leftKey, step: { x: -1, y: 0 } },
  { key: keys.rightKey, step: { x: 1, y: 0 } },
  { key: keys.upKey, step: { x: 0, y: -1 } },
];

/** What Bravery shouts from down the road. */
class Shout extends KintarText {
  #distance: number;

  constructor(readonly index: number) {
    super({
      anchor: 0,
      content: shouts.first,
      fill: 0xff993d,
      fontFamily: content.fCryptOfTomorrow,
      fontSize: 8,
      // Between the pillars.
      position: { x: index < 2 ? 110 + 100 * index : 210, y: 20 },
      spacing: { y: 2 },
      stroke: -1,
    });
    this.#distance = distanceOf(index);
  }

  judge(): void {
    const distance = distanceOf(this.index);
    this.content = distance < this.#distance ? shouts.nearer : shouts.farther;
    this.#distance = distance;
  }
}

/** A player who holds a key this many ticks goes on without pressing it again. */
const PATIENCE = 10;

/** Moves a pillar with the arrow keys until it is in tune, or until the player has heard enough. */
async function turnKnobs(index: number): Promise<void> {
  const shout = new Shout(index);
  renderer.attach('above', shout);
  const move = (step: PlainPoint) => {
    if (isTuned(index) || !shift(index, step)) return;
    fixPillars();
    shout.judge();
    if (!isTuned(index)) sing(index);
  };
  const knobs = ways.map(({ key, step }) => ({ key, step, held: 0, turn: () => move(step) }));
  const goOn = () => {
    for (const knob of knobs) {
      knob.held = knob.key.active() ? knob.held + 1 : 0;
      if (knob.held > PATIENCE) knob.turn();
    }
  };
  for (const { key, turn } of knobs) key.on('down', turn);
  renderer.on('tick', goOn);
  await Promise.race([renderer.when(() => isTuned(index)), keys.specialKey.on('down')]);
  renderer.off('tick', goOn);
  renderer.detach('above', shout);
  for (const { key, turn } of knobs) key.off('down', turn);
  if (isTuned(index)) sounds.upgrade.instance(renderer);
}

const tune = held(async tower => {
  const index = Number(tower);
  if (isTuned(index)) return say(...text.cs_tower_done);
  const { music } = game;
  const help = new KintarText({
    content: text.cs_tower,
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x: 11, y: 5 },
    spacing: { y: 2 },
    stroke: -1,
  });
  // On the road, where it hides neither half of a pillar.
  const box = menuBox(32, 332, 566, 78, 6, { objects: [help] });
  renderer.attach('menu', box);
  const [quiet, full] = [0.1, music?.daemon.gain ?? 1];
  void music?.gain.modulate(renderer, 500, full * quiet);
  void engageDelay();
  await turnKnobs(index);
  renderer.detach('menu', box);
  void music?.gain.modulate(renderer, 500, full);
  void disengageDelay();
});

/** Three small screens show how each pillar is doing, and a very large dog hangs where it shouldn't. */
export function enterTowers(): void {
  for (const [index, tower] of tagged('cs_screentower').entries()) {
    const { x, y } = offsetOf(index);
    tower.children[1].alpha.value = 0.92 / (1 + Math.hypot(x, y) / 2);
  }
  if (isOpen()) instanceDestroy(['cs_greatest']);
}

export function enterCheckpoint(): void {
  if (isOpen()) unlockPuzzle();
}

export const brumewick = {
  cs_battle: () => archiveBattle(citadelGroups.archive2, 'c_archive_path2', 'right'),
  cs_tower: tune,
} satisfies Scenes;
