import { greeting } from '#game/texts/greeting';

const tables = import.meta.glob<Record<string, string>>('./*/systems/greeting.json', {
  eager: true,
  import: 'default',
});

/** What a language says before it is chosen, where the menus have it. */
export function greetingIn(code: string) {
  const table = tables[`./${code}/systems/greeting.json`] ?? {};
  const say = (line: keyof typeof greeting) => table[greeting[line]] || greeting[line];
  return {
    menu: { settings3: say('language'), settings3a: say('name') },
    extra: { langPrompt: say('prompt'), epilepsyInfo: say('notice'), epilepsyKeys: say('keys') },
  };
}
