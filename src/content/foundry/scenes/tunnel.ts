// After the end of the story Morvena, the caretaker, is on her way to the Citadel, and has got as far as the dark.
import { content, tints } from '#assets';
import { picture } from '#content/common';
import { held, pictureOf, type Scenes, talkWith } from '#content/common/stage';
import { isKilled, isParty } from '#content/common/story/run';
import { FEET, KintarHitbox, KintarRectangle } from '#engine/scene';
import { instance, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { plays } from '../stage/things';
import { foundryText } from '../text';

const text = foundryText.a_foundry;

/**
 * Ties things together: the body is tagged with it, `findCaretaker` looks the body up by it, and
 * the scene in `tunnel` has the same key, so all have to change together.
 */
const TAG = 'darkmorvena';

export function placeCaretaker(): void {
  const { n } = SAVE.data;
  // Both are needed: the epilogue's party, and progress at least up to the platform.
  const isDue = isParty() && n.plot_epilogue >= visit.platform;
  if (!isDue || isKilled('wastelands_morvena')) return;
  const body = new KintarHitbox({
    anchor: FEET,
    metadata: { ...plays(TAG), tags: [TAG] },
    objects: [picture('iocMorvenaSad', { anchor: FEET, tint: tints.dark01 })],
    position: { x: 250, y: 130 },
    size: { x: 26, y: 8 },
  });
  temporary(body, 'main');
  // Nobody has lit the lamps today.
  temporary(new KintarRectangle({ alpha: 0.6, fill: 0, size: { x: 1000, y: 480 } }), 'above');
}

/** In the dark one has to come up to Morvena from the front. */
async function findCaretaker(): Promise<void> {
  const body = instance('main', TAG)?.object;
  // Facing up is the only way to start the talk; from any other side nothing happens and no
  // progress is saved.
  if (!body || player.face !== 'up') return;
  const { b, n } = SAVE.data;
  const picture = pictureOf(body);
  // Inside this function `say` and `picture` hide the usual meanings: the lines are spoken through
  // `talkWith` by this body, and `picture` is the sprite whose image changes between them.
  const say = (...lines: string[]) => talkWith(body, 'auto', ...lines);
  if (n.plot_epilogue >= visit.caretaker) return say(...text.darkmorvena7());
  // Saved before the first line, so the long talk is held once and later visits get only
  // `darkmorvena7`.
  n.plot_epilogue = visit.caretaker;
  await say(...text.darkmorvena1);
  await renderer.pause(1650);
  picture.use(content.iocMorvenaDownTalk);
  await say(...text.darkmorvena2);
  await renderer.pause(1250);
  await say(...text.darkmorvena3);
  picture.use(content.iocMorvenaPhoneTalk);
  await renderer.pause(1250);
  await say(...text.darkmorvena4a);
  picture.use(content.iocMorvenaDownTalk);
  await say(...text.darkmorvena4b);
  await renderer.pause(1650);
  // With the secret known, it is marked as used and the image stays as it was; without it she
  // turns sad again. Both ways end in `darkmorvena6`.
  if (b.c_state_secret1) {
    b.c_state_secret1_used = true;
    await say(...text.darkmorvena5a, ...text.darkmorvena6);
  } else {
    picture.use(content.iocMorvenaSad);
    await say(...text.darkmorvena5b, ...text.darkmorvena6);
  }
}

export const tunnel = { darkmorvena: held(findCaretaker) } satisfies Scenes;
