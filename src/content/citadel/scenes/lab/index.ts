// The laboratory behind the throne, with the six sleepers and Tessop.

export { enterLab } from './sleepers';
