// What there is to do in the living room of Osbrick and Gribb.
import { content, sounds } from '#assets';
import { held, type Scenes, say } from '#content/common/stage';
import { haveAllFled, isRescue } from '#content/common/story/run';
import { KintarAnimation } from '#engine/scene';
import { choicer, instance, quickresume, saver } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { isHosting } from './host';

const text = brumewickText.a_brumewick;

/**
 * The set stays where it is and the show is laid over it as a second animation, sharing the
 * picture's anchor and position so that the two line up. It has to be detached and the noise
 * stopped after the words, since nothing else ends them.
 */
async function watchTelevision(): Promise<void> {
  if (haveAllFled()) return say(...text.notv);
  const { killed_vexalon } = SAVE.data.b;
  const { object: television, picture } = instance('main', 'osbrtv')!;
  const { anchor, position } = picture;
  const show = new KintarAnimation({ active: true, anchor, position, resources: content.iooSTvOn });
  television.attach(show);
  game.music?.stop();
  const noise = sounds.tv.instance(renderer);
  if (killed_vexalon) noise.rate.value = 0.6;
  const state = brumewickStates.room('s_bonehouse');
  // Only the first viewing waits before the words. The flag lies in the room's state, not in the
  // save.
  if (!state.tvdelay) {
    state.tvdelay = true;
    await renderer.pause(killed_vexalon ? 1250 : 850);
  }
  await say(...text.osbrtv());
  television.detach(show);
  noise.stop();
  quickresume();
  return undefined;
}

async function searchCouch(): Promise<void> {
  if (SAVE.data.b.s_state_pilfer) return say(...text.osbrcouch0());
  await say(...text.osbrcouch1());
  // A refusal returns before the flag is set, so the couch can still be searched later. Once the
  // flag is set, the gold is not given again.
  if (choicer.result !== 0) return say(...text.osbrcouch2);
  SAVE.data.b.s_state_pilfer = true;
  saver.gold += 10;
  await say(...text.osbrcouch3);
  if (isHosting()) await say(...text.osbrcouch3a);
  return undefined;
}

/** How thick the book is. */
const PAGES = 40;

/**
 * Each call of say ends with the question from gribbbook2, so the result checked at the top of the
 * loop is the answer to the page before. The last page asks nothing and ends the reading.
 */
async function readJokes(): Promise<void> {
  if (isRescue()) return say(...text.gribbbook0);
  const { gribbbook4, gribbbook5, gribbbook6, gribbbook7, gribbbook8 } = text;
  const beginning = [gribbbook4, gribbbook5, gribbbook6];
  await say(...text.gribbbook1, ...text.gribbbook2());
  for (let page = 0; page < PAGES; page++) {
    if (choicer.result !== 0) return say(...text.gribbbook9);
    if (page === PAGES - 1) return say(...text.gribbbook3, ...text.gribbbook10());
    // From the fourth page on, pleas and thanks take turns.
    const waits = page - beginning.length;
    // Pages 0 to 2 take their own words. Page 3 gives waits 0 and calls gribbbook7(0), page 4
    // calls gribbbook8(0), page 5 gribbbook7(1), and so on up to gribbbook8(17) on page 38.
    const words = beginning[page] ?? [gribbbook7, gribbbook8][waits % 2](Math.floor(waits / 2));
    await say(...text.gribbbook3, ...words, ...text.gribbbook2());
  }
  return undefined;
}

export const hall = {
  gribbbook: held(readJokes),
  osbrcouch: held(searchCouch),
  osbrtv: held(watchTelevision),
} satisfies Scenes;
