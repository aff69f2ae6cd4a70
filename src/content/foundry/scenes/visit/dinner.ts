// The third verse: Nereth and the player cook, and it gets out of hand a little more with each line of the recipe.
import { content, sounds } from '#assets';
import { characters, picture } from '#content/common';
import { fadeOut, say, sayBelow, walkRoute, whiteout } from '#content/common/stage';
import { FEET, KintarAnimation } from '#engine/scene';
import { character, instance, nth, player, shake, temporary } from '#framework';
import { keys, renderer } from '#game/core';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { Caption } from './caption';
import type { Hostess } from './hostess';
import { Worktop } from './worktop';

const text = foundryText.a_foundry;

interface Vegetable {
  /** The left and the right edge of this vegetable in the picture that shows all of them. */
  part: readonly [left: number, right: number];
  juice: number;
  /** For how long it is in the air, in milliseconds. */
  flight: number;
  /** Where it sticks if Nereth gets it. */
  wall: readonly [x: number, y: number];
}

const vegetables: readonly Vegetable[] = [
  { part: [0, 26], juice: 0xff8a2b, flight: 1500, wall: [228, 22] },
  { part: [26, 41], juice: 0xd8344a, flight: 1200, wall: [110, 14] },
  { part: [40, 59], juice: 0x5fbf4a, flight: 950, wall: [262, 46] },
];
/** The height of the vegetables in that picture, in pixels. Below them is the board. */
const DEPTH = 26;

/** A blow counts if it comes so long before the vegetable lands, or after. */
const [EARLY, LATE] = [220, 160];

const showPart = ([left, right]: Vegetable['part']) =>
  new KintarAnimation({
    anchor: FEET,
    resources: content.iooFVeggies,
    scale: 2,
    subcrop: { bottom: -DEPTH, left, right: -right },
  });

/** The guest's sword, which comes down from the right. */
class Blade {
  readonly sprite = picture('iooFRedsword', {
    anchor: { x: -1, y: 1 },
    position: { x: 236, y: 214 },
    rotation: 15,
    scale: { x: -2, y: 2 },
  });

  async strike(): Promise<void> {
    const { rotation } = this.sprite;
    sounds.swing.instance(renderer);
    await rotation.modulate(renderer, 70, -48);
    await rotation.modulate(renderer, 260, 15);
  }
}

/** Throws one, and tells whether the guest has hit it. */
async function toss(hostess: Hostess, worktop: Worktop, blade: Blade, { flight, juice, part, wall }: Vegetable) {
  const piece = showPart(part);
  hostess.strike('Throw');
  const { x, y } = hostess.figure;
  piece.position.set(x - 14, y - 36);
  piece.spin.value = 9;
  worktop.attach(piece);
  sounds.arrow.instance(renderer).rate.value = 0.8;
  const landing = renderer.time + flight;
  let blow: number | undefined;
  const hit = () => {
    if (blow !== undefined) return;
    blow = renderer.time;
    void blade.strike();
  };
  keys.interactKey.on('down', hit);
  await piece.position.modulate(renderer, flight, { x: 170, y: -90 }, { x: 150, y: -20 }, { x: 150, y: 196 });
  piece.spin.value = 0;
  piece.rotation.value = 0;
  await renderer.when(() => blow !== undefined || renderer.time >= landing + LATE);
  keys.interactKey.off('down', hit);
  hostess.relax();
  if (blow !== undefined && blow >= landing - EARLY) {
    worktop.detach(piece);
    worktop.splash(150, 184, 26, juice);
    sounds.stab.instance(renderer);
    void shake(3, 300);
    return true;
  }
  // Nereth punches a vegetable that was missed against the wall.
  sounds.noise.instance(renderer);
  await piece.position.modulate(renderer, 300, { x, y: y - 10 });
  hostess.strike('Uppercut');
  sounds.strike.instance(renderer);
  await piece.position.modulate(renderer, 130, { x: wall[0], y: wall[1] });
  worktop.detach(piece);
  const stain = showPart(part);
  stain.scale.set(1.3, 0.8);
  stain.position.set(wall[0], wall[1] + 8);
  // On the wall, and so behind whoever stands there.
  stain.priority.value = 62;
  temporary(stain, 'main');
  sounds.glassbreak.instance(renderer);
  void shake(5, 600);
  await renderer.pause(400);
  hostess.relax();
  return false;
}

