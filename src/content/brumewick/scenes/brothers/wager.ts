// On the killing road nothing hangs over the bridge. Osbrick stands there, and wants to know why.
import { content } from '#assets';
import { hornkin } from '#content/common';
import { atCues, fadeOut, sayBelow, walkOff } from '#content/common/stage';
import { antifreeze, notifier, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickText } from '../../text';
import { enter } from './cast';
import { mourningSong } from './maze';

/**
 * Plays Osbrick's speech before the player and hornkin, sees the two speakers off to the right,
 * and then moves the plot on to at.bridge. beg() is one awaited sequence of pauses, turns and
 * lines. The song runs beside it from mourningSong() until the fade, and amOsbrick is loaded
 * before it and unloaded after it.
 */
const text = brumewickText.a_brumewick;

export async function beg(): Promise<void> {
  const loading = content.amOsbrick.load();
  const osbrick = enter('osbrick', [236, 60], 'left', 'osbrickStark');
  hornkin.metadata.override = true;
  hornkin.position.set(150, 52);
  hornkin.face = 'right';
  temporary(hornkin, 'main');
  await renderer.pause(650);
  await player.walk(renderer, 2, { x: 98 });
  player.face = 'right';
  await antifreeze([loading, renderer.pause(850)]);

  const { genotext } = text;
  await sayBelow(...genotext.osbrickSolo4a);
  hornkin.face = 'left';
  await renderer.pause(850);
  await sayBelow(...genotext.osbrickSolo4b);
  await renderer.pause(1250);
  await sayBelow(...genotext.osbrickSolo4c);
  const song = mourningSong();
  await renderer.pause(1250);
  hornkin.face = 'right';
  await sayBelow(...genotext.osbrickSolo4d);
  await renderer.pause(850);
  await sayBelow(...genotext.osbrickSolo4e);
  void notifier(hornkin, false);
  await renderer.pause(850);
  // Osbrick has what he came for, and goes to wait.
  const leave = () => walkOff(osbrick, () => osbrick.walk(renderer, 3, { x: 360 }));
  await atCues({ x1: leave }, () => sayBelow(...genotext.osbrickSolo4f));
  // Not awaited, so the song dies away under the last lines. The unload hangs on the end of the
  // fade, since the song may still be sounding until then.
  void fadeOut(song, 1500).then(() => content.amOsbrick.unload());
  await renderer.pause(850);
  hornkin.face = 'left';
  await sayBelow(...genotext.tavrin28());
  await walkOff(hornkin, () => hornkin.walk(renderer, 3, { x: 360 }));
  // hornkin is shared with other scenes, and must come out of this one visible and without the
  // override.
  hornkin.metadata.override = false;
  hornkin.alpha.value = 1;
  SAVE.data.n.plot = at.bridge;
}
