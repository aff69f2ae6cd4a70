// The posts of Vesto, Lesserdog, Greatdog, Tarrak and Tarrelina along the road, and what stands beside them.
import type { Scenes } from '#content/common/stage';
import { dogbell } from './bells';
import { frostello } from './cart';
import { lesserdog } from './lesserdog';
import { vesto } from './vesto';

export const guards = { dogbell, frostello, lesserdog, vesto } satisfies Scenes;
