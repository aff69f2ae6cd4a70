// Runs in the page: calls all texts of the game in a given past, and tells who says what.
import '../../src/areas';
import { hyper_pacifist } from '../../src/content/citadel/story';
import { KintarTyper } from '../../src/engine/text';
import { choicer, pager } from '../../src/framework';
import { game, rng } from '../../src/game/core';
import { SAVE } from '../../src/game/save';
import { HostStore } from '../../src/game/save/host-store';
import type { SaveState } from '../../src/game/save/state';
import { at } from '../../src/game/story';
import { translator } from '../../src/game/translator';
import { type Call, callsOf } from './arguments';
import { type Moment, moments, momentsOf, placeOf, type Source } from './moments';
import { deeds, live, theDead } from './pasts';
import { speakerOf } from './speakers';

/** What to ask for. */
export interface Question {
  /** What the browser's store held at each save point of a run. */
  saves: Record<string, string>[];
  deeds: string[];
  /** A regular expression for the file and key of a text. */
  filter: string;
  /** Moments, plot and room to ask at, in place of those that suit each text. */
  at?: string[];
  plot?: number;
  room?: string;
}

/** What a text says when it is asked once. */
export interface Said {
  /** Speakers who are dead by then. Mostly this means that no scene uses the text any more. */
  dead?: string[];
  /** Which arguments it was given, and how often it had been asked before. */
  when: string;
  lines: string[];
}

export interface Text extends Source {
  /** The answers by moment. Those of a text that never changes stand at the first moment only. */
  said: Record<string, Said[]>;
  faults: string[];
}

type Speech = (...args: unknown[]) => unknown;

interface Leaf extends Source {
  value: unknown;
  /** The function as its file exports it. The text tree has a wrapper around it, which is `value`. */
  original: unknown;
}

const isBranch = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const modules: Record<string, object> = import.meta.glob(
  ['/src/content/*/text/**/*.ts', '/src/game/texts/*.ts', '!**/*.test.ts', '!**/*.fixture.ts'],
  { eager: true },
);

/** The file in which each function, list and sentence is written. Sentences are found by their key and words. */
function findFiles(): Map<unknown, string> {
  const files = new Map<unknown, string>();
  const note = (value: unknown, key: string, file: string): void => {
    const mark = typeof value === 'string' ? `${key} ${value}` : value;
    if (files.has(mark)) return;
    files.set(mark, file);
    if (isBranch(value)) for (const [name, member] of Object.entries(value)) note(member, name, file);
  };
  // Deep modules come first, and each index after its neighbors, so that a text counts for the file that it is written
  // in and not for one that passes it on.
  const depth = (path: string) =>
    path.replace('/index.ts', '').split('/').length - Number(path.endsWith('/index.ts')) / 2;
  const paths = Object.keys(modules).sort((a, b) => depth(b) - depth(a));
  for (const path of paths) {
    const file = path.replace(/^\/src\/(content\/)?|\.ts$/g, '');
    for (const [name, value] of Object.entries(modules[path])) note(value, name, file);
  }
  return files;
}

function findLeaves(): Leaf[] {
  const files = findFiles();
  const leaves: Leaf[] = [];
  const collect = (value: unknown, original: unknown, path: string[], fallback: string): void => {
    const key = path.at(-1)!;
    const file =
      files.get(original) ??
      files.get(value) ??
      (typeof value === 'string' && files.get(`${key} ${value}`)) ??
      fallback;
    // A post in the feed is one text, together with its author.
    if (isBranch(value) && 'pm' in value) {
      const post = () => value;
      leaves.push({ file: file || fallback, key: path.join('.'), value: post, original: post });
      return;
    }
    // A list of strings is one text. Any other list holds several.
    if (!isBranch(value) && !(Array.isArray(value) && value.some(member => typeof member !== 'string')))
      leaves.push({ file: file || fallback, key: path.join('.'), value, original });
    else
      for (const [name, member] of Object.entries(value as object))
        collect(member, (original as Record<string, unknown>)[name], [...path, name], file || fallback);
  };
  for (const [area, tree, members] of translator.texts)
    for (const member of members.filter(member => area !== 'systems' || ['battle', 'extra'].includes(member)))
      collect(tree[member], translator.registry.of(area).defaults[member], [member], `${area}/text`);
  return leaves;
}

const leaves = findLeaves();

/** Gives a function that puts back all that texts may change. */
function prepare(): () => void {
  const state = structuredClone(SAVE.state);
  const items = SAVE.keys().map(key => [key, SAVE.manager.getItem(key)!] as const);
  return () => {
    SAVE.state = structuredClone(state);
    SAVE.hostages = {};
    const store = new HostStore();
    store.entries = items.map(([key, text]) => [key, text]);
    SAVE.manager = store;
    for (const stream of Object.values(rng)) stream.value = 0;
    pager.reset();
    choicer.result = 0;
  };
}

/** The lines in an answer, of whatever kind it is. */
function read(answer: unknown): string[] {
  // The answer of a phone call also contains the call's name, which nobody says.
  if (typeof answer === 'string') return /^[a-z]+_[a-z_]+$/.test(answer) ? [] : [answer];
  if (typeof answer === 'function') return read(answer());
  if (Array.isArray(answer)) return answer.flatMap(part => read(part));
  return isBranch(answer) ? Object.values(answer).flatMap(part => read(part)) : [];
}

