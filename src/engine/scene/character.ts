import { type EntityOptions, type FaceSprites, KintarEntity } from './entity';
import type { KintarSprite } from './sprite';

/** The sprites of a character. */
export interface CharacterPreset {
  talk: FaceSprites;
  walk: FaceSprites;
  /** Whether the talking sprites also show them standing. */
  idle?: boolean;
}

export interface CharacterOptions extends EntityOptions {
  key: string;
  preset: CharacterPreset;
}

/** Somebody of the story, who looks different when they talk. */
export class KintarCharacter extends KintarEntity {
  key: string;
  preset: CharacterPreset;
  talk = false;

  constructor(options: CharacterOptions) {
    super(options);
    this.key = options.key;
    this.preset = options.preset;
  }

  override get sprite(): KintarSprite {
    return this.getSprites()[this.face];
  }

  getSprites(): FaceSprites {
    const { idle, preset, talk } = this;
    return talk || (idle && preset.idle) ? preset.talk : preset.walk;
  }

  override tick(): void {
    this.sprites = this.getSprites();
    super.tick();
  }
}
