// Tavrin beside a killer: his life in fourteen parts, and the way out hand in hand.
import type { Scenes } from '#content/common/stage';

export const companion: Scenes = {};
