import { expect, test } from 'vitest';
import { content } from '#assets';
import type { KintarFont } from '#engine/text';
import { translator } from '../translator';
import { formatter, languageControls, registerSystemTexts, systemsText } from '.';
import { misfits } from './misfits.fixture';

const { credits, final_frontier: cast, real1 } = systemsText.extra;
const { nameChoiceCameos, nameChoiceFonts } = languageControls;
const { fCryptOfTomorrow, fKorrimono, fKorrisoft } = content;

/** Texts, how they are set, and the room that they have on a screen of 320 pixels. */
const places: [place: string, texts: string[], font: KintarFont, size: number, width: number][] = [
  ['title footer', [systemsText.menu.footer], fCryptOfTomorrow, 8, 310],
  ['credits', credits.flat(), fKorrimono, 16, 300],
  ['letter', real1.flat(), fKorrisoft, 16, 280],
  ['cast', Object.values(cast.opponents).flatMap(({ text }) => Object.values(text)), fKorrisoft, 16, 148],
  ['cast names', Object.values(cast.swords).map(({ name }) => name), fKorrisoft, 24, 148],
  ...Object.entries(nameChoiceCameos).map(([name, reply]): (typeof places)[number] => {
    const [font, size] = nameChoiceFonts[name] ?? [fKorrisoft, 16];
    return [`reply to "${name}"`, [formatter(reply, 24, true)], font, size, 220];
  }),
];

test('no text is wider than its place', async () => {
  await Promise.all(places.map(([, , font]) => font.load()));
  const wide = places.flatMap(([place, texts, font, size, width]) =>
    texts.filter(text => font.metrics(text, { scale: size / font.info!.size }).x > width).map(text => [place, text]),
  );
  expect([...wide, ...misfits(systemsText)]).toEqual([]);
});

test('a language brings its words and its rules, and takes them along', async () => {
  registerSystemTexts();
  translator.registry.of('systems').addLanguage('xx', { menu: { save1: 'Sichern' } });
  translator.values.addLanguage('xx', { saveSaveX: 4, textFormat: (text: string) => text.toUpperCase() });
  const state = () => [systemsText.menu.save1, systemsText.menu.save2, languageControls.saveSaveX, formatter('a, b')];
  const english = ['Save', 'Return', 0, 'a,{^3} b'];
  await translator.updateLanguage('xx');
  expect(state()).toEqual(['Sichern', 'Return', 4, 'A, B']);
  await translator.updateLanguage('default');
  expect(state()).toEqual(english);
});

test.for([
  ['Zimble', 'Nice try, idiot.'],
  ['GRIBB', 'nope.'],
  ['', 'You must choose a name.'],
])('"%s" is somebody already', ([name, reply]) => {
  const key = languageControls.nameValueTranslator(name);
  expect(nameChoiceCameos[key]).toBe(reply);
  expect(languageControls.nameChoiceRestrictions).toContain(key);
});
