import { KintarRegistry, type Provider } from '#engine/core';
import { events, game, rng } from '#game/core';
import { SAVE } from '#game/save';
import { realClock } from './real-clock';

/** A room where the game can be saved: how it is called, and what is typed there. */
export interface SaveLocation {
  name: Provider<string>;
  text: Provider<string[]>;
}

/** What belongs to the player's run, wherever they are. */
export const saver = {
  locations: new KintarRegistry<string, SaveLocation>({ name: '', text: [] }),
  /** Whether text has been skipped. */
  skipped: false,
  /** The time played, in game ticks. */
  time: 0,
  time_but_real: realClock,
  /** The value of `time` at the last save. */
  time_saved: -Infinity,
  /** Whether the save menu shows that the game has just been saved. */
  yellow: false,

  get gold(): number {
    return SAVE.data.n.g;
  },
  set gold(gold) {
    if (gold > SAVE.data.n.g) SAVE.flag.b._getg = true;
    else if (gold < SAVE.data.n.g) SAVE.flag.b._useg = true;
    SAVE.data.n.g = gold;
  },

  /** Gives the player an item; tells whether there was room for it. */
  add(item: string): boolean {
    SAVE.flag.b._item = true;
    return SAVE.storage.inventory.add(item);
  },

  /** Saves the game, to go on in the given room. Throws when the storage is full: the old save stands then. */
  save(room = game.room): void {
    const { n, s } = SAVE.data;
    n.base_attack = rng.attack.value;
    n.base_battle = rng.battle.value;
    n.base_dialogue = rng.dialogue.value;
    n.base_overworld = rng.overworld.value;
    n.base_pattern = rng.pattern.value;
    n.time = saver.time;
    s.room = room;
    events.fire('save');
    SAVE.save();
    saver.time_saved = saver.time;
    events.fire('saved');
  },

  /** Remembers that the player skips text. */
  skip(): void {
    if (saver.skipped) return;
    saver.skipped = true;
    SAVE.flag.b._skip = true;
  },
};
