/** What there is to say about the things of Brumewick. */
export const trivia = {
  lamppost: ['<32>{#p/basic}* A lamp post. It wears a scarf, and the scarf has been mended.'],
  s_drift: [
    '<32>{#p/basic}* Frozen fog lies across the road, higher than you.',
    '<32>{#p/basic}* A spade stands in it. The note says:\n* "BACK WITH A BIGGER SPADE."',
  ],
};
