// Zimble, the flower, has lost count. What is left of it lies at the end of the road.
import { content, inventories, sounds } from '#assets';
import { blackout, fadeIn, fadeOut, sayAbove, wait } from '#content/common/stage';
import { KintarImageUtils, KintarInventory } from '#engine/assets';
import {
  FEET,
  KintarAnimation,
  type KintarCharacter,
  KintarLine,
  KintarObject,
  KintarRectangle,
  KintarSprite,
} from '#engine/scene';
import { fader, instance, quickresume, shake, teleport, temporary } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { lastAnswer, rewound } from '#game/story';
import { hyper, twAssets16 } from '../../battles';
import { hyper_pacifist } from '../../story';
import { citadelText } from '../../text';
import { chooseMercy } from './choice';
import { hear } from './hear';
import { reach, showRoom } from './stage';

const text = citadelText.a_citadel.flower;

/** Whether Orvald's second cup is broken: it is, if the player chose to fight. */
const isBroken = () => SAVE.flag.n.neutral_zimble_choice === lastAnswer.fight;

const { cyan, orange, blue, purple, green, yellow } = hyper.tints;
/** The colors of the hearts that Zimble has taken: those of the six sleepers, and Orvald's. */
const taken = [cyan, orange, blue, purple, green, yellow, 0xffffff];

/** The player counts the hearts, one a line. Those that are let go rise and shine, the others have fallen and lie there. */
async function countHearts(lines: readonly (readonly string[])[], isFree: boolean): Promise<KintarSprite[]> {
  const hearts: KintarSprite[] = [];
  for (const [index, line] of lines.entries()) {
    if (index < taken.length && (isFree || index < 4)) {
      const heart = new KintarSprite({
        alpha: 0,
        anchor: 0,
        frames: [content.ibuBossSOUL],
        position: { x: 160, y: 130 },
        scale: { x: 0.5, y: index === 6 ? 0.5 : -0.5 },
        tint: isFree ? taken[index] : KintarImageUtils.gradient(0x2a2a34, taken[index], 0.25),
      });
      hearts.push(heart);
      renderer.attach('menu', heart);
      const x = 160 + (isFree ? 34 * (index - 3) : 26 * (index - 1.5));
      void heart.alpha.modulate(renderer, 400, 1);
      void heart.position.modulate(
        renderer,
        900,
        { x, y: isFree ? 84 - 10 * Math.cos(index - 3) : 150 },
        { x, y: isFree ? 78 : 150 },
      );
      if (isFree) sounds.bell.instance(renderer).rate.value = 0.8 + index / 10;
    }
    await hear(...line);
  }
  return hearts;
}

/** One blow. It lands where it is aimed at, and nothing dodges. */
async function strike(flower: KintarAnimation, blows: number): Promise<void> {
  const cut = new KintarLine({ border: 4, end_x: 150, end_y: -70, stroke: 0xffffff });
  cut.position.set(85, 165);
  sounds.swing.instance(renderer);
  await wait(250);
  renderer.attach('menu', cut);
  sounds.strike.instance(renderer);
  void shake(4 + 2 * blows, 700);
  flower.position.x += 5;
  flower.tint = KintarImageUtils.gradient(0xa9a4bd, 0x2c2836, blows / 3);
  await cut.alpha.modulate(renderer, 450, 0);
  renderer.detach('menu', cut);
  await wait(700);
}

/** A player who wants to fight has to want it to the end. Tells whether it was mercy. */
async function decide(flower: KintarAnimation): Promise<boolean> {
  for (const [index, words] of text.blows.entries()) {
    if (await chooseMercy()) {
      if (index > 0) await sayAbove(...text.stopped);
      return true;
    }
    await strike(flower, index + 1);
    await sayAbove(...words);
  }
  return false;
}

/** Finds Zimble, and asks the player what becomes of it, unless they have said so. */
export async function find(): Promise<void> {
  const assets = new KintarInventory(
    twAssets16,
    inventories.zimbleAssets,
    content.asBell,
    content.asStrike,
    content.asSwing,
    content.ibcZimbleHeart1,
    content.ibuBossSOUL,
    content.iocZimbleSad,
  );
  assets.name = 'foundAssets';
  await assets.load();
  const { n } = SAVE.flag;
  const night = new KintarRectangle({ fill: 0x05060c, size: { x: 320, y: 240 } });
  const flower = new KintarAnimation({
    alpha: 0,
    anchor: FEET,
    position: { x: 160, y: 150 },
    resources: content.iocZimbleSad,
    rotation: 74,
    tint: 0xa9a4bd,
  });
  renderer.attach('menu', night, flower);
  const wind = fadeIn(sounds.wind, 2000);
  await flower.alpha.modulate(renderer, 2000, 1);
  if (n.neutral_zimble_stage < rewound.answered) {
    await sayAbove(...text.found1);
    n.neutral_zimble_choice = (await decide(flower)) ? lastAnswer.mercy : lastAnswer.fight;
    reach(rewound.answered);
  }
  let hearts: KintarSprite[];
  if (isBroken()) {
    await flower.alpha.modulate(renderer, 2000, 0);
    hearts = await countHearts(text.struck1, false);
  } else {
    await wait(800);
    void flower.rotation.modulate(renderer, 1800, 74, 8, 8);
    await sayAbove(...text.spared1);
    hearts = await countHearts(text.spared2, true);
  }
  await Promise.all([
    fadeOut(wind, 1200),
    ...[flower, ...hearts].map(({ alpha }) => alpha.modulate(renderer, 1200, 0)),
  ]);
  renderer.detach('menu', night, flower, ...hearts);
  assets.unload();
}

const findKing = () => instance('main', 'observer')?.object as KintarCharacter | undefined;

/** A player who hasn't made friends everywhere is sent home, and so are the others. */
export async function sendHome(): Promise<void> {
  await content.asStep.load();
  for (let step = 0; step < 6; step++) {
    sounds.step.instance(renderer);
    await wait(260);
  }
  await wait(900);
  await sayAbove(...text.awake(isBroken()));
  await findKing()?.walk(renderer, 2, { y: 30 });
  await fader().alpha.modulate(renderer, 2000, 1);
}

/** The second cup, which Orvald had brought for the player, lies before him in two halves. */
function breakCup(): void {
  const half = (crop: object, rotation: number, x: number) =>
    new KintarSprite({
      anchor: 0,
      crop: { top: 4, ...crop },
      frames: [content.iooCTeacup],
      position: { x, y: 26 },
      rotation,
      scale: 0.5,
    });
  temporary(new KintarObject({ objects: [half({ right: 13 }, -70, 150), half({ left: 11 }, 100, 160)] }), 'below');
}

/** Takes the player back to Orvald. All is as it was before, but a cup is broken if the player chose to fight. */
export async function returnToKing(): Promise<void> {
  await blackout({ fall: 1500 }, async () => {
    const noise = new KintarInventory(content.iooSNoise, content.asStatic);
    noise.name = 'noiseAssets';
    await noise.load();
    await hyper.static();
    noise.unload();
    reach(rewound.over);
    showRoom(true);
    await teleport('c_exit', 'up', 120, 50, { cutscene: true, fade: false, fast: true });
    game.camera = new KintarObject({ position: { x: 120, y: -40 } });
    if (isBroken()) breakCup();
  });
  quickresume(true);
  const king = findKing();
  await wait(1200);
  if (king) king.face = 'down';
  await wait(800);
  await sayAbove(...(isBroken() ? text.backBroken : text.back));
  if (hyper_pacifist()) await sayAbove(...(isBroken() ? text.bedBroken : text.bed));
}
