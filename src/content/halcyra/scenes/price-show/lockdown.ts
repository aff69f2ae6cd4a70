// For a killer there are no prizes, only Vexalon's voice. The stage is cut off for a quarter of an hour, and a switch
// hangs a step too high.
import { music, sounds } from '#assets';
import { hornkin, picture } from '#content/common';
import { type Camera, endCall, fadeOut, held, lookAway, say, sayBelow, slide, still } from '#content/common/stage';
import { FEET, KintarHitbox, KintarObject, type KintarSprite } from '#engine/scene';
import { apart, instance, player, shake, tracker } from '#framework';
import { game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { beep, Countdown } from '../../stage/countdown';
import { spin } from '../../stage/spin';
import { plays } from '../../stage/things';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

const { overworld, story: text } = halcyraText.a_halcyra;

const studio = () => halcyraStates.room('a_vexalon2');
const isUp = () => studio().climber === true;
const isPressed = () => studio().killswitch === true;

/** How long it lasts, in seconds, and after how many of them Vexalon has something to say. */
const SECONDS = 900;
const remarks = [30, 60, 90, 120, 300, 600, 780, 840, 870];

/** Below the switch, and on the step from which it can be reached. */
const WALL = { x: 540, y: 123 };
const STEP = { x: 540, y: 90 };
/** The desk hides whoever stands behind it, but not here. */
const BESIDE_DESK = 472;
/** Where the last desk stands, and how far to the right of it nobody is hidden. */
const LAST_DESK = 560;
const CLEAR = 29;
/** Whoever stands further down is hidden by what is said. */
const LOWEST = 158;

/** What can be used there. */
export const switches = {
  m2switch() {
    if (player.face === 'down') studio().killswitch = true;
    else void say(...overworld.m2switch(player.y < STEP.y + 10));
  },
  m2climber: held(() => {
    studio().climber = true;
    // By then Tavrin's scene has taken over the player.
    return renderer.pause();
  }),
};

const rumble = () => {
  void shake(1, 300);
  sounds.pathway.instance(renderer);
};

/** What the player can't fall off: the stage on both sides, and the step with the switch. */
const walls = [
  { position: { x: 340, y: 120 }, size: { x: 20, y: 60 } },
  { position: { x: 640, y: 120 }, size: { x: 20, y: 60 } },
  { position: { x: 410, y: 60 }, size: { x: 10, y: 40 } },
  { position: { x: 580, y: 60 }, size: { x: 10, y: 40 } },
  { position: { x: 420, y: 60 }, size: { x: 160, y: 10 } },
];

/** The two pieces of floor that lead on and off the stage, and walls where they are missing. */
class Bridges {
  readonly #tiles = (['pathtile1', 'pathtile2'] as const).flatMap(tag => instance('below', tag)?.object ?? []);
  readonly #walls = walls.map(box => new KintarHitbox({ metadata: { barrier: true }, ...box }));

  /** Both tiles move away from each other, or towards each other, and both down or up. */
  async #move(apart: number, down: number): Promise<void> {
    await Promise.all(
      this.#tiles.map(({ position: { x, y }, position }, side) =>
        position.modulate(renderer, 300, { x: x + (side ? apart : -apart), y: y + down }),
      ),
    );
  }

  async pullIn(): Promise<void> {
    for (const tile of this.#tiles) tile.priority.value = -9000;
    rumble();
    await this.#move(0, 10);
    rumble();
    await this.#move(-60, 0);
    sounds.landing.instance(renderer);
  }

  block(): void {
    renderer.attach('below', ...this.#walls);
  }

  async putBack(): Promise<void> {
    await this.#move(60, 0);
    rumble();
    await this.#move(0, -10);
    rumble();
    renderer.detach('below', ...this.#walls);
  }
}

/** Tavrin kneels by the wall, to be climbed on. */
class Ladder {
  readonly #kneeler = picture('iocTavrinDown', { anchor: FEET });
  readonly #box = new KintarHitbox({
    anchor: 0,
    metadata: plays('m2climber'),
    objects: [this.#kneeler],
    position: WALL,
    priority: -10,
    size: { x: 20, y: 5 },
  });

  constructor() {
    hornkin.alpha.value = 0;
    renderer.attach('main', this.#box);
  }

  kneel(): void {
    this.#box.objects = [picture('iocTavrinKneel', { anchor: FEET })];
  }

  show(isSeen: boolean): void {
    this.#box.alpha.value = isSeen ? 1 : 0;
  }

  /** Nobody needs to climb anymore. */
  rest(): void {
    this.#box.metadata.interact = false;
  }

  async getUp(): Promise<void> {
    await renderer.pause(350);
    renderer.detach('main', this.#box);
    hornkin.alpha.value = 1;
    await renderer.pause(450);
    hornkin.face = 'down';
  }
}

/** Tavrin goes by the player, who may stand in his way. */
const passBy = () => ({ y: player.y + (player.y < 140 ? apart.pixels : -apart.pixels) });

/** Nobody is watching but Vexalon, so Tavrin forgets himself for a moment. */
async function hug(): Promise<void> {
  const { water } = SAVE.data.b;
  const show = (key: 'iocTavrinHug1Normal' | 'iocTavrinHug1NormalWater' | 'iocTavrinPet' | 'iocTavrinPetWater') =>
    picture(key, { anchor: FEET, scale: { x: -1, y: 1 } });
  const both = new KintarObject({ position: { x: (player.x + WALL.x) / 2, y: player.y }, priority: player.y });
  const embrace = show(water ? 'iocTavrinHug1NormalWater' : 'iocTavrinHug1Normal');
  const petting = show(water ? 'iocTavrinPetWater' : 'iocTavrinPet');
  const after = async (pause: number, sprite: KintarSprite, index: number) => {
    await renderer.pause(pause);
    both.objects = [sprite];
    sprite.index = index;
  };
  both.attach(embrace);
  renderer.attach('main', both);
  player.alpha.value = 0;
  await after(600, embrace, 1);
  await after(600, petting, 0);
  await after(800, petting, 1);
  petting.enable();
  await renderer.pause(800);
  await say(...overworld.kneeler());
  await renderer.pause(400);
  await renderer.when(() => petting.index === 0);
  petting.disable();
  await after(600, embrace, 1);
  await after(600, embrace, 0);
  await renderer.pause(600);
  renderer.detach('main', both);
  player.alpha.value = 1;
}

/** The player gets up to the switch over Tavrin's shoulders. */
async function climb(ladder: Ladder): Promise<void> {
  const { x, y } = WALL;
  ladder.kneel();
  await renderer.pause(1600);
  const side = x - apart.pixels;
  if (player.x > side && player.y < y) await player.walk(renderer, 3, { y: y + apart.pixels });
  await player.walk(renderer, 3, { x: side }, { y });
  await renderer.pause(650);
  await player.walk(renderer, 1, { x: x - 14 });
  player.face = 'right';
  await renderer.pause(850);
  ladder.show(false);
  await hug();
  ladder.show(true);
  await player.position.modulate(renderer, 750, { x, y: y - 15 });
  player.face = 'up';
  await renderer.pause(650);
  void ladder.getUp();
  await player.position.modulate(renderer, 750, STEP);
  await say(...overworld.kneeler2());
}

/** Vexalon would like to talk, at least until the player has found something to do. */
async function remark(countdown: Countdown): Promise<void> {
  const isOver = () => countdown.isOut || isUp();
  const { n } = SAVE.flag;
  const times = n.ga_tavrinMoneyT2;
  const lines = [
    ...[text.moneyT1, text.moneyT2, text.moneyT3, text.moneyT4, text.moneyT5],
    ...[text.moneyT6, text.moneyT7, text.moneyT8, text.moneyT9],
  ];
  for (const [index, second] of remarks.entries()) {
    await renderer.when(() => isOver() || SECONDS - countdown.left > second);
    if (isOver()) return;
    // Whatever the player is reading, he is louder.
    typer.reset(true);
    await still(async () => {
      await renderer.pause(200);
      if (index === 0) n.ga_tavrinMoneyT2++;
      if (!isOver()) await say(...lines[index](times));
    });
  }
}

/** The player has pressed the switch, and wants to see what it does. */
async function comeOut(): Promise<void> {
  await player.walk(renderer, 3, { x: BESIDE_DESK });
  player.face = 'down';
}

/** The player jumps down from the step. */
async function hopDown(): Promise<void> {
  await player.walk(renderer, 3, { x: 460 }, { y: 100 });
  const { x, y } = player;
  const stopSpinning = spin();
  await player.position.modulate(renderer, 1000, { x, y: y - 10 }, { x, y: y + 30 });
  stopSpinning();
  await renderer.pause(350);
  player.face = 'down';
  await renderer.pause(850);
}

/** Tavrin takes his place behind the player. */
async function fallIn(): Promise<void> {
  const isRight = player.x > 600;
  const x = player.x + (isRight ? -apart.pixels : apart.pixels);
  const { y } = player;
  if (Math.abs(hornkin.x - x) > apart.pixels) await hornkin.walk(renderer, 3, passBy(), { x }, { y });
  else await hornkin.walk(renderer, 3, { y }, { x });
  hornkin.face = isRight ? 'right' : 'left';
  tracker.supplant(hornkin.face);
  hornkin.metadata.override = false;
}

/**
 * The player has come as far as the last desk, whose microphone would hide their face. Both step back from it, and to
 * where they are seen above the words. Tavrin waits there until he has something to do.
 */
async function clearDesk(): Promise<void> {
  hornkin.metadata.override = true;
  if (player.x < LAST_DESK) return;
  const x = LAST_DESK + CLEAR;
  const y = Math.min(player.y, LOWEST);
  await Promise.all([slide({ x, y }), hornkin.position.modulate(renderer, 300, { x: x + apart.pixels, y })]);
}

type Siege = Awaited<ReturnType<typeof shutIn>>;

/** Cuts the player off, and says why. */
async function shutIn(camera: Camera) {
  const bridges = new Bridges();
  await Promise.all([bridges.pullIn(), clearDesk()]);
  await renderer.pause(650);
  await camera.look(1200, { x: 500 });
  await renderer.pause(850);
  sounds.phone.instance(renderer);
  await sayBelow(...text.moneyX1);
  const song = music.gameshow.instance(renderer);
  song.rate.value = 1.275;
  await sayBelow(...text.moneyX2a);
  const countdown = new Countdown({
    digits: 3,
    position: { x: 445, y: 27 },
    seconds: SECONDS,
    words: () => text.cooker14,
  });
  countdown.running = true;
  renderer.attach('main', countdown);
  await sayBelow(...text.moneyX2b);
  await renderer.pause(1000);
  await sayBelow(...text.moneyX3());

  await hornkin.walk(renderer, 3, passBy(), { x: WALL.x }, { y: WALL.y });
  await renderer.pause(650);
  const ladder = new Ladder();
  await renderer.pause(850);
  await sayBelow(...text.moneyX4());
  bridges.block();
  return { bridges, countdown, ladder, song };
}

/** The player can look for a way out until the time is up. */
async function holdOut({ countdown, ladder }: Siege): Promise<void> {
  void remark(countdown);
  await renderer.when(() => countdown.isOut || isUp());
  if (isUp()) {
    await still(() => climb(ladder));
    await renderer.when(() => countdown.isOut || isPressed());
  } else ladder.rest();
  countdown.running = false;
  typer.reset(true);
}

async function openUp({ bridges, countdown, song }: Siege): Promise<void> {
  if (countdown.isOut) await fadeOut(song, 600);
  song.stop();
  sounds.noise.instance(renderer);
  void countdown.alpha.modulate(renderer, 600, 0).then(() => renderer.detach('main', countdown));
  await bridges.putBack();
}

/** The way off the stage opens again, whoever has seen to that. */
async function letOut(siege: Siege, camera: Camera): Promise<void> {
  const { countdown, ladder } = siege;
  const hasWaited = countdown.isOut;
  if (hasWaited) {
    beep();
    await countdown.flash();
  }
  SAVE.data.b.a_state_awaiter = hasWaited;
  await openUp(siege);
  if (isUp()) void comeOut();
  else void ladder.getUp();
  await renderer.pause(1450);

  await sayBelow(...(hasWaited ? text.moneyX4b : text.moneyX4a));
  sounds.phone.instance(renderer);
  await sayBelow(...(hasWaited ? text.moneyX5b : text.moneyX5a), ...text.moneyX5c);
  await endCall('dialoguerBottom');
  await sayBelow(...text.moneyX6a);
  await renderer.pause(1300);
  await sayBelow(...text.moneyX6b);
  await renderer.pause(800);
  hornkin.face = 'left';
  if (isUp()) {
    await sayBelow(...text.moneyX7);
    await hopDown();
  }
  await fallIn();
  await renderer.pause(1000);
  await camera.lookBack(1000);
  await renderer.pause(1500);
  await sayBelow(...text.moneyX8);
}

export async function lockDown(): Promise<void> {
  // Nobody rummages in their bag on television.
  game.menu = false;
  await lookAway(async camera => {
    const siege = await still(() => shutIn(camera));
    await holdOut(siege);
    await still(() => letOut(siege, camera));
  });
  SAVE.data.n.plot = at.opera;
  game.menu = true;
}
