// What the tests read as a module of texts.
const thought = (open: string, line: string, close: string) => `<32>{#p/human}* ${open}${line}${close}`;
const told = (thing: string, turn: string) => `<32>{#p/basic}* ${thing}. ${turn}`;
const lamps = { lit: 1, all: 3 };

export const scene = {
  job: 'camera',
  answer: (mood: 'glad' | 'sad') => (mood === 'glad' ? 'Yes' : `${lamps.lit} of ${lamps.all} lamps`),
  window: told('A window', 'A cloth.'),
  wipe: thought('(', 'Yes', ')'),
};
