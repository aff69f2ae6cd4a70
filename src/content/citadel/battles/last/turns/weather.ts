// Wind that pushes the heart to one side and can be seen and heard, and the rain that falls behind the box.
import { Graphics } from 'pixi.js';
import { sounds } from '#assets';
import { KintarValue } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import type { TavrinTurn } from './turn';

const DROPS = 90;
const FALL = 12;
const SKY = { x: 320, y: 240 };

const STREAKS = 25;
/** How far outside the box a streak goes before it comes back on the other side. */
const OUTSIDE = 50;

/** Lets it blow until the attack ends. The value is its strength, in pixels a tick to the right. */
export function blow(turn: TavrinTurn): KintarValue {
  const wind = new KintarValue();
  const sound = turn.sound(sounds.wind, { gain: 0 });
  turn.atEnd(sound.stop);
  const room = () => box.sx + 2 * OUTSIDE;
  const streaks = Array.from({ length: STREAKS }, () => ({
    x: box.x + room() * (Math.random() - 0.5),
    y: box.y1 + box.sy * Math.random(),
  }));

  const lines = new Graphics();
  const air = new KintarObject();
  air.container.addChild(lines);
  air.on('tick', () => {
    const strength = Math.abs(wind.value);
    battler.SOUL.position.x += wind.value;
    sound.gain.value = strength;
    sound.rate.value = 0.8 + 0.4 * strength;
    if (renderer.shake.value < 2 * strength) void shake(2 * strength, 500);

    lines.clear();
    const alpha = Math.min(0.2 * strength, 0.1);
    const length = 200 * wind.value;
    for (const streak of streaks) {
      streak.x += 30 * wind.value;
      if (streak.x < box.x1 - OUTSIDE) streak.x += room();
      else if (streak.x > box.x2 + OUTSIDE) streak.x -= room();
      lines.moveTo(streak.x, streak.y).lineTo(streak.x - length, streak.y);
    }
    lines.stroke({ alpha: alpha / 2, color: 0xffffff, width: 1 });
    for (const { x, y } of streaks) lines.moveTo(x, y).lineTo(x - 0.7 * length, y);
    lines.stroke({ alpha, color: 0xffffff, width: 1 });
  });
  turn.show(air);
  return wind;
}

/** Rain that can't be felt, slanted by the wind. */
export function pour(turn: TavrinTurn, wind: KintarValue): void {
  const drops = Array.from({ length: DROPS }, () => ({
    speed: FALL * (0.7 + 0.6 * Math.random()),
    x: SKY.x * Math.random(),
    y: SKY.y * Math.random(),
  }));
  const lines = new Graphics();
  const rain = new KintarObject({ alpha: 0 });
  rain.container.addChild(lines);
  rain.on('tick', () => {
    lines.clear();
    for (const drop of drops) {
      const drift = 6 * wind.value;
      drop.x = (drop.x + drift + SKY.x) % SKY.x;
      drop.y = (drop.y + drop.speed) % SKY.y;
      lines.moveTo(drop.x, drop.y).lineTo(drop.x - drift, drop.y - drop.speed);
    }
    lines.stroke({ alpha: 0.3, color: 0xffffff, width: 0.5 });
  });
  void rain.alpha.modulate(renderer, 1000, 1);
  turn.show(rain, battler.overlay);
}

/** Lightning lights up the sky for a moment. */
export async function lightUp(turn: TavrinTurn): Promise<void> {
  if (SAVE.flag.b.$option_epilepsy) return;
  const light = new KintarRectangle({ alpha: 0.3, fill: 0xffffff, size: SKY });
  const gone = turn.show(light, battler.overlay);
  await light.alpha.modulate(renderer, 400, 0);
  gone();
}
