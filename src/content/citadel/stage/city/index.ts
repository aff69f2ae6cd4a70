// The city behind the rooms that look out on it: five rows of houses, and ships between them.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content } from '#assets';
import { hasGoneOnKilling, haveAllGone, isKillingRoute } from '#content/common/story/run';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { saver } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { Ship } from './ship';

/** The rooms from which it is seen, and how far along the way through the city they begin. */
export const cityRooms: Readonly<Record<string, number>> = {
  c_elevator1: -320,
  c_courtyard: 1640,
  c_orvald_front: 2640,
  c_story: 2640,
};
/** Through a window one sees the houses in the distance, which stand lower than it otherwise. */
const RISE = 100;
const isFar = (row: number) => row < 3;

/** A player who has walked the whole way has seen each row from end to end. */
const WAY = 4280;

/** From the farthest to the nearest. */
const plans = [
  { width: 400, shade: 0x1f1f1f, lit: content.iooCCity1, dark: content.iooCCity1dark, top: -120, ships: [0, 1, 2, 3] },
  { width: 480, shade: 0x4f4f4f, lit: content.iooCCity2, dark: content.iooCCity2dark, top: -100, ships: [4, 5, 6, 7] },
  { width: 640, shade: 0x7f7f7f, lit: content.iooCCity3, dark: content.iooCCity3dark, top: -80, ships: [8, 9, 10, 11] },
  { width: 960, shade: 0xafafaf, lit: content.iooCCity4, dark: content.iooCCity4dark, top: 0, ships: [] },
  { width: 1600, shade: 0xdfdfdf, lit: content.iooCCity5, dark: content.iooCCity5dark, top: 0, ships: [] },
];

type Mood = 'calm' | 'dark' | 'alarmed';

function moodOf(): Mood {
  if (isKillingRoute()) return SAVE.data.b.armaloop ? 'alarmed' : 'dark';
  return hasGoneOnKilling() || haveAllGone() ? 'dark' : 'calm';
}
/** How fast the ships fly. */
const paces = { alarmed: 2, calm: 1, dark: 0 };

/** The alarm swells once in four seconds. */
const ALARM = 120;

const tints: Readonly<Record<Mood, (shade: number) => number>> = {
  alarmed: shade =>
    KintarImageUtils.gradient(shade + 0x200000, 0xff0000, KintarMath.wave((saver.time % ALARM) / ALARM) / 4),
  calm: shade => shade + 0x20,
  dark: shade => KintarImageUtils.gradient(0, shade, 0.25),
};

const rows = plans.map(({ lit, ships, top, ...plan }, index) => ({
  ...plan,
  lit,
  ships: ships.map((ship, place) => new Ship(ship, index, place, top)),
  picture: new KintarSprite({ anchor: { x: -1, y: 0 }, frames: [lit], offsets: [0], position: { y: 120 } }),
}));
for (const { picture, ships } of rows) picture.attach(...ships);

export const city = new KintarObject({
  area: renderer.area,
  filters: [new AdvancedBloomFilter({ bloomScale: 0.2, brightness: 1, quality: 10, threshold: 0 })],
  objects: rows.map(({ picture }) => picture),
  priority: 99999,
});
city.on('tick', () => {
  if (!(game.room in cityRooms)) {
    renderer.detach('base', city);
    return;
  }
  const way = (cityRooms[game.room] + game.camera.position.clamp(...renderer.region).x - 160) / WAY;
  const mood = moodOf();
  const tremble = () => (mood === 'alarmed' ? (Math.random() - 0.5) / 2 : 0);
  const rise = game.room === 'c_orvald_front' ? RISE : 0;
  for (const [index, { dark, lit, picture, shade, ships, width }] of rows.entries()) {
    picture.frames[0] = mood === 'dark' ? dark : lit;
    picture.tint = tints[mood](shade);
    picture.position.set(way * (320 - width), 120 - (isFar(index) ? rise : 0));
    picture.offsets[0].set(tremble(), tremble());
    for (const ship of ships) ship.fly(width, paces[mood]);
  }
});
