export * from './clock';
export * from './events';
export * from './point';
export * from './random';
export * from './registry';
export * from './value';
export * from './vow';
