import { sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { autozoom } from '#framework';
import { renderer } from '#game/core';
import { lookAway } from './look-away';

const FAST = 266;

/**
 * Zooms in on somebody who has made a joke, plays a drum, and zooms out again. With `cut` the drum is broken off after
 * so many milliseconds, and the view jumps back.
 */
export const comedy = (target: PlainPoint, cut?: number): Promise<void> =>
  lookAway(async camera => {
    const here = camera.position.value();
    const look = (zoom: number, place: PlainPoint) => Promise.all([autozoom(zoom, FAST), camera.look(FAST, place)]);
    renderer.region = [{}, {}];
    await look(1.8, target);
    const drum = sounds.rimshot.instance(renderer);
    await renderer.pause(cut ?? 850);
    if (cut === undefined) await look(1, here);
    else drum.stop();
  });
