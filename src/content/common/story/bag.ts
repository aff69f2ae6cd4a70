/*
 * Tells whether the inventory has reached its capacity or exceeds it.
 */
import { SAVE } from '#game/save';

export const handsFull = (): boolean => SAVE.storage.inventory.size >= SAVE.storage.inventory.capacity;
