// What several scenes of the Citadel play with.
export { barrier, barrierGraphics, barrierPower, genBarrierGraphics } from './barrier';
export { choiceloop } from './choice-music';
export { city, cityRooms } from './city';
export { hueshifter } from './hue';
