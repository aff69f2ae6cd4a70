import { characters } from '#content/common';
import { type Arrivals, say, still } from '#content/common/stage';
import { isKillingRoute, isOver } from '#content/common/story/run';
import { FEET } from '#engine/scene';
import { battler, character, instance, player, temporary } from '#framework';
import { game, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { at, loneFlight, rewound, trueEnding } from '#game/story';
import { citadelGroups } from '../battles';
import { sad } from '../scenes/farewell';
import { barrier } from '../stage';
import { plays } from '../stage/things';
import { citadelText } from '../text';

/** While Orvald's story runs backwards, Zimble, the flower, has the place to himself. */
const isRewound = (stage: number) => stage >= rewound.road && stage < rewound.over;

/** A player who comes back from the archive has something to hit the field with. */
async function faceField(): Promise<void> {
  const { final } = citadelGroups;
  void battler.load(final);
  const tessop = character('tessop', characters.tessop, { x: 120, y: 100 }, 'down');
  await player.walk(renderer, 3, { y: 140 });
  await renderer.pause(2000);
  await say(...citadelText.a_citadel.story.smasher2);
  speech.state.face = null;
  game.music?.stop();
  await battler.encounter(player, final, { keepMusic: true, notify: false });
  renderer.detach('main', tessop);
  await sad();
}

function comeToField(): unknown {
  const { data, flag } = SAVE;
  const stage = flag.n.neutral_zimble_stage;
  if (isOver() || isRewound(stage)) return undefined;
  // Nobody saves here while Orvald waits for an answer.
  const point = instance('main', 'spawn');
  if (point) point.object.position.y = -1_000_000;
  if (flag.n.lv20 !== loneFlight.none) return undefined;
  renderer.attach('base', barrier);
  if (data.n.plot >= at.archiveEnd && !isKillingRoute())
    return flag.n.pacifist_marker < trueEnding.gathered ? still(faceField) : undefined;
  if (stage === rewound.seized) return undefined;
  return temporary(
    character(
      'orvald',
      characters.orvald,
      { x: 120, y: 10 },
      'up',
      {
        anchor: FEET,
        metadata: { ...plays('final'), tags: ['observer'] },
        size: { x: 40, y: 20 },
      },
      null,
    ),
    'main',
  );
}

/** The last door: Orvald's question before the archive, and the field after it. */
export const choice: Arrivals = { c_exit: comeToField };
