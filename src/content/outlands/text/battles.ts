/*
 * Gathers the texts of the single opponents under the keys by which battles know them, and adds
 * lines for those who come in groups.
 */
import { morvena } from './opponents/morvena';
import { pobbet } from './opponents/pobbet';
import { sebbly } from './opponents/sebbly';
import { sullimoop } from './opponents/sullimoop';
import { tadrook } from './opponents/tadrook';
import { yorv } from './opponents/yorv';
import { yurvo } from './opponents/yurvo';

/**
 * In the pair, 2a is for Tadrook left alone and 2b for Sebbly. In the trio the number is the
 * stage, not a head count: 2 means two are left, 3 means one. "Home" marks that the missing one
 * fell asleep or went home; the last stage of the trio has no such version.
 */
export const battles = {
  // What there is to see when several come together, and when some of them have gone.
  b_group_outlands: {
    tadrookSebbly: ['<32>{#p/story}* Tadrook introduces Sebbly. Sebbly apologizes for it.'],
    tadrookSebbly2a: ['<32>{#p/story}* Tadrook croaks. Nobody apologizes for it now.'],
    tadrookSebbly2b: ['<32>{#p/story}* Sebbly apologizes to the place where Tadrook was.'],
    tadrookSebbly2aHome: ['<32>{#p/story}* Sebbly is asleep. Tadrook croaks good night. It might be hello.'],
    tadrookSebbly2bHome: ['<32>{#p/story}* Tadrook went home. Sebbly is sorry to still be here.'],
    squelbinYurvo: ['<32>{#p/story}* Yurvo laughs so loudly that Squelbin ripples.'],
    yorvYurvoSebbly: ['<32>{#p/story}* An eye, a joke and an apology arrive together.'],
    yorvYurvoSebbly2: ['<32>{#p/story}* Two are left. Three of them came.'],
    yorvYurvoSebbly2Home: ['<32>{#p/story}* One has dozed off. The others carry on being odd.'],
    yorvYurvoSebbly3: ['<32>{#p/story}* One is left. It only came because the others did.'],
  },
  b_opponent_tadrook: tadrook,
  b_opponent_sebbly: sebbly,
  b_opponent_yorv: yorv,
  b_opponent_yurvo: yurvo,
  b_opponent_pobbet: pobbet,
  b_opponent_sullimoop: sullimoop,
  b_opponent_morvena: morvena,
};