async function chop(hostess: Hostess): Promise<void> {
  const { hint, hits, misses } = text.nrtdateCook.chop;
  const worktop = new Worktop();
  const board = worktop.put('iooFVeggies') as KintarAnimation;
  board.subcrop.top = DEPTH;
  const blade = new Blade();
  worktop.attach(blade.sprite);
  const caption = new Caption(hint);
  await renderer.pause(1800);
  let count = 0;
  for (const [index, vegetable] of vegetables.entries()) {
    const isHit = await toss(hostess, worktop, blade, vegetable);
    if (isHit) count++;
    caption.say((isHit ? hits : misses)[index], isHit ? 0xffff00 : 0xff8080);
    await renderer.pause(1300);
  }
  caption.remove();
  worktop.remove();
  await sayBelow(...text.nrtdate26[count]);
}

/** Each change of direction stirs by so much, and the sauce comes to rest again by so much in a tick. */
const STROKE = 0.045;
const REST = 0.0035;

async function stir(hostess: Hostess): Promise<void> {
  const { hint, shouts } = text.nrtdateCook.stir;
  const worktop = new Worktop();
  const pot = worktop.put('iooFCookpotStir', { x: 160, y: 214 });
  pot.disable();
  const caption = new Caption(hint);
  let [speed, turn, ticks] = [0, 0, 0];
  let last: unknown;
  const stroke = (key: typeof keys.leftKey) => () => {
    if (last === key) return;
    last = key;
    speed = Math.min(speed + STROKE, 1);
    sounds.rustle.instance(renderer).rate.value = 0.8 + speed;
    worktop.splash(160, 150, Math.ceil(speed * 6), 0xd8344a);
    caption.say(nth(shouts, Math.floor(speed * shouts.length)), 0xffff00);
  };
  const [left, right] = [stroke(keys.leftKey), stroke(keys.rightKey)];
  keys.leftKey.on('down', left);
  keys.rightKey.on('down', right);
  pot.on('tick', () => {
    ticks++;
    if (speed < 1) speed = Math.max(speed - REST, 0);
    turn += speed * 0.8;
    pot.index = Math.floor(turn) % 4;
    pot.offsets[0].set((Math.random() - 0.5) * 10 * speed, (Math.random() - 0.5) * 4 * speed);
    renderer.shake.value = 2 * speed ** 2;
  });
  hostess.strike('Flex');
  // A player who only strokes it gets help in the end.
  await renderer.when(() => speed >= 1 || ticks > 30 * 20);
  if (speed < 1) {
    hostess.strike('Stomp');
    sounds.landing.instance(renderer);
  }
  keys.leftKey.off('down', left);
  keys.rightKey.off('down', right);
  speed = 1;
  for (let burst = 0; burst < 6; burst++) {
    worktop.splash(160, 150, 12, 0xd8344a);
    sounds.swing.instance(renderer).rate.value = 0.8 + burst / 6;
    await renderer.pause(250);
  }
  caption.remove();
  worktop.remove();
  renderer.shake.value = 0;
  hostess.relax();
}

/** How long the stove takes from cold to too much, in ticks. */
const HEATING = 30 * 7;

async function heat(hostess: Hostess): Promise<void> {
  const { doubt, dream, hint, shouts } = text.nrtdateCook.heat;
  const worktop = new Worktop();
  const pot = worktop.put('iooFCookpotHeat', { x: 160, y: 214 });
  const caption = new Caption(hint);
  const hum = sounds.deeploop2.instance(renderer);
  const flames = instance('main', 'k_flamer')!.object;
  flames.alpha.value = 1;
  flames.priority.value = 2000;
  for (const flame of flames.children) flame.alpha.value = 0;
  const knob = instance('main', 'k_stoveknob')!.object;
  let [warmth, idle] = [0, 0];
  let hasBegun = false;
  pot.on('tick', () => {
    // The stove heats up by itself if the player waits for too long.
    const isTurned = keys.upKey.active() || idle > 30 * 4;
    hasBegun ||= isTurned;
    idle = keys.upKey.active() ? 0 : idle + 1;
    if (isTurned) warmth += 1 / HEATING;
    const part = Math.min(warmth, 1);
    if (hasBegun && !isTurned) caption.say(doubt, 0xff8080);
    else if (hasBegun) caption.say(nth(shouts, Math.floor(part * shouts.length)), 0xffff00);
    hum.rate.value = 0.5 + 1.5 * part;
    hum.gain.value = hum.daemon.gain * part;
    knob.rotation.value = 300 * part;
    renderer.shake.value = 3 * part;
    pot.offsets[0].set((Math.random() - 0.5) * 8 * part, -6 * part * Math.abs(Math.sin(renderer.time / 60)));
    for (const [index, flame] of flames.children.entries())
      flame.alpha.value = Math.min(Math.max(6 * part - index - 1, 0), 1);
  });
  hostess.strike('Flex');
  await renderer.when(() => warmth >= 1);
  await explode(hostess, worktop, caption, dream);
  hum.stop();
}

