import { Graphics } from 'pixi.js';
import { sounds } from '#assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';

export interface DustOptions {
  /** The pixels that go in a tick. */
  rate?: number;
  /** Which colors turn to dust; by default the light ones that outline a figure. */
  filter?: (color: number) => boolean;
  /** Called whenever rows of the picture have gone, with their number. */
  handler?: ((rows: number) => void) | null;
}

/** A kind of speck: how long it flies and how bright it is, and the dots that it falls apart into, as its life ebbs. */
interface Kind {
  life: number;
  alpha: number;
  stages: readonly [
    from: number,
    dots: readonly (readonly [x: number, y: number, width?: number, height?: number])[],
  ][];
}

const dot = [[0, 0]] as const;
const plus = (reach: number) =>
  [
    [0, -reach],
    [-reach, 0],
    [reach, 0],
    [0, reach],
  ] as const;
const cross = (reach: number) =>
  [
    [-reach, -reach],
    [reach, -reach],
    [-reach, reach],
    [reach, reach],
  ] as const;

const kinds: readonly Kind[] = [
  { life: 12, alpha: 1, stages: [[0, dot]] },
  {
    life: 15,
    alpha: 0.85,
    stages: [
      [0.6, dot],
      [0.3, plus(1)],
      [
        0.15,
        [
          [0, -2, 1, 2],
          [-2, 0, 2, 1],
          [1, 0, 2, 1],
          [0, 1, 1, 2],
        ],
      ],
      [0, plus(2)],
    ],
  },
  {
    life: 18,
    alpha: 0.7,
    stages: [
      [0.6, dot],
      [0.3, cross(1)],
      [0.15, [...cross(1), ...cross(2)]],
      [0, cross(2)],
    ],
  },
];

/** All specks of a kind and color that have left in the same tick. They fade and slow down together. */
interface Cloud {
  kind: Kind;
  color: number;
  age: number;
  /** The part that is left of their speed. */
  pace: number;
  /** The place of each speck, and its way in a tick. */
  specks: [x: number, y: number, dx: number, dy: number][];
}

const chances = [
  [kinds[0], 8],
  [kinds[1], 1],
  [kinds[2], 1],
] as const;

const isLight = (color: number): boolean => [0, 8, 16].every(shift => ((color >> shift) & 0xff) >= 0xd0);

/** Turns a sprite to dust from the top down. The last specks may fly on when that is done. */
export async function vaporize(sprite: KintarSprite, options: DustOptions = {}): Promise<void> {
  sounds.goodbye.instance(renderer);
  await crumble(sprite, options);
}

/** A figure that has no picture of its own goes with all its parts at once. */
async function crumble(sprite: KintarSprite, options: DustOptions): Promise<void> {
  const { filter = isLight, handler = null, rate = 4 } = options;
  const pixels = sprite.read();
  const { x: width, y: height } = sprite.compute();
  if (!pixels.length) {
    const parts = sprite.objects.filter(part => part instanceof KintarSprite);
    await Promise.all(parts.map(part => crumble(part, options)));
    return;
  }

  const scale = new KintarPoint(Math.abs(sprite.scale.x), Math.abs(sprite.scale.y));
  const crop = sprite instanceof KintarAnimation ? sprite.subcrop : sprite.crop;
  const picture = { filter, pixels, scale, width };
  const clouds = stir(picture, 0);
  const rows = rate / scale.y;
  let row = 0;
  drift(sprite, clouds, () => row >= height);
  await new Promise<void>(resolve => {
    const erase = () => {
      const gone = Math.min(rows, height - row);
      row += gone;
      crop.top += gone;
      // What is left of the picture stays where it is.
      sprite.position.y += ((1 - sprite.anchor.y) / 2) * gone * scale.y;
      handler?.(gone);
      if (row < height) {
        clouds.push(...stir(picture, Math.floor(row)));
        return;
      }
      renderer.off('tick', erase);
      resolve();
    };
    renderer.on('tick', erase);
  });
}

interface Picture {
  filter: (color: number) => boolean;
  pixels: Uint8ClampedArray;
  scale: KintarPoint;
  width: number;
}

/** Turns a row of a picture to specks, one for each pixel of the screen. */
function stir({ filter, pixels, scale, width }: Picture, row: number): Cloud[] {
  const clouds = new Map<string, Cloud>();
  for (let column = 0; column < width; column += 1 / scale.x) {
    const [red, green, blue, alpha] = pixels.subarray(4 * (row * width + Math.floor(column)));
    const color = (red << 16) | (green << 8) | blue;
    if (alpha === 0 || !filter(color)) continue;
    const kind = KintarMath.weigh(chances, Math.random());
    const key = `${color} ${kind.life}`;
    const cloud = clouds.get(key) ?? { age: 0, color, kind, pace: 1, specks: [] };
    clouds.set(key, cloud);
    const { x, y } = KintarMath.ray(Math.round((Math.random() - 0.5) * 50) - 90, 0.5 + Math.random() * 3);
    cloud.specks.push([column * scale.x, row * scale.y, x * scale.x, y * scale.y]);
  }
  return [...clouds.values()];
}

/** Lets the specks fly, as long as there are any or more are to come. */
function drift(sprite: KintarSprite, clouds: Cloud[], isLast: () => boolean): void {
  const graphics = new Graphics();
  const layer = new KintarObject({ scale: new KintarPoint(1).divide(sprite.scale.abs()) });
  layer.container.addChild(graphics);
  // The picture's first place, from which the sprite moves on.
  const corner = sprite.compute().multiply(sprite.anchor.add(1)).divide(-2);
  const start = sprite.position.clone();
  layer.on('tick', () => {
    layer.position.set(start.subtract(sprite.position).divide(sprite.scale).add(corner));
    graphics.clear();
    for (const cloud of clouds) draw(graphics, cloud);
    for (let index = clouds.length - 1; index >= 0; index--)
      if (++clouds[index].age >= clouds[index].kind.life) clouds.splice(index, 1);
    if (clouds.length || !isLast()) return;
    sprite.detach(layer);
    graphics.destroy();
  });
  sprite.attach(layer);
}

function draw(graphics: Graphics, cloud: Cloud): void {
  const { age, color, kind, specks } = cloud;
  const life = 1 - age / kind.life;
  const [, dots] = kind.stages.find(([from]) => life > from)!;
  if (life <= 0.6 && life > 0.3) cloud.pace /= 2;
  for (const speck of specks) {
    const [x, y, dx, dy] = speck;
    speck[0] += dx * cloud.pace;
    speck[1] += dy * cloud.pace;
    for (const [left, top, width = 1, height = 1] of dots) graphics.rect(x + left, y + top, width, height);
  }
  graphics.fill({ alpha: life * kind.alpha, color });
}
