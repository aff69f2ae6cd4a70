/** What a new player reads before a language is chosen: each language has these lines ready when the program starts. */
export const greeting = {
  language: 'LANGUAGE',
  name: 'ENGLISH',
  prompt: '[↑ or ↓] to Select / [Z or ENTER] to Confirm',
  notice:
    'To whom it may concern,\n\nThis game contains §fill=#ff0§flashing images§fill=#fff§\nwhich may be reduced via the\n§fill=#ff0§settings menu§fill=#fff§.\n\n',
  keys: '§fill=#808080§Press [Z or ENTER] to Continue',
};
