// Nereth's spears and Tessop's machines, in a cage: the heart leaps from column to column, and has a shield.
import { content } from '#assets';
import type { Cue, SpearColor, Timetable } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { battler, box, fader } from '#framework';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { diamond, dogtrigger, fadeline, nrtCageSpecial, nrtSequenceSpecial, ringflash, sendBall } from '../../kit';
import type { TavrinTurn } from './turn';

const SPEED = 3;
const DAMAGE = 4;
const CENTER = { x: 160, y: 120 };

type Side = 'up' | 'down';

interface Hands {
  turn: TavrinTurn;
  /** A factor on all speeds. */
  factor: number;
  spear: (color: SpearColor, from: Side, column: number) => Promise<unknown>;
}

/**
 * The builders below only return a function that waits for its Hands, so the timetables can be
 * written out at load time, before there is a turn, a factor or a spear.
 */
type Throw = Cue<Hands>;

/** Columns are told as parts of the box's width. */
const up =
  (column: number, color: SpearColor = 'blue'): Throw =>
  ({ spear }) =>
    spear(color, 'up', column);
const down =
  (column: number, color: SpearColor = 'blue'): Throw =>
  ({ spear }) =>
    spear(color, 'down', column);
/** From the left (0) or the right (1). */
const ball =
  (side: 0 | 1): Throw =>
  ({ factor, turn }) =>
    sendBall(turn, side, factor);

const piece = { damage: DAMAGE, priority: 1 };
const squares =
  (at: number): Throw =>
  ({ factor, turn }) =>
    diamond(turn, at, 0.5, { ...piece, factor });
/** From the right (0) or the left (2). */
const line =
  (side: 0 | 2): Throw =>
  ({ factor, turn }) =>
    fadeline(turn, [side], 600, { ...piece, factor });
/** With the time until everything turns white. */
const flash =
  (at: number, ms: number): Throw =>
  ({ factor, turn }) =>
    ringflash(turn, at, 0.5, ms, { ...piece, factor });

// biome-ignore format: a row for each figure.
const usual: readonly Timetable<Hands>[] = [
  [
    up(0.5), 1200, up(0.2), 1200, ball(1), 600, up(0.8), 1200,
    up(0.5), 600, down(0.5), 1200, down(0.8), 1200, ball(0),
  ],
  [
    up(0.2), 600, up(0.8, 'purple'), 800, ball(1), 600, down(0.8), 1000, down(0.8), 1200, ball(0), 600,
    up(0.2), 600, down(0.2), 1200, down(0.5), 600, up(0.5),
  ],
];

/** For a player who has killed Tessop before. */
// biome-ignore format: a row for each figure.
const hard: readonly Timetable<Hands>[] = [
  [
    flash(0.1, 4400), up(0.5), 600, down(0.2), 600, up(0.5), 600, down(0.8), 3000,
    squares(0.1), 400,
    line(0), up(0.2, 'purple'), 600, line(2), down(0.4, 'purple'), 600,
    line(0), up(0.6, 'purple'), 600, line(2), down(0.8, 'purple'),
  ],
  [
    flash(0.9, 5800),
    up(0.2, 'green'), down(0.5), 1200, up(0.5), down(0.8, 'green'), 1200, up(0.8, 'green'), down(0.2), 3000,
    flash(0.1, 2000), 1500, flash(0.9, 2000), 2300,
    squares(0.9), 400,
    line(2), 500, up(0.5), 1000, line(2), 500, down(0.5), 1000, line(2), 500, up(0.5), 1000, line(2), 500, down(0.5),
  ],
];

export async function spears(turn: TavrinTurn): Promise<void> {
  const { genocide_milestone: worst } = SAVE.flag.n;
  // The factor and the table are chosen by separate comparisons with the same flag. The factor
  // goes to the timetable, to the sequence and, through Hands, to the throws that take one.
  const factor = worst >= milestone.captainDead ? 1.25 : 1;
  // When battler.pattern gives true, the first figure of the table is played, otherwise the
  // second.
  const timetable = (worst >= milestone.tessopDead ? hard : usual)[
    battler.pattern('lostsoul_a', [true, false]) ? 0 : 1
  ];
  // One promise for all spears of the turn, made before the first is spawned. It resolves when the
  // turn ends and carries no value.
  const over = new Promise<void>(resolve => void turn.atEnd(resolve));
  // The same object goes to the sequence and to each spear, so they share one state; a copy for
  // each spear would break that. Without the cast, the shield's type would widen to string.
  const notes = {
    b: true,
    shield: 'up' as Side,
  };
  const spark = new KintarAnimation({
    active: true,
    alpha: 0.1,
    anchor: 0,
    position: CENTER,
    priority: -4139,
    resources: content.ibbBluelightning,
  });
  const overlay = fader({ anchor: 0, position: CENTER, priority: 0.1, size: 1000 });
  await nrtSequenceSpecial(
    ({ spawn }) => {
      battler.bullets.attach(spark);
      // Fills in what all spears have in common, so that a cue names only color, side and column.
      // The box is read at each throw: when it is 120 wide, column 0.2 lies 24 from its left edge.
      const spear: Hands['spear'] = (color, side, column) =>
        spawn(color, side, SPEED, DAMAGE, {
          cage: nrtCageSpecial,
          circular: false,
          dogtrigger,
          l: spark,
          p: over,
          vars: notes,
          x: box.x1 + box.sx * column,
        });
      return turn.follow(timetable, { factor, spear, turn }, factor);
    },
    notes,
    overlay,
    async close => {
      // All spears share the one spark, attached before the first cue, so it goes only when the
      // sequence closes. Whether the turn is over is read at this moment, not when the sequence
      // starts.
      battler.bullets.detach(spark);
      await close(turn.isOver);
    },
    factor,
  );
}
