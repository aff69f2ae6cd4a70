/** A moth that apologizes to lamps. One kind word carries it home. */
export const sebbly = {
  name: '* Sebbly',
  act_check: ['<32>{#p/story}* SEBBLY - ATK 4 DEF 0\n* Thinks it is in your light.'],
  act_check2: ["<32>{#p/story}* SEBBLY - ATK 4 DEF 0\n* Doesn't want to make a fuss."],
  act_console: [
    '<32>{#p/human}* (You say the lamp was glad.)',
    '<32>{#p/story}* Sebbly flies home in a straight line. Its first.',
  ],
  act_flirt: [
    '<33>{#p/human}* (You ask who made those wings.)',
    '<32>{#p/story}* Sebbly did! It goes home to tell somebody.',
  ],
  act_terrorize: ['<32>{#p/human}* (You cover the lamp.)', "<32>{#p/story}* Sebbly begs the dark's pardon, and goes."],
  idleTalk1: ['<11>{#p/basic}{~}Lovely lamp.'],
  idleTalk2: ['<11>{#p/basic}{~}Is this your air?'],
  idleTalk3: ["<11>{#p/basic}{~}Don't get up."],
  idleTalk4: ["<11>{#p/basic}{~}I won't stay."],
  idleTalk5: ['<11>{#p/basic}{~}After you, lamp.'],
  status1: ["<32>{#p/story}* Sebbly bumps into the lamp and asks if it's hurt."],
  status2: ['<32>{#p/story}* Sebbly tries to use less air.'],
  status3: ['<32>{#p/story}* One kind word would carry Sebbly home.'],
  status4: ['<32>{#p/story}* Sebbly thanks the floor for having it.'],
  status5: ["<32>{#p/story}* There's a smell of warm lampshade."],
  status6: ['<32>{#p/story}* Sebbly gets ready to fly, and thinks better of it.'],
  perilStatus: ["<32>{#p/story}* Sebbly can't find the lamp."],
};
