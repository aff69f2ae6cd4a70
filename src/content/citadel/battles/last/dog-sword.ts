// A player who draws the sword gets a dog. It sleeps in the box, and swallows what would have hit the heart.
import { content, sounds } from '#assets';
import { whiteout } from '#content/common/stage';
import { FEET, KintarAnimation, type KintarHitbox, type KintarObject } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
import { dogtrigger } from '../kit/control';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** What a bullet does in place of fading when the dog has caught it. */
    doggerTrigger?: () => unknown;
  }
}

/** The ticks for which the dog stays awake after a catch, and how many of them have to pass before it barks again. */
const AWAKE = 20;
const BREATH = 2;

const BEHIND = 1998;
/** The echoes through which it falls into the box. */
const ECHOES = 10;

const place = ({ position }: KintarObject, height = 0) => {
  position.set(Math.round(2 * box.x) / 2, Math.round(2 * box.y2) / 2 - height);
};

const picture = (resources: KintarAnimation['resources'], alpha = 1, priority = BEHIND) =>
  new KintarAnimation({
    active: true,
    alpha,
    anchor: FEET,
    area: renderer.area,
    filters: [battler.clipFilter],
    priority,
    resources,
  });

function fallIn(): void {
  for (let step = 1; step <= ECHOES; step++) {
    const echo = picture(content.ibbPomsleep, 0.2 + 0.04 * (ECHOES - step), BEHIND - step);
    place(echo, 20 * step);
    echo.on('tick', () => {
      echo.alpha.value -= 0.02;
      if (echo.alpha.value <= 0) renderer.detach('menu', echo);
    });
    renderer.attach('menu', echo);
  }
}

async function thunder(): Promise<void> {
  sounds.lightningstrike.instance(renderer);
  const boom = sounds.boom.instance(renderer, 0.16);
  boom.rate.value = 0.8;
  void boom.gain.modulate(renderer, 1000, 0);
  await whiteout({ fall: 1000 }, () => void shake(2, 1000));
}

/** Takes a bullet that the dog has caught out of the game. */
async function swallow(bullet: KintarHitbox): Promise<void> {
  const { metadata } = bullet;
  metadata.bullet = false;
  for (const value of [bullet.position, bullet.velocity, bullet.rotation, bullet.spin]) value.task?.();
  for (const point of [bullet.velocity, bullet.gravity]) point.set(0);
  bullet.acceleration.value = bullet.spin.value = 0;
  delete bullet.events.tick;
  delete bullet.events.render;
  if (metadata.doggerTrigger) await metadata.doggerTrigger();
  else
    await Promise.all([
      bullet.alpha.modulate(renderer, 500, 0),
      bullet.scale.modulate(renderer, 500, bullet.scale.multiply(2)),
    ]);
  metadata.doggerDetach?.();
  if (bullet.parent) bullet.parent.detach(bullet);
  else renderer.detach('menu', bullet);
}

const isHarmful = ({ metadata: { bullet, color } }: KintarHitbox) =>
  bullet === true && color !== 'green' && color !== 'yellow';

/** Sends the dog away again. */
export type DogSword = (atOnce?: boolean) => Promise<void>;

export async function azActivateDogSword(): Promise<DogSword> {
  const { SOUL } = battler;
  SOUL.metadata.collision = false;
  let awake = 0;
  const dog = picture(content.ibbPomsleep);
  dog.on('tick', () => {
    place(dog);
    const look = awake > 0 ? content.ibbPomwake : content.ibbPomsleep;
    if (dog.resources !== look) dog.use(look);
    awake = Math.max(awake - 1, 0);
  });
  place(dog);
  renderer.attach('menu', dog);
  fallIn();
  await thunder();

  dogtrigger.value = () => {
    if (awake <= AWAKE - BREATH) sounds.bark.instance(renderer);
    awake = AWAKE;
  };
  const guard = {
    // Before anybody else looks at what the heart touches.
    priority: -1_000_000,
    listener() {
      SOUL.calculate();
      const caught = renderer.detect(SOUL, ...renderer.calculate('menu', isHarmful));
      for (const bullet of caught) void swallow(bullet);
      if (caught.length > 0) dogtrigger.value?.();
    },
  };
  SOUL.on('tick', guard);
  return async (atOnce = false) => {
    dogtrigger.value = null;
    SOUL.metadata.collision = true;
    SOUL.off('tick', guard);
    if (!atOnce) await dog.alpha.modulate(renderer, 300, 0);
    renderer.detach('menu', dog);
  };
}
