/*
 * Assets whose content comes as JSON or text. The classes only supply `loader`; owners, the shared
 * promise and the release come from `KintarAsset`, so unloading merely drops the value. A changed
 * `source` takes effect at the next load.
 */
import { KintarUtils } from '#engine/core';
import { KintarAsset } from './asset';

/** A JSON document. */
export class KintarData<Value = unknown> extends KintarAsset<Value> {
  constructor(public source: string) {
    super();
  }

  protected override async loader(): Promise<Value | undefined> {
    // A document that is just `null` becomes undefined, so the asset still counts as unloaded
    // after loading.
    return ((await KintarUtils.import(this.source)) as Value | null) ?? undefined;
  }
}

/** A table of plain cells: one line a row, ";" between the cells. */
export class KintarDataCSV extends KintarAsset<string[][]> {
  constructor(public source: string) {
    super();
  }

  protected override async loader(): Promise<string[][]> {
    const text = await KintarUtils.xhr(this.source, 'text');
    // A final newline adds a row: "a;b\n" gives [['a', 'b'], ['']].
    return text.split('\n').map(line => line.split(';'));
  }
}

/** A text, or what a transformer makes of it. */
export class KintarStringData<Value = string> extends KintarAsset<Value | ''> {
  constructor(source: string);
  constructor(source: string, transformer: (text: string) => Value);
  constructor(
    public source: string,
    public transformer: (text: string) => Value = text => text as Value,
  ) {
    super();
  }

  override get value(): Value | '' {
    return super.value ?? '';
  }

  protected override async loader(): Promise<Value> {
    return this.transformer(await KintarUtils.xhr(this.source, 'text'));
  }
}
