// The runs that Nereth has rehearsed, by her phase and turn.
import type { SpearColor, SpearSide } from '#content/common';
import type { Thrower } from './shield-run';

const colors: Readonly<Record<string, SpearColor>> = { B: 'blue', G: 'green', P: 'purple' };
const sides: Readonly<Record<string, SpearSide>> = { U: 'up', D: 'down', L: 'left', R: 'right' };

/** Once round the heart, with so many milliseconds from one spear to the next. */
const round = (ms: number) => `BU4 ${ms} BR4 ${ms} BD4 ${ms} BL4 ${ms}`;

/**
 * A spear is its color, the side that it comes from, and its speed. Those with a plus between them are thrown
 * together, and one with an exclamation mark hurts less. Numbers are pauses in milliseconds.
 */
const lessons: Readonly<Record<string, string>> = {
  // First meeting: how a shield works.
  '0.0': 'BU2 750 BU2 750 BU2',
  '0.2': 'BU1.5!',
  '0.3': 'BU3!',
  '0.4':
    'BR3 350 BL3 350 BR3 350 BL3 350 BD3 350 BR3 350 BU3 350 BL3 350 BD3 350 BU3 350 BD4 350 BU4 450 BD5 450 BU5 550 BD6 550 BU6 650 BD7',
  // Turning, and purple ones that come late.
  '1.0': 'BU3 350 BU3 550 BL3 350 BL3 550 BR3 350 BR3',
  '1.1': 'BL3 450 BU3 450 BL3 450 BL3 450 BU3 450 BL3 450 BR3 450 BR3',
  '1.2': 'BD3 650 BR3 650 BU3 650 BL3 650 BD3 550 BR3 550 BU3 450 BL3 450 BD3 350 BR3 350 BU3',
  '1.3': 'BD3.5+BR5 1450 BU3.5+BL5 1450 BD5+BL3.5 1450 BU5+BR3.5',
  '1.4': 'BU4 450 BL4 450 BR4 450 BR4 450 BD4 450 BR4 450 BL4 450 BU4 450 BD4 450 PR4',
  '2.0': 'BU4 650 BD4 650 BL4 650 BR4 650 PL3 650 BR4',
  '2.1': 'BU4 550 BR4 550 BR4+PL3 550 BR4 550 BR4 550 BU4',
  '2.2': 'PL2 350 PR2 350 PL2 350 BU4 550 BD4 550 BU4 550 BD4',
  '2.3': 'BU4 350 BR4 350 BD4 350 BL4 350 BU4 350 PR4+BD4 350 BD4 350 BL4 1450 BU4',
  '2.4': 'BD5 450 BU5 450 BD5 450 BD5 450 BU5 450 BD5 450 BU5 450 BU5 450 BD5',
  '2.5': 'BL4 450 BR4 450 BL4 450 BR4 450 BL4 450 BL4 450 BR4 450 BR4 450 BL4 450 GU4+GD4',
  // Green ones, which the shield must let through.
  '3.0': 'BU3 450 BR3 450 BR3 450 BU3 450 GR3 450 PL3 450 BR3',
  '3.1': 'BU3 450 BL3 650 BD3 450 BL3 950 GR5 350 GL5 350 GR5',
  '3.2': 'BL4+GR4 650 BR4+GL4 650 BL4+GR4 650 BR4+GL4 650 BL4+GR4 650 BR4+GL4',
  '3.3': 'GU3+GD3 850 GL3+GR3 1550 BU3 450 BR3 450 BD3 450 BR3 450 BD3 450 BL3 450 GL3',
  '3.4': 'GR3+GD3+GL3 1450 GU3+GL3+GD3 1450 GU3+GL3+GR3 1450 GU3+GR3+GD3',
  '3.5': 'GR3+GD3 850 GU3+GL3 850 BL4 350 BR4 350 BL4 350 BR4 350 BL4',
  '3.6': 'BU0.75 850 BL5 450 BR5 450 BR5 450 BD5 450 BR5 450 BL5 750 GL4 450 GR4',
  '3.7': `${round(650)} ${round(450)} ${round(350)} ${round(300)} ${round(300)} ${round(300)} BU4+GL4 450 BD4+GL4 450 BU4+GR4 450 BD4+GR4 750 BU2`,
};

export const lessonOf = (phase: number, turn: number): string | undefined => lessons[`${phase}.${turn}`];

/** What a spear takes from a player who is being taught. */
const MILD = 4;

const NOTATION = /^([BGP])([UDLR])([\d.]+)(!?)$/;

export async function play(lesson: string, { pause, spawn }: Thrower): Promise<void> {
  for (const step of lesson.split(' ')) {
    if (Number(step) > 0) {
      await pause(Number(step));
      continue;
    }
    for (const spear of step.split('+')) {
      const [, color, side, speed, mild] = NOTATION.exec(spear)!;
      void spawn(colors[color], sides[side], Number(speed), mild ? MILD : undefined);
    }
  }
}
