/*
 * Plays a lift ride as one awaited sequence: a temporary set of doors with a barrier joins the
 * main layer, closes, stays shut while the screen's shared shake value rises and falls, then opens
 * and is taken away.
 */
import { sounds } from '#assets';
import { KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { shake } from './screen';

/** Takes the player along in a lift: its doors close, it goes, its doors open. */
export async function elevate(long = false): Promise<void> {
  const panel = new KintarRectangle({ alpha: 0, size: { x: 40, y: 20 } });
  // The second leaf hangs from the right edge, so both grow inwards and meet at 20, half the
  // panel's width.
  const leaves = [
    new KintarRectangle({ size: { x: 0, y: 20 } }),
    new KintarRectangle({ anchor: { x: 1 }, position: { x: 40 }, size: { x: 0, y: 20 } }),
  ];
  const barrier = new KintarHitbox({ metadata: { barrier: true }, size: { x: 40, y: 20 } });
  const doors = new KintarObject({
    fill: 0,
    objects: [panel, ...leaves, barrier],
    position: { x: 140, y: 220 },
    priority: 1000,
  });
  const slide = (opacity: number, width: number) =>
    Promise.all([
      panel.alpha.modulate(renderer, 400, opacity),
      ...leaves.map(leaf => leaf.size.modulate(renderer, 400, { x: width })),
    ]);

  sounds.bell.instance(renderer);
  renderer.attach('main', doors);
  await slide(1, 20);
  sounds.pathway.instance(renderer);
  // Not awaited, but its 300 ms end within the 400 ms pause, before the ride drives the same shake
  // value.
  void shake(1, 300);
  await renderer.pause(400);

  const [start, ride, stop] = long ? [600, 16400, 1600] : [300, 2400, 800];
  (long ? sounds.long_elevator : sounds.elevator).instance(renderer);
  await renderer.shake.modulate(renderer, start, 0.5);
  await renderer.shake.modulate(renderer, ride, 1.5);
  await renderer.shake.modulate(renderer, stop, renderer.shake.value, 0);
  await renderer.pause(400);

  sounds.bell.instance(renderer);
  await slide(0, 0);
  renderer.detach('main', doors);
  sounds.pathway.instance(renderer);
  void shake(1, 300);
  // Only a long ride moves the plot on, and only once the doors are gone.
  if (long) SAVE.data.n.plot = at.longRide;
}
