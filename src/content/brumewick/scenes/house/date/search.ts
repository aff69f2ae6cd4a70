// The player's heart goes over Osbrick's clothes, and finds something under his hat.
import { content, sounds } from '#assets';
import type { Provider } from '#engine/core';
import { KintarUtils } from '#engine/core';
import type { KintarRectangle } from '#engine/scene';
import { battler, calcHP, menuBox, menuText } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickText } from '../../../text';
import type { Suitor } from './suitor';

const text = brumewickText.a_brumewick;

type Area = readonly [x: number, y: number, width: number, height: number];

interface Find {
  /** Where the piece lies on the screen. Some have more than one part. */
  areas: () => readonly Area[];
  /** What Osbrick says about it. Only the hat needs no words. */
  remark?: Provider<string[]>;
}

const at =
  (...areas: Area[]) =>
  () =>
    areas;

/** How long the display of the HP is. */
function hitPoints(): number {
  const { hp } = SAVE.data.n;
  const most = calcHP();
  return 73 + 0.6 * Math.max(most, hp === Infinity ? most : hp);
}

/** What can be looked at. Where two pieces lie over each other, it is the first one. */
const finds = (): readonly Find[] => [
  { areas: at([145, 4, 24, 21], [169, 4, 5, 42], [174, 27, 9, 11]) },
  { areas: at([150, 25, 19, 24]), remark: text.osbrdate25i },
  { areas: at([135, 48, 10, 16], [173, 50, 17, 18]), remark: text.osbrdate25h },
  { areas: at([146, 49, 27, 7]), remark: text.osbrdate25l },
  { areas: at([146, 56, 27, 17]), remark: text.osbrdate25b },
  { areas: at([126, 64, 15, 16], [141, 68, 5, 7], [179, 69, 6, 8], [174, 77, 17, 13]), remark: text.osbrdate25c },
  { areas: at([141, 75, 8, 7], [137, 80, 10, 6], [177, 90, 15, 9]), remark: text.osbrdate25d },
  { areas: at([149, 75, 22, 8], [147, 82, 26, 4], [145, 86, 29, 9]), remark: text.osbrdate25g },
  { areas: at([141, 97, 7, 11], [148, 95, 11, 19], [161, 95, 11, 20], [172, 100, 7, 9]), remark: text.osbrdate25e },
  { areas: at([140, 109, 8, 5], [133, 114, 21, 7], [172, 110, 8, 5], [165, 115, 22, 7]), remark: text.osbrdate25f },
  { areas: at([100, 200, 37, 10]), remark: text.osbrdate25j },
  { areas: () => [[137, 200, hitPoints(), 10]], remark: text.osbrdate25k },
];

const isIn = ([left, top, width, height]: Area, margin = 0): boolean => {
  const { x, y } = battler.SOUL.position;
  return x > left - margin && x < left + width + margin && y > top - margin && y < top + height + margin;
};

/** Whether the heart has reached the edge of the screen. */
const isAtWall = (): boolean => {
  const { x, y } = battler.SOUL.position;
  return x <= 1.5 || x >= 318.5 || y <= 1.5 || y >= 238.5;
};

/** The note gets out of the way of the heart. */
function pinNote(): KintarRectangle {
  const look = { fontFamily: content.fKorrimono, fontSize: 16, spacing: { x: 0, y: 5 } };
  const note = menuBox(32, 358, 566, 102, 6, { objects: [menuText(22, 18, () => text.osbrdate24b, look)] });
  note.priority.value = 2000;
  note.on('tick', () => {
    if (note.alpha.value > 0 && isIn([16, note.y, 289, 57], 8)) note.position.y = note.y === 5 ? 179 : 5;
  });
  renderer.attach('menu', note);
  return note;
}

export async function searchClothes(osbrick: Suitor): Promise<void> {
  const note = pinNote();
  let left = finds();
  let isOver = false;
  // Osbrick mentions the wall only once.
  let touch: Promise<string> | undefined = renderer.when(() => isOver || isAtWall()).then(() => 'wall');

  const look = (isLooking: boolean) => {
    battler.dodging = isLooking;
    note.alpha.value = battler.SOUL.alpha.value = isLooking ? 1 : 0;
  };
  const listen = async (remark: Provider<string[]>) => {
    look(false);
    await osbrick.say(KintarUtils.provide(remark));
    look(true);
  };

  look(true);
  for (;;) {
    const press = keys.interactKey.on('down').then(() => 'press');
    if ((await Promise.race(touch ? [press, touch] : [press])) === 'wall') {
      touch = undefined;
      await listen(text.osbrdate25a);
      continue;
    }
    const found = left.find(({ areas }) => areas().some(area => isIn(area)));
    if (!found) continue;
    sounds.bell.instance(renderer);
    if (!found.remark) break;
    left = left.filter(find => find !== found);
    await listen(found.remark);
  }
  isOver = true;
  look(false);
  renderer.detach('menu', note);
}
