import { musicConvolver, musicFilter, musicRegistry } from '#assets';
import { game, renderer, rooms } from '#game/core';
import { world } from '../run/world';

export interface ResumeOptions {
  gain?: number;
  /** A factor on the rate that the room gives its music. */
  rate?: number;
  fade?: boolean;
}

/** Starts the music of the present room anew, or where `game.music_offset` tells. */
export function resumeMusic({ gain = 1, rate = 1, fade = true }: ResumeOptions = {}): void {
  const { score } = rooms.of(game.room);
  game.music?.stop();
  game.music = score.music === null ? null : musicRegistry.of(score.music).instance(renderer, game.music_offset, true);
  game.music_offset = 0;
  musicFilter.value = score.filter;
  musicConvolver.value = score.reverb;
  if (!game.music) return;
  game.music.gain.value = gain / 4;
  void game.music.gain.modulate(renderer, fade ? 300 : 0, gain);
  game.music.rate.value = score.rate * rate;
}

/** Starts the music of the room anew, as loud and as slow as the story has it. */
export const quickresume = (fade = false): void => resumeMusic({ fade, gain: world.level, rate: world.ambiance });
