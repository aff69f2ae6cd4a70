// Between the last puzzle and the hill it rains spears, on three of four columns at a time. The fourth one is safe.
import { content, music, musicConvolver, musicFilter, sounds } from '#assets';
import { picture } from '#content/common';
import { comesTo, lookAway, sayBelow, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import { FEET, KintarHitbox, KintarObject, type KintarSprite } from '#engine/scene';
import { battler, player, shake, temporary, world } from '#framework';
import { events, game, renderer, rng, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { Captain } from '../../stage/captain';
import { dodgeVolley, stabbie } from '../../stage/spears';
import { foundryStates } from '../../states';
import { isCaptainGrave } from '../../story';
import { foundryText } from '../../text';
import { meetAtPit } from './pit';

const text = foundryText.a_foundry;

const START = { x: 240, y: 130 };
/** On the wall above the road, where Nereth can be seen whole. */
const WALL = 55;
const WIDTH = 20;
/** Where the first of the four columns is: on the screen, for the signs, and in the room, for the spears. */
const SIGNS = 130;
const columns = () => (game.room === 'f_prespear' ? 210 : 130);

export async function awaitRain(): Promise<void> {
  const memory = foundryStates.room('f_prespear');
  if (SAVE.data.n.plot >= at.bimmHanging || isKillingRoute() || memory.rains) return;
  if (!(await comesTo(() => player.x >= 210))) return;
  memory.rains = true;
  game.menu = false;
  await still(meetInRain);
}

async function meetInRain(letGo: () => void): Promise<void> {
  game.music?.stop();
  musicConvolver.value = musicFilter.value = 0;
  await player.walk(renderer, 3, { x: START.x });
  player.face = 'left';
  const release = holdCamera();
  const left = raiseFence();
  await renderer.pause(1000);

  await lookAway(async camera => {
    const captain = new Captain({ x: START.x, y: 0 }, 'down');
    player.face = 'up';
    void camera.look(700, { y: 120 });
    await captain.march(2, 6, `down ${WALL}`);
    await renderer.pause(1250);
    world.cutscene_override = true;
    await sayBelow(...(isCaptainGrave() ? text.run1x : text.run1));
    void camera.lookBack(700);
    await captain.march(2, 6, 'up 0');
    renderer.detach('main', captain.figure);
  });

  const song = music.nerethfast.instance(renderer);
  letGo();
  await pour();
  left();
  release();
  await meetAtPit(song);
}

/** The signs of where it will hit stand on the screen, so that mustn't move sideways. */
function holdCamera(): () => void {
  const { region } = rooms.of('f_prespear');
  const [min, max] = region;
  const middle = { x: START.x };
  region[0] = { ...min, ...middle };
  region[1] = { ...max, ...middle };
  renderer.region = [
    { ...renderer.region[0], ...middle },
    { ...renderer.region[1], ...middle },
  ];
  return () => {
    region[0] = min;
    region[1] = max;
  };
}

/** Spears bar the way back, whenever the player enters the room. Gives a function that ends this. */
function raiseFence(): () => void {
  const raise = () => {
    if (game.room !== 'f_prespear') return;
    const fence = { position: { x: 180, y: 100 }, size: { x: WIDTH, y: 60 } };
    temporary(new KintarHitbox({ metadata: { barrier: true }, ...fence }), 'below');
    void stabbie(true, ...[100, 120, 140].map(y => ({ x: 180, y })));
  };
  raise();
  events.on('teleport', raise);
  return () => events.off('teleport', raise);
}

/** Spears fall more and more often, until the player is at the end of the road. */
async function pour(): Promise<void> {
  const interval = new KintarValue(1600);
  void interval.modulate(renderer, 30_000, 800);
  const clock = { last: renderer.time - 800 };
  await renderer.when(subtick => {
    if (subtick || !game.movement || battler.active) return false;
    if (game.room === 'f_corner') return player.y >= 220;
    if (renderer.time - clock.last > interval.value) void throwFour(clock);
    return false;
  });
}

async function throwFour(clock: { last: number }): Promise<void> {
  clock.last = renderer.time;
  const { room } = game;
  const gap = rng.overworld.int(4);
  for (let column = 0; column < 4; column++) if (column !== gap) void warn(SIGNS + WIDTH * column);
  sounds.arrow.instance(renderer);
  await renderer.pause(800);
  if (game.room !== room || battler.active) return;

  const x = columns();
  const [min, max] = renderer.region;
  const spears = [0, 1, 2, 3].map(column =>
    picture('iooFSpear', {
      alpha: column === gap ? 0 : 1,
      anchor: FEET,
      position: { x: WIDTH * column },
    }),
  );
  const volley = new KintarObject({
    metadata: { shiftable: true },
    objects: spears,
    position: { x, y: player.position.clamp(min, max).y - 120 },
    velocity: { y: 16 },
  });
  temporary(volley, 'main');
  await renderer.when(() => game.room !== room || volley.y >= player.y);
  volley.velocity.y = 0;
  if (game.room !== room) return;
  if (battler.active) {
    renderer.detach('main', volley);
    return;
  }
  volley.position.y = player.y;
  void land(volley, spears);
  if (!game.movement || Math.abs(player.x - (x + WIDTH * gap)) <= 10) return;
  clock.last = Infinity;
  await dodgeVolley();
  clock.last = renderer.time;
}

/** A ring at the top of the screen grows and turns where a spear will come down. The free column stays dark. */
async function warn(x: number): Promise<void> {
  const rotation = 360 * Math.random();
  const ring = picture('iooFSpearSpawn', { active: true, anchor: 0, position: { x, y: 10 }, rotation, scale: 0.5 });
  void ring.rotation.modulate(renderer, 1000, rotation + 120);
  void ring.scale
    .modulate(renderer, 700, { x: 1.5, y: 1.5 })
    .then(() => ring.scale.modulate(renderer, 400, { x: 0, y: 0 }));
  renderer.attach('menu', ring);
  await ring.alpha.modulate(renderer, 1000, 1, 0);
  renderer.detach('menu', ring);
}

async function land(volley: KintarObject, spears: KintarSprite[]): Promise<void> {
  for (const spear of spears) spear.frames = [content.iooFSpearStab];
  sounds.landing.instance(renderer);
  void shake(2, 500);
  await volley.alpha.modulate(renderer, 500, 1, 0);
  renderer.detach('main', volley);
}
