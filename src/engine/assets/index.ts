export * from './animation';
export * from './asset';
export * from './data';
export * from './files';
export * from './image';
export * from './image-utils';
export * from './inventory';
