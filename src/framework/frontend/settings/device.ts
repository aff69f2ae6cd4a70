// Brings the running program in line with the settings, which belong to the device and outlast the program.
import { colorModes, musicMixer, soundMixer, sounds } from '#assets';
import { KintarRenderer } from '#engine/scene';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { gamepadder } from '../../controls/pad/gamepadder';
import { frontEnd } from '../state';
import { refreshAssets } from './refresh';

export const hundredths = (value: number): number => Math.round(value * 100) / 100;

const channels = {
  Music: { mixer: musicMixer, option: '$option_music', probe: sounds.menuMusic },
  SFX: { mixer: soundMixer, option: '$option_sfx', probe: sounds.menu },
} as const;

export type Channel = keyof typeof channels;

export function updateVolume(channel: Channel): void {
  const { mixer, option } = channels[channel];
  const muted = SAVE.flag.b[option];
  // The settings store one minus the volume.
  const volume = hundredths(1 - SAVE.flag.n[option]);
  frontEnd[`mute${channel}`] = muted;
  frontEnd[`volume${channel}`] = volume;
  // The ear hears less of a difference between loud sounds than between quiet ones.
  mixer.value = muted ? 0 : volume ** 1.5;
}

/** Lets the player hear the new volume. */
export function testVolume(channel: Channel): void {
  updateVolume(channel);
  channels[channel].probe.instance(renderer);
}

export function toggleMute(channel: Channel): void {
  const { option } = channels[channel];
  SAVE.flag.b[option] = !SAVE.flag.b[option];
  testVolume(channel);
}

export function turnVolume(channel: Channel, step: number): void {
  const old = frontEnd[`volume${channel}`];
  const volume = Math.min(Math.max(old + step, 0), 1);
  if (frontEnd[`mute${channel}`] || volume === old) return;
  SAVE.flag.n[channels[channel].option] = hundredths(1 - volume);
  testVolume(channel);
}

export function updateEpilepsy(): void {
  renderer.shake_limit = SAVE.flag.b.$option_epilepsy ? 1 : Infinity;
}

export function updateFancy(): void {
  KintarRenderer.fancy = SAVE.flag.b.$option_fancy;
}

export function updateDeadzone(): void {
  gamepadder.deadzone = SAVE.flag.n.$option_deadzone;
}

export function updateColoredSprite(): void {
  colorModes.updateMode(SAVE.flag.s.$option_colorMode);
  void refreshAssets();
}
