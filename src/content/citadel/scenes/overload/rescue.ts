// What no lever can do: Sullimoop sings to the core.
import { AdvancedBloomFilter } from 'pixi-filters';
import { sounds } from '#assets';
import { characters } from '#content/common';
import { fadeOut, sayAbove, sayBelow, wait } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import type { KintarCharacter, KintarRectangle } from '#engine/scene';
import { character, temporary } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import type { Court } from './court';
import { type Scene, show } from './scene';

const text = citadelText.a_citadel.genotext;

/** Sullimoop, who likes quiet company has heard it hum, all alone. */
async function sing(court: Court, cover: KintarRectangle): Promise<void> {
  // Expects the song still playing and the core still ticking, as pullLever leaves them. It ends
  // both.
  const { core, dummy, osbrick, song } = court.scene;
  const { tibbra } = court;
  void court.startleAll();
  const glow = new AdvancedBloomFilter({ bloomScale: 0, brightness: 1, quality: 10, threshold: 0 });
  const ghost: KintarCharacter = temporary(
    character(
      'sullimoop',
      characters.sullimoop,
      { x: 260, y: 640 },
      'up',
      { area: renderer.area, filters: [glow] },
      null,
    ),
    'main',
  );
  await ghost.walk(renderer, 3, { y: 595 });
  await wait(1000);
  await sayAbove(...text.coretext13);
  show(dummy, 'ionODummySad');
  // Sullimoop comes up at x 260, so the dummy goes to 300, Osbrick to 220 and Tibbra to 205. None
  // of these moves is waited for: they make room while Sullimoop is on the way.
  void dummy.position.step(renderer, 3, { x: 300 });
  void wait(200)
    .then(() => osbrick.walk(renderer, 4, { x: 220 }))
    .then(() => {
      osbrick.face = 'right';
    });
  // Everybody moves over all the same.
  void tibbra.position.step(renderer, 2, { x: 205 });
  await ghost.walk(renderer, 3, { y: 470 });
  await wait(1250);
  osbrick.face = 'up';
  await sayAbove(...text.coretext14a);
  ghost.face = 'down';
  await wait(850);
  song.stop();
  await sayBelow(...text.coretext14b);
  const start = renderer.time;
  ghost.on('tick', () => {
    // The glow grows evenly and then stays: 2 when 5000 have passed, 4 from 10000 on.
    glow.bloomScale = Math.min((renderer.time - start) / 2500, 4);
  });
  // These lines run beside the fade below and don't hold it up, however long they take.
  void wait(1650)
    .then(() => sayBelow(...text.coretext15))
    .then(() => wait(850))
    .then(() => sayAbove(...text.coretext16));
  await wait(3000);
  const cymbal = sounds.cymbal.instance(renderer);
  // Stretches the sound to 7/5 of its length: 5 seconds of it would last 7, as long as the fade to
  // white.
  cymbal.rate.value = 5 / 7;
  await Promise.all([core.gain.modulate(renderer, 7000, 0), cover.alpha.modulate(renderer, 7000, 1)]);
  cymbal.stop();
  // From here on everything is hidden by the white: Sullimoop goes, Tibbra returns to her place,
  // and the core is shut down.
  renderer.detach('main', ghost);
  tibbra.position.x = 260;
  // The last tick runs at full calm, with an unrest of (3 - 3) / 3 = 0, so neither the trembling
  // nor the shaking screen stays behind.
  core.end();
}

/** In the white there is only the wind, and Sullimoop, who has moved in. */
async function hearWind({ dummy, osbrick }: Scene): Promise<KintarInstance> {
  const wind = sounds.wind.instance(renderer);
  // The usual loudness is kept as the goal: the wind starts at a tenth of it and climbs back.
  const { value } = wind.gain;
  wind.gain.value = value / 10;
  wind.rate.value = 1.5;
  await wait(1000);
  await wind.gain.modulate(renderer, 2000, value);
  await wait(2500);
  await sayBelow(...text.coretext17);
  await wait(2500);
  await sayBelow(...text.coretext18);
  await wait(5000);
  await sayBelow(...text.coretext19);
  // Changed while the white still covers them, so that they are found like this when it lifts.
  show(dummy, 'ionODummySad');
  osbrick.face = 'down';
  // The wind is still blowing; whoever called has to fade it out.
  return wind;
}

/** Orvald comes down all those stairs. He has something to say to each of them. */
async function receiveKing({ scene, tibbra }: Court): Promise<void> {
  const { dummy, osbrick } = scene;
  const king = temporary(character('orvald', characters.orvald, { x: 260, y: 650 }, 'up', {}, null), 'main');
  await wait(1500);
  await king.walk(renderer, 1.5, { y: 600 });
  await sayAbove(...text.coretext20);
  // He stops level with the dummy, at 550 after riseDummy, and later with Osbrick, at 545 after
  // holdCore. Both heights are read from the figures, so he follows if they are moved.
  await king.walk(renderer, 1.5, { y: dummy.position.y });
  await wait(650);
  king.face = 'right';
  await sayAbove(...text.coretext21);
  await wait(850);
  await sayAbove(...text.coretext22);
  await wait(1250);
  await sayAbove(...text.coretext23a);
  king.face = 'up';
  tibbra.index = 4;
  await sayBelow(...text.coretext23b1);
  await wait(1000);
  await sayBelow(...text.coretext23b2);
  await wait(850);
  await sayAbove(...text.coretext24a);
  await king.walk(renderer, 1.5, { y: osbrick.position.y });
  await wait(850);
  king.face = 'down';
  await sayAbove(...text.coretext24b);
  await wait(650);
  osbrick.face = 'right';
  await sayAbove(...text.coretext25);
  await wait(1250);
  osbrick.face = 'down';
}

/** It takes Sullimoop, who doesn't want it to stop. In the end everybody is there, and in one piece. */
export async function calmCore(court: Court, cover: KintarRectangle): Promise<void> {
  await sing(court, cover);
  const wind = await hearWind(court.scene);
  void court.web.climb(1000);
  // Black only after it has become transparent, ready for the last fade below.
  void cover.alpha.modulate(renderer, 3000, 0).then(() => {
    cover.fill = 0;
  });
  // Takes as long as the white does to lift, so Orvald doesn't enter before the room can be seen.
  await fadeOut(wind, 3000);
  await receiveKing(court);
  // Ends when the screen is black and the last line has had its pause, whichever takes longer.
  await Promise.all([cover.alpha.modulate(renderer, 3000, 1), sayBelow(...text.coretext26).then(() => wait(1650))]);
}
