// The sixth memory is a night on the ground, with crickets, and Justice, who has known all along.
import { content, sounds } from '#assets';
import { sayBelow, wait } from '#content/common/stage';
import { KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { engageDelay, fader, instance, sineWaver, teleport, temporary, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { archiver, colors } from '../../stage';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.story;

/** A train passes once, a long way off. */
function passTrain(): void {
  const train = new KintarSprite({
    anchor: { x: -1, y: 1 },
    frames: [content.iooCArchiveTrain],
    position: { x: 322, y: 99 },
  });
  // Not awaited, so the talk goes on while the train crosses.
  void temporary(train, 'below').position.modulate(renderer, 26000, { x: -140 });
}

/** Those who have woken up before are there as well, each as a small light over the grass. */
function showFireflies(): void {
  for (const [index, fill] of colors.slice(0, -1).entries()) {
    const light = (size: number, alpha: number) =>
      new KintarRectangle({ alpha, anchor: 0, fill, size: { x: size, y: size } });
    // The squares overlap around one center, so opacity builds up inward: 0.2 at the rim, 1 - 0.8
    // * 0.7 = 0.44 in the middle, 1 at the core.
    const firefly = new KintarObject({ objects: [light(7, 0.2), light(5, 0.3), light(3, 1)] });
    firefly.on('tick', () => {
      // Each light keeps to its own strip: the first sways between 30 and 74, the second between
      // 88 and 132. The unequal periods for x, y and alpha keep the motion from looking like a
      // loop.
      firefly.position.x = sineWaver(0, 9000, 30 + index * 58, 74 + index * 58, index / 3);
      firefly.position.y = sineWaver(0, 5300, 108, 150, index * 0.37);
      firefly.alpha.value = sineWaver(0, 2700, 0.2, 1, index / 5);
    });
    temporary(firefly, 'main');
  }
}

/** Their legs are in the grass. */
const SITTING = 7;

/**
 * No fight ends this memory, so the steps that `wakeUp` takes elsewhere, raising the count and
 * returning to the hall, are done here at the end.
 */
export async function listenToNight(): Promise<void> {
  const dark = fader({ alpha: 1 }, 'above');
  const justice = instance('main', 'justice')?.picture;
  if (justice) {
    justice.tint = 0;
    justice.crop.bottom = SITTING;
  }
  await wait(3000);
  const crickets = sounds.crickets.instance(renderer);
  // Read before the gain is lowered, or the fade-in would stop at a tenth.
  const full = crickets.gain.value;
  crickets.gain.value = full / 10;
  await Promise.all([crickets.gain.modulate(renderer, 5000, full), dark.alpha.modulate(renderer, 5000, 0)]);
  renderer.detach('above', dark);
  await wait(2000);
  showFireflies();
  await sayBelow(...text.clover1);
  passTrain();
  await wait(3000);
  await sayBelow(...text.clover2);
  await wait(4000);
  await sayBelow(...text.clover3);
  await wait(3000);
  const words = text.clover4();
  await sayBelow(...words.slice(0, -1));
  // The legs come out of the grass just before the last line, which is why that one is held back
  // from the others.
  if (justice) justice.crop.bottom = 0;
  await sayBelow(...words.slice(-1));

  const { n } = SAVE.data;
  n.xm++;
  sounds.xm.instance(renderer, 0.108);
  await Promise.all([renderer.alpha.modulate(renderer, 1000, 0), crickets.gain.modulate(renderer, 1000, 0)]);
  // Counted once the screen is dark and before the teleport: the player lands at x 40, and the
  // hall's camera goes left of 240 only when `isDone(6)` holds.
  n.state_citadel_archive++;
  await Promise.all([wait(1000), teleport('c_archive_path6', 'right', 40, 220, world)]);
  crickets.stop();
  archiver.calm();
  void renderer.alpha.modulate(renderer, 300, 1);
  void engageDelay();
}
