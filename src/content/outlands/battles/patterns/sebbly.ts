// Sebbly's attacks: starflies stream through the box, or circle in it.
import { sendStarfly, Turn, trail } from '#content/common';
import { battler, box, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

interface MothOptions {
  /** Whether others attack as well: then fewer come, and they leave more room. */
  crowded?: boolean;
  /** Lets frogs eat them, which thins them out enough. */
  edible?: boolean;
}

/** Begins one of the moth's attacks. */
export function sebbly(variant?: 0 | 1, options: MothOptions = {}): void {
  const turn = new Turn(DAMAGE);
  if ((variant ?? battler.pattern('sebbly', [0, 1])) === 0) stream(turn, options);
  else circle(turn, options);
}

function stream(turn: Turn, { crowded = false, edible = false }: MothOptions): void {
  // One start time serves all starflies, so only the phase sets their waves apart.
  const start = renderer.time;
  let slot = 0;
  turn.repeat(async () => {
    const height = box.y1 + rng.attack.next() * (crowded ? box.sy / 2 : box.sy);
    // Draws the height 15 percent towards the middle, which leaves room for the wave: with the
    // middle at 100, a height of 60 becomes 66.
    const lane = box.y + 0.85 * (height - box.y);
    const phase = rng.attack.next();
    // In company every third place stays empty, beginning with the first, unless frogs can eat the
    // starflies.
    if (!crowded || edible || slot % 3 > 0) {
      const { bullet, detach } = sendStarfly(turn, {
        metadata: { flier: 'starfly' },
        position: { x: box.x2 + 5, y: lane },
        priority: -10,
        velocity: { x: crowded ? -2.5 : -3 },
      });
      // The frog that eats the starfly needs this to remove it; without it, the starfly is passed
      // over.
      if (edible) bullet.metadata.detach = detach;
      bullet.on('tick', () => {
        // A knocked starfly must be left alone, or the wave would overwrite its height and it
        // couldn't fall.
        if (bullet.metadata.knocked) trail(bullet);
        else bullet.position.y = lane + sineWaver(start, 2000, -3, 3, phase);
        if (bullet.x < box.x1 - 5 || bullet.y > box.y2 + 5) detach();
      });
    }
    slot++;
    await turn.pause(crowded ? 1000 : 750);
  });
}

const RING = 15;

function circle(turn: Turn, { crowded = false }: MothOptions): void {
  const start = renderer.time;
  const center = battler.box.position.clone();
  const radius = crowded ? 32 : 26;
  for (let index = 0; index < RING; index++) {
    // Four waves run around the ring. Index 4 of 15 gives 16/15, of which 0.067 remains.
    const phase = ((4 * index) / RING) % 1;
    const { bullet } = sendStarfly(turn, { scale: 0.5 });
    const { position, rotation } = bullet;
    // The place follows from the rotation, so the rotation has to be set first. Calling this once
    // before the first tick puts the starfly on the ring from the start.
    const place = () => {
      position.set(center.endpoint(rotation.value - 90, sineWaver(start, 1500, radius, radius + 6, phase)));
    };
    rotation.value = (-360 * index) / RING;
    place();
    bullet.on('tick', () => {
      // Two degrees per tick make a full circle in 180 ticks.
      rotation.value -= 2;
      place();
    });
  }
}
