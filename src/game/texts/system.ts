import { battle } from './battle';
import { developer } from './developer';
import { dialog } from './dialog';
import { extra } from './extra';
import { gamepad } from './gamepad';
import { general } from './general';
import { menu } from './menu';
import { timeline } from './timeline';

/** All words outside rooms and conversations, in English. They are read when they are shown: a change of language rewrites them in place. */
export const systemsText = { battle, developer, dialog, extra, gamepad, general, menu, timeline };
