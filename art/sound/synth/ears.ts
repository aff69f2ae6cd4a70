/** How strong the sides are beside the middle: enough to tell where somebody sits, too little to miss them on one loudspeaker. */
const width = 10 ** (-11.5 / 20);

/**
 * Turns what is heard in the middle, and what the left ear hears more than the right one, into the sounds of the left and
 * the right ear. Both hear equally much on the whole, and together they make the middle again.
 */
export function forEars(middle: Float32Array, side: Float32Array): void {
  let power = 0;
  let common = 0;
  let apart = 0;
  for (let i = 0; i < middle.length; i++) {
    power += middle[i] * middle[i];
    common += middle[i] * side[i];
    apart += side[i] * side[i];
  }
  const tilt = common / (power || 1);
  const strength = width * Math.sqrt(power / (apart - tilt * common || 1));
  for (let i = 0; i < middle.length; i++) {
    const front = middle[i];
    const more = strength * (side[i] - tilt * front);
    middle[i] = front + more;
    side[i] = front - more;
  }
}
