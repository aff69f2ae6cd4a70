/*
 * Lets the player look through a telescope and, if the story allows it, meet Bimm there. The
 * question comes first, and any answer but choice 0 ends it. The view then fades in over the menu
 * layer, with or without a face in it, and is taken away before the meeting goes on in the room. A
 * flag in the save keeps the present from being given twice.
 */
import { content } from '#assets';
import { characters } from '#content/common';
import { say, sayBelow, tripper, walkOff, walkRoute } from '#content/common/stage';
import { isBrumewickWarned, isOsbrickDoomed, isRescue } from '#content/common/story/run';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { character, choicer, player, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

/** Whether Bimm has something in his pocket for the child. */
const hasPresent = () =>
  !SAVE.data.b.voucher &&
  !isRescue() &&
  SAVE.data.n.plot < at.fexa &&
  world.population > 0 &&
  !isBrumewickWarned() &&
  !isOsbrickDoomed();

/** Shows what there is to see, and then perhaps Bimm, who stands in front of it. */
export async function lookThrough(): Promise<void> {
  await say(...text.telescope1());
  if (choicer.result !== 0) return;
  const view = new KintarSprite({ alpha: 0, frames: [content.ieTelescope], priority: -1 });
  renderer.attach('menu', view);
  await view.alpha.modulate(renderer, 500, 1);
  await renderer.pause(1000);
  // Asked once and kept, so that the face in the view and the meeting after it can't disagree.
  const isMet = hasPresent();
  if (isMet) {
    const face = new KintarAnimation({
      alpha: 0,
      anchor: 0,
      position: { x: 165, y: 112 },
      resources: content.idcBimmStarstruck,
      scale: 3,
    });
    // As a child of the view the face fades out and is detached together with it.
    view.attach(face);
    await face.alpha.modulate(renderer, 150, 1);
    await sayBelow(...text.telescopeMeetup1);
  } else {
    await sayBelow(...text.telescope2());
  }
  await view.alpha.modulate(renderer, 300, 0);
  renderer.detach('menu', view);
  if (isMet) await takePresent();
}

/** Bimm has run around the telescope with it, and goes on running. */
async function takePresent(): Promise<void> {
  // Bimm comes in on the roomier side: at x 80 he stands at 108 and looks left, at x 160 he stands
  // at 132 and looks right.
  const side = player.x < 100 ? 1 : -1;
  const bimm = character('bimm', characters.bimm, { x: player.x + 28 * side, y: 52 }, side > 0 ? 'left' : 'right');
  player.face = side > 0 ? 'right' : 'left';
  await say(...text.telescopeMeetup2);
  // From here on `hasPresent` is false.
  SAVE.data.b.voucher = true;
  await say(...text.telescopeMeetup3);
  await say(...text.telescopeMeetup4);
  await walkRoute(bimm, 4, 'down 84', 'left 62');
  player.face = 'down';
  await tripper(bimm, content.iocBimmLeftTrip);
  await say(...text.telescopeMeetup5);
  await walkOff(bimm, () => walkRoute(bimm, 4, 'left 0'));
}
