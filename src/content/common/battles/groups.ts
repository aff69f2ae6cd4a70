// The encounters that more than one area has.
import { loadLine } from '#engine/core';
import { battler, world } from '#framework';
import { game } from '#game/core';
import { commonText } from '../text';
import { nobody } from './nobody';
import { commonOpponents } from './opponents';
import { commonPatterns } from './patterns';
import { addGroups } from './tables';
import { idleTurn } from './turn';

const { gyrolla, squelbin } = commonOpponents;
const { b_opponent_gyrolla, b_opponent_squelbin } = commonText;

export const commonGroups = addGroups({
  squelbin: {
    id: 7,
    // So far apart that one's speech doesn't hide the other.
    opponents: [
      [squelbin, { x: 45, y: 120 }],
      [squelbin, { x: 195, y: 120 }],
    ],
    status: b_opponent_squelbin.status1,
    statusOfRest: () => b_opponent_squelbin.status6,
    size: () => ({ x: 80 + 20 * battler.alive.length, y: 65 }),
    async assault() {
      battler.alive.forEach((_, index) => void commonPatterns.squelbin(index));
      await battler.turnTimer(game.room.startsWith('w') ? 6000 : 8000);
    },
  },
  gyrolla: {
    id: 16,
    opponents: [[gyrolla, { x: 135, y: 120 }]],
    status: () => (world.hornkin ? b_opponent_gyrolla.genoStatus : b_opponent_gyrolla.status1),
    async assault() {
      // What is left of it without its antenna does nothing.
      if (!battler.opponents.includes(gyrolla)) return idleTurn();
      commonPatterns.gyrolla();
      await battler.turnTimer(game.room.startsWith('s') ? 7000 : 9000);
    },
  },
  nobody,
});

loadLine('COMMON GROUPS');
