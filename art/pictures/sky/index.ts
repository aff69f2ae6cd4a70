export * from './isles';
export * from './light';
export * from './noise';
export * from './stars';
