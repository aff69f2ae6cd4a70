// Yurvo's attacks: in company it brings its own, left alone it dances.
import { content, sounds } from '#assets';
import { beetleDance, boxCheck, Turn, trail } from '#content/common';
import { KintarValue } from '#engine/core';
import { KintarAnimation, type KintarHitbox } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';
import { flierAt, knockDown, touched } from './fliers';

/** Whose bullets the roaches meet. */
interface Company {
  /** They bump into starflies. */
  starflies?: boolean;
  /** They get stuck in jellies and eat what these drop, which makes them fast. */
  jellies?: boolean;
}

/** Roaches scuttle through the box, until the turn ends. */
export function yurvo(company: Company = {}): void {
  const turn = new Turn(DAMAGE);
  // Without jellies the gap between roaches grows with the number of living opponents, for
  // instance from 500 ms for one to 1500 ms for three. With jellies it stays at 500 ms.
  const interval = 500 * (company.jellies ? 1 : battler.alive.length);
  turn.repeat(async () => {
    const height = box.y1 + rng.attack.next() * box.sy;
    // The factor pulls the random height towards box.y. With box.y at 100 and a height of 60, the
    // roach starts at 66, or at 70 among starflies.
    release(turn, box.y + (height - box.y) * (company.starflies ? 0.75 : 0.85), company);
    await turn.pause(interval);
  });
}

/**
 * Two strands share each roach: scuttle moves it step by step, while the tick handler looks for
 * contacts. They meet in eaten, stunned and metadata.knocked.
 */
function release(turn: Turn, y: number, { jellies, starflies }: Company): void {
  const roach = turn.launch({
    metadata: { flier: 'roach' },
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbRoachfly, scale: 0.5 })],
    position: { x: box.x1 - 5, y },
    size: 3,
  });
  const { bullet, detach } = roach;
  const { metadata, position, velocity } = bullet;
  const offset = bullet.offsets[0];
  const jitter = new KintarValue();
  let eaten = 0;
  let stunned = false;

  const scuttle = async () => {
    // Having eaten or been knocked ends the scuttling for good, whereas a stun only suspends it.
    const isFree = () => !roach.gone && eaten === 0 && !metadata.knocked;
    while (isFree()) {
      await turn.when(() => !stunned || !isFree());
      if (!isFree()) return;
      const { x } = position;
      const goal = x + 20 + rng.attack.next() * 15;
      // The goal lies at least 20 ahead and the roach settles 5 short of it. A random value of 0.4
      // gives a goal of 26 and a gain of 21.
      await position.modulate(turn, 850, { x }, { x }, { x: goal }, { x: goal }, { x: goal - 5 });
      if (boxCheck(position, 10)) detach();
    }
  };
  const bump = async (starfly: KintarHitbox) => {
    knockDown(starfly, { x: Math.max(eaten, 1), y: -4 });
    starfly.spin.value = 10;
    sounds.noise.instance(renderer);
    // Set before the first wait, so that the next tick can't start a second bump and scuttle
    // begins no new step.
    stunned = true;
    jitter.value = 2;
    void jitter.modulate(turn, 600, 0);
    const { x, y } = position;
    // The roach recovers its height but not the 5 it was thrown back.
    await position.modulate(turn, 600, { x: x - 5, y: y - 5 }, { x: x - 5, y });
    stunned = false;
  };

  const isStuck = () => {
    const jelly = touched(bullet, ({ metadata }) => metadata.gel === true);
    if (!jelly) return false;
    void (jelly.metadata.sp as KintarValue).modulate(turn, 400, 1.4, 1.4, 1);
    sounds.swallow.instance(renderer);
    return true;
  };
  const eat = () => {
    const spore = touched(bullet, ({ metadata }) => metadata.mold === true);
    if (!spore) return;
    // Cleared at once, so that the same spore can't be found and eaten again.
    spore.metadata.mold = false;
    spore.metadata.detach?.();
    eaten++;
    // Ends the step under way, so that speed alone carries the roach from here. Since eaten has
    // already risen, scuttle starts no further step.
    position.task?.();
    velocity.x += 4;
    sounds.swallow.instance(renderer);
    sounds.stab.instance(renderer);
  };

  bullet.on('tick', () => {
    offset.set((Math.random() * 2 - 1) * jitter.value, (Math.random() * 2 - 1) * jitter.value);
    if (eaten > 0 || stunned || metadata.knocked) trail(bullet);
    if (jellies) {
      // Jellies come before spores: a roach that touches both is stuck and eats nothing.
      if (isStuck()) {
        detach();
        return;
      }
      eat();
    }
    // Roaches start 5 outside the left edge, so they can't bump into anything until they are
    // within the box.
    if (starflies && !metadata.knocked && !stunned && position.x > box.x1 && position.x < box.x2) {
      const starfly = flierAt(bullet, 'starfly');
      if (starfly) void bump(starfly);
    }
  });
  void scuttle();
}

/** Left alone, Yurvo dances. */
export const yurvoDance = (): Promise<void> => beetleDance(new Turn(DAMAGE));
