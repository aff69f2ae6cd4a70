// The audience. Vexalon counts them, so there are as many as he says.
import { picture } from '#content/common';
import { hasTessopTurnedAway, haveAllGone, isKillingRoute } from '#content/common/story/run';
import { FEET, KintarObject, KintarSprite } from '#engine/scene';
import { instance, temporary } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { adultEvac, areGuardsDead } from '../story';

/** Rows of seats, each a little lower than the one behind it. */
interface Stand {
  from: number;
  to: number;
  /** Where the seats of the last row stand. */
  y: number;
  rows: number;
  guests: number;
  /** So close to both ends nobody sits, where the camera doesn't get. */
  ends?: number;
  /** The story's point at which all go home, and what else sends them there. */
  until?: number;
  isSpoilt?: () => boolean;
  /** Whether Vexalon doesn't care to play before empty seats, and puts painted cardboard on them. */
  isPainted?: () => boolean;
}

const AUDIENCE = 'audience';
const SPACING = 17;
const LOOKS = 12;
const CARDBOARD = 0xe8c48c;

/** For a killer there is no kitchen and no prize, and so no audience either. */
const isOnAir = () => !isKillingRoute();
/** Tessop has called the last show off, for a player who has missed the others. */
const isCalledOff = () => SAVE.data.b.ubershortcut;

/** A raft with two rows on it. */
const raft = (x: number, y: number, half: number): Stand => ({
  from: x - half + 24,
  to: x + half - 20,
  y: y - 17,
  rows: 2,
  guests: Math.floor((half - 20) / 6),
});

const stands: Readonly<Record<string, readonly Stand[]>> = {
  a_path3: [raft(520, 330, 110)],
  a_rg1: [{ from: 12, to: 496, y: 250, rows: 2, guests: 40 }],
  a_vexalon1: [{ from: 30, to: 400, y: 296, rows: 2, guests: 15, until: at.craftShowEnd, isPainted: isOnAir }],
  a_pacing: [raft(460, 540, 70)],
  a_prepuzzle: [raft(450, 132, 90), raft(650, 132, 90)],
  // All of them fit behind a box.
  a_vexalon2: [{ from: 368, to: 630, y: 242, rows: 2, guests: 31, until: at.priceShowEnd, isPainted: isOnAir }],
  a_rg2: [{ ...raft(360, 290, 110), isSpoilt: areGuardsDead }],
  // The ninth stands behind the curtain.
  a_auditorium: [{ from: 12, to: 474, y: 250, rows: 2, guests: 8, ends: 80, until: at.operaEnd }],
  a_core_battle: [56, 264].map(x => ({ ...raft(x, 276, 52), isPainted: () => true, isSpoilt: isCalledOff })),
};

/** A number from 0 to 1 for each seat, by which the guests are spread. */
const order = (seat: number) => (seat * 0.618034) % 1;

function seat({ ends = 0, from, guests, isPainted, isSpoilt, rows, to, until = Infinity, y }: Stand): KintarObject[] {
  const columns = Math.floor((to - from) / SPACING) + 1;
  const count = rows * columns;
  const isAvoided = adultEvac() || hasTessopTurnedAway();
  const isOver = haveAllGone() || SAVE.data.n.plot >= until || isSpoilt?.();
  const isOpen = !isOver && (!isAvoided || isPainted?.());
  const isSeen = (x: number) => x >= from + ends && x <= to - ends;
  const taken = new Set(
    Array.from({ length: count }, (_, index) => index)
      .filter(index => isSeen(from + (index % columns) * SPACING))
      .sort((one, other) => order(one) - order(other))
      .slice(0, isOpen ? guests : 0),
  );
  return Array.from({ length: count }, (_, index) => {
    const row = Math.floor(index / columns);
    const x = from + (index % columns) * SPACING + (row % 2) * 6;
    const look = taken.has(index) ? 1 + ((index * 5) % LOOKS) : 0;
    const place = (index: number, tint?: number) =>
      picture('iooASeat', { anchor: FEET, index, position: { x, y: y + row * 11 }, tint });
    return look && isAvoided ? [place(look, CARDBOARD), place(0)] : [place(look)];
  }).flat();
}

/** Puts up the seats of a room, with as many people in them as want to be near the player. */
export function seatAudience(room: string): void {
  const rows = stands[room]?.flatMap(seat);
  if (rows) temporary(new KintarObject({ metadata: { tags: ['darkable', AUDIENCE] }, objects: rows }), 'below');
}

/** All get up and go while the player looks elsewhere. */
export function emptySeats(): void {
  for (const guest of instance('below', AUDIENCE)?.object.objects ?? [])
    if (guest instanceof KintarSprite) guest.index = 0;
}
