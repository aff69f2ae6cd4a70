// What the pages of the panel are made of. Boxes and their controls are placed by the middle of their top edge.
import { content, fInstruments } from '#assets';
import { KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText, type TextOptions } from '#engine/text';
import { pallete } from './palette';
import { screen } from './screen';

declare module '#engine/scene/base' {
  interface FrameEvents {
    // The mouse, on a control of the panel. Turned up, the wheel tells -1.
    click: [];
    wheel: [delta: number];
  }
}

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a control: when it was last clicked, by the panel's clock. */
    lastClick?: number;
  }
}

/** Something on the panel that the mouse acts on. */
export class ZorvaneDeveloperHitbox extends KintarHitbox {}

const { c1, c2, c4, c5, c6, c7 } = pallete;

/** Milliseconds for which a control glows after a click. */
const GLOW = 80;

/** Rows of controls follow each other at this distance. */
const ROW = 29;

/** How far below the top of its title a box begins with them. */
const HEAD = 27;

/** The place of a row in a box. */
export const rowY = (row: number): number => HEAD + ROW * row;

/** Whether a control was clicked a moment ago. */
export function glows({ metadata }: KintarObject): boolean {
  const { lastClick = -Infinity } = metadata;
  // The clock starts anew with the panel.
  if (lastClick > screen.time) metadata.lastClick = undefined;
  return screen.time >= lastClick && screen.time < lastClick + GLOW;
}

/** A line whose words are asked for on every tick: the language may change, and so may what they tell. */
export function caption(words: () => string, options: TextOptions): KintarText {
  const text = new KintarText({
    anchor: 0,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    plain: true,
    stroke: -1,
    ...options,
  });
  return text.on('tick', () => {
    text.content = words();
  });
}

interface Colors {
  fill: number;
  label: number;
  stroke?: number;
}

/** A control in rest, and lit. */
export type Look = readonly [rest: Colors, lit: Colors];

const plain: Look = [
  { fill: c2, label: c5 },
  { fill: c4, label: c7 },
];
const sign: Look = [{ fill: c2, label: c6 }, plain[1]];
const shown: Look = [
  { fill: c1, label: c6 },
  { fill: c1, label: c6 },
];
const bare: Look = [
  { fill: -1, label: c6 },
  { fill: -1, label: c6 },
];

export interface ControlOptions {
  x?: number;
  y: number;
  width: number;
  /** The part of the width that is drawn. */
  face?: number;
  label: () => string;
  look?: Look;
  /** By default it glows for a moment after a click. */
  lit?: (control: KintarObject) => boolean;
  /** Answers false when there was nothing to act on. */
  click?: () => unknown;
  wheel?: (delta: number) => unknown;
}

export const HEIGHT = 25;

export function button(options: ControlOptions): ZorvaneDeveloperHitbox {
  const { x = 0, y, width, face = width, label, look = plain, lit = glows, click, wheel } = options;
  const plate = new KintarRectangle({ anchor: { x: 0 }, size: { x: face, y: HEIGHT } });
  const text = caption(label, { position: { y: HEIGHT / 2 } });
  const control = new ZorvaneDeveloperHitbox({
    anchor: { x: 0 },
    objects: [plate, text],
    position: { x, y },
    size: { x: width, y: HEIGHT },
  });
  control.on('tick', () => {
    const colors = look[lit(control) ? 1 : 0];
    plate.fill = colors.fill;
    plate.stroke = colors.stroke ?? -1;
    text.fill = colors.label;
  });
  control.on('click', () => {
    if (click?.() !== false) control.metadata.lastClick = screen.time;
  });
  if (wheel) control.on('wheel', wheel);
  return control;
}

export interface BoxOptions {
  x?: number;
  y: number;
  width?: number;
  height: number;
  title: () => string;
}

/** A box with a title. What lies in it is placed from the middle of the title's top edge. */
export function titledBox(options: BoxOptions, ...objects: KintarObject[]): KintarRectangle {
  const { x = 160, y, width = 280, height, title } = options;
  const heading = caption(title, {
    anchor: { x: 0 },
    fill: c7,
    fontFamily: fInstruments,
    fontSize: 24,
  });
  return new KintarRectangle({
    anchor: { x: 0 },
    border: 1,
    fill: -1,
    objects: [new KintarObject({ objects: [heading, ...objects], position: { y: 9 } })],
    position: { x, y },
    size: { x: width, y: height },
    stroke: c7,
  });
}

export interface ChoiceOptions {
  y: number;
  value: () => string;
  prev: () => unknown;
  next: () => unknown;
  /** A click on the value. */
  reset?: () => unknown;
  /** By default the wheel goes on when it is turned down. */
  wheel?: (delta: number) => unknown;
}

/** A value between two arrows. */
export function selectorRow(options: ChoiceOptions): ZorvaneDeveloperHitbox[] {
  return choice(
    options,
    ['<', '>'].map(arrow => () => arrow),
    { face: 30, look: sign, width: 120, x: 112.5 },
    bare,
  );
}

/** A value between two buttons that are named. */
export function stepperRow(options: Omit<ChoiceOptions, 'y'>, prev: () => string, next: () => string) {
  return choice({ ...options, y: 30 }, [prev, next], { width: 60, x: 97.5 }, shown);
}

function choice(
  { next, prev, reset, value, wheel = delta => (delta > 0 ? next() : prev()), y }: ChoiceOptions,
  [before, after]: readonly (() => string)[],
  { x, ...side }: Pick<ControlOptions, 'face' | 'look' | 'width'> & { x: number },
  look: Look,
): ZorvaneDeveloperHitbox[] {
  return [
    button({ ...side, click: prev, label: before, wheel, x: -x, y }),
    button({ click: reset, label: value, look, wheel, width: 120, y }),
    button({ ...side, click: next, label: after, wheel, x, y }),
  ];
}
