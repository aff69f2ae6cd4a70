import { content } from '#assets';
import { type FaceKey, Head } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import type { BattleEntry } from '#game/records';
import { falls } from './falls';
import { notesOn } from './notes';

const HEAD = -84.5;

/** Her body with her head on it. */
export class Caretaker extends KintarAnimation {
  readonly head: Head;

  constructor(resources: KintarAnimation['resources'], face: FaceKey) {
    const head = new Head(face, { y: HEAD });
    super({ anchor: { x: 0, y: 1 }, metadata: { size: { x: 72, y: 102 } }, objects: [head], resources });
    this.head = head;
  }
}

const moods = ['calm', 'sad', 'listening'] as const;

/** She stands in the way. */
export function standing(entry: BattleEntry): Caretaker {
  const figure = new Caretaker(content.ibcMorvenaBattle1, 'morvenaStraightUp');
  return figure.on('tick', () => {
    figure.index = moods.indexOf(notesOn(entry).mood);
  });
}

/** She has been struck. */
export function struck(entry: BattleEntry): Caretaker {
  const figure = new Caretaker(content.ibcMorvenaBattle2, notesOn(entry).fall ? 'morvenaSad' : 'morvenaShock');
  return figure.on('tick', () => {
    const { fall } = notesOn(entry);
    figure.index = fall;
    figure.head.position.y = HEAD + falls[Math.min(fall, falls.length - 1)];
  });
}
