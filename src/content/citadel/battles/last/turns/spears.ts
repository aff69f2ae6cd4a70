// Nereth's spears and Tessop's machines, in a cage: the heart leaps from column to column, and has a shield.
import { content } from '#assets';
import type { SpearColor } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { battler, box, fader } from '#framework';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { dogtrigger, easyLightning, nrtCageSpecial, nrtSequenceSpecial, pt, type SpearThrower } from '../../kit';
import type { TavrinTurn } from './turn';

const SPEED = 3;
const DAMAGE = 4;
const CENTER = { x: 160, y: 120 };

type Side = 'up' | 'down';

interface Weapons {
  spear: (color: SpearColor, from: Side, column: number) => void;
  ball: (side: 0 | 1) => void;
  diamond: (at: number) => void;
  line: (side: 0 | 2) => void;
  ringflash: (at: number, ms: number) => void;
}

/** What is thrown, and the milliseconds in between. Columns are told as parts of the box's width. */
type Script = readonly (number | ((weapons: Weapons) => void))[];

const up =
  (column: number, color: SpearColor = 'blue') =>
  ({ spear }: Weapons) =>
    spear(color, 'up', column);
const down =
  (column: number, color: SpearColor = 'blue') =>
  ({ spear }: Weapons) =>
    spear(color, 'down', column);
/** From the left (0) or the right (1). */
const ball =
  (side: 0 | 1) =>
  ({ ball }: Weapons) =>
    ball(side);
const diamond =
  (at: number) =>
  ({ diamond }: Weapons) =>
    diamond(at);
/** From the right (0) or the left (2). */
const line =
  (side: 0 | 2) =>
  ({ line }: Weapons) =>
    line(side);
/** With the time until everything turns white. */
const flash =
  (at: number, ms: number) =>
  ({ ringflash }: Weapons) =>
    ringflash(at, ms);

// biome-ignore format: a row for each figure.
const usual: readonly Script[] = [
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
const hard: readonly Script[] = [
  [
    flash(0.1, 4400), up(0.5), 600, down(0.2), 600, up(0.5), 600, down(0.8), 3000,
    diamond(0.1), 400,
    line(0), up(0.2, 'purple'), 600, line(2), down(0.4, 'purple'), 600,
    line(0), up(0.6, 'purple'), 600, line(2), down(0.8, 'purple'),
  ],
  [
    flash(0.9, 5800),
    up(0.2, 'green'), down(0.5), 1200, up(0.5), down(0.8, 'green'), 1200, up(0.8, 'green'), down(0.2), 3000,
    flash(0.1, 2000), 1500, flash(0.9, 2000), 2300,
    diamond(0.9), 400,
    line(2), 500, up(0.5), 1000, line(2), 500, down(0.5), 1000, line(2), 500, up(0.5), 1000, line(2), 500, down(0.5),
  ],
];

export async function spears(turn: TavrinTurn): Promise<void> {
  const { genocide_milestone: worst } = SAVE.flag.n;
  const factor = worst >= milestone.captainDead ? 1.25 : 1;
  const script = (worst >= milestone.tessopDead ? hard : usual)[battler.pattern('lostsoul_a', [true, false]) ? 0 : 1];
  const { control } = turn;
  const notes = {
    get b() {
      return !turn.isOver;
    },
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
  const piece = { control, damage: DAMAGE, factor, priority: 1 };

  const arm = ({ list, spawn }: SpearThrower): Weapons => ({
    ball: side => void list.push(easyLightning(control, side, factor)),
    diamond: at => void list.push(pt.diamond(at, 0.5, piece)),
    line: side => void list.push(pt.fadeline([side], 600, piece)),
    ringflash: (at, ms) => void list.push(pt.ringflash(at, 0.5, ms, piece)),
    spear: (color, side, column) =>
      void spawn(color, side, SPEED, DAMAGE, {
        cage: nrtCageSpecial,
        circular: false,
        dogtrigger,
        l: spark,
        p: control.promise,
        vars: notes,
        x: box.x1 + box.sx * column,
      }),
  });

  const overlay = fader({ anchor: 0, position: CENTER, priority: 0.1, size: 1000 });
  await nrtSequenceSpecial(
    async thrower => {
      const weapons = arm(thrower);
      battler.bullets.attach(spark);
      for (const step of script) {
        if (typeof step === 'number') await thrower.wait(step);
        else step(weapons);
      }
    },
    notes,
    overlay,
    async close => {
      battler.bullets.detach(spark);
      await close(turn.isOver);
    },
    factor,
  );
}
