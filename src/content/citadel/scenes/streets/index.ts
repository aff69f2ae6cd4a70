// The streets of the city, and the halls behind them.
import type { Scenes } from '#content/common/stage';

export const streets: Scenes = {};
