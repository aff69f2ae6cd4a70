import { languageControls } from '#game/texts';

type Controls = typeof languageControls;
type Nudge = { [Key in keyof Controls]: Controls[Key] extends number ? Key : never }[keyof Controls];

/** How far a label moves in the present language, in pixels of the frame. The languages count in logical ones. */
export const nudge = (label: Nudge): number => 2 * languageControls[label];
