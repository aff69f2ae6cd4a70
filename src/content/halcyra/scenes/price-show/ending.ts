// The lights go off, Vexalon goes up, and Sullimoop may have stayed.
import { blackout, say, sayBelow } from '#content/common/stage';
import { areOutlandsEmpty, isSullimoopFond, isSullimoopHurt } from '#content/common/story/run';
import { player, saver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { staysBehind } from '../../story/panel';
import { halcyraText } from '../../text';
import { ENTRANCE } from './guests';
import type { Show } from './opening';
import { HIGH, type Tray } from './stage';

const text = halcyraText.a_halcyra.story;

/** A player who has hurt Sullimoop, or only left him out, is forgiven as far as he can. */
function makeUp(): void {
  // Either sign is enough to go on. With neither, his state keeps its value and isn't overwritten
  // with awkward.
  const { b, n } = SAVE.data;
  if (!b.f_state_moopbetray && !isSullimoopHurt()) return;
  b.f_state_moopbetray = false;
  n.state_wastelands_sullimoop = outcome.wastelands_sullimoop.awkward;
}

/** Sullimoop has waited behind the curtain. */
async function talk(ghost: Show['guests'][1]): Promise<void> {
  const { b } = SAVE.data;
  makeUp();
  await renderer.pause(1500);
  // playRounds() sets this when the doll is won. While he is here, close() doesn't grant
  // item_qox_purrla either, so this talk ends with no doll for the player.
  if (b.a_state_moneyitemC) {
    b.a_state_moneyitemC = false;
    await say(...text.sullchat0);
  }
  await say(...text.sullchat1());
  await renderer.pause(850);
  ghost.face = 'left';
  await renderer.pause(650);
  ghost.face = 'right';
  await renderer.pause(1350);
  if (isSullimoopFond() && !b.bad_lizard && !areOutlandsEmpty()) {
    await say(...text.sullchat2b);
    b.a_state_wendimoop = true;
  } else await say(...text.sullchat2a);
  // Not awaited, so he fades while the talk finishes, and he is detached only once the fade is
  // over.
  void ghost.alpha.modulate(renderer, 500, 0).then(() => renderer.detach('main', ghost));
  if (!b.oops) await say(...text.truevxo3);
}

export async function close({ camera, guests, host, stage }: Show, tray: Tray, hasDoll: boolean): Promise<void> {
  const ghost = guests[1];
  // Asked once and kept, so that his place in the dark and the talk at the end can't disagree.
  const isGhostHere = staysBehind();
  await blackout({ fall: 1000, rise: 1000 }, async () => {
    renderer.detach('below', stage);
    // After all three rounds there is more to clear away.
    await renderer.pause(SAVE.data.b.failshow ? 1000 : 2000);
    player.position.set(ENTRANCE);
    player.face = 'left';
    // One of these two may already have gone through leave() in playRounds(). Sullimoop isn't
    // listed, because isGhostHere decides about him.
    renderer.detach('main', guests[0], guests[3], tray);
    if (isGhostHere) {
      // ENTRANCE.x is 330, so he stands at 300 and looks right, while the player at 330 looks left
      // at him.
      ghost.position.set(ENTRANCE.x - 30, ENTRANCE.y);
      ghost.face = 'right';
    } else renderer.detach('main', ghost);
  });
  await renderer.pause(1000);
  await sayBelow(...text.moneyOutro1);
  void host.position.modulate(renderer, 1100, { y: 0 }).then(() => renderer.detach('main', host));
  await renderer.pause(1000);
  await camera.look(2000, { ...player.position.clamp(...renderer.region).value(), y: HIGH });
  // open() had set this bound to LOW, 144. It becomes HIGH, 120, the height the camera has just
  // been sent to.
  const [least, most] = renderer.region;
  renderer.region = [least, { ...most, y: HIGH }];
  if (isGhostHere) await talk(ghost);
  else if (hasDoll) {
    // Only without Sullimoop. For that case playRounds() has already returned false if the
    // player's hands were full.
    SAVE.data.b.item_qox_purrla = true;
    saver.add('qox_purrla');
  }
}
