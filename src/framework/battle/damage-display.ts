// What an attack has cost an opponent: its bar of HP, and the number that hops above it.
import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { measure } from './figure';

const DIGITS = '0123456789.';
/** The width of a digit with the gap behind it. */
const DIGIT = 15;
/** How high above the bar the number reaches. */
const HEIGHT = 23;

interface DamageDisplay {
  /** The HP before the attack, and the number that it took. */
  before: number;
  loss: number;
  /** What the opponent shows meanwhile. */
  sprite: KintarObject;
  /** The HP after the attack, and those of an unhurt opponent. */
  after?: number;
  whole?: number;
  /** The colors of the bar and the number. */
  fill?: number;
  tint?: number;
}

/** Shows the damage over an opponent, until the function that it gives is called. */
export function showDamage(
  entry: BattleEntry,
  {
    after = entry.hp,
    before,
    fill = 0x00ff00,
    loss,
    sprite,
    tint = 0xff0000,
    whole = entry.opponent.hp,
  }: DamageDisplay,
): () => void {
  const { corner, half } = measure(entry, sprite);
  const width = Math.max(half.x * Math.abs(sprite.scale.x) * 2, 60) * 1.25;
  const lengthOf = (hp: number, round: (length: number) => number) => {
    const part = hp / whole;
    // Endless HP give no number.
    return round((width - 0.5) * (Number.isNaN(part) ? 1 : Math.min(part, 1)) * 2) / 2;
  };
  const left = new KintarRectangle({
    anchor: { y: 0 },
    fill,
    position: { x: 0.25 - width / 2 },
    size: { x: lengthOf(before, Math.ceil), y: 7 },
    stroke: -1,
  });
  const number = digits(Math.max(loss, 0), tint);
  const bar = new KintarRectangle({
    anchor: 0,
    border: 0.5,
    fill: 0x404040,
    objects: [left, number],
    position: corner.add(half.x, -7).clamp({ x: 1 + width / 2, y: HEIGHT + 7 }, { x: 319 - width / 2, y: 215 }),
    size: { x: width, y: 7.5 },
    stroke: 0,
  });
  renderer.attach('menu', bar);
  void left.size.modulate(renderer, 400, { x: lengthOf(after, Math.floor) });
  void hop(number, Math.min(bar.y - HEIGHT, 20));
  return () => renderer.detach('menu', bar);
}

function digits(damage: number, tint: number): KintarObject {
  const text = damage < 1 ? String(Math.round(damage * 10) / 10) : String(Math.round(damage));
  const frames = [...text].map(sign => DIGITS.indexOf(sign)).filter(frame => frame !== -1);
  const left = (1 - frames.length * DIGIT) / 2;
  return new KintarObject({
    objects: KintarUtils.populate(
      frames.length,
      place =>
        new KintarAnimation({
          anchor: { y: 1 },
          index: frames[place],
          position: { x: left + place * DIGIT, y: -4.375 },
          resources: content.ibuIndicator,
          scale: 2,
          tint,
        }),
    ),
  });
}

/** Lets the number hop, no higher than there is room for above the opponent. */
async function hop({ position }: KintarObject, height: number): Promise<void> {
  await position.modulate(renderer, 850, { y: -height }, { y: -height }, { y: 2 });
  await position.modulate(renderer, 100, { y: 0 });
}
