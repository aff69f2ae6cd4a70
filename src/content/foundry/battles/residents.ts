// Which of Squelgor, Lavvik, Squelbin and Bloxen come together, and what happens when their bullets meet.
import { commonOpponents, commonPatterns, type GroupPlan, isHere } from '#content/common';
import { battler } from '#framework';
import type { BattleChoice } from '#game/records';
import { foundryText } from '../text';
import { foundryOpponents } from './opponents';
import { foundryPatterns } from './patterns';

const { bloxen, lavvik, squelgor, squelmock } = foundryOpponents;
const { squelbin } = commonOpponents;
const { b_group_foundry: shared, b_opponent_bloxen, b_opponent_lavvik } = foundryText;
const { b_opponent_squelgor, b_opponent_squelmock } = foundryText;

const TURN = 8000;

/** Told above the menu when only Squelmock is left: Squelgor, who hides as a small jelly. */
const { fakeStatus1, fakeStatus2, fakeStatus3, fakeStatus4 } = b_opponent_squelmock;

/** Two stand so far apart that one's speech doesn't hide the other. */
const ground = (x: number) => ({ x, y: 120 });

/**
 * The type has to be checked first: `act` is read only from a choice that is an act.
 */
const isCleaning = (choice: BattleChoice): boolean => choice.type === 'act' && choice.act === 'clean';

/** Whether only Squelmock is left, which keeps still and doesn't attack. */
const hides = () => !isHere(squelgor) && !isHere(squelbin);

/**
 * The pattern is started but not awaited; the promise of the timer is what ends the turn, after
 * 8000 milliseconds.
 */
async function pile(): Promise<void> {
  foundryPatterns.squelgor();
  return battler.turnTimer(TURN);
}

const large = { x: 100, y: 100 };
const flat = { x: 100, y: 65 };

/**
 * Where a plan has a function instead of a value, `isHere` is asked at the time of the call, so
 * the answer follows who is left at that moment. `satisfies` checks the plans but keeps their keys
 * as literal names.
 */
export const residentPlans = {
  bloxen: {
    id: 20,
    opponents: [[bloxen, ground(135)]],
    status: () => b_opponent_bloxen.status1(),
    size: { x: 65, y: 65 },
    recenter: true,
    assault() {
      foundryPatterns.bloxen();
      return battler.turnTimer(TURN);
    },
  },
  lavvik: {
    id: 21,
    opponents: [[lavvik, ground(135)]],
    status: () => b_opponent_lavvik.status1(),
    size: large,
    recenter: true,
    assault(choice) {
      // In the lower half there is time to see what comes from above.
      battler.SOUL.position.set(160);
      // The pattern is told whether the player has just chosen to clean, which is known only from
      // the choice of this turn.
      foundryPatterns.lavvik(isCleaning(choice));
      return battler.turnTimer(TURN);
    },
  },
  squelgor: {
    id: 22,
    opponents: [[squelgor, ground(135)]],
    status: () => b_opponent_squelgor.status1(),
    size: large,
    recenter: true,
    assault: pile,
  },
  squelmock: {
    id: 22,
    opponents: [[squelmock, ground(135)]],
    status: () => b_opponent_squelmock.status1(),
    // The box is 100 high once Squelgor is here, and only 65 before that.
    size: () => (isHere(squelgor) ? large : flat),
    recenter: true,
    hides,
    assault: pile,
  },
  squelbinSquelgor: {
    id: 23,
    opponents: [
      [squelbin, ground(38)],
      [squelmock, ground(188)],
    ],
    status: () => shared.squelbinSquelgor1(),
    // The text depends on who has stayed: 2b with Squelbin, 2a without.
    statusOfRest: () => (isHere(squelbin) ? shared.squelbinSquelgor2b() : shared.squelbinSquelgor2a()),
    statusOfHidden: [fakeStatus1, fakeStatus2, fakeStatus3, fakeStatus4],
    // Squelgor decides the height and is asked first: without him it is 100 by 65, even if
    // Squelbin is here. With both it is 120 by 100, with Squelgor alone 100 by 100.
    size() {
      if (!isHere(squelgor)) return flat;
      return isHere(squelbin) ? { x: 120, y: 100 } : large;
    },
    recenter: true,
    hides,
    // Each one who is here adds a pattern, and they run side by side under one timer. With neither
    // here nothing is started, and only the timer runs.
    assault() {
      const [small, tall] = [isHere(squelbin), isHere(squelgor)];
      if (small) commonPatterns.squelbin();
      // The partner is named only while it is here; otherwise the pattern gets undefined, as when
      // Squelgor comes alone.
      if (tall) foundryPatterns.squelgor(small ? 'squelbin' : undefined);
      return battler.turnTimer(TURN);
    },
  },
  lavvikSquelgor: {
    id: 24,
    opponents: [
      [lavvik, ground(38)],
      [squelgor, ground(188)],
    ],
    status: () => shared.lavvikSquelgor2(),
    statusOfRest: () => (isHere(lavvik) ? shared.lavvikSquelgor2b() : shared.lavvikSquelgor2a()),
    size: large,
    recenter: true,
    // Lavvik has to go first, because what that pattern returns is handed on to Squelgor's. If
    // Lavvik is gone, `isFlooded` is simply false.
    assault(choice) {
      const [washes, drips] = [isHere(lavvik), isHere(squelgor)];
      const isFlooded = washes && foundryPatterns.lavvik(isCleaning(choice), drips ? 'squelgor' : undefined);
      if (drips) foundryPatterns.squelgor(washes ? 'lavvik' : undefined, isFlooded);
      return battler.turnTimer(TURN);
    },
  },
} satisfies Readonly<Record<string, GroupPlan>>;
