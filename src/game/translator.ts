import { fetchPart, KintarRegistry, loadLine } from '#engine/core';
import { type KintarFont, KintarText } from '#engine/text';
import { ZorvaneTranslatable } from './records';

/**
 * What a language pack may say in place of a text tree: the same keys with the same kinds of leaves, and English wherever
 * one is left out. A list may have another length.
 */
export type Translation<Tree> = { [Key in keyof Tree]?: TranslatedMember<Tree[Key]> };

type TranslatedMember<Member> = Member extends string
  ? string
  : Member extends number
    ? number
    : Member extends readonly (infer Entry)[]
      ? readonly TranslatedMember<Entry>[]
      : Member extends (...args: never) => unknown
        ? Member
        : Translation<Member>;

/** A nested record. Texts, numbers, lists and functions are leaves, and replaced whole. */
type TextTree = Record<string, unknown>;

const isBranch = (member: unknown): member is TextTree =>
  typeof member === 'object' && member !== null && !Array.isArray(member);

const outline = (tree: TextTree) => JSON.stringify(tree, (_key, member) => (isBranch(member) ? member : 0));

type Speech = (...args: unknown[]) => unknown;

/** What each function of the live trees says in the present language. */
const speeches = new WeakMap<Speech, { now: Speech }>();
/** What each live list and function says in English. */
const originals = new WeakMap<object, unknown>();

/**
 * Makes a leaf follow the language even for code that has taken it out of its tree. A function becomes one that passes
 * calls on. A list that another leaf uses is copied, since its lines are exchanged in place.
 */
function enliven(leaf: unknown): unknown {
  if (Array.isArray(leaf)) {
    const list = originals.has(leaf) ? [...leaf] : leaf;
    originals.set(list, [...leaf]);
    return list;
  }
  if (typeof leaf !== 'function') return leaf;
  const speech = { now: leaf as Speech };
  const live: Speech = (...args) => speech.now(...args);
  speeches.set(live, speech);
  originals.set(live, leaf);
  return live;
}

/** Gives a leaf other words, and returns the value that has to stand in its place then. */
function rephrase(leaf: unknown, wording: unknown): unknown {
  // A language pack may have taken this leaf from the live tree, to leave it in English.
  const words = originals.get(wording as object) ?? wording;
  if (Array.isArray(leaf) && Array.isArray(words)) {
    leaf.splice(0, leaf.length, ...words);
    return leaf;
  }
  const speech = speeches.get(leaf as Speech);
  if (!speech || typeof words !== 'function') return words;
  speech.now = words as Speech;
  return leaf;
}

function eachLeaf(tree: TextTree, change: (leaf: unknown) => unknown): void {
  for (const [key, member] of Object.entries(tree))
    if (isBranch(member)) eachLeaf(member, change);
    else tree[key] = change(member);
}

/** What the live trees say in English. */
const english = new WeakMap<object, TextTree>();

/** Makes a text tree follow the language, also for code that takes something out of it before it is registered. */
export function liveText<Tree extends object>(tree: Tree): Tree {
  if (english.has(tree)) return tree;
  const copy = translator.cascadeClone(tree as TextTree);
  eachLeaf(copy, leaf => (Array.isArray(leaf) ? [...leaf] : leaf));
  english.set(tree, copy);
  eachLeaf(tree as TextTree, enliven);
  return tree;
}

/**
 * Switches the whole game between English and its language packs while it runs. Texts are rewritten in place, so that
 * whoever holds a branch, a list or a function of a tree says it in the new language at once. Only bare sentences have to be
 * read when they are shown.
 */
