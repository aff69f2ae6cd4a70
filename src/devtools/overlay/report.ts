// Tells what an object of the scene is and how it has been set.
import type { KintarImage } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import {
  type Crop,
  KintarAnchoredObject,
  KintarAnimation,
  type KintarBase,
  KintarCharacter,
  KintarEntity,
  KintarHitbox,
  KintarObject,
  KintarPlayer,
  KintarRectangle,
  KintarRenderer,
  KintarSizedObject,
  KintarSprite,
} from '#engine/scene';
import { KintarText } from '#engine/text';
import { childrenOf, inspector, type SceneItem } from '../inspect/inspector';
import { contents, label, line, typeOf, yesNo } from './lines';

/**
 * Turns one node of the scene into lines of text. generateReport writes a heading with kind and
 * path, then the number of children, then runs the node through the table of rows in order. A
 * reader returns the value to show, or undefined, false or an empty string to leave its line out;
 * the small helpers above the table keep to that by giving false for a usual value. Layers skip
 * the table.
 */
type Label = Parameters<typeof line>[0];
/** What is told under a label, if there is anything to tell. */
type Row = [name: Label, read: (node: KintarBase) => unknown];

/**
 * The most that is shown of one line of text or of an image source; the rest is cut off without a
 * mark.
 */
const LENGTH = 128;

const pair = ({ x, y }: PlainPoint) => `{${x}, ${y}}`;
const sides = (...values: unknown[]) => `/${values.join(', ')}/`;
/**
 * Only undefined drops the row. An empty string comes out as a pair of quotation marks and is
 * still told.
 */
const quoted = (text: unknown) => text !== undefined && `"${text}"`;

/** A point that isn't what it is by default. */
const point = (value: PlainPoint, usual = 0) => (value.x !== usual || value.y !== usual) && pair(value);
/**
 * An alpha of 1 gives false and is left out, while an alpha of 0 comes back as 0 and is told.
 */
const number = ({ value }: { value: number }, usual = 0) => value !== usual && value;
/**
 * One side other than 0 is enough to tell all four, clockwise from the top: a left of 5 alone
 * gives /0, 0, 0, 5/.
 */
const crop = ({ bottom, left, right, top }: Crop) =>
  (top !== 0 || right !== 0 || bottom !== 0 || left !== 0) && sides(top, right, bottom, left);

/** The first few lines of a longer list. */
const few = (lines: readonly string[], more: string) => (lines.length > 4 ? [...lines.slice(0, 3), more] : lines);

/**
 * The empty first entry puts the text below its label. Four lines are shown whole; of five, the
 * first three and the dots. An empty text is returned as it is, which drops the row.
 */
const content = ({ content }: KintarText) =>
  content &&
  [
    '',
    ...few(
      content.split('\n').map(text => `| ${text.slice(0, LENGTH)}`),
      '...',
    ),
  ].join('\n');

const frameOf = (image: KintarImage | undefined) =>
  image ? `  @${image.source.slice(0, LENGTH)}` : `  (${label('none2')})`;

/**
 * Animations give false here and are told by their resources instead. A frame without an image
 * still takes a line, so the order of the frames stays readable.
 */
const frames = (sprite: KintarSprite) =>
  !(sprite instanceof KintarAnimation) &&
  sprite.frames.length > 0 &&
  ['[', ...few(sprite.frames.map(frameOf), '  ...'), ']'].join('\n');

/** Asks only objects of a kind. */
function of<Kind extends KintarBase>(
  kind: abstract new (...args: never[]) => Kind,
  read: (node: Kind) => unknown,
): Row[1] {
  // A node of another kind gives false, so the whole table can be run over any node and read meets
  // only the kind it is typed for.
  return node => node instanceof kind && read(node);
}

/**
 * The order here is the order in the report. A label may stand in two rows for different kinds, as
 * active does for the renderer and for sprites; a renderer that is running gets no such line.
 */
