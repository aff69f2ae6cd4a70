// The child's room: the lamp, the bed and the pie.
import type { Scenes } from '../scene';

export const bedroom: Scenes = {};
