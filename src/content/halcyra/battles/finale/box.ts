// The finale begins with the box on its wheel. Nothing happens to Vexalon, until the player finds what it has on its
// back.

import { content, sounds } from '#assets';
import { type BoxRobot, resetBox, robotOf } from '#content/common';
import { battler, fader, header } from '#framework';
import { renderer } from '#game/core';
import type { Act, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { numbered } from '#game/texts';
import { halcyraText } from '../../text';
import type { Answer } from '../host/show';
import { halcyraPatterns } from '../patterns';
import { switchColor } from './color';
import { fancyIntro } from './entrance';
import { closeStage, openLive, openStage } from './live';

const text = halcyraText.b_opponent_vexalon1;

declare module '#game/records/battle' {
  interface BattleVars {
    /** How often the box has answered to what the player does in the finale. */
    final?: Record<'burn' | 'check' | 'fight' | 'flirt' | 'idle', number>;
  }
}

/** Whether this is Vexalon's last show, and not the talent show. */
export const isLastShow = (): boolean => SAVE.data.n.plot >= at.core;

export const boxActs: readonly Act<'burn' | 'turn'>[] = [
  ['burn', () => text.act_burn],
  ['turn', () => text.act_turn],
];

export const boxStatuses = [text.statusBox, text.statusBox2, text.statusBox3, text.statusBox4, text.statusBox5];

/** Begins the last show: Vexalon makes the heart yellow. */
export async function openFinale(): Promise<void> {
  const [entry] = battler.volatile;
  const robot = robotOf(entry);
  const says = (lines: readonly string[]) =>
    battler.monster(true, entry.container.position.subtract(35, 70), battler.bubbles.zimble2, ...lines);
  openStage();
  await renderer.pause(850);
  robot.pose('card');
  void header('x1').then(() => robot.play(content.ibcVexalonBodySOUL));
  await says(text.yellow1);
  await switchColor();
  robot.screen(0);
  robot.pose('shrug');
  await says(text.yellow2);
  robot.pose('welcome');
  await closeStage();
  battler.status = text.statusBox;
  await battler.resume();
}

/** What Vexalon answers to the player's choice; each remark comes once, but for the last one. */
function remark({ choice, vars }: Answer): string[] {
  const said = (vars.final ??= { burn: 0, check: 0, fight: 0, flirt: 0, idle: 0 });
  const lines: string[] = [];
  if (vars.checked && said.check++ === 0) lines.push(...text.checkTalk);
  if (vars.attacked && said.fight++ === 0) lines.push(...text.attackTalk());
  if (vars.flirted && said.flirt < 5) lines.push(...numbered(text, 'flirtTalk', ++said.flirt));
  if (choice.type === 'act' && choice.act === 'burn' && said.burn < 5)
    lines.push(...numbered(text, 'burnTalk', ++said.burn));
  vars.checked = vars.attacked = vars.flirted = false;
  if (lines.length) return lines;
  said.idle = Math.min(said.idle + 1, 6);
  return numbered(text, 'idleTalk', said.idle);
}

export async function playBox(answer: Answer): Promise<void> {
  const { choice, dialogue } = answer;
  if (choice.type === 'act' && choice.act === 'turn') return transform(answer);
  await dialogue(false, ...remark(answer));
  await halcyraPatterns.vexalon2();
  battler.dodging = false;
  await resetBox(true);
}

/** Vexalon turns round, and the player presses the switch. */
async function transform({ dialogue, volatile: entry }: Answer): Promise<void> {
  const robot = robotOf(entry);
  await dialogue(false, ...text.turnTalk1);
  robot.body.use(content.ibcVexalonBodyBack);
  robot.arms.use(content.ibcVexalonArmsWelcomeBack);
  await renderer.pause(1650);
  await dialogue(false, ...text.turnTalk2);
  robot.body.index = 1;
  battler.music?.stop();
  sounds.equip.instance(renderer);
  robot.freeze = true;
  robot.arms.disable();
  await renderer.pause(1650);
  await dialogue(false, ...text.turnTalk3);

  const white = await breakOpen(robot);
  await renderer.pause(750);
  sounds.mus_ohyes.instance(renderer);
  await renderer.pause(3000);
  battler.alpha.value = 0;
  retire(entry);
  await white.alpha.modulate(renderer, 1000, 0);
  await fancyIntro(white);
  openLive();
}

/** It wobbles faster and faster, until there is nothing but light. */
async function breakOpen(robot: BoxRobot) {
  robot.play(content.ibcVexalonBodyTransform);
  robot.wobble.value = 0;
  robot.arms.use(content.ibcVexalonArmsWhaaat).enable();
  robot.freeze = false;
  void robot.wobble.modulate(renderer, 4000, 8);
  const whirr = sounds.computer.instance(renderer);
  await Promise.all([whirr.rate.modulate(renderer, 5000, 3), robot.wobbleRate.modulate(renderer, 5000, 9)]);
  whirr.stop();
  sounds.swing.instance(renderer);
  const white = fader({ fill: 0xffffff, priority: 10 });
  await white.alpha.modulate(renderer, 1000, 1);
  return white;
}

/** The first opponent leaves the stage, and only keeps the notes of the fight. */
export function retire(entry: BattleEntry): void {
  battler.overlay.detach(entry.container);
  entry.alive = false;
}
