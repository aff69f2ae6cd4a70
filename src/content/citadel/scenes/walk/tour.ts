// The way on which Orvald tells his story: through the streets, through his house, and up to the long hall.
import { sounds } from '#assets';
import { aboveBox } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter, KintarEntity } from '#engine/scene';
import { player, type RoomKey, shake, teleport, world } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import type { Pace } from './pace';
import { awaitSmiles } from './smiles';

export const SPEED = 3;
/** While Orvald tells, they take their time. */
const STROLL = 2;
/** How far behind Orvald the player walks. */
const GAP = 37.5;

type Way = readonly Partial<PlainPoint>[];

const go = (somebody: KintarEntity, ...way: Way) => somebody.walk(renderer, SPEED, ...way);
const together = (king: KintarCharacter, his: Way, theirs: Way) =>
  Promise.all([go(king, ...his), go(player, ...theirs)]);

/** Orvald tells a part on the way, and finishes it where they have come to. */
const stroll = (king: KintarCharacter, his: Way, theirs: Way, telling: Promise<unknown>) =>
  Promise.all([king.walk(renderer, STROLL, ...his), player.walk(renderer, STROLL, ...theirs), telling]);

const strolls =
  (his: Way, theirs: Way, ...part: Parameters<Pace['tell']>) =>
  (king: KintarCharacter, pace: Pace): Promise<unknown> =>
    stroll(king, his, theirs, pace.tell(...part));
/** Straight on to the right. */
const rightTo = (x: number, part: number) => strolls([{ x }], [{ x: x - GAP }], part);

interface Stop {
  /** The way out of the room before, and the player's where it is another. */
  out: Way;
  follow?: Way;
  to: readonly [room: RoomKey, face: Facing, x: number, y: number];
  /** How long both stand there first. */
  pause?: number;
  there?: (king: KintarCharacter, pace: Pace) => Promise<unknown>;
}

/** The fire of which Orvald tells burns at the top of the picture. */
const tellByFire = (_: KintarCharacter, pace: Pace) => aboveBox(() => pace.tell(6, 'below'));

async function showBedroom(king: KintarCharacter, pace: Pace): Promise<void> {
  await together(king, [{ y: 190 }, { x: 110, y: 95 }], [{ y: 190 }, { x: 110, y: 113.75 }]);
  player.face = 'up';
  await pace.wait(850);
  shake(1, 400);
  sounds.shake.instance(renderer);
  await pace.wait(1250);
  await pace.tell(4, 'below');
}

async function boilWater(king: KintarCharacter, pace: Pace): Promise<void> {
  await together(king, [{ x: 190 }, { y: 165 }], [{ y: 190 }, { x: 190 }, { y: 183.75 }]);
  await pace.wait(850);
  await pace.tell(7);
  sounds.switch.instance(renderer);
  await pace.wait(1250);
  // The player stands in Orvald's way.
  leave(king, [{ y: 190 }, { x: 127.5 }, { y: 230 }]);
  await go(player, { x: 210 });
  player.face = 'left';
  await pace.wait(500);
  await go(player, { x: 190 }, { y: 190 }, { x: 127.5 }, { y: 230 });
}

/** The street in which Orvald comes to the guests is the longest. */
async function tellOfGuests(king: KintarCharacter, pace: Pace): Promise<void> {
  for (let part = 12; part <= 16; part++) await rightTo(king.x + 370, part)(king, pace);
}

const tour: readonly Stop[] = [
  {
    out: [{ x: 990 }],
    follow: [{ x: 990, y: 190 }],
    to: ['c_pacing', 'right', 20, 170],
    pause: 300,
    there: rightTo(570, 1),
  },
  {
    out: [{ x: 630 }],
    to: ['c_courtyard', 'right', 20, 390],
    pause: 300,
    there: strolls([{ x: 250 }, { y: 250 }], [{ x: 250 }, { y: 250 + GAP }], 2, 'below'),
  },
  { out: [{ x: 250 }, { y: 160 }], to: ['c_orvald_front', 'up', 159, 230] },
  { out: [{ y: 176.5 }, { x: 310 }], to: ['c_orvald_hallway', 'right', 20, 146.5], pause: 300, there: rightTo(480, 3) },
  { out: [{ x: 588.5 }, { y: 120 }], to: ['c_orvald_orvald', 'up', 191.5, 230], there: showBedroom },
  {
    out: [{ x: 191.5, y: 230 }],
    follow: [{ x: 90 }, { x: 110 }, { x: 191.5, y: 230 }],
    to: ['c_orvald_hallway', 'down', 588.5, 122],
    async there(king, pace) {
      await go(king, { y: 146.5 });
      await strolls([{ x: 200 }], [{ y: 146.5 }, { x: 200 + GAP }], 5)(king, pace);
    },
  },
  { out: [{ x: 10 }], to: ['c_orvald_front', 'left', 300, 176.5] },
  { out: [{ x: 10 }], to: ['c_orvald_living', 'left', 300, 173.5], pause: 300, there: tellByFire },
  {
    out: [{ x: 66.5, y: 100 }, { y: 10 }],
    follow: [{ x: 140 }, { x: 66.5, y: 100 }, { y: 10 }],
    to: ['c_orvald_kitchen', 'up', 127.5, 230],
    there: boilWater,
  },
  {
    out: [],
    to: ['c_orvald_living', 'down', 66.5, 10],
    async there(king, pace) {
      // Up to the table, on whose chairs Orvald has something to say.
      await together(king, [{ y: 100 }, { x: 170, y: 148 }], [{ y: 100 }, { x: 132.5, y: 148 }]);
      king.face = player.face = 'down';
      await pace.tell(8);
    },
  },
  {
    out: [{ x: 310, y: 173.5 }],
    follow: [{ x: 170 }, { x: 310, y: 173.5 }],
    to: ['c_orvald_front', 'right', 20, 175.5],
  },
  {
    out: [{ x: 159 }, { y: 230 }],
    to: ['c_courtyard', 'down', 250, 150],
    pause: 300,
    // The player would be hidden behind Orvald.
    there: strolls([{ y: 260 }], [{ y: 215 }, { x: 213 }, { y: 235 }], 9),
  },
  {
    out: [{ y: 260 }, { x: 380 }, { x: 440, y: 200 }, { x: 510 }],
    to: ['c_alley', 'right', 20, 180],
    pause: 300,
    async there(king, pace) {
      await rightTo(320, 10)(king, pace);
      await pace.tell(11);
    },
  },
  { out: [{ x: 470 }], to: ['c_story', 'right', 20, 180], pause: 300, there: tellOfGuests },
  { out: [{ x: 1990 }], to: ['c_elevator2', 'right', 20, 180], pause: 300, there: rightTo(230, 17) },
];

/** Orvald goes out of the picture, to be seen again where the player arrives. */
async function leave(king: KintarCharacter, way: Way): Promise<void> {
  await go(king, ...way);
  await king.alpha.modulate(renderer, 300, 0);
}

async function goOn(king: KintarCharacter, { follow, out, to }: Stop): Promise<void> {
  if (out.length) {
    leave(king, out);
    await go(player, ...(follow ?? out));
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
