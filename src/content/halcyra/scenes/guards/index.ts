// The patrols on the walkways, and a booth.

import type { Scenes } from '#content/common/stage';
import { halcyraText } from '../../text';
import { booth, boothUpkeep } from './booth';
import { firstPatrol, secondPatrol, talkToGuard } from './patrols';

const { rg1chat, rg2chat } = halcyraText.a_halcyra;

/**
 * The chats are handed over as functions. They are called only when a guard is spoken to, so the
 * words can suit that moment.
 */
export const guards = {
  rg1: firstPatrol,
  rg2: secondPatrol,
  rg1chat: talkToGuard(rg1chat),
  rg2chat: talkToGuard(rg2chat),
  ...booth,
} satisfies Scenes;

export const guardsUpkeep = boothUpkeep;
