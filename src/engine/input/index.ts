export * from './atlas';
export * from './keyboard-input';
export * from './navigator';
