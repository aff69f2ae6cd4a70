// The way on which Orvald tells his story: through the streets, through his house, and up to the long hall.
import { sounds } from '#assets';
import { aboveBox, belowBox } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter, KintarEntity } from '#engine/scene';
import { player, type RoomKey, shake, teleport, world } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import type { Pace } from './pace';
import { awaitSmiles } from './smiles';

export const SPEED = 3;
/** How far behind Orvald the player walks. */
const GAP = 37.5;

type Way = readonly Partial<PlainPoint>[];

const go = (somebody: KintarEntity, ...way: Way) => somebody.walk(renderer, SPEED, ...way);
const together = (king: KintarCharacter, his: Way, theirs: Way) =>
  Promise.all([go(king, ...his), go(player, ...theirs)]);

/** Tells a part where both have come in. */
const tells =
  (...part: Parameters<Pace['tell']>) =>
  (_: KintarCharacter, pace: Pace): Promise<void> =>
    pace.tell(...part);

interface Stop {
  /** The way out of the room before, and the player's where it is another. */
  out: Way;
  follow?: Way;
  /** How far the camera rises meanwhile, where they would be hidden by what is said above them. */
  rise?: number;
  to: readonly [room: RoomKey, face: Facing, x: number, y: number];
  /** How long both stand there first. */
  pause?: number;
  there?: (king: KintarCharacter, pace: Pace) => Promise<unknown>;
}

async function showBedroom(king: KintarCharacter, pace: Pace): Promise<void> {
  await together(king, [{ y: 190 }, { x: 110, y: 95 }], [{ y: king.y }, { x: 110, y: 113.75 }]);
  player.face = 'up';
  await pace.wait(850);
  void shake(1, 400);
  sounds.shake.instance(renderer);
  await pace.wait(1250);
  await pace.tell(4, 'below');
}

async function boilWater(king: KintarCharacter, pace: Pace): Promise<void> {
  await together(king, [{ x: 190 }, { y: 165 }], [{ y: king.y }, { x: 190 }, { y: 183.75 }]);
  await pace.wait(850);
  await pace.tell(7);
  sounds.switch.instance(renderer);
  await pace.wait(1250);
  // The player stands in Orvald's way.
  void leave(king, [{ y: 190 }, { x: 127.5 }, { y: 230 }]);
  await go(player, { x: 210 });
  player.face = 'left';
  await pace.wait(500);
  await go(player, { x: 190 }, { y: 190 }, { x: 127.5 }, { y: 230 });
}

/** Where the table stands, with the chairs of which Orvald speaks. */
const TABLE = 188;

/** The street in which Orvald comes to the guests is the longest. */
async function tellOfGuests(king: KintarCharacter, pace: Pace): Promise<void> {
  await pace.tell(12);
  for (let part = 13; king.x < 1600; part++) {
    const x = king.x + 400;
    await together(king, [{ x }], [{ x: x - GAP }]);
    await pace.tell(part);
  }
}

const tour: readonly Stop[] = [
  {
    out: [{ x: 990 }],
    follow: [{ x: 990, y: 190 }],
    to: ['c_pacing', 'right', 20, 170],
    pause: 300,
    there: tells(1),
  },
  { out: [{ x: 630 }], to: ['c_courtyard', 'right', 20, 390], pause: 300, there: tells(2) },
  { out: [{ x: 250 }, { y: 160 }], to: ['c_orvald_front', 'up', 159, 230] },
  { out: [{ y: 176.5 }, { x: 310 }], to: ['c_orvald_hallway', 'right', 20, 146.5], pause: 300, there: tells(3) },
  { out: [{ x: 588.5 }, { y: 120 }], to: ['c_orvald_orvald', 'up', 191.5, 230], there: showBedroom },
  {
    out: [{ x: 191.5, y: 230 }],
    follow: [{ x: 90 }, { x: 110 }, { x: 191.5, y: 230 }],
    to: ['c_orvald_hallway', 'down', 588.5, 122],
    async there(king, pace) {
      await together(king, [{ x: 250 }], [{ y: king.y }, { x: 250 + GAP }]);
      await pace.tell(5);
    },
  },
  { out: [{ x: 10 }], to: ['c_orvald_front', 'left', 300, 176.5] },
  { out: [{ x: 10 }], to: ['c_orvald_living', 'left', 300, 173.5], pause: 300, there: tells(6, 'above', 'below') },
  {
    out: [{ x: 66.5, y: 100 }, { y: 10 }],
    follow: [{ x: 300 - GAP }, { x: 66.5, y: 100 }, { y: 10 }],
    to: ['c_orvald_kitchen', 'up', 127.5, 230],
    there: boilWater,
  },
  {
    out: [],
    to: ['c_orvald_living', 'down', 66.5, 10],
    async there(king, pace) {
      await together(king, [{ y: 100 }, { x: 170 }], [{ y: 100 }, { x: 170 - GAP }]);
      await aboveBox(() => pace.tell(8, 'below'), TABLE);
    },
  },
  {
    out: [{ x: 310, y: 173.5 }],
    follow: [{ x: 170 }, { x: 310, y: 173.5 }],
    rise: 45,
    to: ['c_orvald_front', 'right', 20, 175.5],
  },
  {
    out: [{ x: 159 }, { y: 230 }],
    to: ['c_courtyard', 'down', 250, 150],
    pause: 300,
    there: tells(9, 'above', 'below'),
  },
  {
    out: [{ y: 260 }, { x: 380 }, { x: 440, y: 200 }, { x: 510 }],
    to: ['c_alley', 'right', 20, 180],
    pause: 300,
    async there(king, pace) {
      await pace.tell(10);
      await together(king, [{ x: 320 }], [{ x: 320 - GAP }]);
      await pace.tell(11);
    },
  },
  { out: [{ x: 470 }], to: ['c_story', 'right', 20, 180], pause: 300, there: tellOfGuests },
  {
    out: [{ x: 1990 }],
    to: ['c_elevator2', 'right', 20, 180],
    pause: 300,
    async there(king, pace) {
      await pace.tell(17);
      await together(king, [{ x: 230 }], [{ x: 230 - GAP }]);
    },
  },
];

/** Orvald goes out of the picture, to be seen again where the player arrives. */
async function leave(king: KintarCharacter, way: Way): Promise<void> {
  await go(king, ...way);
  await king.alpha.modulate(renderer, 300, 0);
}

async function goOn(king: KintarCharacter, { follow, out, rise = 0, to }: Stop): Promise<void> {
  if (out.length) {
    void leave(king, out);
    await belowBox(() => go(player, ...(follow ?? out)), rise);
  }
  await teleport(...to, world);
  // Without an aim Orvald stops, and his fading ends.
  await king.walk(renderer);
  king.alpha.value = 1;
  const [, face, x, y] = to;
  const { x: dx, y: dy } = ahead[face];
  king.position.set(x + GAP * dx, y + GAP * dy);
  king.face = face;
}

/** Goes ahead to the first stop. */
export const setOut = (king: KintarCharacter): Promise<void> => goOn(king, tour[0]);

/** Shows the player round, from the first stop on. */
export async function lead(king: KintarCharacter, pace: Pace): Promise<void> {
  for (const [index, stop] of tour.entries()) {
    if (index > 0) await goOn(king, stop);
    awaitSmiles(king);
    await pace.wait(stop.pause ?? 0);
    await stop.there?.(king, pace);
  }
}

const ahead: Readonly<Record<Facing, PlainPoint>> = {
  down: { x: 0, y: 1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
  up: { x: 0, y: -1 },
};
