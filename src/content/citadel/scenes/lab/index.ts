// The laboratory behind the throne.

export { enterLab } from './sleepers';
