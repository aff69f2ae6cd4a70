/** The colors by which the menus tell what can be done. */
export const PLAIN = 0xffffff;
/** Somebody would go in peace. */
export const SPARABLE = 0xffff00;
/** Somebody would run. Light enough to be read on black. */
export const BULLIED = 0x7f5fff;
export const FLIRTED = 0xcf7fff;
