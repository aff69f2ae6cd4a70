/** What people along the road say. */
export const roadside = {};
