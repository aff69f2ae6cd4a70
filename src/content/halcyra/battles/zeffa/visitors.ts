// Who ends the fight with Zeffa: a ball of yarn, Snelliwick, whose colleague she is, and Vexalon, who has heard
// everything.
import { content, music, sounds } from '#assets';
import { robotOf } from '#content/common';
import { wait } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, bubbleTo, quickshadow } from '#framework';
import { events, renderer, speech, typer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { halcyraText } from '../../text';
import { vexalon1 } from '../host';
import { Zeffa } from './figure';

const text = halcyraText.b_opponent_zeffa;

/** The yarn hits Zeffa, and takes her along. */
async function knockOut(entry: BattleEntry): Promise<void> {
  battler.music?.stop();
  await wait(100);
  const figure = entry.figureAs(Zeffa);
  const yarn = new KintarAnimation({
    active: true,
    anchor: { x: -0.65, y: 0 },
    position: { x: 300, y: 80 },
    resources: content.ibbYarn,
  });
  battler.overlay.attach(yarn);
  void wait(450).then(() => battler.monster(true, { x: 195, y: 13 }, battler.bubbles.zimble, ...text.turn6b));
  void figure.factor.modulate(renderer, 1000, 0, 0);
  for (let blink = 0; blink < 8; blink++) {
    yarn.alpha.value = 0;
    await wait(50);
    yarn.alpha.value = 1;
    await wait(50);
  }
  sounds.arrow.instance(renderer);
  await yarn.position.modulate(renderer, 300, { x: 160 });
  figure.alpha.value = 0;
  sounds.strike.instance(renderer);
  battler.overlay.detach(yarn);
  typer.reset();
  const hurt = new KintarAnimation({
    anchor: { x: 0, y: 0.27 },
    position: { x: 160, y: 80 },
    priority: 2,
    resources: content.ibcZeffaHurt,
  });
  hurt.on('tick', () => void quickshadow(hurt, { parent: battler.overlay }));
  battler.overlay.attach(hurt);
  await Promise.all([hurt.rotation.modulate(renderer, 600, -180), hurt.position.modulate(renderer, 600, { x: -80 })]);
  battler.overlay.detach(hurt);
}

/** Snelliwick and Vexalon talk over Zeffa's head, which isn't there anymore. */
export async function breakOff(entry: BattleEntry): Promise<void> {
  await knockOut(entry);
  const clerk = new KintarAnimation({
    anchor: FEET,
    index: 12,
    position: { x: 360, y: 123 },
    resources: content.ibcSnelliwickBody,
  });
  renderer.attach('menu', clerk);
  battler.garbage.push(['menu', clerk]);
  await wait(850);
  await clerk.position.modulate(renderer, 1600, { x: 160 });
  speech.emoters.swick = clerk;
  battler.music = music.wrongenemy.instance(renderer);
  battler.music.rate.value = 0.75;
  const says = (lines: string[]) =>
    battler.monster(false, { x: clerk.x - 23, y: 20 }, battler.bubbles.zimble2, ...lines);
  await says(text.turn6c());
  await wait(450);
  clerk.index = 6;
  await wait(650);
  await clerk.position.modulate(renderer, 1000, { x: 265 });

  const host = battler.volatile[battler.add(vexalon1, { x: -50, y: 115 })];
  const robot = robotOf(host);
  robot.pose('shrug');
  robot.idealX = 70;
  const { ar, arBody } = entry.container.metadata;
  if (ar && arBody && !hasTessopTurnedAway()) {
    ar.index = 0;
    void arBody.position.step(renderer, 3, { x: 15 });
  }
  const answers = (lines: string[]) => battler.monster(false, { x: 108, y: 35 }, battler.bubbles.zimble, ...lines);
  await wait(1250);
  await answers(text.turn6d);
  await wait(350);
  await says(text.turn6e());
  const isBruised = entry.hp < entry.opponent.hp;
  if (isBruised) await says(text.bruises1);
  await wait(850);
  robot.pose('think');
  if (isBruised) await answers(text.bruises2);
  await answers(text.turn6f());
  await wait(650);
  await says(text.turn6g);
  robot.pose('card');
  await answers(text.turn6h);
  await wait(650);
  clerk.index = 10;
  battler.music.stop();
  await wait(850);
  await clerk.position.step(renderer, 7, { x: 360 });
  await wait(1150);
  delete speech.emoters.swick;
  for (const other of battler.volatile) other.alive = false;
  events.fire('exit');
}

/** Zeffa comes in before the menu does, and Vexalon makes room. */
export async function interrupt(): Promise<void> {
  const zeffa = (lines: string[]) => battler.monster(false, { x: 195, y: 13 }, battler.bubbles.zimble, ...lines);
  // He leans into the picture, with room for a bubble above him.
  const host = (lines: string[]) => battler.monster(false, { x: 4, y: 4 }, bubbleTo({ x: 42, y: 52 }), ...lines);
  await zeffa(text.intro1);
  await wait(250);
  const robot = new KintarSprite({
    objects: [new KintarAnimation({ anchor: FEET, resources: content.ibcVexalonBody })],
    position: { x: -30, y: 114 },
    rotation: 45,
  });
  renderer.attach('menu', robot);
  await robot.position.step(renderer, 2, { x: 5 });
  await host(text.intro2a());
  await zeffa(text.intro2b);
  await wait(650);
  await host(text.intro2c);
  await wait(250);
  void robot.position.step(renderer, 2, { x: -20 }).then(() => renderer.detach('menu', robot));
  await wait(1450);
  await zeffa(text.intro3);
  battler.status = text.status1;
  void battler.resume();
}
