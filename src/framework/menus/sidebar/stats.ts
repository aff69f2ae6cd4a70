/*
 * Builds the page of the player's stats, which has nothing to choose and only leads back to the
 * sidebar. A table pairs each place on the page with a function for its words, so the figures are
 * taken from the save and the battle's calculations rather than fixed when the page is built. In
 * an archive the right column's figures go blank and the gold gives way to a fixed word.
 */
import { GlitchFilter } from 'pixi-filters';
import { content } from '#assets';
import type { Provider } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { itemName, items, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { mechanics } from '../../battle/mechanics';
import { finite, gold, hitPoints, level, levelLabel, playerName } from '../../battle/player/labels';
import { calcAT, calcDF, calcNX } from '../../battle/player/stats';
import { world } from '../../run/world';
import { addMenu } from '../../widgets/add-menu';
import { menuBox } from '../../widgets/menu-box';
import { menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';

/** What an item adds to a stat, behind it; nothing where the stats are made up. */
const bonus = (value: number) => (SAVE.data.b._overrideStat ? '' : `(${value})`);

/**
 * One armor also raises the base attack, and that difference is counted in with the weapon. With
 * bases 2 apart and a weapon worth 3, the page would show (5).
 */
function weaponBonus(): string {
  const { armor, weapon } = SAVE.data.s;
  const extra = armor === 'yibbyarmor' ? mechanics.base_at_yibby - mechanics.base_at : 0;
  return bonus(items.of(weapon).value + extra);
}

/** Words that are left out inside an archive. */
const outside = (words: () => string) => () => (world.archive ? '' : words());

/** How the player is best known: the first of these that has come often enough. */
function reputation(): string {
  const { stat9, stat10, stat11 } = systemsText.menu;
  // The order decides, not the size of the counts: with 10 in the first row and 50 in the second,
  // the first is told.
  const deeds: [color: string, label: string, count: number][] = [
    ['#ff0000', stat9, world.trueKills],
    ['#3f00ff', stat10, SAVE.data.n.bully],
    ['#cf7fff', stat11, world.flirt],
  ];
  // More than 9 means that ten is the first count that shows. With 9, 12 and 30, the second row is
  // chosen; with none above 9, the line stays empty.
  const deed = deeds.find(([, , count]) => count > 9);
  return deed ? `§fill=${deed[0]}§${deed[1]}: ${deed[2]}` : '';
}

/**
 * Each row is a place and its words. The left column starts at 22 and the right one at 190, where
 * the words are wrapped to be empty in an archive.
 */
const figures: readonly (readonly [x: number, y: number, words: Provider<string>])[] = [
  [22, 90, () => `${levelLabel()} ${level()}`],
  [22, 122, () => `${systemsText.general.hp} ${hitPoints(' / ')}`],
  [22, 186, () => `${systemsText.menu.stat1} ${calcAT()}${weaponBonus()}`],
  [22, 218, () => `${systemsText.menu.stat2} ${calcDF()}${bonus(items.of(SAVE.data.s.armor).value)}`],
  [22, 278, () => `${systemsText.menu.stat3}: ${itemName(SAVE.data.s.weapon)}`],
  [22, 310, () => `${systemsText.menu.stat4}: ${itemName(SAVE.data.s.armor)}`],
  [
    22,
    350,
    () =>
      world.archive
        ? `${systemsText.menu.stat12}: ${systemsText.general.nominal}`
        : `${systemsText.menu.stat5}: ${gold()}`,
  ],
  [190, 186, outside(() => `${systemsText.menu.stat6}: ${finite(SAVE.data.n.exp)}`)],
  [190, 218, outside(() => `${systemsText.menu.stat7}: ${calcNX() ?? 0}`)],
  [190, 350, outside(reputation)],
];

/** Flickers beside the player's name in every run but the first slot's. */
function createWarning() {
  const glitch = new GlitchFilter({ offset: 1, slices: 50 });
  // Both lists are made once and swapped on each tick, so the handler needn't build a new one
  // every time. The empty list spares the filter while there is no warning to show.
  const torn = [glitch];
  const whole: GlitchFilter[] = [];
  const warning = menuText(190, 30, () => (SAVE.isCanon() ? '' : systemsText.menu.stat8), {
    area: renderer.area,
    spacing: { x: 0, y: 3 },
  });
  let ticks = 0;
  return warning.on('tick', () => {
    warning.filters = SAVE.isCanon() ? whole : torn;
    // The count is tested before it goes up, so the tear changes on ticks 0, 3, 6 and so on, and
    // holds still in between.
    if (ticks++ % 3 === 0) glitch.refresh();
  });
}

/**
 * The width is a function so that the box can be nudged for the wording, as its texts are.
 */
const page = menuBox(188, 52, () => 334 + nudge('statBoxSizeX'), 406, 6, {
  fontFamily: content.fKorrisoft,
  fontSize: 16,
  objects: [
    menuText(22, 30, () => systemsText.menu.stat13.replace('$(x)', playerName), { fontFamily: content.fKorrimono }),
    ...figures.map(([x, y, words]) => menuText(x, y, words)),
    createWarning(),
  ],
});

addMenu('sidebarStat', new KintarNavigator({ prev: 'sidebar', objects: [page] }), { shown: true });
