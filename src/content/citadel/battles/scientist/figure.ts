// Tessop stands behind her machines, and breathes.
import { content } from '#assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer, speech } from '#game/core';

/** Tessop's faces at the moments that have no words. The texts name theirs themselves. */
export const face = { seen: 19, hit: 28, hitLate: 29, hitWeary: 43, broken: 45, fatal: 55 } as const;

const part = (image: 'ibcTessopFeet' | 'ibcTessopGhost' | 'ibcTessopTorso') =>
  new KintarSprite({ anchor: FEET, frames: [content[image]] });

const headOn = (body: KintarSprite, index = 0): KintarAnimation => {
  const head = new KintarAnimation({
    anchor: FEET,
    index,
    position: { x: -1, y: 1 },
    resources: content.ibcTessopHead,
  });
  body.attach(head);
  return head;
};

/** What is seen of Tessop at first. */
export const shadow = (): KintarSprite => part('ibcTessopGhost');

/** How Tessop looks when she is hit: she holds still. */
export function struck(): KintarSprite {
  const body = part('ibcTessopFeet').attach(part('ibcTessopTorso'));
  const head = headOn(body);
  const follow = () => {
    head.index = speech.emoters.tessop?.index ?? 0;
  };
  follow();
  head.on('tick', follow);
  return body;
}

/** How little of Tessop's height the torso has when she has breathed out. */
const SHALLOW = 0.975;

/** Makes Tessop, alive. Her head answers to what the texts say of her face. */
export function stand(): KintarSprite {
  const start = renderer.time;
  const torso = part('ibcTessopTorso');
  const body = part('ibcTessopFeet').attach(torso);
  const head = headOn(body, face.seen);
  body.on('tick', () => {
    const breath = sineWaver(start, 4000, 0, 1);
    torso.position.y = 0.5 - 1.5 * breath;
    torso.scale.y = SHALLOW + breath * (1 / SHALLOW - SHALLOW);
    head.position.y = 2 - 4 * breath;
  });
  speech.emoters.tessop = head;
  return body;
}

export const melting = (): KintarAnimation => new KintarAnimation({ anchor: FEET, resources: content.ibcTessopMelt });
