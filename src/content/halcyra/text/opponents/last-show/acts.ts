// What the player does in the last show, and what the audience makes of it.
export const acts = {
  name: '* Vexalon',
  act_check: () => ['<32>{#p/story}* VEXALON - ATK 47 DEF 255\n* On air. He leaves when the graph is full.'],
};
