/** The player's names on television: in full, without the article, short, and for narrow bubbles. */
export const monikers = [
  ['Heartbreaker', 'Heartbreaker', 'Heartbreaker', 'Heart- breaker'],
  ['the Yellow Kid', 'Yellow Kid', 'Kid', 'Yellow Kid'],
  ['the Oncoming Storm', 'Oncoming Storm', 'Storm', 'Oncoming Storm'],
  ['Hyper Rage', 'Hyper Rage', 'Rage', 'Hyper Rage'],
  ['Space Invader', 'Space Invader', 'Invader', 'Space Invader'],
];
