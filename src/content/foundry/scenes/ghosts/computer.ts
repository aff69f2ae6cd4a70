/*
 * Lets the player open a song list on the computer in Sullimoop's room. The list is built anew for
 * each reading, laid over the screen in the menu layer and taken away at a key press. The
 * computer's picture is lit with index 1 during the talk, and every way out after that must set it
 * back to 0.
 */
import { content, sounds } from '#assets';
import { pictureWith, say } from '#content/common/stage';
import { isVexalonOffAir } from '#content/common/story/run';
import { KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { choicer } from '#framework';
import { keys, renderer } from '#game/core';
import { foundryStates } from '../../states';
import { ghostpartyCondition } from '../../story';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** Where the two columns begin, and the rows of the songs and of those that Sullimoop hasn't finished. */
const columns = { a: 40, b: 163.5 } as const;
const rows = [
  { names: text.sullcomputer3, top: 50.5 },
  { names: text.sullcomputer4, top: 185.5 },
];

function songList(): KintarObject {
  const screen = new KintarSprite({ frames: [content.iooFSullister], scale: 0.5 });
  const names = rows.flatMap(({ names, top }) =>
    (['a', 'b'] as const).flatMap(column =>
      names[column]().map(
        (name, row) =>
          new KintarText({
            anchor: { y: 0 },
            content: name,
            fill: 0xffffff,
            fontFamily: content.fKorrisoft,
            fontSize: 8,
            position: { x: columns[column], y: top + 12.5 * row },
            stroke: -1,
          }),
      ),
    ),
  );
  // The screen comes first in the list so that the names lie on top of it. The third name of the
  // upper block sits at 50.5 + 25 = 75.5.
  return new KintarObject({ objects: [screen, ...names] });
}

/** Shows the songs on Sullimoop's computer, as long as nobody is there who would mind. */
export async function readSongs(): Promise<void> {
  if (foundryStates.room('f_sullimoop').moopie || ghostpartyCondition()) return;
  const computer = pictureWith('f_mooppc')!;
  computer.index = 1;
  sounds.select.instance(renderer).rate.value = 0.6;
  await say(...text.sullcomputer1());
  // Leaving before choicer.result is read keeps a choice from some earlier talk from opening the
  // list.
  if (isVexalonOffAir()) {
    computer.index = 0;
    return;
  }
  if (choicer.result === 0) {
    const list = songList();
    renderer.attach('menu', list);
    computer.index = 0;
    // A press of the key during this pause doesn't close the list, as the wait for it starts only
    // afterwards.
    await renderer.pause(500);
    await keys.specialKey.on('down');
    renderer.detach('menu', list);
    return;
  }
  computer.index = 0;
  await say(...text.sullcomputer2);
}
