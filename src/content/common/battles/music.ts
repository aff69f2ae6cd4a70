// The music of ordinary fights: another once the area is nearly empty.
import { music } from '#assets';
import { antiAteThreshold, ateThreshold, battler } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';

/** Starts the music that the state of the area calls for. */
export function standardMusic(): void {
  const song = (ateThreshold() ? music.battle2 : music.battle1).instance(renderer);
  if (!ateThreshold() && antiAteThreshold()) song.rate.value *= 0.8;
  battler.music = song;
}

/** Starts it anew if it has stopped. */
export function autoMusic(): void {
  if (battler.music?.stopped) standardMusic();
}

export function endMusic(): void {
  battler.music?.stop();
}

/** The blow after which an area counts as empty cuts the music short; the others fight on to another. */
export function cutShort({ opponent }: BattleEntry): void {
  if (!opponent.metadata.automusic || battler.alive.length < 2) return;
  if (ateThreshold(1) !== ateThreshold() || antiAteThreshold(1) !== antiAteThreshold()) endMusic();
}
