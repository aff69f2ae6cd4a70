import { content, sounds } from '#assets';
import { faces } from '#content/common';
import { whiteout } from '#content/common/stage';
import type { KintarAnimationResources } from '#engine/assets';
import { FEET, KintarAnimation, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { type BubbleFactory, battler } from '#framework';
import { renderer } from '#game/core';
import { Osbrick } from '../../../battles/osbrick/figure';

/** What Osbrick does with his arms: the body without them, and the arms. */
const gestures = {
  swipe: [content.ibcOsbrickBattleBlackoutA, content.ibcOsbrickDateSwipe],
  read: [content.ibcOsbrickBattleBlackoutB, content.ibcOsbrickDateRead],
  gasp: [content.ibcOsbrickBattleBlackoutB, content.ibcOsbrickDateOMG],
} as const satisfies Record<string, readonly [body: KintarAnimationResources, arms: KintarAnimationResources]>;

/** Where Osbrick stands, and the way behind the scenes. */
const [PLACE, DOOR, PACE] = [130, 330, 10];

/** How much more room his best clothes take to the left and above. */
const ROOM = { x: 5, y: 11 };

/** How far his hat is lifted. */
const LIFT = 12;

/** Above all else. */
const FLASH = 99_999;

/** What he cries can be read in the flash. */
const aboveFlash: BubbleFactory = (...voice) => {
  const bubble = battler.bubbles.zimble(...voice);
  bubble.priority.value = FLASH + 1;
  return bubble;
};

/** A fork, held out to the side. */
function makeFork(): KintarObject {
  const part = (x: number, y: number, width: number, height: number) =>
    new KintarRectangle({ fill: 0xb3bdcb, position: { x, y }, size: { x: width, y: height } });
  const prongs = [0, 4, 8].map(y => part(16, y, 8, 2));
  return new KintarObject({ objects: [part(0, 4, 14, 2), part(14, 0, 2, 10), ...prongs], position: { x: 66, y: 86 } });
}

/** Osbrick on his date, who changes his clothes and is hit by something now and then. */
export class Suitor extends Osbrick {
  readonly #arms = new KintarAnimation({ active: true, alpha: 0 });
  readonly #present = new KintarAnimation({
    anchor: FEET,
    position: { x: 35, y: 20 },
    resources: content.ibcOsbrickSpagbox,
  });
  /** The hat, and its inside behind his head. */
  readonly #hat = [
    new KintarSprite({ frames: [content.ibcOsbrickCoolhat] }),
    new KintarSprite({ frames: [content.ibcOsbrickCoolhatUnder], priority: -1 }),
  ];

  readonly #fork = makeFork();

  constructor() {
    super();
    this.position.set(PLACE, 14);
    this.head.wear(faces.osbrickBattleHapp);
    this.attach(this.#arms);
    this.#arms.on('tick', () => {
      if (this.hasStruck) this.#arms.disable();
    });
  }

  /** Whether his stroke at the air has come to its end. */
  get hasStruck(): boolean {
    return this.#arms.resources === content.ibcOsbrickDateSwipe && this.#arms.index === 3;
  }

  gesture(name: keyof typeof gestures): void {
    const [body, arms] = gestures[name];
    this.use(body);
    this.#arms.use(arms).enable();
    this.#arms.alpha.value = 1;
  }

  /** Osbrick takes his arms down again. */
  rest(): void {
    this.use(content.ibcOsbrickBattle);
    this.#arms.alpha.value = 0;
  }

  override say(lines: string[]): Promise<void> {
    return this.head.say({ x: 195, y: 15 }, aboveFlash, lines);
  }

  /** Something hits Osbrick, out of nowhere. */
  async strike(): Promise<void> {
    void whiteout({ fall: 300, priority: FLASH }, () => sounds.strike.instance(renderer));
    const { x } = this.position;
    for (let rest = 29; rest > 0; rest--) {
      this.position.x = x + Math.floor(rest / 3) * (rest % 4 < 2 ? -1 : 1);
      await renderer.on('tick');
    }
    this.position.x = x;
  }

  /** Something hits Osbrick, and he pulls the face for it. */
  async suffer(): Promise<void> {
    const { picture } = this.head;
    this.wince();
    await this.strike();
    this.head.wear(picture);
  }

  /** Shows himself from all sides, of which a picture has two. */
  async turn(): Promise<void> {
    const { x } = this.position;
    const half = this.compute().x / 2;
    for (const way of [-1, 1]) {
      await Promise.all([
        this.scale.modulate(renderer, 650, { x: way, y: 1 }),
        this.position.modulate(renderer, 650, { x: x + half * (1 - way), y: this.y }),
      ]);
    }
  }

  async leave(): Promise<void> {
    await this.position.step(renderer, PACE, { x: DOOR, y: this.y });
  }

  async comeBack(): Promise<void> {
    await this.position.step(renderer, PACE, { x: PLACE - (this.#hat[0].parent ? ROOM.x : 0), y: this.y });
  }

  /** Puts on his best clothes, or takes them off. */
  dress(up: boolean): void {
    const way = up ? 1 : -1;
    this.rest();
    if (up) this.use(content.ibcOsbrickSecretStyle).attach(this.#present, ...this.#hat);
    else this.detach(...this.#hat);
    this.position.set(this.position.subtract(way * ROOM.x, way * ROOM.y));
    this.head.position.set(this.head.position.add(way * ROOM.x, way * ROOM.y));
  }

  /** Lifts his hat from what is under it, or puts it back on. */
  async liftHat(up = true): Promise<void> {
    await Promise.all(this.#hat.map(part => part.position.modulate(renderer, 500, { x: part.x, y: up ? -LIFT : 0 })));
  }

  openPresent(): void {
    sounds.equip.instance(renderer);
    this.#present.index = 1;
    // What comes out of it hangs over the brim of the hat.
    this.#present.priority.value = 1;
  }

  /** Holds out a fork, or has it taken. */
  offerFork(offers: boolean): void {
    if (offers) this.attach(this.#fork);
    else this.detach(this.#fork);
  }

  finishPresent(): void {
    this.detach(this.#present);
  }
}
