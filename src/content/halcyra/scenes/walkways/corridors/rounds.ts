// How far one can walk in a corridor that has no end.
import { partyShift } from '#content/common/party';
import { held, say, whiteout } from '#content/common/stage';
import { hasTessopTurnedAway, isKillingRoute } from '#content/common/story/run';
import { fader, player, saver } from '#framework';
import { exit, game, Hold, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { halcyraText } from '../../../text';
import { type Corridor, type Course, loopOf } from './corridor';

const { puzzle } = halcyraText.a_halcyra;

/** So many rounds are too many, and so many are the end of all that has been built. */
const FAR = 25;
const END = 30;
/** A player who listens to Tessop is spared so many of them. */
const MERCY = 10;

/** Whether Tessop still cares how far the player walks. */
const isCaredFor = () => SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.leftLying;

const warn = (corridor: Corridor, { goBack, push }: Course) =>
  held(async () => {
    const loop = loopOf(corridor);
    if (hasTessopTurnedAway()) {
      await say(...puzzle.puzzlestop1b());
      partyShift(push);
      player.face = 'down';
      return;
    }
    await say(...puzzle.puzzlestop1a());
    if (!isCaredFor()) {
      loop.offsetCheckpoint = loop.offsetCheckpoint === undefined ? FAR + 2 : FAR + 4;
      return;
    }
    await whiteout({ fall: 600, goesOn: true, rise: 1000 }, async () => {
      await renderer.pause(400);
      goBack(MERCY);
    });
  })();

/** The screen turns white, and the game is closed, or loaded anew in a browser. */
async function leaveWorld(corridor: Corridor): Promise<void> {
  Hold.take();
  fader({ alpha: 1, anchor: 0, fill: 0xffffff, position: { x: 160, y: 320 }, priority: 1_000_000, size: 1000 });
  game.music?.stop();
  loopOf(corridor).offset = 50;
  await renderer.pause(3000);
  saver.time_but_real.stop();
  exit();
}

/** Looks after a player who has gone another round, or gone one back. */
export async function mindRounds(corridor: Corridor): Promise<void> {
  const loop = loopOf(corridor);
  const { offsetCheckpoint = FAR } = loop;
  const tooFar = corridor.courses.find(({ rounds }) => rounds() === offsetCheckpoint);
  if (!tooFar) {
    loop.isWarned = false;
    if (corridor.courses.some(({ rounds }) => rounds() === END)) await leaveWorld(corridor);
    return;
  }
  // Those whom nobody warns walk out of the world.
  if (loop.isWarned || (hasTessopTurnedAway() && !isKillingRoute())) return;
  loop.isWarned = true;
  await warn(corridor, tooFar);
}
