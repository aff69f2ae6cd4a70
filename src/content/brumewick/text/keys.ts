/*
 * Describes the keys the player can carry, each with one text for before it has served and one for
 * after.
 */
import { SAVE } from '#game/save';

const key = (name: string, hasServed: () => boolean, served: string, found: string) => ({
  name,
  // The test runs at every call, so the description changes as soon as the save does, without
  // rebuilding the table.
  description: (): string => (hasServed() ? served : found),
});

export const keys = {
  k_inverter: key(
    'Gravometric Inverter Remote',
    () => SAVE.data.b.s_state_inverter,
    'Turned the road upside down. It still clicks.',
    'Has one button, with an arrow at both ends.',
  ),
  k_premium: key(
    'Premium Membership Voucher',
    () => SAVE.data.b.f_state_voucher,
    'Has been stamped. You are somebody now.',
    'A present from Bimm. It wants to be stamped.',
  ),
  k_security: key(
    'Rusty Key',
    () => SAVE.data.n.state_halcyra_lockup > 0,
    'Opened an armory, and left some rust there.',
    'Hung in the station, behind a smaller key.',
  ),
};
