// Both guards stand in the same helmets; which two of them it is depends on what the player is like.
import { isTavrinAlong } from '#content/common/story/run';
import { isWarned } from '../../../story';

/** The numbers on their collars. */
export const first = () => (isWarned() ? '01' : '03');
export const second = () => (isWarned() ? '02' : '04');

export const says = (...lines: string[]): string[] => lines.map(line => `<11>{#p/basic}{~}${line}`);
/** The one who is left can't hold his voice still. */
export const shakes = (...lines: string[]): string[] => says(...lines.map(line => `{@random=1.1/1.1}${line}`));
export const done = (...lines: string[]): string[] => lines.map(line => `<32>{#p/human}* (${line})`);
export const seen = (line: string): string[] => [`<32>{#p/story}* ${line}`];

/** What Tavrin sees, who walks along with a killer. */
export const tavrin = (line: string): string[] => [`<32>{#p/tavrin2}* ${line}`];

/** What there is to see, what with two others who have been warned, and what Tavrin makes of it. */
export const seenEither = (usual: string, warned: string, beside?: string) => () =>
  beside && isTavrinAlong() ? tavrin(beside) : seen(isWarned() ? warned : usual);

/** What two others would say who have been warned. */
export const either =
  (usual: string, warned: string, voice = says) =>
  () =>
    voice(isWarned() ? warned : usual);
