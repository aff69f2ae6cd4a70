// Both guards stand in the same helmets; which two of them it is depends on what the player is like.
import { isWarned } from '../../../story';

/** The numbers on their collars. */
export const first = () => (isWarned() ? '01' : '03');
export const second = () => (isWarned() ? '02' : '04');

export const says = (...lines: string[]): string[] => lines.map(line => `<11>{#p/basic}{~}${line}`);
export const done = (...lines: string[]): string[] => lines.map(line => `<32>{#p/human}* (${line})`);
export const seen = (line: string): string[] => [`<32>{#p/story}* ${line}`];

/** What there is to see, and what with two others who have been warned. */
export const seenEither = (usual: string, warned: string) => () => seen(isWarned() ? warned : usual);

/** What two others would say who have been warned. */
export const either = (usual: string, warned: string) => () => says(isWarned() ? warned : usual);
