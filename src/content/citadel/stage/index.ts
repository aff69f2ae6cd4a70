// What several scenes of the Citadel play with.
export { archiver } from './archiver';
export { barrier, barrierGraphics, barrierPower, genBarrierGraphics, hum } from './barrier';
export { city, cityRooms } from './city';
export { hueshifter } from './hue';
export { raiseLanterns } from './lanterns';
export { inPassing } from './passing';
export { bed, colors, guest } from './sleepers';
export { armaloop, choiceloop, choicerooms, markArmaloop, resumeSongs } from './songs';
export { buildWalls, openBackDoor } from './walls';
