// What a battle hands to the opponents and groups that take part in it.
import type { KintarObject } from '#engine/scene';
import type { ZorvaneOpponent } from './opponent';

/**
 * Notes on one opponent for the length of a battle. Its own file knows them all. Marks that others use, too, are declared
 * where they belong: `declare module '#game/records/battle' { interface BattleVars { nooted?: boolean } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: that is where they are added.
export interface BattleVars {}

/** An opponent on the battlefield, or wherever else it is shown. */
export class BattleEntry {
  /** False once it is killed, spared or bullied. */
  alive = true;
  flirted = false;
  hp: number;
  sparable: boolean;
  vars: BattleVars = {};

  /** The container is where it stands, and holds its figure as the first child. */
  constructor(
    public opponent: ZorvaneOpponent,
    public container: KintarObject,
  ) {
    this.hp = opponent.hp;
    this.sparable = opponent.sparable;
  }

  /** What is seen of it now. While it is hit, that is another picture. */
  get figure(): KintarObject {
    return this.container.children[0];
  }
  set figure(figure) {
    this.container.objects[0] = figure;
  }

  /** The figure, for those who know what kind it is: `entry.figureAs(Osbrick).wince()`. */
  figureAs<Figure extends KintarObject>(kind: new (...options: never[]) => Figure): Figure {
    const { figure } = this;
    if (figure instanceof kind) return figure;
    throw new TypeError(`${this.opponent.name()} is not seen as ${kind.name}`);
  }
}

/** What the player, or an idle turn, does to an opponent. */
export type BattleChoice =
  | { type: 'fight'; score: number }
  | { type: 'act'; act: string }
  | { type: 'item'; item: string }
  | { type: 'assist' | 'fake' | 'flee' | 'none' | 'spare' };

/** An answer to a choice aimed at an opponent; `target` is its number on the battlefield. */
export type BattleHandler<Self> = (this: Self, choice: BattleChoice, target: number, entry: BattleEntry) => unknown;
