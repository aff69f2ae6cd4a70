// Osbrick waits at the door of Nereth, the captain, until the player calls on her with him.
import { music, sounds } from '#assets';
import { characters, picture } from '#content/common';
import { fadeAway, fadeIn, fadeOut, held, runTo, type Scenes, say, walkRoute } from '#content/common/stage';
import { isBrumewickWarnedOrDead, isKillingRoute, isOsbrickDoomed } from '#content/common/story/run';
import { awaitsGuest } from '#content/common/story/visit';
import { FEET, type KintarAnimation, type KintarCharacter } from '#engine/scene';
import { character, choicer, instance, player, type RoomKey, teleporter, temporary, ultimaFacer } from '#framework';
import { events, game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { destroyHouse } from '../../stage';
import { plays } from '../../stage/things';
import { foundryStates } from '../../states';
import { isWelcome } from '../../story';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

const PACE = 3;

/**
 * Looked up anew on each call, since the instance belongs to the room. Both lookups expect to be
 * used in front of the house.
 */
const doorway = () => instance('main', 'f_nrtdate_barrier')!.box('barrier')!;
const door = () => instance('main', 'f_nereth_door')!.picture;

/** Opens the doorway, or shuts it for good once the house is destroyed. */
function setOpen(isOpen: boolean): void {
  const args = ['f_kitchen', 'up', '160', '230'] satisfies [RoomKey, Facing, ...string[]];
  // Barrier and trigger are always opposites: a shut doorway blocks and leads nowhere, an open one
  // lets the player through to the kitchen.
  Object.assign(doorway().metadata, { args, barrier: !isOpen, name: 'teleport', trigger: isOpen });
}

export function dressFront(): void {
  if (SAVE.data.n.plot_date >= evening.captain) {
    destroyHouse();
    // Only the saved date decides this, so the house is a ruin again on each later visit, and
    // Osbrick isn't placed.
    setOpen(false);
  } else if (awaitsGuest() && !foundryStates.room('f_nereth').entered) placeOsbrick();
}

function placeOsbrick(): void {
  const state = foundryStates.room('f_nereth');
  const osbrick = character('osbrick', characters.osbrick, { x: 160, y: 152 }, 'up', {
    anchor: FEET,
    metadata: plays('nrtdate'),
    size: { x: 25, y: 5 },
  });
  // callOn and examineDoor both take this reference as the sign that Osbrick is here, so it is
  // cleared when he is taken away.
  state.osbrdater = temporary(osbrick, 'main', () => {
    state.osbrdater = undefined;
  });
  // Kept in the state of the room because callOn has to fade it out after the knock.
  if (isWelcome()) state.trueMusic = playPiano();
}

/** Nereth practices, and nothing else is to be heard in front of her house. */
function playPiano() {
  teleporter.nomusic = true;
  void game.music?.gain.modulate(renderer, 300, 0);
  const piano = fadeIn(music.nerethpiano);
  // Not awaited: the piano plays on until the player leaves, and the caller gets it at once.
  void events.on('teleport-start').then(() => fadeOut(piano));
  return piano;
}

/** The player steps behind Osbrick, so that nobody sees them from the door. */
async function hideBehind({ x, y }: KintarCharacter): Promise<void> {
  const isBetween = player.y <= 125 && Math.abs(player.x - x) < 20;
  // Osbrick is in the way of a player who stands between him and the door, so they first step out
  // to their own side. With Osbrick at 160 by 152, a player at x 150 goes to x 140, then down to y
  // 162, and then in to x 160.
  if (isBetween) await player.walk(renderer, PACE, { x: player.x < x ? x - 20 : x + 20 });
  await player.walk(renderer, PACE, { y: y + 10 }, { x });
  player.face = 'up';
}

/** Osbrick does something for which he has a picture of its own. */
async function act(osbrick: KintarCharacter, look: KintarAnimation, play: () => Promise<unknown>): Promise<void> {
  // The picture takes his place for as long as the play lasts, so that he is never seen twice.
  // Both stand on the same position.
  renderer.detach('main', osbrick);
  renderer.attach('main', look);
  await play();
  renderer.detach('main', look);
  renderer.attach('main', osbrick);
}

async function showPresent(osbrick: KintarCharacter): Promise<void> {
  const { position } = osbrick;
  const look = picture('iocOsbrickPresent2', { anchor: FEET, position }) as KintarAnimation;
  await act(osbrick, look, async () => {
    await say(...text.nrtdate2a);
    await runTo(look, 4);
    await renderer.pause(1400);
    await say(...text.nrtdate2b);
    // The same frames by hand and backwards, as he hides the present again: from frame 4 it takes
    // four steps of 250 ms, one second.
    while (look.index > 0) {
      await renderer.pause(250);
      look.index--;
    }
  });
}

async function callOn(): Promise<void> {
  const state = foundryStates.room('f_nereth');
  const osbrick = state.osbrdater;
  const { n } = SAVE.data;
  if (!osbrick || state.entered) return;
  osbrick.face = ultimaFacer(osbrick);
  await say(...(n.plot_date < evening.atHerDoor ? text.nrtdate0() : text.nrtdate0x()));
  // The date never goes back, even if he is spoken to again later. Reaching it also keeps ringUp
  // from calling.
  n.plot_date = Math.max(n.plot_date, evening.atHerDoor);
  // Without a welcome the talk ends here, and the choice isn't looked at.
  if (!isWelcome()) return;
  if (choicer.result !== 0) return say(...text.nrtdate1b());
  // Set before the first wait of the visit. It keeps callOn from starting twice, dressFront from
  // placing Osbrick again, and examineDoor from speaking once he is gone.
  state.entered = true;
  await say(...text.nrtdate1a);
  osbrick.metadata.interact = false;
  osbrick.face = 'up';
  await hideBehind(osbrick);
  await renderer.pause(1400);
  await showPresent(osbrick);
  await renderer.pause(1400);

  const { position } = osbrick;
  const knocking = picture('iocOsbrickKnock', { active: true, anchor: FEET, position }) as KintarAnimation;
  await act(osbrick, knocking, async () => {
    sounds.knock.instance(renderer);
    await renderer.pause(1000);
  });
  await renderer.pause(600);
  await fadeOut(state.trueMusic);
  await renderer.pause(2000);
  await welcome(osbrick);
  // Comes last, when welcome has already opened the doorway.
  n.plot_date = evening.doorOpen;
}

async function welcome(osbrick: KintarCharacter): Promise<void> {
  // Not awaited yet, because the sound and the captain have to come in while the door is still
  // moving, from frame 3 on. It is awaited below, before anybody speaks.
  const opening = runTo(door(), 7);
  await renderer.when(() => door().index >= 3);
  sounds.electrodoor.instance(renderer);
  // Nereth is taller than her door, and would be seen over it before.
  const captain = character('nereth', characters.nerethDate, { x: 160, y: 115 }, 'down', {}, null);
  temporary(captain, 'main');
  await opening;
  await renderer.pause(1200);
  await say(...text.nrtdate3);
  // He makes room to the left, and returns to the middle only when the captain has faded from the
  // doorway.
  await walkRoute(osbrick, PACE, 'left 130', 'right');
  await say(...text.nrtdate4());
  captain.face = 'up';
  await fadeAway(captain);
  await walkRoute(osbrick, PACE, 'right 160', 'up 117');
  // He fades right where the player has to pass next, so he must not block the way.
  osbrick.metadata.barrier = false;
  await fadeAway(osbrick);
  setOpen(true);
}

async function examineDoor(): Promise<void> {
  const { b, n } = SAVE.data;
  if (n.plot_date >= evening.captain) return say(...text.nerethhouse2());
  const { entered, osbrdater } = foundryStates.room('f_nereth');
  // Nothing is said while Osbrick waits here or once the visit has begun.
  if (osbrdater || entered) return undefined;
  if (n.plot === at.captainHunts) b.f_state_nerethcheck = true;
  return say(...text.nerethhouse1);
}

/** Osbrick can't wait to tell that Nereth is at home, or that she isn't. */
async function ringUp(): Promise<void> {
  const { b, n } = SAVE.data;
  // The call needs the captain's part of the plot to be reached and none of the three darker turns
  // of the story to apply.
  const isSettled = n.plot >= at.captain && !isKillingRoute() && !isBrumewickWarnedOrDead() && !isOsbrickDoomed();
  // If the player can't move just now, the call isn't used up, and a later trigger can still bring
  // it.
  if (b.kitchencall || !isSettled || n.plot_date >= evening.atHerDoor || !game.movement) return;
  // Set before the talk is awaited, so that another trigger during the call does nothing.
  b.kitchencall = true;
  sounds.phone.instance(renderer);
  await say(...text.kitchencall());
}

export const frontDoor = {
  kitchencall: ringUp,
  nerethhouse: held(examineDoor),
} satisfies Scenes;

export const knock = held(callOn);
