// What several scenes of the Citadel play with.
export { city, cityRooms } from './city';
export { hueshifter } from './hue';
