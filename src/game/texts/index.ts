export { formatter, languageControls, punctuation } from './language-controls';
export { numbered } from './numbered';
export { registerSystemTexts } from './register';
export { systemsText } from './system';
