/*
 * Checks the system texts against the room they have, a made-up pack against the real trees and
 * controls, and reserved names against their replies. The pack test registers everything on the
 * shared translator, and goes back to English at its end.
 */
import { expect, test } from 'vitest';
import { translator } from '../translator';
import { formatter, languageControls, registerSystemTexts, systemsText } from '.';
import { misfits } from './misfits.fixture';
import { overflow } from './overflow.fixture';

const { nameChoiceCameos } = languageControls;

test('no text is wider than its place', async () => {
  expect([...(await overflow()), ...misfits(systemsText)]).toEqual([]);
});

test('a language brings its words and its rules, and takes them along', async () => {
  registerSystemTexts();
  translator.registry.of('systems').addLanguage('xx', { menu: { save1: 'Sichern' } });
  translator.values.addLanguage('xx', { saveSaveX: 4, textFormat: (text: string) => text.toUpperCase() });
  // A function, since bare sentences and control values have to be read again after each change.
  const state = () => [systemsText.menu.save1, systemsText.menu.save2, languageControls.saveSaveX, formatter('a, b')];
  const english = ['Save', 'Return', 0, 'a,{^3} b'];
  await translator.updateLanguage('xx');
  // The pack has no save2, so English stays there. Its textFormat replaces the default one, so no
  // pause follows the comma.
  expect(state()).toEqual(['Sichern', 'Return', 4, 'A, B']);
  await translator.updateLanguage('default');
  expect(state()).toEqual(english);
});

test.for([
  ['Zimble', 'Nice try, idiot.'],
  ['GRIBB', 'nope.'],
  ['Morven', 'I think you should think of your own name, my child.'],
  ['', 'You must choose a name.'],
])('"%s" is somebody already', ([name, reply]) => {
  const key = languageControls.nameValueTranslator(name);
  expect(nameChoiceCameos[key]).toBe(reply);
  expect(languageControls.nameChoiceRestrictions).toContain(key);
});
