import { battler } from '#framework';
import { events, game, renderer } from '#game/core';

/** Slows a battle down for so many turns. If it is slowed already, both factors apply until the first time is over. */
export async function slowDown(factor: number, turns: number): Promise<void> {
  if (!battler.active) return;
  const { speed } = renderer;
  const glide = (goal: number) => speed.modulate(renderer, 300, goal);
  if (game.vortex) {
    game.vortex_factor *= factor;
    void glide(game.vortex_factor);
    return;
  }
  game.vortex = true;
  game.vortex_factor = factor;
  void glide(speed.value * factor);
  const pass = async () => {
    for (let turn = 0; turn < turns; turn++) await events.on('resume');
    return false;
  };
  const isOver = await Promise.race([
    pass(),
    ...(['escape', 'victory', 'exit'] as const).map(end => events.on(end).then(() => true)),
  ]);
  game.vortex = false;
  const goal = speed.value / game.vortex_factor;
  if (isOver) speed.value = goal;
  else void glide(goal);
}
