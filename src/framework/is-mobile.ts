/** Every device counts as a phone, unless a modification says otherwise. */
export const isMobile = { any: true };
