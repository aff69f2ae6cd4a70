// Who says what. Each box of a portrayed speaker has a face and a line; a row that is broken by hand goes on with two spaces.
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { face, type Look, type Portrayed } from '../speech/expressions';
import { isRescue } from '../story/run';

export type Said<Speaker extends Portrayed> = readonly [look: Look<Speaker>, line: string];

/** Makes the lines of somebody whose face is seen. A cue comes with the first one. */
export const portrayed =
  <Speaker extends Portrayed>(speaker: Speaker, cue = '') =>
  (...lines: Said<Speaker>[]): string[] =>
    lines.map(([look, line], index) => `<25>${index ? '' : `{#p/${speaker}}${cue}`}${face(speaker, look)}* ${line}`);

/** The same in a fight, where each line stands in a bubble of its own. */
export const bubbles =
  <Speaker extends Portrayed>(speaker: Speaker, width: number) =>
  (...lines: Said<Speaker>[]): string[] =>
    lines.map(([look, line]) => `<${width}>{#p/${speaker}}${face(speaker, look)}{~}${line}`);

/** Somebody's picture in a fight, and what they say to it. */
export type Posed<Pose = string> = readonly [pose: Pose, words: string];

/** Makes the lines of somebody in a fight whose pictures are told by such numbers. */
export const posed =
  <Pose extends string>(poses: Readonly<Record<Pose, number>>, open: string) =>
  (...lines: Posed<Pose>[]): string[] =>
    lines.map(([pose, words]) => `${open}/${poses[pose]}}{~}${words}`);

export const bimm = portrayed('bimm');
export const gribb = portrayed('gribb');
export const morvena = portrayed('morvena');
export const orvald = portrayed('orvald');
export const nereth = portrayed('nereth');
export const tessop = portrayed('tessop');
export const zimble = portrayed('zimble');
/** Zimble without his mask. */
export const bare = portrayed('zimble', '{#v/1}');
/** Tavrin as he walks out beside a killer, and as himself. */
export const dark = portrayed('tavrin2');
export const tavrin = portrayed('tavrin1');

/** Osbrick announces, in large letters and without a star. */
export const osbrick = (...lines: Said<'osbrick'>[]): string[] =>
  lines.map(([look, line], index) => `<18>${index ? '' : '{#p/osbrick}'}${face('osbrick', look)}${line}`);

/** Makes the lines of somebody without a face. */
export const plain =
  (speaker: string, open = '', close = '') =>
  (...lines: string[]): string[] =>
    lines.map((line, index) => `<32>${index ? '' : `{#p/${speaker}}`}* ${open}${line}${close}`);

/** Vexalon, the host, who has no face but a screen. */
export const vexalon = plain('vexalon');
/** Sullimoop, the ghost, whose mouth doesn't move. */
export const sullimoop = plain('sullimoop');
/** Somebody who lives or works in an area, and whose picture moves. */
export const resident = plain('basic}{#n1');
/** What there is to see, told by the voice that walks along. */
export const tell = plain('basic');
/** What the player does and thinks. */
export const think = plain('human', '(', ')');
/** What there is to see at the moment. On the way through the deserted rooms no voice tells it, and the player thinks it. */
export const notice = (...lines: string[]): string[] => (isRescue() ? think : tell)(...lines);

/** Two residents speak in turn, the first and the second of those whose pictures move. */
export const inTurn = (...lines: string[]): string[] =>
  lines.map((line, index) => {
    if (index === 0) return `<32>{#p/basic}{#n1}* ${line}`;
    return index % 2 ? `<32>{#n1!}{#n2}* ${line}` : `<32>{#n2!}{#n1}* ${line}`;
  });

/** One of two speaks whose pictures don't move. The first of them wobbles at "x1", the other one at "x2". */
export const wobbling =
  (cue: 'x1' | 'x2') =>
  (...lines: string[]): string[] =>
    lines.map(line => `<32>{#p/basic}{#${cue}}* ${line}{#x3}`);

/** Names a thing, then gives it a turn: only the name if the player has hurt somebody, or in the rescue run. */
export const look = (thing: string, turn?: string): string[] =>
  notice(SAVE.data.b.oops || isRescue() || !turn ? thing : `${thing} ${turn}`);

/** Lets the speaker shut their mouth, and asks the player something. Without answers it is a matter of yes or no. */
export const ask = (lines: string[], question: string, ...answers: string[]): string[] => [
  ...lines.slice(0, -1),
  `${lines.at(-1)}{#n1!}`,
  choicer.create(`* (${question})`, ...(answers.length > 0 ? answers : ['Yes', 'No'])),
];
