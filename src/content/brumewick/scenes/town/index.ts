import { held, type Scenes } from '#content/common/stage';
import { inn } from './inn';
import { useJukebox } from './jukebox';
import { people } from './people';
import { lookThrough } from './telescope';

export { brumewickShops, enterShop } from './shops';

/** Where people in the town meet. */
export const town = { ...inn, ...people, jukebox: held(useJukebox), telescope: held(lookThrough) } satisfies Scenes;
