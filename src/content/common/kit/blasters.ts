// Skulls that glide in, open up and fire a beam across the screen.
import { content, soundOpts, sounds } from '#assets';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarMath, KintarValue, type PlainPoint, type PointLike } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarRectangle } from '#engine/scene';
import { reached, shake } from '#framework';
import { renderer } from '#game/core';
import type { BoneState } from './bones';

/** Whether one that comes, and one that fires, is heard: several at once sound like one. */
export const osbrState = { sound1: true, sound2: true };

/** What is heard when a beam breaks out. */
export const beamVoice = new KintarDaemon(content.avTavrin3, soundOpts(0.75, 1.2));

const HAZE = 0x59d1d6;

export interface BlasterOptions {
  /** Where it comes from, and how it is turned there. */
  from: PlainPoint;
  rotation: number;
  /** Where it goes, and how it is turned when it fires: 0 down, 90 to the left, 180 up, -90 to the right. */
  to: Partial<PlainPoint>;
  aim: number;
  scale?: PointLike;
  /** Milliseconds on its way, and until it opens. */
  move?: number;
  charge?: number;
  /** Leaves the player 1 HP at least. */
  osbrick?: boolean;
  damage?: number;
  /** A factor on its speed. */
  factor?: number;
}

/** Lets one come, fire, and be thrown back out of the picture. Done when it is gone, or when the state has ended. */
export async function osbrBlaster(state: BoneState, options: BlasterOptions): Promise<void> {
  if (state.d) return;
  const { aim, charge = 350, factor = 1, from, move = 350, to } = options;
  const { blaster, head, heard, power } = createBlaster(state, options);
  heard.push(...playTogether('sound1', sounds.specin));
  renderer.attach('menu', blaster);

  const place = { x: to.x ?? from.x, y: to.y ?? from.y };
  await Promise.all([
    blaster.position.modulate(renderer, move / factor, place, place),
    blaster.rotation.modulate(renderer, move / factor, aim, aim),
  ]);
  if (!state.d) await renderer.pause(charge / factor);
  if (state.d) return;
  head.enable();
  await renderer.when(() => state.d || reached(head, 3));
  if (state.d) return;

  heard.push(...playTogether('sound2', sounds.specout, beamVoice));
  void power.modulate(renderer, 200 / factor, 1);
  blaster.size.y = 1000;
  blaster.gravity.set(KintarMath.ray(aim - 90, 1));
  void shake(2, 1000);
  await renderer.when(() => state.d || Math.abs(blaster.x - 160) > 320 || Math.abs(blaster.y - 120) > 240);
  if (state.d) return;
  blaster.size.y = 0;
  await power.modulate(renderer, 500 / factor, 0);
  renderer.detach('menu', blaster);
}

/** One with its mouth shut. `power` widens its beam, `heard` is what falls silent when the state ends. */
function createBlaster(
  state: BoneState,
  { damage = 5, factor = 1, from, osbrick = true, rotation, scale = 1 }: BlasterOptions,
) {
  const start = renderer.time;
  const power = new KintarValue();
  const heard: KintarInstance[] = [];
  const ray = { alpha: 0, anchor: { x: 0, y: -1 } };
  const beam = new KintarRectangle({ ...ray, fill: 0xffffff, size: { x: 20, y: 1000 } });
  const head = new KintarAnimation({ anchor: 0, resources: content.ibbSpecatk });
  // Steam around what hurts.
  const haze = new KintarRectangle({ ...ray, fill: HAZE, priority: -1, size: { x: 30, y: 1000 } });
  const blaster = new KintarHitbox({
    anchor: { x: 0, y: -1 },
    metadata: { bullet: false, damage, osbrick },
    objects: [beam, head, haze],
    position: from,
    rotation,
    scale,
    size: { x: 1, y: 0 },
  });
  let ticksSeen = 0;
  blaster.on('tick', () => {
    if (state.d) {
      renderer.detach('menu', blaster);
      for (const sound of heard) sound.stop();
      return;
    }
    const width = power.value + 0.2 * KintarMath.wave((((renderer.time - start) * factor) % 200) / 200);
    beam.alpha.value = power.value;
    beam.scale.x = width;
    haze.alpha.value = power.value / 2;
    haze.scale.x = width * (0.9 + 0.2 * Math.random());
    blaster.size.x = 18 * width;
    // It goes on roaring.
    if (head.index === 6) head.index = 4;
    // The eye gets a moment more than the beam needs.
    if (blaster.size.y > 0 && ++ticksSeen === 3) blaster.metadata.bullet = true;
  });
  return { blaster, head, heard, power };
}

/** Plays what belongs to one moment of a blaster, unless another one's is heard in this tick. */
function playTogether(moment: keyof typeof osbrState, ...voices: KintarDaemon[]): KintarInstance[] {
  if (!osbrState[moment]) return [];
  osbrState[moment] = false;
  void renderer.on('tick').then(() => {
    osbrState[moment] = true;
  });
  return voices.map(voice => voice.instance(renderer));
}
