import { content } from '#assets';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText, KintarTyper } from '#engine/text';
import { player, pseudoHeaderer, skipLine } from '#framework';
import { atlas, keys, renderer, typer } from '#game/core';

/** How many steps a line can be read when it is complete, and how many more for each letter. */
const STEPS = { least: 14, letter: 0.6 };

/** Where the dark lies under the words, deeper towards the edge of the screen. */
const ground = [172, 180, 188].map(
  y => new KintarRectangle({ alpha: 0.4, fill: 0, position: { y }, size: { x: 320, y: 240 - y } }),
);

/**
 * Says something to somebody who walks. It holds nobody up, and a line lasts for so many steps: whoever stands still is
 * waited for. The keys go on with it as with any other text.
 */
export async function murmur(...lines: string[]): Promise<void> {
  const { formatter, punctuation, variables } = typer;
  const own = new KintarTyper({ formatter, name: 'murmur', punctuation, renderer, variables });
  const words = new KintarText({
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x: 28, y: 187 },
    spacing: { x: 0, y: 2 },
  });
  const box = new KintarObject({ objects: [...ground, words], priority: -1 });
  let steps = 0;
  let { y } = player;
  own.on('header', pseudoHeaderer);
  own.on('text', text => {
    words.content = text;
  });
  own.on('idle', () => {
    steps = STEPS.least + words.content.length * STEPS.letter;
  });
  box.on('tick', () => {
    // Whoever looks into their bag meanwhile misses nothing.
    const isHeard = atlas.target === null;
    box.alpha.value = Number(isHeard);
    if (isHeard && player.y !== y && own.mode === 'idle' && --steps < 0) own.read();
    y = player.y;
  });
  const read = () => atlas.target === null && own.read();
  const skip = () => atlas.target === null && skipLine(own);
  keys.interactKey.on('down', read);
  keys.specialKey.on('down', skip);
  renderer.attach('menu', box);
  await own.text(...lines);
  renderer.detach('menu', box);
  keys.interactKey.off('down', read);
  keys.specialKey.off('down', skip);
}
