/**
 * Texts for assigning a gamepad's inputs to the game's actions. The one-letter entries are keyed
 * partly by key and partly by direction: `d` is the line for moving down, although the D key is
 * named in `r`. The overflow fixture holds these eight to 310 pixels.
 */
export const gamepad = {
  prompt: 'GAMEPAD SETUP',
  prompt_desc:
    'Use an input on your gamepad to assign\nit to the in-game action.\n\nUse the input again to confirm, or use\nother inputs to assign those as well.\n\nPress ESC to skip setup.',
  prompt_counter: 'Inputs Assigned: $(x)',
  z: '[Z or ENTER] - Confirm',
  x: '[X or SHIFT] - Cancel',
  c: '[C or CTRL] - Menu (In-game)',
  u: '[UP or W] - Move Up',
  l: '[LEFT or A] - Move Left',
  d: '[DOWN or S] - Move Down',
  r: '[RIGHT or D] - Move Right',
  f: '[F4] - Fullscreen',
  prompt_done: 'Setup complete.\nPress any button to continue.',
  prompt_done_browser: '\nNote: On this platform, the gamepad may\nnot always be able to enter fullscreen.',
  prompt_load:
    'A gamepad has already been set up.\nPress any button to continue, or press\nany button three times in rapid\nsuccession to restart setup.\n\nPress ESC to skip setup.',
};
