// The points of Osbrick's list that are small scenes.
import { content, sounds } from '#assets';
import { faces, sendBone, type Turn } from '#content/common';
import { whiteout } from '#content/common/stage';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, rand_rad, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { figureOf } from '../../osbrick/figure';
import { play, pot, white } from './steps';

/** The height at which the blue heart stands on the floor. */
const FLOOR = 188;

const fadeMusic = () => battler.music?.gain.modulate(renderer, 2000, 0);

/** Harmless blue bones fly about. When they have gone, the heart is blue, too, and falls. */
export async function turnBlue(turn: Turn): Promise<void> {
  const { SOUL } = battler;
  const random = rand_rad(rng.attack.next());
  await play(turn, [
    function* () {
      for (let count = 0; count < 20; count++) {
        const side = random.next() < 0.5 ? -1 : 1;
        const size = side * (20 + 60 * random.next());
        const speed = (1 + 2 * random.next()) * 1.6;
        yield sendBone(turn, { color: 'blue', damage: 0, size, speed }).detached;
        yield (200 + 600 * random.next()) / 1.6;
      }
      yield fadeMusic();
    },
  ]);
  if (turn.isOver) return;

  sounds.bell.instance(renderer);
  const echo = new KintarAnimation({ alpha: 0.8, anchor: 0, resources: content.ibuBlueSOUL, scale: 0.5 });
  SOUL.attach(echo);
  void Promise.all([echo.alpha.modulate(renderer, 500, 0), echo.scale.modulate(renderer, 500, 1)]).then(() =>
    SOUL.detach(echo),
  );
  SOUL.metadata.color = 'blue';
  if (SOUL.y < FLOOR) SOUL.velocity.y = -1;
  await renderer.when(() => SOUL.y > FLOOR - 20);
  await play(turn, [white(13, 4)]);
  await renderer.pause(1000);
}

/** How many pixels before the heart the polite bone stops. */
const POLITE = 20;

/** Sends a bone that stops before the heart until the child has jumped. The heart can also push it back out. */
export function afterYou(turn: Turn): Promise<void> {
  const { SOUL } = battler;
  const send = () => {
    const { bullet: bone, detached } = sendBone(turn, { color: 'white', size: 30, speed: 3 });
    let manners: 'coming' | 'waiting' | 'watching' | 'going' = 'coming';
    bone.on('tick', () => {
      const isInAir = SOUL.y < FLOOR;
      if (manners === 'coming' && bone.x - SOUL.x < POLITE) {
        manners = 'waiting';
        bone.velocity.x = 0;
      } else if (manners === 'waiting' && isInAir) {
        manners = 'watching';
      } else if (manners === 'watching' && !isInAir) {
        manners = 'going';
        bone.velocity.x = -6;
      }
      if (manners === 'waiting' || manners === 'watching') bone.position.x = Math.max(bone.x, SOUL.x + POLITE);
    });
    return detached;
  };
  return play(turn, [600, send]);
}

/** Osbrick throws a bone high up, and it hits a pot. */
export async function special(turn: Turn): Promise<void> {
  const [entry] = battler.alive;
  const { container } = entry;
  const { x, y } = container.position;
  const step = (x: number) => container.position.modulate(renderer, 750, { x, y }, { x, y });
  void fadeMusic();
  await renderer.pause(500);
  await step(40);
  await renderer.pause(250);
  const bone = new KintarSprite({
    anchor: 0,
    frames: [content.ibbSpecatkBone],
    position: { x: 160, y: 260 },
    priority: -1,
    spin: 15,
  });
  battler.overlay.attach(bone);
  await bone.position.modulate(renderer, 2000, { x: 160, y: -60 }, { x: 160, y: 60 });
  sounds.landing.instance(renderer);
  void shake(2, 750);
  await renderer.pause(250);

  await whiteout({ fall: 300, goesOn: true, priority: 999, rise: 300 }, () => {
    battler.overlay.detach(bone);
    figureOf(entry).head.wear(faces.osbrickBattleShock);
    sounds.upgrade.instance(renderer);
    return renderer.pause(300);
  });
  const place = { x: 160, y: 60 };
  await play(turn, [pot({ aim: 0, charge: 1000, from: place, move: 0, rotation: 0, scale: 1.5, to: place })]);
  await renderer.pause(500);
  await step(x);
}
