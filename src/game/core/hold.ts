// Who lets the player walk, and who the heart.

/** All who hold the player, who walks when there are none. */
const holds = new Set<Hold>();

/** Code that needs the player to stand still takes a hold and gives it back. It needn't know of any other hold. */
export class Hold {
  /** Somebody who never gives it back leaves the player standing for good. */
  static take(): Hold {
    const hold = new Hold();
    hold.active = true;
    return hold;
  }

  #active = false;

  /** Whether it is taken. It stays so when somebody lets the player walk meanwhile. */
  get active(): boolean {
    return this.#active;
  }
  set active(active) {
    this.#active = active;
    if (active) holds.add(this);
    else holds.delete(this);
  }

  /**
   * Whether the player walks once this hold is given back. Modifications may set it for as long as it is taken: then all
   * others let go, or the player stands until somebody writes `game.movement`.
   */
  get movement(): boolean {
    return holds.size === Number(holds.has(this));
  }
  set movement(free) {
    if (!this.#active) return;
    if (!free) byHand.active = true;
    else for (const hold of holds) if (hold !== this) holds.delete(hold);
  }

  /** Takes the hold in place of whoever has written `game.movement`, who need not write it again. */
  takeOver(): void {
    byHand.active = false;
    this.active = true;
  }
}

/**
 * The hold of all code that writes `game.movement`. It is taken at first, since nobody walks before the game begins.
 */
const byHand = Hold.take();

/**
 * The fight under way, whose turns decide when the heart moves, whoever holds the player. The battle's own `active` and
 * `dodging` are these; they are kept here for `game.movement`.
 */
export const currentFight = {
  active: false,
  /** Whether the enemy's turn runs, and the heart moves. */
  dodging: false,
};

/** What `game.movement` stands for: whether the player walks or, in a fight, the heart moves. */
export const movement = {
  get: (): boolean => (currentFight.active ? currentFight.dodging : holds.size === 0),
  set(free: boolean): void {
    if (currentFight.active) currentFight.dodging = free;
    else if (free) holds.clear();
    else byHand.active = true;
  },
};
