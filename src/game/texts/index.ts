export { formatter, languageControls, punctuation } from './language-controls';
export { registerSystemTexts } from './register';
export { systemsText } from './system';
