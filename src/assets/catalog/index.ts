// What pictures and sounds the game has, as plain data: the game and the tools that make the files read the same lists.
export * from './files';
export { fonts } from './fonts';
export * from './keys';
export * from './kinds';
export * from './picture-words';
export * from './variants';
export * from './works';
