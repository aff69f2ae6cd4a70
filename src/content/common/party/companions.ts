import { apart } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { characters } from '../characters';
import { isKillingRoute, isRescue, isTavrinAlong } from '../story/run';
import { createFollower, type Follower, follow } from './follower';
import { dim } from './gloom';

const body = { anchor: 0, size: { x: 20, y: 10 } };

/** Tavrin on the dark way. */
export const hornkin = createFollower({ key: 'tavrin2', preset: characters.tavrin }, {});
hornkin.on('tick', () => {
  dim(hornkin, { black: ['c_courtroom'] });
  follow(hornkin);
});

/** Tavrin after he has been found. */
export const hornkinTrue = createFollower({ ...body, key: 'tavrin1', preset: characters.tavrinTrue }, {});
hornkinTrue.on('tick', () => {
  dim(hornkinTrue, { always: true, black: ['c_courtroom'], free: 'f_view' });
  follow(hornkinTrue);
});

/** Tavrin, if he is at the player's side. */
export function tavrinAlong(): Follower | undefined {
  if (isRescue()) return hornkinTrue;
  return isTavrinAlong() ? hornkin : undefined;
}

/** Whether Tavrin walks at a killer's side, and doesn't wait for them somewhere else. */
export const isTavrinBeside = (): boolean => isTavrinAlong() && !hornkin.metadata.override;

/** Bimm, who walks behind Tavrin when both come along. */
export const bimmo = createFollower(
  { ...body, key: 'bimm', preset: characters.bimm },
  {
    /** Whether Bimm keeps his spirits whatever has happened. */
    holdover: false,
  },
);
bimmo.on('tick', () => {
  bimmo.preset = mood();
  if (game.room === '_void') bimmo.alpha.value = bimmo.metadata.override ? 0 : 1;
  else dim(bimmo, { free: 'f_view' });
  if (isTavrinAlong()) follow(bimmo, 2 * apart.prints, 8);
  else follow(bimmo);
});

function mood() {
  const { plot, state_foundry_tibbra } = SAVE.data.n;
  if (isKillingRoute() && plot > at.plank) return characters.bimmSlave;
  const mourns =
    state_foundry_tibbra === outcome.foundry_tibbra.killed && plot > at.bimmCarried && !bimmo.metadata.holdover;
  return mourns ? characters.bimmSad : characters.bimm;
}
