import { beforeEach, vi } from 'vitest';
import '#areas';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarEventHost, KintarValue } from '#engine/core';
import { takeFrames } from '#engine/scene/frames.fixture';
import { KintarTyper } from '#engine/text';
import { battler, type RoomKey } from '#framework';
import { game, renderer } from '#game/core';
import type { BattleChoice, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';

/** What the player does: "fight", "spare", "flee", "assist", something from the bag as "item/spanner", or an act. */
function choiceOf(deed: string): BattleChoice {
  if (deed === 'fight') return { type: deed, score: 1 };
  if (deed === 'assist' || deed === 'flee' || deed === 'spare') return { type: deed };
  return deed.startsWith('item/') ? { type: 'item', item: deed.slice(5) } : { type: 'act', act: deed };
}

/** Lets the tests of a file meet opponents in a room and do things to them. Nothing is heard, and nothing to be read. */
export function rehearse(room: RoomKey) {
  const frames = takeFrames();
  renderer.start();

  beforeEach(() => {
    const silence = () =>
      Object.assign(new KintarEventHost(), {
        gain: new KintarValue(),
        rate: new KintarValue(),
        stopped: true,
        stop() {},
      }) as unknown as KintarInstance;
    vi.spyOn(KintarDaemon.prototype, 'instance').mockImplementation(silence);
    vi.spyOn(KintarTyper.prototype, 'text').mockResolvedValue(undefined as never);
    SAVE.ready = true;
    SAVE.state = { n: { hp: 20 } };
    game.room = room;
  });

  /** Lets time pass until something is over. */
  async function finish<Result>(work: Result | Promise<Result>): Promise<Result> {
    let over = false;
    const done = Promise.resolve(work).finally(() => {
      over = true;
    });
    while (!over) await frames.run(1, 6);
    return done;
  }

  let groups: ZorvaneGroup[] = [];

  /** Puts them in the player's way. */
  function meet(group: ZorvaneGroup) {
    groups = [group];
    battler.reset();
    battler.overlay.detach(...battler.overlay.objects);
    for (const [opponent, position] of group.opponents) battler.add(opponent, position);
    group.init();
    return battler.volatile;
  }

  /** Does one thing after the other, to the first opponent or, as in "pet:1", to another one. They don't attack. */
  async function take(deeds: string): Promise<void> {
    for (const deed of deeds.split(' ')) {
      const [name, target = 0] = deed.split(':');
      const entry = battler.volatile[Number(target)];
      await finish(entry.opponent.handler?.(choiceOf(name), Number(target), entry));
    }
  }

  /** Does the same as `take`, but the group attacks after each thing. */
  async function play(deeds: string): Promise<void> {
    for (const deed of deeds.split(' ')) {
      const [name, target = 0] = deed.split(':');
      await take(deed);
      const entry = battler.volatile[Number(target)];
      for (const group of groups) await finish(group.handler?.(choiceOf(name), Number(target), entry));
    }
  }

  return { finish, frames, meet, play, take };
}
