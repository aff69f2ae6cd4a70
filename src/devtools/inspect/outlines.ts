// Lines over the game's picture: around what is chosen, and around all objects of the kinds that are switched on.
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarPoint, type PlainPoint, type Transform } from '#engine/core';
import { KintarAnchoredObject, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { game, renderer } from '#game/core';
import type { LayerName } from '#game/records';
import { inspector } from './inspector';

interface Stroke {
  alpha: number;
  color: number;
  width: number;
}

const WHITE = 0xffffff;
const MAGENTA = 0xff00ff;

const stroke = (alpha: number, color = WHITE): Stroke => ({ alpha, color, width: 1 });
const faint = stroke(1 / 8);

/** The kinds of objects by their switches. The first that fits counts. */
const kinds = [
  [KintarHitbox, 'hitbox', stroke(3 / 4)],
  [KintarSprite, 'sprite', stroke(1 / 2)],
  [KintarText, 'text', stroke(1 / 4)],
] as const;

const { hitboxGraphics: graphics } = inspector;

/** The middle of the screen, and half its size, in logical pixels. */
const CENTER = renderer.size.divide(renderer.scale).divide(2);

/** A layer as it is seen at present. */
interface View {
  /** Where its own point (0, 0) and its unit are on the screen. */
  base: Transform;
  camera: PlainPoint;
  /** Whether its objects are outlined by their kinds. */
  isOn: boolean;
}

function outline(
  object: KintarAnchoredObject,
  parent: Transform,
  [position, rotation, scale]: Transform,
): KintarPoint[] {
  const { anchor, offsets } = object;
  const size = object.compute().multiply(scale);
  const corner = position.subtract(size.multiply(anchor.add(1)).divide(2));
  const corners = [corner, corner.add(size.x, 0), corner.add(size), corner.add(0, size.y)].map(point =>
    point.shift(rotation, 0, position),
  );
  // The way that its offsets have moved it, back and forth again.
  const moves = offsets.map(offset => offset.multiply(parent[2]).shift(parent[1]));
  let place = corners;
  for (const move of moves) place = place.map(point => point.subtract(move));
  for (const move of moves) {
    const next = place.map(point => point.add(move));
    graphics.poly(place).stroke(faint);
    place.forEach((point, index) => void graphics.moveTo(point.x, point.y).lineTo(next[index].x, next[index].y));
    graphics.stroke(faint);
    place = next;
  }
  return corners;
}

/** The corners of a hitbox as the game works with them. */
function mark(hitbox: KintarHitbox, [origin, , scale]: Transform): void {
  const { calcPoints, pos } = hitbox.calculate().polygon;
  for (const point of calcPoints) {
    const { x, y } = new KintarPoint(pos).add(point).multiply(scale).add(origin);
    graphics.circle(x, y, 1).stroke(stroke(1 / 2));
  }
}

/** Outlines an object and all that is in it. What is in the chosen one is chosen with it. */
function visit(object: KintarObject, view: View, parent = view.base, isInChosen = false): void {
  const isChosen = isInChosen || object === inspector.target;
  const transform = KintarMath.transform(parent, object, view.camera);
  const style = isChosen
    ? stroke(1, KintarImageUtils.color.of(`hsl(${inspector.hitboxTint},100%,50%)`))
    : view.isOn && kinds.find(([kind, name]) => object instanceof kind && inspector.switches[name])?.[2];
  if (style && object instanceof KintarAnchoredObject) {
    graphics.poly(outline(object, parent, transform)).stroke(style);
    if (object instanceof KintarHitbox) mark(object, view.base);
  }
  for (const child of object.children) if (child) visit(child, view, transform, isChosen);
}

/** Where the camera would be, were it not free, and how far it could go. */
function drawRegion(camera: KintarPoint): void {
  const zoom = renderer.zoom.value;
  const screen = CENTER.multiply(2);
  const place = (point: KintarPoint) => point.subtract(CENTER).subtract(camera).multiply(zoom).add(CENTER);
  const [min, max] = renderer.region.map(corner => KintarPoint.from(corner));
  if ([min.x, min.y, max.x, max.y].every(Number.isFinite)) {
    const start = place(min);
    const size = max.subtract(min).add(screen).multiply(zoom);
    graphics.rect(start.x, start.y, size.x, size.y).fill({ alpha: 1 / 16, color: MAGENTA });
  }
  const view = place(game.camera.position.clamp(...renderer.region));
  graphics.rect(view.x, view.y, screen.x * zoom, screen.y * zoom).stroke(stroke(1 / 2, MAGENTA));
}

function draw(): void {
  graphics.clear();
  inspector.hitboxTint = (inspector.hitboxTint + 1) % 360;
  const camera = renderer.resolve(CENTER);
  const { switches, target } = inspector;
  const kindsOn = switches.hitbox || switches.sprite || switches.text;
  for (const [name, layer] of Object.entries(renderer.layers)) {
    const isOn = kindsOn && switches[name as LayerName];
    if (!isOn && !(target instanceof KintarObject)) continue;
    const fixed = layer.modifiers.includes('fixed');
    const zoom = fixed ? 1 : renderer.zoom.value;
    const origin = fixed ? new KintarPoint() : CENTER.subtract(camera.multiply(zoom));
    const view: View = { base: [origin, 0, new KintarPoint(zoom)], camera, isOn };
    for (const object of layer.list) if (object) visit(object, view);
  }
  if (renderer.freecam) drawRegion(camera);
}

/** Lies over the game's picture, in its logical pixels. */
export const outlines = new KintarObject({ scale: renderer.scale });
outlines.container.addChild(graphics);
outlines.on('pre-render', draw);
