// Behind the last verse: Zeffa with a list of complaints, and a goodbye from Vexalon and Tessop.
import { content, sounds } from '#assets';
import { atCues, flashTimes, say, sayAbove, wait, whiteout } from '#content/common/stage';
import { hasTessopTurnedAway, isFriendToTessop } from '#content/common/story/run';
import { battler, choicer, notifier, player } from '#framework';
import { events, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraGroups } from '../../battles';
import { emptySeats } from '../../stage/audience';
import { halcyraText } from '../../text';
import { hasDoll } from '../../text/opera/curtain';
import { updateBadLizard } from '../verdict';
import { meetCousins } from './cousins';
import type { Production } from './stage';

const { afear, evac, story: text } = halcyraText.a_halcyra;

/** How long it takes until one sees who it is, in ms. */
const WHITE = 1150;

/** The trapdoor opens, and Zeffa comes out of it with her complaints. */
export async function interrupt({ partner, robot }: Production, stopMusic: () => void): Promise<void> {
  void battler.load(halcyraGroups.zeffa);
  await sayAbove(...text.opera34());
  const { rise } = flashTimes();
  sounds.boom.instance(renderer);
  await whiteout({ rise }, async flash => {
    await wait(WHITE - rise);
    flash.fill = 0;
    stopMusic();
    await battler.encounter(player, halcyraGroups.zeffa, { notify: false });
    if (SAVE.data.b.killed_zeffa) {
      updateBadLizard();
      emptySeats();
      renderer.detach('main', partner);
    }
    robot.use(content.iocVexalonMicrophone);
  });
  await wait(2000);
}

/** What Vexalon does at the cues in his lines. */
class Exit {
  /** Completes when Vexalon has left the stage, or stands at its edge because Sullimoop has spoken to him. */
  readonly gone: Promise<void>;
  #leave!: () => void;

  constructor(readonly production: Production) {
    this.gone = new Promise(resolve => {
      this.#leave = resolve;
    });
  }

  readonly follow = (cue: string): void => {
    const { partner, robot } = this.production;
    if (cue === 'x0') {
      speech.targets.add(robot.animation);
      robot.use(content.iocVexalonShrug);
    } else if (cue === 'x1') robot.use(content.iocVexalonDotdotdot);
    else if (cue === 'x2') robot.use(content.iocVexalonLaugh);
    else if (cue === 'x3') robot.use(content.iocVexalonPoint);
    else if (cue === 'x4') void this.rollOff();
    else if (cue === 'x5') partner.face = 'up';
    else if (cue === 'x6') partner.face = 'down';
  };

  async rollOff(): Promise<void> {
    const { camera, robot } = this.production;
    const { x } = camera.position.clamp(...renderer.region);
    speech.targets.delete(robot.animation);
    robot.use(content.iocVexalonRollRight);
    robot.animation.enable();
    if (SAVE.data.b.a_state_wendimoop) {
      await robot.position.step(renderer, 5, { x: x + 135 });
      robot.animation.reset();
      void notifier(robot, false, 60);
    } else {
      await robot.position.step(renderer, 5, { x: x + 195 });
      renderer.detach('main', robot);
    }
    this.#leave();
  }
}

/** Whether Tessop has come along, and still wants to say goodbye. */
const isWithTessop = () => !SAVE.data.b.killed_zeffa && !hasTessopTurnedAway();

/** Tessop says goodbye, and would like to have something to remember it by. */
async function partWays({ camera, partner }: Production, exit: Exit): Promise<void> {
  const isFriend = isFriendToTessop();
  await wait(1450);
  await partner.walk(renderer, 3, { x: player.x });
  player.face = 'down';
  if (isFriend) {
    await partner.walk(renderer, 3, { y: player.y + 25 });
    partner.face = 'up';
  } else {
    await wait(1000);
    await atCues(exit.follow, askForDoll);
    await wait(450);
    partner.face = 'left';
    await wait(750);
    return;
  }
  const isGiven = await askForDoll();
  partner.face = 'left';
  await partner.walk(renderer, 3, { x: camera.position.clamp(...renderer.region).x - 140 });
  player.face = 'left';
  await wait(450);
  partner.face = 'right';
  await wait(750);
  await sayAbove(...text.opera37(isGiven));
  await wait(1150);
}

/** Tells whether she has what she wants, if there is anything to give. */
async function askForDoll(): Promise<boolean> {
  const isAsked = hasDoll();
  await sayAbove(...text.opera36a());
  if (!isAsked) return true;
  const isGiven = choicer.result === 0;
  if (isGiven) giveDoll();
  await sayAbove(...(isGiven ? text.opera36b1 : text.opera36b2));
  return isGiven;
}

function giveDoll(): void {
  const { dimboxA, dimboxB, inventory } = SAVE.storage;
  const box = [inventory, dimboxA, dimboxB].find(place => place.has('qox_purrla'));
  box?.remove('qox_purrla');
}

/** All that happens after the fight, until the stage belongs to nobody. */
export async function farewell(production: Production): Promise<void> {
  const exit = new Exit(production);
  await atCues(exit.follow, () => sayAbove(...text.opera35()));
  if (SAVE.data.b.a_state_wendimoop) {
    await exit.gone;
    await meetCousins(production, () => exit.rollOff());
  }
  await (isWithTessop() ? partWays(production, exit) : exit.gone);
}

/** Tessop, if she is a friend, has one more thing to say, on her way out. */
export const hasLastWord = (): boolean => isWithTessop() && isFriendToTessop() && !SAVE.data.b.oops;

export async function tellMissed(): Promise<void> {
  if (SAVE.data.n.evac_halcyra > 0) await say(...evac);
  if (!SAVE.data.b.killed_zeffa || hasTessopTurnedAway()) return;
  let room = '';
  while (!room || room === 'a_auditorium' || room === '_void') [, room] = await events.on('teleport');
  await say(...afear);
}
