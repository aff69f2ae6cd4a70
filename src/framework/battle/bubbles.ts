// What speech bubbles look like.
import { Graphics } from 'pixi.js';
import { content } from '#assets';
import type { KintarImage } from '#engine/assets';
import type { PlainPoint, PointLike } from '#engine/core';
import { KintarObject, KintarSprite, type Style } from '#engine/scene';
import { KintarText } from '#engine/text';
import { game, speech } from '#game/core';

/** Makes a speech bubble. What is left out comes from whoever speaks. */
export type BubbleFactory = (
  fontFamily?: () => Style['fontFamily'] | null,
  fontSize?: () => number,
  content?: () => string,
) => KintarObject;

interface BubbleLook {
  image: KintarImage;
  anchor?: PointLike;
  /** Whether the tail is at the right. */
  mirrored?: boolean;
  /** How much of the picture is left out on the left, the tail that is. */
  cut?: number;
  /** Where the words begin. */
  text: PlainPoint;
  ink?: number;
  /** Whether the picture is shown as it is, however few the words. Others grow with their rows. */
  rigid?: boolean;
}

/** The lower edge of a bubble's picture, and the least that is shown of its height: tail and edge. */
const EDGE = 14;
const SHORTEST = 64;

/** The letters that need room between them; the others are set close. */
const wide = new Set<Style['fontFamily']>([content.fOsbrick, content.fComicSans]);

const design =
  ({ anchor, cut = 0, image, ink = 0, mirrored = false, rigid = false, text: position }: BubbleLook): BubbleFactory =>
  (fontFamily = () => speech.state.fontFamily2, fontSize = () => speech.state.fontSize2, words = () => game.text) => {
    const text = new KintarText({ fill: ink, position, stroke: -1 });
    const foot = new KintarSprite({ anchor, crop: { left: cut, top: -EDGE }, frames: [image] });
    const shape = new KintarSprite({
      anchor,
      crop: { left: cut },
      frames: [image],
      objects: rigid ? [] : [foot],
      scale: { x: mirrored ? -0.5 : 0.5, y: 0.5 },
    });
    text.on('tick', () => {
      text.fontFamily = fontFamily() ?? undefined;
      text.fontSize = fontSize();
      text.content = words();
      const isWide = wide.has(text.fontFamily);
      text.spacing.x = isWide ? 0 : -2;
      text.spacing.y = isWide ? 1 : 0;
      if (rigid) return;
      foot.position.y = Math.max(SHORTEST, 2 * (position.y + text.compute().y + 3)) - EDGE;
      shape.crop.bottom = -foot.position.y;
    });
    return new KintarObject({ objects: [shape, text] });
  };

const { ibuBubbleDummy, ibuBubbleMoopy, ibuBubbleMoopyInverted, ibuBubbleShock, ibuBubbleVXO, ibuBubbleZimble } =
  content;

/** The part of the picture that is its tail. */
const TAIL = 13;
/** How wide a bubble is on the screen, and one for short rows. */
export const BUBBLE_WIDTH = 117;
export const NARROW_WIDTH = 75;
/** How wide a tail is where it leaves the bubble, and how far it stays from the bubble's corners. */
const [ROOT, CORNER] = [7, 14];

/** A tail that reaches out of the upper or the lower edge of a bubble, row by row as all pictures are drawn. */
class Tail extends KintarObject {
  readonly #picture = new Graphics();
  #height = 0;

  constructor(
    readonly tip: PlainPoint,
    readonly span: number,
  ) {
    super();
    this.show(this.#picture);
  }

  /** Fits it to a bubble of that height. */
  fit(height: number): void {
    if (height === this.#height) return;
    this.#height = height;
    const { span, tip } = this;
    const edge = tip.y < 0 ? 1 : height - 1;
    const way = Math.sign(tip.y - edge) / 2;
    const root = Math.min(Math.max(tip.x, CORNER), span - CORNER);
    this.#picture.clear();
    for (let y = edge; (tip.y - y) * way > 0; y += way) {
      const share = (y - edge) / (tip.y - edge);
      const width = Math.ceil(2 * ROOT * (1 - share)) / 2;
      this.#picture.rect(Math.round(2 * (root + (tip.x - root) * share) - width) / 2, y, width, 0.5);
    }
    this.#picture.fill(0xffffff);
  }
}

const sideless = {
  [BUBBLE_WIDTH]: design({ cut: TAIL, image: ibuBubbleZimble, text: { x: 4, y: 5 } }),
  [NARROW_WIDTH]: design({ cut: TAIL, image: ibuBubbleDummy, text: { x: 4, y: 5 } }),
};

/** Makes a bubble over or under a crowd. Its tail shows who speaks; the tip is told from the bubble's upper left corner. */
export const bubbleTo =
  (tip: PlainPoint, width: keyof typeof sideless = BUBBLE_WIDTH): BubbleFactory =>
  (...voice) => {
    const bubble = sideless[width](...voice);
    const tail = new Tail(tip, width);
    const [shape] = bubble.children as [KintarSprite];
    bubble.attach(tail);
    return bubble.on('tick', () => tail.fit(shape.compute().y / 2 + EDGE / 2));
  };

/** Speech bubbles by the character that they were first made for. Those with a 2 have their tail at the right. */
export const bubbles = {
  dummy: design({ image: ibuBubbleDummy, text: { x: 10, y: 5 } }),
  dummy2: design({ image: ibuBubbleDummy, mirrored: true, text: { x: -77, y: 5 } }),
  /** A memory in the archive. */
  memory: design({ image: ibuBubbleMoopyInverted, ink: 0xffffff, text: { x: 10, y: 5 } }),
  sullimoop: design({ image: ibuBubbleMoopy, text: { x: 10, y: 5 } }),
  sullimoop2: design({ anchor: { x: 1 }, image: ibuBubbleMoopy, mirrored: true, text: { x: 6, y: 5 } }),
  zimble: design({ image: ibuBubbleZimble, text: { x: 11, y: 5 } }),
  zimble2: design({ image: ibuBubbleZimble, mirrored: true, text: { x: -119, y: 5 } }),
  vxo: design({ anchor: { x: 0 }, image: ibuBubbleVXO, text: { x: -39.5, y: 9.5 } }),
  vxophone: design({
    anchor: { x: 0, y: 1 },
    image: ibuBubbleShock,
    ink: 0xffffff,
    rigid: true,
    text: { x: -46, y: -69 },
  }),
};
