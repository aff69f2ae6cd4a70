/*
 * Builds the strip at the top of the panel: one tab for each page, and a banner in the same place
 * that covers for them while there is an error. A tab knows its page just by its index, so the
 * names must come in the order in which the pages stand in `shell.tab.objects`. Colors are read
 * from the shell on every tick, so they follow a switch made elsewhere too.
 */
import { KintarObject, KintarRectangle } from '#engine/scene';
import { rowGap, systemsText } from '#game/texts';
import { errors } from './console/errors';
import { pallete } from './palette';
import { shell } from './shell';
import { caption, ZorvaneDeveloperHitbox } from './widgets';

const { c1, c3, c5, c7 } = pallete;
const SIZE = { x: 80, y: 20 };

type Page = 'control' | 'godhome' | 'savemod' | 'inspect' | 'storage';

function createTab(page: Page, index: number): KintarObject {
  const plate = new KintarRectangle({ size: SIZE, stroke: -1 });
  const text = caption(() => systemsText.developer[page].tab, { position: { x: SIZE.x / 2, y: SIZE.y / 2 } });
  const tab = new ZorvaneDeveloperHitbox({
    objects: [plate, text],
    position: { x: SIZE.x * (index % 4), y: SIZE.y * Math.floor(index / 4) },
    size: SIZE,
  });
  tab.on('tick', () => {
    const open = shell.tab.value === index;
    plate.fill = open ? c3 : -1;
    text.fill = open ? c7 : c5;
  });
  tab.on('click', () => shell.tab.switch(index));
  return tab;
}

/** The tabs, in whose place an error is announced as long as there is one. */
export function createTabs(pages: readonly Page[]): KintarObject {
  const tabs = new KintarObject({ objects: pages.map(createTab) });
  const blurb = caption(() => systemsText.developer.console.blurb, { fill: c7, position: { x: 160, y: 20 } });
  blurb.on('tick', () => {
    blurb.spacing.y = rowGap(blurb.content);
  });
  const banner = new KintarRectangle({
    fill: c1,
    objects: [blurb],
    size: { x: 320, y: 40 },
    stroke: -1,
  });
  return new KintarObject({ objects: [tabs, banner] }).on('tick', () => {
    tabs.alpha.value = errors.errored ? 0 : 1;
    banner.alpha.value = errors.errored ? 1 : 0;
  });
}
