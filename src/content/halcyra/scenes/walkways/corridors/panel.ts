// The panel of a corridor: it counts the rounds, and lets go of a player who has gone the right number.
import { content, filters, sounds } from '#assets';
import { partyShift } from '#content/common/party';
import { endCall, held, pictureWith, say, whiteout } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import type { KintarAnimation } from '#engine/scene';
import { KintarText } from '#engine/text';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isCaptainMissed } from '../../../story';
import { halcyraText } from '../../../text';
import { type Corridor, isSolved, loopOf, releaseSpire, setView, shiftPanel } from './corridor';

const { overworld } = halcyraText.a_halcyra;

const IDLE = 0;
/** The two pictures between which it blinks, for how long it shows the darker one, and how high it beeps. */
const NO = { lit: 2, dim: 1, gap: 100, rate: 1.2 };
const YES = { lit: 4, dim: 3, gap: 200, rate: 1.4 };

async function blink(panel: KintarAnimation, times: number, { dim, gap, lit, rate }: typeof NO): Promise<void> {
  await renderer.pause(200);
  for (let left = times; ; left--) {
    panel.index = lit;
    sounds.menu.instance(renderer).rate.value = rate;
    await renderer.pause(100);
    if (left === 1) return;
    panel.index = dim;
    await renderer.pause(gap);
  }
}

interface Answer {
  /** How often it blinks for joy. */
  blinks: number;
  /** The plot value that is set then. */
  point: number;
  /** What Tessop says to it. */
  praise: () => string[];
}

/** Asks the panel whether the rounds are right. `answer` tells what follows at this point of the story if they are. */
export const usePanel = (corridor: Corridor, answer: () => Answer) =>
  held(async () => {
    if (player.face !== 'up') return;
    if (isSolved(corridor)) return say(...overworld.puzzle1done());
    const panel = pictureWith('pterm')!;
    const loop = loopOf(corridor);
    loop.check = true;
    if (corridor.missing().some(rounds => rounds !== 0)) {
      await blink(panel, 2, NO);
      await renderer.pause(300);
      panel.index = IDLE;
      loop.check = false;
      return;
    }
    const { blinks, point, praise } = answer();
    await blink(panel, blinks, YES);
    await whiteout({ fall: 600, goesOn: true, rise: 1000 }, async () => {
      await renderer.pause(400);
      panel.index = IDLE;
      SAVE.data.n.plot = point;
      if (!isSolved(corridor)) return;
      setView(corridor.view);
      releaseSpire();
      partyShift({ x: corridor.shift });
      shiftPanel(corridor);
    });
    loop.check = false;
    if (hasTessopTurnedAway() || isCaptainMissed()) return;
    sounds.phone.instance(renderer);
    await say(...praise());
    await endCall('auto');
  });

const signed = (rounds: number) => (rounds > 0 ? `+${rounds}` : rounds < 0 ? `${rounds}` : '');

const SIZE = 16;
/** Two numbers are written the smaller the longer they are, so that both fit the panel. */
const sizeOfTwo = (length: number) => (length < 6 ? SIZE - Math.max(length - 2, 0) : 11);

/** How long a number flickers when it has changed. */
const FLICKER = 200;

/** Writes on a panel what it still wants. */
export function showNumbers(corridor: Corridor, x: number, y: number): void {
  const label = new KintarText({
    anchor: 0,
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    stroke: -1,
    area: renderer.area,
    position: { x, y },
    priority: y + 40,
  });
  let last = corridor.missing().join();
  let changed = -Infinity;
  label.on('tick', () => {
    const missing = corridor.missing();
    const now = missing.join();
    if (now !== last) {
      last = now;
      changed = renderer.time;
    }
    const numbers = missing.map(signed).join('') || '0';
    label.content = loopOf(corridor).check || isSolved(corridor) ? '' : numbers;
    label.fontSize = missing.length > 1 ? sizeOfTwo(numbers.length) : SIZE;
    const flickers = renderer.time < changed + FLICKER;
    if (flickers) filters.glitch.refresh();
    label.filters = flickers ? [filters.glitch] : [];
  });
  temporary(label, 'main');
}
