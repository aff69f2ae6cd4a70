// A seventh guest has said yes. Zimble has waited for that, too.
import { content, music, sounds } from '#assets';
import { blackout, fadeIn, sayAbove, wait, whiteout } from '#content/common/stage';
import { KintarPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { dropShake, instance, player, shake, sineWaver } from '#framework';
import { game, renderer, speech } from '#game/core';
import { hyper, twAssets1 } from '../../battles';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.flower;

/**
 * The camera has only a height here; seize() takes its x from the king.
 */
const places = { camera: -40, king: { x: 120, y: 10 }, flower: { x: 178, y: 22 } };
/** How far round Zimble the hearts go. */
const ORBIT = 34;

/** Zimble comes up beside Orvald. */
export function riseFlower(): KintarAnimation {
  const start = renderer.time;
  const flower = new KintarAnimation({
    alpha: 0,
    anchor: FEET,
    position: places.flower,
    resources: content.iocZimbleMain,
  });
  // The bobbing goes into an offset, so it doesn't disturb the position, which is still rising.
  flower.on('tick', () => {
    flower.offsets[0].y = sineWaver(start, 2500, 0, 5);
  });
  renderer.attach('main', flower);
  void flower.alpha.modulate(renderer, 800, 1);
  // He starts 40 lower, at y 62, and rises to 22 while he fades in.
  flower.position.y += 40;
  void flower.position.modulate(renderer, 800, places.flower, places.flower);
  return flower;
}

/** A heart on its way to Zimble, round which it then goes. */
function sendHeart(tint: number, from: KintarPoint, place: number, upright = false): KintarSprite {
  // Hearts are upside down unless upright is set, as it is for the white one alone.
  const heart = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibuBossSOUL],
    position: from,
    priority: 9999,
    scale: { x: 0.5, y: upright ? 0.5 : -0.5 },
    tint,
  });
  const center = new KintarPoint(places.flower).subtract(0, 34);
  // Until the flight is over, the tick handler must leave the position alone, or both would set it
  // at once.
  let arrived = false;
  heart.on('tick', () => {
    // Places 0 to 7, 45 degrees apart, fill the circle. As the hearts share one clock, they keep
    // that spacing whenever each arrives.
    if (arrived) heart.position.set(center.endpoint(place * 45 + renderer.time / 12, ORBIT));
  });
  renderer.attach('main', heart);
  void heart.alpha.modulate(renderer, 400, 1);
  // The flight isn't awaited, so the heart is returned at once and the next can leave while this
  // one is under way.
  void heart.position.modulate(renderer, 1500, from.subtract(0, 30), center.endpoint(place * 45, ORBIT)).then(() => {
    arrived = true;
  });
  return heart;
}

async function strike(king: KintarAnimation): Promise<void> {
  sounds.swing.instance(renderer);
  await wait(400);
  await whiteout({ fall: 700 }, () => {
    sounds.superstrike.instance(renderer);
    void shake(6, 900);
    // The new animation is stopped because fall() sets its frames by hand.
    king.use(content.iocOrvaldDeath).disable();
  });
}

async function fall(king: KintarAnimation): Promise<void> {
  for (const index of [1, 2, 3]) {
    king.index = index;
    void dropShake(king);
    await wait(500);
  }
}

/** Lets Zimble say something, with his own mouth. */
export async function speak(flower: KintarAnimation, ...lines: string[]): Promise<void> {
  speech.targets.add(flower);
  await sayAbove(...lines);
  // Zimble is taken out again after his lines, or his mouth would also move when sayAbove() is
  // called for someone else.
  speech.targets.delete(flower.reset());
}

/** The hearts come, one after the other, and the player's comes last. */
async function takeHearts(flower: KintarAnimation, king: KintarAnimation): Promise<KintarSprite[]> {
  const { cyan, orange, blue, purple, green, yellow, red } = hyper.tints;
  const hearts = [sendHeart(0xffffff, king.position.subtract(0, 20), 0, true)];
  await wait(1200);
  for (const [index, tint] of [cyan, orange, blue, purple, green, yellow].entries()) {
    sounds.lightningstrike.instance(renderer).gain.value *= 0.4;
    // Place 0 belongs to the white heart, so orange, at index 1, gets place 2 and heads for 90
    // degrees.
    hearts.push(sendHeart(tint, new KintarPoint(120, 90), index + 1));
    await wait(220);
  }
  // The sixth heart left 220 ago, so its flight of 1500 ends before Zimble speaks.
  await wait(1500);
  await speak(flower, ...text.seize6);
  sounds.cackle.instance(renderer);
  // The red heart is still flying when this returns; its 1500 fit into the 2000 in which seize()
  // lets the darkness rise.
  return [...hearts, sendHeart(red, player.position.subtract(0, 15), 7)];
}

export async function seize(): Promise<void> {
  await twAssets1.load();
  game.camera = new KintarObject({ position: { x: places.king.x, y: places.camera } });
  player.face = 'up';
  instance('main', 'observer')?.destroy();
  const king = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: places.king,
    resources: content.iocOrvaldBound,
  });
  renderer.attach('main', king);
  sounds.boom.instance(renderer);
  void shake(4, 800);
  await wait(1400);
  await sayAbove(...text.seize1);
  const song = fadeIn(music.idiot, 800);
  const flower = riseFlower();
  // Covers the 800 that Zimble takes to rise, which riseFlower() doesn't wait for.
  await wait(1000);
  await speak(flower, ...text.seize2);
  await sayAbove(...text.seize3);
  await speak(flower, ...text.seize4);
  song.stop();
  await strike(king);
  await wait(900);
  await sayAbove(...text.seize5);
  await fall(king);
  await wait(600);
  const hearts = await takeHearts(flower, king);
  await blackout({ rise: 2000 }, async () => {
    await wait(600);
    // The figures are removed within the blackout, and the assets are unloaded only after that.
    renderer.detach('main', king, flower, ...hearts);
  });
  twAssets1.unload();
}
