// Tavrin rises with all hearts that there are, and the field breaks.
import { content, music, sounds } from '#assets';
import { wait } from '#content/common/stage';
import { KintarPoint, KintarUtils, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { player, reached, shake } from '#framework';
import { game, renderer } from '#game/core';
import { barrierPower, hum } from '../../stage';
import { begin } from './parts';
import { openSky, type Stage } from './stage';

/** Behind the floor, Tavrin in front of them. */
const DEEP = { hearts: -40_000, tavrin: -30_000 };
const UP = -60;

/** A ring of hearts that widens as it turns. */
function ring(position: PlainPoint, count: number, turn: number): KintarObject {
  const hearts = KintarUtils.populate(
    count,
    index =>
      new KintarSprite({
        anchor: 0,
        frames: [content.ieBossSOUL],
        // They turn with the ring, but stay upright.
        spin: -turn,
        velocity: new KintarPoint().endpoint((index / count) * 360, 1),
      }),
  );
  return new KintarObject({ objects: hearts, position, priority: DEEP.hearts, spin: turn });
}

/** Ring after ring, each fuller and sooner than the one before. Ends them all when it is told to. */
function releaseHearts(position: PlainPoint): () => void {
  const rings: KintarObject[] = [];
  let isOver = false;
  const release = async () => {
    for (let wave = 0; !isOver; wave++) {
      const next = ring(position, Math.floor(6 + wave / 2), wave % 2 ? 3 : -3);
      rings.push(next);
      renderer.attach('below', next);
      await wait(Math.max(800 - (wave * 1000) / 60, 300));
    }
  };
  void release();
  return () => {
    isOver = true;
    renderer.detach('below', ...rings);
  };
}

/** The field hums louder and louder, shakes, and lights up. Gives what silences it. */
function stir(): () => Promise<void> {
  const { end, sound } = hum();
  sound.gain.value = 0;
  void sound.gain.modulate(renderer, 5000, sound.daemon.gain);
  void barrierPower.modulate(renderer, 12_000, 1);
  void renderer.shake.modulate(renderer, 12_000, 0, 4);
  return async () => {
    await sound.gain.modulate(renderer, 3500, 0.2, 0);
    end();
  };
}

/** Two halves of it, which fly apart. */
async function flyApart(): Promise<void> {
  const [left, right] = [0, 1].map(
    index => new KintarAnimation({ anchor: 0, index, position: { x: 160, y: 120 }, resources: content.ieBarrier }),
  );
  renderer.attach('menu', left, right);
  void shake(2, 500);
  sounds.abreak1.instance(renderer);
  await wait(2000);
  left.gravity.x = -1;
  right.gravity.x = 1;
  sounds.abreak2.instance(renderer);
  await wait(3000);
  renderer.detach('menu', left, right);
}

export async function breakField({ camera, company, cover, tavrin }: Stage): Promise<void> {
  await wait(1000);
  tavrin.use(content.iocTavrinFly1).enable();
  await renderer.when(() => reached(tavrin, 5));
  music.finalpower.instance(renderer);
  const calm = stir();
  let endRings = () => {};
  void tavrin.position.modulate(renderer, 4000, { y: UP }, { y: UP }).then(() => {
    renderer.detach('main', tavrin);
    tavrin.priority.value = DEEP.tavrin;
    renderer.attach('below', tavrin);
    endRings = releaseHearts({ x: tavrin.x, y: UP - 40 });
    void company.alpha.modulate(renderer, 3000, 0);
  });
  void wait(500).then(() => camera.look(4000, { y: UP }, { y: UP }));

  await wait(10_000);
  void calm();
  await wait(1000);
  cover.fill = 0xffffff;
  await cover.alpha.modulate(renderer, 1000, 1);
  openSky();
  barrierPower.value = 0;
  endRings();
  renderer.detach('below', company, tavrin);
  tavrin.priority.value = 0;
  renderer.attach('main', tavrin);
  await wait(4000);
  cover.fill = 0;
  await flyApart();
  begin('landing');
  game.text = '';
  player.position.set(160, 60);
  player.face = 'left';
  tavrin.position.set(80, -10);
}
