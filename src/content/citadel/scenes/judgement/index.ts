// The long hall, in which somebody waits who knows what the player has done.
import type { Scenes } from '#content/common/stage';

export const judgement: Scenes = {};
