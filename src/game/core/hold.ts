// Who lets the player walk, and who the heart.

/** All that are taken. The player walks when there are none. */
const holds = new Set<Hold>();

/** Whoever needs the player to stand still takes a hold, and gives it back. None has to know of the others. */
export class Hold {
  /** Somebody who never gives it back leaves the player standing for good. */
  static take(): Hold {
    const hold = new Hold();
    hold.active = true;
    return hold;
  }

  /** Whether it is taken. */
  get active(): boolean {
    return holds.has(this);
  }
  set active(active) {
    if (active) holds.add(this);
    else holds.delete(this);
  }

  /**
   * Whether the player walks once this hold is given back. Modifications may set it: then all others let go, or the player
   * stands until somebody writes `game.movement`.
   */
  get movement(): boolean {
    return holds.size === Number(this.active);
  }
  set movement(free) {
    if (!free) byHand.active = true;
    else for (const hold of holds) if (hold !== this) hold.active = false;
  }

  /** Takes the hold in place of whoever has written `game.movement`, who need not write it again. */
  takeOver(): void {
    byHand.active = false;
    this.active = true;
  }
}

/** Taken and given back by whoever writes `game.movement`. Nobody walks before the game begins. */
const byHand = Hold.take();

/** The fight under way. Its turns decide when the heart moves, whoever holds the player. */
export const fray = {
  active: false,
  /** Whether the enemy's turn runs, and the heart moves. */
  dodging: false,
};

/** What `game.movement` stands for. */
export const movement = {
  get: (): boolean => (fray.active ? fray.dodging : holds.size === 0),
  set(free: boolean): void {
    if (fray.active) fray.dodging = free;
    else if (free) holds.clear();
    else byHand.active = true;
  },
};
