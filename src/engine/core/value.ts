import { type Clock, FRAME } from './clock';
import { bezier } from './curves';
import { type Tweened, tween } from './tween';

/** Anything that holds a number: a value, an audio parameter, a record with a setter. */
export interface ValueHolder {
  value: number;
}

abstract class TweenedValue implements ValueHolder, Tweened {
  abstract value: number;
  task: (() => void) | null = null;

  /** Moves along the Bezier curve from the present number through the values, and ends on the last of them. */
  modulate(clock: Clock, ms: number, ...values: number[]): Promise<void> {
    const curve = [this.value, ...values];
    return tween(this, clock, ms, progress => {
      this.value = progress < 1 ? bezier(progress, ...curve) : curve[curve.length - 1];
    });
  }

  set(value: number | Readonly<ValueHolder>): this {
    this.value = typeof value === 'number' ? value : value.value;
    return this;
  }

  /** Moves straight to each target in turn at `speed` units a game tick. */
  async step(clock: Clock, speed: number, ...targets: number[]): Promise<void> {
    for (const target of targets) await this.modulate(clock, (Math.abs(target - this.value) / speed) * FRAME, target);
  }
}

/** A number that can be tweened. */
export class KintarValue extends TweenedValue {
  // Without a number from the start, the browser would make a new object of every fraction that is ever stored here.
  value = 0;

  constructor(value: number | Readonly<ValueHolder> = 0) {
    super();
    this.value = typeof value === 'number' ? value : value.value;
  }
}

/** Tweens the number that another object holds. */
export class KintarValueLinked extends TweenedValue {
  constructor(public target: ValueHolder) {
    super();
  }

  get value(): number {
    return this.target.value;
  }
  set value(value: number) {
    this.target.value = value;
  }
}
