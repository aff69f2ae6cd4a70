// The heart that Zimble, the flower, has taken apart: seven colors, and only so many cracks.
import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import { battler, calmHeart, type HeartColor, heartSprite, mechanics } from '#framework';
import { SAVE } from '#game/save';
import { clock } from './clock';

export type RoundColor = Exclude<HeartColor, 'cyangreen'>;

export const tints: Readonly<Record<RoundColor, number>> = {
  red: 0xff0000,
  orange: 0xff993d,
  yellow: 0xfaff29,
  green: 0x00c000,
  cyan: 0x42fcff,
  blue: 0x003cff,
  purple: 0xd535d9,
};

export const tints_dark: typeof tints = {
  red: 0x800000,
  orange: 0xb36a2b,
  yellow: 0xcccc23,
  green: 0x008000,
  cyan: 0x218080,
  blue: 0x001d7f,
  purple: 0x8f1c93,
};

const { SOUL, line, stat } = battler;

/** The sky behind these rounds isn't black, and some of what flies there has the heart's own color. */
export const rim = new KintarSprite({ anchor: 0, frames: [content.ibcZimbleHeartRim], scale: 0.5 });

/** The full HP of the heart in each round. */
const health = [4, 4, 5, 5, 6, 6, 7];

/** The most HP that the player has. A player who has died often gets some more. */
export function hp_max(): number {
  const more = Math.ceil((SAVE.flag.n._deaths_zimble - 3) / 2);
  return health[clock.phase] + Math.min(Math.max(more, 0), 6);
}

const cracks = [
  content.ibcZimbleHeart1,
  content.ibcZimbleHeart2,
  content.ibcZimbleHeart3,
  content.ibcZimbleHeart4,
  content.ibcZimbleHeart5,
  content.ibcZimbleHeart6,
  content.ibcZimbleHeart7,
];

/** Shows how much of the heart is left. */
export function crack(): void {
  const most = hp_max();
  const lost = 1 - Math.min(SAVE.data.n.hp, most) / most;
  const look = cracks[Math.min(Math.floor(lost * 7), 6)];
  SOUL.metadata.spriteoverride = look;
  if (heartSprite.resources !== look) heartSprite.use(look);
}

/** The purple heart changes its line without seeing where it gets to, so it is safe for longer after a hit. */
const respite = (): ['add' | 'multiply', number, number] =>
  SAVE.data.b._overrideStat || mechanics.base_inv !== 30 ? ['multiply', 1.5, Infinity] : ['add', 15, Infinity];

/** Gives the heart its color, and what goes with it. */
export function color_update(color: RoundColor): void {
  if (color !== 'blue') SOUL.velocity.y = 0;
  if (color === 'purple') {
    if (!line.active)
      line.reset({
        active: true,
        damage: 1,
        loop: battler.dodging ? -1.5 : 0,
        offset: (SOUL.y % 20) + 2.5,
        pos: { x: 0, y: SOUL.y },
        sticky: false,
        width: clock.line_width,
      });
  } else if (line.active) line.reset();
  stat.invulnerability.modifiers = color === 'purple' ? [respite()] : [];
  SOUL.scale.y = color === 'yellow' ? -1 : 1;
  // The heart blinks while it is invulnerable.
  clock.inv_ticks = battler.invulnerable;
  heartSprite.tint = (clock.inv_ticks % 6 < 3 ? tints : tints_dark)[color];
}

/** Ends whatever the heart does by its color. */
export function color_reset(): void {
  calmHeart();
  stat.invulnerability.modifiers = [];
  SOUL.alpha.value = 0;
  // In all other fights the heart's picture has its color already, and needs no tint.
  heartSprite.tint = undefined;
  clock.inv_ticks = 0;
}

/**
 * What hits the heart without touching it. A heart without HP takes no more, until it has been put together again.
 */
export function strike(amount = 1): void {
  if (SAVE.data.n.hp > 0 && battler.invulnerable === 0) battler.damage(amount);
}
