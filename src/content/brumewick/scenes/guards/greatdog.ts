// By the last bend stands Greatdog's house. It is much too small.
import { content, sounds } from '#assets';
import { hornkin } from '#content/common';
import { held, say, sayAbove, walkOff } from '#content/common/stage';
import { haveManyDiedHere, isBrumewickWarned, isTavrinAlong } from '#content/common/story/run';
import type { KintarEntity } from '#engine/scene';
import { battler, notifier, player, shake } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { brumewickGroups } from '../../battles';
import { brumewickText } from '../../text';
import { enterDog } from './cast';

/**
 * Lets Greatdog grow out of his house, fight, and shrink back into it unless he was killed.
 * watchDoghouse() starts comeOut() through held() once the player is near enough. After the battle
 * either Tavrin goes ahead or a call may come, and the plot moves to at.greatdog, which ends the
 * watching.
 */
const text = brumewickText.a_brumewick;
const outcomes = outcome.brumewick_greatdog;

/** How much of the dog there is to see, step by step. */
const sizes = [0.35, 0.7, 1.1];
const door = { x: 230, y: 146 };

async function grow(dog: KintarEntity, size: number): Promise<void> {
  sounds.stomp.instance(renderer);
  void shake(2, 300);
  // Swells a tenth too far and settles back: 0.7 goes to 0.77 first. A size of 0 has no overshoot.
  await dog.scale.modulate(renderer, 200, size * 1.1, size);
  await renderer.pause(450);
}

async function comeOut(): Promise<void> {
  const { n } = SAVE.data;
  player.face = 'right';
  const dog = enterDog(content.ionSGreatdog, door);
  dog.scale.set(0);
  for (const [step, size] of sizes.entries()) {
    await grow(dog, size);
    // Three steps take y from 146 to 161. The walk to the door later undoes that, before the dog
    // shrinks.
    dog.position.y += 5;
    await sayAbove(text.greatdog1()[step]);
  }
  await notifier(dog, true, 60);
  // notify is off because notifier() has just run for this dog.
  await battler.encounter(player, brumewickGroups.greatdog, { notify: false });

  if (n.state_brumewick_greatdog === outcomes.killed) renderer.detach('main', dog);
  else {
    if (n.state_brumewick_greatdog !== outcomes.bullied) {
      player.face = 'left';
      await sayAbove(...text.greatdog2);
    }
    await dog.walk(renderer, 2, door);
    for (const size of [0.7, 0.35, 0]) await grow(dog, size);
    renderer.detach('main', dog);
  }
  if (isTavrinAlong()) await partWays();
  else if (!isBrumewickWarned() && !haveManyDiedHere()) await callAhead();
  n.plot = at.greatdog;
}

/** Osbrick, beyond the next bend, isn't ready yet. */
async function callAhead(): Promise<void> {
  await renderer.pause(650);
  player.face = 'right';
  await say(...text.bridgeCall());
}

/** Tavrin goes ahead to the bridge. */
async function partWays(): Promise<void> {
  await say(...text.genotext.tavrin26());
  hornkin.metadata.override = true;
  await walkOff(hornkin, () => hornkin.walk(renderer, 3, { y: 175 }, { x: 270 }));
  hornkin.metadata.override = false;
  hornkin.alpha.value = 1;
}

/**
 * Wrapped once, outside watchDoghouse(): the plot stays below at.greatdog until comeOut() ends, so
 * the plot test alone would not hold off a second start.
 */
const scene = held(comeOut);

/** Called all the time while the player is in the room. */
export const watchDoghouse = (): unknown => SAVE.data.n.plot < at.greatdog && player.x > 95 && player.y > 90 && scene();
