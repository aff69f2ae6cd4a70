/*
 * Finds menu texts that are too wide for their place in the language that shows. `places` reads
 * the current texts and offsets into a list, `overflow` loads the fonts in it, measures each text
 * and reports the wide ones with their place. Item notes are judged apart, in `longNotes`, by rows
 * of letters instead of pixels. The list is built anew on each call, so a change of language
 * counts from the next call on.
 */
import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import type { KintarFont } from '#engine/text';
import { items, withValue } from '#game/core';
import { languageControls } from './language-controls';
import { systemsText } from './system';

type Place = [place: string, texts: string[], font: KintarFont, size: number, width: number];

/** Texts, how they are set, and the room that they have on a screen of 320 pixels. */
function places(): Place[] {
  const { credits, final_frontier: cast, real1 } = systemsText.extra;
  const { item1: use, item3: info, mobile, stat8: warning } = systemsText.menu;
  // These offsets move labels, so the widths below shift with them. With all at 0 the first two
  // item entries have 36 and 45 pixels; an `infoX` of 4 makes that 40 and 41, as the second label
  // starts later.
  const { itemDropX_use: dropX, itemInfoX_use: infoX, statBoxSizeX: wider } = languageControls;
  const { c, d, f, l, r, u, x, z } = systemsText.gamepad;
  const editor = Object.entries(mobile).flatMap(([key, text]) => (key.startsWith('keyprompt') ? text : []));
  const { flee1, flee2, flee3, flee4, flee5 } = systemsText.battle;
  const { bisect, delete: remove, launch, rename } = systemsText.timeline;
  // The order matters: the check below joins each word to the one before it, giving three pairs.
  // Two centered labels 40 apart touch when their widths add up to 80, so a limit of 76 leaves 2
  // pixels between them. Padding is trimmed, as it would count as width.
  const actions = [launch, rename, bisect, remove].map(word => word.trim());
  const gear = [...items.values()].flatMap(({ text, type }) => {
    const { stat3: weapon, stat4: armor } = systemsText.menu;
    // Only weapons and armor are shown with a label in front, so the label is measured along with
    // the name. The other types have no label and skip the name.
    const label = { armor, consumable: '', special: '', weapon }[type];
    return label && `${label}: ${text.name}`;
  });
  const help = Object.entries(systemsText.menu.mobile).filter(([key]) => key.startsWith('helper_'));
  const { fCryptOfTomorrow, fDiaryOfAn8BitMage, fKorrimono, fKorrisoft } = content;
  const { nameChoiceCameos, nameChoiceFonts, textFormat } = languageControls;
  return [
    ['title footer', [systemsText.menu.footer], fCryptOfTomorrow, 8, 310],
    ['credits', credits.flat(), fKorrimono, 16, 300],
    ['letter', real1.flat(), fKorrisoft, 16, 280],
    ['warning beside the name', [warning], fKorrisoft, 16, 74 + wider],
    ['action on a gamepad', [c, d, f, l, r, u, x, z], fKorrisoft, 24, 310],
    // Before the next entry there has to be room for the heart.
    ['first entry of the item box', [use], fKorrisoft, 16, 36 + infoX],
    ['second entry of the item box', [info], fKorrisoft, 16, 45 + dropX - infoX],
    ['last entry of the item box', [systemsText.menu.item4], fKorrisoft, 16, 42],
    ['stat box', gear, fKorrisoft, 16, 156 + wider],
    // Their middles are 40 apart.
    ['neighbors below a slot', actions.slice(1).map((word, place) => actions[place] + word), fCryptOfTomorrow, 9, 76],
    ['way out of a fight', [flee1, flee2, flee3, flee4, flee5], fKorrimono, 16, 275],
    ['name of a slot', [systemsText.timeline.placeholder], fKorrimono, 16, 190],
    ['help for touch', help.map(([, text]) => text), fDiaryOfAn8BitMage, 10, 297],
    ['button editor', editor, fKorrisoft, 16, 268],
    ['cast', Object.values(cast.opponents).flatMap(({ text }) => Object.values(text)), fKorrisoft, 16, 148],
    ['cast names', Object.values(cast.swords).map(({ name }) => name), fKorrisoft, 24, 148],
    ...Object.entries(nameChoiceCameos).map(([name, reply]): Place => {
      const [font, size] = nameChoiceFonts[name] ?? [fKorrisoft, 16];
      // The reply is wrapped at 24 letters before it is measured; unwrapped, a long one would
      // count as a single row and seem too wide.
      return [`reply to "${name}"`, [textFormat(reply, 24, true)], font, size, 220];
    }),
  ];
}

/** What a fight says about items in more than the two rows above its page marks. */
const longNotes = (): string[] =>
  [...items]
    .map(([key, { text }]) => withValue(key, KintarUtils.provide(text.battle.description)))
    .filter(note => languageControls.textFormat(note, 32, true).split('\n').length > 2);

/** What the menus say that is drawn wider than its place, in the language that shows. */
export async function overflow(): Promise<string[]> {
  const list = places();
  // Several places share a font, and the set makes sure that each is loaded and unloaded once.
  const fonts = [...new Set(list.map(([, , font]) => font))];
  // Has to finish before measuring, because `font.info` is read below without a check. The list
  // itself is the key given to `load`, and the same object goes to `unload`.
  await Promise.all(fonts.map(font => font.load(list)));
  // Scales from the font's own size to the size in use: a font made at 16 and shown at 24 is
  // measured at 1.5. A text exactly as wide as its place still fits.
  const wide = list.flatMap(([place, texts, font, size, width]) =>
    texts
      .filter(text => font.metrics(text, { scale: size / font.info!.size }).x > width)
      .map(text => `${place}: ${text}`),
  );
  for (const font of fonts) font.unload(list);
  return [...wide, ...longNotes()];
}
