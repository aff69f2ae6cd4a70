// A corridor that leads into itself. A player who walks round it comes out later, or earlier, by a step of seven.
import { content, sounds } from '#assets';
import {
  doors,
  handsFull,
  held,
  instanceDestroy,
  lookInBox,
  pictureWith,
  receive,
  type Scenes,
  say,
  tagged,
} from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { FEET, KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { player, type RoomKey, type Tag, teleport, temporary, world } from '#framework';
import { game, renderer } from '#game/core';
import { cf2_state } from '../../story';
import { citadelText } from '../../text';
import { hurry } from './hurry';

const text = citadelText.a_citadel.overworld;

/** The last year of the corridor: everybody has moved out, and the plants are gone. */
export const LAST = 6;
/** The year in which a pack lies under the bench. */
const PACKED = 4;
/** The years from which on the ghost's house is gone, and from which on half of a new one stands there. */
const [EMPTIED, REBUILT] = [3, 4];

/** Lets things fade, or takes them away. */
function show(tag: Tag, alpha: number): void {
  if (alpha <= 0) instanceDestroy([tag]);
  else for (const thing of tagged(tag)) thing.alpha.value = alpha;
}

/** The lamps go out with the years. What stands on the floor can be seen all the same. */
function fallDark(): void {
  const alpha = 0.65 * (cf2_state.time / LAST);
  temporary(new KintarRectangle({ alpha, anchor: 0, fill: 0x000a14, size: { x: 2000, y: 2000 } }), 'below');
}

const showPlants = () => show('cf2_ficus', cf2_state.time < LAST ? 1 - cf2_state.time / 7 : 0);

/** Over the table hang the spiders who have set it. */
function hangSpiders(alpha: number): void {
  const threads = [65, 35, 30, 35, 65].flatMap((height, index) => {
    const position = { x: 32 + 64 * index, y: height - 100 };
    return [
      new KintarRectangle({ alpha: 0.5, anchor: FEET, fill: 0xffffff, position, size: { x: 1, y: 240 } }),
      new KintarAnimation({ active: true, anchor: { x: 0 }, position, resources: content.ionFSpider }),
    ];
  });
  temporary(new KintarObject({ alpha, objects: threads }), 'main');
}

export function enterYard(): void {
  fallDark();
  showPlants();
  const alpha = 1 - Math.max(cf2_state.time - EMPTIED, 0) / (LAST - EMPTIED);
  show('spiderobject', alpha);
  if (alpha > 0) hangSpiders(alpha);
}

/** Writes the year on the floor in chalk, below the marks on the wall. */
function writeYear(): void {
  const year = new KintarText({
    anchor: 0,
    content: text.cf2_year(),
    fill: 0xd8e4e4,
    fontFamily: content.fCryptOfTomorrow,
    fontSize: 16,
    position: { x: 182, y: 140 },
    stroke: -1,
  });
  temporary(year, 'below');
}

export function enterCorridor(from: RoomKey): void {
  if (from === 'c_archive_foundryB2') {
    cf2_state.time += player.x < 160 ? 1 : -1;
    // Years fly by.
    hurry();
  }
  const { time } = cf2_state;
  if (time > 0) instanceDestroy(['cover1'], 'below');
  if (time < LAST) instanceDestroy(['cover2'], 'below');
  const machine = pictureWith('vending_machine');
  if (machine) {
    // It gets duller each year, and in the last one it's off.
    machine.index = time;
    machine.tint = KintarImageUtils.gradient(0xffffff, 0x405060, time / LAST);
  }
  for (const tag of ['cf2_boot', 'cf2_marks'] as const) pictureWith(tag)!.index = time;
  fallDark();
  writeYear();
  showPlants();
}

export function enterStreet(): void {
  fallDark();
  const { time } = cf2_state;
  if (time === 0) instanceDestroy(['moopbarrier']);
  show('moopobject', 1 - time / EMPTIED);
  show('moopextra', time < REBUILT ? 0 : (time - EMPTIED) / 4);
  showPlants();
}

/** Takes the key, which is locked away until everything else is gone. */
async function takeKey(): Promise<void> {
  if (cf2_state.key) return say(...text.cf2_key2);
  cf2_state.key = true;
  sounds.equip.instance(renderer);
  return say(...text.cf2_key1);
}

async function lookUnderBench(): Promise<void> {
  const isThen = cf2_state.time === PACKED;
  if (cf2_state.bench && isThen) return say(...text.cf2_bench2);
  await say(...text.cf2_bench0);
  if (handsFull()) return say(...text.toomuch1);
  if (!isThen) return say(...text.cf2_bench3);
  cf2_state.bench = true;
  receive('archive_healpak');
  return say(...text.cf2_bench1);
}

async function tryDoor(): Promise<void> {
  if (!game.movement) return;
  if (cf2_state.key) return teleport(...doors['citadel cf2_moopdoor'], world);
  await say(...text.cf2_moopdoor);
  player.position.y += 3;
  player.face = 'down';
}

const openBox = held(() => lookInBox(takeKey));

export const loop = {
  cf2_bench: held(lookUnderBench),
  cf2_key: () => (cf2_state.time < LAST ? undefined : openBox()),
  cf2_moopdoor: tryDoor,
} satisfies Scenes;
