// The moth's attacks: starflies stream through the box, or circle in it.
import { content } from '#assets';
import { bulletSequence, type Launched, type LaunchOptions, trail } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { battler, box, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { launch } from './launch';

interface MothOptions {
  /** Whether others attack as well: then fewer come, and they leave more room. */
  crowded?: boolean;
  /** Lets frogs eat them, which thins them out enough. */
  edible?: boolean;
}

/** Begins one of the moth's attacks. */
export function sebbly(variant?: 0 | 1, options: MothOptions = {}): Promise<void> {
  return (variant ?? battler.pattern('sebbly', [0, 1])) === 0 ? stream(options) : circle(options);
}

/** With its wings down, a starfly is half as high. */
function starfly({ scale = 1, ...options }: LaunchOptions & { scale?: number }): Launched {
  const wings = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbStarfly, scale: 0.5 / scale });
  const fly = launch({ ...options, objects: [wings], scale, size: 8 });
  fly.bullet.on('tick', () => {
    fly.bullet.size.y = wings.index === 0 ? 8 : 4;
  });
  return fly;
}

function stream({ crowded = false, edible = false }: MothOptions): Promise<void> {
  const start = renderer.time;
  let slot = 0;
  return bulletSequence(async stoppers => {
    const height = box.y1 + rng.attack.next() * (crowded ? box.sy / 2 : box.sy);
    const lane = box.y + 0.85 * (height - box.y);
    const phase = rng.attack.next();
    if (!crowded || edible || slot % 3 > 0) {
      const { bullet, detach } = starfly({
        metadata: { flier: 'starfly' },
        position: { x: box.x2 + 5, y: lane },
        priority: -10,
        velocity: { x: crowded ? -2.5 : -3 },
      });
      stoppers.push(detach);
      if (edible) bullet.metadata.detach = detach;
      bullet.on('tick', () => {
        if (bullet.metadata.knocked) trail(bullet);
        else bullet.position.y = lane + sineWaver(start, 2000, -3, 3, phase);
        if (bullet.x < box.x1 - 5 || bullet.y > box.y2 + 5) detach();
      });
    }
    slot++;
    await renderer.pause(crowded ? 1000 : 750);
  });
}

const RING = 15;

async function circle({ crowded = false }: MothOptions): Promise<void> {
  const start = renderer.time;
  const center = battler.box.position.clone();
  const radius = crowded ? 32 : 26;
  const flies = Array.from({ length: RING }, (_, index) => {
    const phase = ((4 * index) / RING) % 1;
    const fly = starfly({ scale: 0.5 });
    const { position, rotation } = fly.bullet;
    const place = () => {
      position.set(center.endpoint(rotation.value - 90, sineWaver(start, 1500, radius, radius + 6, phase)));
    };
    rotation.value = (-360 * index) / RING;
    place();
    fly.bullet.on('tick', () => {
      rotation.value -= 2;
      place();
    });
    return fly;
  });
  await events.on('turn-timer');
  for (const { detach } of flies) detach();
}
