// Modifications: modules that players write or install, run before the game starts.
import { KintarUtils } from '#engine/core';
import { backend, dialog, events, param, params } from '#game/core';
import { reloadedByGame } from '#game/core/launch';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { type ModdingInterface, moddingInterface } from './modding-interface';

/** What a modification exports. */
interface Modification {
  default?(name: string, game: ModdingInterface): unknown;
}

/** Runs all modifications, beginning in their order but not waiting for each other. One that fails keeps none back. */
export async function runModifications(): Promise<void> {
  const texts = (await linkedTexts()) ?? storedTexts();
  const modules = new Map([
    ...texts.map((text, index) => [`modscript:${index}`, importText(text)] as const),
    ...(backend?.mods() ?? []).map(folder => [`mods:${folder}`, importFolder(folder)] as const),
  ]);
  await Promise.allSettled(modules.values());
  await Promise.all([...modules].map(([name, module]) => run(name, module)));
}

async function run(name: string, module: Promise<Modification>): Promise<void> {
  try {
    const result = await (await module).default?.(name, moddingInterface);
    await Promise.all(events.fire('loaded-mod', name, result));
  } catch (error) {
    console.error(name, error);
    backend?.exec('devtools', true);
  }
}

async function importText(text: string): Promise<Modification> {
  const address = URL.createObjectURL(new Blob([text], { type: 'text/javascript' }));
  try {
    return await import(/* @vite-ignore */ address);
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** The host keeps the folders beside the page. No address comes twice, so it can't answer with an old file. */
function importFolder(folder: string): Promise<Modification> {
  const address = new URL(`mods/${encodeURIComponent(folder)}/index.js?${Math.random()}`, document.baseURI);
  return import(/* @vite-ignore */ address.href);
}

function storedTexts(): string[] {
  return readTexts(() => SAVE.manager.getItem('MODSCRIPT')) ?? [];
}

/** The modifications in the followed link, which stand in for the stored ones if the player agrees. */
async function linkedTexts(): Promise<string[] | undefined> {
  const linked = params.get('modscript');
  if (linked === null) return undefined;
  // Out of the address until there is a yes, so that loading the page again doesn't get around the question.
  param('modscript');
  const texts = readTexts(() => decodeURIComponent(linked));
  if (!texts || (texts.length && !reloadedByGame && !(await agreed(texts)))) return undefined;
  param('modscript', linked);
  return texts;
}

async function agreed(texts: string[]): Promise<boolean> {
  const { dialog_mods_title: title, message_confirm: buttons, prompt_mods } = systemsText.dialog;
  const message = prompt_mods.replace('$(x)', `${texts.length}`).replace('$(y)', `${texts.join('').length}`);
  return (await dialog.message(false, 'confirm', { buttons, title, message })) === 1;
}

/** Reads a list of modifications. One that can't be read is reported, and the game starts without. */
function readTexts(list: () => string | null): string[] | undefined {
  try {
    const texts = KintarUtils.parse<unknown>(list(), []);
    if (Array.isArray(texts) && texts.every(text => typeof text === 'string')) return texts;
    throw new TypeError('Modifications are a list of texts');
  } catch (cause) {
    reportError(new Error('MODIFICATIONS UNREADABLE', { cause }));
    return undefined;
  }
}
