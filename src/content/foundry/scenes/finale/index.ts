import type { Scenes } from '#content/common/stage';
import { crossBridge } from './dive';
import { giveSpeech } from './hill';
import { reachOut } from './pit';
import { wayOut } from './way-out';

/** What happens from the last bridge on. */
export const finale = { nerethboss: giveSpeech, nerethfight: crossBridge, saver: reachOut, ...wayOut } satisfies Scenes;
