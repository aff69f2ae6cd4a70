import type { Scenes } from '#content/common/stage';
import { held, say } from '#content/common/stage';
import { brumewickText } from '../../text';
import { useInverter } from './inverter';
import { shakeOutTrash } from './trash';

/** The other side of Gribb's post, which hangs over it. */
export const ceiling = {
  gravometric: held(useInverter),
  onlyinaustralia: held(() => say(...brumewickText.a_brumewick.aussie())),
  trashhunt: held(shakeOutTrash),
} satisfies Scenes;
