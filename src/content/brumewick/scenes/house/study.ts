// Osbrick's books, and what he tells the world about himself.
import { content, sounds } from '#assets';
import { held, pictureWith, type Scenes, say } from '#content/common/stage';
import { isRescue, isVexalonOffAir } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { KintarText, type TextOptions } from '#engine/text';
import { choicer } from '#framework';
import { keys, renderer } from '#game/core';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

const grey = 0x808080;
const headline = { fontFamily: content.fDiaryOfAn8BitMage, fontSize: 10, spacing: { x: -0.5 } };

/**
 * The options are spread last, so a caller can replace any default, such as the fill or the font.
 */
const write = (x: number, y: number, words: string, options: TextOptions = {}) =>
  new KintarText({
    content: words,
    fill: 0xffffff,
    fontFamily: content.fCryptOfTomorrow,
    fontSize: 8,
    position: { x, y },
    ...options,
  });

/** One of Osbrick's latest news. */
function post(entry: (typeof text.osbrcomputer4)[number], index: number): KintarObject {
  const { a, b, c, d } = KintarUtils.provide(entry);
  // The lower bound only moves the first post: index 0 gives max(16, 36) + 2 = 38, index 1 gives
  // 78 and index 2 gives 138. The d of an entry only picks the typeface of its third line.
  return new KintarObject({
    objects: [
      write(0, 2, a, headline),
      write(-1, 11, b, { fill: grey }),
      write(0.5, 20, c, { fontFamily: d ? content.fComicSans : content.fKorrimono }),
    ],
    position: { x: 104, y: Math.max(16 + 60 * index, 36) + 2 },
  });
}

function openPage(): KintarObject {
  const { a: name, b: handle, c: about, d: trends, e: where } = text.osbrcomputer3;
  const middle = { x: 0, y: -1 };
  // Everything hangs on one object, so the page can be attached and detached as a whole. The tags
  // run down in steps of 22.5 from y 136.5, so the second stands at 159.
  return new KintarObject({
    objects: [
      new KintarSprite({ frames: [content.iooSTindralo], scale: 0.5 }),
      new KintarAnimation({ position: { x: 22, y: 18.5 }, resources: content.idcOsbrickAyoo }),
      write(49.5, 80.5, name, { anchor: middle }),
      write(49.5, 88, handle, { anchor: middle, fill: grey }),
      write(16, 119.5, about, { fontFamily: content.fOsbrick, spacing: { y: -0.5 } }),
      write(270.5, 62, trends, { ...headline, anchor: middle }),
      write(236, 72, where(), { fill: grey, fontFamily: content.fKorrimono }),
      ...text.osbrcomputer5().map((tag, index) => write(260.5, 136.5 + 22.5 * index, tag, { anchor: 0 })),
      ...text.osbrcomputer4.map(post),
    ],
    priority: 1000,
  });
}

/**
 * When isVexalonOffAir holds, the words are said with the screen left dark, and no answer is
 * looked at.
 */
async function useComputer(): Promise<void> {
  const computer = pictureWith('osbrcomputer')!;
  if (isVexalonOffAir()) return say(...text.osbrcomputer1());
  computer.index = 1;
  sounds.select.instance(renderer).rate.value = 0.6;
  await say(...text.osbrcomputer1());
  // Set back before the answer is checked, so the computer is off again whichever way the player
  // chooses.
  computer.index = 0;
  if (choicer.result !== 0) return say(...text.osbrcomputer2);
  const page = openPage();
  renderer.attach('menu', page);
  // The key is listened for only after half a second, so a press made just as the page appears
  // does not close it at once.
  await renderer.pause(500);
  await keys.specialKey.on('down');
  renderer.detach('menu', page);
  return undefined;
}

/**
 * The condition for the second part of the books is checked at each reading, and both parts go
 * into a single call of say.
 */
export const study = {
  osbrbooks: held(() => say(...text.osbrbooks1(), ...(isRescue() ? [] : text.osbrbooks2()))),
  osbrcomputer: held(useComputer),
} satisfies Scenes;
