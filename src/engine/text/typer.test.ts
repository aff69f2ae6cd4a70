/*
 * Checks the typer through the events it fires: a test types lines, moves the clock by hand and
 * compares the log with what should have come. Typing starts inside the call to text, so the first
 * character, or with interval 0 the whole line, is there before any time passes. Tests that need a
 * line still under way therefore set an interval.
 */
import { expect, test } from 'vitest';
import { KintarAudio, KintarDaemon } from '#engine/audio';
import { takeFrames } from '#engine/scene/frames.fixture';
import { KintarTyper, type TyperEvents, type TyperOptions } from './typer';

const clock = takeFrames();

const EVENTS: (keyof TyperEvents)[] = ['text', 'code', 'header', 'read', 'idle', 'empty', 'skip'];

function setUp(options: TyperOptions = {}) {
  const typer = new KintarTyper(options);
  const log: string[] = [];
  // An entry joins the event and its arguments, as in "code ^5". This listener is added before a
  // test's own, so an event is logged ahead of what those set off.
  for (const event of EVENTS) typer.on(event, (...args: unknown[]) => log.push([event, ...args].join(' ')));
  /** What happened since the last call. */
  const news = () => log.splice(0);
  return { typer, news };
}

test('a line appears character by character, and the text ends when the last line has been read', async () => {
  const { typer, news } = setUp({ interval: 2 });
  const text = typer.text('abc', 'd');
  expect(news()).toEqual(['read', 'text a']);
  typer.read();
  await clock.run(2);
  expect(news()).toEqual(['text ab']);
  await clock.run(2);
  expect(news()).toEqual(['idle', 'text abc']);
  // The last character leaves its delay of 2 behind, so reading on is refused until that has run
  // out, though the line is idle.
  typer.read();
  expect(typer.mode).toBe('idle');
  await clock.run(2);
  typer.read();
  expect(news()).toEqual(['read', 'idle', 'text d']);
  expect(text.active).toBe(true);
  await clock.run(2);
  typer.read();
  expect([text.active, typer.mode]).toEqual([false, 'empty']);
  expect(news().at(-1)).toBe('empty');
});

test.each<[string, TyperOptions, string, string[]]>([
  ['chunks', { chunksize: 2 }, 'abcde', ['a', 'abc', 'abcde']],
  ['punctuation', { chunksize: 9, punctuation: character => character === ',' }, 'ab,cd', ['a', 'ab,', 'ab,cd']],
  ['a display code whole', {}, '{@fill=#ff0}a', ['', '§fill=#ff0§a']],
  ['a character by its code', {}, 'a{&a7}', ['a', 'a', 'a§']],
  ['what magic inserts', { magic: 'b{@hue}' }, 'a{~}c', ['a', 'a', 'ab', 'ab§hue§c']],
  ['variables', { variables: { name: '$&{}' } }, 'Hi $(name), $(other)', ['Hi $&', 'Hi $&, $(other)']],
])('shows %s', (_, options, line, expected) => {
  // Unless the row says otherwise, 99 lets only the first character refresh the text by itself.
  // Further refreshes come from codes, each before it takes effect, and from the end of the line.
  const { typer, news } = setUp({ chunksize: 99, ...options });
  typer.text(line);
  const texts = news().filter(entry => entry.startsWith('text'));
  expect(texts.map(entry => entry.slice(5)).slice(-expected.length)).toEqual(expected);
});

test.each([
  ['<24> ab', 'ab:24'],
  ['<99>ab', 'ab:Infinity'],
  ['<#24> ab', ' ab:24'],
  ['{#p/x} ab ', '{#p/x} ab '],
  [' <3 ab', '<3 ab'],
  ['<3 ab', '<3 ab'],
])('prepares the line %j', (line, expected) => {
  const { typer } = setUp({ formatter: (text, width) => `${text}:${width}` });
  typer.text(line);
  expect(typer.lines).toEqual([expected]);
});

test('pauses and automatic lines keep their time', async () => {
  const { typer, news } = setUp({ interval: 2 });
  typer.text('a{^5}b{%10}c', 'd{%}', 'e{^20}', 'f');
  news();
  // The 2 sub-ticks after "a" and 5 × 2 for the pause bring "b" at sub-tick 12, one later than
  // this. The code %10 is reached at 14, waits 20 and reads on at 34.
  await clock.run(11);
  expect(news()).toEqual(['text a', 'code ^5']);
  await clock.run(1);
  expect(news()).toEqual(['text ab']);
  await clock.run(21);
  expect(news()).toEqual(['text ab', 'code %10', 'idle', 'text abc']);
  await clock.run(1);
  expect(typer.index_line).toBe(1);
  await clock.run(2);
  expect(typer.index_line).toBe(2);
  await clock.run(2);
  expect(typer.mode).toBe('idle');
  // A pause at the end of a line holds the reader back: 20 × 2 = 40 sub-ticks.
  await clock.run(39);
  typer.read();
  expect(typer.mode).toBe('idle');
  await clock.run(1);
  typer.read();
  expect(typer.content).toBe('f');
});