const rows: readonly Row[] = [
  ['acceleration', of(KintarObject, node => number(node.acceleration))],
  ['active', of(KintarRenderer, node => !node.running && yesNo(false))],
  ['active', of(KintarSprite, node => yesNo(node.active))],
  ['alpha', node => number(node.alpha, 1)],
  ['anchor', of(KintarAnchoredObject, node => point(node.anchor, -1))],
  ['blend', node => quoted(node.blend)],
  ['border', node => node.border],
  ['compute', of(KintarSizedObject, node => point(node.compute()))],
  ['content', of(KintarText, content)],
  ['crop', of(KintarSprite, node => crop(node.crop))],
  ['duration', of(KintarSprite, node => node.duration)],
  ['extent', of(KintarPlayer, node => point(node.extent))],
  ['face', of(KintarEntity, node => label(node.face))],
  ['fill', node => node.fill],
  ['fontFamily', node => quoted(node.fontFamily?.name)],
  ['fontSize', node => quoted(node.fontSize)],
  ['frames', of(KintarSprite, frames)],
  ['gravity', of(KintarObject, node => point(node.gravity))],
  ['reverse', of(KintarSprite, node => node.reverse && yesNo(true))],
  ['index', of(KintarSprite, node => node.index)],
  ['key', of(KintarCharacter, node => node.key)],
  [
    'metadata',
    of(KintarObject, node => {
      const text = contents(node.metadata, 'double');
      // Metadata that prints as bare braces has nothing to tell.
      return text !== '{}' && text;
    }),
  ],
  ['parallax', of(KintarObject, node => point(node.parallax))],
  ['position', node => pair(node.position)],
  ['priority', of(KintarObject, node => number(node.priority))],
  ['resources', of(KintarAnimation, node => node.resources?.name)],
  ['rotation', node => number(node.rotation)],
  ['scale', node => point(node.scale, 1)],
  ['size', node => (node instanceof KintarHitbox || node instanceof KintarRectangle) && point(node.size)],
  ['spacing', of(KintarText, node => point(node.spacing))],
  ['spin', of(KintarObject, node => number(node.spin))],
  [
    'sprites',
    of(KintarEntity, ({ sprites: { down, left, right, up } }) => sides(...[up, right, down, left].map(typeOf))),
  ],
  ['step', of(KintarEntity, node => node.step !== 1 && node.step)],
  ['step', of(KintarSprite, node => node.step)],
  ['stroke', node => node.stroke],
  ['subcrop', of(KintarAnimation, node => crop(node.subcrop))],
  ['talk', of(KintarCharacter, node => yesNo(node.talk))],
  ['tint', node => node.tint],
  ['velocity', of(KintarObject, node => point(node.velocity))],
];

/** What there is to tell of the game's renderer, one of its layers, or an object at a place of the list that is shown. */
export function generateReport(node: SceneItem | KintarRenderer, index?: number): string {
  const isRenderer = node instanceof KintarRenderer;
  // What is neither the renderer nor an object is a layer, which the readers in the table aren't
  // made for.
  const isBase = isRenderer || node instanceof KintarObject;
  const kind = isRenderer ? label('renderer') : isBase ? typeOf(node) : label('layer');
  // The path leads to the list that is shown, and the index adds the place in it: path 2, 0 with
  // index 4 gives 2.0.4.
  const place = index === undefined ? inspector.path : [...inspector.path, index];
  // childrenOf knows only layers and objects, so the renderer's layers are counted by their names.
  const [group, { length }] = isRenderer
    ? (['layers', Object.keys(node.layers)] as const)
    : (['objects', childrenOf(node)] as const);
  const lines = [`${kind} (${place.join('.')})`];
  if (length > 0) lines.push(line(group, `[${length}]`));
  if (isBase) {
    for (const [name, read] of rows) {
      const value = read(node);
      // Compared strictly, so that 0 is still told, such as the index of a sprite on its first
      // frame.
      if (value !== undefined && value !== false && value !== '') lines.push(line(name, value));
    }
  } else if (!node.active) {
    lines.push(line('active', yesNo(false)));
  }
  return lines.join('\n');
}
