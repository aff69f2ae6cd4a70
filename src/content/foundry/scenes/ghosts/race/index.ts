// Three electric snails race behind the fence, and the player cheers for the last of them. Sullimoop runs the races.
import { content, fInstruments, music, sounds } from '#assets';
import { type Camera, hush, lookAway, say, sayAbove, still } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation, type KintarCharacter, KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { antifreeze, choicer, player, reached, saver, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { foundryStates } from '../../../states';
import { foundryText } from '../../../text';
import { Cheering, mood } from './cheering';
import { FINISH, lanes, Racer } from './racer';

const text = foundryText.a_foundry;

const FEE = 10;
/** Pixels before the finish from which on a lost race counts as close. */
const CLOSE = 10;

const assets = new KintarInventory(
  content.iooFTronsnail1,
  content.iooFTronsnail2,
  content.iooFTronsnail3,
  content.asBoom,
  content.asDepower,
);
assets.name = 'snailAssets';

const isFirst = () => SAVE.data.n.state_foundry_thundersnail < 1;

/** Since Nereth has died before their eyes, the others let nobody win. */
const isHasty = () => SAVE.data.s.state_foundry_deathroom === 'f_snail';

export async function offerRace(letGo: () => void): Promise<void> {
  const host = foundryStates.room('f_snail').moopie!;
  host.face = ultimaFacer(host);
  await say(...(isFirst() ? text.moopsnail1() : text.moopsnail1i()));
  if (choicer.result !== 0) return say(...(isFirst() ? text.moopsnail2b : text.moopsnail2b0));
  const loading = Promise.all([assets.load(), content.amThundersnail.load()]);
  host.face = 'up';
  if (saver.gold < FEE) await say(...text.moopsnail2a);
  else saver.gold -= FEE;
  await say(...(isFirst() ? text.moopsnail3 : text.moopsnail3i));
  letGo();
  await lookAway(camera => race(host, loading, camera));
}

/** Unfolds the course over the track. */
async function unfold(): Promise<KintarAnimation> {
  const course = new KintarAnimation({
    active: true,
    position: { x: 20, y: 80 },
    priority: 76,
    resources: content.iooFThundertron,
  });
  // A player who watches stays where they can see something.
  course.on('tick', () => {
    player.position.x = Math.min(player.x, 320);
  });
  renderer.attach('main', course);
  let shown = 0;
  await renderer.when(() => {
    if (course.index !== shown) sounds.menu.instance(renderer).rate.value = course.index > 2 ? 2 : 1;
    shown = course.index;
    return reached(course, 12);
  });
  course.disable();
  return course;
}

/** Says how far the race is. Behind the words it is dark, so that they can be read among the lamps. */
function hangBoard(): { board: KintarObject; words: KintarText } {
  const words = new KintarText({
    anchor: 0,
    fill: 0xffffff,
    fontFamily: fInstruments,
    fontSize: 10,
  });
  const plate = new KintarRectangle({ anchor: 0, fill: 0x05070d });
  plate.on('tick', () => {
    const { x, y } = words.compute();
    plate.size.set(words.content ? { x: x + 14, y: y + 10 } : 0);
  });
  const board = new KintarObject({ objects: [plate, words], position: { x: 160, y: 50 }, priority: 1000 });
  renderer.attach('main', board);
  return { board, words };
}

async function countDown(words: KintarText): Promise<void> {
  const { a, b, c, d } = text.moopsnailX;
  for (const number of [a, b, c]) {
    words.content = number;
    sounds.menu.instance(renderer);
    await renderer.pause(1000);
  }
  words.content = d;
  void renderer.pause(2500).then(() => {
    if (words.content === d) words.content = '';
  });
}

async function race(host: KintarCharacter, loading: Promise<unknown>, camera: Camera): Promise<void> {
  const resume = hush();
  game.menu = false;
  const course = await unfold();
  const racers = lanes.map((lane, index) => new Racer(lane, index));
  const [first, second, hers] = racers;
  await antifreeze([loading, renderer.pause(500)]);
  for (const racer of racers) {
    void racer.popUp();
    await renderer.pause(500);
  }
  await renderer.pause(500);
  const { board, words } = hangBoard();
  await countDown(words);

  sounds.boom.instance(renderer).rate.value = 1.25;
  const song = music.thundersnail.instance(renderer);
  renderer.attach('main', ...racers.map(({ trail }) => trail));
  const haste = isHasty() ? 2 : 1;
  for (const [index, racer] of racers.entries()) racer.crawl(lanes[index].speed * (racer === hers ? 1 : haste));
  const cheering = new Cheering(hers, [first, second]);
  await renderer.when(() => racers.some(({ x }) => x >= FINISH));

  const hasWon = hers.x >= FINISH;
  const isClose = hers.x >= FINISH - CLOSE;
  cheering.end();
  song.stop();
  content.amThundersnail.unload();
  sounds.noise.instance(renderer);
  for (const racer of racers) racer.halt();
  words.content = text.moopsnailX.e;
  await renderer.when(() => game.movement);
  await still(async () => {
    await renderer.pause(2500);
    renderer.detach('main', board);

    const clearing = clear(racers, course);
    await renderer.pause(500);
    host.face = 'right';
    // The track is still seen under the box, and below it whoever watches.
    await sayAbove(...result(cheering.mood, isClose, hasWon));
    SAVE.data.n.state_foundry_thundersnail++;
    host.face = 'up';
    await camera.position.step(renderer, 3, player.position.clamp(...renderer.region));
    game.menu = true;
    resume();
    await clearing;
  });
  assets.unload();
}

/** Puts the snails away, one after the other, and then the course. */
async function clear(racers: readonly Racer[], course: KintarAnimation): Promise<void> {
  for (const racer of racers) {
    void racer.vanish();
    await renderer.pause(500);
  }
  renderer.detach('main', ...racers);
  sounds.depower.instance(renderer);
  await renderer.pause(280);
  const lights = [course, ...racers.map(({ trail }) => trail)];
  for (const [alpha, ms] of [
    [0, 100],
    [1, 150],
    [0, 80],
    [1, 70],
  ]) {
    for (const light of lights) light.alpha.value = alpha;
    await renderer.pause(ms);
  }
  renderer.detach('main', ...lights);
}

/** What Sullimoop has to say to it, and what he pays. Losing by a hair is worth the most. */
function result(state: number, isClose: boolean, hasWon: boolean): string[] {
  if (state === mood.flipped) return text.moopsnail4d;
  if (state === mood.hidden) return text.moopsnail4e;
  if (state === mood.gone) return text.moopsnail4f;
  // No advice helps against snails that let nobody win, so the last line is left out.
  if (!isClose) return isHasty() ? text.moopsnail4c.slice(0, -1) : text.moopsnail4c;
  saver.gold += hasWon ? 20 : 40;
  if (hasWon) SAVE.data.b.f_state_thundersnail_win = true;
  return hasWon ? text.moopsnail4a : text.moopsnail4b;
}
