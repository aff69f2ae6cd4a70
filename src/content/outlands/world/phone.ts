// Morvena, whom the child can call, and about what.

import { commonText } from '#content/common';
import { bringUp, isDeadZone, quickCall, sayBelow, topic } from '#content/common/stage';
import { isKilled, isKillingRoute, isOver, isTavrinAlong } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { type ByRoom, forRoom, instance, menuHold, nth, type PhoneContact, type RoomKey, talkFinder } from '#framework';
import { atlas, game, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome, visit } from '#game/story';
import { hasSeenKilling, isDummyGone } from '../story/lessons';
import { CHAIR, isEstranged, morvCheck } from '../story/morvena';
import { outlandsText } from '../text';

const answers = outlandsText.c_call_outlands;
const { c_call_common } = commonText;

type Name = keyof typeof outlandsText.c_name_outlands;

/** Closes the phone's menu after words that were spoken without the phone. */
function putAway(): void {
  atlas.detach(renderer, 'menu', 'sidebar');
  menuHold.active = false;
}

/** For a while a dog answers Morvena's phone. */
const dogAnswers = () => SAVE.data.n.plot === at.dogOnPhone;

/** Small talk with Morvena, for as long as the child is on the way to her. */
const smallTalk = (name: Name, priority: number, answer: () => string[], isOpen = () => true): PhoneContact =>
  topic({
    answer,
    // Both tests run at each call: the plot ends all small talk at once, while isOpen closes a
    // single topic that has been used up.
    display: () => SAVE.data.n.plot < at.broughtHome && isOpen(),
    name: () => outlandsText.c_name_outlands[name],
    priority,
  });

/**
 * The dog and the estranged answer come before the counter, so neither uses up a greeting. After a
 * killing the counter still goes up, although the sad greeting is the one returned. With
 * cell_hello at 0, the first greeting is picked and 1 is stored.
 */
function greet(): string[] {
  if (dogAnswers()) return c_call_common.nobody4;
  if (isEstranged()) return answers.helloX;
  const greeting = nth(answers.hello, SAVE.data.n.cell_hello++);
  return hasSeenKilling() ? answers.helloSad : greeting;
}

/**
 * While a dog answers, nothing is marked as talked about. An estranged Morvena has a single
 * answer, so the flag that the contact's isOpen tests is set here directly instead of leaving the
 * progress to bringUp.
 */
function askAbout(): string[] {
  if (dogAnswers()) return c_call_common.nobody4a;
  if (!isEstranged()) return bringUp('about', [answers.about1, answers.about2]);
  SAVE.data.b.cell_about_end = true;
  return answers.about3;
}

/** Flirting and calling her Mom don't go together: each is the other's rival in `bringUp`. */
const rivals = { flirt: 'mom', mom: 'flirt' } as const;

/**
 * The theme is part of the names of both the save flag and the answers, so a new theme needs
 * entries under the same pattern. The third answer is for a child who has turned to the rival in
 * between: mom, flirt, mom gives mom1, flirt1, mom3.
 */
function court(theme: 'mom' | 'flirt'): string[] {
  if (dogAnswers()) return theme === 'mom' ? c_call_common.nobody4m : c_call_common.nobody4f;
  if (isEstranged()) {
    SAVE.data.b[`cell_${theme}_end`] = true;
    return answers[`${theme}4`];
  }
  return bringUp(theme, [answers[`${theme}1`], answers[`${theme}2`], answers[`${theme}3`]], rivals[theme]);
}

/** Whether the child has been rude to the dummy, and to Morvena's riddle. */
const isRude = () => isDummyGone() && SAVE.data.b.w_state_riddleskip;

/**
 * The old count picks the lines: 0 gives insult1 and stores 1, then 1 gives insult2 and stores 2,
 * at which point the contact is no longer displayed. The dog's answer returns before the count is
 * touched.
 */
function insult(): string[] {
  const { n } = SAVE.data;
  if (dogAnswers()) return c_call_common.nobody4i;
  const rude = isRude();
  const lines = (n.cell_insult++ === 0 ? answers.insult1 : answers.insult2)(rude);
  // Tests the count after its increment. A second insult from a rude child is thus stored as 3 and
  // a forgiven one as 2, and both hide the topic, which needs a count below 2.
  if (rude && n.cell_insult === 2) n.cell_insult = 3;
  return lines;
}

/** From this plot value on, each puzzle counts as solved. */
const puzzles: ByRoom<number> = {
  w_puzzle1: at.puzzle1,
  w_puzzle2: at.puzzle2,
  w_puzzle3: at.puzzle3,
  w_puzzle4: at.puzzle4,
};

function askForHelp(): string[] {
  // Set before the answer is chosen, so it records that the child asked, whichever answer follows.
  SAVE.data.b.cell_puzzle = true;
  if (isEstranged()) return answers.puzzle2;
  return isRude() ? answers.puzzle3 : answers.puzzle1;
}

/** Whether Morvena doesn't answer the phone. */
const ignoresChild = (): boolean => {
  const { b, n } = SAVE.data;
  // Up to the end of the outlands only b.oops and the plot count. From then on the outcome of
  // meeting her decides, and from at.archiveEnd on she ignores even a child who left her unhurt.
  if (n.plot < at.outlandsEnd) return b.oops || n.plot < at.caretaker;
  return n.state_wastelands_morvena !== outcome.wastelands_morvena.unhurt || n.plot >= at.archiveEnd;
};

