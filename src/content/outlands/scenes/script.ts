// What happens in the Outlands' rooms: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { armchair } from './armchair';
import { bedroom } from './bedroom';
import { departures } from './departures';
import { finds } from './finds';
import { flower } from './flower';
import { ghost } from './ghost';
import { homecoming } from './homecoming';
import { house } from './house';
import { independence } from './independence';
import { lessons } from './lessons';
import { puzzles } from './puzzles';
import { residents } from './residents';
import { secrets } from './secrets';
import { climb } from './slope';

export const script = {
  ...flower,
  ...lessons,
  ...independence,
  ...puzzles,
  ...ghost,
  ...residents,
  ...finds,
  ...homecoming,
  ...armchair,
  ...house,
  ...secrets,
  ...bedroom,
  ...departures,
  'x-elevation': climb,

  // Two rooms call at every step, and nothing comes of it.
  annex() {},
  room() {},
} satisfies Scenes;
