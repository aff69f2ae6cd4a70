/**
 * What the machines of the Citadel throw. `bl` places a piece by the screen, `pt` by the battle box: a place in the box
 * is told in parts of its width and height, and is worked out when the piece starts.
 *
 * Each piece is sent with one call, takes away all that it has brought, and then completes.
 */
import { type Control, type PieceOptions, sendAlone } from './control';
import { type DiamondOptions, diamond } from './diamond';
import { type FadelineOptions, fadeline, type Side } from './fadeline';
import { grid } from './grid';
import { gun, gunC, gunH, gunV } from './gun';
import { lightning, lightningAcross, lightningAngle } from './lightning';
import { ring } from './ring';
import { ringflash } from './ringflash';
import { smartphone } from './smartphone';

export { easyLightning, sendBall } from './ball';
export { nrtCageSpecial, nrtDirsSpecial, nrtSequenceSpecial, nrtTickerSpecial, type SpearThrower } from './cage';
export { dogtrigger, type PieceOptions } from './control';
export { baseDM, gpx, gpy } from './place';
export { trident } from './trident';

export const bl = { gun, lightning };

export { diamond, fadeline, ringflash };

/** Options of the pieces that a control can end early. Without a control, they only end early with the battle. */
interface Controlled {
  control?: Control;
}

export const pt = {
  diamond: (fx: number, fy: number, options: DiamondOptions & Controlled = {}): Promise<void> =>
    sendAlone(turn => diamond(turn, fx, fy, options), options.control),
  fadeline: (sides: readonly Side[], arrive?: number, options: FadelineOptions & Controlled = {}): Promise<void> =>
    sendAlone(turn => fadeline(turn, sides, arrive, options), options.control),
  grid,
  gunC,
  gunH,
  gunV,
  lightning: lightningAcross,
  lightningAngle,
  ring,
  ringflash: (fx: number, fy: number, warning?: number, options: PieceOptions & Controlled = {}): Promise<void> =>
    sendAlone(turn => ringflash(turn, fx, fy, warning, options), options.control),
  smartphone,
};
