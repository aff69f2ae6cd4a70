import { base, files } from 'virtual:asset-files';
import type { FileKey, Variant } from './catalog';

/** Where a key's file lies. A look that has no file of its own shows its sister's or the plain one. */
export function addressOf(file: FileKey, variant: Variant = 'plain'): string {
  return base + (files[`${variant}/${file}`] ?? files[`${variant.replace('-alt', '')}/${file}`] ?? files[file]);
}
