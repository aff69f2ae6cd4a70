import { KintarCache } from '#engine/core';

/**
 * Fetches and decodes a file. After each wait it asks whether the file is still wanted, and gives up without a value
 * when it isn't.
 */
export type FileDecoder<Content> = (location: string, wanted: () => boolean) => Promise<Content | undefined>;

/**
 * Decoded files by location. Assets that name the same file share one fetch and one copy, which goes when the last of
 * them closes it. A file that can't be had is reported and replaced by the placeholder.
 */
export class FileCache<Content> extends KintarCache<string, Promise<Content>> {
  /** The file that each asset has open; an asset's source may change while it is loaded. */
  readonly #open = new Map<object, string>();

  constructor(kind: string, placeholder: Content, decode: FileDecoder<Content>) {
    super(location => {
      const content: Promise<Content> = decode(location, () => this.get(location) === content).then(
        decoded => decoded ?? placeholder,
        cause => {
          reportError(new Error(`${kind} CACHE FAILED ${location}`, { cause }));
          return placeholder;
        },
      );
      return content;
    });
  }

  open(asset: { readonly source: string }): Promise<Content> {
    this.#open.set(asset, asset.source);
    return this.of(asset.source);
  }

  close(asset: object): void {
    const location = this.#open.get(asset);
    if (location === undefined) return;
    this.#open.delete(asset);
    for (const other of this.#open.values()) if (other === location) return;
    this.delete(location);
  }
}
