/** Sebbly, a moth that takes every light for a lamp, and apologizes to it. One kind word is enough. */
export const sebbly = {
  name: '* Sebbly',
  act_check: ['<32>{#p/story}* SEBBLY - ATK 4 DEF 0\n* Thinks it is in your light.'],
  act_check2: ["<32>{#p/story}* SEBBLY - ATK 4 DEF 0\n* Doesn't want to make a fuss."],
  act_console: [
    "<32>{#p/human}* (You say it isn't in the way.)",
    "<32>{#p/story}* Sebbly wants to say sorry. It can't think what for.",
  ],
  act_flirt: [
    '<33>{#p/human}* (You ask who made those wings.)',
    '<32>{#p/story}* Sebbly did! One is noon, and the other is midnight.',
  ],
  act_terrorize: [
    '<32>{#p/human}* (You tell it to get out of your light.)',
    "<32>{#p/story}* Sebbly begs your pardon, and then the light's.",
  ],
  idleTalk1: ['<11>{#p/basic}{~}Lovely heart. Is it on?'],
  idleTalk2: ['<11>{#p/basic}{~}Is this your air?'],
  idleTalk3: ["<11>{#p/basic}{~}Don't get up."],
  idleTalk4: ["<11>{#p/basic}{~}I won't stay."],
  idleTalk5: ['<11>{#p/basic}{~}Sorry. And sorry for that.'],
  status1: ['<32>{#p/story}* Sebbly mistakes your SOUL for a lamp and apologizes to it.'],
  status2: ['<32>{#p/story}* Sebbly tries to use less air.'],
  status3: ['<32>{#p/story}* One kind word would do it. Sebbly has never had a whole one.'],
  status4: ['<32>{#p/story}* Sebbly thanks the air for having it.'],
  status5: ["<32>{#p/story}* There's a smell of warm lampshade."],
  status6: ['<32>{#p/story}* Sebbly asks if its fluttering is too loud.'],
  perilStatus: ["<32>{#p/story}* Sebbly's wings rustle like torn paper. It doesn't apologize for that."],
};
