/*
 * Runs a talk with a neighbor, whose picture may change for it, and remembers who spoke last.
 * Without a picture nothing happens.
 */
import { content } from '#assets';
import { held, pictureWith, type Scenes, talkTo } from '#content/common/stage';
import { instance, type Tag } from '#framework';
import { turnYibbie } from '../stage/village';
import { foundryStates } from '../states';
import { foundryText } from '../text';

/** Talks to the neighbor who stands there. Some turn round for it. */
async function talk(who: Tag & keyof typeof foundryText.a_foundry.npcinter): Promise<void> {
  const picture = pictureWith(who);
  if (!picture) return;
  const { resources } = picture;
  if (who === 'f_clamgirl') picture.use(content.ionFClamgirl2);
  if (who.startsWith('f_yibbie')) turnYibbie(instance('main', who)!.object);
  await talkTo(who, foundryText.a_foundry.npcinter);
  foundryStates.script('npc').last = who;
  // The old picture comes back only if there was one and it was really exchanged, so other
  // neighbors are left as they are.
  if (resources && picture.resources !== resources) picture.use(resources);
}

export const neighbors = { npc: held(talk) } satisfies Scenes;
