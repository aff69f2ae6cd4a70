// Which of Tamsel, the double, Tavrin and Bimm stand at the rail, and the order in which they speak.
import { KintarUtils } from '#engine/core';
import type { CharacterPreset, KintarCharacter } from '#engine/scene';
import { character, dialogue, notifier, player } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { characters } from '../../characters';
import { tamselVeyra } from '../../party';
import { commonText } from '../../text';
import { Doorway } from './doorway';

type Company = Record<'bimm' | 'double' | 'tavrin', KintarCharacter>;
type Cast = Company & { doorway: Doorway };
type Speech = Extract<keyof typeof commonText.a_common, `balcony${string}`>;
/** Something that is said, a silence of so many milliseconds, or something that is done. */
type Beat = Speech | number | ((cast: Cast) => unknown);

const say = (key: Speech) => dialogue('auto', ...KintarUtils.provide(commonText.a_common[key]));

const turns = (who: keyof Company, face: Facing) => (cast: Cast) => {
  cast[who].face = face;
};
const starts = (who: keyof Company) => (cast: Cast) => notifier(cast[who], false);
/** Starts a line without waiting for its end. */
const trailsOff = (key: Speech) => () => void say(key);

function noticesGloom({ bimm }: Cast): void {
  if (!SAVE.data.b.ufokinwotm8) return;
  bimm.preset = characters.bimmSad;
  bimm.face = 'left';
}

const withoutBimm: readonly Beat[] = [10000, 'balconyX'];

const withBimm: readonly Beat[] = [
  2000,
  'balcony0',
  2450,
  'balcony1',
  noticesGloom,
  1650,
  'balcony2',
  1250,
  ({ doorway }) => SAVE.data.b.ufokinwotm8 || doorway.open(),
  'balcony3',
];

/** They move closer, whoever has come to whom, and the door of the house opens behind them. */
function closeRanks({ bimm, doorway, double, tavrin }: Cast): void {
  for (const [who, x] of [
    [tavrin, 133],
    [bimm, 166],
    [double, 184],
  ] as const)
    void who.position.modulate(renderer, 1200, { x });
  void doorway.open();
}

// biome-ignore format: a row for each turn of the conversation.
const withEverybody: readonly Beat[] = [
  2000, 'balcony0a', 350, 'balcony1a', 650, 'balcony2a', 850, 'balcony3a', 650, 'balcony4a', 650, 'balcony5a',
  450, 'balcony6a', 1250, 'balcony7a', 1650, 'balcony8a', 1450, 'balcony9a', 1650, 'balcony10a',
  1850, 'balcony11a', 850, 'balcony12a', 1250, 'balcony13a',
  1650, 'balcony14a', 1250, 'balcony15a', 1250, 'balcony16a', 1450, 'balcony17a',
  450, 'balcony18a1', starts('tavrin'), turns('tavrin', 'right'), 'balcony18a2',
  1450, 'balcony19a1', turns('double', 'left'), 850, turns('tavrin', 'up'), 'balcony19a2',
  1450, 'balcony20a', 450, 'balcony21a', 1250, turns('bimm', 'right'), 'balcony22a',
  starts('double'), 'balcony23a1', turns('double', 'up'), 'balcony23a2', 1250, turns('bimm', 'up'),
  'balcony24a', 1450, 'balcony25a', 1050, 'balcony26a1', 1650, 'balcony26a2',
  850, 'balcony27a', 650, 'balcony28a', 'balcony29a',
  1850, 'balcony30a', 450, 'balcony31a', 850, 'balcony32a', 1250, 'balcony33a',
  1650, 'balcony34a1', 450, 'balcony34a2', 650, 'balcony35a1', 1250, 'balcony35a2',
  closeRanks, 2450, 'balcony36a', 1250, 'balcony37a', 1650, 'balcony38a', 450, trailsOff('balcony39a'), 2000,
];

/** Puts those who live in the house beside the player. */
export function takePlaces(): Cast {
  const { f_state_bimm_betray, svr } = SAVE.data.b;
  const stand = (key: string, preset: CharacterPreset, x: number, isThere: boolean) =>
    character(key, preset, { x, y: 230 }, 'up', {}, isThere ? 'main' : null);
  const cast: Company = {
    bimm: stand('bimm', characters.bimm, 170.5, !f_state_bimm_betray),
    // This key isn't the name of a voice, since the double has no mouth to move.
    double: stand('double', { talk: tamselVeyra, walk: tamselVeyra }, 191.5, svr),
    tavrin: stand('tavrin1', characters.tavrinTrueHome, 128.5, svr),
  };
  cast.double.alpha.value = 0.75;
  // His ears reach behind the heads beside him, not before them.
  cast.tavrin.priority.value = player.y - 1;
  const doorway = new Doorway([player, ...Object.values(cast)]);
  renderer.attach('below', doorway);
  return { ...cast, doorway };
}

export async function converse(cast: Cast): Promise<void> {
  const { f_state_bimm_betray, svr } = SAVE.data.b;
  for (const beat of f_state_bimm_betray ? withoutBimm : svr ? withEverybody : withBimm) {
    if (typeof beat === 'string') await say(beat);
    else if (typeof beat === 'number') await renderer.pause(beat);
    else await beat(cast);
  }
}
