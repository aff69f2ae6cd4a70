import type { Scenes } from '#content/common/stage';
import { balcony } from './balcony';
import { gribb } from './gribb';
import { guest } from './guest';
import { hall } from './hall';
import { kitchen } from './kitchen';
import { study } from './study';

/** The house of Osbrick and Gribb. */
export const house = { ...balcony, ...gribb, ...guest, ...hall, ...kitchen, ...study } satisfies Scenes;
