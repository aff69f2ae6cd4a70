// Osbrick and Nereth on holiday.

import { characters } from '#content/common';
import { held, type Scenes, say } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { FEET, type Metadata } from '#engine/scene';
import { character, temporary } from '#framework';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { plays } from '../../stage/things';
import { halcyraText } from '../../text';

/**
 * Places Osbrick, and sometimes Nereth, in the room as the story stands, and answers when they are
 * spoken to; the names passed to plays are keys of the scenes exported below, so both sides must
 * change together.
 */
const text = halcyraText.a_halcyra;

function seat(who: 'nereth' | 'osbrick', position: PlainPoint, metadata: Metadata): void {
  const preset = who === 'nereth' ? characters.nerethDate : characters.osbrick;
  const options = { anchor: FEET, metadata, size: { x: 20, y: 5 } };
  temporary(character(who, preset, position, 'down', options, null), 'main');
}

/** Osbrick and Nereth come once they are friends with the player. She stays at home as soon as anybody has died. */
export function welcomeFriends(): void {
  const { b, n } = SAVE.data;
  // Neither friend comes before that evening or from the end of the archive on. Between coreEnd
  // and archiveEnd they come only if a_state_wendimoop is set.
  if (n.plot_date < evening.captain || n.plot >= at.archiveEnd || (n.plot >= at.coreEnd && !b.a_state_wendimoop))
    return;
  seat('osbrick', { x: 245, y: 190 }, plays('osbrinter'));
  if (n.exp <= 0) seat('nereth', { x: 215, y: 220 }, plays('nrtinter'));
}

function meetOsbrick(): Promise<void> {
  const { b, n } = SAVE.data;
  // With no exp this is the only answer. Otherwise osbrinter2 comes once, and the flag set below
  // leads every later talk back here.
  if (n.exp <= 0 || b.a_state_fishbetray) return say(...text.osbrinter1());
  b.a_state_fishbetray = true;
  return say(...text.osbrinter2());
}

export const friends = {
  nrtinter: held(() => say(...text.nrtinter())),
  osbrinter: held(meetOsbrick),
} satisfies Scenes;
