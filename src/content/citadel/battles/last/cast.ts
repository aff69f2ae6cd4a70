// Nereth, Tessop, Osbrick, Gribb, Morvena and Orvald as they stand in the last fight. Texts move their faces.
import { content } from '#assets';
import { faceHolder } from '#content/common';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { speech } from '#game/core';

/** A friend, and what their expression is the `index` of. */
export interface Friend {
  body: KintarSprite;
  face: KintarSprite;
}

const figure = (resources: KintarAnimation['resources'], active = false) =>
  new KintarAnimation({ active, anchor: FEET, resources });

/** Puts the speaker's portrait on a neck. */
function portrayed(speaker: string, body: KintarAnimation, index: number, x: number, y: number): Friend {
  const face = faceHolder(speaker, index, { x, y });
  return { body: body.attach(face), face };
}

/** What Tessop's arms do at some of her expressions. */
const gestures: Readonly<Record<number, number>> = { 9: 1, 11: 1, 13: 2, 14: 3, 35: 4 };

function tessop(index: number): Friend {
  const face = figure(content.ibcTessopHead);
  Object.assign(face, { index });
  face.position.set(-1, 1);
  const body = figure(content.ibcTessopBody).attach(face);
  body.on('tick', () => {
    body.index = gestures[face.index] ?? 0;
  });
  return { body, face };
}

function nereth(index: number): Friend {
  const face = figure(content.ibcNerethHead);
  face.index = index;
  const hair = figure(content.ibcNerethHair, true).attach(face);
  hair.position.y = 7;
  const body = new KintarSprite({ anchor: FEET, frames: [content.ibcNerethDate] });
  return { body: body.attach(hair), face };
}

function gribb(index: number): Friend {
  const body = figure(content.ibcGribbBattle);
  body.index = index;
  return { body, face: body };
}

/** Morvena, without the spoon that she fights with. */
function morvena(index: number): Friend {
  const body = figure(content.ibcMorvenaBattle1);
  body.index = 1;
  return portrayed('morvena', body, index, 0, -84.5);
}

const cast = {
  gribb,
  morvena,
  nereth,
  orvald: (index: number) => portrayed('orvald', figure(content.ibcOrvaldStatic, true), index, 0, -92.5),
  osbrick: (index: number) => portrayed('osbrick', figure(content.ibcOsbrickBattle, true), index, -21, -105),
  tessop,
};
export type FriendKey = keyof typeof cast;

/** Brings a friend, with that expression. */
export function friend(key: FriendKey, index: number): Friend {
  const who = cast[key](index);
  speech.emoters[key] = who.face;
  return who;
}
