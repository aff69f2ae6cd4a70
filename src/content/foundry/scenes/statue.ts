// Two buttons in front of a statue turn out the light, if the player stands on one and Bimm or Tavrin on the other.
// Then it shows what it remembers.
import { music, musicConvolver, sounds } from '#assets';
import { bimmo, hornkinTrue, picture } from '#content/common';
import { fadeIn, hush, sayBelow, still } from '#content/common/stage';
import { isBimmAlong, isBimmHushed, isKilled, isRescue } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { type KintarAnimation, KintarObject } from '#engine/scene';
import { instance, player, type RoomKey, temporary, tracker } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { says } from '../stage/things';
import { foundryText } from '../text';

/**
 * The texts used below are either passed with a spread or handed to a helper that shows them.
 */
const text = foundryText.a_foundry;

/**
 * Pixels a figure may be off a button along each axis, so the spot is a square: at 8 to the side
 * and 8 below it still counts, at 9 it does not.
 */
const REACH = 8;

/**
 * Being in the main layer is checked first, since a companion who is not in the room still has a
 * position, which could happen to match a button.
 */
const stands = ({ x, y }: KintarObject, somebody: KintarObject): boolean =>
  renderer.layers.main.list.includes(somebody) &&
  Math.abs(somebody.x - x) <= REACH &&
  Math.abs(somebody.y - y) <= REACH;

/** Sets up the buttons, and has Bimm or Tavrin, if they are along, stand on one of them. */
export function wakeStatue(from: RoomKey): void {
  const statue = instance('main', 'statue')!.picture;
  const buttons = instance('main', 'lightswitch')!.object.children as KintarAnimation[];
  const beam = picture('iooFOverhead', { alpha: 0.15, anchor: { x: 0 }, position: { x: 200, y: 0 }, priority: 10000 });
  const hint = picture(SAVE.data.b.f_state_yibbstatue ? 'iooFPianosolution2' : 'iooFPianosolution', {
    active: true,
    alpha: 0,
    anchor: 0,
    position: { x: 200, y: 190 },
  });
  // Doubles as the sign that the light is out: `remember` sets it, `forget` clears it, and the
  // tick handler reads it so that the song starts once and not on every tick.
  let song: KintarInstance | undefined;
  let resume = () => {};

  function remember(): void {
    game.menu = false;
    statue.index = 1;
    renderer.attach('main', beam, hint);
    void hint.alpha.modulate(renderer, 2000, 0.3);
    resume = hush();
    song = fadeIn(SAVE.data.b.f_state_yibbstatue ? music.veyra : music.memory, 500);
    // No click is heard while the screen is fully black.
    if (renderer.alpha.value > 0) sounds.noise.instance(renderer);
  }

  // Runs on every tick on which a button is free, so it has to return at once when there is
  // nothing to undo. With `isHere` false it still stops the song and frees the menu, but neither
  // brings back the music that was hushed nor clicks.
  function forget(isHere = true): void {
    if (!song) return;
    song.stop();
    song = undefined;
    game.menu = true;
    statue.index = 0;
    renderer.detach('main', beam, hint);
    // Back to zero, so that the next time the hint fades in from nothing.
    hint.alpha.value = 0;
    if (!isHere) return;
    musicConvolver.value = 0;
    resume();
    const click = sounds.noise.instance(renderer);
    click.rate.value = 1.2;
  }

  const watch = new KintarObject();
  watch.on('tick', () => {
    // Frame 0 is a pressed button and frame 1 a free one. The frames are set first because the
    // next line reads them to decide whether it is dark.
    for (const button of buttons) button.index = [player, bimmo, hornkinTrue].some(who => stands(button, who)) ? 0 : 1;
    const isDark = buttons.every(({ index }) => index === 0);
    if (isDark && !song) remember();
    else if (!isDark) forget();
  });
  temporary(watch, 'main', () => forget(false));
  if (!isKilled('foundry_tibbra') && (isBimmAlong() || isRescue())) void help(from);
}

const POST = { x: 230, y: 110 };

/** Bimm comes out from behind the player, and says which button is to be whose. */
async function stepForth(): Promise<void> {
  await bimmo.walk(renderer, 2, { x: player.x + 22 });
  bimmo.face = 'left';
  player.face = 'right';
  await sayBelow(...(isBimmHushed() ? text.bimmStatueHushed : text.bimmStatue));
}

/** Bimm or Tavrin takes the other button. */
async function help(from: RoomKey): Promise<void> {
  // In a rescue Tavrin helps, otherwise Bimm. `wakeStatue` has already made sure that one of the
  // two is along.
  const friend = isRescue() ? hornkinTrue : bimmo;
  const { metadata } = friend;
  let isHere = true;
  // Registered before the first wait, so that leaving during the walk or the talk is noticed. It
  // lets go of the friend's metadata and hands him back to the tracker.
  void events.on('teleport').then(() => {
    isHere = false;
    void friend.walk(renderer);
    Object.assign(metadata, { barrier: false, interact: false, override: false });
    tracker.supplant();
  });
  metadata.barrier = metadata.override = true;
  friend.alpha.value = 1;
  // Coming from `_void` he is simply put at his post; through a door he starts on top of the
  // player and walks there.
  if (from === '_void') friend.position.set(POST);
  else {
    friend.position.set(player.position);
    if (friend === bimmo && !SAVE.data.b.f_state_bimm_statue) {
      // Set before the talk, which is thus held only once.
      SAVE.data.b.f_state_bimm_statue = true;
      await still(stepForth);
    }
    if (isHere) await friend.walk(renderer, 2, POST);
  }
  // The player may have left during the walk. Going on would then undo what the teleport handler
  // has just reset.
  if (!isHere) return;
  friend.face = 'down';
  Object.assign(metadata, says('f_statue_bimm'));
  const { x, y } = player.position;
  // A player standing where the friend has stopped would overlap him, so they are moved down by
  // exactly his height, where the two only touch.
  if (Math.abs(x - POST.x) < friend.size.x && Math.abs(y - POST.y) < friend.size.y)
    player.position.y = POST.y + friend.size.y;
}
