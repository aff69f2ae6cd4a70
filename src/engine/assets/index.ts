export * from './animation';
export * from './asset';
export * from './data';
export * from './file-cache';
export * from './image';
export * from './image-utils';
export * from './inventory';
