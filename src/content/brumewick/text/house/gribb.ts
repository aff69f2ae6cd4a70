import { world } from '#framework';
import { SAVE } from '#game/save';
import { ask, tell, think } from '../lines';

const isFull = () => SAVE.storage.inventory.size >= SAVE.storage.inventory.capacity;

/** Behind the small door. */
export const gribbsRoom = {
  gribbdoor1: () =>
    SAVE.data.b.svr || world.runaway
      ? think('The door has been nailed shut, from inside.')
      : tell("Gribb's door is locked. A sign says: BACK IN FIVE MINUTES."),
  gribbdoor2: [...think('You try the Skeleton Key.'), ...tell('It fits. Somebody has oiled the lock for you.')],

  gribbcab1: (): string[] => [
    ...(SAVE.data.b.svr ? [] : tell('Three drawers: LOST, FOUND, and FOR THE CUSTOMER WITH THE KEY.')),
    ...think('You put the Gravometric Inverter Remote on your keyring.'),
  ],
  gribbcab2: () =>
    SAVE.data.b.svr ? think('You left the drawers open last time. Now you shut them.') : tell('The drawers are empty.'),
  gribbcab3: (): string[] => [
    ...(SAVE.data.b.svr ? [] : tell('There is a receipt in the drawer. Your prize is on top.')),
    ...think(isFull() ? "Your bag is full. You can't carry the Corn Dog Sword." : 'You take the Corn Dog Sword.'),
  ],

  gribbbed1: () =>
    ask(
      SAVE.data.b.svr ? think('The bed is still warm. It always is.') : tell("Gribb's bed. It has a bell for service."),
      'Lie down?',
    ),
  gribbbed2: think('You ring the bell. Nobody comes. That is the service.'),
  gribbbed3: think('You sleep for five minutes. They are very long ones.'),
};
