// What the player's items and acts do to Nereth, the captain.
import { epiphany, helmetneth } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler, nth, type OpponentAnswer } from '#framework';
import { speech } from '#game/core';
import { isGrieving, respecc } from '../../story';
import { foundryText } from '../../text';
import type { Notes } from './notes';
import { say } from './stage';

const text = foundryText.b_opponent_nereth;

/** Factors on the speed of Nereth's spears: the lowest, the limit, and the one she jumps to at the limit. */
const SLOWEST = 0.9;
const LIMIT = 1.6;
const ALL = 2;

type Answer = OpponentAnswer<Notes>;

async function offerSpaghetti({ vars }: Answer): Promise<void> {
  const { monsteratk, monsterdef } = battler.stat;
  if (isGrieving()) {
    await battler.human(...text.spaghetti2());
    monsterdef.modifiers.push(['add', -5, Infinity]);
    if (isKillingRoute()) monsteratk.modifiers.push(['add', 2, Infinity]);
  } else if (vars.phase < 5) {
    await battler.human(...text.spaghetti1);
    monsteratk.modifiers.push(['add', -1, Infinity]);
  }
}

/** The tome shows how things end. Nereth won't hear of it. */
async function readEnding({ target, volatile: entry }: Answer): Promise<void> {
  const head = speech.emoters.nereth;
  const face = head?.index;
  await epiphany(
    { dialogue: (_, ...lines) => say(lines), target, volatile: entry },
    { immune: true, lines: isGrieving() ? text.epiphaNOPEx : text.epiphaNOPE },
  );
  if (head) head.index = face;
}

/** A dare or a compliment makes Nereth throw faster. At `LIMIT` she jumps to `ALL`, and then gets no faster. */
function spur(notes: Notes): 'faster' | 'all' | 'none' {
  if (notes.speed >= LIMIT) return 'none';
  notes.speed *= 1.1;
  if (notes.speed < LIMIT) return 'faster';
  notes.speed = ALL;
  return 'all';
}

/** Each further plea gets the next answer. The last one tells where the way out is, and is repeated. */
function askAgain(notes: Notes, first: string[]): string[] {
  const { pleadText5b, pleadText5c, pleadText5d, pleadText5e, pleadText5f } = text;
  const answers = [first, pleadText5b, pleadText5c, pleadText5d, pleadText5e, pleadText5f];
  return nth(answers, notes.pleas++);
}

function plead(notes: Notes): string[] {
  if (isKillingRoute()) return text.pleadText4;
  if (notes.phase === 5) return text.pleadText6;
  if (helmetneth()) return text.pleadText8;
  if (respecc()) return { faster: text.pleadText7a, all: text.pleadText7c, none: text.pleadText7b }[spur(notes)];
  if (notes.hardmode) return isGrieving() ? text.pleadText5 : askAgain(notes, text.pleadText5);
  if (isGrieving() || notes.attackRunoff > 1) return text.pleadText3;
  if (notes.speed >= LIMIT) return text.pleadText1;
  notes.speed = Math.max(0.8 * notes.speed, SLOWEST);
  return askAgain(notes, text.pleadText2);
}

function dare(notes: Notes): string[] {
  if (isKillingRoute()) return text.challengeText1;
  if (helmetneth()) return text.challengeText7;
  if (notes.phase > 3) return text.challengeText1;
  return { faster: text.challengeText2, all: text.challengeText3, none: text.challengeText5 }[spur(notes)];
}

async function challenge({ vars }: Answer): Promise<void> {
  if (vars.phase > 0 || vars.turns > 0 || helmetneth() || isKillingRoute()) {
    await battler.human(...dare(vars));
    return;
  }
  await battler.human(...text.challengeText4);
  await say(text.earlyChallenge());
  Object.assign(vars, { hardmode: true, isEarly: true, phase: 1, speed: respecc() ? 2.2 : ALL, turns: 0 });
}

export const words = { challenge, plead: ({ vars }: Answer) => battler.human(...plead(vars)) };

export const gifts = {
  artifact: () => battler.human(...text.artifact),
  epiphany: readEnding,
  spaghetti: offerSpaghetti,
};
