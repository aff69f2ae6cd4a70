// What Morvena teaches on the way, a room for each lesson.
import type { Scenes } from '#content/common/stage';
import { askForAdvice, danger } from './danger';
import { dummy } from './dummy';
import { tutorial } from './gates';

export const lessons = {
  tutorial_puzzle: tutorial,
  dummy,
  danger_puzzle: danger,
  morvenadanger: askForAdvice,
} satisfies Scenes;
