// Tavrin breaks down. All his strength goes into one beam, and it isn't enough to take the last of the player's HP.
import { content, sounds } from '#assets';
import { standardPos, standardSize } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { battler, battleScreens, heartSprite, shake } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../../text';
import { arena, type Boss } from '../boss';
import { Beam, SOURCE } from './beam';
import { soft } from './colors';
import type { Wishes } from './index';
import type { TavrinTurn } from './turn';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On the light between Tavrin's hands: how far from the shoulder it grows. */
    reach?: number;
  }
}

const CELL = 36;
/** Where the box stands in the menu, and the cell on the same floor. */
const HEIGHT = { menu: 160, cell: 174.5 };
/** Tavrin's faces. */
const CRYING = 14;
const SPENT = 11;

export async function breakdown(turn: TavrinTurn, { talk }: Wishes): Promise<void> {
  const boss = arena.boss!;
  const { b_opponent_tavrin: words } = citadelText;
  await enclose(turn);
  await windUp(turn);
  const fear = tremble(turn, boss);
  await gather(turn, boss, fear);

  const beam = new Beam();
  const gone = turn.show(beam, true);
  // What is left of the HP has to be seen.
  const { hud } = battleScreens.full;
  hud.priority.value = beam.priority.value + 1;
  turn.atEnd(() => {
    hud.priority.value = 0;
  });
  const roar = turn.sound(sounds.rainbowbeam);
  const { gain, rate } = roar;
  const loudness = gain.value;
  const strain = (force: number) => {
    void beam.force.modulate(renderer, 200, force);
    void gain.modulate(renderer, 200, loudness * (1 + force / 10));
    void rate.modulate(renderer, 200, 1 + force / 10);
  };
  void beam.power.modulate(renderer, 200, 1);
  boss.figure.index = CRYING;
  heartSprite.enable();

  SAVE.data.n.hp = 1;
  hurt();
  await turn.pause(1500);
  hurt();
  await drain(turn, [1500, '00.90']);
  await turn.pause(1000);
  strain(1);
  const drop = shakeButtons(fear);
  talk(...words.cryTalk1);
  await drain(turn, [500, '00.50'], [1500, '00.10'], [1500, '00.01'], [1500, '00.001']);
  strain(2);
  drop();
  talk(...words.cryTalk2);
  await drain(turn, [1500, '00.0001'], [1500, '00.000001'], [1500, '00.0000000001']);
  await turn.pause(1000);

  await turn.wait(...[fear, beam.power, gain].map(value => value.modulate(renderer, 500, 0)));
  roar.stop();
  heartSprite.reset();
  gone();
  boss.figure.index = SPENT;
  await turn.wait(...boss.arms.map(({ rotation }) => rotation.modulate(renderer, 500, 0)));
  battler.SOUL.alpha.value = 0;
  await turn.wait(resize({ height: 65, y: HEIGHT.menu }));
  battler.hpboost.reset();
}

const resize = ({ height, y }: { height: number; y: number }): Promise<unknown> =>
  Promise.all([
    battler.box.size.modulate(renderer, 150, { y: height }),
    battler.box.position.modulate(renderer, 150, { y }),
  ]);

async function enclose(turn: TavrinTurn): Promise<void> {
  await turn.wait(standardSize({ x: CELL, y: 65 }, true));
  await turn.wait(resize({ height: CELL, y: HEIGHT.cell }));
  standardPos(true);
  battler.dodging = true;
}

/** Tavrin begins again and again, each time louder and higher. */
async function windUp(turn: TavrinTurn): Promise<void> {
  for (let step = 0; step < 6; step++) {
    sounds.cast.stop();
    turn.sound(sounds.cast, { gain: 1 + step / 8, rate: 0.5 + step / 6 });
    await turn.pause(150);
  }
}

