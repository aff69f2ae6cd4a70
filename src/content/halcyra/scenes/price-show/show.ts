/*
 * Waits in the studio for the player and then runs one of two programmes. On the killing route
 * that is lockDown(); otherwise a Host is put up first, and play() leads from open() and
 * introduce() through playRounds() to close(). The Show that open() returns is handed to each
 * later step. The plot value marks how far things have come, and studio.active keeps a second wait
 * from starting beside the first.
 */
import { atCues, type Camera, comesTo, lookAway, markSpeakers, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { player, quickresume } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { iRespeccYourVilliany } from '../../story';
import { close } from './ending';
import { Host } from './host';
import { lockDown } from './lockdown';
import { introduce, open } from './opening';
import { playRounds } from './rounds';
import { Tray } from './stage';

function begin(): void {
  SAVE.data.n.plot = at.priceShow;
  game.music?.stop();
}

async function play(host: Host, camera: Camera): Promise<void> {
  const show = await open(host, camera);
  await introduce(show);
  const tray = new Tray();
  const hasDoll = await playRounds(show, tray);
  await close(show, tray, hasDoll);
  SAVE.data.n.plot = at.priceShowEnd;
}

/** Waits for the player. One who turns back before the stage is waited for again. */
export async function awaitPlayer(): Promise<void> {
  const studio = halcyraStates.room('a_vexalon2');
  if (SAVE.data.n.plot >= at.priceShow || studio.active) return;
  studio.active = true;
  if (isKillingRoute()) {
    await renderer.when(() => game.room === 'a_vexalon2' && player.x <= 580 && game.movement);
    begin();
    await lockDown();
  } else {
    if (iRespeccYourVilliany()) SAVE.data.b.a_state_moneyfish = true;
    const host = new Host();
    if (!(await comesTo(() => player.x <= 680))) {
      // Without this reset no later call would get past the check at the top. The host goes too,
      // because the next call makes its own.
      studio.active = false;
      renderer.detach('main', host);
      return;
    }
    begin();
    const perform = () => lookAway(camera => play(host, camera));
    // The host has to exist before this, as he both follows the cues and is marked as the speaker
    // for everything said within play().
    await still(() => atCues(host.follow, () => markSpeakers({ vexalon: host }, perform)));
  }
  quickresume();
}
