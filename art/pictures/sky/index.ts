export * from './cumulus';
export * from './honeycomb';
export * from './isles';
export * from './light';
export * from './noise';
export * from './planet';
export * from './stars';
