import { type DialogueBox, dialogue, dialogue_primitive } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { commonText } from '../text';

/** Plays a phone call from the ringing on, and puts the phone away. `hangUp` tells whether it ends with a click. */
export async function quickCall(hangUp: boolean, ...lines: string[]): Promise<void> {
  const { end, start } = commonText.c_call_common;
  atlas.switch('dialoguerBottom');
  await dialogue_primitive(start, ...lines);
  if (hangUp) await dialogue_primitive(end);
  atlas.switch(null);
  atlas.detach(renderer, 'menu', 'sidebar');
  game.movement = true;
}

/** Hangs up, for calls whose lines a scene shows itself. */
export const endCall = (box: DialogueBox): Promise<void> => dialogue(box, commonText.c_call_common.end);
