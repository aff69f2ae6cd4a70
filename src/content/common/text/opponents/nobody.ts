import { haveMoreFledThanDied, isKillingRoute } from '../../story/run';

/** An encounter in an emptied area. */
export const nobody = (): string =>
  haveMoreFledThanDied() && !isKillingRoute() ? '* You wait. They have all run.' : '* You wait. Nobody comes.';
