// Vexalon's talent show in the laboratory: a demonstration, eight rounds, two guests, Quavra and the mad dummy, and
// Tessop, who ends it.
import { content, music, sounds } from '#assets';
import { resetBox, standardPos, standardSize } from '#content/common';
import { areOutlandsEmpty, isFriendToTessop } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import { battler, iFancyYourVilliany, type OpponentAnswer, type StatusLines } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isCaptainMissed } from '../../story';
import { halcyraText } from '../../text';
import { halcyraPatterns } from '../patterns';
import { endShow } from './exit';
import { Dancer, Duo, moveBox, Stage } from './stage';

/**
 * Runs the show one turn at a time. goOn builds a scene around the stage kept on Vexalon's
 * container, then plays the demonstration or the round that is due. A round opens with talk and
 * perhaps a guest, hands the heart to the pattern, records the result and closes with a reaction
 * and a new menu status. Results are stored by round number and steer later lines, while guests
 * stay on the stage between turns until they are dismissed. After round 8 the show is ended.
 */
const text = halcyraText.b_opponent_vexalon1;

export const vars = {
  /** The round that comes next; 0 is the demonstration. */
  turns: 0,
  /** By round, from 1 on: whether it was lost. */
  turnResults: [] as (0 | 1)[],
  /** How much got away in all of them. */
  totalFails: 0,
  checked: false,
  attacked: false,
  flirted: false,
};

export type Answer = OpponentAnswer<typeof vars>;
export type Say = (...lines: Provider<string[]>[]) => Promise<void>;

/** One turn of the show, and everybody in it. */
export interface Scene {
  answer: Answer;
  stage: Stage;
  /** Vexalon says something and waits for the player, or goes on by himself. */
  host: Say;
  live: Say;
  wait: (ms: number) => Promise<void>;
}

/**
 * If open gives false, neither the challenge nor the reactions, close and status of this round are
 * used; playRound then takes another status.
 */
interface Round {
  /** What comes before the challenge. Tells whether there is one: a guest may be missing. */
  open: (scene: Scene) => Promise<unknown>;
  /** What Vexalon thinks of it: of a player who has caught nearly all, and of one who hasn't. */
  reactions: readonly [won: string[], lost: string[]];
  /** What else happens before the menu is back. */
  close?: (scene: Scene) => Promise<unknown>;
  status: StatusLines;
}

/** On Vexalon's screen in the first three rounds; later it is at rest. */
const SMILE = 4;

/**
 * The song is taken once, at the call, so the one that fades is also the one that is stopped, even
 * if battler.music changes meanwhile.
 */
const silence = async (song = battler.music): Promise<void> => {
  await song?.gain.modulate(renderer, 1500, 0);
  song?.stop();
};

async function meetSinger({ host, stage, answer, wait }: Scene): Promise<boolean> {
  // Index 0 belongs to the demonstration and is skipped. The sum is 0 if both rounds were won.
  const [, first, second] = answer.vars.turnResults;
  const { robot } = stage;
  await host(first + second === 0 ? text.turn4a1 : text.turn4a2);
  stage.makeRoom();
  robot.screen(SMILE);
  robot.pose('think');
  const duo = new Duo();
  await duo.enter();
  // The duo is kept on the stage just when there is a singer. That is how challenge knows in
  // rounds 3 and 4 that she sings; without her the agent came alone and leaves again below.
  if (!SAVE.data.b.killed_quavra) {
    stage.duo = duo;
    return true;
  }

  await wait(1650);
  robot.screen(1);
  await host(text.turn4e);
  await wait(1150);
  await stage.guest(text.turn4f);
  await duo.leave();
  await wait(1000);
  await host(text.turn4g);
  stage.takeCenter();
  robot.screen(3);
  robot.pose('shrug');
  await wait(850);
  await robot.wobble.modulate(renderer, 1000, 1);
  await host(text.turn4h);
  stage.face(40, 46);
  const song = battler.music;
  // The volume is remembered, so that the music can come back exactly as loud after the silence.
  const gain = song?.gain.value ?? 0;
  if (song) song.gain.value = 0;
  await wait(4500);
  robot.screen(0);
  robot.pose('welcome');
  await host(text.turn4i);
  await song?.gain.modulate(renderer, 1000, gain);
  await wait(450);
  await host(text.turn4j);
  void robot.wobble.modulate(renderer, 1000, 3);
  stage.face(0, 15);
  return false;
}

