// Fexa, a guard dog, counts to ten, as far as she can, and then charges.
import { content, sounds } from '#assets';
import { held, say } from '#content/common/stage';
import { isKilled } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, player, quickresume, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryGroups } from '../battles';
import { foundryText } from '../text';

/** How far away from the player Fexa comes into view, and where she stops. */
const [AFAR, NEAR] = [260, 40];
const SPEED = 3;

/** Lets Fexa run that way until she has come so far. Every second picture of hers has its paws on the ground. */
async function run(dog: KintarAnimation, way: 1 | -1, goal: number): Promise<void> {
  dog.enable();
  dog.velocity.x = SPEED * way;
  await renderer.when(() => (goal - dog.x) * way <= 0);
  dog.velocity.x = 0;
  dog.reset();
}

function enter(): KintarAnimation {
  const dog = new KintarAnimation({
    anchor: FEET,
    duration: 5,
    extrapolate: false,
    position: { x: player.x - AFAR, y: 160 },
    resources: content.ionFFexaRight,
  });
  dog.on('tick', () => {
    if (dog.velocity.x !== 0 && dog.index % 2 === 1 && dog.step === 0) sounds.stomp.instance(renderer).rate.value = 1.4;
  });
  return temporary(dog, 'main');
}

async function charge(): Promise<void> {
  const { b, n } = SAVE.data;
  n.plot = at.fexa;
  game.music?.stop();
  player.face = 'right';
  const dog = enter();
  await run(dog, 1, player.x - NEAR);
  await renderer.pause(300);
  // The music of the room isn't to go on before Fexa has gone.
  game.music = null;
  await battler.encounter(player, foundryGroups.fexa);

  const isDead = isKilled('foundry_fexa');
  if (!isDead) {
    dog.use(content.ionFFexaLeft);
    await renderer.pause(300);
    await run(dog, -1, player.x - AFAR);
  }
  renderer.detach('main', dog);
  if (!b.oops) await say(...foundryText.a_foundry.truetext.fexa1);
  quickresume(isDead);
}

const scene = held(charge);

export const guardDog = {
  fexa: () => SAVE.data.n.plot < at.fexa && scene(),
};
