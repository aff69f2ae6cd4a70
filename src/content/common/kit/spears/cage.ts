// The green heart's cage, and the shield that the arrow keys turn.
import { content } from '#assets';
import { KintarImageUtils } from '#engine/assets';
import type { KintarKeyboardInput } from '#engine/input';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { keys, renderer } from '#game/core';

/** In the order of the keys that turn the shield: up, left, right, down. */
export const nrtDirs = ['up', 'left', 'right', 'down'] as const;

export type SpearSide = (typeof nrtDirs)[number];

declare module '#game/records/battle' {
  interface BattleVars {
    /** The side that the shield guards. While there is none, the keys don't turn it. */
    shield?: SpearSide | '';
  }
}

/** Where the shield's side is noted: with the first opponent, unless another place is given. */
export interface ShieldHolder {
  shield?: SpearSide | '';
}

export const holderOf = (vars?: ShieldHolder): ShieldHolder => vars ?? battler.volatile[0].vars;

/** What all spears of a turn have in common. Whoever begins one brings `time` and `belltimer` back to 0. */
export const nrtState = {
  /** Ticks since the turn began. */
  time: 0,
  /** For how many more ticks the shield gleams. */
  belltimer: 0,
  /** The blue spears on their way, with the time at which each is expected. */
  spawned: [] as { sprite: KintarAnimation; time: number }[],
  /** Whether the shield is just being turned. */
  cooldown: false,
};

export const shieldAngles: Readonly<Record<SpearSide, number>> = { up: 270, left: 180, right: 0, down: 90 };

/** The cage is in the middle of the box. It can't be seen until its opacity is raised. */
export const nrtCage = new KintarSprite({ alpha: 0, anchor: 0, frames: [content.ibcNerethCage], scale: 0.5 });

/** Lets a shield gleam whenever a spear has hit it. */
export function createShield(): KintarAnimation {
  const shield = new KintarAnimation({ anchor: 0, resources: content.ibcNerethShield });
  shield.on('tick', () => {
    shield.index = nrtState.belltimer > 0 ? 1 : 0;
    if (nrtState.belltimer > 0) nrtState.belltimer--;
  });
  return shield;
}

nrtCage.attach(createShield());
nrtCage.on('tick', () => void nrtCage.position.set(box));

/** The tick listener of turns with spears: counts the time, and darkens the opponent as the menu fades. */
export function nrtTicker(): void {
  nrtState.time++;
  battler.volatile[0].container.tint = KintarImageUtils.gradient(0, 0xffffff, battler.alpha.value);
}

const sideOf = (key: KintarKeyboardInput): SpearSide =>
  key === keys.upKey ? 'up' : key === keys.leftKey ? 'left' : key === keys.rightKey ? 'right' : 'down';

/**
 * Makes the listener for a "down" of the arrow keys that turns the shield, the shorter way round. The shield guards the
 * new side from half-way on, and hears nothing until it has arrived.
 */
export function nrtKeyHandler(cage: KintarSprite, vars?: ShieldHolder): (this: KintarKeyboardInput) => Promise<void> {
  return async function () {
    const holder = holderOf(vars);
    const side = sideOf(this);
    if (nrtState.cooldown || !holder.shield || holder.shield === side) return;
    nrtState.cooldown = true;
    const { rotation } = cage.objects[0];
    const start = rotation.value;
    const way = shieldAngles[side] - start;
    // Of two ways that are as long, the one that needs no whole turn.
    const turn = [0, 360, -360, 720, -720].reduce(
      (best, round) => (Math.abs(way + round) < Math.abs(best) ? way + round : best),
      way,
    );
    const ms = Math.max(75 - 25 * battler.stat.speed.compute(), 0);
    await rotation.modulate(renderer, ms, start + turn / 2);
    holder.shield = side;
    await rotation.modulate(renderer, ms, start + turn);
    rotation.value = shieldAngles[side];
    nrtState.cooldown = false;
  };
}
