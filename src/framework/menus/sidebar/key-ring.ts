import { content, sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { game, renderer } from '#game/core';
import { languageControls, systemsText } from '#game/texts';
import { type KeyItem, keyring } from '../../overworld/run/contacts';
import { addMenu } from '../add-menu';
import { menuBox } from '../widgets/menu-box';
import { menuText } from '../widgets/menu-text';
import { nudge } from '../widgets/nudge';
import { pageMarks } from '../widgets/page-marks';

/** How many keys are seen at once. */
const ROWS = 3;

/** The keys that the player has, in the order of the list. */
function keys(): KeyItem[] {
  const place = ({ priority = 0 }: KeyItem) => KintarUtils.provide(priority);
  return [...keyring.values()]
    .filter(({ display }) => display())
    .reverse()
    .sort((one, other) => place(one) - place(other));
}

/** The list scrolls by one key at a time: the cursor's is the first that is seen. */
const ring = new KintarNavigator<KeyItem>({ grid: () => [keys()], prev: null });

const rows = KintarUtils.populate(ROWS, row => {
  const key = () => keys()[ring.position.y + row];
  const describe = () => languageControls.textFormat(KintarUtils.provide(key()?.description ?? ''), 36, true);
  return [
    menuText(68, 96 + 100 * row, () => KintarUtils.provide(key()?.name ?? ''), {
      fill: 0x808080,
      fontFamily: content.fCryptOfTomorrow,
      fontSize: 8,
    }),
    menuText(68, 111 + 100 * row, describe, { fontFamily: content.fKorrisoft, fontSize: 16 }),
  ];
});

ring.objects = [
  menuBox(16, 16, 598, 438, 6, {
    fontFamily: content.fKorrisoft,
    fontSize: 16,
    objects: [
      menuText(300, 12, () => systemsText.menu.key1, { anchor: { x: 0 } }),
      menuText(
        () => 183 + nudge('cellFinishX'),
        388,
        () => systemsText.general.finish,
      ),
    ],
  }),
  ...rows.flat(),
  pageMarks({
    position: { x: 291, y: 120 },
    axis: 'y',
    pages: () => Math.ceil(keys().length / ROWS),
    page: () => Math.floor(ring.position.y / ROWS),
  }),
];

ring.on('from', () => {
  ring.setpos();
  sounds.dimbox.instance(renderer);
});
ring.on('change', () => {
  sounds.menu.instance(renderer).rate.value = 1.5;
});
ring.on('to', () => {
  game.movement = true;
});

addMenu('sidebarCellKey', ring, { shown: true });
