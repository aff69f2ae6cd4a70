import { content } from '#assets';
import { type FaceKey, Head } from '#content/common';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, nth } from '#framework';
import type { BattleEntry } from '#game/records';
import { falls } from './falls';
import { notesOn, TIRED } from './notes';

const HEAD = -84.5;

/** Morvena's body with her head on it. */
export class Caretaker extends KintarAnimation {
  readonly head: Head;

  constructor(resources: KintarAnimation['resources'], face: FaceKey) {
    const head = new Head(face, { y: HEAD });
    super({ anchor: FEET, metadata: { size: { x: 72, y: 102 } }, objects: [head], resources });
    this.head = head;
  }
}

const moods = ['calm', 'sad', 'listening'] as const;

/** Pixels from Morvena's middle to the first fire on each side, and from one fire to the next. */
const [INNER, GAP] = [52, 14];

/** One of the fires beside Morvena. Every moment of patience puts one out, the outermost first. */
function hearth(entry: BattleEntry, index: number): KintarAnimation {
  const place = TIRED - 1 - index;
  const fire = new KintarAnimation({
    active: true,
    anchor: 0,
    index: index % 2,
    position: { x: (place % 2 ? -1 : 1) * (INNER + GAP * Math.floor(place / 2)), y: -6 },
    resources: content.ibbFirebol,
    // Upright, with its tail in the air.
    rotation: -90,
    scale: 0.8,
  });
  return fire.on('tick', () => {
    const burns = index >= notesOn(entry).mercy;
    fire.alpha.value = burns ? 0.8 : Math.max(0, fire.alpha.value - 0.04);
    if (!burns && fire.alpha.value > 0) fire.position.y -= 0.4;
  });
}

/** How many pixels Morvena steps aside each time the player holds back, once she has hesitated so many times. */
const INCH = 5;
const HESITATION = 3;

/** Morvena stands in the way. */
export function standing(entry: BattleEntry): Caretaker {
  const figure = new Caretaker(content.ibcMorvenaBattle1, 'morvenaStraightUp');
  let isSet = false;
  return figure.on('tick', () => {
    const { mercy, mood } = notesOn(entry);
    figure.index = moods.indexOf(mood);
    if (!battler.volatile.includes(entry)) return;
    if (!isSet) figure.attach(...Array.from({ length: TIRED }, (_, index) => hearth(entry, index)));
    isSet = true;
    const aside = 160 - INCH * Math.max(0, mercy - TIRED - HESITATION);
    const { position } = entry.container;
    if (mercy > TIRED && position.x > aside) position.x -= 0.25;
  });
}

/** Morvena has been struck. */
export function struck(entry: BattleEntry): Caretaker {
  const figure = new Caretaker(content.ibcMorvenaBattle2, notesOn(entry).fall ? 'morvenaSad' : 'morvenaShock');
  return figure.on('tick', () => {
    const { fall } = notesOn(entry);
    figure.index = fall;
    figure.head.position.y = HEAD + nth(falls, fall);
  });
}
