/** Message boxes and file dialogs. */
export const dialog = {
  copy: 'Copy',
  dialog_clear_mobile: 'Clear Mobile Settings',
  dialog_clear_title: 'Clear File',
  dialog_mods_title: 'Modifications',
  dialog_notice_title: 'Notice',
  dialog_open: { buttonLabel: 'Open', name: 'SAVE files', title: 'Open File' },
  dialog_save: { buttonLabel: 'Save', name: 'SAVE files', title: 'Save File' },
  error_load: 'That file could not be parsed.',
  message_alert: ['OK'],
  message_confirm: ['Cancel', 'OK'],
  message_offline: "No connection.\nThe rest will load once it's back.",
  /** Asked when the server has put other files in the place of these. */
  message_renewed:
    'There is a new version of ZORVANE, and parts of this one are gone.\nStart the new one now, from your last save?',
  message_unsaved: "This browser won't keep your game.\nYou can play, but not save.",
  prompt_clear: 'Clear this file?',
  prompt_clear_mobile: 'Clear mobile-related settings?\nThis will NOT clear\nyour SAVE file.',
  prompt_demo: 'Your SAVE file from the\nZORVANE demo has been\nmoved to a timeline slot.',
  /** Asked before code from a link runs. */
  prompt_mods:
    'This link adds code to the game.\nModifications: $(x), characters: $(y).\nIt can read and change all your saves.\nRun it?',
  prompt_open: 'Load this file?',
  prompt_save: 'Save this file?',
  prompt_save_alternate: 'Copy the text below into\na JSON file to save it\nto your device.',
};
