/** Which keys of the game are held in this tick. */
export const keyState = {
  down: false,
  interact: false,
  left: false,
  menu: false,
  right: false,
  special: false,
  up: false,
};
