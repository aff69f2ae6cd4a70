import type { Scenes } from '#content/common/stage';
import { crossword } from './crossword';
import { fog } from './fog';
import { talk } from './talk';

export const brothers: Scenes = { ...fog, ...crossword, ...talk };
