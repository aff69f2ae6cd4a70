// Blows against Vexalon's armor, and what becomes of Wendimoop and Sullimoop when it breaks.
import { content, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarObject } from '#engine/scene';
import { battler, createEntry, fader, header, reachMilestone, sineWaver } from '#framework';
import { renderer, speech, typer } from '#game/core';
import { ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { halcyraText } from '../../text';
import { closeShow } from './curtain';
import { armoredOf } from './figure';
import type { ShowAnswer } from './vars';

const text = halcyraText.b_opponent_vexalon2;

/** Vexalon's face by what is left of him: of a few blows, of a quarter, of more. */
const faceOf = ({ hp, opponent }: ShowAnswer['volatile'], faces: readonly [number, number, number]): number =>
  faces[hp < 1000 ? 0 : hp < opponent.hp / 4 ? 1 : 2];

/** The song gets heavier when Vexalon has little left, one step a blow. */
function drag({ hp, opponent }: ShowAnswer['volatile']): void {
  const rate = battler.music?.rate;
  if (!rate) return;
  if (rate.value === 1 && hp < opponent.hp / 4) void rate.modulate(renderer, 1000, 0.85);
  else if (rate.value === 0.85 && hp < 1000) void rate.modulate(renderer, 1000, 0.7);
}

/** The more of Vexalon's shield is broken, the deeper a blow goes; as long as it is whole, it does nothing. */
export async function hitArmor(answer: ShowAnswer, score: number): Promise<boolean> {
  const { opponent, vars, volatile: entry } = answer;
  const figure = armoredOf(entry);
  const { pose } = figure;
  if (vars.ap > 0) {
    figure.index = faceOf(entry, [5, 3, 12]);
    pose.freeze = true;
    opponent.ghost = false;
  } else {
    figure.index = 4;
    const clang = sounds.node.instance(renderer);
    clang.rate.value = 0.867;
    clang.gain.value *= 0.7;
  }
  const power = battler.calculate(entry, score, vars.ap * 50);
  pose.ap = vars.ap;
  if (entry.hp > power) pose.hit = renderer.time;
  else {
    pose.dead = pose.hideWings = true;
    SAVE.flag.b._victory = true;
    reachMilestone(milestone.vexalonDead);
    battler.music?.stop();
    figure.index = 8;
    void entry.container.metadata.ti?.re();
  }
  const isOver = await battler.attack(entry, {
    noVaporize: true,
    noVictory: true,
    operation: 'add',
    power: -power,
  });
  if (isOver) {
    await holdOut(answer);
    await mourn();
    closeShow();
    return true;
  }
  figure.index = faceOf(entry, [2, 1, 0]);
  pose.freeze = false;
  opponent.ghost = true;
  drag(entry);
  return false;
}

/** Vexalon stays on his feet until the others are far enough away. */
async function holdOut({ dialogue, volatile: entry }: ShowAnswer): Promise<void> {
  const figure = armoredOf(entry);
  const { pose } = figure;
  await renderer.pause(1600);
  pose.hit = renderer.time;
  pose.dead = false;
  await renderer.pause(2400);
  await figure.position.modulate(renderer, 1200, figure.position.subtract(30, 0));
  await pose.shakenbake.modulate(renderer, 500, 1);
  speech.emoters.vexalon = figure;
  await dialogue(false, ...text.vexalhero1);
  await renderer.pause(1600);
  pose.shakenbake.value = 0;
  await dialogue(false, ...text.vexalhero2);

  // Vexalon lights up, slower and slower, and doesn't go out again.
  pose.hit = renderer.time - 1150;
  const white = fader({ fill: 0xffffff, priority: 1 });
  white.on('tick', () => {
    pose.hit = Math.min(pose.hit + 4 * KintarMath.FRAME, renderer.time);
  });
  await pose.shakenbake.modulate(renderer, 600, 4);
  await renderer.pause(300);
  SAVE.data.n.exp += 3000;
  sounds.boom.instance(renderer);
  await white.alpha.modulate(renderer, 300, 1);
  await renderer.pause(3000);
  figure.alpha.value = 0;
  await white.alpha.modulate(renderer, 3000, 0);
  renderer.detach('menu', white);
}

const says = async (x: number, y: number, lines: readonly string[]) =>
  battler.monster(false, { x, y }, battler.bubbles.zimble, ...lines);

/** Sullimoop comes to see why it has become so quiet. */
async function mourn(): Promise<void> {
  const start = renderer.time;
  const cousin = new KintarAnimation({
    active: true,
    anchor: FEET,
    resources: content.ibcSullimoopBattleLookdown,
  });
  const ghost = new KintarObject({ objects: [cousin], position: { x: 160, y: 0 } });
  cousin.on('tick', () => {
    cousin.offsets[0].y = sineWaver(start, 4000, 0, -4);
  });
  renderer.attach('menu', ghost);
  battler.garbage.push(['menu', ghost]);
  await ghost.position.modulate(renderer, 1500, { y: 120 });
  typer.magic = battler.ghost_magic;
  await says(195, 41, text.sullihero1);
  await renderer.pause(1600);
  cousin.use(content.ibcSullimoopBattleLookforward);
  await renderer.pause(2000);
  typer.magic = battler.ghost_magic;
  await says(195, 41, text.sullihero2);
  cousin.use(content.ibcSullimoopBattleLookdeath);

  const entry = createEntry(new ZorvaneOpponent({ dramatic: true, hp: 1 }));
  entry.container = ghost;
  entry.alive = false;
  battler.volatile.push(entry);
  renderer.shake.value = 2;
  void renderer.shake.modulate(renderer, 700, 0);
  await battler.attack(entry, { noVictory: true, operation: 'add', power: -42 });
  await renderer.pause(300);

  const companion = new KintarAnimation({
    alpha: 0,
    anchor: FEET,
    // His ears are wide, and his words come beside them.
    position: { x: 118, y: 120 },
    resources: content.ibcTavrinCutscene2,
  });
  renderer.attach('menu', companion);
  battler.garbage.push(['menu', companion]);
  await companion.alpha.modulate(renderer, 1000, 1);
  await renderer.pause(600);
  if (SAVE.flag.n.ga_tavrinSullikill < 1)
    void header('x1').then(() => {
      companion.index = 1;
    });
  await says(185, 45, text.sullihero3());
}
