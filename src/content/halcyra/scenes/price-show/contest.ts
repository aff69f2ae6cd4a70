// One round of Vexalon's price show: a prize comes down, everybody says what it costs, and then one hears.
import { fInstruments, music, sounds } from '#assets';
import { belowBox, endCall, fadeOut, sayAbove, sayBelow } from '#content/common/stage';
import { hasTessopTurnedAway, isSullimoopHiding } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import { KintarText } from '#engine/text';
import { choicer, oops } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { Confetti } from '../../stage/confetti';
import { beep, Countdown } from '../../stage/countdown';
import { iRespeccYourVilliany } from '../../story';
import { halcyraText } from '../../text';
import { Dial } from './dial';
import { type GuestDesk, guestDesks } from './guests';
import type { Show } from './opening';
import { BETWEEN, HIGH, LOW, OWN_DESK, type Prize, type Tray } from './stage';
import { type Bid, judge, type Verdict, verdict } from './verdict';

const text = halcyraText.a_halcyra.story;

type Words = Provider<string[], [isTooHigh: boolean]>;

/** What is said when the prize is there, when all numbers are in, at the price, and at each of the four ends. */
export type RoundWords = Readonly<Record<'a' | 'b' | 'c' | Verdict, Words>>;

export interface Contest {
  prize: Prize;
  price: number;
  words: RoundWords;
  /** What the others say, after so many milliseconds. A guest who is left out says nothing. */
  bids: Partial<Record<GuestDesk, { after: number; price: number }>>;
  /** How long the player has; without it as long as they like. */
  seconds?: number;
  /** The last round, in which others would like to have the prize as well. */
  isFinal?: boolean;
}

const say = (words: Words, isTooHigh = false) => sayBelow(...KintarUtils.provide(words, isTooHigh));

/** A player says something about the prize, which is seen below the box meanwhile. */
const sayOfPrize = (...lines: string[]) => belowBox(() => sayAbove(...lines), 38);

/** A viewer phones, if there is anybody left who would. */
async function takeCall(): Promise<void> {
  await renderer.pause(1200);
  await sayOfPrize(...text.moneyFinal2());
  await renderer.pause(850);
  if (hasTessopTurnedAway()) return sayBelow(...text.moneyFinal6);
  await sayBelow(...text.moneyFinal3);
  sounds.phone.instance(renderer);
  await sayBelow(...text.moneyFinal4());
  await endCall('dialoguerBottom');
  await sayBelow(...text.moneyFinal5);
}

/** Sullimoop asks for something, and tells whether it has been promised to him. */
async function whisper({ guests }: Show): Promise<boolean> {
  const ghost = guests[1];
  ghost.face = 'right';
  await sayOfPrize(...text.moneyWhisper1());
  const isPromised = choicer.result === 0;
  if (isPromised) await sayOfPrize(...text.moneyWhisper2a);
  else {
    oops();
    SAVE.data.b.a_state_sullidecline = true;
    await renderer.pause(1000);
    await sayOfPrize(...text.moneyWhisper2b);
  }
  await renderer.pause(450);
  ghost.face = 'up';
  await renderer.pause(850);
  await sayBelow(...text.moneyWhisper3);
  await renderer.pause(650);
  if (isPromised) await sayAbove(...text.moneyWhisper4);
  else await renderer.pause(1000);
  return isPromised;
}

/** Milliseconds after which Sullimoop, once turned down, says the right price. */
const SULKING = 15_000;

function hangBoard(seconds: number): Countdown {
  const board = new Countdown({ digits: 2, position: { x: 445, y: 27 }, seconds, words: () => text.cooker14 });
  board.running = true;
  renderer.attach('main', board);
  return board;
}

/** The price jumps out of Vexalon's sleeve. */
async function reveal(price: number): Promise<KintarText> {
  sounds.drumroll.instance(renderer);
  await renderer.pause(1450);
  const tag = new KintarText({
    anchor: 0,
    content: String(price),
    fill: 0xffffff,
    fontFamily: fInstruments,
    fontSize: 14,
    position: { x: 540, y: 32 },
    scale: 0,
  });
  renderer.attach('main', tag);
  await tag.scale.modulate(renderer, 200, 1);
  await renderer.pause(950);
  return tag;
}

const fadeBoards = (...boards: (KintarText | undefined)[]) => {
  for (const board of boards) void board?.alpha.modulate(renderer, 600, 0).then(() => renderer.detach('main', board));
};

/** Waits until all have said their numbers, and tells how it ends for the player, and whether they have said too much. */
async function collect({ stage }: Show, bids: Contest['bids'], price: number, board?: Countdown) {
  const dial = new Dial();
  const others: Bid[] = [];
  let own: Bid | undefined;

  const guests = guestDesks.map(async desk => {
    const bid = bids[desk];
    if (!bid) return;
    await renderer.pause(bid.after);
    stage.answer(desk, bid.price);
    others.push({ price: bid.price, time: renderer.time });
  });

  /** A player who hesitates until the time is up has said what stands there. */
  const runOut = async () => {
    await renderer.when(() => own !== undefined || Boolean(board?.isOut));
    if (own) return;
    beep();
    await board?.flash();
  };
  const player = async () => {
    await Promise.race([keys.interactKey.on('down'), runOut()]);
    own = { price: dial.close(), time: renderer.time };
    stage.answer(OWN_DESK, own.price);
  };
  await Promise.all([...guests, player()]);
  if (board) board.running = false;
  SAVE.data.n.state_halcyra_valuediff += Math.abs(price - own!.price);
  return { end: judge(own!, others, price), isTooHigh: own!.price > price };
}

/** The audience claps, and throws what it has been given at the player's desk. */
function cheer(): Confetti {
  sounds.clap.instance(renderer);
  const confetti = new Confetti();
  confetti.area = { from: { x: 470, y: 160 }, to: { x: 570, y: 205 } };
  return confetti;
}

/** Plays a round, and tells whether the player has lost it. */
export async function priceContest(show: Show, tray: Tray, contest: Contest): Promise<boolean> {
  const { isFinal = false, price, prize, seconds, words } = contest;
  const { camera, stage } = show;
  let { bids } = contest;
  tray.lower(prize);
  await renderer.pause(500);
  if (isFinal) await takeCall();
  await say(words.a);

  const song = music.letsmakeabombwhydontwe.instance(renderer, 42.25);
  song.rate.value = 1.1;
  song.gain.value = song.daemon.gain / 10;
  void song.gain.modulate(renderer, 1500, song.daemon.gain);
  await stage.fade([OWN_DESK, ...guestDesks.filter(desk => bids[desk])], 0.5);
  if (isFinal && !hasTessopTurnedAway() && !isSullimoopHiding() && !iRespeccYourVilliany() && !(await whisper(show)))
    bids = { ...bids, 1: { after: SULKING, price } };
  void camera.look(500, { y: HIGH });
  const board = seconds === undefined ? undefined : hangBoard(seconds);
  const { end, isTooHigh } = await collect(show, bids, price, board);
  void camera.look(500, { y: BETWEEN });
  await renderer.pause(500);
  void fadeOut(song, 2500);
  void stage.wipe();

  await say(words.b);
  const tag = await reveal(price);
  await say(words.c);
  fadeBoards(board, tag);
  void camera.look(500, { y: LOW });
  void tray.raise();
  await renderer.pause(450);
  const isLost = end === verdict.beaten || end === verdict.slower;
  const confetti = isLost ? undefined : cheer();
  await say(words[end], isTooHigh);
  confetti?.stop();
  stage.rest();
  return isLost;
}
