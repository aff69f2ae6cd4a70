import { content } from '#assets';
import { sayAbove, wait } from '#content/common/stage';
import { haveAllFled } from '#content/common/story/run';
import { notifier, player, reached, waterpour } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import { comeClose } from './closeness';
import { begin, isBefore } from './parts';
import type { Stage, Tavrin } from './stage';

const text = citadelText.a_citadel.story;

/** Where the child stands after Tavrin's embrace. */
const NEAR = 120;
/** The step of the embrace from which on they hold each other. */
const HELD = 8;

/** Tavrin has been struck, and steps back from a raised hand. */
async function shrink(tavrin: Tavrin): Promise<void> {
  const walk = player.walk(renderer, 3, { x: NEAR });
  await renderer.when(() => player.x < 130);
  void notifier(tavrin);
  tavrin.extrapolate = false;
  tavrin.enable(15);
  await Promise.all([walk, tavrin.position.modulate(renderer, 500, { x: tavrin.x - 10 })]);
  tavrin.reset();
  tavrin.extrapolate = true;
  await sayAbove(...text.sad6());
  await wait(1000);
}

/** The child goes back without turning away. */
async function stepBack(): Promise<void> {
  player.face = 'left';
  player.puppet = true;
  player.sprite.enable(10);
  await renderer.when(subtick => {
    if (!subtick) player.position.x = Math.min(player.x + 1.5, NEAR);
    return player.x >= NEAR;
  });
  player.sprite.reset();
  player.puppet = false;
}

/** They hold each other for as long as the player holds the key. */
async function hold(tavrin: Tavrin): Promise<void> {
  await player.walk(renderer, 3, { x: tavrin.x + 4.5 });
  await wait(233);
  player.alpha.value = 0;
  tavrin.use(content.iocTavrinHug2).enable();
  await renderer.when(() => reached(tavrin, HELD));
  const goBack = comeClose(tavrin.position);
  await wait(3000);
  await sayAbove(...text.sad6());
  await wait(3000);
  if (keys.interactKey.active()) await keys.interactKey.on('up');

  // The same backwards, and slower.
  const farewell = goBack();
  Object.assign(tavrin, { extrapolate: false, index: HELD - 1, reverse: true, step: 0 });
  tavrin.enable(19);
  await renderer.when(() => tavrin.index === 0);
  Object.assign(tavrin.disable(), { extrapolate: true, reverse: false });
  await wait(633);
  tavrin.pose(content.iocTavrinBow);
  player.alpha.value = 1;
  await Promise.all([farewell, wait(2000)]);
  await stepBack();
}

/** What follows if the child wants to hold Tavrin, and what he has to say to that. */
export async function embrace({ tavrin }: Stage): Promise<void> {
  if (!SAVE.flag.b.pacifist_marker_comfort) return;
  if (isBefore('thanks')) {
    if (SAVE.data.b.water) await waterpour();
    player.priority.value = player.y + 10;
    await (haveAllFled() ? shrink(tavrin) : hold(tavrin));
    player.priority.value = 0;
  }
  await wait(1000);
  begin('thanks');
  await tavrin.say(...text.sad7());
  await wait(2500);
}