async function dismissSinger({ host, stage, wait }: Scene): Promise<void> {
  const { duo, robot } = stage;
  // The stage forgets the duo first, so the next challenge is played without Quavra. The local
  // variable still lets her walk off.
  stage.duo = undefined;
  await wait(450);
  // This isn't awaited: Vexalon moves back to the middle after 850 ms, whether or not she is gone.
  void duo?.leave();
  await wait(850);
  stage.takeCenter();
  await wait(1250);
  await host(text.turn5end1);
  robot.pose('card');
  await host(text.turn5end2);
  robot.pose('welcome');
}

/** The mad dummy has been waiting for forty years to be asked. */
async function greetDancer(dancer: Dancer, { host, stage, wait }: Scene): Promise<void> {
  const says = async (lines: string[], ...look: Parameters<Dancer['look']>) => {
    // The face changes before the words appear. Where speed and multiplier are left out, the sway
    // stays as the last call set it: after 2.6 and 3 it remains so until another pair is given.
    dancer.look(...look);
    await stage.guest(lines);
  };
  if (SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt) {
    await says(text.turn7h, 8, 1, 0.5);
    await wait(1250);
    await host(text.turn7i);
    await says(text.turn7j1, 7);
    await says(text.turn7j2, 6);
    await host(text.turn7k);
    await says(text.turn7l1, 2);
    dancer.look(6);
    await wait(650);
    await says(text.turn7l2, 6);
    await says(text.turn7l3, 8);
    await host(text.turn7m);
    return;
  }
  await says(text.turn7b1, 0);
  await says(text.turn7b2, 0, 2.3, 1);
  await says(text.turn7b3(), 3, 2.6, 3);
  await wait(1250);
  await host(text.turn7c);
  await says(text.turn7d1, 2, 1, 0.5);
  await says(text.turn7d2, 5, 2.6, 4);
  await host(text.turn7e);
  await wait(650);
  await says(text.turn7f(), 7, 1.65, 1);
  await wait(850);
  await host(text.turn7g1);
  await says(text.turn7g2, 7);
  dancer.look(0);
}

async function meetDancer(scene: Scene): Promise<boolean> {
  const { host, stage, wait } = scene;
  await host(text.turn7a);
  // Room is made even if nobody comes. In that case playRound brings Vexalon back to the middle.
  stage.makeRoom();
  if (areOutlandsEmpty()) {
    await wait(2250);
    stage.robot.screen(1);
    await host(text.turn7n);
    await wait(3350);
    stage.robot.screen(0);
    await host(SAVE.data.b.killed_quavra ? text.turn7o2 : text.turn7o1);
    return false;
  }
  const dancer = new Dancer();
  // This has to come before the greeting, since the stage places a guest's bubble higher when
  // there is a dancer.
  stage.dancer = dancer;
  await dancer.enter();
  await wait(850);
  await greetDancer(dancer, scene);
  return true;
}

/** The verdict on all rounds but the last. */
function verdict(results: readonly number[]): Provider<string[]> {
  // Both ends count. With results [0, 0, 1, 0, 0, 1, 1, 0] the first half has 1 lost round and the
  // second 2, which leads to one of the two sterner groups of lines.
  const lost = (from: number, to: number) => results.slice(from, to + 1).filter(Boolean).length;
  const [first, second] = [lost(1, 4), lost(5, 7)];
  if (second < 2) {
    if (iFancyYourVilliany()) return text.turn8end2a;
    return first < 3 ? text.turn8end1a : text.turn8end1b;
  }
  if (iFancyYourVilliany()) return text.turn8end2b;
  return first < 3 ? text.turn8end3a : text.turn8end3b;
}

