import { fonts } from './fonts.ts';
import type { Key } from './keys';

/** What each of the screens shows that may be the first one. The page asks for it before it has the game. */
export const greeting: readonly Key[] = [...fonts, 'asMenu', 'asSelect', 'ieSplashBackground'];
