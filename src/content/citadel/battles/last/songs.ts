// The songs of the last fight. Each goes round in its own loop, and one of them goes on where the fight has got to.
import { music } from '#assets';
import { haveAllFled } from '#content/common/story/run';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';

export interface Song {
  song: KintarDaemon;
  /** Beats a minute. */
  tempo: number;
  /** The beats between which it goes round. */
  loop: readonly [from: number, to: number];
  /** The beat that it begins at. */
  start?: number;
}

export function playLoop({ loop, song, start = 0, tempo }: Song): KintarInstance {
  const beat = 60 / tempo;
  const playing = song.instance(renderer, start * beat, true);
  const { source } = playing;
  if (source) [source.loopStart, source.loopEnd] = loop.map(beats => beats * beat);
  battler.music = playing;
  return playing;
}

/** Tavrin has grown beyond everything. */
export const azMusicDespair = (): KintarInstance => playLoop({ loop: [64, 96], song: music.despair, tempo: 180 });

/** Plays the song for a player who has got up again: one for saving everybody, another one for going on hitting. */
export const azMusicHyper = (): KintarInstance =>
  playLoop(
    haveAllFled()
      ? { loop: [256, 320], song: music.despair2, tempo: 180 }
      : { loop: [48, 376], song: music.savetheworld, tempo: 165 },
  );

/** The beat from which the last song goes on: that of the first row whose `before` is above the present stage. */
const sections: readonly (readonly [before: number, beat: number])[] = [
  [trueEnding.plea, 0],
  [trueEnding.thirdPlea, 32],
  [trueEnding.fifthPlea, 64],
  [trueEnding.breakdown, 96],
  [trueEnding.last, 128],
];

export function azMusicEmotion(): void {
  const [, start] = sections.find(([before]) => SAVE.flag.n.pacifist_marker < before) ?? [0, 192];
  const { gain } = playLoop({ loop: [224, 256], song: music.emotion, start, tempo: 88 });
  if (start === 0) return;
  const full = gain.value;
  gain.value = 0;
  void gain.modulate(renderer, 300, full);
}
