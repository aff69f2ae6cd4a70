// Tessop's machines, and what can be seen on their screens.
import { content, sounds } from '#assets';
import { held, instanceDestroy, pictureWith, type Scenes, say } from '#content/common/stage';
import {
  isKilled,
  isKillingRoute,
  isOver,
  isRescue,
  isThreatToTessop,
  isVexalonOffAir,
} from '#content/common/story/run';
import type { KintarImage } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { type KintarAnimation, KintarSprite } from '#engine/scene';
import { choicer, player, ultimaFacer } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraStates } from '../../states';
import { labspawn } from '../../story/judgement';
import { halcyraText } from '../../text';

const { overworld, story } = halcyraText.a_halcyra;

/** The lights are off, and so are the computers. */
const isOff = () => isRescue() || isKillingRoute() || isThreatToTessop() || isKilled('foundry_nereth');

/** Asks whether to look at a computer, and shows what is on it until the player has seen enough. */
async function lookAt(computer: KintarAnimation | undefined, lines: () => string[], image: KintarImage, scale = 1) {
  await say(...overworld.topdesk1());
  if (isOff()) return;
  if (choicer.result !== 0) {
    await say(...overworld.topdesk2);
    return;
  }
  if (computer) computer.index = 1;
  sounds.select.instance(renderer).rate.value = 0.6;
  await say(...lines());
  await image.load();
  const picture = new KintarSprite({ frames: [image], scale });
  renderer.attach('menu', picture);
  await keys.specialKey.on('down');
  renderer.detach('menu', picture);
  image.unload();
  if (computer) computer.index = 0;
}

/** Where each of the terminals shows what it has to say. */
const terminals = {
  1: { x: 219, y: 68, text: overworld.terminal1 },
  2: { x: 629, y: 68, text: overworld.terminal2 },
  3: { x: 189, y: 88, text: overworld.terminal3 },
  4: { x: 159, y: 148, text: overworld.terminal4 },
  5: { x: 119, y: 68, text: overworld.terminal5 },
};

/** Lights up the screen of a terminal, where there is still power for it. */
export function lightScreen({ x, y }: PlainPoint): KintarSprite | undefined {
  if (isRescue() || isVexalonOffAir()) return undefined;
  sounds.equip.instance(renderer).rate.value *= 1.2;
  const screen = new KintarSprite({ frames: [content.iooAXterm], position: { x, y }, priority: -20 });
  renderer.attach('main', screen);
  return screen;
}

const readTerminal = held(async which => {
  const { text, ...position } = terminals[Number(which) as keyof typeof terminals];
  const screen = lightScreen(position);
  await say(...text());
  if (screen) renderer.detach('main', screen);
});

const lookAtDesk = held(() => lookAt(pictureWith('labdesk', 'below'), () => overworld.topdesk3, content.iooAKittyemu2));

export const machines = {
  phonegrabber: held(async () => {
    await say(...story.phonegrabber1());
    if (isKillingRoute()) SAVE.flag.b.tavrin_phone = true;
    SAVE.data.b.a_state_gotphone = true;
    instanceDestroy(['compactlazerdeluxe']);
    sounds.equip.instance(renderer);
    await say(...story.phonegrabber2);
    if (isKillingRoute()) await say(...story.phonegrabber3());
  }),
  // While Tessop sits there, it's she who is spoken to.
  topdesk: () => (labspawn() ? undefined : lookAtDesk()),
  labstation: held(async () => {
    const isLeft = player.x < 410;
    const notes = isOver() ? content.iooAScreen1alt : content.iooAScreen1;
    const station = pictureWith(isLeft ? 'leftbrain' : 'rightbrain', 'below');
    if (isLeft) await lookAt(station, () => overworld.labstationA, notes, 0.5);
    else await lookAt(station, () => overworld.labstationB, content.iooAScreen2, 0.5);
  }),
  // "-1" only lights the last screen, without its text, and leaves it on.
  terminal: (which: string) => (which === '-1' ? lightScreen(terminals[5]) : readTerminal(which)),
  /** The floor rolls on under a player who stands on it. */
  conveyor(direction) {
    player.position.y += direction === 'up' ? -3 : 3;
  },
  labcamera2: held(() => say(...overworld.labcamera2())),
  /** Tessop turns around from her screens while somebody talks to her. */
  lablizard: held(async () => {
    const { tsop } = halcyraStates.room('a_lab_main');
    const before = tsop?.face;
    if (tsop) tsop.face = ultimaFacer(tsop);
    await say(...overworld.lablizard.a());
    if (tsop && before) tsop.face = before;
  }),
} satisfies Scenes;
