// Who speaks on the stage of the talent show. What is said "live" goes on by itself, since the player's hands are full.
export { isCaptainMissed } from '../../../story';

const bubbles =
  (speaker: string, end = '') =>
  (...lines: string[]): string[] =>
    lines.map(line => `<18>{#p/${speaker}}${line}${end}`);

const LIVE = '{^30}{%}';

export const host = bubbles('vexalon');
export const hostLive = bubbles('vexalon', LIVE);
export const tessop = bubbles('tessop');
export const tessopLive = bubbles('tessop', LIVE);
export const dummy = bubbles('basic}{~');
export const agent = bubbles('basic}{~');
