// What several scenes of the Citadel play with.
export { choiceloop } from './choice-music';
export { city, cityRooms } from './city';
export { hueshifter } from './hue';
