import printer, { type Options } from 'object-inspect';
import { KintarBase } from '#engine/scene';

/** Any value as a text for developers. */
export const objectInspectCompat = (value: unknown, options: Options): string => printer(value, options);

/** Where a desktop program has been installed says nothing about an error, and something about its owner. */
const INSTALLATION = /[a-z]*:[\\/].*\/app.asar/gi;

/** The values below each other. What is drawn hangs together with all the rest of the scene, so less of it is shown. */
export const inspect = (values: readonly unknown[]): string =>
  values
    .map(value =>
      typeof value === 'string'
        ? value
        : objectInspectCompat(value, { depth: value instanceof KintarBase ? 1 : 4, indent: 3, quoteStyle: 'single' }),
    )
    .join('\n')
    .replace(INSTALLATION, ':');
