// Those who stand about on the walkways.
import { content } from '#assets';
import { held, pictureWith, type Scenes, talkTo } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { instance, sineWaver, type Tag } from '#framework';
import { renderer } from '#game/core';
import { isStandShut } from '../../story';
import { halcyraText } from '../../text';

/** The resident who stands there has a word for the player. The dancer turns round for it. */
async function talk(who: Tag): Promise<void> {
  const dancer = who === 'a_clamguy' ? pictureWith(who) : undefined;
  dancer?.use(content.ionAClamguyFront);
  await talkTo(who, halcyraText.a_halcyra.npc);
  dancer?.use(content.ionAClamguyBack);
}

export const residents = { npc: held(talk) } satisfies Scenes;

/** The hen has no stick in her beak when the corn dogs are sold out. */
export function showHen(): void {
  const hen = isStandShut() ? pictureWith('a_harpy') : undefined;
  if (hen && hen.resources !== content.ionAHarpyNoCorny) hen.use(content.ionAHarpyNoCorny);
}

/** The lion has another gown for the journey. */
export function dressLion(): void {
  if (isOver()) pictureWith('a_dresslion')?.use(content.ionADresslion2);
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
