import type { Dancer } from './dancer';

/** A pair of limbs comes off and falls out of the picture. Tells whether there was one. */
export function shed({ leftArm, leftLeg, pose, rightArm, rightLeg }: Dancer, pair: 'arms' | 'legs'): boolean {
  const isArms = pair === 'arms';
  const flag = isArms ? 'hideArms' : 'hideLegs';
  if (pose[flag]) return false;
  pose[flag] = true;
  for (const [index, limb] of (isArms ? [leftArm, rightArm] : [leftLeg, rightLeg]).entries()) {
    limb.gravity.y = 0.25;
    limb.spin.value = index ? -1 : 1;
    if (isArms) limb.priority.value = -10;
  }
  return true;
}
