// Sullimoop's stereo, whose songs go on playing at his place until the player turns them off.
import { music, sounds } from '#assets';
import { ulneth } from '#content/common';
import { fadeIn, fadeOut, held, hush, type Scenes, say } from '#content/common/stage';
import { isOver, isSullimoopHurt, isVexalonOffAir } from '#content/common/story/run';
import type { KintarAsset, KintarInventory } from '#engine/assets';
import type { KintarCharacter } from '#engine/scene';
import { choicer, teleporter } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { foundryStates } from '../states';
import { ghostpartyCondition } from '../story';
import { foundryText } from '../text';

const text = foundryText.a_foundry;

const home = () => foundryStates.room('f_sullimoop');

type Number = 1 | 2 | 3;

const songs = { 1: music.spooktune, 2: music.spookwave, 3: music.spookwaltz };
const remarks = { 1: () => text.moopmusic3a, 2: () => text.moopmusic3b, 3: () => text.moopmusic3c };
const guests = { 1: () => text.ghostpartymusic1, 2: () => text.ghostpartymusic2, 3: () => text.ghostpartymusic3 };

const chosen = () => songs[SAVE.data.n.state_foundry_moopmusic as Number];

/** Adds the chosen song to what is loaded with Sullimoop's room, or removes it. */
export function updateSpooktunes(remove = false): [preload: KintarInventory, song: KintarAsset] {
  const { preload } = rooms.of('f_sullimoop');
  const assets = preload.assets as KintarAsset[];
  const { audio } = chosen();
  const place = assets.indexOf(audio);
  if (remove && place !== -1) assets.splice(place, 1);
  else if (!remove && place === -1) assets.push(audio);
  return [preload, audio];
}

/** Turns it off, wherever the player is. */
export function turnOffStereo(): void {
  if (SAVE.data.n.state_foundry_moopmusic === 0) return;
  const [owner, song] = updateSpooktunes(true);
  SAVE.data.n.state_foundry_moopmusic = 0;
  song.unload(owner);
}

/** In a loaded game, gets the song ready that was left on. */
export function resumeStereo(): void {
  if (SAVE.data.n.state_foundry_moopmusic > 0 && !isVexalonOffAir()) updateSpooktunes();
}

/** Mutes the song of Nereth's hunt while the stereo plays, or brings it back. */
const quietenChase = (gain: 0 | 1) => ulneth.metadata.chaser?.gain.modulate(renderer, gain && 300, gain);

/** Plays the chosen song for as long as the player is there. */
export function sullimusic(state = home()): void {
  void quietenChase(0);
  const resume = hush();
  const song = fadeIn(chosen());
  const leave = events.on('teleport-start').then(() => {
    if (state.customs !== song) return;
    void fadeOut(song);
    void quietenChase(1);
  });
  state.customs = song;
  state.resume = resume;
  void Promise.all([leave, events.on('teleport')]).then(() => {
    if (state.customs !== song) return;
    state.customs = undefined;
    // Every other room has music of its own.
    if (isOver()) resume();
  });
}

async function turnTo(host: KintarCharacter | undefined, face: 'left' | 'up', ...lines: string[]): Promise<void> {
  if (host) host.face = 'left';
  await renderer.pause(850);
  await say(...lines);
  if (host) host.face = face === 'up' ? 'up' : 'down';
}

/** A player who comes back hears what was left on. */
export async function keepPlaying(): Promise<void> {
  if (SAVE.data.n.state_foundry_moopmusic === 0 || isVexalonOffAir()) return;
  teleporter.nomusic = true;
  const [owner, song] = updateSpooktunes();
  await song.load(owner);
  if (game.room === 'f_sullimoop') sullimusic();
}

/** Sullimoop and his guests have something to say about each song, once. */
async function discuss(number: Number): Promise<void> {
  const { b, n } = SAVE.data;
  const { finalghost, moopie } = home();
  const heard = () => ([1, 2, 3] as const).filter(song => b[`f_state_moopmusic${song}`]).length;
  const before = heard();
  if (ghostpartyCondition() && !b[`f_state_moopmusic${number}x`]) {
    b[`f_state_moopmusic${number}x`] = true;
    await turnTo(number === 1 ? finalghost : undefined, 'up', ...guests[number]());
  }
  if (b[`f_state_moopmusic${number}`] || n.state_foundry_moopdate === outcome.foundry_moopdate.over) return;
  b[`f_state_moopmusic${number}`] = true;
  if (!moopie) return;
  if (!isSullimoopHurt()) await turnTo(moopie, 'left', ...remarks[number]());
  if (before === 2 && heard() === 3) await turnTo(moopie, 'left', ...text.moopmusic3d);
}

const click = () => sounds.equip.instance(renderer).rate.set(1.25);

async function choose(): Promise<void> {
  await say(...text.moopmusic1());
  const number = choicer.result + 1;
  if (number > 3) return;
  SAVE.data.n.state_foundry_moopmusic = number;
  const [owner, song] = updateSpooktunes();
  await Promise.all([song.load(owner), say(...text.moopmusic1y)]);
  click();
  sullimusic();
  await discuss(number as Number);
}

async function stop(): Promise<void> {
  await say(...text.moopmusic2());
  if (choicer.result !== 0) return;
  click();
  const state = home();
  state.customs?.stop();
  state.customs = undefined;
  turnOffStereo();
  void quietenChase(1);
  if (SAVE.data.n.plot !== at.captainHunts) state.resume?.();
}

async function useStereo(): Promise<void> {
  if (isVexalonOffAir()) return say(...text.moopmusic0);
  await (SAVE.data.n.state_foundry_moopmusic === 0 ? choose() : stop());
}

export const stereo = { moopmusic: held(useStereo) } satisfies Scenes;
