/*
 * Gives the texts for Gribb's locked room: the door, the drawers and the bed. The functions look
 * at the story or the bag when called, but do not record what was opened or taken; the caller
 * picks the step.
 */
import { handsFull } from '#content/common/story/bag';
import { haveAllGone, isRescue } from '#content/common/story/run';
import { ask, find, tell, think } from '../lines';

/** Behind the small door. */
export const gribbsRoom = {
  gribbdoor1: () =>
    haveAllGone()
      ? think('The door has been nailed shut from the inside.')
      : tell("Gribb's door is locked. A sign says: BACK IN FIVE MINUTES."),
  gribbdoor2: think('You try the Skeleton Key.', 'It fits. Somebody oiled the lock for you.'),

  gribbcab1: (): string[] => [
    ...(isRescue() ? [] : tell('Three drawers: LOST, FOUND, and FOR THE CUSTOMER WITH THE KEY.')),
    ...find('You put the Gravometric Inverter Remote on your keyring.'),
  ],
  gribbcab2: () =>
    isRescue() ? think('You left the drawers open last time. Now you shut them.') : tell('The drawers are empty.'),
  // The receipt is left out during a rescue, but the bag is checked in both cases. With full hands
  // the sword is only refused, so this text must be able to come again.
  gribbcab3: (): string[] => [
    ...(isRescue() ? [] : tell('There is a receipt in the drawer. Your prize is on top.')),
    ...(handsFull()
      ? think("Your bag is full. You can't carry the Corn Dog Sword.")
      : find('You take the Corn Dog Sword.')),
  ],

  gribbbed1: () =>
    ask(
      isRescue() ? think('The bed is still warm. It always is.') : tell("Gribb's bed. It has a bell for service."),
      'Lie down?',
    ),
  gribbbed2: think('You ring the bell. Nobody comes. That is the service.'),
  gribbbed3: think('You sleep for five minutes. They are very long ones.'),
};
