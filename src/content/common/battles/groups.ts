// The encounters that more than one area has: Gyrolla and Squelbin.
import { content, music } from '#assets';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { game, renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { isTavrinAlong } from '../story/run';
import { commonText } from '../text';
import { nobody } from './nobody';
import { commonOpponents } from './opponents';
import { isGlad } from './opponents/mad-dummy/notes';
import { commonPatterns } from './patterns';
import { makeGroups } from './tables';
import { idleTurn } from './turn';

const { gyrolla, maddummy, squelbin } = commonOpponents;
const { b_opponent_gyrolla, b_opponent_maddummy, b_opponent_squelbin } = commonText;

export const commonGroups = makeGroups({
  squelbin: {
    id: 7,
    // So far apart that one's speech doesn't hide the other.
    opponents: [
      [squelbin, { x: 38, y: 120 }],
      [squelbin, { x: 188, y: 120 }],
    ],
    status: () => b_opponent_squelbin.status1(),
    // Only one that hasn't been calmed trembles.
    statusOfRest: () =>
      battler.alive.every(({ sparable }) => sparable) ? b_opponent_squelbin.status8() : b_opponent_squelbin.status6,
    // The box narrows as opponents drop out: 80 + 20 * 2 = 120 wide against two, 100 against one.
    size: () => ({ x: 80 + 20 * battler.alive.length, y: 65 }),
    async assault() {
      // `alive.keys()` gives places among the living, 0 and 1 or just 0, not places in
      // `opponents`. No pattern is awaited, so with two alive both start together, and the timer
      // below decides how long the assault lasts.
      for (const index of battler.alive.keys()) commonPatterns.squelbin(index);
      await battler.turnTimer(game.room.startsWith('w') ? 6000 : 8000);
    },
  },
  gyrolla: {
    id: 16,
    opponents: [[gyrolla, { x: 135, y: 120 }]],
    status: () => (isTavrinAlong() ? b_opponent_gyrolla.genoStatus : b_opponent_gyrolla.status1),
    openings: [() => b_opponent_gyrolla.randStatus4, () => b_opponent_gyrolla.randStatus3],
    async assault() {
      // If the player has taken Gyrolla's antenna, only its crystal is left, which doesn't attack.
      if (!battler.opponents.includes(gyrolla)) return idleTurn();
      commonPatterns.gyrolla();
      // The pattern isn't awaited, so this timer sets the length of the turn, which is shorter in
      // rooms whose name starts with "s".
      await battler.turnTimer(game.room.startsWith('s') ? 7000 : 9000);
    },
  },
  maddummy: new ZorvaneGroup({
    assets: new KintarInventory(content.amDummyboss, content.amPrebattle),
    flee: false,
    opponents: [[maddummy, { x: 108, y: 68 }]],
    status: () => b_opponent_maddummy.status1(),
    init() {
      const glad = isGlad();
      const [entry] = battler.volatile;
      // `maddummy` is one record shared by all its battles, so both flags are written each time,
      // true or false. Set only for the mad one, they would still hold when it is met glad.
      maddummy.ghost = maddummy.metadata.nootexempt = !glad;
      battler.music = (glad ? music.prebattle : music.dummyboss).instance(renderer);
      // The glad dummy can be spared from the start, while only the mad one is moved to a place of
      // its own.
      if (glad) {
        battler.grid = content.ibuGrid1;
        entry.sparable = true;
      } else entry.container.position.set(163.5, 82.5);
      return true;
    },
  }),
  nobody,
});
