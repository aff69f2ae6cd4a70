import { KintarValueLinked } from '#engine/core';
import { wakeReverb } from './reverb';

/** Where a signal can go: the speakers of a context, a node, or an effect. */
export type AudioTarget = BaseAudioContext | AudioNode | KintarEffect;

function entriesOf(target: AudioTarget): AudioNode[] {
  if (target instanceof KintarEffect) return [target.input, target.throughput];
  return ['destination' in target ? target.destination : target];
}

const exitsOf = (source: AudioNode | KintarEffect): AudioNode[] =>
  source instanceof KintarEffect ? [source.output, source.throughput] : [source];

export function link(source: AudioNode | KintarEffect, target: AudioTarget): void {
  for (const exit of exitsOf(source)) for (const entry of entriesOf(target)) exit.connect(entry);
}

/** The two must be linked: cutting a link that isn't there throws. */
export function unlink(source: AudioNode | KintarEffect, target: AudioTarget): void {
  for (const exit of exitsOf(source)) for (const entry of entriesOf(target)) exit.disconnect(entry);
}

/** Mixes a signal with what an effect node makes of it: `value` is the part that goes through the effect. */
export class KintarEffect extends KintarValueLinked {
  /** The way past the effect node. */
  readonly throughput: GainNode;
  readonly #wet: GainNode;
  /** Whether anything was ever sent through the effect node. */
  #used = false;

  constructor(
    readonly context: BaseAudioContext,
    readonly output: AudioNode,
    value: number,
  ) {
    const wet = context.createGain();
    const dry = context.createGain();
    super({
      get value() {
        return wet.gain.value;
      },
      set value(value) {
        wet.gain.value = value;
        dry.gain.value = 1 - value;
      },
    });
    this.#wet = wet;
    this.throughput = dry;
    this.value = value;
    wet.connect(output);
  }

  /** The way through the effect node. */
  get input(): GainNode {
    this.#used = true;
    this.#prepare();
    return this.#wet;
  }

  override get value(): number {
    return super.value;
  }
  override set value(value: number) {
    super.value = value;
    this.#prepare();
  }

  #prepare(): void {
    if (this.#used && this.value > 0) wakeReverb(this.output);
  }

  connect(target: AudioTarget): void {
    link(this, target);
  }

  /** Without a target all links of the effect node are cut, a feedback loop of its own included; the dry way stays. */
  disconnect(target?: AudioTarget): void {
    if (target) unlink(this, target);
    else this.output.disconnect();
  }
}
