// Crystals that hang in the air of a room that was built by mistake. They can be left alone.
import { sounds } from '#assets';
import { picture } from '#content/common';
import { flashTimes, held, pictureOf, type Scenes, say, whiteout } from '#content/common/stage';
import { FEET, KintarHitbox, KintarObject } from '#engine/scene';
import { choicer, instances, shake, sineWaver, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { plays } from '../stage/things';
import { foundryStates } from '../states';
import { foundryText } from '../text';

/**
 * Builds the crystals for the room and lets the player smash them by touching the hitbox laid over
 * the cluster. The saved `shardsmash` flag ties both halves together: it picks the layout when the
 * crystals are hung, and the tick handlers watch it to end the floating and take the hitbox away.
 * Smashing finds the crystals again by their tag.
 */
const text = foundryText.a_foundry;

const places = [
  { x: 240, y: 140 },
  { x: 251, y: 150 },
  { x: 230, y: 152 },
  { x: 243, y: 162 },
  { x: 256, y: 164 },
];
const floor = { left: 70, right: 270, top: 135, bottom: 195 };

const between = (least: number, most: number) => least + Math.random() * (most - least);
const somewhere = () => ({ x: between(floor.left, floor.right), y: between(floor.top, floor.bottom) });

/** The crystals float in a cluster, or lie about once the player has smashed them. */
export function hangShards(): void {
  const isSmashed = foundryStates.room('f_error').shardsmash;
  const start = renderer.time;
  for (const [number, place] of places.entries()) {
    // Only the flag is saved, not the places, so smashed crystals are scattered anew at each call.
    const position = isSmashed ? somewhere() : place;
    const shard = new KintarObject({
      metadata: { tags: ['ayoooooo'] },
      objects: [picture('iooFShard', { anchor: FEET, position: { y: isSmashed ? 0 : -12 } })],
      position,
      priority: position.y,
      rotation: isSmashed ? between(0, 360) : 0,
    });
    // Each crystal bobs a fifth of a cycle apart from the one before: number 3 gets 3 / 5 = 0.6.
    shard.on('tick', () => {
      if (!foundryStates.room('f_error').shardsmash)
        shard.offsets[0].y = sineWaver(start, 2000, -2, 2, number / places.length);
    });
    temporary(shard, 'main');
  }
  const cluster = new KintarHitbox({
    anchor: 0,
    metadata: plays('shard'),
    position: { x: 243, y: 152 },
    size: { x: 30, y: 20 },
  });
  if (!isSmashed) temporary(cluster, 'main');
  // The hitbox goes as soon as the flag is set, so the crystals can't be touched again.
  cluster.on('tick', () => {
    if (foundryStates.room('f_error').shardsmash) renderer.detach('main', cluster);
  });
}

async function smash(): Promise<void> {
  const { rise, stay } = flashTimes();
  await whiteout({ fall: 300, rise }, async () => {
    sounds.stab.instance(renderer);
    for (const { object: shard } of instances('main', 'ayoooooo')) {
      const place = somewhere();
      void shard.position.modulate(renderer, 1000, place, place);
      void shard.rotation.modulate(renderer, 1000, between(90, 360) * (Math.random() < 0.5 ? -1 : 1));
      // Takes back the 12 pixels by which the picture floated, so that it lies at its shard's own
      // position.
      pictureOf(shard).position.y = 0;
      shard.priority.value = place.y;
    }
    void shake(4, 800);
    await renderer.pause(stay);
  });
  await renderer.pause(1500);
}

/** Only a player who has bullied many thinks of breaking them. */
async function touchShards(): Promise<void> {
  await say(...text.shard1);
  if (SAVE.data.n.bully < 10) return;
  await say(...text.shard2());
  if (choicer.result !== 0) return say(...text.shard3);
  await say(...text.shard4);
  // Set before the flash, because the bobbing must stop before the crystals are laid on the floor.
  foundryStates.room('f_error').shardsmash = true;
  await smash();
  return say(...text.shard5());
}

export const shards = { shard: held(touchShards) } satisfies Scenes;
