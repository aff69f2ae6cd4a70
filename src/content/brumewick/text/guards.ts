/** What happens with the dogs that guard the road. */
export const guards = {};
