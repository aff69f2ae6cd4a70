// An evening at the captain's house.
//
//   door       Osbrick waits outside with a present
//   kitchen    how she receives a guest, and what they can do until they sit down
//   drinks     a spear, a table, and a drink that is chosen by pointing
//   dinner     three lines of a recipe, each worse than the one before
//   song       the quiet after that, and the last verse
//   farewell   what is left
import { held, type Scenes, say } from '#content/common/stage';
import { choicer, player } from '#framework';
import { renderer } from '#game/core';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { cook } from './dinner';
import { frontDoor, knock } from './door';
import { drink } from './drinks';
import { chat, takeSnack, turnBack } from './kitchen';
import { calmDown, sing } from './song';

const text = foundryText.a_foundry;

async function sitDown(): Promise<void> {
  const { burns, drinks, hostess } = foundryStates.room('f_kitchen');
  if (!hostess || !drinks || burns) return;
  await say(...text.nrtdate14());
  if (choicer.result !== 0) return;
  await player.walk(renderer, 3, { y: 186 }, { x: 130 }, { y: 177 });
  player.face = 'up';
  await drink(hostess, drinks);
  await cook(hostess);
  await calmDown(hostess);
}

async function talk(): Promise<void> {
  const { burns, hostess } = foundryStates.room('f_kitchen');
  if (hostess) await (burns ? sing(hostess) : chat());
}

const parts = { fish: talk, leave: turnBack, sit: sitDown, snack: takeSnack };

export const visit = {
  ...frontDoor,
  nrtdate: (part?: keyof typeof parts) => (part ? held(parts[part])() : knock()),
} satisfies Scenes;
