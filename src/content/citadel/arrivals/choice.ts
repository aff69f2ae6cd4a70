import { characters } from '#content/common';
import type { Arrivals } from '#content/common/stage';
import { character, instance, temporary, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { barrier } from '../stage';

/** While his story runs backwards, the flower has the place to himself. */
const isRewound = (stage: number) => stage > 1 && stage < 6;

function placeKing(): void {
  const { data, flag } = SAVE;
  const stage = flag.n.neutral_zimble_stage;
  if (data.n.plot >= at.fieldOpen || isRewound(stage)) return;
  // Nobody saves here while he waits for an answer.
  const point = instance('main', 'spawn');
  if (point) point.object.position.y = -1_000_000;
  if (flag.n.lv20 !== 0) return;
  renderer.attach('base', barrier);
  if (stage === 1 || (data.n.plot >= at.archiveEnd && !world.genocide)) return;
  temporary(
    character(
      'orvald',
      characters.orvald,
      { x: 120, y: 10 },
      'up',
      {
        anchor: { x: 0, y: 1 },
        metadata: { args: ['final'], barrier: true, interact: true, name: 'citadel', tags: ['observer'] },
        size: { x: 40, y: 20 },
      },
      null,
    ),
    'main',
  );
}

/** The last door, and the king's question. */
export const choice: Arrivals = { c_exit: placeKing };
