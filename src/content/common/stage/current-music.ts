import { music } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { epilogue, quickresume, world } from '#framework';
import { game, renderer } from '#game/core';
import { haveAllFled, isOver, isRescue } from '../story/run';

declare module '#game/core/events' {
  interface GameEvents {
    /** The field has opened, and one piece begins that plays in all rooms. Whatever the player has left on goes off. */
    'story-end': [];
  }
}

/** After the end of the story one piece plays in all rooms. */
function epilogueSong(): KintarInstance | undefined {
  if (!isOver()) return undefined;
  return (isRescue() ? music.uwa : music.reunited).instances[0];
}

/** Lets that piece begin, softly. */
export function startEpilogue(): void {
  const song = epilogue();
  song.gain.value = 0;
  void song.gain.modulate(renderer, 300, song.daemon.gain);
}

/** What is heard at the moment, unless a scene has brought something of its own. */
export const currentMusic = (): KintarInstance | null | undefined => epilogueSong() ?? game.music;

/** Holds whatever plays where it is, until the function that it gives is called. */
export function holdMusic(): () => void {
  currentMusic()?.rate.set(0);
  return () => {
    const song = epilogueSong();
    if (!song) game.music?.rate.set(world.ambiance);
    else song.rate.value = song.daemon.rate * (haveAllFled() && !isRescue() ? 0.4 : 1);
  };
}

/** Silences whatever plays, until the function that it gives is called. */
export function hush(): () => void {
  const song = epilogueSong();
  if (!song) {
    game.music?.stop();
    return () => quickresume(true);
  }
  const resume = holdMusic();
  song.gain.value = 0;
  return () => {
    resume();
    void song.gain.modulate(renderer, 300, song.daemon.gain);
  };
}
