import { content } from '#assets';
import { freeBox, held, pictureOf, type Scenes, talkWith } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { instance, player } from '#framework';
import { foundryStates } from '../states';
import { foundryText } from '../text';

/** Yibbies look at whom they agree with; who stands right before them is agreed with as they are. */
function turnYibbie(yibbie: KintarObject): void {
  const picture = pictureOf(yibbie);
  const aside = player.x - yibbie.x - picture.x;
  const isLeft = Math.abs(aside) <= 3 ? picture.resources === content.iocYibbieLeft : aside < 0;
  picture.use(isLeft ? content.iocYibbieLeftTalk : content.iocYibbieRightTalk);
}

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
