// Those who stand about on the walkways.
import { content } from '#assets';
import { held, pictureWith, type Scenes, seeOff, talkTo } from '#content/common/stage';
import { instance, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { hasLeft, isStandShut } from '../../story/bystanders';
import { halcyraText } from '../../text';

/** The resident who stands there has a word for the player. The dancer turns round for it. */
async function talk(...[who]: string[]): Promise<void> {
  const dancer = who === 'a_clamguy' ? pictureWith(who) : undefined;
  dancer?.use(content.ionAClamguyFront);
  await talkTo(who, halcyraText.a_halcyra.npc);
  dancer?.use(content.ionAClamguyBack);
}

export const residents: Scenes = { npc: held(talk) };

const seeOffHen = seeOff(hasLeft, 'a_harpy');

/** By room: a bystander who has had enough goes. */
export const seeOffBystanders = {
  a_start: seeOff(hasLeft, 'a_blackfire'),
  a_path3: seeOff(hasLeft, 'a_greenfire'),
  a_elevator1: seeOff(hasLeft, 'a_businessdude'),
  a_gribb() {
    seeOffHen();
    const hen = isStandShut() ? pictureWith('a_harpy') : undefined;
    if (hen && hen.resources !== content.ionAHarpyNoCorny) hen.use(content.ionAHarpyNoCorny);
  },
  a_prepuzzle: seeOff(hasLeft, 'a_dresslion'),
  a_puzzle2: seeOff(hasLeft, 'a_proskater', 'a_clamguy'),
  a_split: seeOff(hasLeft, 'a_madguy'),
};

/** The lion has another gown for the journey. */
export function dressLion(): void {
  if (SAVE.data.n.plot === at.fieldOpen) pictureWith('a_dresslion')?.use(content.ionADresslion2);
}

/** The statue of Vexalon hovers, as he would. */
export function floatStatue(): void {
  const statue = instance('main', 'megacarrier')?.object;
  if (!statue || statue.metadata.active) return;
  statue.metadata.active = true;
  const { y } = statue.position;
  const start = renderer.time;
  statue.on('tick', () => {
    statue.position.y = sineWaver(start, 4000, y, y - 5);
  });
}