async function dismissDancer(scene: Scene): Promise<void> {
  const { host, stage, answer, wait } = scene;
  // Round 7 has just been recorded, and its 0 or 1 picks the line from the pair below.
  const isLost = answer.vars.turnResults[7];
  const isFriendly = SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt;
  const friendly = [text.turn8reactMD1a, text.turn8reactMD1b];
  const cross = [text.turn8reactMD2a, text.turn8reactMD2b];
  await wait(450);
  await stage.guest((isFriendly ? friendly : cross)[isLost]);
  await wait(450);
  void stage.dancer?.leave();
  // leave has already begun and works on the dancer itself, so she can be forgotten at once. The
  // last challenge then gets no mad dummy.
  stage.dancer = undefined;
  await wait(500);
  stage.takeCenter();
  await wait(450);
  await host(verdict(answer.vars.turnResults));
  await announceLast(scene);
}

/** Vexalon announces the last round. */
async function announceLast({ host, stage, wait }: Scene): Promise<void> {
  const { robot } = stage;
  await wait(1000);
  robot.pose('card');
  // The old song has to fade out completely before the new one is put in its place, or it would be
  // the new one that falls silent.
  await silence();
  await host(text.turn8end4);
  robot.pose('welcome');
  await host(text.turn8end5);
  sounds.drumroll.instance(renderer);
  await wait(1950);
  await host(text.turn8end6);
  battler.music = music.sexyrectangle.instance(renderer);
  battler.music.rate.value *= 1.25;
  stage.face(9, 29);
  // From here on stage.calm has something to undo. openLast calls it if the captain is missed,
  // otherwise the third plea in the last challenge does.
  stage.tremble();
}

async function openLast({ host, stage, wait }: Scene): Promise<boolean> {
  await host(text.turn9a);
  stage.face(9, 30);
  if (isCaptainMissed()) battler.music?.stop();
  await stage.interrupt(text.turn9b());
  stage.robot.idealX = 55;
  stage.head.index = isFriendToTessop() ? 11 : 4;
  // With the captain missed there is no last challenge: the music is off, Tessop speaks once more,
  // and playRound writes down the round as won.
  if (!isCaptainMissed()) return true;
  stage.calm();
  await stage.tessop(text.turn9bx);
  await wait(650);
  return false;
}

/**
 * Builds the opening of a round without a new guest: Vexalon speaks, then rolls to x = 55, which
 * leaves the middle free for the box.
 */
const aside =
  (lines: string[], screen = 0) =>
  async ({ host, stage }: Scene): Promise<boolean> => {
    await host(lines);
    stage.robot.idealX = 55;
    stage.robot.screen(screen);
    return true;
  };

/**
 * The index is the number of the round, and the gap at 0 sends goOn to the demonstration. Rounds 4
 * and 7 don't ask whether their guest is there, because playRound skips them together with the
 * round in which the guest stayed away.
 */
