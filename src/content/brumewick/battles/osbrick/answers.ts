// What Osbrick says to words and to things that are held out to him.
import { battler, choicer, nth } from '#framework';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { osbrreal } from '../../story';
import { brumewickText } from '../../text';
import { figureOf, type Osbrick } from './figure';
import { type Notes, notesOn } from './notes';

const text = brumewickText.b_opponent_osbrick;

interface Turn {
  entry: BattleEntry;
  figure: Osbrick;
  notes: Notes;
  /** Whether he has stopped fighting. */
  isCalm: boolean;
}

/** What Osbrick says to the same thing again and again; the last answer stays. */
function answerTo({ answers }: Notes, about: string, lines: readonly string[][]): string[] {
  const count = answers[about] ?? 0;
  answers[about] = count + 1;
  return nth(lines, count);
}

/** Osbrick has never been praised, and there is a form for it. */
async function takePraise({ entry, figure, notes }: Turn): Promise<void> {
  notes.flirted = 1;
  entry.flirted = SAVE.data.b.flirt_osbrick = true;
  if (!SAVE.data.b.oops) await battler.human(...text.flirt0);
  await figure.say(text.flirt1);
  await battler.human(...text.flirt2());
  const isHandy = choicer.result === 0;
  await figure.say([...(isHandy ? text.flirt3a : text.flirt3b), ...text.flirt4]);
  SAVE.data.b.osbrick_quality = isHandy;
}

async function flirt(turn: Turn): Promise<void> {
  const { figure, isCalm, notes } = turn;
  const { sparableFlirt1, sparableFlirt1x, sparableFlirt2, sparableFlirt2x, sparableFlirt3 } = text;
  if (isCalm) {
    const lines = osbrreal() ? [sparableFlirt1x, sparableFlirt2x] : [sparableFlirt1, sparableFlirt2];
    await figure.say(answerTo(notes, 'praise', [...lines, sparableFlirt3]));
  } else if (notes.phase > 0) {
    await battler.human(...text.flirt7);
  } else if (notes.flirted === 0) {
    await takePraise(turn);
  } else if (notes.flirted === 1) {
    notes.insult = notes.flirted = 2;
    await figure.say(text.flirt5);
  } else {
    await battler.human(...text.flirt6);
  }
}

async function insult({ figure, isCalm, notes }: Turn): Promise<void> {
  const { sparableInsult1, sparableInsult1x, sparableInsult2, sparableInsult2x, sparableInsult3 } = text;
  if (isCalm) {
    const lines = osbrreal() ? [sparableInsult1x, sparableInsult2x] : [sparableInsult1, sparableInsult2];
    await figure.say(answerTo(notes, 'scorn', [...lines, sparableInsult3]));
  } else if (notes.phase > 0) {
    await battler.human(...text.insult4);
  } else if (notes.insult === 0) {
    notes.insult = 1;
    await figure.say(text.insult1);
  } else if (notes.insult === 1) {
    notes.insult = notes.flirted = 2;
    await figure.say(text.insult2);
  } else {
    await battler.human(...text.insult3);
  }
}

async function seeSpanner({ figure, isCalm, notes }: Turn): Promise<void> {
  await battler.human(...text.spanner);
  if (!isCalm && notes.phase > 0) return;
  const { spannerTalk1, spannerTalk2, spannerTalk3, spannerTalk4 } = text;
  const lines = isCalm
    ? answerTo(notes, 'calmSpanner', [text.sparableSpannerTalk1, text.sparableSpannerTalk2])
    : answerTo(notes, 'spanner', [spannerTalk1, spannerTalk2, spannerTalk3, spannerTalk4]);
  await figure.say(lines);
}

async function seeSpaghetti({ figure, isCalm, notes }: Turn): Promise<void> {
  if (isCalm || notes.phase === 0) await figure.say(text.spaghetti1());
  else await battler.human(...text.spaghetti2);
}

/** Tells whether Osbrick has answered to words, and has nothing to add. */
export async function react(choice: BattleChoice, entry: BattleEntry, isCalm: boolean): Promise<boolean> {
  const turn: Turn = { entry, figure: figureOf(entry), isCalm, notes: notesOn(entry) };
  if (choice.type === 'item') {
    if (choice.item === 'spaghetti') await seeSpaghetti(turn);
    else if (choice.item === 'spanner') await seeSpanner(turn);
    return false;
  }
  if (choice.type !== 'act') return false;
  if (choice.act === 'flirt') await flirt(turn);
  else if (choice.act === 'insult') await insult(turn);
  else if (turn.notes.phase === 0 && !osbrreal())
    await turn.figure.say(answerTo(turn.notes, 'check', [text.checkTalk, text.checkTalk2, text.checkTalk3]));
  return choice.act !== 'check';
}
