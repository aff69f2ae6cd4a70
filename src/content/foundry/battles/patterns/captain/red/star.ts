/*
 * Closes ten spears into a turning star and then sends ten more across it, one by one. The star's
 * spears share three values, alpha, spread and turned, and work out their whole position from them
 * on each tick, so the main function moves them all by changing those values.
 */
import { sounds } from '#assets';
import { nrtBoxTo, screenCheck, starGenerator, type Turn } from '#content/common';
import { KintarMath, KintarUtils, KintarValue } from '#engine/core';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { redspear } from '../../red-spear';

const POINTS = 5;
const RADIUS = 25;
const CROSSING = 10;

/** A spear flies over the middle of the box, from the left or from the right. */
function cross(turn: Turn): void {
  // Returns nothing to wait for: the star keeps to its own pauses, and this spear detaches itself
  // once it is past the screen.
  const isFromLeft = rng.attack.next() < 0.5;
  const spear = redspear({
    position: { x: isFromLeft ? -10 : 330, y: box.y + (2 * rng.attack.next() - 1) * 10 },
    rotation: isFromLeft ? 0 : 180,
    velocity: { x: isFromLeft ? 6 : -6 },
  });
  const { detach } = turn.send(spear, true, null);
  spear.on('tick', () => {
    if (screenCheck(spear, 20)) detach();
  });
  sounds.arrow.instance(renderer);
}

/** Spears close to a star around the heart, which turns while others fly through it. */
export async function star(turn: Turn): Promise<void> {
  await nrtBoxTo(100, 100);
  // The star stays at the middle of the box and doesn't follow the heart.
  const center = battler.box.position.clone();
  const alpha = new KintarValue();
  const spread = new KintarValue(1);
  let turned = 0;
  const spears = KintarUtils.populate(2 * POINTS, index => {
    const corner = 18 + 36 * index;
    // Pairs the spears along the lines of the star: index 0 and index 3 both lie at 72 degrees, 2
    // and 5 both at 144.
    const lie = 72 * Math.floor(index / 2) + (index % 2 === 0 ? 72 : 0);
    const spear = redspear({ alpha: 0 });
    const place = () => {
      const home = center.add(starGenerator(RADIUS, RADIUS, POINTS, corner, turned));
      spear.alpha.value = alpha.value;
      // With spread at 1 a spear is 100 pixels out from its place and a quarter turn behind; at 0
      // it is home.
      spear.position.set(home.add(KintarMath.ray(corner - 90, 100 * spread.value)));
      spear.rotation.value = lie - 90 * spread.value + turned;
    };
    place();
    spear.on('tick', place);
    return turn.send(spear, true, null);
  });
  // One degree a tick, already while the star is closing.
  turn.listen(renderer, 'tick', () => turned++);
  sounds.appear.instance(renderer);
  await turn.wait(alpha.modulate(turn, 1000, 1, 1), spread.modulate(turn, 1000, 0, 0));
  for (let count = 0; count < CROSSING; count++) {
    cross(turn);
    await turn.pause(450);
  }
  await turn.pause(600);
  for (const { detach } of spears) detach();
}
