// Zimble, the flower who was first.
import { held, type Scenes } from '#content/common/stage';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { farewell } from './farewell';
import { welcome } from './welcome';

export const flower = {
  // The plot must stand exactly at landing. welcome moves it on at once, so a second trigger
  // starts nothing.
  zimble: () => SAVE.data.n.plot === at.landing && held(welcome)(),
  endzimble: farewell,
} satisfies Scenes;
