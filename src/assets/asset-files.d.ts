/** Written by the server or the build: where the files of all keys lie. */
declare module 'virtual:asset-files' {
  export const base: string;
  /** File names by key; those of one look have it before the key: "de_DE/ibuFight". */
  export const files: Readonly<Record<string, string>>;
}
