/** At a save point of an area where few are left. */
export const warnings = {
  save1: '<32>{#p/human}{@fill=#f00}* (You count who is left. $(x).)',
  save2: '<32>{#p/human}{@fill=#f00}* (You are still determined.)',
};

/** Where a game can be saved outside the areas, and what is said there. */
export const s_save_common = {
  _cockpit: { name: 'Deep Space', text: [] as string[] },
  _frontier1: { name: 'Your Room', text: ['<32>{#p/human}* (Your own lamp. You light it.)'] },
  _frontier8: { name: 'Orenthe', text: [] as string[] },
};
