/** Written by the server or the build: how to fetch the texts of each language. */
declare module 'virtual:words' {
  /** By the language's code, and there by the key of the text tree. */
  export const words: Record<string, Record<string, () => Promise<object>>>;
}
