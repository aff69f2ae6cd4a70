// What things and people do whom a scene brings along.
import { thingsIn } from '#content/common/stage';
import type { script } from '../scenes/script';
import type { brumewickText } from '../text';

export const { plays, says } = thingsIn<typeof script, typeof brumewickText.a_brumewick.trivia>('brumewick');
