// Who speaks on the price show. Vexalon does something with his arms at every sentence.
import { iFancyYourVilliany } from '#framework';
import { plain } from '../lines';

/** What Vexalon can do, in the order of his cues. */
export const poses = ['flies', 'waits', 'points', 'pouts', 'laughs', 'gasps'] as const;
export type Pose = (typeof poses)[number];

type Shown = readonly [pose: Pose, line: string];

/** Vexalon is on the air, and talks twice as fast as usual. */
export const host = (...lines: Shown[]): string[] =>
  lines.map(([pose, line], index) => `<32>${index ? '' : '{#p/vexalon}{#i/1}'}{#z${poses.indexOf(pose)}}* ${line}`);

/** Vexalon has something else to say to a villain. */
export const hostTo = (usual: readonly Shown[], villain: readonly Shown[]) => () =>
  host(...(iFancyYourVilliany() ? villain : usual));

export const sullimoop = plain('sullimoop');
export const yibb = plain('yibb');
