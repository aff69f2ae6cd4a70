import { SAVE } from '#game/save';

/** How far the last fight has got. */
export const stageNow = (): number => SAVE.flag.n.pacifist_marker;
