// Who speaks on Vexalon's craft show, and what that depends on.
import { iFancyYourVilliany } from '#framework';
import { vexalon } from '../lines';

export { call, ring } from '../lines';

/** Vexalon has something else to say to a colleague. */
export const host = (usual: readonly string[], villain: readonly string[]) => () =>
  vexalon(...(iFancyYourVilliany() ? villain : usual));
