// What Osbrick says to words and to things that are held out to him.
import { isKillingRoute } from '#content/common/story/run';
import { battler, choicer, nth, type OpponentAnswer } from '#framework';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { osbrreal } from '../../story';
import { brumewickText } from '../../text';
import { figureOf } from './figure';
import type { Notes } from './notes';
import { confide } from './secret';

const text = brumewickText.b_opponent_osbrick;

type Answer = OpponentAnswer<Notes>;

/** Whether Osbrick has stopped fighting. */
export const isCalm = (entry: BattleEntry): boolean => entry.sparable || battler.bullied.includes(entry);

/** What Osbrick says to the same thing again and again; the last answer stays. */
function sayOf(about: string, { vars: { answers }, volatile: entry }: Answer, ...lines: string[][]): Promise<void> {
  // A topic that hasn't come up yet has no entry and counts as 0. Each topic needs its own key, or
  // two of them would move each other's count on.
  const count = answers[about] ?? 0;
  answers[about] = count + 1;
  return figureOf(entry).say(nth(lines, count));
}

/** What comes of the same words again and again, while Osbrick is busy with the arrest. The last answer stays. */
function tellOf(about: string, { vars: { answers } }: Answer, ...stories: string[][]): Promise<void> {
  const count = answers[about] ?? 0;
  answers[about] = count + 1;
  return battler.human(...nth(stories, count));
}

/** Osbrick has never been praised, and there is a form for it. */
async function takePraise({ vars, volatile: entry }: Answer): Promise<void> {
  const figure = figureOf(entry);
  vars.flirted = 1;
  entry.flirted = SAVE.data.b.flirt_osbrick = true;
  if (!SAVE.data.b.oops) await battler.human(...text.flirt0);
  await figure.say(text.flirt1);
  await battler.human(...text.flirt2());
  // The choice is read as soon as the text with the question is done, and kept, since the same
  // result picks the lines and is saved after them.
  const isHandy = choicer.result === 0;
  await figure.say([...(isHandy ? text.flirt3a : text.flirt3b), ...text.flirt4]);
  SAVE.data.b.osbrick_quality = isHandy;
}

async function flirt(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  // Calm has to be tested before the phase. The last attack makes Osbrick sparable while the phase
  // stays above 0, so the other order would keep giving the answers of the arrest.
  if (isCalm(entry)) {
    const { sparableFlirt1, sparableFlirt1x, sparableFlirt2, sparableFlirt2x, sparableFlirt3 } = text;
    const lines = osbrreal() ? [sparableFlirt1x, sparableFlirt2x] : [sparableFlirt1, sparableFlirt2];
    await sayOf('praise', answer, ...lines, sparableFlirt3);
  } else if (vars.phase > 0) {
    await tellOf('praiseInArrest', answer, text.flirt7, text.flirt7b, text.flirt7c, text.flirt7d);
  } else if (vars.flirted === 0) {
    await takePraise(answer);
  } else if (vars.flirted === 1) {
    // Praise and scorn close together. After two praises both notes stand at 2, so a first insult
    // then gets insult3 and never insult1.
    vars.insult = vars.flirted = 2;
    await figureOf(entry).say(text.flirt5);
  } else {
    await battler.human(...text.flirt6);
  }
}

async function insult(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  if (isCalm(entry)) {
    const { sparableInsult1, sparableInsult1x, sparableInsult2, sparableInsult2x, sparableInsult3 } = text;
    const lines = osbrreal() ? [sparableInsult1x, sparableInsult2x] : [sparableInsult1, sparableInsult2];
    await sayOf('scorn', answer, ...lines, sparableInsult3);
  } else if (vars.phase > 0) {
    await tellOf('scornInArrest', answer, text.insult4, text.insult4b, text.insult4c);
  } else if (vars.insult === 0) {
    vars.insult = 1;
    await figureOf(entry).say(text.insult1);
  } else if (vars.insult === 1) {
    // The same holds from this side: two insults before any praise put flirted at 2, so takePraise
    // is skipped and its flags stay as they were.
    vars.insult = vars.flirted = 2;
    await figureOf(entry).say(text.insult2);
  } else {
    await battler.human(...text.insult3);
  }
}

async function check(answer: Answer): Promise<void> {
  // With a phase above 0 the list of announcements speaks for Osbrick, so a check adds no words of
  // his and doesn't move the count.
  if (answer.vars.phase > 0 || osbrreal()) return;
  await sayOf('check', answer, text.checkTalk, text.checkTalk2, text.checkTalk3);
}

async function seeSpanner(answer: Answer): Promise<void> {
  await battler.human(...text.spanner);
  const { spannerTalk1, spannerTalk2, spannerTalk3, spannerTalk4 } = text;
  // The narration above comes each time, but during the arrest neither branch applies and Osbrick
  // himself says nothing. The calm answers have a key of their own and so begin with their first
  // line, however often he saw the spanner before.
  if (isCalm(answer.volatile)) await sayOf('calmSpanner', answer, text.sparableSpannerTalk1, text.sparableSpannerTalk2);
  else if (answer.vars.phase === 0)
    await sayOf('spanner', answer, spannerTalk1, spannerTalk2, spannerTalk3, spannerTalk4);
}

async function seeSpaghetti({ vars, volatile: entry }: Answer): Promise<void> {
  // Only while he is calm or hasn't begun does Osbrick answer in his own bubble; during the arrest
  // the text is told through battler.human.
  if (isCalm(entry) || vars.phase === 0) await figureOf(entry).say(text.spaghetti1());
  else await battler.human(...text.spaghetti2);
}

/** On the killing route there is more behind praise and scorn. */
export const words = {
  check,
  // The route is asked at each call, not once when the module loads. On the killing route neither
  // flirt nor insult runs, so their notes aren't touched here.
  flirt: (answer: Answer) => (isKillingRoute() ? confide(answer, false) : flirt(answer)),
  insult: (answer: Answer) => (isKillingRoute() ? confide(answer, true) : insult(answer)),
};

export const gifts = { spaghetti: seeSpaghetti, spanner: seeSpanner };
