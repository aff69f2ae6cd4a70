/*
 * Exports an empty set of scenes, so none can be found here.
 */
import type { Scenes } from '#content/common/stage';

export const guards: Scenes = {};
