// What happens in the Foundry: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { beams } from './beams';
import { fakedummy } from './dummy';
import { evening } from './evening';
import { ferry } from './ferry';
import { finale } from './finale';
import { finds } from './finds';
import { ghosts } from './ghosts';
import { guardDog } from './guard-dog';
import { ladder } from './ladder';
import { neighbors } from './neighbors';
import { piano } from './piano';
import { maze } from './pursuit/maze';
import { quiz } from './quiz';
import { shards } from './shards';
import { shops } from './shops';
import { stereo } from './stereo';
import { telescope } from './telescope';
import { tunnel } from './tunnel';
import { sights } from './view';
import { village } from './village';
import { visit } from './visit';

/**
 * Spreads the tables of the scene modules into one flat object, so their keys share a single
 * namespace: if two tables had the same key, the later spread would win without an error. The
 * dummy is a single entry under its own name. `satisfies` checks the whole against `Scenes` but
 * keeps the exact keys in the type.
 */
export const script = {
  ...beams,
  ...evening,
  ...ferry,
  ...finale,
  ...finds,
  ...ghosts,
  ...guardDog,
  ...ladder,
  ...maze,
  ...neighbors,
  ...piano,
  ...quiz,
  ...shards,
  ...shops,
  ...stereo,
  ...telescope,
  ...tunnel,
  ...sights,
  ...visit,
  ...village,
  fakedummy,
} satisfies Scenes;
