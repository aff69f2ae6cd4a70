// What speech bubbles look like.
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
  ({ anchor, image, ink = 0, mirrored = false, rigid = false, text: position }: BubbleLook): BubbleFactory =>
  (fontFamily = () => speech.state.fontFamily2, fontSize = () => speech.state.fontSize2, words = () => game.text) => {
    const text = new KintarText({ fill: ink, position, stroke: -1 });
    const foot = new KintarSprite({ anchor, crop: { top: -EDGE }, frames: [image] });
    const shape = new KintarSprite({
      anchor,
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

/** The bubbles by whom they were first made for. Those with a 2 hang to the left of their place. */
export const bubbles = {
  dummy: design({ image: ibuBubbleDummy, text: { x: 10, y: 5 } }),
  /** Somebody who is only remembered. */
  memory: design({ image: ibuBubbleMoopyInverted, ink: 0xffffff, text: { x: 10, y: 5 } }),
  sullimoop: design({ image: ibuBubbleMoopy, text: { x: 10, y: 5 } }),
  sullimoop2: design({ anchor: { x: 1 }, image: ibuBubbleMoopy, mirrored: true, text: { x: 6, y: 5 } }),
  zimble: design({ image: ibuBubbleZimble, text: { x: 11, y: 5 } }),
  zimble2: design({ image: ibuBubbleZimble, mirrored: true, text: { x: -117, y: 5 } }),
  vxo: design({ anchor: { x: 0 }, image: ibuBubbleVXO, text: { x: -39.5, y: 9.5 } }),
  vxophone: design({
    anchor: { x: 0, y: 1 },
    image: ibuBubbleShock,
    ink: 0xffffff,
    rigid: true,
    text: { x: -46, y: -69 },
  }),
};
