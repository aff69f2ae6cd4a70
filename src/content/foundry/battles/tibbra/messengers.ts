// Small spiders walk in from the right and bring Tibbra something: what is served next, or a telegram.
import { content } from '#assets';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, sineWaver } from '#framework';
import { events, renderer } from '#game/core';

const DOOR = 325;
const PLACE = 260;

interface Messenger {
  spider: KintarAnimation;
  leave: () => Promise<void>;
}

/** It comes within so many milliseconds, stops, and goes as fast as it came. */
async function enter(load: KintarObject, ms: number): Promise<Messenger> {
  const spider = new KintarAnimation({
    active: true,
    anchor: FEET,
    objects: [load],
    position: { x: DOOR, y: 123 },
    resources: content.ibcTibbraSpider,
  });
  renderer.attach('menu', spider);
  battler.garbage.push(['menu', spider]);
  await spider.position.modulate(renderer, ms, { x: 280 }, { x: PLACE });
  spider.reset();
  return {
    spider,
    async leave() {
      spider.enable();
      await spider.position.modulate(renderer, ms, { x: 280 }, { x: DOOR });
      renderer.detach('menu', spider);
    },
  };
}

const pastries = [content.ibbSpider, content.ibbCrossiant, content.ibbDonut, content.ibbCupcake];

/** By turn, the pictures on the sign that announces the next attack: indexes of `pastries`. */
const signs = [[0], [0], [3], [0, 1], [0, 1], [0, 1], [3], [0, 2], [1, 2], [0, 1, 2], [3]];

/** Holds up a sign until the player has chosen what to do. */
export async function announce(turn: number): Promise<void> {
  const served = signs[turn];
  if (!served) return;
  const chosen = events.on('choice');
  const icons = new KintarObject({
    alpha: 0,
    objects: served.map(
      (pastry, index) =>
        new KintarSprite({
          anchor: 0,
          frames: [pastries[pastry]],
          position: { x: (index - served.length / 2 + 0.5) * 12.5 },
          scale: 0.5,
        }),
    ),
    position: { y: -34 },
  });
  const sign = new KintarAnimation({
    anchor: FEET,
    objects: [icons],
    position: { x: -1, y: -4 },
    resources: content.ibcTibbraSpiderSign,
  });
  sign.on('tick', () => {
    const end = sign.reverse ? 0 : sign.frames.length - 1;
    if (!sign.active || sign.index !== end) return;
    sign.disable();
    icons.alpha.value = sign.reverse ? 0 : 1;
  });
  const { leave } = await enter(sign, 500);
  sign.enable();
  await chosen;
  if (sign.index > 0) {
    icons.alpha.value = 0;
    sign.reverse = true;
    sign.enable();
    await renderer.when(() => sign.index === 0);
  }
  await leave();
}

/** Brings a telegram, and goes when the box gets narrower. */
export async function deliverTelegram(): Promise<void> {
  const start = renderer.time;
  const telegram = new KintarSprite({
    anchor: 1,
    frames: [content.ibcTibbraSpiderTelegram],
    position: { x: -1, y: -4 },
  });
  telegram.on('tick', () => {
    telegram.rotation.value = sineWaver(start, 3000, 10, -10);
  });
  const width = box.sx;
  const { leave } = await enter(telegram, 1400);
  void renderer.when(() => box.sx < width).then(leave);
}
