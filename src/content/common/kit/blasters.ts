// Cooking pots that glide in, open up and fire a beam across the screen.
import { content, soundOpts, sounds } from '#assets';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarMath, KintarValue, type PlainPoint, type PointLike } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarRectangle } from '#engine/scene';
import { reached, shake } from '#framework';
import { renderer } from '#game/core';
import { type BoneState, turnOf } from './bones';
import type { Turn } from './turn';

/** Whether the sounds of an arriving and of a firing pot may be played: several in the same tick make only one. */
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

/** Lets one come, fire, and be thrown back out of the picture. Done when it is gone. */
export async function sendBlaster(turn: Turn, options: BlasterOptions): Promise<void> {
  const { aim, charge = 350, factor = 1, from, move = 350, to } = options;
  const { blaster, head, power } = createBlaster(turn, options);
  let isGone = false;
  const heard = playTogether('sound1', sounds.specin);
  // When the turn ends early, the sounds stop. Those of a pot that is already gone may fade out.
  turn.atEnd(() => {
    if (!isGone) for (const sound of heard) sound.stop();
  });
  const leave = turn.show(blaster, true);

  const place = { x: to.x ?? from.x, y: to.y ?? from.y };
  await Promise.all([
    blaster.position.modulate(turn, move / factor, place, place),
    blaster.rotation.modulate(turn, move / factor, aim, aim),
  ]);
  await turn.pause(charge / factor);
  head.enable();
  await turn.when(() => reached(head, 3));

  heard.push(...playTogether('sound2', sounds.specout, beamVoice));
  void power.modulate(turn, 200 / factor, 1);
  blaster.size.y = 1000;
  blaster.gravity.set(KintarMath.ray(aim - 90, 1));
  void shake(2, 1000);
  await turn.when(() => Math.abs(blaster.x - 160) > 320 || Math.abs(blaster.y - 120) > 240);
  blaster.size.y = 0;
  await power.modulate(turn, 500 / factor, 0);
  isGone = true;
  leave();
}

/** For the patterns of modifications: the same as `sendBlaster`, but ended by `state`. */
export async function osbrBlaster(state: BoneState, options: BlasterOptions): Promise<void> {
  const turn = turnOf(state, 5);
  await turn.follow([() => sendBlaster(turn, options)]);
  turn.end();
}

/** One with its mouth shut. `power` widens its beam. */
function createBlaster(
  turn: Turn,
  { damage = turn.damage, factor = 1, from, osbrick = true, rotation, scale = 1 }: BlasterOptions,
) {
  const start = renderer.time;
  const power = new KintarValue();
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
    const width = power.value + 0.2 * KintarMath.wave((((renderer.time - start) * factor) % 200) / 200);
    beam.alpha.value = power.value;
    beam.scale.x = width;
    haze.alpha.value = power.value / 2;
    haze.scale.x = width * (0.9 + 0.2 * Math.random());
    blaster.size.x = 18 * width;
    // Frames 4 and 5 repeat while the beam lasts.
    if (head.index === 6) head.index = 4;
    // The beam hurts only from its third tick on, so that the player sees it coming.
    if (blaster.size.y > 0 && ++ticksSeen === 3) blaster.metadata.bullet = true;
  });
  return { blaster, head, power };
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
