// Everybody has fled from the player, who goes to bed.
import { content, inventories, music } from '#assets';
import { antifreeze, credits, saver, splash } from '#framework';
import { reload } from '#game/core';
import { SAVE } from '#game/save';
import { sayBelow } from '../stage/say';
import { fadeIn, fadeOut } from '../stage/songs';
import { wait } from '../stage/wait';
import { commonText } from '../text';
import { seeThrough } from './lying-awake';

/** A sleepless night, shown only when the player reaches this ending for the first time. */
async function lieAwake(): Promise<void> {
  await antifreeze([
    inventories.splashAssets.load(),
    content.amEndofdays.load(),
    fadeOut(music.reunited.instances[0], 2000),
    wait(4000),
  ]);
  const song = fadeIn(music.endofdays, 4000, music.endofdays.gain / 10);
  await seeThrough(commonText.a_common.bullybed, async thoughts => {
    await sayBelow(...thoughts);
    await wait(2000);
  });
  song.stop();
  content.amEndofdays.unload();
  await wait(2000);
}

/** The ending of a player from whom everybody has fled: they go to bed. */
export async function bullyEnding(): Promise<void> {
  const { b, n } = SAVE.flag;
  const isFirst = !b.bully_sleep;
  if (isFirst) await lieAwake();
  n._deaths++;
  b.okaythatsweird = true;
  if (isFirst) {
    b.bully_sleep = true;
    await credits(false);
    await wait(1000);
    await splash();
    await wait(2000);
  }
  saver.time_but_real.stop();
  reload(true);
}
