/** The practice dummy of the Outlands, who is Ghastrel. */
export const dummy = {
  name: '* Dummy',
  act_check: ['<32>{#p/story}* DUMMY - ATK 0 DEF 0\n* The hat is for guests.'],
  act_talk: [
    '<32>{#p/human}* (You say hello.)',
    '<32>{#p/story}* The dummy thinks about it.',
    "<32>* He's a good listener. He doesn't interrupt once.",
  ],
  act_flirt: [
    '<32>{#p/human}* (You admire the hat.)',
    '<32>{#p/story}* The dummy looks straight ahead.',
    '<32>* His stuffing shifts a little.',
  ],
  // It takes three of either. The last one stays.
  act_hug: ['<32>{#p/human}* (You hug him. He fits.)'],
  act_hug2: ["<32>{#p/human}* (You hug him again. He's warmer now.)"],
  act_hug3: ['<32>{#p/human}* (You hold on.)'],
  act_slap: ['<32>{#p/human}* (You slap him. It sounds like a pillow.)'],
  act_slap2: ['<32>{#p/human}* (You slap him. Some dust comes out.)'],
  act_slap3: ['<32>{#p/human}* (You slap him again.)'],
  status1: ['<32>{#p/story}* The dummy is home. Nobody has said hello yet.'],
  status2: ['<32>{#p/story}* It smells like mothballs and patience.'],
  status3: ['<32>{#p/story}* Somewhere behind you, a page is turned.'],
  status4: ['<32>{#p/story}* The dummy has nowhere to be.'],
  talk: ['<11>{#p/basic}{#i/20}{~}.....'],
  hugged: ['<32>{#p/story}* The dummy leans in. Nobody pushed him.'],
  slapped: ['<32>{#p/story}* The dummy gets up and leaves. He had no legs yesterday.'],
  bored: ['<32>{#p/story}* The dummy has been looked at long enough.'],
};
