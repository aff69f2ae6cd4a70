// The page that shows and changes whatever is saved.
import { KintarObject } from '#engine/scene';
import { dialog } from '#game/core';
import { systemsText } from '#game/texts';
import { pallete } from '../palette';
import { button, glows, type Look, rowY, stepperRow, titledBox } from '../widgets';
import { domains, historian } from './historian';

/** Above the row with the value. */
const ROWS = 9;

/** The signs that fit into a row, and what stands for the others. */
const WIDTH = 31;
const GAP = '...';

/** The browser's box cuts longer texts off. */
const PROMPT = 2000;

const words = () => systemsText.developer.savemod;

interface Row {
  label: string;
  click(): void;
  chosen?: boolean;
}

/** What stands in a row: a store to choose, or the way back and the keys of the chosen one. */
function rowAt(row: number): Row | undefined {
  if (!historian.domain) {
    const domain = domains[row];
    return domain && { click: () => historian.open(domain), label: words().domains[row] };
  }
  if (row === 0) return { click: () => historian.open(), label: words().back };
  const index = historian.at(row - 1);
  const entry = historian.entries[index];
  return entry && { chosen: index === historian.index, click: () => historian.select(index), label: entry.key };
}

/** The beginning and the end of a long text: where keys are alike, they differ at the end. */
function shorten(text: string): string {
  const half = (WIDTH - GAP.length) / 2;
  return text.length > WIDTH ? text.slice(0, half) + GAP + text.slice(-half) : text;
}

/** The value of the chosen key. */
function valueRow(): Row | undefined {
  const { index } = historian;
  if (index === undefined) return undefined;
  const value = historian.read(index);
  return { click: () => edit(index), label: typeof value === 'string' ? `"${value}"` : `${value}` };
}

function edit(index: number): void {
  if (typeof historian.read(index) === 'boolean') {
    historian.toggle(index);
    return;
  }
  const { numeric, value } = historian.getEntry(index);
  const answer = dialog.prompt(words().prompt, value.slice(0, PROMPT));
  if (answer !== null) historian.setEntry(index, { numeric, value: answer + value.slice(PROMPT) });
}

function createRow(y: number, read: () => Row | undefined, look?: Look): KintarObject {
  const row = button({
    click: () => read()?.click(),
    label: () => shorten(read()?.label ?? ''),
    lit: control => read()?.chosen || glows(control),
    look,
    width: 255,
    y,
  });
  return row.on('tick', () => {
    row.alpha.value = read() ? 1 : 0;
  });
}

const { c0, c2, c5, c7 } = pallete;

export const savemodPage = new KintarObject({
  objects: [
    titledBox(
      { height: 336, title: () => words().header1, y: 7 },
      ...Array.from({ length: ROWS }, (_, row) => createRow(rowY(row), () => rowAt(row))),
      createRow(rowY(ROWS), valueRow, [
        { fill: c0, label: c5, stroke: c7 },
        { fill: c2, label: c7 },
      ]),
    ),
    titledBox(
      { height: 80, title: () => words().p_page.header, y: 350 },
      ...stepperRow(
        {
          next: () => historian.turn(1),
          prev: () => historian.turn(-1),
          reset() {
            historian.page = 0;
          },
          value: () => `${historian.page}`,
        },
        () => words().p_page.prev,
        () => words().p_page.next,
      ),
    ),
  ],
});
