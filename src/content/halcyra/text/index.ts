import { liveText } from '#game/translator';
import { core, coreNpc } from './core';
import { kitchenSights, kitchenThings, show } from './craft-show';
import { m_halcyra } from './feed';
import { armorNotes, finaleStory, remains } from './finale';
import { booth, boothCall, guardChats, patrols } from './guards';
import { hotel, hotelNpc } from './hotel';
import { b_use, items } from './items';
import { keys } from './keys';
import { lab, labStory, labTrivia } from './lab';
import { aftermath, hallNotes, opera } from './opera';
import { opponents } from './opponents';
import { graph } from './opponents/last-show/ratings';
import { c_call_halcyra, c_name_halcyra } from './phone';
import { kneeling, priceShow } from './price-show';
import { s_save_halcyra } from './save-points';
import { shops } from './shops';
import { trivia } from './trivia';
import { walkways, walkwaysNpc, walkwaysStory } from './walkways';
import { lifts, taxi } from './ways';

/** The words of Halcyra. They are read at each use, since a change of language rewrites them in place. */
export const halcyraText = liveText({
  a_halcyra: {
    ...aftermath,
    ...booth,
    ...boothCall,
    ...core,
    ...graph,
    ...guardChats,
    ...hotel,
    ...lab,
    ...lifts,
    ...taxi,
    ...walkways,
    npc: { ...coreNpc, ...hotelNpc, ...walkwaysNpc },
    genotext: {
      ...armorNotes,
      ...core.genotext,
      ...hotel.genotext,
      ...lab.genotext,
      ...hallNotes,
      ...walkways.genotext,
    },
    overworld: {
      ...core.overworld,
      ...hotel.overworld,
      ...lab.overworld,
      ...lifts.overworld,
      ...walkways.overworld,
      ...kitchenThings,
      ...kneeling,
    },
    story: {
      ...finaleStory,
      ...labStory,
      ...opera,
      ...patrols,
      ...walkwaysStory,
      ...show,
      ...priceShow,
      status: '$(x) updated status',
    },
    trivia: { ...trivia, ...labTrivia, ...kitchenSights, ...remains },
  },
  ...items,
  ...keys,
  ...opponents,
  ...shops,
  b_use,
  c_call_halcyra,
  c_name_halcyra,
  m_halcyra,
  s_save_halcyra,
});
