// How a battle ends.
import { content, sounds } from '#assets';
import { KintarMath, KintarUtils } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { atlas, events, game, renderer, rng, typer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { dialogue_primitive } from '../speech/dialogue';
import { love, raiseFirstReward } from './rewards';
import { battle } from './state';

/** Waits until the battle is over. The first event decides how; only an "exit" can still cut the other ends short. */
export async function conclusion(): Promise<void> {
  const over = KintarUtils.hyperpromise();
  let decided = false;
  const way = (end: () => Promise<void>) => async () => {
    if (decided) return;
    decided = true;
    // Lets the code that fired the event finish first.
    await Promise.resolve();
    await end();
    over.resolve();
  };
  const ways = {
    exit() {
      decided = true;
      over.resolve();
    },
    escape: way(flee),
    victory: way(win),
  };
  for (const name of ['exit', 'escape', 'victory'] as const) events.on(name, ways[name]);
  await over.promise;
  for (const name of ['exit', 'escape', 'victory'] as const) events.off(name, ways[name]);
}

/** The heart runs away, with what was won so far. */
async function flee(): Promise<void> {
  SAVE.flag.b._flee = true;
  atlas.attach(renderer, 'menu', 'battlerAdvancedText');
  raiseFirstReward();
  game.text = fleeLine();
  love();
  battle.SOUL.alpha.value = 0;
  sounds.run.instance(renderer);
  const runner = new KintarAnimation({
    active: true,
    anchor: { x: 1 },
    position: battle.SOUL.position.add(4, -4),
    resources: content.ibuRun,
    scale: 0.5,
    velocity: { x: -2.1 },
  });
  renderer.attach('menu', runner);
  // The heart may be close to the edge, but the player needs time to read the line.
  await Promise.all([renderer.when(() => runner.x <= 0), renderer.pause(1200)]);
  renderer.detach('menu', runner);
}

function fleeLine(): string {
  const { flee1, flee2, flee3, flee4, flee5 } = systemsText.battle;
  if (battle.exp > 0 || battle.g > 0) return flee5.replace('$(x)', `${battle.exp}`).replace('$(y)', `${battle.g}`);
  const excuses = [
    [flee1, 17],
    [flee2, 1],
    [flee3, 1],
    [flee4, 1],
  ] as const;
  return KintarMath.weigh(excuses, rng.dialogue.next());
}

async function win(): Promise<void> {
  atlas.switch('battlerAdvancedText');
  raiseFirstReward();
  typer.variables.x = `${battle.exp}`;
  typer.variables.y = `${battle.g}`;
  const { victory1, victory2 } = systemsText.battle;
  await dialogue_primitive(love() ? victory2 : victory1);
}
