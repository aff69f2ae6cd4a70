// What the phone and the key ring list. The areas register theirs.
import { KintarRegistry, type Provider } from '#engine/core';

export interface KeyItem {
  /** Whether the player has it. */
  display: () => boolean;
  name: Provider<string>;
  description: Provider<string>;
  /** Its place among the others. */
  priority?: Provider<number>;
}

export interface PhoneContact {
  /** Whether it can be called now. */
  display: () => boolean;
  name: () => string;
  /** Makes the call. */
  trigger: () => unknown;
  priority?: Provider<number>;
}

export const keyring = new KintarRegistry<string, KeyItem>({ description: '', display: () => false, name: '' });

export const phone = new KintarRegistry<string, PhoneContact>({
  display: () => false,
  name: () => '',
  trigger: () => {},
});
