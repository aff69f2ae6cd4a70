// At the end of the rain there is a pit, and Bimm comes out of it, who has learned to fly, but not to land.
import { content, inventories, music, sounds, tints } from '#assets';
import { characters, helmetneth, picture } from '#content/common';
import {
  blackout,
  fadeOut,
  farAboveBox,
  say,
  sayBelow,
  still,
  talkerEngine,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { isBimmHushed, isKilled } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { FEET, type KintarAnimation } from '#engine/scene';
import {
  antifreeze,
  character,
  dialogue_primitive,
  notifier,
  oops,
  player,
  quickresume,
  quickshadow,
  shake,
  sineWaver,
  world,
} from '#framework';
import { atlas, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { Captain } from '../../stage/captain';
import { stabbie } from '../../stage/spears';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** The front edge of the pit: what is lower can't be seen. */
const BRINK = 140;
/** How far Nereth backs away from the pit: as far as she can and still be seen whole. */
const AWAY = 52;
const PATIENCE = 15_000;

const isHere = () => game.room === 'f_corner';

/** Bimm on a jetpack. The lower `height` is, the deeper he is in the pit. */
class Flier {
  readonly figure = picture('iocBimmDownTalk', {
    anchor: FEET,
    priority: BRINK,
    tint: tints.dark03,
  }) as KintarAnimation;
  readonly height = new KintarValue(200);
  readonly tremor = new KintarValue();
  readonly #flame = picture('iocBimmJetpack', { active: true, anchor: { x: 0 }, position: { y: -4 } });
  readonly #start = renderer.time;
  readonly #engine = sounds.jetpack.instance(renderer);
  readonly #talk = talkerEngine('n1', this.figure);

  constructor() {
    this.#engine.rate.value = 0.8;
    this.#engine.gain.value = 0;
    void this.#engine.gain.modulate(renderer, 650, 0.4 * sounds.jetpack.gain);
    this.figure.attach(this.#flame);
    this.figure.on('tick', () => this.#hover());
    this.#hover();
    renderer.attach('main', this.figure);
  }

  #hover(): void {
    const { figure, height, tremor } = this;
    const shaken = () => tremor.value * (Math.random() - 0.5);
    const y = height.value + 15 + sineWaver(this.#start, 1000, 0, 5) + shaken();
    const hidden = Math.max(Math.ceil(y - BRINK), 0);
    figure.subcrop.bottom = Math.min(hidden, 24);
    figure.alpha.value = hidden > 24 ? 0 : 1;
    this.#flame.alpha.value = hidden ? 0 : 1;
    figure.position.set(160 + shaken(), Math.min(y, BRINK));
  }

  /** Lets the jetpack have its way, so fast that Bimm leaves images of himself behind. */
  async shootUp(): Promise<void> {
    const { figure, height, tremor } = this;
    this.#engine.stop();
    tremor.value = 0;
    figure.on('tick', () => {
      quickshadow(figure, { parent: 'main' }).tint = figure.tint;
    });
    await height.step(renderer, 10, -60);
    this.land();
  }

  /** Takes Bimm out of the air, wherever he has got to. */
  land(): void {
    this.#engine.stop();
    this.#talk.end();
    renderer.detach('main', this.figure);
  }
}

/** Plays the meeting at the pit. The player can only move while Bimm needs help. */
export const meetAtPit = (song: KintarInstance): Promise<void> =>
  still(async letGo => {
    const { n } = SAVE.data;
    await player.walk(renderer, 3, { x: player.x, y: 212 });
    player.face = 'down';
    const fence = await stabbie(true, ...[120, 140, 160, 180].map(x => ({ x, y: 220 })));
    await renderer.pause(450);
    player.face = 'up';
    void fadeOut(song);
    const captain = new Captain({ x: 160, y: 10 }, 'down');
    captain.figure.alpha.value = 0;
    void captain.figure.alpha.modulate(renderer, 300, 1);
    await captain.march(1.5, 8, 'down 80');

    const lower = async () => {
      const pieces = [...(fence?.anims ?? []), ...(fence?.sprs ?? [])];
      await Promise.all(pieces.map(piece => piece.alpha.modulate(renderer, 500, 0)));
    };
    if (isKilled('foundry_tibbra')) await answerPhone(captain, lower);
    else await rescue(captain, lower, letGo);
    world.cutscene_override = false;
    n.plot = at.bimmHanging;
    game.menu = true;
    quickresume();
  });

/** Nereth is needed elsewhere: Tibbra has been found. */
async function answerPhone(captain: Captain, lower: () => Promise<void>): Promise<void> {
  const { figure } = captain;
  for (const ms of [850, 500]) {
    await renderer.pause(ms);
    sounds.phone.instance(renderer);
  }
  await renderer.pause(1500);
  const call = picture('iocNerethPhone', {
    anchor: FEET,
    tint: tints.dark02,
    position: figure.position.subtract(0, 1),
  });
  figure.alpha.value = 0;
  renderer.attach('main', call);
  await renderer.pause(2500);
  await sayBelow(...(helmetneth() ? text.run2a2 : text.run2a1));
  sounds.equip.instance(renderer);
  renderer.detach('main', call);
  figure.alpha.value = 1;
  figure.face = 'up';
  await renderer.pause(850);
  await sayBelow(...(helmetneth() ? text.run2b2 : text.run2b1));
  await lower();
  await walkOff(figure, () => captain.march(3, 5, 'up 5'));
}

type Ending = 'caught' | 'left' | 'late';

async function rescue(captain: Captain, lower: () => Promise<void>, letGo: () => void): Promise<void> {
  const loading = inventories.bimmAssets.load();
  await antifreeze([loading, renderer.pause(850)]);
  const child = new Flier();
  try {
    await callForHelp(captain, child, lower);
    letGo();
    const ending = await waitForHelp(child);
    await still(() => (ending === 'caught' ? bringDown(captain, child) : fail(captain, child, ending)));
  } finally {
    child.land();
  }
  inventories.bimmAssets.unload();
}

/** Bimm overshoots, drops and finds a height to hang at. */
async function rise({ height }: Flier): Promise<void> {
  await height.modulate(renderer, 2000, 80);
  await height.modulate(renderer, 1000, 120);
  await height.modulate(renderer, 500, 100);
}

/**
 * Bimm talks to the player, who stands where the rain has left them: whether they come closer is up to them. Nereth is too
 * far away to be in the same picture.
 */
async function callForHelp(captain: Captain, child: Flier, lower: () => Promise<void>): Promise<void> {
  await renderer.pause(200);
  void notifier(captain.figure);
  void captain.sidle(1000, 6, { y: AWAY });
  await lower();
  await farAboveBox(async () => {
    await Promise.all([rise(child), sayBelow(...text.run3)]);
    await sayBelow(...text.run4);
  });
  await renderer.pause(1000);
  void child.tremor.modulate(renderer, 4000, 4, 1);
  await renderer.pause(1000);
  await farAboveBox(async () => {
    await sayBelow(...text.run5);
    await renderer.pause(650);
    child.figure.use(content.iocBimmDownTalkSad);
    await renderer.pause(850);
    await sayBelow(...text.run6);
  });
}

/** Waits until the player catches Bimm, walks away, or has waited too long. */
async function waitForHelp(child: Flier): Promise<Ending> {
  const memory = foundryStates.room('f_corner');
  const start = renderer.time;
  const song = music.scramble.instance(renderer);
  song.gain.value *= 2;
  memory.rescue = false;
  memory.canSave = true;
  const cries = [
    { ms: 5000, height: 92.5, tremor: 2, words: text.run6a },
    { ms: 10_000, height: 85, tremor: 3, words: text.run6b },
  ];
  let ending: Ending | undefined;
  await renderer.when(() => {
    const passed = renderer.time - start;
    if (memory.rescue) ending = 'caught';
    else if (!isHere() || (game.movement && passed >= PATIENCE)) ending = 'late';
    else if (game.movement && player.y < 60) ending = 'left';
    else if (cries[0] && passed >= cries[0].ms) {
      const { height, tremor, words } = cries.shift()!;
      void child.height.modulate(renderer, 750, height);
      void child.tremor.modulate(renderer, 1000, tremor);
      void cry(words, () => ending !== undefined);
    }
    return ending !== undefined;
  });
  memory.canSave = false;
  void fadeOut(song);
  return ending!;
}

/** Shows Bimm's call for help, while the player can go on moving. */
async function cry(words: string[], isOver: () => boolean): Promise<void> {
  const end = renderer.time + 3000;
  atlas.attach(renderer, 'menu', 'dialoguerBottom');
  void dialogue_primitive(...words);
  await renderer.when(() => isOver() || renderer.time >= end);
  atlas.detach(renderer, 'menu', 'dialoguerBottom');
  typer.reset(true);
  game.text = '';
}

async function bringDown(captain: Captain, child: Flier): Promise<void> {
  const { figure } = captain;
  const bimm = await blackout({ fall: 300, rise: 600 }, async () => {
    await renderer.pause(850);
    sounds.noise.instance(renderer);
    child.land();
    const landed = character('bimm', characters.bimm, { x: 160, y: 80 }, 'up', { tint: tints.dark02 });
    await renderer.pause(1250);
    return landed;
  });
  await renderer.pause(500);
  await walkRoute(bimm, 1, `up ${figure.y + 20}`);
  await sayBelow(...text.run7);
  await renderer.pause(150);
  // Twice Nereth backs away, and doesn't say anything.
  for (const y of [AWAY - 5, AWAY - 10]) {
    await captain.sidle(500, 5, { y });
    await renderer.pause(1150);
  }
  await walkOff(figure, () => captain.march(2, 8, 'up 5'));
  await renderer.pause(650);
  await walkRoute(bimm, 2, 'down 80');
  await sayBelow(...text.run8);
  bimm.face = 'up';
  await renderer.pause(650);
  await walkRoute(bimm, 1.5, 'up 30');
  await renderer.pause(650);
  bimm.face = 'down';
  await renderer.pause(1150);
  await sayBelow(...(isBimmHushed() ? text.run9x : text.run9));
  await walkOff(bimm, () => walkRoute(bimm, 2, 'up 5'));
}

/** Nobody has come. The jetpack makes up its own mind, and Nereth is after it before it has. */
async function fail(captain: Captain, child: Flier, ending: 'late' | 'left'): Promise<void> {
  const { b } = SAVE.data;
  const { figure } = captain;
  if (!isHere()) {
    child.land();
    renderer.detach('main', figure);
    await renderer.pause(1150);
    await say(...text.run10);
    oops();
    b.f_state_bimm_betray = true;
    return;
  }
  await farAboveBox(() => sayBelow(...(ending === 'left' ? text.run6d : text.run6c)));
  await child.tremor.modulate(renderer, 500, 6);
  sounds.stab.instance(renderer);
  void shake(2, 500);
  void child.shootUp();
  await renderer.pause(66);
  sounds.superstrike.instance(renderer).gain.value *= 0.5;
  await renderer.pause(200);
  await notifier(figure, false);
  await captain.takeOff();
  sounds.boom.instance(renderer).rate.value = 0.5;
  await figure.position.modulate(renderer, 1000, { x: 160, y: -10 });
  await renderer.pause(1000);
  sounds.landing.instance(renderer);
  captain.cutEngine(0.1);
  renderer.detach('main', figure);
  await renderer.pause(2150);
  await say(...text.run11(ending === 'left'));
  oops();
  b.f_state_bimm_betray = b.f_state_bimm_betray_wait = true;
  await renderer.pause(650);
}

/** What the player does at the pit, for as long as Bimm hangs above it. */
export async function reachOut(): Promise<void> {
  const memory = foundryStates.room('f_corner');
  if (!game.movement || !memory.canSave) return;
  memory.rescue = true;
  await still(() => renderer.when(() => !memory.canSave));
}
