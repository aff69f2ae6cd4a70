import { KintarValueLinked } from '#engine/core';
import { type KintarEffect, link, unlink } from './effect';

/** A volume control, behind a chain of effects that can be changed like any list. */
export class KintarMixer extends KintarValueLinked {
  readonly input: GainNode;
  readonly output: GainNode;
  #effects: KintarEffect[] = [];
  #chain: (AudioNode | KintarEffect)[] = [];

  constructor(
    readonly context: BaseAudioContext,
    effects: readonly KintarEffect[] = [],
  ) {
    const output = context.createGain();
    super(output.gain);
    this.input = context.createGain();
    this.output = output;
    this.effects = effects;
  }

  get effects(): KintarEffect[] {
    return this.#effects;
  }
  set effects(effects: readonly KintarEffect[]) {
    this.#effects = new Proxy([...effects], {
      set: (list, key, value) => Reflect.set(list, key, value) && this.#rewire(),
      deleteProperty: (list, key) => Reflect.deleteProperty(list, key) && this.#rewire(),
    });
    this.#rewire();
  }

  #rewire(): true {
    for (let i = 1; i < this.#chain.length; i++) unlink(this.#chain[i - 1], this.#chain[i]);
    // Moving effects about leaves gaps and doubles in the list for a moment.
    this.#chain = [...new Set([this.input, ...this.#effects.filter(Boolean), this.output])];
    for (let i = 1; i < this.#chain.length; i++) link(this.#chain[i - 1], this.#chain[i]);
    return true;
  }
}
