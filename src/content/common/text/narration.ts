/**
 * Mythwright, a storyteller, speaks to a player who came in by the wrong door. Nothing here can be skipped, and then
 * the game begins anew.
 */
export const _0 = {
  _1: 'You came in by the wrong door.',
  _2: 'It was never locked. Nobody thought anybody would try it.',
  _3: 'There is no story in here yet. Only a lamp, a sheet, and a chair.',
  _4: 'The chair is not for you. Do sit down.',
  _5: 'I could begin. I always begin with a harbor.',
  _6: 'But you did not come for the beginning. You came to look behind it.',
  _7: 'Well?\nThis is behind it.',
  _8: 'This is where I practice being certain.',
  _9: 'Now go around to the front and knock. They like to be surprised.',
  _10: 'And I shall say "once," as though I had never said it before.',
};
