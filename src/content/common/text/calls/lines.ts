import type { Facts } from './facts';

export { gribb, morvena, nereth, osbrick, plain, tessop, vexalon } from '../lines';

/** A call in two parts, of which the second is what it is about. */
export interface Call {
  a: string[];
  b: string[];
}
export type Caller = (facts: Facts) => Call;

export const ring = ['<32>{#s/phone}{#p/event}* Ring...'];
export const click = ['<32>{#s/equip}{#p/event}* Click...'];

/** The guests who have woken up, each with a color: patience, bravery, integrity, perseverance, kindness. */
const colors = ['#42fcff', '#ff993d', '#003cff', '#d535d9', '#00c000'];
export const guest =
  (number: 1 | 2 | 3 | 4 | 5) =>
  (...lines: string[]): string[] =>
    lines.map((line, index) => `<32>${index ? '' : '{#p/human}'}{#v/${number}}{@fill=${colors[number - 1]}}* ${line}`);
