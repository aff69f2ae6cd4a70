/** An ordered map that answers one shared placeholder for keys never registered, so that a lookup can't fail. */
export class KintarRegistry<Key extends string, Value> extends Map<Key, Value> {
  constructor(readonly placeholder: Value) {
    super();
  }

  of(key: Key): Value {
    return this.has(key) ? this.get(key)! : this.placeholder;
  }

  register<Specific extends Value>(key: Key, value: Specific): Specific;
  register(record: { readonly [Name in Key]?: Value }): this;
  register(first: Key | { readonly [Name in Key]?: Value }, value?: Value): Value | this {
    if (typeof first === 'string') {
      this.set(first, value!);
      return value!;
    }
    for (const [key, entry] of Object.entries(first)) this.set(key as Key, entry as Value);
    return this;
  }
}

/** An ordered map that computes a value on the first lookup of its key and keeps it until the key is deleted. */
export class KintarCache<Key, Value> extends Map<Key, Value> {
  constructor(readonly compute: (key: Key) => Value) {
    super();
  }

  of(key: Key): Value {
    if (!this.has(key)) this.set(key, this.compute(key));
    return this.get(key)!;
  }
}
