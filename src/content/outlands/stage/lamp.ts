// The lamp in the child's room. The room has its tune in two versions that play at once, one of them unheard.
import { music, sounds } from '#assets';
import { dim } from '#content/common/party';
import type { KintarInstance } from '#engine/audio';
import { instance, player, type RoomKey, world } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsStates } from '../states';

/** Milliseconds for a fade between silence and full volume. */
const FADE = 300;

const heard = (song: KintarInstance | null | undefined) => Boolean(song && song.gain.value > 0);

/** Fades a song from its present volume to another, always at the same speed. */
function fade(song: KintarInstance | null | undefined, level: number): Promise<void> | undefined {
  if (!song) return undefined;
  const way = world.level > 0 ? Math.abs(level - song.gain.value) / world.level : 0;
  return song.gain.modulate(renderer, way * FADE, level);
}

function showDark(): void {
  const isDark = SAVE.data.b.w_state_lamp;
  const cover = instance('below', 'coverdark');
  if (cover) cover.object.alpha.value = isDark ? 1 : 0;
  // The cover lies under those who are in the room.
  rooms.of('w_morvena_tavrin').metadata.dark02 = isDark;
  dim(player);
}

/** The song that fits the room as it is, lit or dark, and the other one, which is silent. */
export function tunes(): readonly [
  heard: KintarInstance | null | undefined,
  silent: KintarInstance | null | undefined,
] {
  const dark = outlandsStates.script('morvena_tavrin_lamp').music;
  return SAVE.data.b.w_state_lamp ? [dark, game.music] : [game.music, dark];
}

/** Whether somebody's death has given the house another tune. That one has no dark version. */
const isMourning = () => rooms.of('w_morvena_tavrin').score.music !== 'home';

function switchLamp(): void {
  const { b } = SAVE.data;
  b.w_state_lamp = !b.w_state_lamp;
  showDark();
  if (!game.music || isMourning()) return;
  const [next, last] = tunes();
  // If a scene has silenced both, neither begins.
  if (!heard(last)) return;
  void fade(next, world.level);
  void fade(last, 0);
}

/** Turns the lamp out without a click, if it is on. */
export function lampOut(): void {
  if (!SAVE.data.b.w_state_lamp) switchLamp();
}

export function clickLamp(how?: string): void {
  if (how !== 'silent') sounds.noise.instance(renderer);
  switchLamp();
}

/** Sets the room up as the lamp left it. */
export function enterBedroom(from: RoomKey): void {
  showDark();
  const { b } = SAVE.data;
  const awake = from === '_void';
  if (!(game.music || awake) || isMourning()) return;
  const dark = music.homeAlt.instance(renderer, game.music?.position ?? 0);
  dark.gain.value = 0;
  dark.rate.value = world.ambiance;
  outlandsStates.script('morvena_tavrin_lamp').music = dark;
  if (b.w_state_lamp) {
    if (!game.music || heard(game.music)) {
      void fade(dark, world.level);
      void fade(game.music, 0);
    }
    if (awake) void playUnheard();
  }
  void leaveWith(dark);
}

/** Starts the tune of the lit room silently, beside the dark one that a child hears who wakes up in the dark. */
async function playUnheard(): Promise<void> {
  world.cutscene_override = true;
  resumeHome(0);
  await renderer.post();
  world.cutscene_override = false;
}

/** Starts the room's music silently, at this position. */
export function resumeHome(position: number): void {
  game.music = music.home.instance(renderer, position, true);
  game.music.gain.value = 0;
  game.music.rate.value = world.ambiance;
}

async function leaveWith(dark: KintarInstance): Promise<void> {
  const [, to] = await events.on('teleport-start');
  if (SAVE.data.b.w_state_lamp && heard(dark)) {
    if (to !== '_void') void fade(game.music, world.level);
    await fade(dark, 0);
  }
  dark.stop();
}
