// The melodies that belong to a person or a place: a call, its answer, and a way to somewhere else. Pieces vary them.
// Degrees count in the major scale, so that a lowered third reads b3 wherever it stands.
//
// Each person has an instrument of their own, on which one knows them in any piece: Tamsel lead, Veyra keys, Tavrin horn,
// Zimble musicbox, Morvena flute, Orvald cello, Osbrick reed, Gribb sax, Nereth brass, Tessop armonica, Vexalon talkbox,
// Sullimoop theremin, Bimm ocarina.

/** The title, and whoever waits with a light on. D dorian; in major the sun is up. */
export const farLamp = {
  call: '1:3 5 4:2 2:2 | b3:3 2 b7,:4 | 1:3 5 6:2 4:2 | 5:8',
  answer: "5:3 1 2:2 4:2 | b3:3 4 5:4 | _:3 1' b7:2 4:2 | 5:4 4 b3 2:2",
  home: '5:3 1 2:2 4:2 | b3:3 4 5:4 | _ 4:2 b3 2:2 b7,:2 | 1:8',
  away: "b3':3 2' 1':2 b7:2 | _ 6:2 b7 5:4 | 4:3 5 6:2 4:2 | 5:4 4 b3 2:2",
  major: {
    call: '1:3 5 4:2 2:2 | 3:3 2 7,:4 | 1:3 5 6:2 4:2 | 5:8',
    home: '5:3 1 2:2 4:2 | 3:3 4 5:4 | _ 4:2 3 2:2 7,:2 | 1:8',
    away: "- 6:2 5 4:2 3:2 | _ 2:2 3 5:4 | 6:3 5 1':2 7:2 | 5:6 4 2",
  },
};

/** Tamsel: one foot, then the other. G mixolydian; fights turn it to minor. */
export const strandedStep = {
  call: '1 2 4:2 3:4 | 1 2 b7,:2 1:4',
  answer: '1 2 4:2 5:3 4 | 3 2 b7, 2 1:4',
  minor: '1 2 4:2 b3:4 | 1 2 b7,:2 1:4',
};

/** Veyra walks one step behind, and slower. */
export const echoStep = 'b3:8 | 4:4 2:2 1:2';

/** Tavrin's horns, in six; the last fights need them in four. E minor, in his true shape major. */
export const twoHorns = {
  call: '5:2 b6 5 4 b3 | 1:3 b7,:3 | 4:2 5 b3:2 2 | 1:6',
  major: '5:2 6 5 4 3 | 1:3 7,:3 | 4:2 5 3:2 2 | 1:6',
  answer: "5:2 6 5 7 1' | 2':3 5:3 | 6:2 5 4:2 3 | 5:6",
  inFour: '5:3 b6 5:2 4 b3 | 1:4 b7,:4 | 4:3 5 b3:2 2:2 | 1:8',
  /** In four, once he has been found. */
  found: "5':3 6' 5':2 4' 3' | 2':4 7:3 6 | _:3 1' 3':2 1':2 | 6:4 4:4",
  answerInFour: "5:3 b6 5:2 b7 1' | 2':3 1' b7:3 b6 | _:3 5 4:2 5 b6 | 5:8",
};

/** Zimble, sweet on top. C lydian, in three; wicked, it runs backwards over a lowered second. */
export const sweetTooth = {
  call: '3 #4 5:2 3 1 | 6:3 #4 5:2',
  answer: "3 #4 5:2 1' 7 | 6:2 #4:2 5:2",
  wicked: '5:2 #4 6:3 | 1 3 5:2 #4 b2',
};

/** Morvena: what the kitchen smells of. F major, in three. */
export const ember = {
  call: '3:2 2 3 5:2 | 6:4 5:2 | 4:2 3 2 3:2 | 1:6',
  answer: "3:2 2 3 5:2 | 1':4 7:2 | _ 6 5 4 5:2 | 2:6",
  away: "- 6 7 1' 6:2 | 5:4 3:2 | - 4 5 6 4:2 | 5:6",
  home: "- 1' 7 6 5:2 | 6:4 3:2 | 4:2 3 2 3:2 | 1:6",
  minor: 'b3:2 2 b3 5:2 | b6:4 5:2 | _ 4 b3 2 b3:2 | 1:6',
};

/** Orvald carries it because somebody has to. B flat minor. */
export const heavyCrown = {
  call: '1:4 b3:2 4:2 | 5:6 b6 5 | 4:4 b3:2 1:2 | b7,:8',
  answer: "1:4 b3:2 4:2 | 5:4 1':2 b7:2 | _ b6:3 5:2 4:2 | 5:8",
  home: '1:4 b3:2 4:2 | 5:6 b6 5 | 4:4 b3:2 2:2 | 1:8',
};

