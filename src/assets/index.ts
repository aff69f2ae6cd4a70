// Declares every asset and sound of the game, and registers what the language and the color mode exchange.
import { loadLine } from '#engine/core';
import { translator } from '#game/translator';
import { context, musicMixer, musicRegistry, soundMixer, soundRegistry } from './audio/graph';
import { music } from './audio/music';
import { sounds } from './audio/sounds';
import { fonts } from './catalog';
import { colorModes } from './color-modes';
import { content } from './content';
import { inventories } from './inventories';
import { contentColored, contentTranslate, register } from './variants';

export { fontTransformer } from '#engine/text';
export { addressOf } from './address';
export * from './audio/graph';
export { music } from './audio/music';
export { sounds } from './audio/sounds';
export type {
  AnimationKey,
  AudioKey,
  FileKey,
  ImageKey,
  Key,
  Language,
  MapKey,
  PagePicture,
  PictureKey,
  Variant,
} from './catalog';
export { colorModes } from './color-modes';
export { type Content, content, fInstruments } from './content';
export { filters } from './filters';
export { inventories } from './inventories';
export { contrast, dark01, dark02, ratio01, ratio02, tavrinTrueColorFilter } from './pixel-shaders';
export { ShaderFilter, shaders, tints, vert_standard } from './shaders';
export { coloredContentMap, contentColored, contentTranslate, languageFiles } from './variants';

// What is registered here keeps its present file as the default, so no file may have been exchanged before.
translator.fonts.push(...fonts.map(key => content[key]));
register(contentTranslate, translator);
register(contentColored, colorModes);

for (const [key, group] of Object.entries(inventories)) group.name = `inventories::${key}`;

musicMixer.output.connect(context.destination);
musicRegistry.register(music);
soundMixer.output.connect(context.destination);
soundRegistry.register(sounds);

loadLine('ASSETS');
