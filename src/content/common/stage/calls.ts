import { type DialogueBox, dialogue, dialogue_primitive, menuHold, type PhoneContact } from '#framework';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { commonText } from '../text';
import { farAboveBox } from './look-away';

const deadZones = ['f_truth', 'f_village', 'a_offshoot2', 'a_sleeping2', 'a_sleeping3'];

/** Whether the phone reaches nobody from that room. */
export const isDeadZone = (room: string): boolean => deadZones.includes(room);

/** Plays a phone call from the ringing on, and puts the phone away. `hangUp` tells whether it ends with a click. */
export async function quickCall(hangUp: boolean, ...lines: string[]): Promise<void> {
  const { end, start } = commonText.c_call_common;
  menuHold.takeOver();
  atlas.switch('dialoguerBottom');
  await farAboveBox(async () => {
    await dialogue_primitive(start, ...lines);
    if (hangUp) await dialogue_primitive(end);
  });
  atlas.switch(null);
  atlas.detach(renderer, 'menu', 'sidebar');
  menuHold.active = false;
}

/** Hangs up, for calls whose lines a scene shows itself. */
export const endCall = (box: DialogueBox): Promise<void> => dialogue(box, commonText.c_call_common.end);

interface TopicOptions extends Pick<PhoneContact, 'display' | 'name' | 'priority'> {
  answer: () => string[];
}

/** An entry of the phone that is one question and its answer. */
export const topic = ({ answer, ...entry }: TopicOptions): PhoneContact => ({
  ...entry,
  trigger() {
    SAVE.flag.b._call = true;
    void quickCall(true, ...answer());
  },
});

type Theme = 'about' | 'about_orvald' | 'dad' | 'flirt' | 'flirt_orvald' | 'mom';

/**
 * Gives what is said about a theme: `first`, then `second`. If its rival has come up as well, this ends both themes,
 * with the words in `both`.
 */
export function bringUp(theme: Theme, [first, second, both = second]: readonly string[][], rival?: Theme): string[] {
  const { b } = SAVE.data;
  if (!b[`cell_${theme}`]) {
    b[`cell_${theme}`] = true;
    return first;
  }
  b[`cell_${theme}_end`] = true;
  if (!rival || !b[`cell_${rival}`]) return second;
  b[`cell_${rival}_end`] = true;
  return both;
}
