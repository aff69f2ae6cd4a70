/*
 * Drives the translator with one small text tree, an asset and a control, registered once for the
 * whole file. Packs are added beside them; each test changes the language and reads the live
 * values back. As this state is shared, a hook chooses 'default' before every test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { liveText, reword, type Translation, translator } from './translator';

const english = {
  menu: { save: 'Save', back: 'Return', lines: ['One', 'Two'], count: (gold: number) => [`${gold}G`] },
  talk: { shop: { hello: 'Hello', bye: 'Bye' } },
};
const text = translator.cascadeClone(english) as typeof english;
const font = { source: 'font.png' };
let width = 0;

/**
 * Taken out before addText on purpose: liveText has already made count a function that passes
 * calls on, and lines a list whose entries are exchanged in place. addText gets the same tree back
 * from liveText, so both stay connected.
 */
const { count, lines } = liveText(text).menu;
translator.addText('test', text);
translator.addAsset('fTest', font);
translator.addControl<number>('width', value => (width = value), 3);

const german = {
  menu: { save: 'Sichern', lines: ['Eins'], count: gold => [`${gold} Gold`] },
  talk: { shop: { hello: 'Guten Tag' } },
} satisfies Translation<typeof english>;
translator.registry.of('test').addLanguage('de', german);
translator.content.addLanguage('de', { fTest: 'schrift.png' });
translator.values.addLanguage('de', { width: 5 });

translator.registry.of('test').addLanguage('tr', { menu: { back: 'Geri' }, extra: 'unknown' });
translator.content.addLanguage('tr', { fTest: '' });
// Null counts as no value: apply falls back to the default, so width returns to 3 instead of
// keeping the 5 of 'de'.
translator.values.addLanguage('tr', { width: null });

beforeEach(() => translator.updateLanguage('default'));

/** What a tree says, with the answers of its functions. */
const said = ({ menu, ...rest }: typeof english) => ({ ...rest, menu: { ...menu, count: menu.count(3) } });

test('a pack speaks where it can, and English everywhere else, even to those who took the words earlier', () => {
  const { shop } = text.talk;
  // There are no words to fetch here, so updateLanguage finishes its work before it returns, and
  // nothing has to be awaited.
  void translator.updateLanguage('de');
  expect(said(text)).toEqual(said({ menu: { ...english.menu, ...german.menu }, talk: { shop } }));
  expect([shop, lines, count(3)]).toEqual([{ hello: 'Guten Tag', bye: 'Bye' }, ['Eins'], ['3 Gold']]);
  expect([font.source, width]).toEqual(['schrift.png', 5]);
});

test.for(['default', 'unknown'])('nothing of a pack is left after a change to %s', code => {
  void translator.updateLanguage('de');
  void translator.updateLanguage('tr');
  expect(said(text)).toEqual(said({ ...english, menu: { ...english.menu, back: 'Geri' } }));
  expect([font.source, width]).toEqual(['font.png', 3]);
  void translator.updateLanguage(code);
  expect(said(text)).toEqual(said(english));
});

test('a pack with a wrong key or another kind of leaf does not compile', () => {
  const packs: Translation<typeof english>[] = [
    // @ts-expect-error
    { menu: { sav: 'Sichern' } },
    // @ts-expect-error
    { menu: { save: ['Sichern'] } },
    // @ts-expect-error
    { talk: { shop: 'Laden' } },
  ];
  expect(packs).toHaveLength(3);
});

test('words are fetched once, when their language is chosen; the last choice counts, and what fails changes nothing', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const fetched: string[] = [];
  const slow = (answer: object) => ({
    test: async () => {
      fetched.push(JSON.stringify(answer));
      await new Promise(resolve => setTimeout(resolve));
      return answer;
    },
    later: async () => expect.fail('Nobody has registered this text yet'),
  });
  translator.words = {
    cs: slow({ menu: { save: 'Uložit' } }),
    es: slow({ menu: { save: 'Guardar' } }),
    it: { test: async () => Promise.reject(new Error('offline')) },
  };
  // Both choices are made before either fetch ends. When the words for 'es' arrive, 'cs' is
  // wanted, so the first answer is false. The words are kept all the same, which is why choosing
  // 'es' again below fetches nothing.
  const choices = ['es', 'cs'].map(translator.updateLanguage);
  expect([await Promise.all(choices), text.menu.save]).toEqual([[false, true], 'Uložit']);
  expect([await translator.updateLanguage('it'), text.menu.save]).toEqual([false, 'Uložit']);
  fetched.length = 0;
  expect([await translator.updateLanguage('es'), text.menu.save, fetched]).toEqual([true, 'Guardar', []]);
});

test('a saved sentence is said at once, also by those who took it earlier, and new keys are noticed', () => {
  // reword looks up the English copy that liveText stores for a tree, so a plain object would not
  // do.
  const saved = (menu: object) => liveText({ ...english, menu: { ...english.menu, ...menu } });
  // Only keys are compared. A list counts as one leaf, so going from two lines to one still
  // answers true.
  expect(reword('test', saved({ save: 'Keep', lines: ['Three'], count: () => ['none'] }))).toBe(true);
  expect([text.menu.save, lines, count(3)]).toEqual(['Keep', ['Three'], ['none']]);
  expect(reword('test', saved({ load: 'Load' }))).toBe(false);
});
