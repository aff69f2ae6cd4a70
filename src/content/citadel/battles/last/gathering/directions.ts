// Stage directions: what a figure does without a word.
import type { KintarAsset } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import type { PointLike } from '#engine/core';
import { antifreeze, battler } from '#framework';
import { renderer, speech } from '#game/core';
import { type FriendKey, friend } from '../cast';
import type { Action, Cue, Stage, Who } from './stage';

interface Entrance {
  /** Their place between the others, the higher the nearer. */
  priority?: number;
  mirrored?: boolean;
}

/** A friend stands somewhere, with that expression. */
export const enter =
  (who: FriendKey, face: number, position: PointLike, { mirrored = false, priority }: Entrance = {}): Action =>
  stage => {
    const { body } = friend(who, face);
    body.position.set(position);
    if (mirrored) body.scale.x = -1;
    stage.bring(who, body, priority);
  };

export const leave =
  (who: Who): Action =>
  stage =>
    stage.takeAway(who);

/** Whoever says nothing shows what they think of it. */
export const look =
  (who: FriendKey, face: number): Action =>
  () => {
    speech.emoters[who].index = face;
  };

/** Whoever stands in front of the others, and what they say, would cover half of the player's HP. */
export const hideHealth: Action = () => {
  void battler.alpha.modulate(renderer, 300, 0);
};
export const showHealth: Action = () => {
  void battler.alpha.modulate(renderer, 300, 1);
};

/** Goes from place to place, so many pixels a tick. */
export const walk =
  (who: Who, speed: number, ...places: PointLike[]): Action =>
  stage =>
    stage.who(who).position.step(renderer, speed, ...places);

export const slide =
  (who: Who, ms: number, place: PointLike): Action =>
  stage =>
    stage.who(who).position.modulate(renderer, ms, place);

/** Several things at once; the next cue waits for the last of them. */
export const together =
  (...scenes: Cue[][]): Action =>
  stage =>
    Promise.all(scenes.map(cues => stage.play(cues)));

/** Goes on in the background. */
export const meanwhile =
  (...cues: Cue[]): Action =>
  stage => {
    void stage.play(cues);
  };

/** Waits for so many milliseconds, and until the assets have loaded. */
export const ready =
  (ms: number, ...assets: KintarAsset[]): Action =>
  () =>
    antifreeze([...assets.map(asset => asset.load()), renderer.pause(ms)]);

/** Begins to load what is needed later. */
export const fetch =
  (...assets: KintarAsset[]): Action =>
  () => {
    for (const asset of assets) void asset.load();
  };

export const release =
  (...assets: KintarAsset[]): Action =>
  () => {
    for (const asset of assets) asset.unload();
  };

export const song =
  (piece: KintarDaemon): Action =>
  stage => {
    stage.song?.stop();
    stage.song = piece.instance(renderer);
  };

/** Changes how loud and how fast the song is, as shares of what is usual. */
export const tune =
  (ms: number, change: { gain?: number; rate?: number }): Action =>
  ({ song }: Stage) => {
    if (!song) return undefined;
    const { gain, rate } = song.daemon;
    const changes = [
      change.gain === undefined ? undefined : song.gain.modulate(renderer, ms, change.gain * gain),
      change.rate === undefined ? undefined : song.rate.modulate(renderer, ms, change.rate * rate),
    ];
    return Promise.all(changes);
  };

export const silence: Action = stage => {
  stage.song?.stop();
  stage.song = undefined;
};
