// Osbrick, Tibbra and the others who are left come down to the core.
import { content, music } from '#assets';
import { characters, survivors } from '#content/common';
import { sayAbove } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import { FEET, KintarAnimation } from '#engine/scene';
import { character, temporary } from '#framework';
import { renderer } from '#game/core';
import type { Core } from './core';

export type Look = 'ionFTibbra' | 'ionFTibbraBack' | 'ionODummyGlad' | 'ionODummySad' | 'ionODummyShock';
export const show = (sprite: KintarAnimation, look: Look) => sprite.use(content[look]);

/** What all of them see and hear. */
export class Scene {
  readonly osbrick = temporary(character('osbrick', characters.osbrick, { x: 250, y: 640 }, 'up', {}, null), 'main');
  readonly dummy = temporary(
    new KintarAnimation({
      active: true,
      anchor: FEET,
      position: { x: 270, y: 640 },
      resources: content.ionODummyGlad,
    }),
    'main',
  );
  readonly alive = survivors();
  readonly song: KintarInstance;

  constructor(readonly core: Core) {
    this.song = music.scramble.instance(renderer);
    this.song.gain.value = 0;
  }

  raiseSong(): void {
    void this.song.gain.modulate(renderer, 1000, music.scramble.gain);
  }

  async riseDummy(): Promise<void> {
    await this.dummy.position.step(renderer, 3, { y: 550 });
  }

  /** The last thing that anybody says, before it happens. */
  async hearLast(...lines: string[]): Promise<void> {
    this.song.stop();
    await sayAbove(...lines);
  }
}
