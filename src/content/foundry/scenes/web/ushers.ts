// Five of Tibbra's small spiders hang over the way. Each has something to say to the player, and then goes to tell on
// them.
import { content, sounds } from '#assets';
import { aboveBox, comesTo, sayBelow } from '#content/common/stage';
import { FEET, KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';
import { MIDDLE } from './gum';

const text = foundryText.a_foundry;

const heights = [50, 40, 60, 50, 70];
const words = [text.spider1, text.spider2, text.spider3, text.spider4, text.spider5];

function hang(index: number): KintarObject {
  const thread = new KintarRectangle({ alpha: 127 / 255, anchor: FEET, fill: 0xffffff, size: { x: 1, y: 240 } });
  const spider = new KintarAnimation({ active: true, anchor: { x: 0 }, resources: content.ionFSpider });
  return temporary(
    new KintarObject({
      alpha: index < SAVE.data.n.state_foundry_spiders ? 0 : 1,
      objects: [thread, spider],
      position: { x: 200 + 75 * index, y: heights[index] },
      priority: 1000,
    }),
    'main',
  );
}

/** Gives them when the player has come past all of them, which is as far as anybody gets; nothing if the player leaves. */
export async function passUshers(): Promise<KintarObject[] | undefined> {
  const { n } = SAVE.data;
  const ushers = heights.map((_, index) => hang(index));
  for (const [index, usher] of ushers.entries()) {
    if (!(await comesTo(() => player.x > usher.x - 40))) return undefined;
    n.state_foundry_spiders = Math.max(n.state_foundry_spiders, index + 0.5);
    void usher.position.modulate(renderer, 1000, { y: -10 });

    if (!(await comesTo(() => player.x > usher.x - 1))) return undefined;
    if (index === ushers.length - 1) player.position.x = MIDDLE;
    if (n.state_foundry_spiders >= index + 1) continue;
    n.state_foundry_spiders = index + 1;
    sounds.spiderLaugh.instance(renderer);
    await aboveBox(() => sayBelow(...words[index]()));
  }
  return ushers;
}
