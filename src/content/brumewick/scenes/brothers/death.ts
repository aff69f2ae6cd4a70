// Gribb's death. Tavrin and the player come to the road on which Osbrick has waited nine years for a guest.

import { content, inventories, music, sounds } from '#assets';
import { faceHolder, hornkin, resetBox } from '#content/common';
import { faceNumber } from '#content/common/speech/expressions';
import { fadeOut, say, whiteout } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarAnimation, type KintarSprite } from '#engine/scene';
import { antifreeze, battler, choicer, dropShake, notifier, player, quickresume, shake, tracker } from '#framework';
import { atlas, events, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickOpponents } from '../../battles';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { enter } from './cast';

const text = brumewickText.a_brumewick;

/**
 * Everything the fight needs, loaded in meetOsbrick while the fog's song fades, and unloaded when
 * Osbrick's song has faded out after it.
 */
const assets = new KintarInventory(
  inventories.battleAssets,
  inventories.ibcOsbrickHead,
  content.amOsbrick,
  content.asCymbal,
  content.avGribb,
  content.ibcGribbDeath,
  content.ibcOsbrickBattle,
);
assets.name = 'gribbDeathAssets';

const GLAD_FACE = faceNumber('osbrick', 'battleHapp');
const USUAL_FACE = faceNumber('osbrick', 'battleSweat');

/** Osbrick's head in a fight. Texts set its face, and it speaks when he does. */
function osbrickHead(): KintarSprite {
  // The head is made once and then shared, so setting its index anywhere changes the face that is
  // on the screen. A head left from earlier keeps its last face, which is why gribbsEnd sets one
  // before showing it.
  speech.emoters.osbrick ??= faceHolder('osbrick', USUAL_FACE, { x: 19, y: 3 });
  return speech.emoters.osbrick;
}

/** On the killing route Osbrick sweeps before his brother's stand, which is open and empty. */
export function sweepRoad(): void {
  if (isKillingRoute() && SAVE.data.n.plot < at.gribb)
    brumewickStates.script('fog').osbrick = enter('osbrick', [462, 405], 'right');
}

/** Tavrin and the player have come up to Osbrick. */
export async function meetOsbrick(fogSong: KintarInstance): Promise<void> {
  const { n } = SAVE.data;
  const osbrick = brumewickStates.script('fog').osbrick!;
  const loading = assets.load();
  n.plot = at.fog;
  player.face = 'right';
  void fadeOut(fogSong, 1500);
  // The song below is among the assets, so it can't start before this wait is over.
  await antifreeze([loading, renderer.pause(1250)]);
  // Osbrick hums.
  const song = music.osbrick.instance(renderer);
  song.gain.value = 0;
  // From silence to a quarter of the usual level, as he hums to himself. It rises to the full
  // level when he notices them.
  void song.gain.modulate(renderer, 1500, music.osbrick.gain / 4);
  await renderer.pause(1250);
  await say(...text.genotext.tavrin2());
  await say(...text.genotext.tavrin3());

  // Set while the scene walks Tavrin itself, and taken back once he has reached the tracked place
  // behind the player.
  hornkin.metadata.override = true;
  // In front of the console, whose lever would stand on his head otherwise.
  await hornkin.walk(renderer, 2, { y: 420 }, { x: 425 });
  hornkin.face = 'right';
  await say(...text.genotext.tavrin4);
  void notifier(osbrick, true, 45);
  osbrick.face = 'left';
  void song.gain.modulate(renderer, 650, music.osbrick.gain);
  await renderer.pause(650);
  await say(...text.genotext.tavrin5);

  await battler.battlefall(player, MIDDLE);
  await battler.simple(() => gribbsEnd(song));
  // In the box Osbrick has walked away, so his figure must be gone from the road too before Tavrin
  // speaks.
  renderer.detach('main', osbrick);
  void fadeOut(song, 3000).then(() => assets.unload());
  await renderer.pause(1650);
  hornkin.face = 'left';
  await say(...text.genotext.tavrin6());
  // Tavrin goes back past the child, to where he walks behind them.
  const [face, place] = tracker.interpolate(7);
  await hornkin.walk(renderer, 3, { x: place.x }, { y: place.y });
  hornkin.face = face;
  hornkin.metadata.override = false;
  n.plot = at.gribb;
  quickresume(true);
}

/** Where the heart waits, in the middle of the box. */
const MIDDLE = { x: 160, y: 160 };

/**
 * An odd count, so that the flicker ends as it begins: count % 2 gives the pictures 0, 1, 0, 1, 0,
 * 1, 0, with a pause of 100 after each, and then picture 2 follows.
 */
const FLICKER = 7;

