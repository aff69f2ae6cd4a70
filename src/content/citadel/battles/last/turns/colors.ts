import { KintarImageUtils } from '#engine/assets';

const STEP = 12;

/** A color of the rainbow, by its angle in degrees. What is to shine in it is drawn in white and grays. */
const wheel = (lightness: number) => {
  const colors = Array.from({ length: 360 / STEP }, (_, index) =>
    KintarImageUtils.color.of(`hsl(${index * STEP}, 100%, ${lightness}%)`),
  );
  return (degrees: number): number => colors[Math.floor((((degrees % 360) + 360) % 360) / STEP)];
};

export const bright = wheel(50);
export const soft = wheel(75);
