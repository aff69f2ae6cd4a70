import { KintarAsset, type KintarImage, type SheetRectangle, type SpriteSheet } from '#engine/assets';
import { KintarUtils } from '#engine/core';

/** The part of a map's picture that shows one room, and where it lies in the room. */
export interface MapPart {
  area: { x: number; y: number; width: number; height: number };
  offset: SheetRectangle;
}

/** The pictures of an area's rooms, all in one image. The value tells the part of each by its tag, "r:" and the room's key. */
export class ZorvaneMap extends KintarAsset<Record<string, MapPart>> {
  constructor(
    public source: string,
    readonly image: KintarImage,
  ) {
    super();
  }

  override get value(): Record<string, MapPart> {
    return super.value ?? {};
  }

  protected override async loader(): Promise<Record<string, MapPart>> {
    const [file] = await Promise.all([KintarUtils.import(this.source), this.image.load(this)]);
    const sheet = file as SpriteSheet | null;
    const parts = sheet?.meta.frameTags.map(({ name, from }): [string, MapPart] => {
      const { frame, spriteSourceSize } = sheet.frames[from];
      return [name, { area: { x: frame.x, y: frame.y, width: frame.w, height: frame.h }, offset: spriteSourceSize }];
    });
    return Object.fromEntries(parts ?? []);
  }

  protected override unloader(): void {
    this.image.unload(this);
  }
}
