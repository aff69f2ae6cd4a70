// What the menus write about the player: name, level, HP and gold. Inside an archive other measures count.
import { SAVE } from '#game/save';
import { loneFlight, trueEnding } from '#game/story';
import { languageControls, systemsText } from '#game/texts';
import { saver } from '../../run/saver';
import { world } from '../../run/world';
import { calcHP, calcLV } from './stats';

/** Whether the child on the screen goes by the name of Tamsel. */
const isTamsel = (): boolean => SAVE.data.b.svr || SAVE.flag.n.lv20 !== loneFlight.none;

export const playerName = (): string =>
  isTamsel() ? systemsText.general.tamsel : SAVE.data.s.name || systemsText.general.mystery1;

/** Whether Tavrin takes the player's place, as he does near the end. */
export const isTavrin = (): boolean => SAVE.flag.n.pacifist_marker === trueEnding.waking;

/** The name that the menus show for the saved run. */
export const runName = (): string => (isTavrin() && !isTamsel() ? systemsText.general.tavrin : playerName());

/** How many letters the player's name has more than fit beside it. */
export const excessOfName = (width: number): number =>
  Math.max(languageControls.textLengthPrecise(SAVE.data.s.name) - width, 0);

export const finite = (value: number): string => (value === Infinity ? systemsText.general.inf : String(value));

export const levelLabel = (): string => (world.archive ? systemsText.general.xm : systemsText.general.lv);

export function level(): string {
  if (SAVE.data.b._overrideStat) return SAVE.data.s._LV;
  return String(world.archive ? SAVE.data.n.xm + 1 : calcLV());
}

/** How far the saved run has come. Inside an archive, the player's own level doesn't count. */
export function runLevel(archive: boolean): string {
  const { b, n, s } = SAVE.data;
  if (archive) return `${systemsText.general.xm} ${n.xm + 1}`;
  return `${systemsText.general.lv} ${b._overrideStat ? s._LV : calcLV()}`;
}

/** The HP and, where there is one, the most that the player can have. */
export const hitPoints = (slash: string): string => finite(SAVE.data.n.hp) + (world.archive ? '' : slash + calcHP());

export const gold = (): string => finite(saver.gold);
