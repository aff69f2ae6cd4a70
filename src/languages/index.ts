// Makes the languages known. Their names, letters and pictures are ready from the start, their words when they are chosen.
import { words } from 'virtual:words';
import { languageFiles } from '#assets';
import { languages } from '#assets/catalog';
import { translator } from '#game/translator';
import { controls } from './controls';
import { greetingIn } from './greetings';

for (const code of languages) {
  translator.content.addLanguage(code, languageFiles(code));
  translator.langs.push(code);
  translator.registry.of('systems').addLanguage(code, greetingIn(code));
  translator.values.addLanguage(code, controls[code] ?? {});
}

for (const [code, { replies, ...trees }] of Object.entries(words)) {
  translator.words[code] = trees;
  if (replies)
    trees.values = async () => ({ nameChoiceCameos: { ...(await replies()), ...controls[code]?.nameChoiceCameos } });
}
