/** The colors by which the menus tell what can be done. */
export const PLAIN = 0xffffff;
/** For an opponent that can be spared. */
export const SPARABLE = 0xffff00;
/** For an opponent that can be bullied away. Light enough to be read on black. */
export const BULLIED = 0x7f5fff;
export const FLIRTED = 0xcf7fff;
