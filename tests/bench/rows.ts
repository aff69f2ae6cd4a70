import { Container, Sprite, Texture } from 'pixi.js';
import { KintarImage } from '#engine/assets';
import { KintarHitbox, type KintarObject, KintarRenderer, KintarSprite } from '#engine/scene';

/** What is drawn, and how it goes one game tick on. */
export interface Scene {
  stage: Container;
  tick: () => void;
}

/** The same picture, moved by the engine and by PixiJS alone. */
export interface Row {
  engine: () => Scene;
  bare: () => Scene;
}

export const rows: Record<string, Row> = {
  '500 moving sprites with hitboxes': {
    engine: () => world(Array.from({ length: 500 }, (_, index) => mote(index))),
    bare: () => motes(500),
  },
};

export const image = new KintarImage(await drawDot());
await image.load();

const place = (index: number) => ({ x: (index * 37) % 300, y: (index * 53) % 220 });
/** Slow enough to stay on the canvas to the end. */
const drift = (index: number) => ({ x: Math.sin(index) / 20, y: Math.cos(index) / 20 });

/** The objects on a layer of the world, where somebody looks on every tick which hitboxes they run into. */
export function world(objects: KintarObject[]): Scene {
  const renderer = new KintarRenderer({
    auto: false,
    height: 480,
    layers: { main: [] },
    position: { x: 160, y: 120 },
    scale: 2,
    width: 640,
  });
  const player = new KintarHitbox({ position: 100, size: 16 });
  renderer.attach('main', ...objects);
  renderer.on('tick', () => renderer.detect(player, ...renderer.calculate('main')));
  return { stage: renderer.container, tick: () => renderer.tick() };
}

function mote(index: number): KintarSprite {
  const hitbox = new KintarHitbox({ anchor: 0, size: 16 });
  return new KintarSprite({
    anchor: 0,
    frames: [image],
    objects: [hitbox],
    position: place(index),
    velocity: drift(index),
  });
}

function motes(count: number): Scene {
  const texture = new Texture({ source: image.value });
  const sprites = Array.from(
    { length: count },
    (_, index) => new Sprite({ anchor: 0.5, position: place(index), texture }),
  );
  const ways = sprites.map((_, index) => drift(index));
  return {
    stage: new Container({ children: sprites, scale: 2 }),
    tick() {
      for (const [index, sprite] of sprites.entries()) {
        sprite.x += ways[index].x;
        sprite.y += ways[index].y;
      }
    },
  };
}

async function drawDot(): Promise<string> {
  const canvas = new OffscreenCanvas(16, 16);
  canvas.getContext('2d')!.fillRect(2, 2, 12, 12);
  return URL.createObjectURL(await canvas.convertToBlob());
}
