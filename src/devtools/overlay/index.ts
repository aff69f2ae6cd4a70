// What is written over the game's picture while the panel is open.
import { content, filters } from '#assets';
import { KintarText } from '#engine/text';
import { saver } from '#framework';
import { renderer } from '#game/core';
import { systemsText } from '#game/texts';
import { inspector as explorer } from '../inspect/inspector';
import { inspectPage } from '../inspect/page';
import { pallete } from '../palette';
import { shell } from '../shell';
import { line, wrap } from './lines';
import { generateReport } from './report';
import { gameState } from './state';
import { loadedAssets, savedData, slotFlags } from './values';

const digits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The time that was really played, from days to milliseconds. */
function clockText(frames: number): string {
  const seconds = frames / 60;
  const minutes = seconds / 60;
  const hours = minutes / 60;
  const fraction = (seconds % 1).toFixed(3).slice(1);
  return `${Math.floor(hours / 24)}:${digits(hours % 24)}:${digits(minutes % 60)}:${digits(seconds % 60)}${fraction}`;
}

/** The pages, in the order in which the key leads through them. */
const pages: readonly (() => string[])[] = [
  gameState,
  loadedAssets,
  savedData,
  slotFlags,
  () => [line('time', clockText(saver.time_but_real.value))],
];

/** Goes to the next page, or back. After the last one there is none. */
export function turnOverlay(way: 1 | -1): void {
  const count = pages.length + 1;
  shell.debug = ((shell.debug + 1 + way + count) % count) - 1;
}

const reportText = new KintarText({
  fill: pallete.c7,
  filters: [filters.outline],
  fontFamily: content.fKorrimono,
  fontSize: 8,
  position: 5,
  priority: Infinity,
  scale: 2,
  stroke: -1,
});

/** What is chosen on the page that explores the scene. */
function chosen(): string {
  const { index, opened } = explorer;
  const item = index === undefined ? undefined : explorer.resolvePath()[index];
  return item ? generateReport(item, index) : generateReport(opened ?? renderer);
}

reportText.on('pre-render', () => {
  const exploring = shell.tab.objects[shell.tab.value] === inspectPage;
  const open = shell.debug !== -1;
  // What is reported of an object is shown as it is, codes and all.
  reportText.plain = exploring;
  reportText.alpha.value = exploring || open ? 0.62 : 0.22;
  const hint = `${systemsText.developer.inspect.debug_instructions} [${shell.debug}]`;
  const text = exploring ? chosen() : [hint, ...(open ? pages[shell.debug]() : [])].join('\n');
  reportText.content = wrap(text, exploring);
});

/** The explorer of the scene, with what it reports. */
export const inspector = Object.assign(explorer, { generateReport, reportText });
