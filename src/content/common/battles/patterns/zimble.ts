import { content, sounds } from '#assets';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { type Bullet, bulletSetup, screenCheck, starGenerator } from '../../kit';

/** A friendly pellet that can't keep still. It begins unseen and turned to one side or the other. */
function seed(scale: number, harmful = true): KintarHitbox {
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbPellet] });
  const jitter = () => Math.random() * 1.2 - 0.6;
  picture.on('tick', () => void picture.position.set(jitter(), jitter()));
  return new KintarHitbox({
    alpha: 0,
    anchor: 0,
    metadata: { bullet: harmful, damage: 19 },
    objects: [picture],
    rotation: Math.random() < 0.5 ? -135 : 135,
    scale,
    size: { x: 10, y: 9 },
  });
}

async function appear({ alpha, rotation, scale }: KintarHitbox, ms: number): Promise<void> {
  await Promise.all([
    alpha.modulate(renderer, ms, 1),
    rotation.modulate(renderer, ms, 0, 0),
    scale.modulate(renderer, ms, { x: 0.5, y: 0.5 }, { x: 0.5, y: 0.5 }),
  ]);
}

/** Five pellets appear above Zimble, the flower. The scene lets them fly. */
function arc(): Bullet<KintarHitbox>[] {
  return [-150, -120, -90, -60, -30].map(angle => {
    const pellet = seed(1.5);
    const { x, y } = KintarMath.ray(angle, 50);
    pellet.position.set(160 + x, 70 + y);
    const flight = bulletSetup(pellet, true);
    pellet.on('tick', () => {
      if (screenCheck(pellet.position, 5)) flight.detach();
    });
    void appear(pellet, 1000);
    return flight;
  });
}

export interface RingOptions {
  /** How the ring is turned while it closes. */
  angle?: number;
  /** How long it takes to appear. */
  ms?: number;
  scale?: number;
  /** Lets fire drive it back when it has nearly closed. */
  rescue?: boolean;
  harmful?: boolean;
}

const PELLETS = 40;

/**
 * A ring of pellets around the box. The scene closes it by bringing the value that it gets from 1 to 0, and takes the
 * ring away by bringing it to 10. One that is to be driven back stops at 0.3.
 */
function ring({ angle = 90, harmful = false, ms = 1000, rescue = false, scale = 1 }: RingOptions = {}): KintarValue {
  const size = new KintarValue(1);
  const pellets = Array.from({ length: PELLETS }, () => seed(1, harmful));
  const holder = new KintarObject({ objects: pellets });
  let warned = false;
  let struck = false;

  holder.on('tick', () => {
    const width = Math.abs(size.value) * scale;
    const turn = struck ? STRUCK : angle * (1 - size.value);
    for (let index = 0; index < PELLETS; index++) {
      const { x, y } = starGenerator(60 * width, 40 * width, 5, index * 9, turn);
      pellets[index].position.set(box.x + x, box.y + y);
    }
    if (holder.alpha.value === 0 || size.value === 10) {
      renderer.detach('menu', holder);
      return;
    }
    if (!rescue) return;
    if (size.value <= 0.4 && !warned) {
      warned = true;
      void surround(harmful);
    }
    if (size.value === 0.3 && !struck) {
      struck = true;
      sounds.bell.instance(renderer);
      void size.modulate(renderer, 700, 0.6);
      void holder.alpha.modulate(renderer, 500, 0);
    }
  });
  renderer.attach('menu', holder);
  battler.garbage.push(['menu', holder]);
  for (const pellet of pellets) void appear(pellet, ms);
  return size;
}

/** The angle of the ring when it hits the star of fire, which is turned alike. */
const STRUCK = 63;

/** A star of fire stands between the pellets and the heart. */
async function surround(harmful: boolean): Promise<void> {
  const resources = harmful ? content.ibbFirebol : content.ibbSmolbol;
  const flames = Array.from(
    { length: PELLETS },
    () => new KintarAnimation({ active: true, anchor: 0, resources, scale: 0.5 }),
  );
  const star = new KintarObject({ objects: flames, priority: 100_000 });
  const size = new KintarValue(0.3);
  star.on('tick', () => {
    for (let index = 0; index < PELLETS; index++) {
      const { x, y } = starGenerator(60 * size.value, 40 * size.value, 5, index * 9, STRUCK);
      flames[index].position.set(box.x + x, box.y + y);
    }
  });
  renderer.attach('menu', star);
  for (const alpha of [0, 1, 0, 1]) {
    star.alpha.value = alpha;
    await renderer.pause(66);
  }
  await size.modulate(renderer, 1000, 0.4, 0.4);
  await renderer.pause(500);
  await star.alpha.modulate(renderer, 500, 0);
  renderer.detach('menu', star);
}

const six = <Piece extends KintarObject>(make: () => Piece): Piece[] =>
  Array.from({ length: 6 }, (_, index) => {
    const piece = make();
    piece.position.y = KintarMath.spread(25, index, 6);
    return piece;
  });

const animation = (resources: KintarAnimation['resources'], scale = 1) =>
  new KintarAnimation({ active: true, anchor: 0, resources, scale });

/** What stops a column of pellets: a friend's weapon each. */
const shields = {
  bone: () => [
    new KintarSprite({ anchor: 0, frames: [content.ibbBonesection], scale: { x: 0.5, y: 56 } }),
    ...[0, 1].map(
      index =>
        new KintarAnimation({
          anchor: { x: 0, y: 1 - 2 * index },
          index,
          position: { y: 56 * index - 28 },
          resources: content.ibbBone,
          scale: 0.5,
        }),
    ),
  ],
  spear: () => [new KintarSprite({ anchor: 0, frames: [content.ibbRedspear], rotation: 90, scale: { x: 2, y: 1 } })],
  fire: () => six(() => animation(content.ibbSmolbol, 0.5)),
  lightning: () => six(() => animation(content.ibbLightning)),
} satisfies Record<string, () => KintarObject[]>;

/** A column of pellets comes from a side, 1 being the right one, and is driven back. */
async function row(side: 1 | -1, shield: keyof typeof shields): Promise<void> {
  const pellets = six(() => seed(2));
  const column = new KintarObject({ objects: pellets, position: { x: box.x + 100 * side, y: box.y } });
  renderer.attach('menu', column);
  await Promise.all(pellets.map(pellet => appear(pellet, 300)));
  await renderer.pause(500);
  await column.position.modulate(renderer, 500, { x: box.x + 40 * side });
  await renderer.pause(200);

  const blocker = new KintarObject({ objects: shields[shield](), position: { x: box.x + 30 * side, y: box.y } });
  renderer.attach('menu', blocker);
  for (const alpha of [1, 0, 1]) {
    blocker.alpha.value = alpha;
    await renderer.pause(66);
  }
  await renderer.pause(102);
  sounds.bell.instance(renderer);
  const back = { x: box.x + 60 * side };
  await Promise.all([column.position.modulate(renderer, 700, back, back), column.alpha.modulate(renderer, 500, 0)]);
  renderer.detach('menu', column);
  await renderer.pause(200);
  await blocker.alpha.modulate(renderer, 500, 0);
  renderer.detach('menu', blocker);
}

/** What Zimble shows of himself in his scenes. */
export const zimble = { arc, ring, row };
