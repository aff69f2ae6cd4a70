/** The constants of battles. */
export const mechanics = {
  /** Added to the attack of every weapon; the second while the yibby armor is worn. */
  base_at: 10,
  base_at_yibby: 20,
  /** Ticks without harm after a hit. */
  base_inv: 30,
  /** Pixels that the heart moves in a tick. */
  base_speed: 2,
  /** The share of the defense that softens a hit. */
  df_multiplier: 0.2,
  /** The experience that each level takes. */
  levels: [10, 30, 70, 120, 200, 300, 500, 800, 1200, 1700, 2500, 3500, 5000, 7000, 10000, 15000, 25000, 50000, 65535],
  noot_factor_at: 3,
  noot_factor_df: 1.5,
  /** The geometry of the attack bars. */
  span: { min: 3, base: 22, range: 138 },
};
