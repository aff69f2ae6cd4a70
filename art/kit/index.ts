export * from './canvas';
export * from './frames';
export * from './letters';
export * from './looks';
export * from './palette';
export * from './random';
export * from './shapes';
