export { formatter, languageControls, punctuation, rowGap } from './language-controls';
export { numbered } from './numbered';
export { registerSystemTexts } from './register';
export { systemsText } from './system';
