// Names on the way past.
import { content } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler } from '#framework';
import { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import type { CastKey, Role } from './roles';

const { final_frontier: cast } = systemsText.extra;

const centered = { x: 0, y: -1 };
const write = (words: string, fontSize: number, position: PlainPoint, look: { fill?: number; stroke?: number } = {}) =>
  new KintarText({ anchor: centered, content: words, fontSize, position, ...look });

const named = (name: string, author: string) => [write(name, 24, { x: 0, y: 0 }), write(author, 8, { x: 0, y: 20 })];

const YELLOW = 0xffff00;
const PINK = 0xcf7fff;

/** What is said of somebody, and in which colors. */
function caption(key: CastKey, isSpared: boolean, isBullied: boolean, isFlirted: boolean) {
  const { text } = cast.opponents[key];
  if (isBullied) return { words: text.bully, fill: 0x3f00ff, stroke: isFlirted ? PINK : -1 };
  if (isFlirted) return { words: text.flirt, fill: isSpared ? YELLOW : 0xffffff, stroke: PINK };
  return isSpared ? { words: text.spare, fill: YELLOW, stroke: -1 } : { words: text.basic, fill: 0xffffff, stroke: -1 };
}

export interface CastCard {
  card: KintarObject;
  isSpared: boolean;
  /** What the figure asks while it is seen. */
  vars: BattleEntry['vars'];
}

/** A member of the cast as they were met, and what has become of them. */
export function castCard({ entry, feet, key, offset, scale = 1, spared, x, y }: Role, page: KintarObject): CastCard {
  const opponent = battler.opponentRegistry.of(key);
  // A rimewyrm is the same opponent as a glimwyrm, under another name.
  const title = key === 'glimwyrm' && SAVE.data.b.s_state_rimewyrm ? 'rimewyrm' : key;
  const isSpared = spared();
  const container = new KintarObject({ position: { x: offset?.x ?? 0, y: feet + (offset?.y ?? 0) }, scale });
  const part = Object.assign(new BattleEntry(opponent, container), { sparable: false }, entry?.(isSpared, page));
  container.attach(opponent.sprite(part));
  const { name, author } = cast.opponents[title];
  const { fill, stroke, words } = caption(title, isSpared, opponent.bullied(), opponent.flirted());
  const lines = words
    .split('\n')
    .map((line, row) => write(line, 16, { x: 0, y: feet + 2 + 14 * row }, { fill, stroke }));
  return {
    card: new KintarObject({ objects: [container, ...named(name, author), ...lines], position: { x, y } }),
    isSpared,
    vars: part.vars,
  };
}

/** One of the friends. The card comes in from one side, and leaves to the same or another. */
export class FriendCard extends KintarObject {
  isLeaving = false;

  constructor(
    key: keyof typeof cast.swords,
    readonly place: PlainPoint,
    readonly from: Partial<PlainPoint>,
    readonly to = from,
  ) {
    const { author, name } = cast.swords[key];
    super({ alpha: 0, fontFamily: content.fKorrisoft, objects: named(name, author), fill: 0xffffff });
  }

  override tick(): void {
    super.tick();
    const { alpha, isLeaving, place } = this;
    alpha.value = Math.min(Math.max(alpha.value + (isLeaving ? -0.05 : 0.05), 0), 1);
    const nearness = KintarMath.bezier(alpha.value, 0, 1, 1);
    const far = { ...place, ...(isLeaving ? this.to : this.from) };
    this.position.set(far.x + nearness * (place.x - far.x), far.y + nearness * (place.y - far.y) - 12.5);
  }
}
