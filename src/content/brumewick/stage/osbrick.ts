import { content } from '#assets';
import { characters } from '#content/common';
import type { KintarAsset } from '#engine/assets';
import type { Face, KintarCharacter } from '#engine/scene';
import { rooms, speech } from '#game/core';

type Pose = readonly [preset: keyof typeof characters, face: Face, talks: boolean];

const plain: Pose = ['osbrick', 'left', true];
const poses: Readonly<Record<string, Pose>> = {
  'p/osbrick': plain,
  x1: plain,
  x2: ['osbrickMad', 'left', true],
  // Gestures, which go on while Osbrick is silent.
  x3: ['osbrickSpecial', 'down', false],
  x4: ['osbrickSpecial', 'left', false],
};

/** A listener for the marks in spoken words that lets Osbrick act what he says. */
export const osbrickEmotes =
  (osbrick: KintarCharacter) =>
  (mark: string): void => {
    if (!Object.hasOwn(poses, mark)) return;
    const [preset, face, talks] = poses[mark];
    osbrick.preset = characters[preset];
    osbrick.face = face;
    osbrick.talk = talks;
    if (talks) return;
    const gesture = osbrick.preset.talk[face];
    gesture.enable();
    speech.targets.delete(gesture);
  };

/** Osbrick's tune, as slow as it is without him, follows a player who has killed him into the last warm house. */
export function osbrickOverride(): void {
  for (const room of rooms.values()) {
    if (room.score.music !== 'home') continue;
    room.score.music = 'osbrick';
    room.score.rate = 0.325;
    (room.preload.assets as KintarAsset[]).push(content.amOsbrick);
  }
}
