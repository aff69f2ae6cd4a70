import { SAVE } from '#game/save';

/** It opens the only locked door in the Outlands. */
export const k_coffin = {
  name: 'Sock Drawer Key',
  description: (): string => {
    if (SAVE.data.b.w_state_diary) return 'Opens a quiet room. You know who is in it.';
    if (SAVE.data.b.w_state_secret) return 'Opens the one locked door.';
    return 'Smells like wool and lavender. So does the locked door by the Lamp Drops.';
  },
};
