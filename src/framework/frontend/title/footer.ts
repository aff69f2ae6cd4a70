import { content } from '#assets';
import { systemsText } from '#game/texts';
import { menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';

/** Who made the game, below the title's menus. */
export const createFooter = () =>
  menuText(
    () => 320 + nudge('footerX'),
    462,
    () => systemsText.menu.footer,
    {
      anchor: { x: 0 },
      fill: 0x808080,
      fontFamily: content.fCryptOfTomorrow,
      fontSize: 8,
    },
  );
