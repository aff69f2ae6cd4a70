// The melodies that belong to a person or a place. Each has a call and an answer of equal length; pieces vary them.

/** The title, and whoever waits with a light on. D dorian, four in a bar. */
export const farLamp = {
  call: '1:3 5 4:2 2:2 | b3:3 2 b7,:4 | 1:3 5 6:2 4:2 | 5:8',
  answer: '5:3 1 2:2 4:2 | b3:3 4 5:4 | 5:3 1 b7,:2 2:2 | 1:8',
  away: "b3':3 2' 1':2 b7:2 | 6:3 b7 5:4 | 4:3 5 6:2 4:2 | 5:4 4 b3 2:2",
};

/** The Outlands: worn steps, somebody sweeps them. A dorian, four in a bar. */
export const dust = {
  call: '5:2 b7 6 5:2 4:2 | b3:2 4 2 1:4',
  answer: '1:2 b7, 2 b3:2 4:2 | 5:6 -:2',
  close: '4:2 6 5 4:2 b3:2 | 2 b3 b7,:2 1:4',
};
