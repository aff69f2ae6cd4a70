// The captain's spears and the scientist's machines, in a cage: the heart leaps from column to column, and has a shield.
import { content } from '#assets';
import type { SpearColor } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { battler, box, fader } from '#framework';
import { SAVE } from '#game/save';
import { dogtrigger, easyLightning, nrtCageSpecial, nrtSequenceSpecial, pt, type SpearThrower } from '../../kit';
import type { Turn } from './turn';

const SPEED = 3;
const DAMAGE = 4;
const CENTRE = { x: 160, y: 120 };

type Side = 'up' | 'down';

/** Throws a spear down or up a column, which is told as a part of the box's width; or sends a piece from the machines. */
interface Weapons {
  spear: (color: SpearColor, side: Side, column: number) => void;
  wait: (ms: number) => Promise<void>;
  ringflash: (at: number, ms: number) => void;
  diamond: (at: number) => void;
  /** From the right (0) or the left (2). */
  line: (side: 0 | 2) => void;
  /** From the left (0) or the right (1). */
  ball: (side: 0 | 1) => void;
}
type Script = (weapons: Weapons) => Promise<void>;

/** Who has killed the captain or the scientist once meets harder ones. */
const hard: readonly Script[] = [
  async ({ diamond, line, ringflash, spear, wait }) => {
    ringflash(0.1, 4400);
    spear('blue', 'up', 0.5);
    await wait(600);
    spear('blue', 'down', 0.2);
    await wait(600);
    spear('blue', 'up', 0.5);
    await wait(600);
    spear('blue', 'down', 0.8);
    await wait(3000);
    diamond(0.1);
    await wait(400);
    for (const [index, column] of [0.2, 0.4, 0.6, 0.8].entries()) {
      if (index) await wait(600);
      line(index % 2 ? 2 : 0);
      spear('purple', index % 2 ? 'down' : 'up', column);
    }
  },
  async ({ diamond, line, ringflash, spear, wait }) => {
    ringflash(0.9, 5800);
    spear('green', 'up', 0.2);
    spear('blue', 'down', 0.5);
    await wait(1200);
    spear('blue', 'up', 0.5);
    spear('green', 'down', 0.8);
    await wait(1200);
    spear('green', 'up', 0.8);
    spear('blue', 'down', 0.2);
    await wait(3000);
    ringflash(0.1, 2000);
    await wait(1500);
    ringflash(0.9, 2000);
    await wait(2300);
    diamond(0.9);
    await wait(400);
    for (let count = 0; count < 4; count++) {
      if (count) await wait(1000);
      line(2);
      await wait(500);
      spear('blue', count % 2 ? 'down' : 'up', 0.5);
    }
  },
];

const usual: readonly Script[] = [
  async ({ ball, spear, wait }) => {
    spear('blue', 'up', 0.5);
    await wait(1200);
    spear('blue', 'up', 0.2);
    await wait(1200);
    ball(1);
    await wait(600);
    spear('blue', 'up', 0.8);
    await wait(1200);
    spear('blue', 'up', 0.5);
    await wait(600);
    spear('blue', 'down', 0.5);
    await wait(1200);
    spear('blue', 'down', 0.8);
    await wait(1200);
    ball(0);
  },
  async ({ ball, spear, wait }) => {
    spear('blue', 'up', 0.2);
    await wait(600);
    spear('purple', 'up', 0.8);
    await wait(800);
    ball(1);
    await wait(600);
    spear('blue', 'down', 0.8);
    await wait(1000);
    spear('blue', 'down', 0.8);
    await wait(1200);
    ball(0);
    await wait(600);
    spear('blue', 'up', 0.2);
    await wait(600);
    spear('blue', 'down', 0.2);
    await wait(1200);
    spear('blue', 'down', 0.5);
    await wait(600);
    spear('blue', 'up', 0.5);
  },
];

export async function spears(turn: Turn): Promise<void> {
  const { genocide_milestone: milestone } = SAVE.flag.n;
  const factor = milestone >= 2 ? 1.25 : 1;
  const script = (milestone >= 6 ? hard : usual)[battler.pattern('lostsoul_a', [true, false]) ? 0 : 1];
  const { control } = turn;
  const notes = {
    get b() {
      return !turn.isOver;
    },
    shield: 'up' as Side,
  };
  const flash = new KintarAnimation({
    active: true,
    alpha: 0.1,
    anchor: 0,
    position: CENTRE,
    priority: -4139,
    resources: content.ibbBluelightning,
  });
  const piece = { control, damage: DAMAGE, factor, priority: 1 };

  const arm = ({ list, spawn, wait }: SpearThrower): Weapons => ({
    ball: side => void list.push(easyLightning(control, side, factor)),
    diamond: at => void list.push(pt.diamond(at, 0.5, piece)),
    line: side => void list.push(pt.fadeline([side], 600, piece)),
    ringflash: (at, ms) => void list.push(pt.ringflash(at, 0.5, ms, piece)),
    spear: (color, side, column) =>
      void spawn(color, side, SPEED, DAMAGE, {
        cage: nrtCageSpecial,
        circular: false,
        dogtrigger,
        l: flash,
        p: control.promise,
        vars: notes,
        x: box.x1 + box.sx * column,
      }),
    wait,
  });

  const overlay = fader({ anchor: 0, position: CENTRE, priority: 0.1, size: 1000 });
  await nrtSequenceSpecial(
    thrower => {
      battler.bullets.attach(flash);
      return script(arm(thrower));
    },
    notes,
    overlay,
    async close => {
      battler.bullets.detach(flash);
      await close(turn.isOver);
    },
    factor,
  );
}
