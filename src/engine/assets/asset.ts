/**
 * A file of the game, or a group of them, that is loaded while somebody owns it. Rooms, battles and menus are the
 * owners: they load what they need when they begin and unload it when they end.
 */
export class KintarAsset<Value = unknown> {
  /** The assets that hold a value, in the order in which they arrived. */
  static readonly tracked = new Set<KintarAsset>();

  /** The assets that were loaded for their own sake, as opposed to those that only serve an owner. */
  static collect(): KintarAsset[] {
    const roots: KintarAsset[] = [];
    const visited = new Set<object>();
    const visit = (asset: KintarAsset) => {
      if (visited.has(asset)) return;
      visited.add(asset);
      if (asset.owners.includes(asset)) roots.push(asset);
      for (const owner of asset.owners) if (owner instanceof KintarAsset) visit(owner);
    };
    for (const asset of KintarAsset.tracked) visit(asset);
    return roots;
  }

  /** Loads everything anew, from the files that the assets name by now. Whatever fails is reported and left out. */
  static async reload(): Promise<void> {
    const roots = KintarAsset.collect();
    for (const root of roots) root.unload();
    await Promise.all(roots.map(root => root.load().catch(reportError)));
  }

  /** Shown in diagnostics only. */
  name = 'UNKNOWN';
  owners: object[] = [];
  /** The load under way or done, shared by all owners; none while the asset is unloaded. */
  promise: Promise<void> | undefined;
  /** What `value` gives, without the report when there is nothing yet. */
  _value: Value | undefined;

  get loaded(): boolean {
    return this._value !== undefined;
  }

  /** Reading this before the asset has loaded is a mistake: it gets reported, and the reader carries on without. */
  get value(): Value | undefined {
    if (!this.loaded) {
      const error = new Error(`UNLOADED ASSET ${this.name}`);
      queueMicrotask(() => reportError(error));
    }
    return this._value;
  }

  /** Completes when the asset has loaded, or would have if nobody had released it in the meantime. */
  load(owner: object = this): Promise<void> {
    if (!this.owners.includes(owner)) this.owners.push(owner);
    this.promise ??= this.#begin();
    return this.promise;
  }

  /** Lets go of the asset; the last owner to do so releases it. */
  unload(owner: object = this): void {
    const index = this.owners.indexOf(owner);
    if (index !== -1) this.owners.splice(index, 1);
    if (this.owners.length > 0) return;
    const value = this._value;
    this._value = undefined;
    this.promise = undefined;
    KintarAsset.tracked.delete(this);
    this.unloader(value);
  }

  /** Fetches the value; each kind of asset has its own way. */
  protected async loader(): Promise<Value | undefined> {
    return undefined;
  }

  /** Called with a value that has arrived while it was still wanted. */
  protected arrived(_value: Value | undefined): void {}

  /** Gives back what loading took; there is no value when the asset is released before it has arrived. */
  protected unloader(_value: Value | undefined): void {}

  #begin(): Promise<void> {
    const loading: Promise<void> = this.loader().then(value => {
      // Released meanwhile, and perhaps loaded again from another file: this value comes too late.
      if (this.promise !== loading) return;
      this._value = value;
      KintarAsset.tracked.add(this);
      this.arrived(value);
    });
    return loading;
  }
}
