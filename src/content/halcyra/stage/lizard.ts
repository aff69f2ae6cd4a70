import { characters } from '#content/common';
import type { PointLike } from '#engine/core';
import { FEET, type KintarCharacter } from '#engine/scene';
import { character, temporary } from '#framework';
import type { Facing } from '#game/records';
import { plays } from './things';

interface LizardOptions {
  barrier?: boolean;
  interact?: boolean;
  /** The scene that begins when Tessop is spoken to, and what it is told. */
  script?: Parameters<typeof plays>[0];
  args?: readonly string[];
}

/** Tessop stands in the room, to be spoken to, until the player leaves it. */
export function lizard(
  position: PointLike,
  face: Facing,
  { args = [], barrier = true, interact = true, script = 'lablizard' }: LizardOptions = {},
): KintarCharacter {
  const tessop = character(
    'tessop',
    characters.tessop,
    position,
    face,
    {
      anchor: FEET,
      metadata: { ...plays(script), args: [script, ...args], barrier, interact },
      size: { x: 18, y: 20 },
    },
    null,
  );
  return temporary(tessop, 'main');
}
