/**
 * What the machines of the Citadel throw. `bl` places a piece by the screen, `pt` by the battle box: a place in the box
 * is told in parts of its width and height, and is worked out when the piece starts.
 *
 * Each piece is sent with one call, takes away all that it has brought, and then completes.
 */
import { diamond } from './diamond';
import { fadeline } from './fadeline';
import { grid } from './grid';
import { gun, gunC, gunH, gunV } from './gun';
import { lightning, lightningAcross, lightningAngle } from './lightning';
import { ring } from './ring';
import { ringflash } from './ringflash';
import { smartphone } from './smartphone';

export { easyLightning } from './ball';
export { nrtCageSpecial, nrtDirsSpecial, nrtSequenceSpecial, nrtTickerSpecial, type SpearThrower } from './cage';
export { type Control, dogtrigger, type PieceOptions } from './control';
export { baseDM, gpx, gpy } from './place';
export { trident } from './trident';

export const bl = { gun, lightning };

export const pt = {
  diamond,
  fadeline,
  grid,
  gunC,
  gunH,
  gunV,
  lightning: lightningAcross,
  lightningAngle,
  ring,
  ringflash,
  smartphone,
};
