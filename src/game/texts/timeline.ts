/** The choice of a save slot. */
export const timeline = {
  bisect: 'Bisect',
  confirm: 'Are You Sure?',
  create: 'Create New',
  delete: 'Delete',
  instruction: '[ESC] to Cancel / [ENTER] to Confirm',
  instruction_gamepad: 'Press any button on your gamepad to open the keyboard.',
  launch: 'Launch',
  main: 'Resume Canon Timeline',
  main_ex: 'Start Canon Timeline',
  placeholder: 'Enter Timeline Name',
  rename: 'Rename',
  timelines: 'Other Slots',
};
