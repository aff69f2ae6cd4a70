/*
 * Gives the texts for the core's terminal, its glass and its switches. The terminal first works
 * out its status, where a rescue and an empty outpost come before the usual output, and a warning
 * from Tessop may follow. It asks about smashing the glass only when canSmash allows it.
 */
import {
  hasGoneOnKilling,
  hasTessopTurnedAway,
  haveAllFled,
  isAfterRewind,
  isKillingRoute,
  isPlayerCruel,
  isRescue,
} from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { ask, look, notice, tell, tessop, think } from '../lines';

/** Tessop can hear the buttons. */
const warnings = [
  () => tessop(['worried', "Please don't touch that. It's the sun."]),
  () => tessop(['neutralSweat', "That was the hotel's hot water. Now it's cold water."]),
  () => tessop(['side', 'I can hear you pressing things.']),
];

function status(): string[] {
  const { b, n } = SAVE.data;
  if (isRescue()) return think('It hums. It has everything it needs.');
  if (haveAllFled()) return tell('CORE: 100 PERCENT. USERS: 0.');
  const isHeard = !isKillingRoute() && !hasTessopTurnedAway() && b.a_state_corecall && n.plot < at.lastShow;
  // The count goes up only when she can hear it. Counts 0, 1 and 2 find a warning. From 3 on there
  // is none, the call is skipped, and the empty list below adds nothing.
  const warning = isHeard ? warnings[n.state_halcyra_terminter++]?.() : undefined;
  return [...tell(output()), ...(warning ?? [])];
}

function output(): string {
  if (isAfterRewind()) return 'CORE: 100 PERCENT. SAME AS LAST TIME.';
  if (hasGoneOnKilling() && SAVE.data.n.plot >= at.lastShow) return 'CORE: 60 PERCENT. THE STAGE USED THE REST.';
  return 'CORE: 99 PERCENT. THE REST IS IN THE COFFEE MACHINE.';
}

/** Whether there is nobody left to keep the player from it. */
export const canSmash = () => isPlayerCruel() && hasTessopTurnedAway() && !isKillingRoute();

export const machines = {
  // canSmash needs Tessop to have turned away, so the status shown before the question has no
  // warning from her and leaves the count alone.
  coreterminal: () =>
    canSmash() ? ask([...status(), ...tell('The glass is thin. Behind it is the core.')], 'Smash it?') : status(),
  termsmash1: tell('You leave it alone.'),
  termsmash2: tell('You strike the glass. It gives way at once.'),
  puzzlesolved: () => look('The door is open.', 'The switch looks proud of itself.'),
  coreswitched: () => notice('This switch has already been pressed.'),
};
