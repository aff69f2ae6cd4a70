/*
 * Loads a group by becoming an owner of each member, so a member that somebody else also holds
 * outlives the group.
 */
import { KintarAsset } from './asset';

/** Assets that are loaded and released together. */
export class KintarInventory<
  Members extends readonly KintarAsset[] = readonly KintarAsset[],
> extends KintarAsset<Members> {
  readonly assets: Members;

  constructor(...assets: Members) {
    super();
    this.assets = assets;
  }

  /** The members, loaded or not. */
  override get value(): Members {
    return this.assets;
  }

  protected override async loader(): Promise<Members> {
    await Promise.all(this.assets.map(asset => asset.load(this)));
    return this.assets;
  }

  /**
   * Works before the members have arrived too, as `load` enters the owner at once.
   */
  protected override unloader(): void {
    for (const asset of this.assets) asset.unload(this);
  }
}
