// A player who is past asking isn't asked. Orvald turns round, and that is all.
import { content, sounds } from '#assets';
import { sayBelow, wait } from '#content/common/stage';
import { FEET, KintarAnimation, type KintarCharacter, KintarRectangle } from '#engine/scene';
import { battler, instance, notifier, player, quickresume } from '#framework';
import { game, renderer, rooms } from '#game/core';
import { citadelGroups } from '../../battles';
import { citadelText } from '../../text';
import { leaveAlone } from './walk-out';

const text = citadelText.a_citadel.story;

/**
 * Both full-screen rectangles in swing share this size, and the white one is a child of the black
 * one, so nothing of the room shows around the blow.
 */
const screen = { x: 320, y: 240 };
/** The last picture of the blow. */
const LAST = 5;

/** The blow crosses Orvald where he stands, and everything turns white. */
async function swing(king: KintarCharacter, loading: Promise<unknown>): Promise<() => void> {
  const white = new KintarRectangle({ alpha: 0, fill: 0xffffff, priority: 10, size: screen });
  const blow = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: renderer.projection(king.position),
    resources: content.ibuSwing,
    scale: 0.5,
    tint: 0xff6969,
  });
  // Hides the blow on the final step of picture 5, so that it doesn't begin again from its first
  // picture while the white is still rising.
  blow.on('tick', () => {
    if (blow.index === LAST && blow.step === blow.duration - 1) blow.alpha.value = 0;
  });
  const dark = new KintarRectangle({ fill: 0, objects: [white, blow], size: screen });
  renderer.attach('menu', dark);
  sounds.swing.instance(renderer);
  // The cymbal starts at a quarter of its gain and swells for 2500 ms, as long as the 500 ms pause
  // and the 2000 ms of whitening below take together.
  const cymbal = sounds.cymbal.instance(renderer, 2.5);
  const full = cymbal.gain.value;
  cymbal.gain.value = full / 4;
  void cymbal.gain.modulate(renderer, 2500, full);
  await wait(500);
  // If the battle takes longer to load than the whitening, the screen simply stays white until it
  // is ready.
  await Promise.all([white.alpha.modulate(renderer, 2000, 1), loading]);
  // The cover isn't taken away here. The caller gets a function for that, because the white has to
  // last until the battle has been started.
  return () => {
    renderer.detach('menu', dark);
    cymbal.stop();
  };
}

export async function strikeKing(): Promise<void> {
  const group = citadelGroups.finalorvald;
  const ship = rooms.of('_cockpit').preload.load();
  const loading = battler.load(group);
  await wait(1500);
  player.face = 'down';
  await wait(2500);
  player.face = 'up';
  await wait(1500);
  await player.walk(renderer, 1, { y: 30 });
  await wait(500);
  const observer = instance('main', 'observer');
  if (!observer) return;
  const king = observer.object as KintarCharacter;
  await notifier(king, true, 66);
  king.face = 'down';
  await sayBelow(...text.choice8);
  game.music?.stop();
  const clear = await swing(king, loading);
  // Orvald is removed while the cover hides him. The battle is started before the cover goes, and
  // awaited only after it, so the room isn't seen in between.
  observer.destroy();
  const fight = battler.start(group);
  clear();
  await fight;
  battler.unload(group);
  await Promise.all([ship, wait(1000)]);
  void renderer.alpha.modulate(renderer, 300, 1);
  quickresume(true);
  await leaveAlone();
}
