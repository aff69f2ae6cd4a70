import { SAVE } from './save';
import { systemsText } from './texts';

/** Titles the window in the present language. A run beside the canonical one shows it there. */
export function showWindowTitle(): void {
  const { title, title_timeline } = systemsText.extra;
  document.title = SAVE.namespace === '' || SAVE.isCanon() ? title : title_timeline;
}
