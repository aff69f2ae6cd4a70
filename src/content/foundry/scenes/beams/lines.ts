// Between pylons that stand in line, light could pass. That is seen for a moment whenever one has been pushed there.
import { sounds } from '#assets';
import { gleamsOf } from '#content/common/beams';
import type { PlainPoint } from '#engine/core';
import { type KintarObject, KintarRectangle } from '#engine/scene';
import { temporary } from '#framework';
import { renderer } from '#game/core';

/** Pylons that are less than this many pixels out of line still count as in line. */
const NEAR = 12;

interface Line {
  way: string;
  length: number;
  to: KintarObject;
  place: { position: PlainPoint; size: PlainPoint; priority: number };
}

/** The lines from one pylon to another: two if they stand exactly in line, one if a notch is missing. */
function linesTo(from: PlainPoint, to: KintarObject): Line[] {
  const x = to.position.x - from.x;
  const y = to.position.y - from.y;
  const isBelow = Math.abs(x) < NEAR;
  if (isBelow === Math.abs(y) < NEAR) return [];
  const length = Math.abs(isBelow ? y : x);
  const left = Math.min(from.x, to.position.x);
  const top = Math.min(from.y, to.position.y);
  const sides = isBelow ? [x <= 0 && -7, x >= 0 && 3] : [y <= 0 && -56, y >= 0 && -46];
  return sides
    .filter(side => side !== false)
    .map(side => ({
      way: `${isBelow ? Math.sign(y) : Math.sign(x)} ${isBelow} ${side}`,
      length,
      to,
      place: isBelow
        ? { position: { x: from.x + side, y: top - 47 }, size: { x: 4, y: length }, priority: top + length + 1 }
        : {
            position: { x: left + 3, y: from.y + side },
            size: { x: length - 6, y: 4 },
            priority: from.y + (side === -46 ? 1 : -9),
          },
    }));
}

/** Shows from where to where, among all pylons, light could pass by way of one that has just come to rest. */
export function showLines(pylons: readonly KintarObject[], pylon: KintarObject): void {
  const others = pylons.filter(other => other !== pylon);
  const nearest = new Map<string, Line>();
  for (const line of others.flatMap(other => linesTo(pylon.position, other)))
    if (line.length < (nearest.get(line.way)?.length ?? Infinity)) nearest.set(line.way, line);
  if (nearest.size === 0) return;

  const lines = [...nearest.values()];
  const ends = [...new Set([pylon, ...lines.map(({ to }) => to)])];
  const places = ends.map(({ position }) => position.value());
  const shown = [
    ...lines.map(({ place }) => new KintarRectangle({ ...place, alpha: 0.75, fill: 0xffffff })),
    ...ends.flatMap(end => gleamsOf(end)),
  ];
  const first: KintarObject = shown[0];
  first.on('tick', () => {
    for (const line of shown.slice(0, lines.length)) line.alpha.value -= 1 / 30;
    const hasMoved = ends.some(({ position }, end) => position.x !== places[end].x || position.y !== places[end].y);
    if (hasMoved || first.alpha.value <= 0) renderer.detach('main', ...shown);
  });
  for (const part of shown) temporary(part, 'main');
  sounds.indicator.instance(renderer).rate.value = 1.3;
}
