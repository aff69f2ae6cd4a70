export * from './comp';
export * from './font';
export * from './metrics';
export * from './text';
export * from './typer';