test('skipping shows the rest at once and loses no cue', () => {
  const { typer, news } = setUp({ interval: 2 });
  // A cue that hurries the typer on must not put itself before those that follow it.
  typer.on('code', code => code === '#s/x' && typer.skip());
  typer.text('a{#s/x}b{^60}{#f/1}c{@hue}{%}', 'next');
  news();
  expect(typer.skip()).toBe(true);
  const cues = news().filter(entry => !entry.startsWith('text'));
  expect(cues).toEqual([
    'skip',
    'code #s/x',
    'skip',
    'header s/x',
    'code ^60',
    'code #f/1',
    'header f/1',
    'code @hue',
    'code %',
    'idle',
  ]);
  // The delay of 2 from typing "a" is still left, since hurried characters and pauses don't touch
  // it. It keeps the closing {%} from reading on, so "next" hasn't begun.
  expect(typer.content).toBe('abc§hue§');
});

test.each([
  ['ab', true, true],
  ['{|}ab', false, true],
  ['{*}ab', false, false],
  ['{*}{!}ab', false, false],
])('the line %j can be skipped: %s, hurried: %s', (line, skipped, hurried) => {
  const { typer } = setUp({ interval: 2 });
  typer.text(line);
  expect(typer.skip()).toBe(skipped);
  typer.text(line);
  expect(typer.skip(false, true)).toBe(hurried);
  typer.text(line);
  typer.read(true);
  expect(typer.mode).toBe('empty');
});

test('codes show the rest of a line at once', () => {
  const { typer } = setUp({ interval: 2 });
  for (const line of ['{!}abc', '{*}{!!}abc']) {
    typer.text(line);
    expect([typer.mode, typer.content]).toEqual(['idle', 'abc']);
  }
});

test('a new text takes the place of the old one, also from within a cue', () => {
  const { typer, news } = setUp();
  const first = typer.text('a');
  expect(typer.text('', '  ').active).toBe(false);
  expect(first.active).toBe(false);
  // Runs inside the loop that types the old line. The inner call confirms the second vow and puts
  // in the new lines, but leaves the typing to that outer loop, which goes on with "new".
  typer.on('header', cue => cue === 'x' && typer.text('new', 'last'));
  const second = typer.text('old{#x}old', 'old');
  expect(second.active).toBe(false);
  expect(typer.content).toBe('new');
  typer.read();
  typer.read();
  expect(news().at(-1)).toBe('empty');
});

test('an unclosed brace fails, and the next text is typed all the same', () => {
  const { typer } = setUp();
  // The error reaches the caller because typing starts within the call. The loop must still clear
  // its running flag, or the next text would never be typed.
  expect(() => typer.text('a{b{')).toThrow('Unmatched { detected : 2');
  typer.text('ab');
  expect(typer.content).toBe('ab');
});

test('the voice sounds with each chunk, when the last sound has had its time', async () => {
  const audio = new KintarAudio('');
  audio._value = new AudioBuffer({ length: 800, numberOfChannels: 2, sampleRate: 8000 });
  const voice = new KintarDaemon(audio, { context: new OfflineAudioContext(1, 1, 8000) });
  const heard = async (threshold: number) => {
    const { typer } = setUp({ interval: 1, sounds: [voice], threshold });
    const texts: string[] = [];
    typer.on('inst', () => texts.push(typer.content));
    typer.text('a bcdefghijk');
    await clock.run(12);
    return texts;
  };
  // The space is silent, and so is "k", as the line is already idle when it is shown. With 0.5 the
  // voice rests for half of 800 / 8000 s, 50 ms, which here spaces the sounds four characters
  // apart.
  expect(await heard(0)).toEqual(['a', 'a bc', 'a bcde', 'a bcdefg', 'a bcdefghi']);
  expect(await heard(0.5)).toEqual(['a', 'a bcd', 'a bcdefgh']);
});

test('codes of both kinds are stripped for measuring', () => {
  expect(KintarTyper.strip('{#p/basic}* a§fill=#ff0§b{@hue}')).toBe('* ab');
});
