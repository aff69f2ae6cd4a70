/**
 * What the archive remembers of Brumewick until the program is closed: how far each of its three pillars is shifted, and
 * which words the child at the ice-cream stand has. The Citadel's scenes and its texts in every language share it.
 */
export const cs_state = { nc: false, p1x: 0, p1y: 0, p2x: 0, p2y: 0, p3x: 0, p3y: 0 };
