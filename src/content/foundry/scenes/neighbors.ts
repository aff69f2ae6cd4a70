import { content } from '#assets';
import { freeBox, held, pictureOf, type Scenes, talkWith } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import { instance } from '#framework';
import { turnYibbie } from '../stage/village';
import { foundryStates } from '../states';
import { foundryText } from '../text';

/** Talks to whoever stands there, by the name that the room gives them. */
async function talk(...[who]: string[]): Promise<void> {
  const somebody = instance('main', who)?.object;
  const words = foundryText.a_foundry.npcinter;
  if (!somebody || !Object.hasOwn(words, who)) return;
  const picture = pictureOf(somebody);
  const { resources } = picture;
  if (who === 'f_clamgirl') picture.use(content.ionFClamgirl2);
  if (who.startsWith('f_yibbie')) turnYibbie(somebody);
  await talkWith(somebody, freeBox(), ...KintarUtils.provide(words[who as keyof typeof words]));
  foundryStates.script('npc').last = who;
  if (resources && picture.resources !== resources) picture.use(resources);
}

export const neighbors: Scenes = { npc: held(talk) };