const rounds: readonly (Round | undefined)[] = [
  undefined,
  { open: aside(text.turn2, SMILE), reactions: [text.turn2react1, text.turn2react2], status: text.turn2status },
  { open: aside(text.turn3, SMILE), reactions: [text.turn3react1, text.turn3react2], status: text.turn3status },
  { open: meetSinger, reactions: [text.turn4react1, text.turn4react2], status: text.turn4status },
  {
    async open({ stage, answer }) {
      await stage.callEncore(answer.vars.turnResults[3] ? text.turn5a2() : text.turn5a1);
      stage.makeRoom();
      return true;
    },
    reactions: [text.turn5react1, text.turn5react2],
    close: dismissSinger,
    status: text.turn5status,
  },
  {
    // If the singer is dead, it has been said what comes next.
    open: scene => aside(SAVE.data.b.killed_quavra ? text.turn6.slice(1) : text.turn6)(scene),
    reactions: [text.turn6react1, text.turn6react2],
    status: text.turn6status,
  },
  { open: meetDancer, reactions: [text.turn7react1, text.turn7react2], status: text.turn7status },
  {
    async open({ host, stage, answer }) {
      await host(answer.vars.turnResults[6] ? text.turn8a2 : text.turn8a1);
      stage.makeRoom();
      return true;
    },
    reactions: [text.turn8react1, text.turn8react2],
    close: dismissDancer,
    status: text.turn8status,
  },
  { open: openLast, reactions: [text.turn9end1, text.turn9end1], status: text.turn8status },
];

/** Before the first round Vexalon has to find out what the guest can do. */
async function demonstrate({ host, live, stage, answer, wait }: Scene): Promise<void> {
  const { robot } = stage;
  const isCalm = isFriendToTessop();
  // A new list starts with a 0 for the demonstration, so that the result of round n stands at
  // index n.
  Object.assign(answer.vars, { totalFails: 0, turnResults: [0] });
  await host(text.turn1);
  robot.idealX = 55;
  robot.pose('think');
  robot.screen(1);
  if (!isCaptainMissed()) stage.face(1);
  await wait(1350);
  await host(text.turn1a1);
  robot.play(content.ibcVexalonBodySOUL);
  stage.face(0, 30);
  robot.pose('card');
  await host(text.turn1a2);
  stage.face(isCalm ? 3 : 7, 29);
  await stage.tessop(text.turn1b1());
  stage.face(isCalm ? 4 : 8, 30);
  await stage.tessop(text.turn1b2());

  // The box and the heart must be in place before dodging begins and the pattern strikes.
  await standardSize();
  standardPos();
  stage.face(isCalm ? 4 : 7, 30);
  battler.dodging = true;
  await halcyraPatterns.vexalonA.strike();
  stage.face(0, 15);
  await wait(950);
  robot.pose('welcome');
  await live(text.turn1c);
  robot.screen(0);
  await wait(250);
  stage.face(isCalm ? 8 : 15, 15);
  await stage.tessop(text.turn1d(), true);
  await wait(1250);
  stage.face(6, 30);
  robot.pose('card');
  await live(text.turn1e);
  stage.face(1, 30);
  await live(text.turn1f);
  stage.face(2, 15);
  await live(text.turn1g);
  stage.face(0, 15);
  robot.idealX = 160;
  robot.pose('welcome');
  await leaveBox();
  // The status is set once the box is a menu again. Nothing is written to the results, as the
  // demonstration can't be lost.
  answer.status = () => text.turn1status;
}

/** The heart is taken out of the box, which is a menu again. */
async function leaveBox(): Promise<void> {
  battler.SOUL.metadata.cyanLeap = false;
  battler.dodging = false;
  await resetBox();
}

