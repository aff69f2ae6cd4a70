import { content, music, ShaderFilter, shaders } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { directionalInput, player } from '#framework';
import { renderer } from '#game/core';

/** The vision covers all that stands in the room. Those who see it lie above it. */
export const VISION = 99_999;

/** After how many milliseconds the vision begins, and how long the player lies there at least. */
const STILL = 7000;
const LEAST = 3000;

interface Floor {
  /** What goes away with the room. */
  room: readonly KintarObject[];
  /** What plays in it. */
  songs: readonly (KintarInstance | null | undefined)[];
  /** What is seen besides, half in the vision and half in the room. */
  guests?: readonly (readonly [guest: KintarObject, alpha: number])[];
  /** Whether it is a night for visions. */
  isOpen?: boolean;
}

/** `hasWaited` without `hasSeen` means that the player got up just before the vision, or that there was none. */
interface Rest {
  hasSeen: boolean;
  hasWaited: boolean;
}

/** Turns the player onto their back, and gives what stands them up again. */
export function stretchOut(): () => void {
  player.face = 'right';
  const { anchor } = player.sprite;
  anchor.y = 0;
  player.rotation.value = -90;
  player.position.y -= 5;
  return () => {
    anchor.y = 1;
    player.rotation.value = 0;
    player.position.y += 5;
    player.face = 'up';
  };
}

/** Lies there until the player presses a direction. If they keep still, a vision, already loaded, covers the room. */
export async function lieStill(getUp: () => void, { isOpen = true, ...floor }: Floor): Promise<Rest> {
  const vision = prepareVision(floor);
  const rest: Rest = { hasSeen: false, hasWaited: false };
  let lying = true;
  void renderer.pause(STILL).then(() => {
    rest.hasWaited = true;
    if (!lying || !isOpen) return;
    rest.hasSeen = true;
    vision.rise();
  });
  await renderer.pause(LEAST);
  await directionalInput();
  lying = false;
  getUp();
  await vision.end();
  content.amSullichords.unload();
  return rest;
}

/** The old world, wavering, and slow chords, ready to take the place of the room and its music. */
function prepareVision({ guests = [], room, songs }: Omit<Floor, 'isOpen'>) {
  const depth = new KintarValue();
  const lights = room.map(({ alpha }) => [alpha, alpha.value] as const);
  const levels = songs.map(song => [song, song?.gain.value ?? 0] as const);
  const chords = music.sullichords.instance(renderer);
  chords.rate.value = chords.gain.value = 0;

  const waver = new ShaderFilter(shaders.waver, { widthBottom: 1 / 40, widthTop: 1 / 40 });
  const picture = new KintarSprite({
    alpha: 0,
    area: renderer.area,
    filters: [waver],
    frames: [content.ieHomeworld],
    position: renderer.resolve({ x: 0, y: 0 }),
    priority: VISION,
    scale: 0.5,
  });
  const blend = () => {
    for (const [alpha, most] of lights) alpha.value = most * (1 - depth.value);
    for (const [{ alpha }, most] of guests) alpha.value = most * depth.value;
    for (const [song, level] of levels) song?.gain.set(level * (1 - depth.value));
    picture.alpha.value = depth.value;
    chords.gain.value = 0.8 * depth.value;
    waver.uniforms.phase += 0.0025;
  };
  renderer.attach('main', picture.on('tick', blend), ...guests.map(([guest]) => guest));

  return {
    rise() {
      chords.rate.value = 1;
      void depth.modulate(renderer, 7000, 1);
    },
    async end() {
      await depth.modulate(renderer, 2500 * depth.value, 0);
      blend();
      chords.stop();
      renderer.detach('main', picture, ...guests.map(([guest]) => guest));
    },
  };
}
