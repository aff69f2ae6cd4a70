// A gun that opens up beside the box, and holds its beam for as long as it is told.
import { content, sounds } from '#assets';
import { KintarValue, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { box, reached, shake, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { baseDM } from './place';

export interface GunPlace {
  position: PlainPoint;
  rotation: number;
  /** -1 for one that looks, and fires, the other way. */
  side: 1 | -1;
}

/** How far outside the box it stands. */
const OUTSIDE = 55;
const OPEN = 4;
/** Milliseconds until it fires. */
const WARM_UP = 433;
const LENGTH = 400;
/** The part of its sound that goes on for as long as it fires, in seconds. */
const HUM = [69 / 56, 213 / 112];

function hum() {
  const sound = sounds.electropulsar.instance(renderer);
  if (sound.source) [sound.source.loopStart, sound.source.loopEnd] = HUM;
  sound.loop = true;
  return sound;
}

/** The beam, as thick as its strength says, with a pulse in it. */
function fire(strength: KintarValue): KintarRectangle {
  const start = renderer.time;
  const hitbox = new KintarHitbox({ anchor: { x: -1, y: 0 }, metadata: { bullet: true, damage: baseDM } });
  const beam = new KintarRectangle({
    anchor: { x: -1, y: 0 },
    border: 0,
    fill: 0xffffff,
    objects: [hitbox],
    stroke: 0,
  });
  beam.on('tick', () => {
    const { value } = strength;
    beam.size.set(LENGTH, (5 + 2 * sineWaver(start, 400, 0, 1)) * value);
    hitbox.size.set(beam.size);
    beam.border = Math.round(2 * value) / 2;
    if (value >= 1) void shake(1, 250);
  });
  return beam;
}

export async function gun({ position, rotation, side }: GunPlace, duration: number, isHeard = true): Promise<void> {
  const sound = isHeard ? hum() : undefined;
  const strength = new KintarValue();
  const body = new KintarAnimation({
    active: true,
    anchor: 0,
    index: 1,
    priority: 1,
    resources: content.ibbVelkettgun,
  });
  const back = new KintarSprite({ anchor: 0, frames: [content.ibbVelkettbac], priority: -1 });
  const holder = new KintarObject({ objects: [body], position, rotation, scale: { x: side, y: 1 } });
  const tremble = () => strength.value * (Math.random() - 0.5);
  body.on('tick', () => {
    if (body.active && !body.reverse && reached(body, OPEN)) {
      body.disable();
      holder.attach(back);
    }
    body.offsets[0].set(tremble(), tremble());
    back.offsets[0].set(body.offsets[0]);
  });
  renderer.attach('menu', holder);
  await renderer.pause(WARM_UP);

  const beam = fire(strength);
  holder.attach(beam);
  void strength.modulate(renderer, 100, 1);
  await renderer.pause(duration);
  if (sound) {
    sound.stop();
    sounds.noise.instance(renderer);
  }
  await strength.modulate(renderer, 100, 0);
  holder.detach(beam, back);

  body.reverse = true;
  body.index = OPEN - 1;
  body.enable();
  await renderer.when(() => body.index <= 0);
  renderer.detach('menu', holder);
}

/** From the left (0) or from the right (1), at this height of the screen. */
export const gunH = (side: 0 | 1, y: number, duration: number, isHeard?: boolean): Promise<void> =>
  gun(
    { position: { x: side ? box.x2 + OUTSIDE : box.x1 - OUTSIDE, y }, rotation: 0, side: side ? -1 : 1 },
    duration,
    isHeard,
  );

/** From a corner above the box, through its middle. */
export function gunC(side: 0 | 1, duration: number, isHeard?: boolean): Promise<void> {
  const slope = box.sy / box.sx;
  const angle = (Math.atan(slope) * 180) / Math.PI;
  const y = box.y1 - OUTSIDE * slope;
  return gun(
    side
      ? { position: { x: box.x2 + OUTSIDE, y }, rotation: -angle, side: -1 }
      : { position: { x: box.x1 - OUTSIDE, y }, rotation: angle, side: 1 },
    duration,
    isHeard,
  );
}

/** From above. Its back is always turned to the nearer edge of the screen. */
export const gunV = (x: number, duration: number, isHeard?: boolean): Promise<void> =>
  gun(
    { position: { x, y: box.y1 - OUTSIDE }, ...(x > 160 ? { rotation: 90, side: 1 } : { rotation: -90, side: -1 }) },
    duration,
    isHeard,
  );
