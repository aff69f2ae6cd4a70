import { connection } from '#engine/core';
import { systemsText } from '#game/texts';

/** Says at the top of the page that there is no network, for as long as that lasts: the game may wait in the dark. */
export function bindConnectionNotice(): void {
  const notice = document.createElement('p');
  notice.className = 'notice offline';
  notice.role = 'status';
  connection.on('change', isThere => {
    notice.textContent = systemsText.dialog.message_offline;
    if (isThere) notice.remove();
    else document.body.append(notice);
  });
}
