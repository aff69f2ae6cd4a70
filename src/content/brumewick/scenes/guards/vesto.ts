// Vesto inspects the road. He takes a human who keeps still for a post.
import { content, sounds } from '#assets';
import { hornkin } from '#content/common';
import { held, say } from '#content/common/stage';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import type { KintarEntity } from '#engine/scene';
import { battler, notifier, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { brumewickGroups } from '../../battles';
import { plays } from '../../stage/things';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { enterDog } from './cast';
import { mourn } from './mourning';

const text = brumewickText.a_brumewick;
const outcomes = outcome.brumewick_vesto;

/** Beside Vesto's post, where he can be talked to. */
const place = { x: 406, y: 112 };

/** From now on Vesto stands there, or sleeps standing. */
function standGuard(vesto: KintarEntity): void {
  vesto.anchor.set(0, 1);
  vesto.size.set(25, 5);
  Object.assign(vesto.metadata, plays('vesto', 'talk'));
}

/** Vesto keeps his post until the town has called all guards in. */
export function manPost(): void {
  const { plot, state_brumewick_vesto: state } = SAVE.data.n;
  brumewickStates.room('s_vesto').awake = false;
  if (plot < at.vesto || plot >= at.bridge || state === outcomes.killed || state === outcomes.bullied) return;
  standGuard(enterDog(content.ionSVesto, place));
}

async function inspect(): Promise<void> {
  const { n } = SAVE.data;
  n.plot = at.vesto;
  player.face = 'right';
  sounds.bell.instance(renderer);
  const vesto = enterDog(content.ionSVesto, { x: 357, y: 98 });
  await renderer.pause(650);
  await vesto.walk(renderer, 2, { x: place.x }, { y: place.y });
  const { x, y } = player.position;
  await vesto.walk(renderer, 2, { y }, { x: x + 45 });
  await say(...text.vesto1.slice(0, 1));

  // Vesto walks around the child, whichever way there is room.
  const aside = y > 140 ? y - 24 : y + 24;
  // Behind the last of them, if Tavrin is there too, and a sword's breadth away.
  const behind = x - (isTavrinAlong() ? 54 : 30);
  await vesto.walk(renderer, 2, { x: x + 24, y: aside }, { x: behind });
  // They turn to him while he looks elsewhere.
  hornkin.metadata.override = true;
  player.face = hornkin.face = 'left';
  await vesto.walk(renderer, 2, { y });
  await renderer.pause(450);
  await say(...(isKillingRoute() ? text.vesto1Two : text.vesto1.slice(1, 2)));
  await renderer.pause(650);
  await say(...text.vesto1.slice(2));
  hornkin.metadata.override = false;
  await notifier(vesto, true, 45);
  await battler.encounter(player, brumewickGroups.vesto, { notify: false });

  const { state_brumewick_vesto: state } = n;
  if (state === outcomes.killed) {
    renderer.detach('main', vesto);
    return mourn('vesto');
  }
  await say(...text.vesto2[state]);
  if (state === outcomes.bullied) {
    await vesto.walk(renderer, 5, { x: x + 180, y: 140 });
    renderer.detach('main', vesto);
    return;
  }
  await vesto.walk(renderer, 2, { y: aside }, { x: x + 45 }, place);
  brumewickStates.room('s_vesto').awake = true;
  standGuard(vesto);
}

const chat = () => say(...(brumewickStates.room('s_vesto').awake ? text.vesto3() : text.vesto3x));

const scene = held(inspect);

export function vesto(part?: 'talk'): unknown {
  if (part === 'talk') return held(chat)();
  return SAVE.data.n.plot < at.vesto && scene();
}