const { c_call_morvena, c_call_morvena_extra } = outlandsText;

/**
 * The first condition that holds decides, so the order matters. Tavrin's company and a dead zone
 * come before anything Morvena might say, and the plot comparisons rely on earlier plot values
 * having returned already.
 */
function callMorvena(): Promise<void> {
  const { n } = SAVE.data;
  const extra = (name: keyof typeof c_call_morvena_extra) => KintarUtils.provide(c_call_morvena_extra[name]);
  const withTavrin = isKillingRoute() && (isTavrinAlong() || (game.room === 'w_exit' && n.plot < at.outlandsEnd));
  if (withTavrin) return quickCall(false, ...c_call_common.nobody1, ...extra('c_call_tavrin'));
  if (isDeadZone(game.room)) return quickCall(false, ...c_call_common.nobody0);
  if (isOver()) return callAtTheEnd();
  if (n.plot === at.broughtHome) return quickCall(false, ...extra('c_call_morvena_early'));
  // at.broughtHome has been dealt with above, so this takes the other plot values below
  // at.homesick.
  if (n.plot < at.homesick) return inChair(quickCall(false, ...extra('c_call_morvena_late')));
  // Has to come before ignoresChild, which is also true for a killed Morvena once the outlands are
  // over and would let the phone ring with nobody1 instead of nobody2.
  if (isKilled('wastelands_morvena')) return quickCall(false, ...c_call_common.nobody2);
  if (ignoresChild()) return quickCall(false, ...c_call_common.nobody1);
  return answerFrom(game.room);
}

/** What Morvena says to a child who calls from that room. */
async function answerFrom(room: RoomKey): Promise<void> {
  // A room without an entry of its own and a room whose text yields no lines both end in nobody3.
  // Object.hasOwn keeps inherited property names from counting as entries.
  const lines = Object.hasOwn(c_call_morvena, room) ? KintarUtils.provide(c_call_morvena[room]) : [];
  if (!lines.length) return quickCall(false, ...c_call_common.nobody3);
  if (room !== 'w_alley4') return inChair(quickCall(true, ...lines));
  // Morvena stands there and needs no phone.
  await sayBelow(...lines);
  // Waits for the words to end, so the menu stays held while she speaks.
  putAway();
}

/** In Morvena's own living room the child also sees her speak. */
async function inChair(call: Promise<void>): Promise<void> {
  // Becomes falsy outside the living room, when morvCheck fails or when no chair is there, and
  // then the call simply runs without a picture. The call has already begun, since its promise is
  // the argument, and the picture joins the targets before the first await.
  const chair = game.room === 'w_morvena_living' && morvCheck() && instance('main', CHAIR);
  const picture = chair && talkFinder()(chair.object);
  if (picture) speech.targets.add(picture);
  await call;
  // Taken out once the call is over; left in, she would stay among the targets of whatever is said
  // next.
  if (picture) speech.targets.delete(picture.reset());
}

async function callAtTheEnd(): Promise<void> {
  const { n } = SAVE.data;
  const morvena = instance('main', 'darkmorvena');
  // This conversation needs both the right step of the epilogue and her instance in the main
  // layer. Without either, nobody answers.
  if (n.plot_epilogue !== visit.caretaker || !morvena) return quickCall(false, ...c_call_common.nobody3);
  // Moves on before the talk is awaited, so another call during it or after it no longer finds
  // visit.caretaker and gets nobody3.
  n.plot_epilogue = visit.phoned;
  await morvena.talk('a', talkFinder(), 'auto', ...outlandsText.a_outlands.darkmorvenacall);
  putAway();
}

export const contacts: Readonly<Record<string, PhoneContact>> = {
  hello: smallTalk('hello', 1.1, greet),
  about: smallTalk('about', 1.2, askAbout, () => !SAVE.data.b.cell_about_end),
  mom: smallTalk(
    'mom',
    1.3,
    () => court('mom'),
    () => !SAVE.data.b.cell_mom_end,
  ),
  flirt: smallTalk(
    'flirt',
    1.4,
    () => court('flirt'),
    () => !SAVE.data.b.cell_flirt_end,
  ),
  insult: smallTalk('insult', 1.5, insult, () => SAVE.data.n.cell_insult < 2),
  morvena: {
    display: () => !SAVE.data.b.freedom && SAVE.data.n.plot > at.ghostGone,
    name: () => outlandsText.c_name_outlands.morvena,
    priority: 2.1,
    trigger() {
      SAVE.flag.b._call = true;
      void callMorvena();
    },
  },
  puzzle1: topic({
    answer: askForHelp,
    // A room without a puzzle falls back to 0, which no plot value from 0 upwards is below, so the
    // topic stays hidden there. In w_puzzle2 it shows until the plot reaches at.puzzle2.
    display: () => SAVE.data.n.plot < (forRoom(puzzles, game.room) ?? 0),
    name: () => outlandsText.c_name_outlands.puzzle,
    priority: 3.1,
  }),
};
