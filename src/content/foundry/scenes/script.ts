// What happens in the Foundry: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { beams } from './beams';
import { fakedummy } from './dummy';
import { ferry } from './ferry';
import { finale } from './finale';
import { finds } from './finds';
import { ghosts } from './ghosts';
import { guardDog } from './guard-dog';
import { ladder } from './ladder';
import { neighbors } from './neighbors';
import { piano } from './piano';
import { maze } from './pursuit/maze';
import { shards } from './shards';
import { stereo } from './stereo';
import { telescope } from './telescope';
import { sights } from './view';
import { visit } from './visit';

export const script: Scenes = {
  ...beams,
  ...ferry,
  ...finale,
  ...finds,
  ...ghosts,
  ...guardDog,
  ...ladder,
  ...maze,
  ...neighbors,
  ...piano,
  ...shards,
  ...stereo,
  ...telescope,
  ...sights,
  ...visit,
  fakedummy,
};
