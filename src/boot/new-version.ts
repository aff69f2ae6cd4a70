// When a new version is put on the server, the files of the one that is played may be gone.
import { backend, dialog, reload } from '#game/core';
import { systemsText } from '#game/texts';

/** Whether an error says that a file can't be had. */
export const isMissingFile = (error: unknown): boolean => error instanceof Error && / FAILED /.test(error.message);

/** Whether the page on the server starts another program than this one. */
async function look(): Promise<boolean> {
  const program = document.querySelector('script[type="module"]')?.getAttribute('src');
  if (backend || !program) return false;
  try {
    const page = await fetch(location.pathname, { cache: 'no-store' });
    return page.ok && !(await page.text()).includes(program);
  } catch {
    return false;
  }
}

let answer: Promise<boolean> | undefined;

/** Tells whether there is a new version, and offers it to the player, once. */
export function offerNewVersion(): Promise<boolean> {
  answer ??= look().then(async isNew => {
    if (isNew) void offer();
    // Without a new version the file is missing for another reason. A later error has to look again.
    else answer = undefined;
    return isNew;
  });
  return answer;
}

async function offer(): Promise<void> {
  const { dialog_notice_title: title, message_confirm: buttons, message_renewed: message } = systemsText.dialog;
  if ((await dialog.message(false, 'confirm', { buttons, title, message })) === 1) reload();
}
