// The runs that Nereth has rehearsed, by her phase and turn.
import type { Cue, SpearColor, SpearSide, Timetable } from '#content/common';
import type { Thrower } from './shield-run';

type Spawn = Thrower['spawn'];

const spear =
  (color: SpearColor, side: SpearSide) =>
  (speed: number, damage?: number): Cue<Spawn> =>
  spawn =>
    spawn(color, side, speed, damage);

// The first letter is the color, the second one the side from which the spear comes.
const BU = spear('blue', 'up');
const BD = spear('blue', 'down');
const BL = spear('blue', 'left');
const BR = spear('blue', 'right');
const PL = spear('purple', 'left');
const PR = spear('purple', 'right');
const GU = spear('green', 'up');
const GD = spear('green', 'down');
const GL = spear('green', 'left');
const GR = spear('green', 'right');

/** What a spear takes from a player who is being taught. */
const MILD = 4;

/** Once round the heart, with so many milliseconds from one spear to the next. */
const round = (ms: number) => [BU(4), ms, BR(4), ms, BD(4), ms, BL(4), ms];

// biome-ignore format: a row for each figure.
const lessons: Readonly<Record<string, Timetable<Spawn>>> = {
  // First meeting: how a shield works.
  '0.0': [BU(2), 750, BU(2), 750, BU(2)],
  '0.2': [BU(1.5, MILD)],
  '0.3': [BU(3, MILD)],
  '0.4': [
    BR(3), 350, BL(3), 350, BR(3), 350, BL(3), 350, BD(3), 350, BR(3), 350, BU(3), 350, BL(3), 350,
    BD(3), 350, BU(3), 350, BD(4), 350, BU(4), 450, BD(5), 450, BU(5), 550, BD(6), 550, BU(6), 650, BD(7),
  ],
  // Turning, and purple ones that come late.
  '1.0': [BU(3), 350, BU(3), 550, BL(3), 350, BL(3), 550, BR(3), 350, BR(3)],
  '1.1': [BL(3), 450, BU(3), 450, BL(3), 450, BL(3), 450, BU(3), 450, BL(3), 450, BR(3), 450, BR(3)],
  '1.2': [
    BD(3), 650, BR(3), 650, BU(3), 650, BL(3), 650, BD(3), 550,
    BR(3), 550, BU(3), 450, BL(3), 450, BD(3), 350, BR(3), 350, BU(3),
  ],
  '1.3': [BD(3.5), BR(5), 1450, BU(3.5), BL(5), 1450, BD(5), BL(3.5), 1450, BU(5), BR(3.5)],
  '1.4': [
    BU(4), 450, BL(4), 450, BR(4), 450, BR(4), 450, BD(4), 450,
    BR(4), 450, BL(4), 450, BU(4), 450, BD(4), 450, PR(4),
  ],
  '2.0': [BU(4), 650, BD(4), 650, BL(4), 650, BR(4), 650, PL(3), 650, BR(4)],
  '2.1': [BU(4), 550, BR(4), 550, BR(4), PL(3), 550, BR(4), 550, BR(4), 550, BU(4)],
  '2.2': [PL(2), 350, PR(2), 350, PL(2), 350, BU(4), 550, BD(4), 550, BU(4), 550, BD(4)],
  '2.3': [
    BU(4), 350, BR(4), 350, BD(4), 350, BL(4), 350, BU(4), 350, PR(4), BD(4), 350, BD(4), 350, BL(4), 1450, BU(4),
  ],
  '2.4': [BD(5), 450, BU(5), 450, BD(5), 450, BD(5), 450, BU(5), 450, BD(5), 450, BU(5), 450, BU(5), 450, BD(5)],
  '2.5': [
    BL(4), 450, BR(4), 450, BL(4), 450, BR(4), 450, BL(4), 450,
    BL(4), 450, BR(4), 450, BR(4), 450, BL(4), 450, GU(4), GD(4),
  ],
  // Green ones, which the shield must let through.
  '3.0': [BU(3), 450, BR(3), 450, BR(3), 450, BU(3), 450, GR(3), 450, PL(3), 450, BR(3)],
  '3.1': [BU(3), 450, BL(3), 650, BD(3), 450, BL(3), 950, GR(5), 350, GL(5), 350, GR(5)],
  '3.2': [BL(4), GR(4), 650, BR(4), GL(4), 650, BL(4), GR(4), 650, BR(4), GL(4), 650, BL(4), GR(4), 650, BR(4), GL(4)],
  '3.3': [
    GU(3), GD(3), 850, GL(3), GR(3), 1550, BU(3), 450, BR(3), 450,
    BD(3), 450, BR(3), 450, BD(3), 450, BL(3), 450, GL(3),
  ],
  '3.4': [GR(3), GD(3), GL(3), 1450, GU(3), GL(3), GD(3), 1450, GU(3), GL(3), GR(3), 1450, GU(3), GR(3), GD(3)],
  '3.5': [GR(3), GD(3), 850, GU(3), GL(3), 850, BL(4), 350, BR(4), 350, BL(4), 350, BR(4), 350, BL(4)],
  '3.6': [BU(0.75), 850, BL(5), 450, BR(5), 450, BR(5), 450, BD(5), 450, BR(5), 450, BL(5), 750, GL(4), 450, GR(4)],
  '3.7': [
    round(650), round(450), round(350), round(300), round(300), round(300),
    BU(4), GL(4), 450, BD(4), GL(4), 450, BU(4), GR(4), 450, BD(4), GR(4), 750,
    BU(2),
  ],
};

export const lessonOf = (phase: number, turn: number): Timetable<Spawn> | undefined => lessons[`${phase}.${turn}`];
