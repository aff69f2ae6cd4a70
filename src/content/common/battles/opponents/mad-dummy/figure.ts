// The mad dummy's body: four parts that sway, fall apart and find each other again.

import { content, sounds } from '#assets';
import { KintarMath, KintarPoint, KintarValue, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { atlas, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { dummyNotes, isGlad, type MadNotes } from './notes';
import { createPuppet, type Puppet } from './puppet';

interface Place extends PlainPoint {
  /** Degrees. */
  turn: number;
}

interface Part {
  sprite: KintarSprite;
  rest: Place;
  place: Place;
  /** What one tick adds while it falls. */
  drift: { x: number; turn: number };
  /** How far this part follows the swaying: a factor for x, y and rotation each. */
  sway: { x: number; y: number; turn: number };
}

const createPart = (
  sprite: KintarSprite,
  [x, y]: readonly [number, number],
  [driftX, driftTurn]: readonly [number, number],
  [swayX, swayY, swayTurn]: readonly [number, number, number],
): Part => ({
  sprite,
  rest: { x, y, turn: 0 },
  place: { x, y, turn: 0 },
  drift: { x: driftX, turn: driftTurn },
  sway: { x: swayX, y: swayY, turn: swayTurn },
});

/** The glad dummy is a single still picture; the mad one consists of moving parts. */
export function createFigure(entry: BattleEntry): KintarObject {
  return isGlad() ? new KintarSprite({ frames: [content.ibcDummyGlad] }) : createMadFigure(entry);
}

function createMadFigure(entry: BattleEntry): KintarObject {
  const puppet = createPuppet();
  const head = new KintarAnimation({ anchor: 0, resources: content.ibcDummyMadHead });
  const image = (name: 'Base' | 'Body' | 'Torso', anchor: number | { x: number } = 0) =>
    new KintarSprite({ anchor, frames: [content[`ibcDummyMad${name}`]] });
  // From the back to the front.
  const parts = [
    createPart(image('Base', { x: 0 }), [0, 0], [1, 2], [0, 0, -1]),
    createPart(image('Torso'), [-3, -19.5], [2, 5], [0, -1 / 8, 1 / 2]),
    createPart(image('Body'), [0, -5], [-0.5, -3], [0, 0, 1 / 3]),
    createPart(head, [-3, -40], [-1.5, -9], [1 / 6, -1 / 6, 1]),
  ];
  const target = new KintarHitbox({ anchor: FEET, position: { x: -2.5, y: 15.5 }, size: { x: 39.5, y: 69 } });
  const figure = new KintarObject({
    metadata: { puppet, size: { y: 48 } },
    objects: [new KintarObject({ objects: parts.map(({ sprite }) => sprite) }), target],
  });
  const float = floating(figure, puppet);
  const move = moving(figure, puppet, parts, entry);

  figure.on('tick', () => {
    const notes = dummyNotes(entry);
    takeHits(figure, target, puppet, notes);
    if (puppet.movement.pov || puppet.ragdolled || !battler.alive.length) figure.velocity.set(0);
    else float();
    move(notes);
    head.index = notes.face;
  });
  return figure;
}

/** What its helpers throw strikes it, too, as long as it is above the box. */
function takeHits(figure: KintarObject, target: KintarHitbox, puppet: Puppet, notes: MadNotes): void {
  const missiles: KintarHitbox[] = [];
  for (const object of renderer.layers.menu.list)
    if (object instanceof KintarHitbox && object.metadata.dummybullet && object.y < box.y1)
      missiles.push(object.calculate());
  if (!missiles.length) return;
  const struck = renderer.detect(target, ...missiles);
  if (!struck.length) return;

  for (const { alpha, metadata } of struck) {
    if (metadata.finalhit) {
      notes.finalhit = true;
      alpha.value = 0;
      metadata.bullet = false;
    }
    metadata.dummybullet = false;
    metadata.detach?.();
    notes.hits++;
  }
  sounds.strike.instance(renderer);
  Object.assign(puppet, { mode: 'random', multiplier: 0.4, speed: 2 } satisfies Partial<Puppet>);
  figure.velocity.set(0);
  if (atlas.target !== 'dialoguerBase') notes.face = 1;
  if (notes.phase < 3 && notes.hits >= 10 && notes.turns < 4)
    Object.assign(puppet.movement, { intensity: 1, rate: 0.325 });
}

/** A value between -1 and 1. */
const swing = (time: number) => 2 * KintarMath.wave(time % 1) - 1;

/** The present values of `Puppet['movement']`, which approach the wanted ones step by step. */
interface Drift {
  rate: number;
  intensity: number;
  center: KintarPoint;
  reach: KintarPoint;
}

const driftOf = ({ center, intensity, rate, sinePower }: Puppet['movement']): Drift => ({
  center: center.clone(),
  intensity,
  rate,
  reach: new KintarPoint(sinePower),
});

/** Lets the figure float about. Each step is averaged with the last one, so that it never jerks. */
function floating(figure: KintarObject, puppet: Puppet): () => void {
  let clock = 0;
  let smooth = driftOf(puppet.movement);
  let last = driftOf(puppet.movement);
  const nearer = (wanted: Drift): Drift => ({
    center: smooth.center.add(wanted.center.subtract(smooth.center).divide(8)),
    intensity: smooth.intensity + (wanted.intensity - smooth.intensity) / 8,
    rate: smooth.rate + (wanted.rate - smooth.rate) / 8,
    reach: smooth.reach.add(wanted.reach.subtract(smooth.reach).divide(8)),
  });
  const wayTo = ({ center, intensity, reach }: Drift, time: number) => {
    const { x, y } = puppet.movement.sineRate;
    return new KintarPoint(swing(time * x) * reach.x, swing(time * y) * reach.y)
      .multiply(intensity)
      .add(center)
      .subtract(figure.position);
  };
  return () => {
    const before = nearer(last);
    const old = wayTo(before, clock + before.rate / 30);
    last = driftOf(puppet.movement);
    smooth = nearer(last);
    clock += smooth.rate / 30;
    const way = wayTo(smooth, clock);
    figure.velocity.set(way.subtract(way.subtract(old).divide(4)));
  };
}

/** How many ticks the parts stay scattered, and how many they need to gather. */
const SCATTERED = 5;
const GATHERING = 20;

/** Lets a part drop to the floor. */
function collapse({ drift, place }: Part, fall: number, floor: number): void {
  if (place.y < floor) {
    place.x += drift.x;
    place.turn += drift.turn;
  }
  place.y = Math.min(place.y + fall, floor);
}

function scatter({ place, rest }: Part): void {
  place.x = rest.x + 20 * Math.random() - 10;
  place.y = rest.y + 10 * Math.random() - 5;
  place.turn = 180 * Math.random() - 90;
}

function gather({ place, rest }: Part): void {
  place.x += (rest.x - place.x) / 4;
  place.y += (rest.y - place.y) / 4;
  place.turn += (rest.turn - place.turn) / 4;
}

/** Sways as a whole, or lets every part go its own way. */
function moving(
  figure: KintarObject,
  puppet: Puppet,
  parts: readonly Part[],
  entry: BattleEntry,
): (notes: MadNotes) => void {
  const speed = new KintarValue(puppet.speed);
  const width = new KintarValue(puppet.multiplier);
  let time = 0;
  let angle = 0;
  /** For how many ticks the parts have been on their way back; below 0 they are still scattered. */
  let age = 0;
  let fall = 0;
  let last = puppet.mode;

  const recover = (notes: MadNotes) => {
    age = 0;
    puppet.mode = 'normal';
    for (const { place, rest } of parts) Object.assign(place, rest);
    const isHelping =
      SAVE.data.n.plot >= at.captain && SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt;
    if (isHelping) notes.face = 8;
    else if (atlas.target !== 'dialoguerBase') notes.face = 0;
  };

  return notes => {
    if (age > GATHERING) recover(notes);
    const { mode } = puppet;
    const isGathering = mode === 'restore' && age >= 0;
    if (battler.alive.length && (mode === 'normal' || isGathering)) {
      speed.value += (puppet.speed - speed.value) / 4;
      width.value += (puppet.multiplier - width.value) / 4;
      time += speed.value;
      angle = Math.sin(time / 6) * width.value * 30;
    }
    fall = mode === 'ragdoll' && last === 'ragdoll' ? fall + 0.5 : 0.5;
    if (mode === 'restore' && last === 'restore') age++;
    last = mode;

    const floor = 300 - figure.y - entry.container.y;
    for (const part of parts) {
      if (mode === 'ragdoll') collapse(part, fall, floor);
      else if (mode === 'random') scatter(part);
      else if (isGathering) gather(part);
      const { place, sprite, sway } = part;
      sprite.position.set(place.x + angle * sway.x, place.y + angle * sway.y);
      sprite.rotation.value = place.turn + angle * sway.turn;
    }
    if (mode === 'random') {
      puppet.mode = 'restore';
      age = -SCATTERED;
    }
  };
}
