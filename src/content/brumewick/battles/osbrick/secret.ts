// On the killing route Osbrick has asked why. A player who goes on talking to him lets him live.

import { endMusic } from '#content/common';
import type { OpponentAnswer } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { numbered } from '#game/texts';
import { brumewickText } from '../../text';
import { figureOf } from './figure';
import type { Notes } from './notes';

const text = brumewickText.b_opponent_osbrick;

/** After how many lines Osbrick has heard enough. */
const ENOUGH = 6;

interface Reply {
  lines: string[];
  /** What he says before he leaves, if this was the last word. */
  farewell?: string[];
}

/** Praise counts always. Scorn doesn't if it follows on praise. */
function reply(notes: Notes, isScorn: boolean): Reply {
  const { epic, epicstyle } = notes;
  const changes = epic > 0 && (epicstyle === 1) !== isScorn;
  notes.epicstyle = Number(isScorn);
  const line = epic + 1;
  if (isScorn && changes)
    return {
      lines: numbered(text, 'secretFlirt', line, 'x'),
      farewell: epic === ENOUGH - 1 ? text.secretFlirt8 : undefined,
    };
  notes.epic++;
  const isOver = notes.epic === ENOUGH;
  if (isScorn)
    return { lines: numbered(text, 'secretInsult', line), farewell: isOver ? text.secretInsult7 : undefined };
  return {
    lines: changes ? numbered(text, 'secretInsult', line, 'x') : numbered(text, 'secretFlirt', line),
    farewell: isOver ? text.secretFlirt7 : undefined,
  };
}

/** Osbrick answers to praise or scorn. That is all he says. */
export async function confide(answer: OpponentAnswer<Notes>, isScorn: boolean): Promise<void> {
  const { vars, volatile: entry } = answer;
  const figure = figureOf(entry);
  const { farewell, lines } = reply(vars, isScorn);
  answer.talk = [];
  await figure.say(lines);
  if (!farewell) return;

  endMusic();
  figure.rise();
  await renderer.pause(1400);
  await figure.say(farewell);
  await entry.container.position.modulate(renderer, 1000, { x: -80 });
  SAVE.data.b.osbrick_secret = true;
  SAVE.data.n.state_brumewick_osbrick = outcome.brumewick_osbrick.killed;
  events.fire('exit');
}
