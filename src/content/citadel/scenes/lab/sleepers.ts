// Behind the throne stand seven beds of glass, and in six of them a child sleeps. Tessop minds them.

import { characters } from '#content/common';
import { belowBox, lookRound, pictureOf, say, sayAbove, still, wait } from '#content/common/stage';
import { haveAllFled, isKillingRoute, isOver, isTessopGrieving } from '#content/common/story/run';
import { FEET } from '#engine/scene';
import { character, instance, instances, notifier, type Tag, temporary } from '#framework';
import { SAVE } from '#game/save';
import { at, visit } from '#game/story';
import { says } from '../../stage/things';
import { citadelStates } from '../../states';
import { areSleepersGone } from '../../story';
import { citadelText } from '../../text';
import { endOutpost } from '../overload';

const text = citadelText.a_citadel.story;

/** Where the machines have been switched off, the beds are dark. */
const OFF = { cable: 1, pod: 8, terminal: 2 };
const EMPTY = 6;
/** How far up the beds are seen whole. */
const WALL = 110;

function showPods(): void {
  const isOff = areSleepersGone();
  const show = (layer: 'below' | 'main', tag: Tag, index: number) => {
    const thing = instance(layer, tag);
    if (thing) thing.picture.index = index;
  };
  show('main', 'bastionTerminal', isOff ? OFF.terminal : 0);
  show('below', 'bastionCable', isOff ? OFF.cable : 0);
  let guest = 0;
  for (const { object } of instances('main', 'bastion')) {
    const isYours = object.metadata.tags?.includes('yourBastion');
    pictureOf(object).index = isOff ? OFF.pod : isYours ? EMPTY : guest++;
  }
}

/** The box lies over the beds, unless the picture comes up to them. Tessop, who speaks of them, is heard meanwhile. */
const showWall = () =>
  belowBox(async () => {
    await sayAbove(...text.choice0());
    await wait(2000);
    await sayAbove(...(areSleepersGone() ? text.choice0xb : text.choice0x));
  }, WALL);

/** Tessop is at work, and has waited for somebody to show this to. */
async function meetScientist(): Promise<void> {
  const { b, n } = SAVE.data;
  const tessop = temporary(
    character(
      'tessop',
      characters.tessop,
      { x: 80, y: 210 },
      'up',
      {
        anchor: FEET,
        metadata: { ...says('tessopEnding'), tags: ['termTessop'] },
        size: { x: 20, y: 12 },
      },
      null,
    ),
    'main',
  );
  citadelStates.room('c_bastion').tessop = tessop;
  if (n.plot < at.offer) {
    n.plot = at.offer;
    await still(async () => {
      await wait(600);
      await notifier(tessop, false);
      tessop.face = 'right';
      await lookRound('left', showWall);
      tessop.face = 'up';
    });
  } else if (n.state_citadel_refuse !== 0 && !b.c_state_bigwhoop) {
    b.c_state_bigwhoop = true;
    await still(async () => {
      await wait(1000);
      await sayAbove(...(areSleepersGone() ? text.choice0yb : text.choice0y));
    });
  }
}

export async function enterLab(): Promise<void> {
  const { b, n } = SAVE.data;
  if (isOver()) {
    if (n.plot_epilogue >= visit.lab) return;
    n.plot_epilogue = visit.lab;
    if (!haveAllFled()) await say(...text.epilogue1());
    return;
  }
  showPods();
  if (n.plot >= at.archiveEnd) return;
  if (isKillingRoute()) return still(endOutpost);
  if (b.killed_vexalon || isTessopGrieving()) return;
  await meetScientist();
}
