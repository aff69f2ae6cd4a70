// The player's heart, tick by tick.
import { content } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { SAVE } from '#game/save';
import { type HeartColor, heartSprite, SOUL } from '../heart-state';
import { battle } from '../state';
import { beginBlast, blast, recover } from './blast';
import { bounce } from './bounce';
import { beginLeap, leap, showTarget } from './leap';
import { pullTrigger, shoot } from './shot';
import { steer } from './steering';
import { touchBullets } from './touch';

export { changeLine } from './lines';
export { calmHeart, captureHeart, type HeartMoment, restoreHeart } from './moment';
export { sonic } from './touch';

const looks: Readonly<Record<HeartColor, KintarAnimationResources>> = {
  red: content.ibuSOUL,
  blue: content.ibuBlueSOUL,
  purple: content.ibuPurpleSOUL,
  cyan: content.ibuCyanSOUL,
  cyangreen: content.ibuCyangreenSOUL,
  green: content.ibuGreenSOUL,
  yellow: content.ibuYellowSOUL,
  orange: content.ibuOrangeSOUL,
};

const abilities: Partial<Record<HeartColor, () => void>> = {
  cyan: beginLeap,
  cyangreen: beginLeap,
  yellow: pullTrigger,
  orange: beginBlast,
};

/** What the heart does at a key press, by its color; tells whether it can do anything. */
export function activate_ability(): boolean {
  const ability = abilities[SOUL.metadata.color];
  ability?.();
  return ability !== undefined;
}

SOUL.on('tick', () => {
  const { metadata } = SOUL;
  const present = battle.active && SOUL.alpha.value > 0;
  const alive = SAVE.data.n.hp > 0;
  countInvulnerability();
  bounce();
  if (!present || !alive || !battle.dodging) {
    metadata.cyanLeap = false;
    metadata.orangeFactors = [];
  }
  showTarget();
  blast();
  if (present && !alive) return;
  const offset = heartSprite.offsets[0];
  offset.set(0);
  if (!present) return;
  dress();
  if (!battle.dodging) return;

  steer();
  recover();
  // It moves by parts of pixels, but is drawn on whole ones of the canvas.
  const { x, y } = SOUL.position;
  offset.set(Math.round(2 * x) / 2 - x, Math.round(2 * y) / 2 - y);
  metadata.ticked = true;
  if (leap()) return;
  shoot();
  touchBullets();
});

/** While nothing can hurt it, the heart blinks. */
function countInvulnerability(): void {
  if (battle.invulnerable === 0) return;
  battle.invulnerable = SOUL.alpha.value > 0 ? battle.invulnerable - 1 : 0;
  if (battle.invulnerable === 0 && !SOUL.metadata.spriteoverride) heartSprite.reset();
}

function dress(): void {
  const look = SOUL.metadata.spriteoverride ?? looks[SOUL.metadata.color];
  if (heartSprite.resources !== look) heartSprite.use(look);
  // The sheet may have been loaded since.
  else if (!heartSprite.frames.length) heartSprite.fix(true);
}