export const translator = {
  /** The language codes, in the order in which menus offer them. */
  langs: ['default'],
  fonts: [] as KintarFont[],
  /** Assets whose file differs between languages. */
  assets: [] as [key: string, asset: { source: string }][],
  /** Files by asset key. */
  content: new ZorvaneTranslatable<Record<string, string>>({}),
  /** The live trees, each with the top-level keys that it had when it was registered. */
  texts: [] as [key: string, tree: TextTree, members: string[]][],
  /** The English texts as they were registered, and those of the packs. */
  registry: new KintarRegistry<string, ZorvaneTranslatable<TextTree>>(new ZorvaneTranslatable({})),
  controls: [] as [key: string, setter: (value: unknown) => void][],
  /** The values for the controls, by their keys. */
  values: new ZorvaneTranslatable<TextTree>({}),
  /** How to fetch the words that a language hasn't brought along: those of each text tree by its key, and "values". */
  words: {} as Record<string, Record<string, () => Promise<object>>>,
  /** The language that shows, and the one that was last asked for. */
  language: 'default',
  wanted: 'default',

  addAsset(key: string, asset: { source: string }): void {
    translator.assets.push([key, asset]);
    translator.content.defaults[key] = asset.source;
  },

  addText(key: string, tree: object): void {
    translator.texts.push([key, tree as TextTree, Object.keys(tree)]);
    translator.registry.register(key, new ZorvaneTranslatable(english.get(liveText(tree))!));
    // A tree that is registered late gets the present language, too.
    if (translator.language !== 'default') void translator.updateLanguage(translator.wanted);
  },

  /** Registers something else that differs between languages; the setter is called at every change. */
  addControl<Value>(key: string, setter: (value: Value) => void, fallback: Value): void {
    translator.controls.push([key, setter as (value: unknown) => void]);
    translator.values.defaults[key] = fallback;
  },

  /** Copies the branches of a tree; the leaves are shared. */
  cascadeClone(tree: TextTree): TextTree {
    return Object.fromEntries(
      Object.entries(tree).map(([key, member]) => [key, isBranch(member) ? translator.cascadeClone(member) : member]),
    );
  },

  /** Replaces the leaves of a tree by those of a language, or by the default ones where it has none. */
  cascadeReplace(target: TextTree, language?: TextTree | null, defaults?: TextTree | null): void {
    defaults ??= target;
    language ??= defaults;
    for (const [key, member] of Object.entries(target)) {
      if (isBranch(member)) {
        translator.cascadeReplace(member, language[key] as TextTree | undefined, defaults[key] as TextTree | undefined);
      } else target[key] = rephrase(member, language[key] ?? defaults[key] ?? member);
    }
  },

  /**
   * Changes the language, once its words are there. Assets that are loaded keep their content until they are loaded
   * again. Where another language has been asked for meanwhile, or the words can't be had, all stays as it is.
   * @returns whether the language shows now
   */
  async updateLanguage(code: string): Promise<boolean> {
    translator.wanted = code;
    const missing = Object.keys(translator.words[code] ?? {}).filter(key => key === 'values' || isRegistered(key));
    if (missing.length > 0) {
      try {
        await Promise.all(missing.map(key => fetchWords(code, key)));
      } catch (failure) {
        console.error(failure);
        return false;
      }
      if (translator.wanted !== code) return false;
    }
    apply(code);
    return true;
  },
};

/** Has a registered tree say what a saved source says, and answers whether it still has the same keys. */
export function reword(key: string, saved: object): boolean {
  const text = translator.registry.of(key);
  const before = outline(text.defaults);
  text.defaults = english.get(saved)!;
  apply(translator.language);
  return outline(text.defaults) === before;
}

const isRegistered = (key: string) => translator.texts.some(([name]) => name === key);

async function fetchWords(code: string, key: string): Promise<void> {
  const { registry, values, words } = translator;
  const fetched = (await fetchPart(words[code][key])) as TextTree;
  if (key === 'values') values.addLanguage(code, { ...values.languages[code], ...fetched });
  else registry.of(key).addLanguage(code, fetched);
  delete words[code][key];
}

function apply(code: string): void {
  const { assets, content, controls, fonts, registry, texts, values } = translator;
  translator.language = code;
  for (const font of fonts) font.reset();
  const files = content.getLanguage(code);
  for (const [key, asset] of assets) asset.source = files[key] || content.defaults[key];
  for (const [key, tree, members] of texts) {
    const translatable = registry.of(key);
    const language = translatable.getLanguage(code);
    for (const member of members) {
      const [target, translated, english] = [tree, language, translatable.defaults].map(from => from[member]);
      translator.cascadeReplace(target as TextTree, translated as TextTree, english as TextTree);
    }
  }
  const chosen = values.getLanguage(code);
  for (const [key, setter] of controls) setter(chosen[key] ?? values.defaults[key]);
  KintarText.state++;
}

loadLine('TRANSLATOR');
