// Corridors with pads that wake up when the player comes near. They can be crossed while they blink, at a walk.
import { sounds } from '#assets';
import { blink, pictureOf, still, tagged } from '#content/common/stage';
import type { KintarValueRandom, PlainPoint } from '#engine/core';
import type { KintarAnimation, KintarObject } from '#engine/scene';
import { player, rand_rad } from '#framework';
import { game, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { phase } from '../../stage/phase';

interface CorridorOptions {
  room: 'w_puzzle2' | 'w_puzzle4';
  /** 1 if the way through the corridor leads down, -1 if it leads up. */
  way: 1 | -1;
  /** The plot value that crossing the corridor sets. */
  solved: number;
  /** How long a pad stays awake, at least and at most, in milliseconds. */
  awake: readonly [number, number];
  /** Where the player is put after a wrong step. */
  back: PlainPoint;
  /** By how many pixels the pads lie lower than the room places them. */
  lower: number;
}

/** The frames of a pad. While it is awake, those from `awake` to `lastAwake` are played. */
const show = { dark: 0, wrong: 1, awake: 2, lastAwake: 13, blinkOn: 14, blinkOff: 0, wrongToo: 15, quiet: 16 };

/** How many pixels from its middle a pad's line reaches, and from how near the player wakes it. */
const REACH = 3;
const NEAR = 20;
const BLINKS = 4;
const BLINK = 133;

type PadState = 'quiet' | 'roused' | 'passed' | 'failing';

/** One line across the corridor. */
class Pad {
  readonly picture: KintarAnimation;
  state: PadState = 'quiet';
  #wakes = 0;
  /** Whether the pad has already made its sound since the player came near. */
  #heard = false;
  #last = player.position.value();

  constructor(
    readonly object: KintarObject,
    readonly corridor: Corridor,
  ) {
    this.picture = pictureOf(object);
    this.picture.index = show.quiet;
    this.picture.on('tick', () => {
      const { active, duration, index, step } = this.picture;
      if (active && index === show.lastAwake && step >= duration - 1) {
        this.picture.index = show.awake;
        this.picture.step = 0;
      }
    });
  }

  /** How far beyond the line the player is; negative on the way to it. */
  get #way(): number {
    return (player.y - this.object.y) * this.corridor.options.way;
  }

  tick(): void {
    const stoodStill = player.x === this.#last.x && player.y === this.#last.y;
    if (this.state === 'passed' && this.#way < -REACH) this.state = 'quiet';
    if (this.state === 'quiet') this.#listen();
    else if (this.state === 'roused' && this.#way > -REACH && (this.picture.active || stoodStill)) void this.#fail();
    if ((this.state === 'quiet' || this.state === 'roused') && this.#way > REACH) this.#pass();
    this.#last = player.position.value();
  }

  #listen(): void {
    if (this.#way > -NEAR && Math.abs(player.x - this.object.x) <= NEAR) {
      void this.#rouse();
      return;
    }
    this.picture.index = show.quiet;
    this.#heard = false;
  }

  async #rouse(): Promise<void> {
    this.state = 'roused';
    const wake = ++this.#wakes;
    const goesOn = () => this.state === 'roused' && this.#wakes === wake;
    if (!this.#heard) sounds.noise.instance(renderer);
    this.#heard = true;
    this.picture.index = show.awake;
    this.picture.enable();
    const [least, most] = this.corridor.options.awake;
    await renderer.pause(least + this.corridor.random.next() * (most - least));
    for (let count = 0; count < BLINKS; count++) {
      for (const frame of [show.blinkOn, show.blinkOff]) {
        if (!goesOn()) return;
        this.picture.disable().index = frame;
        await renderer.pause(BLINK);
      }
    }
    if (goesOn()) this.state = 'quiet';
  }

  #pass(): void {
    this.state = 'passed';
    this.picture.disable().index = show.quiet;
    sounds.noise.instance(renderer);
    this.corridor.pass(this);
  }

  async #fail(): Promise<void> {
    const { corridor, picture } = this;
    this.state = 'failing';
    picture.disable();
    void blink(frame => (picture.index = frame), [show.wrongToo, show.wrong], show.quiet).then(() => {
      this.#heard = false;
      sounds.noise.instance(renderer);
    });
    await still(() => phase(850, corridor.options.back));
    this.state = 'quiet';
  }
}

export class Corridor {
  random!: KintarValueRandom;
  #pads: Pad[] = [];

  constructor(readonly options: CorridorOptions) {}

  get #isSolved(): boolean {
    return SAVE.data.n.plot >= this.options.solved;
  }

  setUp(): void {
    const pads = tagged(`${this.options.room}_pad`);
    // They lie in the floor, under everybody's feet.
    for (const { priority } of pads) priority.value = -1;
    if (this.#pads.length || this.#isSolved) return;
    this.random = rand_rad(rng.overworld.next());
    this.#pads = pads.map(object => new Pad(object, this));
    for (const pad of this.#pads) {
      pad.object.position.y += this.options.lower;
      pad.picture.position.y = -10;
      pad.object.on('tick', () => {
        if (!this.#isSolved && game.movement) pad.tick();
      });
    }
  }

  /** The player has passed a pad. After the last one the corridor is solved. */
  pass(pad: Pad): void {
    if (pad !== this.#pads.at(this.options.way === 1 ? -1 : 0)) return;
    SAVE.data.n.plot = this.options.solved;
    for (const { picture } of this.#pads) picture.disable().index = show.dark;
  }
}
