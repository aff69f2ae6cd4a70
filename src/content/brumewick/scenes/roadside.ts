// Vop, the moon rocks and others who stand along the road, and what stands there for the player.
import { held, pictureWith, receive, type Scenes, say, sell, talkWith } from '#content/common/stage';
import { isOver, isVexalonOffAir } from '#content/common/story/run';
import { choicer, instance, reached, sidebarrer } from '#framework';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickStates } from '../states';
import { brumewickText } from '../text';

const text = brumewickText.a_brumewick;
const { brumewick_npc98: robot } = outcome;

/** Shows the robot's words at the top, since it stands low on the screen. */
const tellAsRobot = (words: string[]): Promise<void> =>
  talkWith(instance('main', 's_npc98')?.object, 'dialoguerTop', ...words);

const hasChip = (): boolean =>
  (['inventory', 'dimboxA', 'dimboxB'] as const).some(store => SAVE.storage[store].has('chip'));

/** Gives the chip that was asked for, if there is room for it. */
async function takeChip(state: number, words: () => string[]): Promise<void> {
  if (!receive('chip')) return tellAsRobot(text.robot3);
  SAVE.data.n.state_brumewick_npc98 = state;
  brumewickStates.room('s_robot').isChipNew = true;
  await tellAsRobot(words());
}

/** Vop, the robot, has two chips to give, one after the other, and a good memory for what becomes of them. */
async function meetRobot(): Promise<void> {
  const { n } = SAVE.data;
  const say = tellAsRobot;
  if (isOver()) return say(text.robotx());
  switch (n.state_brumewick_npc98) {
    case robot.met:
      await say(text.robot1());
      return choicer.result === 1 ? say(text.robot4()) : takeChip(robot.oneChip, () => text.robot2());
    case robot.oneChip:
      if (hasChip()) return say(text.robot5(brumewickStates.room('s_robot').isChipNew));
      await say(text.robot6());
      return choicer.result === 1 ? say(text.robot8) : takeChip(robot.twoChips, () => text.robot7);
    case robot.twoChips:
      if (hasChip()) return say(text.robot9());
      n.state_brumewick_npc98 = robot.empty;
      return say(text.robot10);
    case robot.empty:
      return say(text.robot11);
    default:
      return say(text.robot12);
  }
}

function buyBerry(): Promise<void> {
  const question = text.candy1();
  if (isVexalonOffAir()) return say(...question);
  const words = { bought: text.candy4, declined: text.candy5, full: text.candy3, poor: text.candy2 };
  return sell({ item: 'berry', price: 8, question, words });
}

/** How the leek looks that has pulled itself in. */
export const HIDDEN = 3;

/** A leek comes out to talk, and goes in again. */
async function wakeLeek(): Promise<void> {
  const leek = pictureWith('s_sproutlin')!;
  if (leek.index === HIDDEN) return say(...text.sproutlinx());
  leek.index = 1;
  leek.enable();
  await renderer.when(() => reached(leek, 2));
  leek.disable().step = 0;
  await say(...text.sproutlin());
  leek.reverse = true;
  leek.index = 1;
  leek.enable();
  await renderer.when(() => leek.index === 0);
  leek.reverse = false;
  leek.reset();
}

/** Opens a box. What is put into it can be taken out of the boxes in other places. */
function openBox(): void {
  sidebarrer.dimbox = 'dimboxA';
  atlas.switch('sidebarCellBox');
}

export const roadside = {
  npc98: held(meetRobot),
  candy: held(buyBerry),
  sproutlin: held(wakeLeek),
  dimbox: held(openBox),
} satisfies Scenes;
