// Who says what. Each box of a portrayed speaker has a face and a line; a row that is broken by hand goes on with two spaces.
import { choicer } from '#framework';
import { SAVE } from '#game/save';

export type Said = readonly [face: number, line: string];

/** Makes the lines of somebody whose face is seen. A cue comes with the first one. */
export const portrayed =
  (speaker: string, cue = '') =>
  (...lines: Said[]): string[] =>
    lines.map(([face, line], index) => `<25>${index ? '' : `{#p/${speaker}}${cue}`}{#f/${face}}* ${line}`);

export const morvena = portrayed('morvena');
export const zimble = portrayed('zimble');
/** The flower without its mask. */
export const bare = portrayed('zimble', '{#v/1}');
/** Tavrin as he walks out beside a killer, and as himself. */
export const dark = portrayed('tavrin2');
export const tavrin = portrayed('tavrin1');

/** Makes the lines of somebody without a face. */
export const plain =
  (speaker: string, open = '', close = '') =>
  (...lines: string[]): string[] =>
    lines.map((line, index) => `<32>${index ? '' : `{#p/${speaker}}`}* ${open}${line}${close}`);

/** What there is to see, told by the voice that walks along. */
export const tell = plain('basic');
/** What the player does and thinks. */
export const think = plain('human', '(', ')');

/** Names a thing, then turns it. In a marked run the second sentence stays away. */
export const look = (thing: string, turn: string): string[] => tell(SAVE.data.b.oops ? thing : `${thing} ${turn}`);

/** Lets whoever has spoken shut their mouth, and asks the player something. Without answers it is a matter of yes or no. */
export const ask = (lines: string[], question: string, ...answers: string[]): string[] => [
  ...lines.slice(0, -1),
  `${lines.at(-1)}{#n1!}`,
  choicer.create(`* (${question})`, ...(answers.length > 0 ? answers : ['Yes', 'No'])),
];
