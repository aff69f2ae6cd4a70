import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { type Clock, type EventArguments, FRAME_2, type Handler, type KintarEventHost } from '#engine/core';
import { KintarHitbox, type KintarObject, type SizedOptions } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import { type Bullet, endFlights, Flight } from './bullets';
import { type Timetable, unfold } from './timetable';

export interface LaunchOptions extends SizedOptions {
  /** Whether the bullet stays after a hit, and can hit again. */
  lasting?: boolean;
  /** Where it flies: in the box if nothing is said, with `true` in front of everything, or as a part of an object. */
  place?: boolean | KintarObject;
}

type End = 'turn-timer' | 'resume' | 'battle-exit';

/**
 * The enemy's turn, as a pattern has it. All that is begun through it ends with it: bullets and pictures are taken away,
 * sounds stop, nobody listens anymore, and who waits doesn't go on.
 *
 * It is a clock as well: `alpha.modulate(turn, 300, 0)`. What isn't the pattern's own, like the box, goes by the
 * `renderer`, so that it doesn't stop halfway. So does a pattern that somebody waits for, if a hit can end it.
 *
 * A pause that runs out on the very tick of the end still lets the pattern go on once, since saved games count on the
 * random numbers that it draws then. Whatever it begins is taken away at once.
 */
export class Turn implements Clock {
  isOver = false;
  readonly #endings = new Set<() => void>();

  /**
   * `damage` is the HP that bullets take by default. The first of the events in `ends` ends the turn. An attack that is
   * awaited to its own end uses 'battle-exit' alone.
   */
  constructor(
    readonly damage = 0,
    readonly ends: readonly End[] = ['turn-timer', 'resume', 'battle-exit'],
  ) {
    for (const end of ends) events.on(end, this.end);
  }

  get ticks(): number {
    return renderer.ticks;
  }

  /** Sends a bullet. */
  launch({ lasting = false, metadata, place, ...options }: LaunchOptions): Bullet {
    const { damage } = this;
    const bullet = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage, ...metadata }, ...options });
    return this.send(bullet, place, lasting ? null : bullet);
  }

  /** Sends something that is made already, with hitboxes in it. Place and hit key are those of `bulletSetup`. */
  send<Shape extends KintarObject>(
    bullet: Shape,
    place: boolean | KintarObject = false,
    hitKey: KintarObject | null = bullet,
  ): Bullet<Shape> {
    const flight = new Flight(bullet, place, hitKey, this);
    if (this.isOver) flight.detach();
    return flight;
  }

  /** Shows something that isn't a bullet, in the same places. Call the returned function to remove it. */
  show(thing: KintarObject, place: boolean | KintarObject = false): () => void {
    const parent = place === false ? battler.bullets : place;
    if (parent === true) renderer.attach('menu', thing);
    else parent.attach(thing);
    return this.atEnd(() => {
      if (parent === true) renderer.detach('menu', thing);
      else parent.detach(thing);
    });
  }

  /** Plays a sound that is cut off when the turn ends. Play it without the turn if it may fade out. */
  play(sound: KintarDaemon, offset?: number): KintarInstance {
    const heard = sound.instance(renderer, offset);
    this.atEnd(heard.stop);
    return heard;
  }

  /** Listens to an event until the turn ends, or until the returned function is called. */
  listen<Events extends object, Name extends keyof Events>(
    host: KintarEventHost<Events>,
    name: Name,
    handler: Handler<KintarEventHost<Events>, EventArguments<Events, Name>>,
  ): () => void {
    host.on(name, handler);
    return this.atEnd(() => void host.off(name, handler));
  }

  /** Waits for so much game time. */
  pause(ms: number): Promise<void> {
    const end = this.ticks + Math.round(ms / FRAME_2);
    return this.when(() => this.ticks >= end);
  }

  /** Waits for a condition, which is tested on every sub-tick. */
  when(condition: (subtick: boolean) => boolean): Promise<void> {
    return new Promise((resolve, reject) => {
      // Tested in order with all other waits. When the turn is over it is dropped, and the waiting code ends there.
      renderer.whens.push({
        condition: subtick => this.isOver || condition(subtick),
        reject,
        resolve: () => {
          if (!this.isOver) resolve();
        },
      });
    });
  }

  /** Waits for anything else: for all of these things. */
  wait(...what: Promise<unknown>[]): Promise<void> {
    return this.#after(what.length, what);
  }

  /** Waits for the first of these things. */
  race(...what: Promise<unknown>[]): Promise<void> {
    return this.#after(1, what);
  }

  /** Repeats a step, which has to wait for something, mostly with a pause at its end. */
  repeat(step: () => Promise<unknown>): void {
    const go = async () => {
      while (!this.isOver) await step();
    };
    void go();
  }

  /**
   * Plays a timetable. Its cues are called with `hands`, by default this turn; a higher `pace` shortens the pauses.
   * Completes when everything that it has sent is gone. It also completes when the turn ends, unlike all other waits.
   */
  follow(timetable: Timetable<this>): Promise<void>;
  follow<Hands>(timetable: Timetable<Hands>, hands: Hands, pace?: number): Promise<void>;
  follow<Hands>(timetable: Timetable<Hands>, hands = this as unknown as Hands, pace = 1): Promise<void> {
    return new Promise((resolve, reject) => {
      const done = this.atEnd(resolve);
      this.#follow(timetable, hands, pace).then(done, reject);
    });
  }

  async #follow<Hands>(timetable: Timetable<Hands>, hands: Hands, pace: number): Promise<void> {
    if (this.isOver) return;
    const sent: Promise<unknown>[] = [];
    for (const step of unfold(timetable, hands)) {
      if (typeof step === 'number') await this.pause(step / pace);
      else if ('until' in step) await this.wait(step.until);
      else sent.push(step);
    }
    await Promise.all(sent);
  }

  /** Calls a function when the turn ends. The returned function calls it at once instead. */
  atEnd(ending: () => void): () => void {
    const end = () => {
      if (this.#endings.delete(end)) ending();
    };
    this.#endings.add(end);
    if (this.isOver) end();
    return end;
  }

  /** Waits until `left` of these promises have completed. */
  #after(left: number, what: readonly Promise<unknown>[]): Promise<void> {
    return new Promise((resolve, reject) => {
      const count = () => {
        if (--left === 0 && !this.isOver) resolve();
      };
      for (const one of what) one.then(count, reject);
      if (left === 0) resolve();
    });
  }

  /** Ends it now. A pattern that is over before the enemy's turn calls this. */
  readonly end = (): void => {
    if (this.isOver) return;
    this.isOver = true;
    for (const end of this.ends) events.off(end, this.end);
    endFlights(this);
    for (const ending of [...this.#endings]) ending();
  };
}