/** The heart leaps about in a box that is taller than usual and may tilt, so it belongs to the box meanwhile. */
async function challenge({ stage, answer }: Scene): Promise<void> {
  const { vars } = answer;
  const { box, SOUL } = battler;
  const isLast = vars.turns === 8;
  const { front } = box;
  stage.robot.pose('think');
  await standardSize();
  await moveBox({ x: 100, y: isLast ? 100 : 120 }, { x: 160, y: 120 });
  // The heart moves from the menu's layer to the box's front, so it follows the box when that
  // moves or tilts. The steps after the pattern undo this in reverse, and the menu needs its heart
  // back.
  renderer.detach('menu', SOUL);
  front.attach(SOUL);
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
  SOUL.metadata.cyanShadowInner = true;
  battler.dodging = true;

  const pleas = [text.turn9c, text.turn9d, text.turn9e()];
  // The pattern counts from 0, so round 8 is passed as 7. It is told the misses so far and gives
  // back those of this round, which are added to the total below.
  const [isLost, misses] = await halcyraPatterns.vexalon1(vars.turns - 1, {
    head: stage.head,
    maddummy: Boolean(stage.dancer),
    misses: vars.totalFails,
    quavra: Boolean(stage.duo),
    cue: isLast
      ? step => {
          // At the third plea her trembling ends and the music is brought to a standstill, without
          // being stopped.
          if (step === 2) {
            stage.calm();
            const song = battler.music;
            if (song) song.gain.value = song.rate.value = 0;
          }
          // The plea isn't awaited, so the pattern goes on while she speaks.
          void stage.tessop(pleas[step], true);
        }
      : undefined,
  });

  stage.dancer?.look(0);
  vars.totalFails += misses;
  // playRound picks Vexalon's reaction by this entry, so it has to be written before challenge
  // returns.
  vars.turnResults[vars.turns] = isLost;
  SOUL.metadata.cyanLeap = false;
  battler.dodging = false;
  SOUL.alpha.value = 0;
  front.detach(SOUL);
  renderer.attach('menu', SOUL);
  // moveBox also turns the box back to 0, in case the round has left it tilted.
  await moveBox({ x: 100, y: 65 }, 160);
}

async function playRound(scene: Scene, round: Round): Promise<void> {
  const { host, stage, answer, wait } = scene;
  const { vars } = answer;
  const { robot } = stage;
  // This is noted at the start, because the turns may be raised further down.
  const isLast = vars.turns === 8;
  if (isCaptainMissed() && !isLast) stage.head.index = 30;
  if (await round.open(scene)) {
    await challenge(scene);
    if (isLast) {
      await wait(1000);
      await host(text.turn9end1);
      await stage.confess(text.turn9end2());
    } else await host(round.reactions[vars.turnResults[vars.turns]]);
    // While this is true, her waving keeps setting the head's index and would overwrite the face
    // chosen next.
    stage.head.metadata.thumbsup = false;
    stage.face(0, 15);
    await round.close?.(scene);
    answer.status = () => round.status;
  } else {
    // If the singer is missing in round 3, rounds 3 and 4 both get a 0 and the turns become 4.
    // goOn adds one more, so round 5 comes next.
    vars.turnResults[vars.turns] = 0;
    // A guest would have stayed for two rounds.
    if (!isLast) vars.turnResults[++vars.turns] = 0;
    // Without the mad dummy, round 7 and its close are skipped, so the last round has to be
    // announced here.
    if (vars.turns === 7) {
      stage.takeCenter();
      await wait(450);
      await announceLast(scene);
    }
    // The choice is made now and kept, since goOn raises the turns before the menu is used.
    const status = vars.turns === 7 ? text.turn7statusX : text.turn4statusX;
    answer.status = () => status;
  }
  if (robot.idealX !== 160) stage.takeCenter();
  robot.screen(0);
  robot.pose('welcome');
  await standardSize({ x: 282.5 });
}

/** The show after each choice of the player. */
export async function goOn(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  const say =
    (isLive: boolean): Say =>
    async (...texts) => {
      // The texts are spoken one after another, and each is worked out just when its turn comes.
      for (const lines of texts) await answer.dialogue(isLive, ...KintarUtils.provide(lines));
    };
  // The stage is made on the first turn and found again on later ones, so guests and Tessop's
  // trembling outlast a single turn.
  const stage = (entry.container.metadata.stage ??= new Stage(entry));
  const scene = { host: say(false), live: say(true), stage, answer, wait: (ms: number) => renderer.pause(ms) };
  const round = rounds[vars.turns];
  if (round) await playRound(scene, round);
  else await demonstrate(scene);
  // This is asked before the turns are raised, so it holds right after round 8, played or not.
  if (vars.turns === 8) await endShow(scene);
  vars.turns++;
}
