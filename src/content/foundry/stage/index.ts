// What several scenes of the Foundry play with.
export { reopenHoles, stabbieHole } from './holes';
export { despawnDummy, destroyHouse } from './house';
export { stabbie } from './spears';
