import { battler, world } from '#framework';
import { game, renderer } from '#game/core';

declare module '#game/records/battle' {
  interface BattleVars {
    /** Set to let an opponent swing an arm; its picture takes it back when that is done. */
    armswing?: boolean;
  }
}

/** Brings the box to a size, on its ground, and shows the heart. */
export async function nrtBoxTo(width: number, height: number, release = true): Promise<void> {
  const { SOUL, box } = battler;
  await Promise.all([
    box.size.modulate(renderer, 300, { x: width, y: height }),
    box.position.modulate(renderer, 300, { y: 192.5 - height / 2 }),
  ]);
  if (release) {
    SOUL.position.set(box.position);
    game.movement = true;
  }
  SOUL.alpha.value = 1;
}

/** Ends an attack in a tall box. With `swing` the opponent clears it away first. */
export async function nrtBoxRe(swing: boolean): Promise<void> {
  const { SOUL, box } = battler;
  if (box.size.y > 100) await nrtBoxTo(box.size.x, 65, false);
  if (swing) {
    await renderer.pause(250);
    const [{ vars }] = battler.volatile;
    vars.armswing = true;
    await renderer.when(() => !vars.armswing);
    if (world.genocide || vars.phase === 5) battler.flee = false;
  }
  game.movement = false;
  SOUL.alpha.value = 0;
  await Promise.all([
    box.size.modulate(renderer, 300, { x: 282.5, y: 65 }),
    box.position.modulate(renderer, 300, { y: 160 }),
  ]);
}
