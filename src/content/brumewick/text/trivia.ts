/** What there is to say about the things of Brumewick. */
export const trivia = {
  lamppost: ['<32>{#p/basic}* A lamp post. It wears a scarf, and\n  the scarf has been mended.'],
  s_drift: [
    '<32>{#p/basic}* Rime has come down across the\n  road, higher than you.',
    '<32>{#p/basic}* There is a spade in it, and a note:\n* "BACK WITH A BIGGER SPADE."',
  ],
};
