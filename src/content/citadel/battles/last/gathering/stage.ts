// The stage on which the friends gather against Zimble, and how its scenes are written down: as lists of who says what,
// how long nobody speaks, and what happens meanwhile.
import type { KintarInstance } from '#engine/audio';
import { KintarUtils, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { BUBBLE_WIDTH, battler, battleScreens, bubbleTo } from '#framework';
import { renderer, typer } from '#game/core';
import { citadelText } from '../../../text';
import type { FriendKey } from '../cast';
import type { Bundle } from './vines';

const text = citadelText.b_opponent_final;

export type Who = FriendKey | 'sullimoop' | 'vexalon' | 'zimble';
type Key = {
  [Key in keyof typeof text]: (typeof text)[Key] extends string[] | (() => string[]) ? Key : never;
}[keyof typeof text];

/** What somebody says, a silence in milliseconds, or something that happens. The next cue waits for it. */
export type Cue = readonly [who: Who, key: Key] | number | Action;
export type Action = (stage: Stage) => unknown;

/** Where a bubble points to, as seen from the speaker's feet: the top of their head. */
const heads: Readonly<Record<Who, PlainPoint>> = {
  gribb: { x: 0, y: -76 },
  morvena: { x: 0, y: -110 },
  nereth: { x: 0, y: -114 },
  orvald: { x: 0, y: -114 },
  osbrick: { x: -21, y: -119 },
  sullimoop: { x: 0, y: -82 },
  tessop: { x: 0, y: -80 },
  vexalon: { x: 0, y: -83 },
  zimble: { x: 0, y: -30 },
};

/** The bubbles are above everybody, so that no face is hidden, and as far from the edge as that. */
const MARGIN = 4;
/** A speaker in front of the others has a bubble beside them, below everybody's feet: on their left from here on. */
const FRONT = { left: 190, line: 125, top: 186, x: 34 };
/** Zimble's bubble is as high as he is, below the friends in the vine and above the player's HP. */
const FLOWER = { top: 94, x: 25 };
/** Those who hang in the vine have theirs below them, where the box begins soon. */
const BELOW = 115;

class Scenery extends KintarObject {
  frozen = false;

  override tick(): void {
    if (!this.frozen) super.tick();
  }
}

export class Stage extends KintarObject {
  readonly people = new Map<Who, KintarObject>();
  /** Holds everything that stands still when time stops. */
  readonly scenery = new Scenery();
  #backdrop: KintarObject | undefined;
  /** What holds the friends, once they are bound. */
  bundle: Bundle | undefined;
  song: KintarInstance | undefined;

  /** Shows something behind all of them, and behind the player's HP; or nothing anymore. */
  showBehind(backdrop?: KintarObject): void {
    const { ground } = battleScreens.simple;
    if (this.#backdrop) ground.detach(this.#backdrop);
    if (backdrop) ground.attach(backdrop);
    this.#backdrop = backdrop;
  }

  who(who: Who): KintarObject {
    const body = this.people.get(who);
    if (!body) throw new Error(`${who} isn't there`);
    return body;
  }

  bring<Body extends KintarObject>(who: Who, body: Body, priority = 0): Body {
    body.priority.value = priority;
    this.people.set(who, body);
    this.attach(body);
    return body;
  }

  takeAway(who: Who): void {
    this.detach(this.who(who));
    this.people.delete(who);
  }

  async say(who: Who, ...lines: string[]): Promise<void> {
    const { monster, bubbles, ghost_magic } = battler;
    const bound = this.bundle?.bodies.get(who as FriendKey);
    const head = bound ? bound.position.add(0, bound.compute().y / 2) : this.who(who).position.add(heads[who]);
    if (who === 'sullimoop') typer.magic = ghost_magic;
    if (who === 'zimble' || (!bound && head.y > FRONT.line)) {
      const isRight = head.x > FRONT.left;
      const [aside, y] = who === 'zimble' ? [FLOWER.x, Math.max(head.y, FLOWER.top)] : [FRONT.x, FRONT.top];
      const corner = { x: head.x + (isRight ? -aside : aside), y };
      return monster(false, corner, isRight ? bubbles.zimble2 : bubbles.zimble, ...lines);
    }
    const left = Math.min(Math.max(head.x - BUBBLE_WIDTH / 2, MARGIN), 320 - MARGIN - BUBBLE_WIDTH);
    const corner = { x: left, y: bound ? BELOW : MARGIN };
    await monster(false, corner, bubbleTo(head.subtract(corner)), ...lines);
  }

  async play(cues: readonly Cue[]): Promise<void> {
    for (const cue of cues) {
      if (typeof cue === 'number') await renderer.pause(cue);
      else if (typeof cue === 'function') await cue(this);
      else await this.say(cue[0], ...KintarUtils.provide(text[cue[1]]));
    }
  }
}
