// A letter to a player who has brought everybody home. Its pages turn with the music.
import { content, music } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { fadeAway, fadeOut } from '../../stage';

/** Eight beats of the song, at 56 a minute. */
const PHRASE = (60_000 / 56) * 8;
const ROW = 20;

interface Page {
  rows: readonly string[];
  y: number;
  /** When it begins to come and to go, counted from the song's first note, and how long either takes. */
  from: number;
  until: number;
  fade: number;
}

function pages(): Page[] {
  const { extra, general } = systemsText;
  const farewell = extra.real2.replace('$(x)', () => SAVE.data.s.name || general.mystery1);
  return [
    ...extra.real1.map((rows, i) => ({ rows, y: 180, from: PHRASE * i + 1500, until: PHRASE * (i + 1), fade: 1333 })),
    { rows: [farewell], y: 200, from: PHRASE * 8.5, until: PHRASE * 10.25, fade: 2667 },
  ];
}

/** Lets a page drift in from the left, and out to the right. */
async function turn({ rows, y, from, until, fade }: Page): Promise<void> {
  const over = renderer.pause(until);
  await renderer.pause(from);
  const page = new KintarObject({
    alpha: 0,
    fill: 0xffffff,
    fontFamily: content.fKorrisoft,
    fontSize: 16,
    objects: rows.map((row, i) => new KintarText({ anchor: 0, content: row, position: { y: ROW * i } })),
    position: { y },
  });
  let side = -1;
  page.on('pre-render', () => {
    page.position.x = 160 + side * KintarMath.bezier(page.alpha.value, 20, 0, 0);
  });
  renderer.attach('menu', page);
  await Promise.all([page.alpha.modulate(renderer, fade, 1), over]);
  side = 1;
  await fadeAway(page, fade, 'menu');
}

export async function showLetter(): Promise<void> {
  const desk = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ieReal],
    position: { x: 160, y: 80 },
    scale: 1 / 8,
  });
  renderer.attach('menu', desk);
  await desk.alpha.modulate(renderer, 3000, 1);
  await renderer.pause(1500);
  const song = music.newworld.instance(renderer);
  for (const page of pages()) void turn(page);
  await renderer.pause(PHRASE * 10.5);
  await Promise.all([fadeAway(desk, 3000, 'menu'), fadeOut(song, 3000)]);
}