/** Whatever glass there was lies on the floor in pieces. */
function shatter(): void {
  const { drinks = [] } = foundryStates.room('f_kitchen');
  renderer.detach('main', ...drinks);
  for (const { x } of drinks) {
    for (const [dx, y] of [
      [-9, 70],
      [2, 76],
      [10, 68],
    ] as const) {
      const position = { x: x + dx, y };
      temporary(picture('iooFShard', { anchor: 0, position, priority: -1000, rotation: 40 * dx }), 'main');
    }
  }
}

/** For two seconds it is the best dinner that has ever been. */
async function explode(hostess: Hostess, worktop: Worktop, caption: Caption, dream: string): Promise<void> {
  renderer.shake.value = 0;
  await whiteout({ fall: 1500 }, async light => {
    sounds.cymbal.instance(renderer);
    const dish = picture('iooFTHATSTHESTUFF', { active: true, anchor: 0, position: { x: 160, y: 110 }, scale: 2 });
    renderer.attach('menu', dish);
    caption.remove();
    const title = new Caption(dream);
    worktop.remove();
    await dish.scale.modulate(renderer, 2400, { x: 2.2, y: 2.2 });
    renderer.detach('menu', dish);
    title.remove();

    light.fill = 0;
    shatter();
    sounds.superstrike.instance(renderer);
    void shake(12, 2500);
    hostess.strike('Burnt');
    await renderer.pause(1200);
  });
}

/** Nereth takes the guest to the stove, on the shortest way. */
async function drag(hostess: Hostess): Promise<void> {
  await hostess.go(6, 'right 172', 'down 172', 'left 150');
  hostess.strike('Grab');
  sounds.grab.instance(renderer);
  await renderer.pause(400);
  hostess.relax();
  const { figure } = hostess;
  sounds.swing.instance(renderer);
  await Promise.all([
    hostess.go(8, 'right 215', 'up 66', 'left 190', 'up'),
    player.walk(renderer, 8, { x: 200, y: 172 }, { y: 66 }, { x: 152 }),
  ]);
  player.face = 'up';
  figure.face = 'left';
}

/** Puts a pot on the stove. */
const onStove = (look: 'iooFCookpotBlack' | 'iooFCookpotStir') =>
  temporary(
    picture(look, {
      active: true,
      anchor: FEET,
      position: { x: 169, y: 40 },
      priority: 62,
      scale: 0.75,
    }) as KintarAnimation,
    'main',
  );

export async function cook(hostess: Hostess): Promise<void> {
  const { drinks = [], song } = foundryStates.room('f_kitchen');
  await drag(hostess);
  // Cocoa and tea make room for the pot, and for her.
  for (const { alpha } of drinks.slice(2, 4)) alpha.value = 0;
  const stew = onStove('iooFCookpotStir').disable();
  void song?.rate.modulate(renderer, 1000, 1.1);
  await sayBelow(...text.nrtdate25);
  await chop(hostess);
  void song?.rate.modulate(renderer, 1000, 1.25);
  await sayBelow(...text.nrtdate27);
  await stir(hostess);
  void song?.rate.modulate(renderer, 1000, 1.4);
  stew.enable();
  await sayBelow(...text.nrtdate28);
  void fadeOut(song, 6000);
  await heat(hostess);
  renderer.detach('main', stew);
  onStove('iooFCookpotBlack');
  await renderer.pause(1500);
  await runForWater(hostess);
}

/** Osbrick comes out of the closet, and is gone. */
async function runForWater(hostess: Hostess): Promise<void> {
  await say(...text.nrtdate29);
  await renderer.pause(900);
  await say(...text.nrtdate30);
  sounds.pathway.instance(renderer).rate.value = 1.3;
  const osbrick = character('osbrick', characters.osbrick, { x: 262, y: 66 }, 'down', {}, null);
  temporary(osbrick, 'main');
  player.face = 'right';
  await renderer.pause(900);
  osbrick.face = 'left';
  await say(...text.nrtdate31);
  await walkRoute(osbrick, 7, 'left 230', 'down 120', 'left 205', 'down 205', 'left 160', 'down 260');
  renderer.detach('main', osbrick);
  hostess.relax();
}
