/*
 * Animates the hits of Halcyra's weapons and ties each animation to its numbers. Both animations
 * start at the middle of the target, attach their objects to the menu layer and take them off
 * again once they have faded. The pieces of a ring read shared values on every tick, so changing
 * one radius moves all of them together.
 */
import { content, sounds } from '#assets';
import { type Hit, swing } from '#content/common';
import { KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import type { WeaponDefinition } from '#framework/battle/weapons';
import { renderer } from '#game/core';

/** So many pieces circle around a hit. */
const PIECES = 7;
/**
 * Spreads the pieces evenly around the circle, starting at -90 degrees. Piece 1 lies at about
 * -38.6, since a seventh of a turn is about 51.4.
 */
const angleOf = (piece: number) => (piece / PIECES) * 360 - 90;

const eitherWay = () => (Math.random() < 0.5 ? -1 : 1);

/** A phone as heavy as a pan. It rings. */
const clang: Hit = async ({ halfSize, topLeft }, tint) => {
  const position = topLeft.add(halfSize);
  // Drawn once for each hit, so that the phone and its pieces spin the same way.
  const way = eitherWay();
  const phone = new KintarAnimation({
    acceleration: 1.1,
    active: true,
    alpha: 0,
    anchor: 0,
    scale: 0.5,
    spin: 2 * way,
    position,
    resources: content.ibuFrypan1,
    tint,
  });
  renderer.attach('menu', phone);
  sounds.frypan.instance(renderer);
  // Not awaited, so the pieces appear after 200 ms while the phone is still fading. It is detached
  // only when both changes are done.
  void Promise.all([
    phone.alpha.modulate(renderer, 400, 1, 0),
    phone.scale.modulate(renderer, 400, { x: 2, y: 2 }, { x: 0.5, y: 0.5 }),
  ]).then(() => renderer.detach('menu', phone));
  await renderer.pause(200);

  const radius = new KintarValue(0);
  const pieces = Array.from({ length: PIECES }, (_, piece) => {
    const part = new KintarSprite({
      acceleration: 0.98,
      anchor: 0,
      frames: [content.ibuFrypan2],
      scale: 0.5,
      spin: 10 * way,
    });
    // Positions are relative to the ring, which already sits on the target.
    return part.on('tick', () => part.position.set(new KintarPoint().endpoint(angleOf(piece), radius.value)));
  });
  const ring = new KintarObject({ objects: pieces, position, tint });
  renderer.attach('menu', ring);
  void radius.modulate(renderer, 600, 30, 30);
  void ring.alpha.modulate(renderer, 600, 1, 0).then(() => renderer.detach('menu', ring));
};

/**
 * Degrees added on each tick, so 18 ticks make a full turn.
 */
const TURN = 20;

/** Six beams meet, and what they have hit looks for a way out. */
const burn: Hit = async ({ halfSize, topLeft }, tint) => {
  const position = topLeft.add(halfSize);
  const look = { active: true, anchor: 0, resources: content.ibuGunshot1 } as const;
  const shot = new KintarAnimation({ ...look, position, tint });
  renderer.attach('menu', shot);
  await renderer.pause(100);
  sounds.gunshot.instance(renderer);
  await renderer.pause(100);
  renderer.detach('menu', shot);

  const radius = new KintarValue(0);
  const size = new KintarValue(0.5);
  const way = eitherWay();
  let turn = 0;
  const sparks = Array.from({ length: PIECES }, (_, piece) => {
    const angle = angleOf(piece);
    const spark = new KintarAnimation({ ...look, rotation: 270 - angle, spin: 5 * way });
    return spark.on('tick', () => {
      spark.position.set(new KintarPoint().endpoint(turn + angle, radius.value));
      spark.scale.set(size.value);
    });
  });
  const ring = new KintarObject({ objects: sparks, position, tint });
  ring.on('tick', () => {
    turn += TURN;
  });
  /** Lets light spread, each time under all that is there already. */
  const flash = () => {
    // The ring starts with seven sparks, so the first light gets -7 and the second -8, which puts
    // it below.
    const priority = -ring.children.length;
    const light = new KintarSprite({ anchor: 0, frames: [content.ibuGunshot2], priority, scale: 0 });
    let growth = 0;
    light.on('tick', () => {
      growth = Math.min(growth + 0.1, 1);
      // The light follows the radius as well as its own growth. Fully grown at radius 45 it has a
      // scale of 2.25, and it shrinks again as the radius falls to 0.
      light.scale.set((radius.value / 20) * growth);
    });
    ring.attach(light);
  };
  renderer.attach('menu', ring);
  void radius.modulate(renderer, 600, 45, 45, 45, 0);
  flash();
  await renderer.pause(150);
  flash();
  await renderer.pause(150);
  void size.modulate(renderer, 300, 0.25);
  // The two pauses of 150 ms and this fade of 300 ms add up to the 600 ms of the radius, so both
  // end together.
  void ring.alpha.modulate(renderer, 300, 1, 0).then(() => renderer.detach('menu', ring));
};

export const halcyraWeapons: Readonly<Record<string, WeaponDefinition>> = {
  laser: swing(6, 4, burn, { off: 2, speed: 1.25 }),
  laser_x: swing(6, 3.5, burn, { off: 2, speed: 1.25 }),
  tablaphone: swing(2, 2, clang, { off: 2, speed: 0.625 }),
};
