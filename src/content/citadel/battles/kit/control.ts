import type { KintarUtils } from '#engine/core';

/** Ends all pieces that were sent with it, as soon as it is resolved. Those sent afterwards don't begin. */
export type Control = ReturnType<typeof KintarUtils.hyperpromise<void>>;

/** While somebody stands guard over the heart, what hurts it by its own measure wakes them instead. */
export const dogtrigger: { value: (() => void) | null } = { value: null };
