/*
 * Rings contacts through their triggers while a spy stands in for typer.text, and compares the
 * lines handed to it with the text records. The save is set before anything is rung, because both
 * the answers and the visibility of a topic are read from it. ring collects what was spoken,
 * answers brings the expected lines into the same form, and listed tells which topics remain. The
 * first table covers small talk and what it uses up; the second covers calls for Morvena herself,
 * which depend on the room as well.
 */
import { expect, test, vi } from 'vitest';
import { Vow } from '#engine/core';
import { pager, type RoomKey } from '#framework';
import { game, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { commonText } from '../../common/text';
import { outlandsText } from '../text';
import { contacts } from './phone';

type Topic = keyof typeof contacts;

const { c_call_common: common } = commonText;
const { c_call_outlands: calls, c_call_morvena_extra: extra } = outlandsText;

/**
 * Keeps the order of the keys in contacts, so the lists it is compared with have to follow that
 * order too.
 */
const listed = () => Object.keys(contacts).filter(name => contacts[name as Topic].display());

/** What is heard after the dialing, call by call. */
function ring(...topics: Topic[]): unknown[] {
  // Nothing is awaited between the triggers and the reading of the calls, so a contact has to
  // reach typer.text synchronously to be heard here.
  const text = vi.spyOn(typer, 'text').mockReturnValue(new Vow());
  for (const topic of topics) contacts[topic].trigger();
  // The opening text is compared by identity and replaced by a short word. Any other opening stays
  // as it is, so a call that skips the dialing fails the comparison.
  const heard = text.mock.calls.map(([start, ...lines]) => [start === common.start ? 'dialing' : start, ...lines]);
  text.mockRestore();
  return heard;
}

const answers = (...texts: unknown[]) => texts.map(lines => ['dialing', ...(lines as string[])]);
const all = ['hello', 'about', 'mom', 'flirt', 'insult'];

// The expected texts are functions, so they are asked for after the row's save is in place. The
// indexes 0, 1, 2, 3, 3 in the first row show that a fifth greeting repeats the fourth.
test.for<[what: string, state: object, topics: Topic[], texts: () => unknown[], left: string[]]>([
  [
    'greets four times',
    { n: { plot: at.onTheirOwn } },
    ['hello', 'hello', 'hello', 'hello', 'hello'],
    () => [0, 1, 2, 3, 3].map(index => calls.hello[index]),
    all,
  ],
  [
    'talks about herself twice',
    { n: { plot: at.onTheirOwn } },
    ['about', 'about'],
    () => [calls.about1, calls.about2],
    ['hello', 'mom', 'flirt', 'insult'],
  ],
  [
    'is a mom twice',
    { n: { plot: at.onTheirOwn } },
    ['mom', 'mom'],
    () => [calls.mom1, calls.mom2],
    ['hello', 'about', 'flirt', 'insult'],
  ],
  [
    'is confused by whoever flirts with their mom',
    { n: { plot: at.onTheirOwn } },
    ['mom', 'flirt', 'mom'],
    () => [calls.mom1, calls.flirt1, calls.mom3],
    ['hello', 'about', 'insult'],
  ],
  [
    'forgives a slip of the tongue, and whatever comes after it',
    { n: { plot: at.onTheirOwn } },
    ['insult', 'insult', 'hello'],
    () => [calls.insult1(false), calls.insult2(false), calls.hello[0]],
    ['hello', 'about', 'mom', 'flirt'],
  ],
  [
    "doesn't forgive the rude",
    {
      b: { w_state_riddleskip: true },
      n: { plot: at.onTheirOwn, state_wastelands_dummy: outcome.wastelands_dummy.slapped },
    },
    ['insult', 'insult', 'hello', 'about', 'mom', 'flirt'],
    () => [calls.insult1(true), calls.insult2(true), calls.helloX, calls.about3, calls.mom4, calls.flirt4],
    ['hello'],
  ],
  [
    'has lost her phone to a dog',
    { n: { plot: at.dogOnPhone } },
    ['hello', 'about', 'mom', 'flirt', 'insult'],
    () => [common.nobody4, common.nobody4a, common.nobody4m, common.nobody4f, common.nobody4i],
    all,
  ],
])('Morvena %s', ([, state, topics, texts, left]) => {
  SAVE.ready = true;
  SAVE.state = state;
  expect(ring(...topics)).toEqual(answers(...texts()));
  // Looked at after the ringing, since the calls themselves raise the counters and set the flags
  // that hide a topic.
  expect(listed()).toEqual(left);
});

// Each row pairs a room with a plot value, because callMorvena lets some answers depend on the
// room and others on the story alone.
test.for<[what: string, room: string, state: Record<string, number>, text: () => unknown]>([
  ['is on the doorstep', 'w_morvena_front', { plot: at.broughtHome }, () => extra.c_call_morvena_early()],
  ['sits next door', 'w_morvena_front', { plot: at.morning }, () => extra.c_call_morvena_late()],
  ['lets it ring while she leads the way out', 'w_alley1', { plot: at.homesick }, () => common.nobody1],
  [
    'is dead',
    's_start',
    { plot: at.gribb, state_wastelands_morvena: outcome.wastelands_morvena.killed },
    () => common.nobody2,
  ],
  [
    "doesn't answer those who fought her",
    's_start',
    { plot: at.gribb, state_wastelands_morvena: outcome.wastelands_morvena.spared },
    () => common.nobody1,
  ],
  ["can't be reached from everywhere", 'f_village', { plot: at.bedroom }, () => common.nobody0],
  ['has nothing to say about some rooms', 'nowhere', { plot: at.gribb }, () => common.nobody3],
])('when she is called for herself, Morvena %s', ([, room, n, text]) => {
  SAVE.ready = true;
  SAVE.state = { n };
  game.room = room as RoomKey;
  // She has to be offered in the menu even in the rows where nobody picks up.
  expect(listed()).toContain('morvena');
  const heard = ring('morvena');
  // Asked again, she would have more to say.
  pager.reset();
  expect(heard).toEqual(answers(text()));
});
