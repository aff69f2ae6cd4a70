export { languageControls } from './language-controls';
export { systemsText } from './system';