const tidy = (words: string): string =>
  KintarTyper.strip(words)
    .replace(/(^|\n)\s*\* /g, ' ')
    .replace(/[\s\p{Cc}]+/gu, ' ')
    .trim();

/** Lines as a person reads them: without their codes, and with a new speaker before what they say. */
function readable(lines: string[], key: string): string[] {
  let speaker = '';
  return lines.flatMap(line => {
    const now = speakerOf(line, key) ?? speaker;
    const [, options] = /\{#c\/\d+\/((?:[^{}]|\{[^}]*\})*)\}/.exec(line) ?? [];
    const choice = options ? ` [${options.split('/').map(tidy).join(' | ')}]` : '';
    const words = tidy(line.replace(/^<[^>]*>/, ''));
    const opening = now === speaker || !now ? '' : `${now}: `;
    if (!words && !choice) return [];
    speaker = now;
    return [`${opening}${words}${choice}`];
  });
}

/**
 * Calls of one text at most, and how often a text that speaks at random may repeat itself before it counts as heard
 * out.
 */
const MOST = 12;
const PATIENCE = 5;

function ask({ key, value }: Leaf, { args, label }: Call, reset: () => void): Said[] {
  reset();
  const said: Said[] = [];
  const known = new Set<string>();
  let repeats = 0;
  for (let time = 1; time <= MOST; time++) {
    const before = rng.dialogue.value;
    let lines: string[];
    try {
      lines = readable(read((value as Speech)(...args)), key);
    } catch (error) {
      if (time === 1) throw error;
      // Some texts fail when they are called more often than their scene does.
      break;
    }
    const isRandom = rng.dialogue.value !== before;
    const text = lines.join('\n');
    if (known.has(text)) {
      if (++repeats > (isRandom ? PATIENCE : 0)) break;
      continue;
    }
    known.add(text);
    if (lines.length > 0)
      said.push({
        when: [label, time > 1 ? (isRandom ? 'or' : `${time}.`) : ''].join(' ').trim(),
        lines,
      });
  }
  return said;
}

function answers(leaf: Leaf, reset: () => void): Said[] {
  const said: Said[] = [];
  const known = new Set<string>();
  for (const call of callsOf(leaf.original as Speech))
    for (const answer of ask(leaf, call, reset)) {
      const words = answer.lines.join('\n');
      if (!known.has(words)) said.push(answer);
      known.add(words);
    }
  return said;
}

/** Goes back to the last save before a point of the story, with another past. Tells whether a player can get there. */
function goTo(plot: number, isRescue: boolean, { deeds, saves }: Question): boolean {
  const states: SaveState[] = saves.map(store => JSON.parse(store.DEDUZOREV));
  const index = states.findLastIndex(({ b, n }) => (n?.plot ?? 0) <= plot && Boolean(b?.svr) === isRescue);
  if (index < 0) return false;
  const { DEDUZOREV: _, ...items } = saves[index];
  const store = new HostStore();
  store.entries = Object.entries(items);
  SAVE.manager = store;
  SAVE.state = states[index];
  SAVE.data.n.plot = plot;
  game.room = SAVE.data.s.room as typeof game.room;
  return live(deeds) && (plot < at.fieldOpen || hyper_pacifist());
}

function said(question: Question): Text[] {
  const pattern = new RegExp(question.filter, 'i');
  const chosen = leaves.filter(({ file, key }) => pattern.test(`${file} ${key}`));
  const texts = chosen.map(({ file, key }): Text => ({ file, key, said: {}, faults: [] }));
  const { at: names, plot } = question;
  const times = plot === undefined ? Object.entries(moments) : [[`plot ${plot}`, plot] as const];
  for (const [name, point] of times) {
    const isHeard = (leaf: Leaf) => plot !== undefined || (names ?? momentsOf(leaf)).includes(name as Moment);
    if (!chosen.some(isHeard) || !goTo(point, name === 'rescue', question)) continue;
    const reset = prepare();
    const dead = theDead();
    const speaks =
      ({ lines }: Said) =>
      (name: string) =>
        lines.some(line => line.startsWith(`${name}:`));
    const { room } = game;
    for (const [index, leaf] of chosen.entries()) {
      const { faults, said } = texts[index];
      const isFixed = typeof leaf.value !== 'function';
      if (!isHeard(leaf) || (isFixed && Object.keys(said).length > 0)) continue;
      game.room = (question.room ?? placeOf(leaf, room)) as typeof game.room;
      try {
        const all = isFixed ? [{ when: '', lines: readable(read(leaf.value), leaf.key) }] : answers(leaf, reset);
        said[name] = all.map(answer => ({ ...answer, dead: isFixed ? [] : dead.filter(speaks(answer)) }));
      } catch (error) {
        faults.push(`${name}: ${error}`);
      }
    }
  }
  return texts;
}

declare global {
  interface Window {
    said: typeof said;
    deeds: Record<string, string>;
  }
}

SAVE.ready = true;
window.deeds = Object.fromEntries(Object.entries(deeds).map(([name, deed]) => [name, [deed].flat()[0].tells]));
window.said = said;
