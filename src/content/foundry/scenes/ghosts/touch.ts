// What Sullimoop can be asked for. He would rather be asked from behind.
import { content, music, sounds } from '#assets';
import { atCues, fadeIn, fadeOut, hush, Spotlight, say, walkRoute } from '#content/common/stage';
import { isSullimoopHurt } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, choicer, player, sineWaver, ultimaFacer } from '#framework';
import { game, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { foundryStates } from '../../states';
import { isEvening } from '../../story/host';
import { foundryText } from '../../text';
import { offerRace } from './race';

const text = foundryText.a_foundry;

const { foundry_swansong: song } = outcome;

const home = () => foundryStates.room('f_sullimoop');

/** Pixels from the player at which Sullimoop no longer hides them. */
const CLEAR = 34;

/** Sullimoop goes through whomever he hugs, and comes out on the other side. */
async function hug(host: KintarCharacter): Promise<void> {
  // The starting point is kept as plain numbers, because the host's own position moves during the
  // hug and he has to float back to exactly here at the end.
  const { x, y } = host;
  // He ends as far behind the player as he began in front, but at least CLEAR pixels away. From 20
  // pixels off, reach is 34 / 20 = 1.7 and he stops 34 pixels behind them; from 50 pixels off it
  // is held at 1 and he stops 50 behind.
  const reach = Math.max(1, CLEAR / player.position.extentOf(host));
  const beyond = { x: player.x + reach * (player.x - x), y: player.y + reach * (player.y - y) };
  const cross = async () => {
    await host.position.modulate(renderer, 800, beyond);
    host.face = ultimaFacer(host);
  };
  // From now on askHost answers the same wish with words instead of another hug.
  SAVE.data.b.f_state_ghosthug = true;
  await atCues({ x1: () => host.position.modulate(renderer, 1500, player.position), x2: cross }, () =>
    say(...text.mooptouch2a1),
  );
  await host.position.modulate(renderer, 1200, { x, y });
  host.face = 'up';
}

/** An apology has to be meant twice. A player who takes it back can't make another. */
async function apologize(): Promise<void> {
  const { b, n } = SAVE.data;
  // One refusal in the loop below sets this flag, and every later attempt ends here.
  if (b.f_state_moopbetray) return say(...text.moopsorryY);
  for (const doubt of [text.moopsorry1, text.moopsorry2]) {
    await say(...doubt());
    if (choicer.result === 0) continue;
    b.f_state_moopbetray = true;
    return say(...text.moopsorryX);
  }
  // Reached only when both doubts were answered with the first choice, since any other answer
  // returns from inside the loop.
  n.state_wastelands_sullimoop = outcome.wastelands_sullimoop.awkward;
  return say(...text.moopsorry3);
}

/**
 * The saved state moves from unknown to mentioned, and then to good, bad or declined. Good and bad
 * are final here and only get a remark, while declined still leads back to the question.
 */
async function askForMusic(): Promise<void> {
  const { n } = SAVE.data;
  const state = n.state_foundry_swansong;
  // The first request only brings the song up. The player has to ask again before there is a
  // choice to hear it.
  if (state === song.unknown) {
    n.state_foundry_swansong = song.mentioned;
    return say(...text.mooptouch2c1);
  }
  if (state === song.good) return say(...text.mooptouch2d1);
  if (state === song.bad) return say(...text.mooptouch2d2);
  await say(...(state === song.mentioned ? text.mooptouch2c2() : text.mooptouch2c2x()));
  if (choicer.result === 0) return playSong();
  n.state_foundry_swansong = song.declined;
  return say(...text.mooptouch2c3a);
}

const click = (sound: 'equip' | 'menu') => sounds[sound].instance(renderer).rate.set(1.25);

/** Sullimoop plays his secret song on the computer, after other music has stopped and the player has made room. */
async function playSong(): Promise<void> {
  const host = home().moopie!;
  // Loading begins before the talk and the walk, so that they cover the wait. It is awaited only
  // just before the song starts.
  const loading = content.amSecretsong.load();
  await say(...text.mooptouch2c3b);
  if (player.y < 120 && player.x > 200)
    void player.walk(renderer, 3, { x: 200 }).then(() => {
      player.face = 'right';
    });
  await walkRoute(host, 3, 'up 85');
  await renderer.pause(350);
  click('menu');
  await renderer.pause(650);
  click('menu');
  await renderer.pause(1150);
  click('equip');
  // The room falls silent before the song and must stay so until resume is called, after the song
  // has faded and been unloaded.
  const resume = pauseRoom();
  await antifreeze([loading, renderer.pause(1450)]);

  await listen(host);
  content.amSecretsong.unload();
  host.face = 'up';
  await renderer.pause(1650);
  click('menu');
  resume();
  await renderer.pause(1250);
  await walkRoute(host, 3, 'down 100');
  host.face = ultimaFacer(host, true);
  await renderer.pause(850);
  await say(...text.mooptouch2c4());
  const isGood = choicer.result === 0;
  if (isGood) host.face = ultimaFacer(host);
  await say(...(isGood ? text.mooptouch2c5a : text.mooptouch2c5b));
  // The verdict is saved only after the answer, and from then on askForMusic no longer offers the
  // song.
  SAVE.data.n.state_foundry_swansong = isGood ? song.good : song.bad;
  host.face = 'up';
}

/** Silences the stereo or the room's music. Gives a function that lets it go on. */
function pauseRoom(): () => void {
  const { customs } = home();
  if (!customs) return hush();
  // A stereo is held at rate 0 rather than stopped. The returned function restores its usual rate
  // and raises the gain from 0 to its usual level within 300 milliseconds.
  customs.rate.value = 0;
  return () => {
    customs.rate.value = customs.daemon.rate;
    customs.gain.value = 0;
    void customs.gain.modulate(renderer, 300, customs.daemon.gain);
  };
}

/** The song plays while the room grows dark around Sullimoop. The player can end it with a key. */
async function listen(host: KintarCharacter): Promise<void> {
  const light = new Spotlight({ at: { x: host.x, y: host.y - 25 }, radii: { x: 60, y: 45 } });
  light.alpha.value = 0;
  renderer.attach('menu', light);
  void light.alpha.modulate(renderer, 2000, 0.6);
  void renderer.pause(850).then(() => {
    host.face = ultimaFacer(host, true);
  });
  // Both the swaying and the time limit below are measured from this moment.
  const start = renderer.time;
  const sway = () => {
    host.rotation.value = sineWaver(start, 4600, -4, 4, 0.25);
  };
  host.on('tick', sway);
  const piece = fadeIn(music.secretsong);
  let hasEnough = false;
  const enough = () => {
    hasEnough = true;
  };
  keys.specialKey.on('down', enough);
  // The duration is in seconds and the renderer's time in milliseconds, so a piece of 90 seconds
  // gives a limit of 90000. The song must be loaded by now, or there is no duration to read.
  const length = 1000 * content.amSecretsong.value.duration;
  await renderer.when(() => hasEnough || piece.stopped || renderer.time - start > length);
  keys.specialKey.off('down', enough);
  // The swaying has to end before the rotation is set back, or the next tick would tilt him again.
  host.off('tick', sway);
  host.rotation.value = 0;
  await Promise.all([fadeOut(piece), light.alpha.modulate(renderer, 1000, 0)]);
  renderer.detach('menu', light);
}

async function askHost(): Promise<void> {
  if (isEvening('over')) return say(...text.moopparty());
  const { b } = SAVE.data;
  const host = home().moopie!;
  host.face = 'up';
  await say(...text.mooptouch1());
  // While he is hurt, the first answer leads to an apology and any other ends the talk, so hug,
  // sleep and music are out of reach.
  if (isSullimoopHurt()) {
    if (choicer.result === 0) await apologize();
    return;
  }
  if (choicer.result === 0) await (b.f_state_ghosthug ? say(...text.mooptouch2a2) : hug(host));
  else if (choicer.result === 1) {
    // The flag is read before it is set below, so the first request gets one reply and later ones
    // the other.
    await say(...(b.f_state_ghostsleep ? text.mooptouch2b2 : text.mooptouch2b1));
    b.f_state_ghostsleep = true;
  } else if (choicer.result === 2) await askForMusic();
}

/** What Sullimoop says depends on where he is. */
export async function touchGhost(letGo: () => void): Promise<void> {
  // At home he can be asked at any time. Elsewhere he answers only once the evening is over: in
  // f_moopy with a few words, in any other room with the offer of a race.
  if (game.room === 'f_sullimoop') await askHost();
  else if (!isEvening('over')) return;
  else if (game.room === 'f_moopy') await say(...text.moopyard1());
  else await offerRace(letGo);
}
