// Who stands on the stage of the talent show, Vexalon, Tessop, Quavra and the mad dummy, and how the rounds move them
// about.
import { content } from '#assets';
import { type BoxRobot, commonOpponents, dummyNotes, puppetOf, robotOf } from '#content/common';
import { KintarPoint, type PlainPoint, type PointLike } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, bubbleTo, sineWaver } from '#framework';
import { renderer, speech } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isCaptainMissed } from '../../story';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On Vexalon's container: the stage of his show. */
    stage?: Stage;
  }
}

/** Where a guest comes in, and where they perform. */
const WINGS = -30;
const SPOT = 55;

/** Quavra, on her agent. Without her he comes alone. */
export class Duo {
  readonly agent: KintarAnimation;
  readonly #singer: KintarAnimation | undefined;

  constructor() {
    const { bullied_quavra, killed_quavra } = SAVE.data.b;
    const start = renderer.time;
    this.#singer = killed_quavra
      ? undefined
      : new KintarAnimation({
          active: true,
          anchor: { x: -1, y: 1 },
          position: { x: -19.5, y: -45 },
          resources: bullied_quavra ? content.ibcQuavraBattleBack : content.ibcQuavraBattleFront,
        });
    this.agent = new KintarAnimation({
      anchor: FEET,
      index: killed_quavra ? 1 : 0,
      objects: this.#singer ? [this.#singer] : [],
      position: { x: WINGS, y: 120 },
      resources: content.ibcQuavraBattleAgent,
    });
    this.agent.on('tick', () => {
      this.agent.position.y = sineWaver(start, 4000, 116, 120);
    });
    battler.overlay.attach(this.agent);
    battler.garbage.push([battler.overlay, this.agent]);
  }

  enter = (): Promise<void> => this.agent.position.step(renderer, 3, { x: SPOT });

  async leave(): Promise<void> {
    this.#singer?.reset().use(content.ibcQuavraBattleBack);
    await this.agent.position.step(renderer, 3, { x: WINGS });
    battler.overlay.detach(this.agent);
  }
}

/** The mad dummy, who isn't fought here. */
export class Dancer {
  readonly entry: BattleEntry;

  constructor() {
    this.entry = battler.volatile[battler.add(commonOpponents.maddummy, { x: -25, y: 100 })];
    this.entry.alive = false;
    this.look(4, 1, 0.5);
  }

  /** What it looks like, and how wildly it sways. */
  look(face: number, speed?: number, multiplier?: number): void {
    dummyNotes(this.entry).face = face;
    const puppet = puppetOf(this.entry);
    if (puppet && speed !== undefined) puppet.speed = speed;
    if (puppet && multiplier !== undefined) puppet.multiplier = multiplier;
  }

  enter = (): Promise<void> => this.entry.container.position.step(renderer, 4, { x: SPOT });

  async leave(): Promise<void> {
    await this.entry.container.position.step(renderer, 4, { x: -20 });
    this.entry.container.alpha.value = 0;
  }
}

export class Stage {
  duo: Duo | undefined;
  dancer: Dancer | undefined;

  constructor(readonly entry: BattleEntry) {}

  get robot(): BoxRobot {
    return robotOf(this.entry);
  }

  get head(): KintarAnimation {
    return this.entry.container.metadata.ar!;
  }

  get body(): KintarAnimation {
    return this.entry.container.metadata.arBody!;
  }

  /** Tessop's face; another one if she misses Nereth. */
  face(usual: number, missing = usual): void {
    this.head.index = isCaptainMissed() ? missing : usual;
  }

  /** Vexalon makes room for a guest, and Tessop for him. All three faces are seen, and not quite all of her tail. */
  makeRoom(): void {
    this.robot.idealX = 235;
    void this.body.position.step(renderer, 10, { x: 290 });
  }

  /** Everybody goes back to their place. */
  takeCenter(): void {
    this.robot.idealX = 160;
    void this.body.position.step(renderer, 10, { x: 265 });
  }

  /** Vexalon speaks over Tessop's head, while Quavra is where his words usually stand. Two rows fit there. */
  callEncore = (lines: readonly string[]): Promise<void> =>
    battler.monster(false, { x: this.entry.container.x + 30, y: 1 }, battler.bubbles.zimble, ...lines);

  /** Tessop speaks, to the left of herself. `isLive` lets the lines run on. */
  tessop = (lines: readonly string[], isLive = false): Promise<void> =>
    battler.monster(isLive, { x: this.body.x - 22, y: 26 }, battler.bubbles.zimble2, ...lines);

  /** Tessop speaks over her head, while Vexalon is in the middle, where her words would lie over his face. */
  interrupt = (lines: readonly string[]): Promise<void> =>
    battler.monster(false, { x: 199, y: 1 }, bubbleTo({ x: this.body.x - 199, y: 39 }), ...lines);

  /** A guest speaks, above Vexalon's outstretched hand. Quavra's agent is shorter than the mad dummy. */
  guest = (lines: readonly string[]): Promise<void> =>
    battler.monster(false, { x: SPOT + 19, y: 1 }, bubbleTo({ x: -5, y: this.dancer ? 50 : 62 }), ...lines);

  /** Tessop says something that her face takes part in. */
  async confess(lines: readonly string[]): Promise<void> {
    speech.emoters.tessop = this.head;
    await this.tessop(lines);
    delete speech.emoters.tessop;
  }

  /** Tessop trembles, until she calms down. */
  tremble(): void {
    const { position } = this.body;
    const home = position.clone();
    const shiver = () => void position.set(home.add(Math.random() - 0.5, Math.random() - 0.5));
    this.body.on('tick', shiver);
    this.calm = () => {
      this.body.off('tick', shiver);
      position.set(home);
      this.calm = () => {};
    };
  }
  calm = (): void => {};
}

/** Moves the box, all of it at once. */
export const moveBox = (size: PlainPoint, position: PointLike, ms = 300): Promise<unknown> => {
  const { box } = battler;
  return Promise.all([
    box.size.modulate(renderer, ms, size),
    box.position.modulate(renderer, ms, new KintarPoint(position)),
    box.rotation.modulate(renderer, ms, 0),
  ]);
};
