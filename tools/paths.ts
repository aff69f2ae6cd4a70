import { relative } from 'node:path';

/** A file's path from the root. Windows writes paths in several ways, so they are compared in this one. */
export const pathFrom = (root: string, file: string) => relative(root, file).replaceAll('\\', '/');
