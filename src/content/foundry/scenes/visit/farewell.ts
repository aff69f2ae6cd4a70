// Nereth, Osbrick and the player outside, with what is left of the house.
import { content } from '#assets';
import { characters } from '#content/common';
import { fadeAway, say, walkRoute } from '#content/common/stage';
import { FEET, KintarSprite } from '#engine/scene';
import { character, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { foundryText } from '../../text';

/**
 * Plays the parting in one awaited sequence: the captain stands by the player, Osbrick walks up
 * with the teacup, they talk, and both walk off and fade. The progress value is written first,
 * before any line is spoken, and the teacup image is held only as long as Osbrick is there to
 * carry it.
 */
const text = foundryText.a_foundry;

/** In Osbrick's right hand, as he holds it up to the house. */
const HAND = { x: 14, y: -15 };

export async function partAtDoor(): Promise<void> {
  SAVE.data.n.plot_date = evening.captainEnd;
  const captain = temporary(character('nereth', characters.nerethDate, { x: 186, y: 150 }, 'up', {}, null), 'main');
  player.face = 'up';
  // The sprite below needs the loaded image, so a slow load only lengthens this two-second pause.
  await Promise.all([content.iooFTeacup.load(), renderer.pause(2000)]);
  const osbrick = character('osbrick', characters.osbrick, { x: 160, y: 262 }, 'up');
  osbrick.attach(new KintarSprite({ anchor: FEET, frames: [content.iooFTeacup], position: HAND }));
  await walkRoute(osbrick, 6, 'up 180');
  captain.face = player.face = 'down';
  await say(...text.nrtdate40);
  await renderer.pause(1500);
  await say(...text.nrtdate41());
  await renderer.pause(800);
  captain.face = 'left';
  player.face = 'right';
  await say(...text.nrtdate42);
  player.face = 'down';
  await Promise.all([
    walkRoute(osbrick, 3, 'down 250').then(() => fadeAway(osbrick)),
    walkRoute(captain, 3, 'down 170', 'left 160', 'down 250').then(() => fadeAway(captain)),
  ]);
  // Both exits have ended by now, so no figure still shows the image.
  content.iooFTeacup.unload();
  if (!SAVE.data.b.oops) await say(...text.nrtdate43);
}
