import { nrtBoxTo, type Turn } from '#content/common';
import { KintarUtils, KintarValue } from '#engine/core';
import { battler } from '#framework';
import { rng } from '#game/core';
import { redspear } from '../../red-spear';

const RINGS = 8;
const SPEARS = 8;

/** Spears stand round the place where the heart is, turn, and close in on it. */
async function close(turn: Turn): Promise<void> {
  const center = battler.SOUL.position.clone();
  const way = rng.attack.next() < 0.5 ? -180 : 180;
  const alpha = new KintarValue();
  const radius = new KintarValue(70);
  const angle = new KintarValue();
  const spears = KintarUtils.populate(SPEARS, index => {
    const spear = redspear({ alpha: 0 });
    const place = () => {
      const direction = (index * 360) / SPEARS + angle.value;
      spear.alpha.value = alpha.value;
      spear.position.set(center.endpoint(direction, radius.value));
      spear.rotation.value = direction + 180;
    };
    place();
    spear.on('tick', place);
    return turn.send(spear, true, null);
  });
  void alpha.modulate(turn, 300, 1);
  void angle.modulate(turn, 1800, way, way, way, way);
  void radius.modulate(turn, 1800, 70, 70, 10, 10);
  await turn.pause(1500);
  await alpha.modulate(turn, 300, 0);
  for (const { detach } of spears) detach();
}

/** One ring after the other. A heart that stays is caught, and so is one that runs before the ring stands still. */
export async function rings(turn: Turn): Promise<void> {
  await nrtBoxTo(282.5, 120);
  const all: Promise<void>[] = [];
  for (let ring = 0; ring < RINGS; ring++) {
    if (ring > 0) await turn.pause(1200);
    all.push(close(turn));
  }
  await Promise.all(all);
}
