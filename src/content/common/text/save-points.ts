/** At a save point, when few are left. */
export const savePoints = {
  save1: '<32>{#p/human}{@fill=#f00}* (You count them. $(x).)',
  save2: '<32>{#p/human}{@fill=#f00}* (You are still determined.)',
};
