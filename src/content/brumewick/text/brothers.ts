/** What the two brothers say on the road, and what is said of them. */
export const brothers = {};