/** What happens in the box, from Osbrick's welcome to his last question. */
async function gribbsEnd(song: KintarInstance): Promise<void> {
  const osbrick = new KintarAnimation({
    active: true,
    objects: [osbrickHead()],
    position: { x: 130, y: 14 },
    priority: 1,
    resources: content.ibcOsbrickBattle,
  });
  // The place is worked out anew for each speech, so the bubble follows him. At x 130 it is at
  // 190, and after the strike, when he stands at 55, it is at 115.
  const speak = (lines: readonly string[]) =>
    battler.monster(false, osbrick.position.add(60, -4), battler.bubbles.zimble, ...lines);
  osbrickHead().index = GLAD_FACE;
  renderer.attach('menu', osbrick);
  // Waits for both the event and the pause, whichever takes longer.
  await Promise.all([events.on('battle'), renderer.pause(1250)]);
  renderer.detach('menu', osbrick);
  osbrick.priority.value = 0;
  renderer.attach('menu', osbrick);

  await speak(text.shockosbrick0a);
  await renderer.pause(1650);
  await speak(text.shockosbrick0b);
  await renderer.pause(450);
  await speak(text.shockosbrick0c);
  await resetBox();
  await askForAnswer();
  // Silenced but not stopped, because the same song comes back later at a quarter of its speed.
  song.gain.value = 0;
  await strike(osbrick);

  // Gribb is added after the strike, which has moved Osbrick from x 130 to 55 and so made room for
  // him at 160.
  const target = battler.add(brumewickOpponents.shockgribb, { x: 160, y: 120 });
  const entry = battler.volatile[target];
  const { container } = entry;
  const gribb = entry.figureAs(KintarAnimation);
  const mumble = (lines: readonly string[]) =>
    battler.monster(false, container.position.add(25, -73), battler.bubbles.zimble, ...lines);
  for (let count = 0; count < FLICKER; count++) {
    gribb.index = count % 2;
    await renderer.pause(100);
  }
  gribb.index = 2;
  void shake(2, 700);
  SAVE.flag.n.killed_gribb++;
  // Neither vaporized nor counted as a victory yet: Gribb has to stay for his last words. He is
  // vaporized further down, and the exit is fired by hand at the very end.
  await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'add', power: -21 });
  await renderer.pause(350);
  gribb.index = 3;
  container.position.y += 3;
  void dropShake(container);
  await battler.alpha.modulate(renderer, 850, 0);
  await renderer.pause(350);

  await speak(text.gribbDeath1);
  await mumble(text.gribbDeath2);
  gribb.index = 4;
  await renderer.pause(1650);
  await mumble(text.gribbDeath3);
  await renderer.pause(1000);
  gribb.index = 3;
  await speak(text.gribbDeath4);
  await renderer.pause(650);
  gribb.index = 5;
  await renderer.pause(1250);
  await mumble(text.gribbDeath5);
  await renderer.pause(950);
  gribb.index = 6;
  await renderer.pause(1250);
  // Osbrick's tune, so slow that it is another one.
  song.rate.value = 0.25;
  void song.gain.modulate(renderer, 2000, music.osbrick.gain);
  await mumble(text.gribbDeath6);
  await renderer.pause(650);
  gribb.index = 7;
  await mumble(text.gribbDeath7);

  SAVE.data.n.exp += 200;
  await battler.vaporize(gribb);
  await renderer.pause(350);
  await speak(text.gribbDeath8);
  // From 55 he comes a little nearer, to 100, halts, and then goes on to 420, where he is taken
  // off.
  await osbrick.position.modulate(renderer, 1350, { x: 100 });
  await renderer.pause(650);
  await osbrick.position.modulate(renderer, 1000, { x: 420 });
  // The overlay belongs to the battler and outlasts this scene, so it is emptied as well as
  // detached.
  battler.overlay.objects = [];
  renderer.detach('menu', osbrick, battler.overlay);
  await renderer.pause(1000);
  events.fire('exit');
}

/** Tavrin asks what he shall do, though he has made up his mind. Later on he doesn't ask. */
async function askForAnswer(): Promise<void> {
  // Read before the count goes up below, or it would be false even the first time.
  const isNew = SAVE.flag.n.ga_tavrinOsbrick === 0;
  const { shockosbrick2a, shockosbrick2b, shockosbrick2c, shockosbrick2d } = text;
  atlas.attach(renderer, 'menu', 'battlerAdvancedText');
  await battler.human(...text.shockosbrick1());
  SAVE.flag.n.ga_tavrinOsbrick++;
  // The result is used as an index, so shockosbrick1 may offer four answers at most: 0 leads to 2a
  // and 3 to 2d. A result beyond that would find no lines to spread.
  if (isNew) await battler.human(...[shockosbrick2a, shockosbrick2b, shockosbrick2c, shockosbrick2d][choicer.result]);
  atlas.detach(renderer, 'menu', 'battlerAdvancedText');
}

/** Tavrin strikes. When it is light again, Gribb stands in between. */
async function strike(osbrick: KintarAnimation): Promise<void> {
  sounds.swing.instance(renderer);
  const slash = new KintarAnimation({
    active: true,
    anchor: { x: 0 },
    position: osbrick.position.add(30, -2.5),
    resources: content.ibuSwing,
    scale: 0.5,
    tint: 0xff6969,
  });
  // Takes the slash away on the last step of picture 5, so that the animation doesn't begin again.
  slash.on('tick', () => {
    if (slash.index === 5 && slash.step === slash.duration - 1) renderer.detach('menu', slash);
  });
  renderer.attach('menu', slash);

  const cymbal = sounds.cymbal.instance(renderer, 1.5);
  // The level is kept before it is overwritten, as the rise has to lead back to it. A level of 0.8
  // would start at 0.2.
  const { value: level } = cymbal.gain;
  cymbal.gain.value = level / 4;
  void cymbal.gain.modulate(renderer, 2, level);
  // Osbrick's face and place change while the flash covers the screen, so that neither is seen to
  // jump. A fill of 0 turns the flash from white to black.
  await whiteout({ priority: 10, rise: 3000 }, async flash => {
    flash.fill = 0;
    cymbal.stop();
    sounds.noise.instance(renderer);
    await renderer.pause(300);
    osbrickHead().index = USUAL_FACE;
    osbrick.position.x = 55;
  });
  // Attached by hand here, and for that reason detached by hand at the end of gribbsEnd.
  renderer.attach('menu', battler.overlay);
  sounds.noise.instance(renderer);
}
