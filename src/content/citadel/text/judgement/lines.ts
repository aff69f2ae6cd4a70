import { plain } from '#content/common/text/lines';

/** Gribb, a shadow between the pillars. His face is seen again when he jokes. */
export const judge = plain('without');
