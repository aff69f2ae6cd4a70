/*
 * Merges the scenes of fog, crossword and talk into one table.
 */
import type { Scenes } from '#content/common/stage';
import { crossword } from './crossword';
import { fog } from './fog';
import { talk } from './talk';

export const brothers = { ...fog, ...crossword, ...talk } satisfies Scenes;
