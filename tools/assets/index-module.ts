const name = 'virtual:asset-files';
export const indexId = `\0${name}`;

export const resolveId = (id: string) => (id === name ? indexId : undefined);

/**
 * The module from which the game takes the addresses.
 * @param base expression for the address before all file names
 * @param files file names by key, with the look before it unless that is the plain one
 */
export const indexModule = (base: string, files: Record<string, string>) =>
  `export const base = ${base};\nexport const files = ${JSON.stringify(files)};\n`;