/** Arms and head shake, as much as the value says. */
function tremble(turn: TavrinTurn, { arms, head }: Boss): KintarValue {
  const fear = new KintarValue();
  const parts = [...arms, head];
  const spread = (part: KintarSprite) => (part === head ? fear.value / 2 : fear.value);
  const move = () => {
    for (const part of parts) jitter(part, spread(part));
  };
  renderer.on('tick', move);
  turn.atEnd(() => {
    renderer.off('tick', move);
    for (const part of parts) part.offsets[0].set(0);
  });
  return fear;
}

const jitter = ({ offsets }: KintarSprite, by: number): void => {
  offsets[0].set(by * (2 * Math.random() - 1), by * (2 * Math.random() - 1));
};

/** Light grows between Tavrin's hands, and then they point at the heart. */
async function gather(turn: TavrinTurn, boss: Boss, fear: KintarValue): Promise<void> {
  const { position } = battler.volatile[0].container;
  const shoulders = boss.arms.map(arm => position.add(arm.position));
  boss.armRotate(true);
  const lights = shoulders.map(shoulder => {
    const reach = shoulder.extentOf(SOURCE);
    return new KintarSprite({
      alpha: 0,
      anchor: 0,
      frames: [content.ibbBeamcircle],
      metadata: { reach },
      objects: [
        new KintarSprite({ alpha: 0.6, anchor: 0, frames: [content.ibbBeamcircle], scale: 0.7, tint: 0xffffff }),
      ],
      position: shoulder,
      priority: 2,
      scale: 0,
    });
  });
  let ticks = 0;
  const grow = () => {
    const radius = Math.min(1.5 * ++ticks, 60);
    const size = (radius + (Math.sin(ticks / 2) * radius) / 8) / 40;
    for (const [index, light] of lights.entries()) {
      const way = KintarMath.ray(Math.round(boss.arms[index].rotation.value + 90), Number(light.metadata.reach));
      light.position.set(shoulders[index].add(way));
      light.scale.set(size);
      light.tint = soft(24 * ticks);
    }
  };
  renderer.on('tick', grow);
  const gone = lights.map(light => turn.show(light, true));
  const still = turn.atEnd(() => void renderer.off('tick', grow));
  for (const { alpha } of lights) void alpha.modulate(renderer, 600, 0.8);
  await fear.modulate(turn, 1250, 2);
  fear.value = 0;
  await turn.wait(
    Promise.all(
      boss.arms.map(({ rotation }, index) =>
        rotation.modulate(renderer, 200, aimed(rotation.value, shoulders[index].angleTo(SOURCE) - 90)),
      ),
    ),
  );
  fear.value = 1;
  still();
  for (const remove of gone) remove();
}

/** The same direction, told so that an arm turns there the shorter way. */
const aimed = (from: number, to: number): number => from + ((((to - from) % 360) + 540) % 360) - 180;

/** Tavrin takes from the player what there is. The number gets smaller, and never is nothing. */
function hurt(hp?: string): void {
  sounds.hurt.instance(renderer);
  void shake(2, 500);
  if (hp) battler.fakehp = hp;
}

async function drain(turn: TavrinTurn, ...steps: readonly (readonly [pause: number, hp: string])[]): Promise<void> {
  for (const [pause, hp] of steps) {
    await turn.pause(pause);
    hurt(hp);
  }
}

/** All buttons but one tremble along. The answer lets them fall out of the picture. */
function shakeButtons(fear: KintarValue): () => void {
  const buttons = battler.buttons.slice(0, 3);
  const places = buttons.map(({ position }) => position.clone());
  const move = () => {
    for (const button of buttons) jitter(button, fear.value);
  };
  renderer.on('tick', move);
  void events.on('battle-exit').then(() => {
    for (const [index, { gravity, offsets, position, velocity }] of buttons.entries()) {
      for (const value of [gravity, offsets[0], velocity]) value.set(0);
      position.set(places[index]);
    }
  });
  return () => {
    renderer.off('tick', move);
    for (const [index, { gravity, velocity }] of buttons.entries()) {
      velocity.set(index === 1 ? 1 : -1, -2);
      gravity.set(0, 0.35);
    }
  };
}
