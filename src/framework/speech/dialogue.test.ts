/*
 * Runs dialogues through the same typer, atlas and renderer that the game uses, then checks what
 * each one leaves behind: the open menu, the objects on the menu layer and whether the player can
 * walk. The tests share this state, so the typer is reset and movement given back before each of
 * them. The later tests look at single codes, a second typewriter, mouth movements and pages.
 */
import { beforeEach, expect, test } from 'vitest';
import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import { KintarTyper } from '#engine/text';
import { choicer, dialogue, dialogueSession, pager, portraits, pseudoHeaderer, trivia } from '#framework';
import { atlas, events, game, renderer, speech, typer } from '#game/core';
import { ZorvaneSpeechPreset } from '#game/records';

const [calm, glad, wild] = [new KintarSprite(), new KintarSprite(), new KintarSprite()];
speech.presets.register({
  fast: new ZorvaneSpeechPreset({ faces: [calm, glad] }),
  slow: new ZorvaneSpeechPreset({ chunksize: 2, interval: 4 }),
});
portraits.register('wild', wild);
await content.asMenu.load();

beforeEach(() => {
  typer.reset(true);
  game.movement = true;
});

const shown = () => renderer.layers.menu.list.length;

test('a dialogue that breaks into another, question and all, leaves nothing of it behind', async () => {
  const first = dialogue('dialoguerTop', choicer.create('* Tea?', 'Yes', 'No', 'Later'));
  expect([atlas.target, game.movement]).toEqual(['choicer', false]);
  // The first dialogue has to close during the reset that this call makes. If it closed any later,
  // it would shut the second box and end the new session.
  const second = dialogue('dialoguerBottom', '{#p/fast}* Never mind.');
  await first;
  expect([atlas.target, shown(), game.movement, dialogueSession.active]).toEqual(['dialoguerBottom', 1, false, true]);
  atlas.next();
  await second;
  expect([atlas.target, shown(), game.movement]).toEqual([null, 0, true]);
});

test('a talk during which somebody has let the player walk makes way for the next one, too', async () => {
  const first = dialogue('dialoguerTop', '* Walk with me.');
  // The next dialogue looks at the session and not at movement, so it still ends this one.
  game.movement = true;
  const second = dialogue('dialoguerBottom', '* Stay here.');
  await first;
  expect([atlas.target, game.movement]).toEqual(['dialoguerBottom', false]);
  typer.reset(true);
  await second;
  expect([atlas.target, game.movement]).toEqual([null, true]);
});

test('a dialogue whose first cue fails leaves nobody standing before an open box', async () => {
  // It takes itself off before it throws, so that later cues don't fail as well.
  const fail = () => {
    typer.off('header', fail);
    throw new Error('Nobody to turn round');
  };
  typer.on('header', fail);
  await expect(dialogue('dialoguerTop', '{#x1}* Hm?')).rejects.toThrow();
  expect([atlas.target, shown(), game.movement]).toEqual([null, 0, true]);
});

test('whoever has read about a thing can walk, whatever held them before', async () => {
  // The session would hand back this false at the end, had trivia not set its movement to true.
  game.movement = false;
  const read = trivia('{#p/fast}* A lamp.');
  expect(game.movement).toBe(false);
  atlas.next();
  await read;
  expect(game.movement).toBe(true);
});

test('three options are chosen among in two rows', async () => {
  // The line carries "1/Yes/No\n/Later\non": the rise is 1 for the one line break within
  // "Later\non", and trimming removes the break that ends the first row.
  const talk = dialogue('dialoguerTop', choicer.create('* Tea?', 'Yes', 'No', 'Later\non'), '{#p/fast}* Well.');
  expect([choicer.options, choicer.riseline]).toEqual([['Yes', 'No', 'Later\non'], 1]);
  // The second row has no second option.
  for (const direction of ['right', 'down'] as const) atlas.seek(direction);
  atlas.next();
  expect([choicer.result, atlas.target, shown(), game.text]).toEqual([2, 'dialoguerTop', 1, '* Well.']);
  atlas.next();
  await talk;
});

// In the last row 4 * 1.6 = 6.4 is rounded to 6, the preset has no faces, and the codes k, x1 and
// e find nothing to act on. "none" is no number, so it picks no face.
test.for<[text: string, face: KintarSprite | null, interval: number]>([
  ['{#p/fast}Hm', calm, 0],
  ['{#p/fast}{#f/1}Hm', glad, 0],
  ['{#p/fast}{#f/none}Hm', null, 0],
  ['{#p/fast}{#g/wild}{#i/6}Hm', wild, 6],
  ['{#p/slow}{#i/x1.6}{#k/1}{#x1}{#e/nobody/2}Hm', null, 6],
])('%s', ([text, face, interval]) => {
  typer.text(text);
  expect([speech.state.face, typer.interval]).toEqual([face, interval]);
});

test('another typewriter has its own pace, and shares faces and cues with the game', () => {
  const other = new KintarTyper({ renderer });
  const cues: string[] = [];
  other.on('header', pseudoHeaderer);
  typer.on('header', cue => cues.push(cue));
  typer.interval = 1;
  other.text('{#p/slow}{#g/wild}{#x1}Hm');
  expect([other.interval, other.chunksize, typer.interval, speech.state.face]).toEqual([4, 2, 1, wild]);
  // "p/slow" is missing because the other typewriter follows it itself. Only the cues that don't
  // concern typing are passed on.
  expect(cues).toEqual(['g/wild', 'x1']);
});

test('mouths move with the letters, and rest after each sentence', () => {
  const moves: string[] = [];
  for (const move of ['talk', 'shut'] as const) events.on(move, () => moves.push(move));
  typer.text('{#p/fast}Oh. I');
  // Two letters, a rest after the sentence, one letter, and a rest at the end even without a full
  // stop.
  expect(moves.join(' ')).toBe('talk talk shut talk shut');
});

test('pages are turned, and turned back when the player leaves the room', () => {
  // With 0 the last page stays, with 1 the pages start over. A page may be a function, which gets
  // the arguments of the read.
  const limited = pager.create(0, 'a', (name: string) => `b ${name}`);
  const endless = pager.create(1, 'a', 'b');
  const read = () => [limited('x'), endless()].join();
  expect([read(), read(), read()]).toEqual(['a,a', 'b x,b', 'b x,a']);
  events.fire('teleport-start', '', '');
  expect([read(), read()]).toEqual(['a,a', 'b x,b']);
});
