// What things and people do whom a scene brings along.
import { thingsIn } from '#content/common/stage';
import type { script } from '../scenes/script';
import type { foundryText } from '../text';

export const { plays, says } = thingsIn<typeof script, typeof foundryText.a_foundry.trivia>('foundry');