/** Osbrick has a regulation for everything and a cape for the rest. A mixolydian. */
export const grandPlan = {
  call: '1 1 3:2 5 b7 5:2 | 6:2 5 3 4:4',
  answer: '1 1 3:2 5 b7 5 4 | _:2 3 2 1:4',
  away: "4 4 6:2 1':2 6 5 | _:2 3 5 1:4 | 2 2 4:2 6:2 5 4 | _:2 2 4 5:4",
};

/** Gribb is on his break. C, swung, neither major nor minor. */
export const noHurry = {
  call: 'b3 3 1:3 - 6,:2 | 1 5,:5 -:2',
  answer: 'b3 3 5:3 - 6 5 | _ 3 1:4 -:2',
  away: '4 b5 4:2 b3 1 b7, 1 | _:5 - 5,:2 | 4 b5 4:2 b3 4 5 6 | _:4 5:4',
};

/** Nereth throws only at those who hold a shield. D phrygian with a raised third. */
export const thrownSpear = {
  call: "1 5 1':2 b7 b6 5:2 | 4 5 b6:2 ~5:4",
  answer: "1 5 1':2 b7 b6 5 4 | _ 3 b2:2 1:4",
  away: "1' 1' - b3':3 2' 1' | b6 b6 - 1':3 b7 b6 | 4 4 - b6:3 5 4 | 5:3 7:5",
};

/** Tessop starts again, and once more. E major. */
export const umSo = {
  call: '3 - 3 4 - 5:2 4 | 2 - 2 3 - 1:3',
  answer: "3 - 3 4 - 5:2 6 | - 5 1' 7 - 5:3",
  away: '6 - 6 5 - 4:2 3 | 4 - 4 3 - 2:3',
};

/** Vexalon, live. G major with a raised fifth on tiptoe. */
export const onAir = {
  call: "5, 1 3 5:3 #5 6 | 3':4 1':4",
  answer: "- 2 4 6:3 #6 7 | 4':4 2':4",
  home: "5' 4' 3' 1':3 6 7 | 1':6 -:2",
  minor: "5, 1 b3 5:3 b6 5 | b3':4 1':4",
};

/** Sullimoop, not quite touching the floor. D flat lydian. */
export const adrift = {
  call: '7:4 5:2 #4:2 | 3:6 -:2 | 6:4 5:2 3:2 | 2:8',
  answer: "7:4 5:2 #4:2 | 5:6 -:2 | - 1':3 7:2 5:2 | 6:8",
  home: '7:4 5:2 #4:2 | 3:6 -:2 | - 6 5:2 3:2 2:2 | 1:8',
};

/** Bimm falls over and gets up. C major. */
export const upAgain = {
  call: '1 2 3 5 3:2 - 6 | 5 3 1:2 -:2 5:2',
  answer: "1 2 3 5 6:2 - 1' | _ 7 5:2 -:2 5:2",
};

/** The Outlands: worn steps, and somebody sweeps them. A dorian. */
export const dust = {
  call: '5:2 b7 6 5:2 4:2 | b3:2 4 2 1:4',
  answer: '- 1 b7, 2 b3:2 4:2 | ~5:6 -:2',
  close: '4:2 6 5 4:2 b3 2 | _ b3 b7,:2 1:4',
  away: "- 4 6 1':3 b7 6 | _:2 4:3 2 4 6 | b7:3 6 5:4 | - 5 4 b3 2:4",
};

/** Brumewick: every window has one. E major. */
export const lamps = {
  call: "1:2 5:2 3' 2' 5:2 | 6:2 3:2 5:4",
  answer: "- 4 6:2 1' 7 6 5 | _:2 3:2 2:4",
  close: '6:2 5:2 4 3 2:2 | 1:6 -:2',
  away: "- 3 6 1':3 7 6 | _ 5:3 - 3 5 7 | 6:3 4:3 2:2 | 5:3 7:5",
};

/** The Foundry counts to five. C minor. */
export const works = {
  call: '1 1 5,:2 b3 2 1:2 b7,:2',
  answer: '- 1 5,:2 b3 4 5:2 4:2',
  third: 'b6 b6 5:2 4 b3 4:2 2:2',
  close: '1 1 5,:2 b7, 2 1:4',
  inFour: '1 1 5,:2 b3 2 b7,:2',
};

/** Halcyra: a walk on which nobody looks down. A flat lydian. */
export const highWalk = {
  call: "3 5 7:2 2':2 7:2 | 6 5 3:2 #4:2 5:2",
  answer: "- 5 6:2 1':2 6:2 | 7 5 2:2 3:4",
  away: "- 5 7 2' - 2' 1' 7 | 1':3 5:3 3:2 | - 4 6 1' - 1' 7 6 | 7:3 2':5",
};

/** The Citadel's bells, early in the evening. D minor. */
export const bells = {
  call: '1:4 5:4 | 4:2 b3:2 2:4 | b6:4 5:4 | 1:8',
  answer: "1:4 5:4 | b6:2 b7:2 1':4 | _ b7:3 4:4 | 5:8",
};
