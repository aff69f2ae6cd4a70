/*
 * Puts the system texts and each language control under the translator; every setter writes its
 * chosen value back into the shared controls object.
 */
import { translator } from '../translator';
import { languageControls } from './language-controls';
import { systemsText } from './system';

/** Has a change of language reach the interface. */
export function registerSystemTexts(): void {
  translator.addText('systems', systemsText);
  const controls: Record<string, unknown> = languageControls;
  for (const [key, value] of Object.entries(controls)) {
    translator.addControl(key, chosen => (controls[key] = chosen), value);
  }
}
