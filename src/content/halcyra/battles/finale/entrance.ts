// How Vexalon's second form comes on stage: as a dark shape between two lamps, until all the light is on.
import { AlphaFilter } from 'pixi.js';
import { content, music, sounds } from '#assets';
import { hasGoneOnKilling } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, type KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, fader } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { type Dancer, dancerOf } from './figure';

const HP = 400;

const text = halcyraText.b_opponent_vexalon1;

const say = (lines: readonly string[]): Promise<void> =>
  battler.monster(false, { x: 160, y: 128 }, battler.bubbles.vxo, ...lines);

/** Smoke rolls away from the middle of the floor and rises, so that Vexalon's shape is seen in front of it. */
function smoke(stage: KintarObject): void {
  const cloud = new KintarSprite({
    acceleration: 0.9,
    anchor: FEET,
    frames: [content.iooAStagecloud],
    position: { y: 120 },
    velocity: { x: (1 + 2 * Math.random()) * (Math.random() < 0.5 ? -1 : 1) },
  });
  cloud.on('tick', () => {
    cloud.priority.value++;
    cloud.scale.set(cloud.scale.x + 0.04);
  });
  stage.attach(cloud);
  void cloud.alpha.modulate(renderer, 2000, 0, 0).then(() => stage.detach(cloud));
}

/** Two lamps come down, and go on with a bang. */
async function lightStage(): Promise<KintarObject> {
  const lamps = [-1, 1].map(
    side =>
      new KintarAnimation({
        position: { x: 140 * side },
        resources: content.iooAStagelight,
        scale: { x: -side, y: 1 },
      }),
  );
  const stage = new KintarObject({ objects: lamps, position: { x: 160, y: -45 }, priority: -10 });
  battler.overlay.attach(stage);
  void stage.position.modulate(renderer, 1650, { y: 0 });
  sounds.noise.instance(renderer);
  await renderer.pause(850);
  for (const lamp of lamps) lamp.index = 1;
  sounds.noise.instance(renderer);
  let ticks = 0;
  stage.on('tick', () => {
    if (ticks++ % 6 === 0) smoke(stage);
  });
  return stage;
}

/** All Vexalon's parts come into view as one picture. */
async function appear({ container }: BattleEntry): Promise<void> {
  const { area } = container;
  const veil = new AlphaFilter({ alpha: 0 });
  container.area = renderer.area;
  container.filters.push(veil);
  const light = new KintarValue();
  const follow = () => void (veil.alpha = light.value);
  container.on('tick', follow);
  await light.modulate(renderer, 1000, 1);
  container.off('tick', follow);
  container.filters = container.filters.filter(filter => filter !== veil);
  container.area = area;
}

/** Stretches Vexalon out between his cables. */
export function hangUp({ face, pose }: Dancer): void {
  Object.assign(pose, { leftArmIndex: 8, leftLegIndex: 5, rightArmIndex: 8, rightLegIndex: 5 });
  face.index = 23;
}

/** Brings Vexalon on stage. `flash` is the white that covers the moment in which the light goes on. */
export async function fancyIntro(flash: KintarRectangle = fader({ fill: 0xffffff, priority: 10 })): Promise<void> {
  const isDoomed = hasGoneOnKilling();
  const stage = await lightStage();
  const opponent = battler.opponentRegistry.of('vexalon2');
  const host = battler.volatile[battler.add(opponent, { x: 160, y: 120 })];
  const figure = dancerOf(host);
  host.hp = opponent.hp = HP;
  host.flirted = SAVE.data.b.flirt_vexalon;
  figure.tint = 0;
  if (isDoomed) hangUp(figure);
  await appear(host);
  await renderer.pause(1000);

  const song = isDoomed ? undefined : music.ohmy.instance(renderer);
  await say(text.turnTalk4());
  await flash.alpha.modulate(renderer, 300, 1);
  battler.overlay.detach(stage);
  figure.tint = 0xffffff;
  void song?.gain.modulate(renderer, 450, 0).then(() => song.stop());
  sounds.upgrade.instance(renderer);
  await renderer.pause(300);
  await flash.alpha.modulate(renderer, 300, 0);
  renderer.detach('menu', flash);

  await renderer.pause(1000);
  SAVE.flag.b[isDoomed ? 'gloves' : 'legs'] = true;
  await say(text.turnTalk5());
  battler.alpha.value = 1;
}
