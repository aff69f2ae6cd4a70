import { Dots } from './dots';
import icons from './sheets/icons.txt?raw';
import arrows from './sheets/signs.txt?raw';
import { typesetter } from './specimen';
import type { Letter } from './typeface';

const arrow = typesetter(arrows, { height: 16, top: 4 });
const icon = typesetter(icons, { height: 16, top: 2, gap: 3 });

/** The first of eleven signs that show a volume. */
const silence = 0x4dd0;

/** Arrows, and the icons that menus write with signs which no text needs. */
export function drawSign(sign: string): Letter | undefined {
  const volume = sign.charCodeAt(0) - silence;
  return volume >= 0 && volume <= 10 ? drawVolume(volume) : (arrow(sign) ?? icon(sign));
}

/** Ten bars, each higher than the one before, of which so many stand. */
function drawVolume(volume: number): Letter {
  const dots = new Dots(50, 16);
  for (let bar = 1; bar <= 10; bar++)
    for (let y = bar <= volume ? 12 - bar : 11; y < 12; y++) for (let x = 0; x < 4; x++) dots.set(bar * 5 - 5 + x, y);
  return { dots, advance: 50 };
}
